import { frames, longestFrame } from "./frames";
import { textureMegabytes } from "./textures";
import "@/main";

declare global {
	interface Window {
		/** The windows that can be opened; it waits for the town. */
		listWindows(): Promise<string[]>;
		/** Milliseconds of script in the longest frame of opening a window that has been open before. */
		timeOpening(key: string): Promise<number>;
		/** The same for scrolling through all workers. */
		timeScrolling(): Promise<number>;
		textureMegabytes(): number;
	}
}

// A graphics card paints by itself. Without one the browser would, for a tenth of a second a frame.
WebGL2RenderingContext.prototype.drawElements = () => {};
WebGL2RenderingContext.prototype.drawArrays = () => {};

/** Once the game has started: on their own its modules would load in another order. */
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
	/** A window that is still fading in or out refuses. */
	const close = async () => {
		for (let patience = 120; !isOpen(key); patience--) {
			if (patience === 0) throw new Error(`${key} did not open`);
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
