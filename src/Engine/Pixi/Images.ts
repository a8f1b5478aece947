import {
	BufferImageSource,
	CanvasSource,
	ImageSource,
	Texture as PixiTexture,
	Rectangle,
	type TextureSource,
} from "pixi.js";
import { persistently, readFile } from "../Browser/readFile";
import type { Picture } from "../Pictures/Picture";
import type { Texture } from "../Pictures/Texture";
import { DESIGN_SIZE } from "../Scene/VisibleSize";

/** A texture that would keep more than this part of its length stays as it is. */
const WORTH_SHRINKING = 0.8;

/** Lets the renderer forget what it has not drawn for a while; or else nothing here could ever be collected. */
const FORGETTABLE = { autoGarbageCollect: true };

/** The pixels behind the engine's textures. They live as long as the texture that holds them here. */
export class Images {
	private readonly cuts = { plain: new WeakMap<Picture, PixiTexture>(), gray: new WeakMap<Picture, PixiTexture>() };

	/** Reads and decodes the texture's file. */
	async load(texture: Texture): Promise<TextureSource | null> {
		const file = texture.content;
		if (typeof file !== "string") return null;

		const bytes = await persistently(() => readFile(file, (answer) => answer.blob()));
		const resource = await createImageBitmap(bytes, sizeOnScreen(texture));
		const source = new ImageSource({ resource, autoGenerateMipmaps: texture.isShrunk });
		texture.view = source;
		return source;
	}

	/** The picture's cut-out; none while its file is not there. */
	cutOf(picture: Picture, isGray: boolean): PixiTexture | null {
		const cuts = isGray ? this.cuts.gray : this.cuts.plain;
		const present = cuts.get(picture);
		if (present) return present;

		const source = sourceOf(picture.texture);
		if (!source) return null;

		const [x, y, width, height] = picture.frame.frame;
		const across = source.width / picture.texture.width;
		const down = source.height / picture.texture.height;
		const frame = new Rectangle(x * across, y * down, width * across, height * down);
		const cut = isGray ? grayCopy(picture.texture, source, frame) : new PixiTexture({ source, frame });
		cuts.set(picture, cut);
		return cut;
	}
}

/** Phones with a coarse screen have little memory: what they cannot show would take up half of it. */
function sizeOnScreen({ width, height, scale, isNeverEnlarged }: Texture): ImageBitmapOptions {
	const detail = (Math.min(screen.width, screen.height) * devicePixelRatio) / DESIGN_SIZE.width;
	const part = detail / scale;
	if (!isNeverEnlarged || part > WORTH_SHRINKING) return {};

	return { resizeWidth: Math.ceil(width * part), resizeHeight: Math.ceil(height * part), resizeQuality: "high" };
}

function sourceOf(texture: Texture): TextureSource | null {
	const { content, width, height } = texture;
	if (!texture.view && content instanceof Uint8Array) {
		const pixels = { resource: content, width, height, format: "rgba8unorm" } as const;
		texture.view = new BufferImageSource({ ...pixels, ...FORGETTABLE });
	}
	return texture.view as TextureSource | null;
}

/**
 * The part of the texture once more, in grey. It takes the colours' strength from black, which has none. That covers what
 * was clear, so the image cuts it out again.
 */
function grayCopy(texture: Texture, { resource }: TextureSource, { x, y, width, height }: Rectangle): PixiTexture {
	const image = texture.content instanceof Uint8Array ? canvasOf(texture, texture.content) : resource;
	const { canvas, context } = newCanvas(Math.ceil(width), Math.ceil(height));
	const copy = () => context.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
	copy();
	context.globalCompositeOperation = "saturation";
	context.fillRect(0, 0, canvas.width, canvas.height);
	context.globalCompositeOperation = "destination-in";
	copy();
	return new PixiTexture({ source: new CanvasSource({ resource: canvas, ...FORGETTABLE }) });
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
