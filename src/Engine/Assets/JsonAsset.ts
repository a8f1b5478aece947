/*
 * Wraps a bundle's parsed JSON as an asset; `find` returns a loader, or undefined if the source
 * has no module for the path.
 */
import { Asset } from "./Asset";
import type { BundleSource } from "./BundleSource";

/** Parsed content of a JSON file. */
export class JsonAsset extends Asset {
	constructor(
		path: string,
		readonly json: unknown,
	) {
		super(path);
	}

	static find(source: BundleSource, path: string): (() => Promise<JsonAsset>) | undefined {
		const load = source.module<unknown>(path, ".json");
		return load && (async () => new JsonAsset(path, await load()));
	}
}
