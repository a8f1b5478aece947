import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import { openStartScene } from "@/mains/Scripts/startScene";
import { content } from "./content";

const holder = document.getElementById("game") as HTMLElement;
const starting = startBrowserEngine(holder, content, async ({ assets }) => {
	const bundle = await assets.loadBundle("main_resources");
	await bundle.load(`Windows/${EnumLaunchWindowType.eLaunch}`, Prefab);
});
await starting.catch((error) => {
	// Otherwise the player would see an empty page, for example in a browser without WebGL.
	holder.textContent = "游戏无法启动。请检查网络，更新浏览器，并允许使用 WebGL。";
	holder.style.padding = "40vh 2em";
	throw error;
});
openStartScene();
