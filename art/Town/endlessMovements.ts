import type { ClipRecord, SkeletonRecord, TrackRecord } from "../../src/Engine/Assets/Manifest";

interface Rise {
	height: number;
	/** Largest distance that a piece moves to the side. */
	sway: number;
	seconds: number;
}

const PIECES = 4;

/** Returns an endless animation of four pieces that rise one after another, grow and disappear. */
export function risingPieces(picture: string, { height, sway, seconds }: Rise): SkeletonRecord {
	return skeletonOf(picture, seconds, (progress, piece) => ({
		x: sway * Math.sin(progress * 2.6 + piece),
		y: height * progress,
		size: 0.35 + 0.75 * progress,
		opacity: fade(progress),
	}));
}

const SPARK_SPOTS = [
	[-78, 20],
	[64, 74],
	[-30, 96],
	[86, -24],
];

/** Returns an endless animation of four lights that flash one after another, each at its own place. */
export function flashingLights(picture: string): SkeletonRecord {
	return skeletonOf(picture, 3.6, (progress, piece) => ({
		x: SPARK_SPOTS[piece][0],
		y: SPARK_SPOTS[piece][1],
		size: 1.1 * fade(Math.min(1, progress * 2)),
		opacity: fade(Math.min(1, progress * 2)),
	}));
}

/**
 * Returns a factor for the opacity or the size of a piece. `progress` runs from 0 (start) to 1 (end). The factor is 0
 * at both ends, which hides the jump back to the start.
 */
const fade = (progress: number) => Math.max(0, Math.sin(progress * Math.PI) * 1.15 - 0.15);

interface Look {
	x: number;
	y: number;
	size: number;
	opacity: number;
}

type PieceMovement = (progress: number, piece: number) => Look;

function skeletonOf(picture: string, seconds: number, movement: PieceMovement): SkeletonRecord {
	const pieces = Array.from({ length: PIECES }, (_, piece) => piece);
	const animation: ClipRecord = {
		seconds,
		loop: true,
		tracks: pieces.flatMap((piece) => tracksOf(piece, seconds, movement)),
	};
	return { parts: pieces.map((piece) => ({ name: `${piece}`, picture, x: 0, y: 0 })), animations: { animation } };
}

const MOMENTS = 24;

function tracksOf(piece: number, seconds: number, movement: PieceMovement): TrackRecord[] {
	const track = (field: TrackRecord["field"], value: (look: Look) => number): TrackRecord => ({
		path: `${piece}`,
		field,
		keys: Array.from({ length: MOMENTS + 1 }, (_, moment) => {
			const progress = (moment / MOMENTS + piece / PIECES) % 1;
			return [round((moment / MOMENTS) * seconds), round(value(movement(progress, piece)))];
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
