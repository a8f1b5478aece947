import { CanvasSource, Texture, type WebGLRenderer } from "pixi.js";

const SIZE = 1024;
const NOTHING = { left: SIZE, top: SIZE, right: 0, bottom: 0 };

/** Texture that contains many letters. New letters fill the texture row by row. */
export class GlyphPage {
	readonly size = SIZE;
	readonly context: CanvasRenderingContext2D;
	readonly texture: Texture;
	private x = 0;
	private y = 0;
	private rowHeight = 0;
	/** Area with new letters that are not on the graphics card yet. */
	private changed = NOTHING;

	constructor() {
		const canvas = document.createElement("canvas");
		canvas.width = SIZE;
		canvas.height = SIZE;
		// `willReadFrequently` keeps the pixels in main memory, from which `upload` can read them faster.
		this.context = canvas.getContext("2d", { willReadFrequently: true }) as CanvasRenderingContext2D;
		this.context.fillStyle = "white";
		this.context.strokeStyle = "white";
		this.context.lineJoin = "round";
		this.texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
	}

	/** Reserves an area for a letter and returns its upper left corner. Returns null if the page is full. */
	reserve(width: number, height: number): { x: number; y: number } | null {
		if (this.x + width > SIZE) {
			this.x = 0;
			this.y += this.rowHeight;
			this.rowHeight = 0;
		}
		if (this.y + height > SIZE) return null;

		const place = { x: this.x, y: this.y };
		this.x += width;
		this.rowHeight = Math.max(this.rowHeight, height);
		const { left, top, right, bottom } = this.changed;
		this.changed = {
			left: Math.min(left, place.x),
			top: Math.min(top, place.y),
			right: Math.max(right, place.x + width),
			bottom: Math.max(bottom, place.y + height),
		};
		return place;
	}

	/** Sends the area with new letters to the graphics card. Sending the whole page would take much longer. */
	upload({ gl, texture: textures }: WebGLRenderer): void {
		const { left, top, right, bottom } = this.changed;
		if (bottom <= top) return;

		// `bind` does nothing if the texture is already bound. Without `unbind`, `gl` could then write to a different
		// texture.
		textures.unbind(this.texture);
		textures.bind(this.texture);
		const part = this.context.getImageData(left, top, right - left, bottom - top);
		gl.texSubImage2D(gl.TEXTURE_2D, 0, left, top, gl.RGBA, gl.UNSIGNED_BYTE, part);
		this.changed = NOTHING;
	}

	destroy(): void {
		this.texture.destroy(true);
	}
}
