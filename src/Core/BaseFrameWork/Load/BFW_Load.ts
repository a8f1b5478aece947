import { Asset } from "@/Engine/Assets/Asset";
import type { AssetBundle } from "@/Engine/Assets/AssetBundle";
import type { AssetType } from "@/Engine/Assets/BundleSource";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Bundle } from "./BFW_Bundle";
import { type LoadDone, type LoadProgress, loadAll } from "./loadAll";

type Maybe<T> = T | null | undefined;

/** Loads and releases bundles and their assets. Errors are logged, not thrown. */
export class BFW_Load {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.LoadConfig)
	static Debug: BFW_Debug;

	private mBundleDic = new Map<string, BFW_Bundle>();

	OnInit(): void {
		this.mBundleDic = new Map();
		for (const name of ["resources", "internal"]) {
			const bundle = engine.assets.bundle(name);
			if (bundle) this.mBundleDic.set(name, new BFW_Bundle(bundle));
		}
	}

	/** Releases all assets of the loaded bundles. The bundles themselves stay in the engine. */
	OnDispose(): void {
		for (const bundle of this.mBundleDic.values()) bundle.ReleaseAsset();
		this.mBundleDic.clear();
	}

	get ResourceBundle(): BFW_Bundle {
		return this.mBundleDic.get("resources") as BFW_Bundle;
	}

	get InternalBundle(): BFW_Bundle {
		return this.mBundleDic.get("internal") as BFW_Bundle;
	}

	/** Loads the bundle and passes it to `onComplete`. A loaded bundle is passed immediately. */
	LoadBundle(name: string, onComplete?: LoadDone<AssetBundle | null>): void {
		const known = this.mBundleDic.get(name);
		if (known) onComplete?.(known.Bundle);
		else this.fetch(name).then(onComplete);
	}

	AsyncLoadBundle(name: string): Promise<AssetBundle | null> {
		return new Promise((resolve) => this.LoadBundle(name, resolve));
	}

	/** Loads several bundles. Their order in the result can differ from the order of the names. */
	LoadBundles(names: readonly string[], onComplete: LoadDone<(AssetBundle | null)[]>): void;
	LoadBundles(
		names: readonly string[],
		onProgress: Maybe<LoadProgress>,
		onComplete: LoadDone<(AssetBundle | null)[]>,
	): void;
	LoadBundles(names: readonly string[], ...callbacks: unknown[]): void {
		const onComplete = callbacks.pop() as LoadDone<(AssetBundle | null)[]>;
		const [onProgress] = callbacks as [LoadProgress?];
		loadAll<AssetBundle | null>(names, (name, done) => this.LoadBundle(name, done), { onProgress, onComplete });
	}

	AsyncLoadBundles(names: readonly string[]): Promise<(AssetBundle | null)[]> {
		return new Promise((resolve) => this.LoadBundles(names, resolve));
	}

	/** Removes the bundle, and its assets if `releaseAll` is true. The next request loads the bundle again. */
	ReleaseBundle(name: string, releaseAll = false): void {
		const bundle = this.mBundleDic.get(name);
		if (!bundle) {
			BFW_Load.Debug.Warn(`卸载Bundle<${name}>时，并无加载该Bundle`);
			return;
		}
		this.mBundleDic.delete(name);
		bundle.Release(releaseAll);
	}

	/** Loads an asset and passes it to `onComplete`. The returned promise does not wait for the asset. */
	async LoadAsset<T extends Asset>(
		bundleName: string,
		path: string,
		type?: Maybe<AssetType<T>>,
		onProgress?: Maybe<LoadProgress>,
		onComplete?: Maybe<LoadDone<T | null>>,
	): Promise<void> {
		const bundle = await this.GetBundle(bundleName);
		if (bundle) bundle.LoadAsset(path, type, onProgress, onComplete);
		else onComplete?.(null);
	}

	async AsyncLoadAsset<T extends Asset>(
		bundleName: string,
		path: string,
		type?: Maybe<AssetType<T>>,
	): Promise<T | null> {
		return (await this.GetBundle(bundleName))?.AsyncLoadAsset(path, type) ?? null;
	}

	/** Loads several assets and passes them to `onComplete`. The returned promise does not wait for the assets. */
	async LoadAssets<T extends Asset>(
		bundleName: string,
		paths: readonly string[],
		type?: Maybe<AssetType<T>>,
		onProgress?: Maybe<LoadProgress>,
		onComplete?: Maybe<LoadDone<(T | null)[] | null>>,
	): Promise<void> {
		const bundle = await this.GetBundle(bundleName);
		if (bundle) bundle.LoadAssets(paths, type, onProgress, onComplete);
		else onComplete?.(null);
	}

	async AsyncLoadAssets<T extends Asset>(
		bundleName: string,
		paths: readonly string[],
		type?: Maybe<AssetType<T>>,
	): Promise<(T | null)[] | null> {
		return (await this.GetBundle(bundleName))?.AsyncLoadAssets(paths, type) ?? null;
	}

	/**
	 * Releases an asset, given as an object or by its bundle and path.
	 * Releases all assets of the bundle if there is no path.
	 */
	async ReleaseAsset(
		assetOrBundleName?: Maybe<Asset | string>,
		path?: Maybe<string>,
		type?: Maybe<AssetType>,
	): Promise<void> {
		if (!assetOrBundleName) return;
		if (assetOrBundleName instanceof Asset) {
			engine.assets.release(assetOrBundleName);
			return;
		}
		const bundle = await this.GetBundle(assetOrBundleName);
		if (bundle) bundle.ReleaseAsset(path, type);
		else BFW_Load.Debug.Warn(`卸载资源时，并无加载该Bundle:<${assetOrBundleName}>`);
	}

	/** Returns the bundle, and loads it first if needed. Returns undefined if it cannot be loaded. */
	async GetBundle(name: string): Promise<BFW_Bundle | undefined> {
		if (!this.mBundleDic.has(name)) await this.AsyncLoadBundle(name);
		return this.mBundleDic.get(name);
	}

	private async fetch(name: string): Promise<AssetBundle | null> {
		try {
			const bundle = await engine.assets.loadBundle(name);
			this.mBundleDic.set(bundle.name, new BFW_Bundle(bundle));
			return bundle;
		} catch (error) {
			BFW_Load.Debug.Error((error as Error).message);
			return null;
		}
	}
}
