import { Texture } from "pixi.js";
import type { Painter, Tint } from "../Painter";
import type { Picture } from "../Pictures/Picture";
import type { Piece } from "../Pictures/piecesOf";
import type { Point } from "../Scene/Geometry";
import type { Shape } from "../Shapes/Shape";
import { advanceOf } from "../Text/Font";
import type { TextStyle } from "../Text/TextBlock";
import type { GlyphFace } from "./Glyphs/GlyphFace";
import type { Glyphs } from "./Glyphs/Glyphs";
import type { Images } from "./Images";
import type { NodeView } from "./NodeView";
import { PlainPicture } from "./PlainPicture";
import { Quads } from "./Quads";
import { trianglesOf } from "./trianglesOf";

/** Extra thickness of bold letters on each side, as a part of the font size. */
const BOLDNESS = 0.02;
/** Tolerance for rounding errors, in texture pixels. */
const ROUNDING = 0.01;

/** Turns the pictures, texts and shapes that components paint into the parts of a node's view. */
export class ViewPainter implements Painter {
	private view!: NodeView;
	private used = 0;

	constructor(
		private readonly images: Images,
		private readonly glyphs: Glyphs,
	) {}

	/** Replaces the content of the view with everything that `paint` draws. */
	paintOn(view: NodeView, paint: () => void): void {
		this.view = view;
		this.used = 0;
		paint();
		if (view.parts.length > this.used) {
			view.parts.length = this.used;
			view.isRebuilt = true;
		}
		for (const part of view.parts) {
			if (part instanceof Quads && part.fillReserved()) view.isRebuilt = true;
		}
		view.onViewUpdate();
	}

	picture(picture: Picture, pieces: readonly Piece[], { color, isGray = false }: Tint = {}): void {
		const whole = this.images.cutOf(picture, isGray);
		if (!whole || pieces.length === 0) return;

		const [, , width, height] = picture.frame.frame;
		const [{ cut, box }] = pieces;
		if (pieces.length === 1 && width - cut.width < ROUNDING && height - cut.height < ROUNDING) {
			const { bounds } = this.next(PlainPicture, whole, color);
			bounds.minX = box.x;
			bounds.maxX = box.x + box.width;
			bounds.minY = -box.y - box.height;
			bounds.maxY = -box.y;
			return;
		}
		const { positions, uvs } = this.quads(whole, color);
		const { texture, frame } = picture;
		// A grey picture has its own texture, which contains only this picture.
		const [left, top, across, down] = isGray ? frame.frame : [0, 0, texture.width, texture.height];
		for (const { cut, box } of pieces) {
			addBox(positions, box.x, -box.y - box.height, box.x + box.width, -box.y);
			const x = (cut.x - left) / across;
			const y = (cut.y - top) / down;
			addBox(uvs, x, y, x + cut.width / across, y + cut.height / down);
		}
	}

	text(characters: string, style: TextStyle, place: Point): void {
		const { outline, color, isBold, size } = style;
		const extra = isBold ? size * BOLDNESS : 0;
		// Draws all outlines before all letters. Otherwise the outline of a letter would cover the edge of the letter
		// before it.
		if (outline) this.letters(characters, style, this.glyphs.face(style, extra + outline.width), place, outline.color);
		this.letters(characters, style, this.glyphs.face(style, extra), place, color ?? undefined);
	}

	shape(shape: Shape): void {
		const { positions, uvs } = this.quads(Texture.WHITE, shape.color ?? undefined);
		for (const [a, b, c] of trianglesOf(shape)) {
			positions.push(a.x, -a.y, b.x, -b.y, c.x, -c.y, c.x, -c.y);
			uvs.push(0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5);
		}
	}

	private letters(text: string, { font, size }: TextStyle, face: GlyphFace, place: Point, color?: number): void {
		let x = place.x;
		for (const character of text) {
			const glyph = face.glyph(character);
			if (glyph) {
				const { positions, uvs } = this.quads(glyph.texture, color);
				addBox(positions, x + glyph.left, glyph.top - place.y, x + glyph.right, glyph.bottom - place.y);
				addBox(uvs, ...glyph.uv);
			}
			x += advanceOf(font, character, size);
		}
	}

	/** Returns a `Quads` with this texture and colour, to which pieces can be added. */
	private quads(texture: Texture, color?: number): Quads {
		const last = this.view.parts[this.used - 1];
		if (last instanceof Quads && last.texture === texture && last.ownTint === tintOf(color)) return last;

		const quads = this.next(Quads, texture, color);
		quads.clear();
		return quads;
	}

	/** Returns the next part of the view. Reuses the old part at this position if it has the same class. */
	private next<T extends PlainPicture | Quads>(
		Kind: new (view: NodeView, texture: Texture) => T,
		texture: Texture,
		color?: number,
	): T {
		const { view } = this;
		let part = view.parts[this.used];
		if (!(part instanceof Kind)) {
			part = new Kind(view, texture);
			view.parts[this.used] = part;
			view.isRebuilt = true;
		}
		part.texture = texture;
		part.ownTint = tintOf(color);
		this.used++;
		return part as T;
	}
}

function tintOf(color?: number): number | null {
	return color === undefined ? null : swapRedAndBlue(color);
}

export function swapRedAndBlue(color: number): number {
	return ((color & 0xff) << 16) | (color & 0xff00) | ((color >> 16) & 0xff);
}

function addBox(numbers: number[], left: number, top: number, right: number, bottom: number): void {
	numbers.push(left, top, right, top, right, bottom, left, bottom);
}
