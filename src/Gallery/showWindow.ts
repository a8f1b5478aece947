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
		/** Closes the windows over the town and opens another window. Uses example data if `data` is undefined. */
		showWindow(key: string, data?: unknown): Promise<void>;
		/** Returns the keys of all windows that `showWindow` can open. */
		windowKeys(): string[];
	}
}

/** Starts the game with example save data and opens a window over the town. Saves nothing. */
export async function showWindow(holder: HTMLElement, key: string, data: unknown): Promise<void> {
	document.title = `${key} · 灯火镇`;
	await startBrowserEngine(holder, content);
	engine.platform.storage = new MemoryStorage(storedTexts({ ...RETURNING, ...busySave() }));
	openStartScene();
	while (!BFW.UIMgr?.IsOpened(eLaunch) || BFW.UIMgr.IsOpening(eLaunch)) await engine.waits.nextFrame();

	// Imported late, because `openSample` imports the whole game. Otherwise the page would stay empty until all code has
	// loaded.
	const { closeSamples, openSample, windowKeys } = await import("./openSample");
	window.windowKeys = windowKeys;
	window.showWindow = async (next, sample) => {
		closeSamples();
		await openSample(next, sample);
	};
	await window.showWindow(key, data);
	document.body.dataset.window = key; // Tells tools that the window is open.
}
