import type { Box } from "../Scene/Geometry";
import type { Picture } from "./Picture";

/** A part of a picture and the place where it is drawn. */
export interface Piece {
	/** In the texture's pixels; x and y are the upper left corner. */
	cut: Box;
	/** In the node's own space. */
	box: Box;
}

export interface PieceOptions {
	/** The picture's border keeps its size; the rest is stretched. */
	isSliced: boolean;
	/** The parts of the box that are shown, 0 to 1 from the left and from the top. */
	shownX: Part;
	shownY: Part;
}

/** The picture as it is. */
export const WHOLE: PieceOptions = { isSliced: false, shownX: [0, 1], shownY: [0, 1] };

export type Part = readonly [from: number, to: number];

/** One direction, measured from the left or from the top in design units. */
interface Axis {
	whole: number;
	/** Where the cut-out begins in the whole picture, and how long it is. */
	offset: number;
	length: number;
	borders: Part;
}

interface Span {
	/** In the cut-out, in design units from its beginning. */
	cut: Part;
	/** In the box. */
	place: Part;
}

/** Stretches a picture over a box: as one piece, or as up to nine when it is sliced. */
export function piecesOf(picture: Picture, box: Box, { isSliced, shownX, shownY }: PieceOptions): Piece[] {
	const { frame, width, height, offset: [left, top] = [0, 0], border = [0, 0, 0, 0] } = picture.frame;
	const scale = picture.texture.scale;
	const [before, above, after, below] = isSliced ? border : [0, 0, 0, 0];
	const across = { whole: width, offset: left, length: frame[2] / scale, borders: [before, after] as const };
	const down = { whole: height, offset: top, length: frame[3] / scale, borders: [above, below] as const };
	const columns = spansOf(across, box.width, shownX);
	const rows = spansOf(down, box.height, shownY);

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
	return isPart && ends > 0 ? shortened(axis, size, { shown, ends }) : cut(axis, size, shown);
}

/** A sliced picture gets shorter and keeps its ends: so a bar is round at every length. */
function shortened(axis: Axis, size: number, { shown, ends }: { shown: Part; ends: number }): Span[] {
	if (shown[0] === shown[1]) return [];

	const length = Math.min(size, Math.max(ends, lengthOf(shown) * size));
	const start = shown[0] > 0 ? size - length : 0;
	const shift = ([from, to]: Part): Part => [from + start, to + start];
	return cut(axis, length, [0, 1]).map((span) => ({ ...span, place: shift(span.place) }));
}

function cut({ whole, offset, length, borders: [before, after] }: Axis, size: number, shown: Part): Span[] {
	// A box smaller than both borders together squeezes them.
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
