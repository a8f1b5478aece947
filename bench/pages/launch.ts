import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import "@/main";

declare global {
	interface Window {
		/** The code that had to come first. */
		loadedCode: string[];
	}
}

async function open(): Promise<number> {
	while (!BFW.UIMgr?.IsShowing(EnumLaunchWindowType.eLaunch)) await new Promise(requestAnimationFrame);
	window.loadedCode = performance
		.getEntriesByType("resource")
		.map(({ name }) => name)
		.filter((name) => name.endsWith(".js"));
	// The frame in which it opened has been drawn when the next one begins.
	await new Promise(requestAnimationFrame);
	return performance.now();
}

window.opened = open();
