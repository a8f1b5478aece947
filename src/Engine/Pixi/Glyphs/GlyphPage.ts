import { CanvasSource, Texture, type WebGLRenderer } from "pixi.js";

const SIZE = 1024;

/** One texture full of letters, filled row by row. */
export class GlyphPage {
	readonly size = SIZE;
	readonly context: CanvasRenderingContext2D;
	readonly texture: Texture;
	private x = 0;
	private y = 0;
	private rowHeight = 0;
	/** The rows that the graphics card does not have yet. */
	private changed = { from: SIZE, to: 0 };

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
		this.changed.from = Math.min(this.changed.from, place.y);
		this.changed.to = Math.max(this.changed.to, place.y + height);
		return place;
	}

	/** Sends only the rows with new letters: the whole page would take longer than a frame has time. */
	upload({ gl, texture: textures }: WebGLRenderer): void {
		const { from, to } = this.changed;
		if (to <= from) return;

		// Only a fresh binding makes it the one that `gl` writes to.
		textures.unbind(this.texture);
		textures.bind(this.texture);
		const rows = this.context.getImageData(0, from, SIZE, to - from);
		gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, from, gl.RGBA, gl.UNSIGNED_BYTE, rows);
		this.changed = { from: SIZE, to: 0 };
	}

	destroy(): void {
		this.texture.destroy(true);
	}
}
