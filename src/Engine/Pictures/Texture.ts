import type { BundleSource } from "../Assets/BundleSource";
import type { TextureRecord } from "../Assets/Manifest";
import { engine } from "../Running";

/** Image from which any number of pictures are cut. */
export class Texture {
	/** Object that the renderer keeps for this texture. Null if there is no such object yet. */
	view: unknown = null;
	/**
	 * True if some pictures of this texture are also shown at less than half their size. The renderer then creates
	 * mipmaps, which keep these pictures smooth.
	 */
	isAlsoShownSmall = false;
	/**
	 * True if the pictures of this texture are not meant to be shown enlarged. Low-resolution screens then use a smaller
	 * image to save memory.
	 */
	isNeverEnlarged = false;

	constructor(
		/** Width of the texture in pixels. */
		readonly width = 0,
		readonly height = 0,
		/** Path of the image file, or the pixels as RGBA bytes, row by row from the top. Null for an empty texture. */
		readonly content: string | Uint8Array | null = null,
		/** Number of texture pixels per design unit. */
		readonly scale = 1,
	) {}
}

interface Use {
	texture: WeakRef<Texture>;
	loading: Promise<void>;
}

/** Textures by their manifest record. The weak references allow the garbage collector to free unused textures. */
const inUse = new WeakMap<TextureRecord, Use>();

/**
 * Returns the texture at this index of the manifest. Normally waits until the texture's image is loaded, see
 * `FileLoading`.
 */
export async function textureOf({ name, manifest }: BundleSource, index: number): Promise<Texture> {
	const record = manifest.textures[index];
	const present = inUse.get(record);
	const shared = present?.texture.deref();
	if (present && shared) {
		await engine.fileLoading.waitFor(present.loading);
		return shared;
	}

	const texture = new Texture(record.width, record.height, `${name}/${record.file}`, record.scale);
	texture.isAlsoShownSmall = record.isAlsoShownSmall ?? false;
	texture.isNeverEnlarged = record.isNeverEnlarged ?? false;
	const loading = engine.drawing?.load(texture) ?? Promise.resolve();
	inUse.set(record, { texture: new WeakRef(texture), loading });
	loading.catch(() => inUse.delete(record)); // The next request then loads the file again.
	await engine.fileLoading.waitFor(loading);
	return texture;
}
