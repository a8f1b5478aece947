import { doorOf, entranceOf, type Place } from "./Places";
import { keepRight, lengthOf, type Point, resample, smooth } from "./Polyline";
import { STREET_PIECES } from "./Streets";

/**
 * Distance between people and the middle of the street, in design units. People walk on the right, so that they don't
 * overlap when they meet.
 */
const SIDE = 9;

/**
 * Returns the shortest route along the streets from one door to another. Returns only the position of the door if both
 * buildings use the same door.
 */
export function routeBetween(from: Place, to: Place): Point[] {
	const [start, end] = [doorOf(from), doorOf(to)];
	if (start.join() === end.join()) return [start];

	const middle = smooth(resample(shortestRoute(entranceOf(from).picture, entranceOf(to).picture), 12), 8);
	const walked = resample(keepRight(middle, SIDE, 40), 40).map(([x, y]): Point => [Math.round(x), Math.round(y)]);
	return [start, ...walked.slice(1, -1), end];
}

/**
 * Returns the shortest route between two stops, found with Dijkstra's algorithm. Throws an error if no street connects
 * the stops.
 */
function shortestRoute(start: string, goal: string): Point[] {
	const open = [{ stop: start, line: [] as Point[], length: 0 }];
	const seen = new Set<string>();
	for (let route = open.shift(); route; route = open.shift()) {
		const { stop, line, length } = route;
		if (stop === goal) return line;
		if (seen.has(stop)) continue;

		seen.add(stop);
		for (const piece of piecesFrom(stop)) {
			open.push({ stop: piece.stop, line: [...line, ...piece.line], length: length + lengthOf(piece.line) });
		}
		open.sort((a, b) => a.length - b.length);
	}
	throw new Error(`No street leads from "${start}" to "${goal}". Add one to STREETS in art/Map/Streets.ts.`);
}

const piecesFrom = (stop: string) =>
	STREET_PIECES.flatMap(({ from, to, line }) => {
		if (from === stop) return [{ stop: to, line }];
		return to === stop ? [{ stop: from, line: [...line].reverse() }] : [];
	});
