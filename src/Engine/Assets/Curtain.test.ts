/*
 * Tests the curtain with image files that arrive or fail only when the test decides. The fake
 * `drawing.load` stores the callbacks of each requested file in `files`, in the order of the
 * requests. The test runs frames by hand between the steps and checks which promises have
 * resolved.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Picture } from "../Pictures/Picture";

let run: HeadlessRun;
let files: { come: () => void; fail: (why: Error) => void }[];
const repaint = vi.fn();

beforeEach(() => {
	const textures = [0, 1].map((name) => ({ file: `${name}.webp`, scale: 1, width: 9, height: 9 }));
	const pictures = { first: { texture: 0, frame: [0, 0, 9, 9] }, second: { texture: 1, frame: [0, 0, 9, 9] } };
	const manifest = { textures, pictures, atlases: {}, clips: {}, skeletons: {}, sounds: {}, fonts: {} };
	run = new HeadlessRun(
		{ files: { readJson: async () => manifest as never } },
		{ art: ["resources"], code: {}, modules: {} },
	);
	files = [];
	repaint.mockClear();
	const load = () => new Promise<void>((come, fail) => files.push({ come, fail }));
	run.engine.drawing = { load, repaint, draw() {}, forget() {}, resize() {}, destroy() {} };
});

/** Starts to load a picture. Returns a function that runs a frame and then returns whether the picture is loaded. */
async function asks(path: string): Promise<() => Promise<boolean>> {
	let isThere = false;
	run.engine.assets
		.bundle("resources")
		?.load(path, Picture)
		.then(({ asset }) => {
			// Stays false while the file is pending and also if loading fails, because `asset` is
			// null then.
			isThere = asset !== null;
		});
	await run.step();
	return async () => {
		await run.step();
		return isThere;
	};
}

test("who loads a picture waits for its file, but not behind the curtain, which stays until all files are there", async () => {
	const { curtain } = run.engine;
	const hasFirst = await asks("first");
	expect(await hasFirst()).toBe(false);
	curtain.lower();
	const hasSecond = await asks("second");
	expect([await hasFirst(), await hasSecond()]).toEqual([true, true]);

	const isUp = vi.fn();
	curtain.up().then(isUp);
	const raising = curtain.raise();
	files[0].come();
	await run.step();
	// The second file is still pending, so `raise` has not yet reset the state that `up` checks.
	expect(isUp).not.toHaveBeenCalled();
	files[1].fail(new Error("offline"));
	await raising;
	expect(repaint).toHaveBeenCalledOnce();
	// The failure is logged because the curtain is still down. `raise` resolves anyway, because it
	// waits with `allSettled`.
	expect(run.console.texts("error").join()).toContain("offline");
	await run.step();
	expect(isUp).toHaveBeenCalledOnce();
});
