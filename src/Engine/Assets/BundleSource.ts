import type { Asset } from "./Asset";
import type { Manifest } from "./Manifest";

/** Files of a bundle, from which the asset classes load their assets. */
export interface BundleSource {
	/** Name of the bundle. The folder of the bundle in the built game has the same name. */
	readonly name: string;
	readonly manifest: Manifest;
	/**
	 * Returns a function that loads the default export of the file `path` + `ending`. Example of an ending:
	 * ".prefab.tsx". Returns undefined if there is no such file.
	 */
	module<T>(path: string, ending: string): (() => Promise<T>) | undefined;
	/**
	 * Loads an asset that another asset needs. `user` is the path of the other asset, for error messages. If loading
	 * fails, logs an error and returns null.
	 */
	loadDependency<T extends Asset>(user: string, type: AssetType<T>, path: string, bundle?: string): Promise<T | null>;
}

/** Class of the asset that a caller requests. May be an abstract base class. */
export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T;

/** Asset class whose assets can be loaded from a bundle. */
export interface AssetKind<T extends Asset = Asset> {
	new (...args: never[]): T;
	/**
	 * Returns a function that loads the asset at this path. Returns undefined if the bundle has no asset of this class at
	 * the path.
	 */
	find(source: BundleSource, path: string): (() => Promise<T>) | undefined;
}
