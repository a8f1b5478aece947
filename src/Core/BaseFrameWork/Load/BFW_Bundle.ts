import { Asset } from "@/Engine/Assets/Asset";
import type { AssetBundle } from "@/Engine/Assets/AssetBundle";
import type { AssetType } from "@/Engine/Assets/BundleSource";
import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { type LoadDone, type LoadProgress, loadAll } from "./loadAll";

type Maybe<T> = T | null | undefined;

/** Loads and releases the assets of one bundle. The result is null if an asset cannot be loaded. */
export class BFW_Bundle {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.LoadConfig)
	static Debug: BFW_Debug;

	readonly BundleName: string;

	constructor(readonly Bundle: AssetBundle) {
		this.BundleName = Bundle.name;
	}

	LoadAsset(path: string, onComplete?: LoadDone<Asset | null>): void;
	LoadAsset(path: string, onProgress: LoadProgress, onComplete: LoadDone<Asset | null>): void;
	LoadAsset<T extends Asset>(path: string, type: AssetType<T>, onComplete: LoadDone<T | null>): void;
	LoadAsset<T extends Asset>(
		path: string,
		type: Maybe<AssetType<T>>,
		onProgress: Maybe<LoadProgress>,
		onComplete: Maybe<LoadDone<T | null>>,
	): void;
	LoadAsset(path: string, ...options: unknown[]): void {
		const { type, onProgress, onComplete } = readOptions<Asset | null>(options);
		const progress = (finished: number, total: number) => onProgress?.(finished / total);
		this.Bundle.load(path, type, progress).then(({ asset, error }) => {
			if (error) BFW_Bundle.Debug.Error(`<${path}>${error.message}`);
			onComplete?.(asset);
			this.logCount();
		});
	}

	AsyncLoadAsset<T extends Asset>(path: string, type?: Maybe<AssetType<T>>): Promise<T | null> {
		return new Promise((resolve) => this.LoadAsset(path, type, null, resolve));
	}

	/** Loads several assets. Their order in the result can differ from the order of the paths. */
	LoadAssets(paths: readonly string[], onComplete?: LoadDone<(Asset | null)[]>): void;
	LoadAssets(paths: readonly string[], onProgress: LoadProgress, onComplete: LoadDone<(Asset | null)[]>): void;
	LoadAssets<T extends Asset>(paths: readonly string[], type: AssetType<T>, onComplete: LoadDone<(T | null)[]>): void;
	LoadAssets<T extends Asset>(
		paths: readonly string[],
		type: Maybe<AssetType<T>>,
		onProgress: Maybe<LoadProgress>,
		onComplete: Maybe<LoadDone<(T | null)[]>>,
	): void;
	LoadAssets(paths: readonly string[], ...options: unknown[]): void {
		const { type, ...callbacks } = readOptions<(Asset | null)[]>(options);
		loadAll<Asset | null>(paths, (path, done) => this.LoadAsset(path, type, null, done), callbacks);
	}

	AsyncLoadAssets<T extends Asset>(paths: readonly string[], type?: Maybe<AssetType<T>>): Promise<(T | null)[]> {
		return new Promise((resolve) => this.LoadAssets(paths, type, null, resolve));
	}

	/** Releases the assets at the path. Releases all assets of the bundle if there is no path. */
	ReleaseAsset(path?: Maybe<string>, type?: Maybe<AssetType>): void {
		if (path) this.Bundle.release(path, type ?? undefined);
		else this.Bundle.releaseAll();
		this.logCount();
	}

	/** Removes the bundle from the engine. Its assets stay loaded, unless `releaseAll` is true. */
	Release(releaseAll = false): void {
		if (releaseAll) this.ReleaseAsset();
		engine.assets.removeBundle(this.BundleName);
	}

	/** Returns whether `child` is the class `parent` or a class derived from it. */
	static IsChildClassOf(child: unknown, parent: abstract new (...args: never[]) => unknown): boolean {
		return typeof child === "function" && (child === parent || child.prototype instanceof parent);
	}

	private logCount(): void {
		BFW_Bundle.Debug.Log(`加载的资源数量:${engine.assets.count}`);
	}
}

/** Finds the asset class and the callbacks among the optional arguments of a load function. */
function readOptions<R>(options: unknown[]) {
	const isAssetClass = (option: unknown) => BFW_Bundle.IsChildClassOf(option, Asset);
	const callbackAt = (index: number) => {
		const option = options.at(index);
		return typeof option === "function" && !isAssetClass(option) ? option : undefined;
	};
	return {
		type: isAssetClass(options[0]) ? (options[0] as AssetType) : undefined,
		onProgress: callbackAt(-2) as LoadProgress | undefined,
		onComplete: callbackAt(-1) as LoadDone<R> | undefined,
	};
}
