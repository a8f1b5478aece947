import type { Asset } from "./Asset";
import type { Manifest } from "./Manifest";

/** What a kind of asset is made from: the bundle's files and modules, and the road to other assets. */
export interface BundleSource {
	/** The bundle's name, which is its folder below the built files too. */
	readonly name: string;
	readonly manifest: Manifest;
	/** How to load the default export of the file at the path with the ending, such as ".prefab.tsx". */
	module<T>(path: string, ending: string): (() => Promise<T>) | undefined;
	/** Another asset that the one at the path `user` needs; none, and a line in the log, when it cannot be had. */
	need<T extends Asset>(user: string, type: AssetType<T>, path: string, bundle?: string): Promise<T | null>;
}

/** What callers ask for: any asset class, base classes too. */
export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T;

/** An asset class that can be loaded: it knows where its kind stands in a bundle. */
export interface AssetKind<T extends Asset = Asset> {
	new (...args: never[]): T;
	/** How to load the one at the path; none when the bundle has no such asset there. A broken one rejects. */
	find(source: BundleSource, path: string): (() => Promise<T>) | undefined;
}
