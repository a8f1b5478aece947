import type { Box } from "../Scene/Geometry";
import type { Picture } from "./Picture";

/** Part of a picture and the place where this part is drawn. */
export interface Piece {
	/** Part of the texture, in pixels. `x` and `y` are its upper left corner. */
	cut: Box;
	/** Place where the part is drawn, in the node's own coordinates. */
	box: Box;
}

export interface PieceOptions {
	/** True if the borders of the picture keep their width when the picture is stretched. */
	isSliced: boolean;
	/**
	 * Visible part of the box, from its left edge (0) to its right edge (1). `shownY` is measured from the upper edge (0)
	 * to the lower edge (1).
	 */
	shownX: Part;
	shownY: Part;
}

/** Options that stretch the whole picture over the box. */
export const WHOLE: PieceOptions = { isSliced: false, shownX: [0, 1], shownY: [0, 1] };

export type Part = readonly [from: number, to: number];

/** Measures of a picture along one axis, in design units. */
interface Axis {
	/** Length of the whole picture, including its transparent margin. */
	whole: number;
	/** Length of the transparent margin before the part that the texture contains. */
	offset: number;
	/** Length of the part that the texture contains. */
	length: number;
	/** Lengths of the two borders. Both are 0 if the picture is not sliced. */
	borders: Part;
}

/** Extent of a piece along one axis. */
interface Span {
	/** Start and end in the picture without its transparent margin, in design units. */
	cut: Part;
	/** Start and end in the box, in design units. */
	place: Part;
}

/** Returns the pieces that show a picture in a box. A sliced picture has up to nine pieces. */
export function piecesOf(picture: Picture, box: Box, { isSliced, shownX, shownY }: PieceOptions): Piece[] {
	const { frame, width, height, offset: [left, top] = [0, 0], border = [0, 0, 0, 0] } = picture.frame;
	const scale = picture.texture.scale;
	const [before, above, after, below] = isSliced ? border : [0, 0, 0, 0];
	const horizontal = { whole: width, offset: left, length: frame[2] / scale, borders: [before, after] as const };
	const vertical = { whole: height, offset: top, length: frame[3] / scale, borders: [above, below] as const };
	const columns = spansOf(horizontal, box.width, shownX);
	const rows = spansOf(vertical, box.height, shownY);

	return rows.flatMap((row) =>
		columns.map((column) => ({
			cut: {
				x: frame[0] + column.cut[0] * scale,
				y: frame[1] + row.cut[0] * scale,
				width: lengthOf(column.cut) * scale,
				height: lengthOf(row.cut) * scale,
			},
			box: {
				x: box.x + column.place[0],
				y: box.y + box.height - row.place[1],
				width: lengthOf(column.place),
				height: lengthOf(row.place),
			},
		})),
	);
}

function spansOf(axis: Axis, size: number, shown: Part): Span[] {
	const ends = axis.borders[0] + axis.borders[1];
	const isPart = shown[0] > 0 || shown[1] < 1;
	return isPart && ends > 0 ? shortenedSpans(axis, size, { shown, ends }) : visibleSpans(axis, size, shown);
}

/**
 * Returns the spans of a sliced picture that is partly visible. Keeps both ends of the picture, such as the round ends
 * of a progress bar.
 */
function shortenedSpans(axis: Axis, size: number, { shown, ends }: { shown: Part; ends: number }): Span[] {
	if (shown[0] === shown[1]) return [];

	const length = Math.min(size, Math.max(ends, lengthOf(shown) * size));
	const start = shown[0] > 0 ? size - length : 0;
	const shift = ([from, to]: Part): Part => [from + start, to + start];
	return visibleSpans(axis, length, [0, 1]).map((span) => ({ ...span, place: shift(span.place) }));
}

function visibleSpans({ whole, offset, length, borders: [before, after] }: Axis, size: number, shown: Part): Span[] {
	// Shrinks both borders if they do not fit into the box together.
	const squeeze = Math.min(1, size / (before + after));
	const stops: Part[] = [
		[0, 0],
		[before, before * squeeze],
		[whole - after, size - after * squeeze],
		[whole, size],
	];
	const spans: Span[] = [];
	for (let i = 1; i < stops.length; i++) {
		const [from, start] = stops[i - 1];
		const [to, end] = stops[i];
		const rate = (end - start) / (to - from);
		if (!(rate > 0) || rate === Number.POSITIVE_INFINITY) continue;

		const placeOf = (point: number) => start + (point - from) * rate;
		const first = Math.max(placeOf(Math.max(from, offset)), shown[0] * size);
		const last = Math.min(placeOf(Math.min(to, offset + length)), shown[1] * size);
		if (last <= first) continue;

		const cutAt = (place: number) => from + (place - start) / rate - offset;
		spans.push({ cut: [cutAt(first), cutAt(last)], place: [first, last] });
	}
	return spans;
}

function lengthOf([from, to]: Part): number {
	return to - from;
}
