import {
	BufferImageSource,
	CanvasSource,
	ImageSource,
	Texture as PixiTexture,
	Rectangle,
	type TextureSource,
} from "pixi.js";
import { readFile, retryIfOffline } from "../Browser/readFile";
import type { Picture } from "../Pictures/Picture";
import type { Texture } from "../Pictures/Texture";
import { DESIGN_SIZE } from "../Scene/VisibleSize";

/** An image is only made smaller if its new width is at most this part of the original width. */
const MAX_SHRUNK_PART = 0.8;

/** Lets the renderer free the memory of textures that were not used for some time. */
const FREE_WHEN_UNUSED = { autoGarbageCollect: true };

/** Loads the images of the engine's textures and cuts the pictures out of them. */
export class Images {
	private readonly cuts = { plain: new WeakMap<Picture, PixiTexture>(), gray: new WeakMap<Picture, PixiTexture>() };

	/** Reads and decodes the texture's image file. Returns null if the texture has no file. */
	async load(texture: Texture): Promise<TextureSource | null> {
		const file = texture.content;
		if (typeof file !== "string") return null;

		const bytes = await retryIfOffline(() => readFile(file, (answer) => answer.blob()));
		const resource = await createImageBitmap(bytes, sizeOnScreen(texture));
		const source = new ImageSource({ resource, autoGenerateMipmaps: texture.isAlsoShownSmall });
		texture.view = source;
		return source;
	}

	/** Returns the renderer's texture for a picture. Returns null if the image of the picture is not loaded. */
	cutOf(picture: Picture, isGray: boolean): PixiTexture | null {
		const cuts = isGray ? this.cuts.gray : this.cuts.plain;
		const present = cuts.get(picture);
		if (present) return present;

		const source = sourceOf(picture.texture);
		if (!source) return null;

		const [x, y, width, height] = picture.frame.frame;
		const scaleX = source.width / picture.texture.width;
		const scaleY = source.height / picture.texture.height;
		const frame = new Rectangle(x * scaleX, y * scaleY, width * scaleX, height * scaleY);
		const cut = isGray ? grayCopy(picture.texture, source, frame) : new PixiTexture({ source, frame });
		cuts.set(picture, cut);
		return cut;
	}
}

/**
 * Returns the options for decoding a texture's image. On a low-resolution screen, some images become smaller to save
 * memory.
 */
function sizeOnScreen({ width, height, scale, isNeverEnlarged }: Texture): ImageBitmapOptions {
	const detail = (Math.min(screen.width, screen.height) * devicePixelRatio) / DESIGN_SIZE.width;
	const part = detail / scale;
	if (!isNeverEnlarged || part > MAX_SHRUNK_PART) return {};

	return { resizeWidth: Math.ceil(width * part), resizeHeight: Math.ceil(height * part), resizeQuality: "high" };
}

function sourceOf(texture: Texture): TextureSource | null {
	const { content, width, height } = texture;
	if (!texture.view && content instanceof Uint8Array) {
		const pixels = { resource: content, width, height, format: "rgba8unorm" } as const;
		texture.view = new BufferImageSource({ ...pixels, ...FREE_WHEN_UNUSED });
	}
	return texture.view as TextureSource | null;
}

/** Returns a grey copy of a part of the texture. */
function grayCopy(texture: Texture, { resource }: TextureSource, { x, y, width, height }: Rectangle): PixiTexture {
	const image = texture.content instanceof Uint8Array ? canvasOf(texture, texture.content) : resource;
	const { canvas, context } = newCanvas(Math.ceil(width), Math.ceil(height));
	const copy = () => context.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
	copy();
	context.globalCompositeOperation = "saturation";
	context.fillRect(0, 0, canvas.width, canvas.height);
	// The black rectangle has also covered the transparent area. The next copy makes this area transparent again.
	context.globalCompositeOperation = "destination-in";
	copy();
	return new PixiTexture({ source: new CanvasSource({ resource: canvas, ...FREE_WHEN_UNUSED }) });
}

function canvasOf({ width, height }: Texture, bytes: Uint8Array): HTMLCanvasElement {
	const { canvas, context } = newCanvas(width, height);
	context.putImageData(new ImageData(new Uint8ClampedArray(bytes), width, height), 0, 0);
	return canvas;
}

function newCanvas(width: number, height: number) {
	const canvas = document.createElement("canvas");
	canvas.width = width;
	canvas.height = height;
	return { canvas, context: canvas.getContext("2d") as CanvasRenderingContext2D };
}
