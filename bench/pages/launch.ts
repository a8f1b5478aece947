import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import type { WinLaunchBehavior } from "@/mains/Scripts/WinLaunchBehavior";
import "@/main";

const { eLaunch } = EnumLaunchWindowType;

declare global {
	interface Window {
		/** The code that had to come first. */
		loadedCode: string[];
		/** The launch window waits for a tap. */
		hasButton(): boolean;
		/** Milliseconds from the first tap until the launch window has given way to the town. */
		entered: Promise<number>;
	}
}

/** The engine's frames run before this page's own callbacks, so the window is drawn when it is seen here. */
async function open(): Promise<number> {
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
