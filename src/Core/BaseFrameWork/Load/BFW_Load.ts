import { Asset } from "@/Engine/Assets/Asset";
import type { AssetBundle } from "@/Engine/Assets/AssetBundle";
import type { AssetType } from "@/Engine/Assets/BundleSource";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Bundle } from "./BFW_Bundle";
import { gather, type LoadDone, type LoadProgress } from "./gather";

type Maybe<T> = T | null | undefined;

/** The road to bundles and their assets. Nothing here throws: what cannot be had is logged and comes back as null. */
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

	/** Releases what its bundles hold. The bundles belong to the engine, which keeps them. */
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

	/** Calls back within the call when the bundle is known already. */
	LoadBundle(name: string, onComplete?: LoadDone<AssetBundle | null>): void {
		const known = this.mBundleDic.get(name);
		if (known) onComplete?.(known.Bundle);
		else this.fetch(name).then(onComplete);
	}

	AsyncLoadBundle(name: string): Promise<AssetBundle | null> {
		return new Promise((resolve) => this.LoadBundle(name, resolve));
	}

	/** The list is in the order of arrival. */
	LoadBundles(names: readonly string[], onComplete: LoadDone<(AssetBundle | null)[]>): void;
	LoadBundles(
		names: readonly string[],
		onProgress: Maybe<LoadProgress>,
		onComplete: LoadDone<(AssetBundle | null)[]>,
	): void;
	LoadBundles(names: readonly string[], ...callbacks: unknown[]): void {
		const onComplete = callbacks.pop() as LoadDone<(AssetBundle | null)[]>;
		const [onProgress] = callbacks as [LoadProgress?];
		gather<AssetBundle | null>(names, (name, done) => this.LoadBundle(name, done), { onProgress, onComplete });
	}

	AsyncLoadBundles(names: readonly string[]): Promise<(AssetBundle | null)[]> {
		return new Promise((resolve) => this.LoadBundles(names, resolve));
	}

	/** Only a bundle that this manager knows; the next request loads it again. */
	ReleaseBundle(name: string, releaseAll = false): void {
		const bundle = this.mBundleDic.get(name);
		if (!bundle) {
			BFW_Load.Debug.Warn(`卸载Bundle<${name}>时，并无加载该Bundle`);
			return;
		}
		this.mBundleDic.delete(name);
		bundle.Release(releaseAll);
	}

	/** Settles when the request is under way; the result goes to `onComplete`. */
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

	/** Settles when the requests are under way; the list goes to `onComplete`, null when there is no such bundle. */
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

	/** One asset object; or, of the bundle with that name, what stands at the path; or all that it holds. */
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

	/** Loads the bundle when it isn't known yet. */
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
