import type { ClipRecord, SkeletonRecord, TrackRecord } from "../../src/Engine/Assets/Manifest";

interface Rise {
	height: number;
	/** How far it drifts to the right. */
	sway: number;
	seconds: number;
}

const PIECES = 4;

/** Four pieces that rise one after another, swell and fade. */
export function rising(picture: string, { height, sway, seconds }: Rise): SkeletonRecord {
	return skeletonOf(picture, seconds, (way, piece) => ({
		x: sway * Math.sin(way * 2.6 + piece),
		y: height * way,
		size: 0.35 + 0.75 * way,
		opacity: fade(way),
	}));
}

const SPARK_SPOTS = [
	[-78, 20],
	[64, 74],
	[-30, 96],
	[86, -24],
];

/** Four lights that flash up, each at its place. */
export function twinkling(picture: string): SkeletonRecord {
	return skeletonOf(picture, 3.6, (way, piece) => ({
		x: SPARK_SPOTS[piece][0],
		y: SPARK_SPOTS[piece][1],
		size: 1.1 * fade(Math.min(1, way * 2)),
		opacity: fade(Math.min(1, way * 2)),
	}));
}

/** From nothing to full and back; the ends are clear, so that nobody sees a piece return to its start. */
const fade = (way: number) => Math.max(0, Math.sin(way * Math.PI) * 1.15 - 0.15);

interface Look {
	x: number;
	y: number;
	size: number;
	opacity: number;
}

type Course = (way: number, piece: number) => Look;

function skeletonOf(picture: string, seconds: number, course: Course): SkeletonRecord {
	const pieces = Array.from({ length: PIECES }, (_, piece) => piece);
	const animation: ClipRecord = {
		seconds,
		loop: true,
		tracks: pieces.flatMap((piece) => tracksOf(piece, seconds, course)),
	};
	return { parts: pieces.map((piece) => ({ name: `${piece}`, picture, x: 0, y: 0 })), animations: { animation } };
}

const MOMENTS = 24;

function tracksOf(piece: number, seconds: number, course: Course): TrackRecord[] {
	const track = (field: TrackRecord["field"], value: (look: Look) => number): TrackRecord => ({
		path: `${piece}`,
		field,
		keys: Array.from({ length: MOMENTS + 1 }, (_, moment) => {
			const way = (moment / MOMENTS + piece / PIECES) % 1;
			return [round((moment / MOMENTS) * seconds), round(value(course(way, piece)))];
		}),
	});
	return [
		track("x", ({ x }) => x),
		track("y", ({ y }) => y),
		track("scaleX", ({ size }) => size),
		track("scaleY", ({ size }) => size),
		track("opacity", ({ opacity }) => 255 * opacity),
	];
}

const round = (value: number) => Math.round(value * 100) / 100;
