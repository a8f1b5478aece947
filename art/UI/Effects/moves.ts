import type { ClipRecord, TrackRecord } from "../../../src/Engine/Assets/Manifest";

export type Keys = TrackRecord["keys"];
type Fields = Partial<Record<TrackRecord["field"], Keys>>;

/** Moves parts by their path from the player's node; "" is the node itself. */
export function clip(seconds: number, moves: Record<string, Fields>): ClipRecord {
	const tracks = Object.entries(moves).flatMap(([path, fields]) =>
		Object.entries(fields).map(([field, keys]) => ({ path, field: field as TrackRecord["field"], keys })),
	);
	return { seconds, tracks };
}

export function loop(seconds: number, moves: Record<string, Fields>): ClipRecord {
	return { ...clip(seconds, moves), loop: true };
}

/** Values by second; between them they glide. */
export function keys(...list: Keys): Keys {
	return list;
}

/** Grows and shrinks in both directions at once. */
export function sized(...list: Keys): Fields {
	return { scaleX: list, scaleY: list };
}

/** Stays until it has nearly ended. */
export function fadeOut(seconds: number): Fields {
	return { opacity: keys([0, 255], [seconds * 0.7, 255], [seconds, 0]) };
}
