import type { Platform } from "../Platform/Platform";
import type { Asset } from "./Asset";
import { AssetBundle } from "./AssetBundle";
import type { AssetType } from "./BundleSource";
import type { Content } from "./Content";

/** There from the start; the others are loaded by name. */
const ALWAYS_THERE = ["resources", "internal", "main"];

/** All bundles of the game. */
export class AssetStore {
	private readonly bundles = new Map<string, AssetBundle>();
	/** Bundles taken off the list whose assets may still be in use. */
	private readonly removed = new Set<AssetBundle>();

	constructor(
		private readonly platform: Platform,
		private readonly content: Content,
	) {
		for (const name of ALWAYS_THERE) this.add(name);
	}

	/** None until it is loaded. */
	bundle(name: string): AssetBundle | null {
		return this.bundles.get(name) ?? null;
	}

	/**
	 * Its files come with it: asked for one after the other, each would wait for the network. A code bundle runs its entry
	 * the first time. Rejects with the name of a bundle that does not exist or fails.
	 */
	async loadBundle(name: string): Promise<AssetBundle> {
		const present = this.bundles.get(name);
		if (present) return present;

		const { art, code, modules } = this.content;
		const files = Object.keys(modules).filter((path) => path.startsWith(`/assets/${name}/`));
		if (files.length === 0 && !(name in code) && !art.includes(name)) throw new Error(`there is no bundle "${name}"`);

		const reading = Promise.allSettled(files.map((path) => modules[path]())); // who needs one that is missing is told then
		await Promise.all([code[name]?.(), reading]);
		return this.bundles.get(name) ?? this.add(name);
	}

	/** The bundle's assets stay loaded for those who hold them. */
	removeBundle(name: string): void {
		const bundle = this.bundles.get(name);
		if (!bundle) return;

		this.bundles.delete(name);
		if (bundle.count > 0) this.removed.add(bundle);
	}

	/** Forgets the asset, whichever bundle it came from. */
	release(asset: Asset): void {
		for (const bundle of this.all()) {
			if (bundle.releaseAsset(asset)) return;
		}
	}

	/** How many assets are loaded in all. */
	get count(): number {
		return this.all().reduce((sum, bundle) => sum + bundle.count, 0);
	}

	private all(): AssetBundle[] {
		return [...this.bundles.values(), ...this.removed];
	}

	private add(name: string): AssetBundle {
		const bundle = new AssetBundle(name, this.platform, this.content, (user, type, path, from = name) =>
			this.loadFor(`${name}/${user}`, from, path, type),
		);
		this.bundles.set(name, bundle);
		return bundle;
	}

	private async loadFor<T extends Asset>(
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
			this.platform.console.error(`[Engine] "${user}" goes without an asset:`, error);
			return null;
		}
	}
}
