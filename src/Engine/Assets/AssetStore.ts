import type { Platform } from "../Platform/Platform";
import type { Asset } from "./Asset";
import { AssetBundle } from "./AssetBundle";
import type { AssetType } from "./BundleSource";
import type { Content } from "./Content";

/** Names of the bundles that exist from the start. `loadBundle` adds other bundles. */
const INITIAL_BUNDLES = ["resources", "internal", "main"];

/** Contains the loaded asset bundles of the game. */
export class AssetStore {
	private readonly bundles = new Map<string, AssetBundle>();
	/** Removed bundles whose assets may still be in use. */
	private readonly removed = new Set<AssetBundle>();

	constructor(
		private readonly platform: Platform,
		private readonly content: Content,
	) {
		for (const name of INITIAL_BUNDLES) this.add(name);
	}

	/** Returns the bundle with this name. Returns null if the store does not contain the bundle. */
	bundle(name: string): AssetBundle | null {
		return this.bundles.get(name) ?? null;
	}

	/**
	 * Adds a bundle to the store and loads its code, prefabs and JSON files. If the store already contains the bundle,
	 * returns it without loading anything. Rejects if the bundle does not exist or its code fails.
	 */
	async loadBundle(name: string): Promise<AssetBundle> {
		const present = this.bundles.get(name);
		if (present) return present;

		const { art, code, modules } = this.content;
		const files = Object.keys(modules).filter((path) => path.startsWith(`/assets/${name}/`));
		if (files.length === 0 && !(name in code) && !art.includes(name)) throw new Error(`there is no bundle "${name}"`);

		// A file that cannot be loaded is reported later, when an asset needs the file.
		const reading = Promise.allSettled(files.map((path) => modules[path]()));
		await Promise.all([code[name]?.(), reading]);
		return this.bundles.get(name) ?? this.add(name);
	}

	/** Removes a bundle from the store. The assets of the bundle stay loaded, because other code may still use them. */
	removeBundle(name: string): void {
		const bundle = this.bundles.get(name);
		if (!bundle) return;

		this.bundles.delete(name);
		if (bundle.count > 0) this.removed.add(bundle);
	}

	/** Releases an asset of any bundle, including removed bundles. */
	release(asset: Asset): void {
		for (const bundle of this.all()) {
			if (bundle.releaseAsset(asset)) return;
		}
	}

	/** Number of assets that are loaded or being loaded. Includes the assets of removed bundles. */
	get count(): number {
		return this.all().reduce((sum, bundle) => sum + bundle.count, 0);
	}

	private all(): AssetBundle[] {
		return [...this.bundles.values(), ...this.removed];
	}

	private add(name: string): AssetBundle {
		const bundle = new AssetBundle(name, this.platform, this.content, (user, type, path, from = name) =>
			this.loadDependency(`${name}/${user}`, from, path, type),
		);
		this.bundles.set(name, bundle);
		return bundle;
	}

	private async loadDependency<T extends Asset>(
		user: string,
		bundle: string,
		path: string,
		type: AssetType<T>,
	): Promise<T | null> {
		try {
			const { asset, error } = await (await this.loadBundle(bundle)).load(path, type);
			if (error) throw error;
			return asset;
		} catch (error) {
			this.platform.console.error(`[Engine] "${user}" cannot load an asset that it uses:`, error);
			return null;
		}
	}
}
