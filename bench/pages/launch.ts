import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import "@/main";

declare global {
	interface Window {
		/** The code that had to come first. */
		loadedCode: string[];
	}
}

/** The engine's frames run before this page's own callbacks, so the window is drawn when it is seen here. */
async function open(): Promise<number> {
	while (!BFW.UIMgr?.IsShowing(EnumLaunchWindowType.eLaunch)) await new Promise(requestAnimationFrame);
	window.loadedCode = performance
		.getEntriesByType("resource")
		.map(({ name }) => name)
		.filter((name) => name.endsWith(".js"));
	return performance.now();
}

window.opened = open();
