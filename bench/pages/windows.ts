import { frames, longestFrame } from "./frames";
import { textureMegabytes } from "./textures";
import "@/main";

declare global {
	interface Window {
		/** Returns the names of all windows that can be opened over the town. Waits until the town is open. */
		listWindows(): Promise<string[]>;
		/**
		 * Opens a window several times. Returns the script time of the slowest frame, in milliseconds. The first opening
		 * does not count.
		 */
		timeOpening(key: string): Promise<number>;
		/**
		 * Scrolls through the player's workers. Returns the longest time that scripts needed in one frame, in milliseconds.
		 */
		timeScrolling(): Promise<number>;
		textureMegabytes(): number;
	}
}

// Turns drawing off, so that its time does not count as script time.
WebGL2RenderingContext.prototype.drawElements = () => {};
WebGL2RenderingContext.prototype.drawArrays = () => {};

/**
 * Loads the functions that open windows with example data. Call this only after the game has started. An earlier call
 * would load the game's modules in the wrong order.
 */
const loadSamples = () => import("@/Gallery/openSample");

window.listWindows = async () => {
	while (!document.querySelector("canvas")) await frames(1);
	const { isTownOpen, windowKeys } = await loadSamples();
	while (!isTownOpen()) await frames(1);
	return windowKeys();
};

window.timeOpening = async (key) => {
	const { openSample, closeSamples, isOpen } = await loadSamples();
	const open = () => openSample(key);
	/** Waits until the window is open, then closes it and waits until it is closed. */
	const close = async () => {
		for (let patience = 120; !isOpen(key); patience--) {
			if (patience === 0) throw new Error(`The window ${key} is still not open after 120 frames.`);
			await frames(1);
		}
		while (isOpen(key)) {
			closeSamples();
			await frames(2);
		}
		await frames(2);
	};
	await open();
	await close();
	return longestFrame(open, { count: 10, rounds: 4, after: close });
};

window.timeScrolling = async () => {
	const { scrollWorkers, closeSamples } = await loadSamples();
	const scroll = await scrollWorkers();
	scroll(1);
	await frames(60);
	const time = await longestFrame(() => scroll(1), {
		count: 50,
		rounds: 4,
		after: async () => {
			scroll(0);
			await frames(5);
		},
	});
	closeSamples();
	return time;
};

window.textureMegabytes = textureMegabytes;
