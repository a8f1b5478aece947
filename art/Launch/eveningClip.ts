import type { ClipRecord, TrackRecord } from "../../src/Engine/Assets/Manifest";

const SECONDS = 20;
/** Heights at which a lantern appears and disappears, in design units above the background's lower edge. */
const [LOW, HIGH] = [770, 1680];

/** Returns the clip of the launch window: two lanterns rise, and three waiting heroes breathe. */
export function eveningClip(): ClipRecord {
	const heroes = [1, 2, 3].map((hero) => breath(`hero_${hero}`, hero * 0.37));
	return { seconds: SECONDS, loop: true, tracks: [...rise("lantern_1", 0.3), ...rise("lantern_2", 0.8), ...heroes] };
}

/**
 * Returns the tracks of a lantern that rises once in each loop of the clip. `start` is the lantern's height when the
 * clip begins, from 0 (lowest) to 1 (highest).
 */
function rise(path: string, start: number): TrackRecord[] {
	// Time at which the lantern jumps from the highest to the lowest point, in seconds.
	const restartSeconds = (1 - start) * SECONDS;
	const middle = LOW + (HIGH - LOW) * start;
	return [
		{
			path,
			field: "y",
			keys: [
				[0, middle],
				[restartSeconds, HIGH],
				[restartSeconds + 0.01, LOW],
				[SECONDS, middle],
			],
		},
		{
			path,
			field: "opacity",
			keys: [
				[0, 255],
				[restartSeconds, 255],
				[restartSeconds + 0.01, 0],
				[restartSeconds + 2, 255],
			],
		},
	];
}

function breath(path: string, start: number): TrackRecord {
	const keys = Array.from({ length: SECONDS * 2 + 1 }, (_, i): [number, number] => [
		i / 2,
		1 + 0.014 * Math.sin(Math.PI * (i / 2 + start)),
	]);
	return { path, field: "scaleY", keys };
}
