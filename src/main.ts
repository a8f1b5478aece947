import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import { openStartScene } from "@/mains/Scripts/startScene";
import { content } from "./content";

await startBrowserEngine(document.getElementById("game") as HTMLElement, content, async ({ assets }) => {
	const bundle = await assets.loadBundle("main_resources");
	await bundle.load(`Windows/${EnumLaunchWindowType.eLaunch}`, Prefab);
});
openStartScene();
