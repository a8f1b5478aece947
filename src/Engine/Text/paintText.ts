import type { Painter } from "../Painter";
import { piecesOf, WHOLE } from "../Pictures/piecesOf";
import type { Box, Point } from "../Scene/Geometry";
import type { TextAlign, TextBlock, TextPiece } from "./TextBlock";

/** Distance of an underline below the middle of the line, and its thickness. Both are fractions of the font size. */
const UNDERLINE = { below: 0.5, width: 0.06 };
/** Part of a line's free space that is on the left side of the text, by alignment. */
const SPACE_ON_THE_LEFT: Record<TextAlign, number> = { left: 0, center: 0.5, right: 1 };

/** Paints lines of text into a box. The text is centred vertically. */
export function paintText(painter: Painter, block: TextBlock, box: Box, align: TextAlign): void {
	let top = box.y + (box.height + block.height) / 2;
	for (const line of block.lines) {
		const left = box.x + (box.width - line.width) * SPACE_ON_THE_LEFT[align];
		const middle = top - line.height / 2;
		for (const piece of line.pieces) paintPiece(painter, piece, { x: left + piece.x, y: middle });
		top -= line.height;
	}
}

function paintPiece(painter: Painter, { content, style, width }: TextPiece, place: Point): void {
	if (typeof content === "string") {
		painter.text(content, style, place);
		if (style.isUnderlined) underline(painter, style, place, width);
		return;
	}
	const height = (content.height / content.width) * width;
	const box = { x: place.x, y: place.y - height / 2, width, height };
	painter.picture(content, piecesOf(content, box, WHOLE), { color: 0xffffff });
}

function underline(painter: Painter, { color, size }: TextPiece["style"], { x, y }: Point, width: number): void {
	const height = y - size * UNDERLINE.below;
	const points = [
		{ x, y: height },
		{ x: x + width, y: height },
	];
	painter.shape({ paths: [{ points, isClosed: false }], color, lineWidth: size * UNDERLINE.width });
}
