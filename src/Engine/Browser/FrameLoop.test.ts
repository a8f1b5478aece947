/*
 * Drives the frame loop with a simulated screen: the stub collects the requested callbacks, and
 * `refresh` runs them with a chosen time. The tests check the order within a frame, the frame rate
 * and the reported frame lengths.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { FrameLoop } from "./FrameLoop";

let callbacks: FrameRequestCallback[];
let calls: string[];
let times: number[];
let loop: FrameLoop;

beforeEach(() => {
	callbacks = [];
	calls = [];
	times = [];
	vi.stubGlobal("requestAnimationFrame", (callback: FrameRequestCallback) => callbacks.push(callback));
	loop = new FrameLoop({
		beginFrame: (dt) => {
			times.push(dt);
			calls.push("begin");
			Promise.resolve()
				.then(() => {})
				.then(() => calls.push("continuation"));
		},
		finishFrame: () => calls.push("finish"),
	});
});

afterEach(() => vi.unstubAllGlobals());

/** Simulates one frame of the screen. As in a browser, promise callbacks run after each frame callback. */
async function refresh(time: number): Promise<void> {
	// `splice` empties the list first, so callbacks requested during this frame wait for the next
	// one.
	for (const callback of callbacks.splice(0)) {
		callback(time);
		// Waits until all due promise callbacks have run, including chained ones.
		await new Promise(setImmediate);
	}
}

test("promise callbacks run between the two halves of a frame", async () => {
	await refresh(1000);
	await refresh(1016);
	expect(calls).toEqual(["begin", "continuation", "finish", "begin", "continuation", "finish"]);
});

test.each([60, 75, 90, 120, 144, 240])(
	"a screen with %d Hz gets nearly 60 frames per second, and never more",
	async (rate) => {
		// Ten seconds at 60 frames per second make 600 frames.
		for (let i = 0; i < rate * 10; i++) await refresh(1000 + (i * 1000) / rate);
		expect(times.length).toBeGreaterThan(590);
		expect(times.length).toBeLessThanOrEqual(601);
	},
);

test("a long frame keeps its full length, but the time while the page was hidden is left out", async () => {
	await refresh(1000);
	await refresh(4500);
	loop.skipHiddenTime();
	await refresh(99_000);
	// From 1000 to 4500 ms is 3.5 s. The first frame and the one after `skipHiddenTime` are
	// limited to 1/60 s.
	expect(times.map((dt) => Number(dt.toFixed(4)))).toEqual([0.0167, 3.5, 0.0167]);
});
