import { CanvasSource, Texture, type WebGLRenderer } from "pixi.js";

const SIZE = 1024;
const NOTHING = { left: SIZE, top: SIZE, right: 0, bottom: 0 };

/** One texture full of letters, filled row by row. */
export class GlyphPage {
	readonly size = SIZE;
	readonly context: CanvasRenderingContext2D;
	readonly texture: Texture;
	private x = 0;
	private y = 0;
	private rowHeight = 0;
	/** The part that the graphics card does not have yet. */
	private changed = NOTHING;

	constructor() {
		const canvas = document.createElement("canvas");
		canvas.width = SIZE;
		canvas.height = SIZE;
		// Only ever read by the graphics card's upload, which is quicker from plain memory.
		this.context = canvas.getContext("2d", { willReadFrequently: true }) as CanvasRenderingContext2D;
		this.context.fillStyle = "white";
		this.context.strokeStyle = "white";
		this.context.lineJoin = "round";
		this.texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
	}

	/** The upper left corner of a free place, which the caller will draw into; none when the page is full. */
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

	/** Sends only the part with new letters: the whole page would take longer than a frame has time. */
	upload({ gl, texture: textures }: WebGLRenderer): void {
		const { left, top, right, bottom } = this.changed;
		if (bottom <= top) return;

		// Only a fresh binding makes it the one that `gl` writes to.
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
