import { doorOf, entranceOf, type Place } from "./Places";
import { keepRight, lengthOf, type Point, resample, smooth } from "./Polyline";
import { STREET_PIECES } from "./Streets";

/** People keep this far to the right of a street's middle, so that those who come and those who go pass each other. */
const SIDE = 9;

/** The shortest way along the streets from door to door, with soft corners. */
export function routeBetween(from: Place, to: Place): Point[] {
	const [start, end] = [doorOf(from), doorOf(to)];
	if (start.join() === end.join()) return [start];

	const middle = smooth(resample(shortestWay(entranceOf(from).picture, entranceOf(to).picture), 12), 8);
	const walked = resample(keepRight(middle, SIDE, 40), 40).map(([x, y]): Point => [Math.round(x), Math.round(y)]);
	return [start, ...walked.slice(1, -1), end];
}

/** Looks from the start outwards, always going on from the stop with the shortest way so far, until it stands at the goal. */
function shortestWay(start: string, goal: string): Point[] {
	const open = [{ stop: start, line: [] as Point[], length: 0 }];
	const seen = new Set<string>();
	for (let way = open.shift(); way; way = open.shift()) {
		const { stop, line, length } = way;
		if (stop === goal) return line;
		if (seen.has(stop)) continue;

		seen.add(stop);
		for (const piece of piecesFrom(stop)) {
			open.push({ stop: piece.stop, line: [...line, ...piece.line], length: length + lengthOf(piece.line) });
		}
		open.sort((a, b) => a.length - b.length);
	}
	throw new Error(`No street leads from "${start}" to "${goal}". Add one to STREETS.`);
}

const piecesFrom = (stop: string) =>
	STREET_PIECES.flatMap(({ from, to, line }) => {
		if (from === stop) return [{ stop: to, line }];
		return to === stop ? [{ stop: from, line: [...line].reverse() }] : [];
	});
