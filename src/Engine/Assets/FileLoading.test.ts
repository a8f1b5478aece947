/*
 * Follows two pictures through background loading: the first is requested before it begins, the
 * second after. A fake `drawing` keeps the file promises pending until the test calls `arrive` or
 * `fail`, so `files[0]` belongs to the first picture and `files[1]` to the second. Frames advance
 * only through `run.step`.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Picture } from "../Pictures/Picture";

let run: HeadlessRun;
let files: { arrive: () => void; fail: (why: Error) => void }[];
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
	// `repaint` is shared by all tests of the file, so earlier calls would distort the count that
	// is checked at the end.
	repaint.mockClear();
	const load = () => new Promise<void>((arrive, fail) => files.push({ arrive, fail }));
	run.engine.drawing = { load, repaint, draw() {}, forget() {}, resize() {}, destroy() {} };
});

/** Starts to load a picture. The returned function runs a frame and tells whether the picture is loaded. */
async function startLoading(path: string): Promise<() => Promise<boolean>> {
	let isLoaded = false;
	run.engine.assets
		.bundle("resources")
		?.load(path, Picture)
		.then(({ asset }) => {
			isLoaded = asset !== null;
		});
	await run.step();
	return async () => {
		await run.step();
		return isLoaded;
	};
}

test("loading a picture waits for its file, but not in the background; the background loading ends when all files have arrived", async () => {
	const { fileLoading } = run.engine;
	const isFirstLoaded = await startLoading("first");
	expect(await isFirstLoaded()).toBe(false);
	fileLoading.continueInBackground();
	const isSecondLoaded = await startLoading("second");
	// The first picture was already waiting for its file. `continueInBackground` ends this wait
	// too, although neither file has arrived.
	expect([await isFirstLoaded(), await isSecondLoaded()]).toEqual([true, true]);

	const isFinished = vi.fn();
	fileLoading.untilFinished().then(isFinished);
	const finishing = fileLoading.finish();
	files[0].arrive();
	await run.step();
	expect(isFinished).not.toHaveBeenCalled();
	files[1].fail(new Error("offline"));
	await finishing;
	// Both pictures continued without their files, but `finish` draws the scene again only once,
	// after the last file has settled.
	expect(repaint).toHaveBeenCalledOnce();
	expect(run.console.texts("error").join()).toContain("offline");
	// `untilFinished` checks the state once per frame, so it needs another frame after `finish` to
	// resolve.
	await run.step();
	expect(isFinished).toHaveBeenCalledOnce();
});
