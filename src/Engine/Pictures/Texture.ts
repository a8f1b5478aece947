import type { BundleSource } from "../Assets/BundleSource";
import type { TextureRecord } from "../Assets/Manifest";
import { engine } from "../Running";

/** An image from which any number of pictures are cut. It holds no pixels itself: the drawing side reads them from `content`. */
export class Texture {
	/** The drawing side's counterpart. */
	view: unknown = null;
	/** Its pictures are also shown at less than half their size. */
	isShrunk = false;
	/** None of them is ever shown larger than it is. */
	isNeverEnlarged = false;

	constructor(
		/** In pixels. */
		readonly width = 0,
		readonly height = 0,
		/** A file below the built folder, or RGBA bytes, row by row from the top. */
		readonly content: string | Uint8Array | null = null,
		/** Pixels per design unit. */
		readonly scale = 1,
	) {}
}

interface Use {
	texture: WeakRef<Texture>;
	loading: Promise<void>;
}

/** Nobody counts users: a texture that no picture and no sprite holds any more is collected together with its image. */
const inUse = new WeakMap<TextureRecord, Use>();

/** The bundle's texture by its place in the manifest, ready to be drawn. All who ask share one. */
export async function textureOf({ name, manifest }: BundleSource, index: number): Promise<Texture> {
	const record = manifest.textures[index];
	const present = inUse.get(record);
	const shared = present?.texture.deref();
	if (present && shared) {
		await engine.curtain.arrival(present.loading);
		return shared;
	}

	const texture = new Texture(record.width, record.height, `${name}/${record.file}`, record.scale);
	texture.isShrunk = record.isShrunk ?? false;
	texture.isNeverEnlarged = record.isNeverEnlarged ?? false;
	const loading = engine.drawing?.load(texture) ?? Promise.resolve();
	inUse.set(record, { texture: new WeakRef(texture), loading });
	loading.catch(() => inUse.delete(record)); // the next request tries again
	await engine.curtain.arrival(loading);
	return texture;
}
