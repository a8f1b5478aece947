import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { ABHotUpdateManager } from "./ABHotUpdateManager";
import { BundleVersionInfo } from "./BundleVersionInfo";

const KEY = "LOCAL_BUNDLE_VERSION_DIC_KEY";
const HOST = "https://town.example";

test.each([
	["1.10", "1.9", true],
	["1.0", "1", true],
	["2", "10", false],
	["1.2", "1.2.1", false],
	["", "1", false],
])("version %s is at least %s: %s", (first, second, expected) => {
	expect(BundleVersionInfo.IsNewManifestVersion(first, second)).toBe(expected);
});

/** The app has version 1.0. "1.1 b" means: manifest version 1.1, which lists version b of the bundle "sounds". */
test.each([
	["the first run", HOST, null, "1.1 b", `${HOST}/sounds/b`, "1.1 b"],
	["nothing new", HOST, "1.1 b", "1.1 b", `${HOST}/sounds/b`, "1.1 b"],
	["an offer without a version", HOST, "1.1 b", "1.2 ", `${HOST}/sounds/b`, "1.2 b"],
	["the server is away", HOST, "1.1 b", null, `${HOST}/sounds/b`, "1.1 b"],
	["a manifest that is none", HOST, null, "1.1", "sounds", "1.0 1.0"],
	["an app newer than all", HOST, "0.8 a", "0.9 b", "sounds", "1.0 1.0"],
	["an address that is not safe", "http://town.example", null, "1.1 b", "sounds", null],
])("%s", async (_why, host, local, remote, bundle, stored) => {
	const manifest = (text: string) => {
		const [version, sounds] = text.split(" ");
		return { version, bundleVersion: sounds === undefined ? null : { sounds, Logics: "evil" } };
	};
	const readJson = async (path: string) => {
		if (path.endsWith("/manifest.json")) return {};
		return remote ? manifest(remote) : Promise.reject(new Error("away"));
	};
	const storage = new MemoryStorage(local ? { [KEY]: JSON.stringify(manifest(local)) } : {});
	const content = { art: ["sounds"], code: { Logics: async () => {} }, modules: {} };
	const { engine } = new HeadlessRun({ files: { readJson } as never, storage }, content);
	const manager = new ABHotUpdateManager();
	await manager.Init(host, "1.0");
	expect((await manager.LoadBundleAsync("sounds"))?.name).toBe(bundle);
	const { version, bundleVersion } = JSON.parse(storage.get(KEY) ?? "null") ?? {};
	expect(version ? `${version} ${bundleVersion.sounds}` : null).toBe(stored);
	expect(await manager.LoadBundleAsync("Logics")).toBe(engine.assets.bundle("Logics"));
});

test("the console tells which versions there were, and why one was chosen", async () => {
	const readJson = async () => ({ version: "1.1", bundleVersion: { sounds: "b" } });
	const run = new HeadlessRun({ files: { readJson } as never });
	const manager = new ABHotUpdateManager();
	await manager.Init(HOST, "1.0");
	manager.GetBundleVersion("sounds");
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

test("the callback forms: a loaded bundle comes within the call, what is missing comes as null", async () => {
	const run = new HeadlessRun(
		{},
		{ art: [], code: {}, modules: { "/assets/texts/a.json": async () => ({ default: 1 }) } },
	);
	const manager = new ABHotUpdateManager();
	const heard: unknown[] = [];
	const hear = (found: { name?: string; path?: string } | null) => heard.push(found && (found.name ?? found.path));
	manager.LoadBundleSync("texts", hear);
	expect(heard).toEqual([]);
	await run.step();
	manager.LoadBundleSync("texts", hear);
	expect(heard).toEqual(["texts", "texts"]);

	manager.LoadAssetFormBundleSync("texts", "a", hear);
	manager.LoadAssetFormBundleSync("texts", "b", hear);
	manager.LoadAssetFormBundleSync("none", "a", hear);
	await run.step();
	expect(heard.slice(2).toSorted()).toEqual(["a", null, null]);
	expect(run.console.texts("error")).toEqual(["找不到none包", expect.stringContaining("在texts包内找不到b资源:")]);
});
