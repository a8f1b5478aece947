/*
 * Checks where a bundle is loaded from, which versions are stored afterwards, and what is logged
 * or passed to callbacks. A fake `readJson` plays the server and `MemoryStorage` plays the device.
 * The name of the loaded bundle reveals its source: a bundle from the server is named after its
 * folder address, one from the app has its plain name.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { ABHotUpdateManager } from "./ABHotUpdateManager";
import { BundleVersionInfo } from "./BundleVersionInfo";

const KEY = "LOCAL_BUNDLE_VERSION_DIC_KEY";
const HOST = "https://town.example";

// Parts are compared as numbers, and a missing or empty part counts as 0. So "1.0" equals "1", and
// "1.2" loses to "1.2.1" because 0 is less than 1.
test.each([
	["1.10", "1.9", true],
	["1.0", "1", true],
	["2", "10", false],
	["1.2", "1.2.1", false],
	["", "1", false],
])("version %s is at least %s: %s", (first, second, expected) => {
	expect(BundleVersionInfo.IsNewManifestVersion(first, second)).toBe(expected);
});

/** The app has version 1.0. "1.1 b" means: the manifest has version 1.1, its bundle "sounds" has version b. */
test.each([
	["first start of the app", HOST, null, "1.1 b", `${HOST}/sounds/b`, "1.1 b"],
	["no new version on the server", HOST, "1.1 b", "1.1 b", `${HOST}/sounds/b`, "1.1 b"],
	["the server's manifest has an empty version for the bundle", HOST, "1.1 b", "1.2 ", `${HOST}/sounds/b`, "1.2 b"],
	["the server cannot be reached", HOST, "1.1 b", null, `${HOST}/sounds/b`, "1.1 b"],
	["the server's manifest is invalid", HOST, null, "1.1", "sounds", "1.0 1.0"],
	["the app is newer than both manifests", HOST, "0.8 a", "0.9 b", "sounds", "1.0 1.0"],
	["the server's address has no https", "http://town.example", null, "1.1 b", "sounds", null],
])("$0: the bundle is loaded from $4", async (_why, host, local, remote, bundle, stored) => {
	const manifest = (text: string) => {
		const [version, sounds] = text.split(" ");
		// "1.1" has no second word, so `bundleVersion` is null and the manager ignores the
		// manifest. "1.2 " gives an empty version instead, which falls back to the stored "b". The
		// entry for `Logics` must have no effect, because code bundles come from the app.
		return { version, bundleVersion: sounds === undefined ? null : { sounds, Logics: "evil" } };
	};
	const readJson = async (path: string) => {
		// Answers the check of a single bundle's folder. Other paths are requests for the server's
		// list of versions.
		if (path.endsWith("/manifest.json")) return {};
		return remote ? manifest(remote) : Promise.reject(new Error("no connection"));
	};
	const storage = new MemoryStorage(local ? { [KEY]: JSON.stringify(manifest(local)) } : {});
	const content = { art: ["sounds"], code: { Logics: async () => {} }, modules: {} };
	const { engine } = new HeadlessRun({ files: { readJson } as never, storage }, content);
	const manager = new ABHotUpdateManager();
	await manager.Init(host, "1.0");
	expect((await manager.LoadBundleAsync("sounds"))?.name).toBe(bundle);
	// Must be read before `Logics` is loaded below. With an https address, that load also saves,
	// and it would replace the stored manifest version 1.1 with the app's 1.0.
	const { version, bundleVersion } = JSON.parse(storage.get(KEY) ?? "null") ?? {};
	expect(version ? `${version} ${bundleVersion.sounds}` : null).toBe(stored);
	expect(await manager.LoadBundleAsync("Logics")).toBe(engine.assets.bundle("Logics"));
});

test("the log lists all known versions and why one of them was chosen", async () => {
	const readJson = async () => ({ version: "1.1", bundleVersion: { sounds: "b" } });
	const run = new HeadlessRun({ files: { readJson } as never });
	const manager = new ABHotUpdateManager();
	await manager.Init(HOST, "1.0");
	manager.GetBundleVersion("sounds");
	// The eight reasons are logged as one text with line breaks, so the texts are joined and split
	// again to get single lines.
	const lines = run.console.texts("log").join("\n").split("\n");
	expect(lines.slice(-13)).toEqual([
		"-".repeat(45),
		"name:sounds,first:1.0,bundle:1.0",
		"name:sounds,local:,bundle:undefined",
		"name:sounds,remote:1.1,bundle:b",
		"-".repeat(45),
		"firstManifestVersion:1.0",
		"localManifestVersion:",
		"remoteManifestVersion:1.1",
		"isBundleNewer_RemoteThenFirst:true",
		"isBundleNewer_LocalThenFirst:false",
		"isBundleNewer_RemoteThenLocal:true",
		"isRemoteLoad:true",
		"isRemoteNew:true",
	]);
});

test("callbacks: called immediately for a loaded bundle, called with null for a missing bundle or asset", async () => {
	const run = new HeadlessRun(
		{},
		{ art: [], code: {}, modules: { "/assets/texts/a.json": async () => ({ default: 1 }) } },
	);
	const manager = new ABHotUpdateManager();
	const results: unknown[] = [];
	const addResult = (found: { name?: string; path?: string } | null) =>
		results.push(found && (found.name ?? found.path));
	manager.LoadBundleSync("texts", addResult);
	expect(results).toEqual([]);
	await run.step();
	manager.LoadBundleSync("texts", addResult);
	expect(results).toEqual(["texts", "texts"]);

	manager.LoadAssetFormBundleSync("texts", "a", addResult);
	manager.LoadAssetFormBundleSync("texts", "b", addResult);
	manager.LoadAssetFormBundleSync("none", "a", addResult);
	await run.step();
	// The callbacks may finish in any order, so the results are sorted. Null is compared as the
	// text "null" and comes after "a".
	expect(results.slice(2).toSorted()).toEqual(["a", null, null]);
	// The missing bundle is reported first although it was requested last: its lookup fails at
	// once, while the missing asset is reported only after an awaited load.
	expect(run.console.texts("error")).toEqual(["找不到none包", expect.stringContaining("在texts包内找不到b资源:")]);
});
