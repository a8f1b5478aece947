import { busySave } from "@tests/busySave";
import { RETURNING, storedTexts } from "@tests/storedTexts";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { engine } from "@/Engine/Running";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import { openStartScene } from "@/mains/Scripts/startScene";
import { content } from "./content";

const { eLaunch } = EnumLaunchWindowType;

declare global {
	interface Window {
		/** Opens another window in place of the present ones. Without data it opens with an example. */
		showWindow(key: string, data?: unknown): Promise<void>;
		/** All that can be shown so. */
		windowKeys(): string[];
	}
}

/** Plays the game for somebody in the middle of it, and opens a window over the town. Nothing is saved. */
export async function showWindow(holder: HTMLElement, key: string, data: unknown): Promise<void> {
	document.title = `${key} · 灯火镇`;
	await startBrowserEngine(holder, content);
	engine.platform.storage = new MemoryStorage(storedTexts({ ...RETURNING, ...busySave() }));
	openStartScene();
	while (!BFW.UIMgr?.IsOpened(eLaunch) || BFW.UIMgr.IsOpening(eLaunch)) await engine.waits.nextFrame();

	const { closeSamples, openSample, windowKeys } = await import("./openSample"); // knows the whole game
	window.windowKeys = windowKeys;
	window.showWindow = async (next, sample) => {
		closeSamples();
		await openSample(next, sample);
	};
	await window.showWindow(key, data);
	document.body.dataset.window = key; // tells tools that it is there
}
