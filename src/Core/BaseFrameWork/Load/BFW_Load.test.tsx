/*
 * Checks how bundles and assets are loaded and released, using a headless engine whose modules are
 * small in-memory objects. Every test starts with a new run and a new manager, so loaded bundles
 * and logged messages do not carry over. Failures are checked through the console texts and null
 * results, because the manager does not throw them.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { JsonAsset } from "@/Engine/Assets/JsonAsset";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { BFW_Load } from "./BFW_Load";

let run: HeadlessRun;
let load: BFW_Load;

beforeEach(() => {
	const modules = {
		"/assets/resources/shop.prefab.tsx": async () => ({ default: <node name="shop" /> }),
		"/assets/resources/shop.json": async () => ({ default: { goods: 3 } }),
		"/assets/jsons/prices.json": async () => ({ default: [5] }),
	};
	// The run must exist before `OnInit`, which looks up the bundles "resources" and "internal" in
	// the engine.
	run = new HeadlessRun({}, { art: [], code: { Slow: () => run.engine.waits.wait(1) }, modules });
	load = new BFW_Load();
	load.OnInit();
});

const errors = () => run.console.texts("error").map((line) => line.replace("[BFW][LOAD][ERROR]:", ""));

describe("a bundle", () => {
	test("already loaded: the callback is called immediately; in a list, the bundle that loads fastest is first", async () => {
		const loaded: unknown[] = [];
		load.LoadBundle("resources", (bundle) => loaded.push(bundle));
		// Checked without waiting: the callback has to run inside `LoadBundle` itself.
		expect(loaded).toEqual([load.ResourceBundle.Bundle]);

		const progress: number[] = [];
		const all = new Promise<unknown[]>((resolve) => {
			load.LoadBundles(["Slow", "nowhere", "jsons", "resources"], (part) => progress.push(part), resolve);
		});
		await run.run(1.1);
		const names = (await all).map((bundle) => (bundle as { name: string } | null)?.name);
		// "resources" is already known and answers during the loop, while "Slow" waits longest.
		// The failed bundle still takes a place as null, which `?.name` turns into undefined.
		// Without that place, the list would never reach four results and `all` would stay
		// pending.
		expect(names).toEqual(["resources", undefined, "jsons", "Slow"]);
		expect(progress).toEqual([0.25, 0.5, 0.75, 1]);
		expect(errors()).toEqual(['there is no bundle "nowhere"']);
		expect(await load.AsyncLoadBundles([])).toEqual([]);
	});

	test("not loaded by this manager: releasing does nothing; a released bundle can be loaded again", async () => {
		// "jsons" exists, but `OnInit` did not register it, so there is nothing to release.
		load.ReleaseBundle("jsons");
		expect(run.console.texts("warn")).toEqual(["[BFW][LOAD][WARN]:卸载Bundle<jsons>时，并无加载该Bundle"]);
		const before = await load.GetBundle("jsons");
		load.ReleaseBundle("jsons", true);
		expect(await load.GetBundle("jsons")).not.toBe(before);
	});
});

describe("an asset", () => {
	test("can be requested with every combination of arguments", async () => {
		const { ResourceBundle } = load;
		const ask = (start: (done: (asset: unknown) => void) => void) => new Promise(start);
		const prefab = await load.AsyncLoadAsset("resources", "shop", Prefab);
		const json = await load.AsyncLoadAsset("resources", "shop", JsonAsset);
		const progress: number[] = [];
		const answers = [
			await ask((done) => ResourceBundle.LoadAsset("shop", done)),
			await ask((done) => ResourceBundle.LoadAsset("shop", JsonAsset, done)),
			await ask((done) => ResourceBundle.LoadAsset("shop", (part) => progress.push(part), done)),
			await ask((done) => ResourceBundle.LoadAsset("shop", JsonAsset, null, done)),
			await ask((done) => load.LoadAsset("resources", "shop", null, null, done)),
		];
		// Without a class, "shop" gives the prefab, although a JSON asset has the same path.
		expect(answers).toEqual([prefab, json, prefab, json, prefab]);
		expect(progress.at(-1)).toBe(1);
	});

	test("that does not exist: the error is logged and the result is null, also in lists", async () => {
		// `toContain` is used because the results are in order of completion, not in order of the
		// paths.
		expect(await load.AsyncLoadAssets("jsons", ["none", "prices"], JsonAsset)).toContain(null);
		expect(errors()).toEqual(['<none>bundle "jsons" has no JsonAsset at "none"']);
		// A missing bundle gives null instead of a list, unlike a missing asset, which gives null
		// inside the list.
		expect(await load.AsyncLoadAssets("nowhere", ["prices"])).toBeNull();
		const answers: unknown[] = [];
		// Awaiting is enough here: without a bundle, the callback runs before the promise
		// resolves.
		await load.LoadAsset("nowhere", "prices", JsonAsset, null, (asset) => answers.push(asset));
		expect(answers).toEqual([null]);
	});

	test("can be released as an object, by its path, or with all assets of its bundle", async () => {
		const loadShop = () => load.AsyncLoadAsset("resources", "shop", JsonAsset) as Promise<JsonAsset>;
		// A set ignores an object it already holds, so its size counts how often the asset was
		// really loaded anew.
		const versions = new Set([await loadShop()]);
		for (const release of [
			async () => load.ReleaseAsset(await loadShop()),
			() => load.ReleaseAsset("resources", "shop", JsonAsset),
			() => load.ReleaseAsset("resources"),
		]) {
			await release();
			versions.add(await loadShop());
		}
		await load.ReleaseAsset();
		versions.add(await loadShop());
		// One first version plus one after each of the three releases makes 4. The last call has
		// no arguments and releases nothing, so it adds no fifth version.
		expect(versions.size).toBe(4);
	});
});
