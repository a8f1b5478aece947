export type Point = [x: number, y: number];

export const distance = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);

const between = (a: Point, b: Point, share: number): Point => [
	a[0] + (b[0] - a[0]) * share,
	a[1] + (b[1] - a[1]) * share,
];

export const lengthOf = (line: Point[]) =>
	line.slice(1).reduce((sum, point, i) => sum + distance(line[i] as Point, point), 0);

/** Returns evenly spaced points on a line, about `step` apart. The ends of the line are included. */
export function resample(line: Point[], step: number): Point[] {
	const last = line[line.length - 1] as Point;
	const count = Math.max(1, Math.round(lengthOf(line) / step));
	const gap = lengthOf(line) / count;
	const points = [line[0] as Point];
	let walked = 0;
	for (let i = 1; i < line.length; i++) {
		const [from, to] = [line[i - 1] as Point, line[i] as Point];
		const leg = distance(from, to);
		while (points.length < count && points.length * gap <= walked + leg) {
			points.push(between(from, to, (points.length * gap - walked) / leg));
		}
		walked += leg;
	}
	return [...points, last];
}

/** Rounds the corners of a line. More `rounds` make the corners softer. Both ends stay in place. */
export function smooth(line: Point[], rounds: number): Point[] {
	let points = line;
	for (let round = 0; round < rounds; round++) {
		points = points.map((point, i) => {
			const before = points[i - 1];
			const after = points[i + 1];
			return before && after ? between(point, between(before, after, 0.5), 0.5) : point;
		});
	}
	return points;
}

/**
 * Returns the path of a person who walks `width` units to the right of a line. The path starts and ends on the line.
 * `taper` is the length over which the person leaves the line, and returns to it.
 */
export function keepRight(line: Point[], width: number, taper: number): Point[] {
	const total = lengthOf(line);
	let walked = 0;
	return line.map((point, i) => {
		const before = line[i - 1] ?? point;
		const after = line[i + 1] ?? point;
		walked += distance(before, point);
		const side = width * Math.min(1, walked / taper, (total - walked) / taper);
		const run = distance(before, after) || 1;
		return [point[0] + ((after[1] - before[1]) / run) * side, point[1] - ((after[0] - before[0]) / run) * side];
	});
}

/** Returns a smooth curve through the points. `steps` is the number of short lines between two points. */
export function curveThrough(points: Point[], steps = 12): Point[] {
	const curve = points.slice(1).flatMap((_, i) => curvePiece(points, i, steps));
	return [...curve, points[points.length - 1] as Point];
}

function curvePiece(points: Point[], i: number, steps: number): Point[] {
	const [from, to] = [points[i] as Point, points[i + 1] as Point];
	const before = points[i - 1] ?? from;
	const after = points[i + 2] ?? to;
	return Array.from({ length: steps }, (_, step) => {
		const t = step / steps;
		const blend = (axis: 0 | 1) => catmullRom([before[axis], from[axis], to[axis], after[axis]], t);
		return [blend(0), blend(1)];
	});
}

function catmullRom([a, b, c, d]: [number, number, number, number], t: number) {
	return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3);
}
