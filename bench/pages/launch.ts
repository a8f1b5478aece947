import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import type { WinLaunchBehavior } from "@/mains/Scripts/WinLaunchBehavior";
import "@/main";

const { eLaunch } = EnumLaunchWindowType;

declare global {
	interface Window {
		/** Addresses of the script files that were loaded before the launch window appeared. */
		loadedCode: string[];
		/** Returns whether the launch window shows its start button. */
		hasButton(): boolean;
		/** Time from the player's first tap until the launch window has closed, in milliseconds. */
		entered: Promise<number>;
	}
}

/** Returns the time from opening the page until the launch window is drawn, in milliseconds. */
async function open(): Promise<number> {
	// The engine draws each frame before this loop continues. So the window is drawn when the loop ends.
	while (!BFW.UIMgr?.IsShowing(eLaunch)) await new Promise(requestAnimationFrame);
	window.loadedCode = performance
		.getEntriesByType("resource")
		.map(({ name }) => name)
		.filter((name) => name.endsWith(".js"));
	return performance.now();
}

async function enter(): Promise<number> {
	const tap = await new Promise<Event>((resolve) => addEventListener("pointerup", resolve, { once: true }));
	while (BFW.UIMgr.IsOpening(eLaunch)) await new Promise(requestAnimationFrame);
	return performance.now() - tap.timeStamp;
}

window.opened = open();
window.hasButton = () =>
	(BFW.UIMgr?.GetWindowBehavior(eLaunch) as WinLaunchBehavior | null)?.Node_Login.active ?? false;
window.entered = enter();
