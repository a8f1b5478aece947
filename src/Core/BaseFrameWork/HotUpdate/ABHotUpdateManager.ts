import type { Asset } from "@/Engine/Assets/Asset";
import { AssetBundle } from "@/Engine/Assets/AssetBundle";
import { NO_CONTENT } from "@/Engine/Assets/Content";
import { engine } from "@/Engine/Running";
import { BFW_LocalStorage } from "../LocalStorage/BFW_LocalStorage";
import { BundleVersionInfo } from "./BundleVersionInfo";

/** Version of the manifest, and the versions of its bundles by bundle name. */
interface BundleManifest {
	version: string;
	bundleVersion: Record<string, string>;
}

const STORED_MANIFEST = "LOCAL_BUNDLE_VERSION_DIC_KEY";

/** Bundles with code. Always loaded from the app, because code from a server would be unsafe. */
const CODE_BUNDLES = ["main", "Datas", "Logics"];

const LOG_RULE = "-".repeat(45);

/** Loads bundles from the app or from the server. */
export class ABHotUpdateManager {
	private static sInstance: ABHotUpdateManager | undefined;

	private readonly mStorage = new BFW_LocalStorage();
	private readonly mBundlesDic = new Map<string, AssetBundle>();
	private mIsRemoteUpdate = false;
	private mRemoteUrl = "";
	/** Version of the app and of every bundle built into the app. */
	private mInitVersion = "";
	private mLocalManifest: BundleManifest = { version: "", bundleVersion: {} };
	private mRemoteManifest: BundleManifest = { version: "", bundleVersion: {} };

	static get Instance(): ABHotUpdateManager {
		ABHotUpdateManager.sInstance ??= new ABHotUpdateManager();
		return ABHotUpdateManager.sInstance;
	}

	get ManifestVersion(): string {
		return this.mLocalManifest.version || this.mInitVersion;
	}

	/**
	 * Reads the manifests on the device and on the server. If `remoteUrl` is not https or `initVersion` is empty, reads
	 * nothing, and all bundles come from the app.
	 */
	async Init(remoteUrl = "", initVersion = ""): Promise<void> {
		this.mRemoteUrl = remoteUrl;
		this.mInitVersion = initVersion;
		this.mIsRemoteUpdate = remoteUrl.startsWith("https://") && initVersion !== "";
		if (!this.mIsRemoteUpdate) return;

		copyManifest(this.mLocalManifest, this.mStorage.SyncLoad(STORED_MANIFEST));
		await this.LoadRemoteManifest();
	}

	/** Loads the bundles. Returns false if one of them fails. `onProgress` receives values from 0 to 1. */
	async LoadNecessaryBundle(names: readonly string[], onProgress?: (part: number) => void): Promise<boolean> {
		const failed: string[] = [];
		let finished = 0;
		const load = async (name: string) => {
			if (!(await this.LoadBundleAsync(name))) failed.push(name);
			onProgress?.(++finished / names.length);
		};
		onProgress?.(0);
		await Promise.all(names.map(load));
		if (failed.length > 0) engine.platform.console.error(`加载,${failed.join()}错误`);
		return failed.length === 0;
	}

	async LoadBundleAsync(name: string): Promise<AssetBundle | null> {
		const known = this.mBundlesDic.get(name);
		if (known) return known;

		const info = this.GetBundleVersion(name);
		try {
			const bundle = await (info.IsRemoteLoad ? this.LoadRemoteBundle(name, info.Version) : this.LoadBundle(name));
			this.mBundlesDic.set(name, bundle);
			this.SaveLocalBundleVersionDic(name, info);
			return bundle;
		} catch (error) {
			engine.platform.console.error(`加载Bundle${name}错误：`, error);
			return null;
		}
	}

	/** Loads the bundle that is built into the app. Rejects if the app has no such bundle. */
	LoadBundle(name: string): Promise<AssetBundle> {
		return engine.assets.loadBundle(name);
	}

