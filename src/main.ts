import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { openStartScene } from "@/mains/Scripts/startScene";
import { content } from "./content";

await startBrowserEngine(document.getElementById("game") as HTMLElement, content);
openStartScene();
