/*
 * Averages the lengths of the table's paths among the given buildings and place 0, and divides by
 * the walking speed. Results are kept by the list of ids, so the tables must be loaded before the
 * first call.
 */
import { TBuildingPath, TConfig } from "@/Datas/TableConfig";

const known = new Map<string, number>();

/** The usual walk between two of these buildings or the gate. */
export function secondsPerLeg(houses: number[]): number {
	const key = houses.join();
	const seconds = known.get(key) ?? measure(houses);
	known.set(key, seconds);
	return seconds;
}

function measure(houses: number[]): number {
	const places = new Set([0, ...houses]);
	const legs = TBuildingPath.Select(
		({ start_id, target_id }) => start_id !== target_id && places.has(start_id) && places.has(target_id),
	);
	// slice(1) shifts the index, so path_pos[i] is the point before [x, y]. The points (0,0),
	// (3,4), (3,10) give 5 + 6 = 11.
	const pixels = legs.map(({ path_pos }) =>
		path_pos.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - path_pos[i][0], y - path_pos[i][1]), 0),
	);
	const speed = TConfig.getConfig(16)?.args as number;
	// Without any path the result is 0 instead of NaN.
	return pixels.reduce((a, b) => a + b, 0) / Math.max(1, legs.length) / speed;
}
