import type { Platform } from "../Platform/Platform";
import type { Asset } from "./Asset";
import type { AssetKind, AssetType, BundleSource } from "./BundleSource";
import type { Content } from "./Content";
import { ASSET_KINDS } from "./kinds";
import type { Manifest } from "./Manifest";

/** Result of loading an asset: either the asset or the error. */
export type Loaded<T> = { asset: T; error: null } | { asset: null; error: Error };

type Progress = (finished: number, total: number) => void;

interface Entry {
	kind: AssetKind;
	path: string;
	loading: Promise<Asset>;
	asset: Asset | null;
}

const EMPTY: Manifest = { textures: [], pictures: {}, atlases: {}, clips: {}, skeletons: {}, sounds: {}, fonts: {} };

/** Loads the assets of a bundle by their paths. All callers get the same object until the asset is released. */
export class AssetBundle {
	private readonly entries = new Map<string, Entry>();
	private source: Promise<BundleSource> | null = null;

	constructor(
		readonly name: string,
		private readonly platform: Platform,
		private readonly content: Content,
		private readonly loadDependency: BundleSource["loadDependency"],
	) {}

	/**
	 * Loads the asset at this path. `type` selects the kind of asset if there are several kinds at the path. The promise
	 * never rejects: if loading fails, the result contains the error.
	 */
	async load<T extends Asset>(path: string, type?: AssetType<T>, progress?: Progress): Promise<Loaded<T>> {
		try {
			progress?.(0, 1);
			const asset = await this.loadShared(path, type as AssetType | undefined);
			progress?.(1, 1);
			return { asset: asset as T, error: null };
		} catch (error) {
			return { asset: null, error: error instanceof Error ? error : new Error(String(error)) };
		}
	}

	/** Returns the asset if it is already loaded. Otherwise returns null. */
	loaded<T extends Asset>(path: string, type: AssetKind<T>): T | null {
		return (this.entries.get(keyOf(type, path))?.asset as T | undefined) ?? null;
	}

	/** Releases the assets at this path. If `type` is defined, only releases assets of this type. */
	release(path: string, type?: AssetType): void {
		for (const [key, entry] of this.entries) {
			if (entry.path === path && (!type || isKindOf(entry.kind, type))) this.forget(key, entry);
		}
	}

	/** Releases an asset. Returns false if the asset is not loaded in this bundle. */
	releaseAsset(asset: Asset): boolean {
		for (const [key, entry] of this.entries) {
			if (entry.asset !== asset) continue;
			this.forget(key, entry);
			return true;
		}
		return false;
	}

	releaseAll(): void {
		for (const [key, entry] of this.entries) this.forget(key, entry);
	}

	/** Number of assets that are loaded or being loaded. */
	get count(): number {
		return this.entries.size;
	}

	private async loadShared(path: string, type?: AssetType): Promise<Asset> {
		this.source ??= this.open();
		const source = await this.source;
		const { kind, load } = find(source, path, type);
		const key = keyOf(kind, path);
		const present = this.entries.get(key);
		if (present) return present.loading;

		const loading = load().catch((cause) => {
			throw new Error(`${kind.name} "${this.name}/${path}" cannot be loaded: ${cause?.message ?? cause}`, { cause });
		});
		const entry: Entry = { kind, path, loading, asset: null };
		this.entries.set(key, entry);
		try {
			entry.asset = await loading;
			return entry.asset;
		} catch (error) {
			// Without the entry, the next request tries to load the asset again.
			if (this.entries.get(key) === entry) this.entries.delete(key);
			throw error;
		}
	}

	private async open(): Promise<BundleSource> {
		const { name, platform, content, loadDependency } = this;
		const module = <T>(path: string, ending: string) => {
			const load = content.modules[`/assets/${name}/${path}${ending}`];
			return load && (async () => ((await load()) as { default: T }).default);
		};
		try {
			const manifest = content.art.includes(name)
				? await platform.files.readJson<Manifest>(`${name}/manifest.json`)
				: EMPTY;
			return { name, manifest, module, loadDependency };
		} catch (error) {
			this.source = null;
			throw error;
		}
	}

	private forget(key: string, { asset }: Entry): void {
		this.entries.delete(key);
		asset?.release();
	}
}

function keyOf(kind: AssetKind, path: string): string {
	return `${kind.name}:${path}`;
}

/**
 * Returns the kind of the asset at this path, and a function that loads the asset. Throws if there is no such asset.
 */
function find(source: BundleSource, path: string, type?: AssetType): { kind: AssetKind; load: () => Promise<Asset> } {
	for (const kind of ASSET_KINDS) {
		const load = !type || isKindOf(kind, type) ? kind.find(source, path) : undefined;
		if (load) return { kind, load };
	}
	throw new Error(`bundle "${source.name}" has no ${type?.name ?? "asset"} at "${path}"`);
}

function isKindOf(kind: AssetKind, type: AssetType): boolean {
	return kind === type || kind.prototype instanceof type;
}
