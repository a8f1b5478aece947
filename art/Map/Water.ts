import { curveThrough, distance, type Point } from "./Polyline";

/** Middle and width of the river at several points, from left to right. */
const BENDS: [x: number, y: number, width: number][] = [
	[-60, -398, 74],
	[120, -408, 76],
	[300, -392, 78],
	[440, -318, 110],
	[575, -262, 190],
	[700, -300, 130],
	[830, -388, 84],
	[1020, -432, 76],
	[1260, -418, 74],
	[1560, -380, 80],
];

const MIDDLE = curveThrough(BENDS.map(([x, y]): Point => [x, y]));
const WIDTHS = curveThrough(BENDS.map(([, , width], i): Point => [i, width])).map(([, width]) => width);

/** Returns the outline of the river. `grow` moves both banks outwards by this distance. */
export function shore(grow = 0): Point[] {
	const bank = (side: number) =>
		MIDDLE.map((point, i): Point => {
			const before = MIDDLE[i - 1] ?? point;
			const after = MIDDLE[i + 1] ?? point;
			const reach = (side * (WIDTHS[i] / 2 + grow)) / distance(before, after);
			return [point[0] - (after[1] - before[1]) * reach, point[1] + (after[0] - before[0]) * reach];
		});
	return [...bank(1), ...bank(-1).reverse()];
}

export const isWater = (spot: Point, margin: number) =>
	MIDDLE.some((point, i) => distance(point, spot) < WIDTHS[i] / 2 + margin);

/** Map position of the middle of the bridge. */
export const BRIDGE: Point = [233, -400];

export const LOTUS_SPOTS: Point[] = [
	[540, -250],
	[612, -292],
	[655, -248],
	[500, -296],
];
