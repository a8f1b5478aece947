import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import { Picture } from "./Picture";
import { Texture } from "./Texture";

/** Group of pictures that can be found by short names. */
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

	/** Returns the texture of the atlas's first picture. Returns an empty texture if the atlas has no pictures. */
	getTexture(): Texture {
		return this.getSpriteFrames()[0]?.texture ?? new Texture();
	}

	static find(source: BundleSource, path: string): (() => Promise<Atlas>) | undefined {
		const names = source.manifest.atlases[path];
		return names && (async () => new Atlas(await loadAll(source, names), path));
	}
}

/** Loads the pictures of an atlas. `names` contains the asset path of each picture, by its short name. */
async function loadAll(source: BundleSource, names: Record<string, string>): Promise<Map<string, Picture>> {
	const pictures = new Map<string, Picture>();
	const load = async ([name, path]: [string, string]) => {
		const picture = await Picture.find(source, path)?.();
		if (picture) pictures.set(name, picture);
	};
	await Promise.all(Object.entries(names).map(load));
	return pictures;
}
