import type { ClipRecord, TrackRecord } from "../../../src/Engine/Assets/Manifest";

export type Keys = TrackRecord["keys"];
type Fields = Partial<Record<TrackRecord["field"], Keys>>;

/**
 * Returns a clip. `moves` contains the keys of each moving node, by the node's path. The path starts at the node that
 * plays the clip. This node itself has the path "".
 */
export function clip(seconds: number, moves: Record<string, Fields>): ClipRecord {
	const tracks = Object.entries(moves).flatMap(([path, fields]) =>
		Object.entries(fields).map(([field, keys]) => ({ path, field: field as TrackRecord["field"], keys })),
	);
	return { seconds, tracks };
}

export function loop(seconds: number, moves: Record<string, Fields>): ClipRecord {
	return { ...clip(seconds, moves), loop: true };
}

/** Returns a list of keys for a clip. Each key is a time in seconds and a value. */
export function keys(...list: Keys): Keys {
	return list;
}

/** Returns the same keys for the horizontal and the vertical scale, so that a part keeps its shape. */
export function scaleKeys(...list: Keys): Fields {
	return { scaleX: list, scaleY: list };
}

/** Returns keys for a part that stays visible for 70 % of `seconds` and then fades out. */
export function fadeOut(seconds: number): Fields {
	return { opacity: keys([0, 255], [seconds * 0.7, 255], [seconds, 0]) };
}