	/** Returns a bundle whose assets come from the server. Rejects if the bundle's manifest cannot be read. */
	async LoadRemoteBundle(name: string, version: string): Promise<AssetBundle> {
		const folder = `${this.mRemoteUrl}/${name}/${version}`;
		await engine.platform.files.readJson(`${folder}/manifest.json`);
		const bundle: AssetBundle = new AssetBundle(
			folder,
			engine.platform,
			{ ...NO_CONTENT, art: [folder] },
			async (_user, type, path) => (await bundle.load(path, type)).asset,
		);
		return bundle;
	}

	/**
	 * Loads the bundle and passes it to `onComplete`. Passes null if the loading fails. If the bundle is already loaded,
	 * calls `onComplete` immediately.
	 */
	LoadBundleSync(name: string, onComplete: (bundle: AssetBundle | null) => void): void {
		const known = this.mBundlesDic.get(name);
		if (known) onComplete(known);
		else this.LoadBundleAsync(name).then(onComplete);
	}

	async LoadAssetFormBundleAsync(name: string, path: string): Promise<Asset | null> {
		const loaded = await this.GetBundle(name)?.load(path);
		if (loaded?.error) engine.platform.console.error(`在${name}包内找不到${path}资源:`, loaded.error);
		return loaded?.asset ?? null;
	}

	LoadAssetFormBundleSync(name: string, path: string, onComplete: (asset: Asset | null) => void): void {
		this.LoadAssetFormBundleAsync(name, path).then(onComplete);
	}

	ReleaseAsset(name: string, path: string): void {
		this.GetBundle(name)?.release(path);
	}

	ReleaseBundle(name: string, releaseAll = false): void {
		const bundle = this.GetBundle(name);
		if (!bundle) return;

		if (releaseAll) bundle.releaseAll();
		engine.assets.removeBundle(name);
		this.mBundlesDic.delete(name);
	}

	HasBundle(name: string): boolean {
		return this.mBundlesDic.has(name);
	}

	GetBundle(name: string): AssetBundle | undefined {
		const bundle = this.mBundlesDic.get(name);
		if (!bundle) engine.platform.console.error(`找不到${name}包`);
		return bundle;
	}

	GetBundleVersion(name: string): BundleVersionInfo {
		const isCode = CODE_BUNDLES.includes(name);
		const versionIn = ({ version, bundleVersion }: BundleManifest) => ({
			manifest: version,
			bundle: isCode ? undefined : bundleVersion[name],
		});
		const first = { manifest: this.mInitVersion, bundle: this.mInitVersion };
		const [local, remote] = [versionIn(this.mLocalManifest), versionIn(this.mRemoteManifest)];
		const { console } = engine.platform;
		console.log(LOG_RULE);
		for (const [source, { manifest, bundle }] of Object.entries({ first, local, remote })) {
			console.log(`name:${name},${source}:${manifest},bundle:${bundle}`);
		}
		console.log(LOG_RULE);
		return new BundleVersionInfo(first, local, remote);
	}

	async LoadRemoteManifest(): Promise<void> {
		try {
			// The time makes the address unique. Otherwise a cache could return an old manifest.
			const address = `${this.mRemoteUrl}/project.manifest?${engine.platform.clock.now()}`;
			copyManifest(this.mRemoteManifest, await engine.platform.files.readJson(address));
		} catch {
			engine.platform.console.error("远程资源列表加载不到，使用本地资源列表");
		}
	}

	private SaveLocalBundleVersionDic(name: string, { Version, ManifestVersion }: BundleVersionInfo): void {
		if (!this.mIsRemoteUpdate || Version === "") return;

		this.mLocalManifest.version = ManifestVersion;
		this.mLocalManifest.bundleVersion[name] = Version;
		this.mStorage.SyncSave(STORED_MANIFEST, this.mLocalManifest);
	}
}

/** Copies the loaded data into the manifest. Ignores data without bundle versions. */
function copyManifest(manifest: BundleManifest, found: unknown): void {
	if ((found as BundleManifest | null)?.bundleVersion instanceof Object) Object.assign(manifest, found);
}
