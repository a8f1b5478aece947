import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import { Picture } from "./Picture";
import { Texture } from "./Texture";

/** Pictures that belong together, by their short names. A subclass may find them in its own way. */
export class Atlas extends Asset {
	constructor(
		private readonly pictures: ReadonlyMap<string, Picture> = new Map(),
		path = "",
	) {
		super(path);
	}

	getSpriteFrame(name: string): Picture | null {
		return this.pictures.get(name) ?? null;
	}

	getSpriteFrames(): Picture[] {
		return [...this.pictures.values()];
	}

	/** The texture of its pictures; an empty one when it has none. */
	getTexture(): Texture {
		return this.getSpriteFrames()[0]?.texture ?? new Texture();
	}

	static find(source: BundleSource, path: string): (() => Promise<Atlas>) | undefined {
		const names = source.manifest.atlases[path];
		return names && (async () => new Atlas(await loadAll(source, names), path));
	}
}

/** The atlas has pictures of its own: loading it does not load them by their paths too. */
async function loadAll(source: BundleSource, names: Record<string, string>): Promise<Map<string, Picture>> {
	const pictures = new Map<string, Picture>();
	const load = async ([name, path]: [string, string]) => {
		const picture = await Picture.find(source, path)?.();
		if (picture) pictures.set(name, picture);
	};
	await Promise.all(Object.entries(names).map(load));
	return pictures;
}
