import type { ClipRecord, TrackRecord } from "../../src/Engine/Assets/Manifest";

/** How a kind gets along. */
export type Gait = "hop" | "float" | "crawl";

/** Where the figure is at a moment of a movement. It looks to the left; heights count upwards. */
interface Stance {
	x?: number;
	y?: number;
	/** Degrees, leaning forwards. */
	lean?: number;
	/** Above 1 it is drawn out in height, below 1 pressed flat. */
	stretch?: number;
}

/** How a figure moves, in shares of a round from 0 to 1. */
type Round = (share: number) => Stance;

const wave = (share: number) => Math.sin(share * 2 * Math.PI);
/** One leap: up and down again. */
const arc = (share: number) => 4 * share * (1 - share);

const ROUNDS: Record<Gait, { idle: Round; move: Round }> = {
	hop: {
		idle: (share) => ({ stretch: 1 + 0.03 * wave(share) }),
		move: (share) => ({ y: 16 * arc(share), stretch: 0.9 + 0.18 * arc(share), lean: 5 * wave(share) }),
	},
	float: {
		idle: (share) => ({ y: 5 + 4 * wave(share), stretch: 1 - 0.02 * wave(share) }),
		move: (share) => ({ y: 7 + 6 * wave(share), lean: 7, stretch: 1 + 0.04 * wave(share) }),
	},
	crawl: {
		idle: (share) => ({ stretch: 1 + 0.025 * wave(share) }),
		move: (share) => ({ y: 2 * arc(share), stretch: 1 - 0.07 * wave(share), lean: 2 * wave(share) }),
	},
};

const SECONDS = { hop: 0.5, float: 0.9, crawl: 0.8 };

/** Crouches back, leaps at the enemy and returns. */
const LEAP: readonly (readonly [seconds: number, stance: Stance])[] = [
	[0, {}],
	[0.14, { x: 12, lean: -8, stretch: 0.86 }],
	[0.22, { x: -26, y: 12, lean: 14, stretch: 1.08 }],
	[0.3, { x: -30, y: 4, lean: 12, stretch: 0.94 }],
	[0.5, {}],
];
const HIT = 0.22;

/** The clips of a monster that shows `rest`, and `strike` while it hits. Their player's child "Figure" is the sprite. */
export function monsterClips(gait: Gait, rest: string, strike: string): Record<"idle" | "move" | "attack", ClipRecord> {
	const { idle, move } = ROUNDS[gait];
	return {
		idle: loop(idle, 1.6, rest),
		move: loop(move, SECONDS[gait], rest),
		attack: {
			seconds: 0.5,
			tracks: [...tracksOf(LEAP), pictureTrack([0, rest], [HIT, strike], [0.42, rest])],
			events: [[HIT, "OnAttack"]],
		},
	};
}

function loop(round: Round, seconds: number, picture: string): ClipRecord {
	const steps = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((step) => [(step / 8) * seconds, round(step / 8)] as const);
	return { seconds, loop: true, tracks: [...tracksOf(steps), pictureTrack([0, picture])] };
}

function tracksOf(steps: readonly (readonly [seconds: number, stance: Stance])[]): TrackRecord[] {
	const track = (field: TrackRecord["field"], value: (stance: Stance) => number): TrackRecord => {
		const keys = steps.map(([seconds, stance]): [number, number] => [round(seconds), round(value(stance))]);
		const still = keys.every(([, amount]) => amount === keys[0][1]);
		return { path: "Figure", field, keys: still ? [keys[0]] : keys };
	};
	return [
		track("x", ({ x = 0 }) => x),
		track("y", ({ y = 0 }) => y),
		track("angle", ({ lean = 0 }) => lean),
		track("scaleX", ({ stretch = 1 }) => 2 - stretch),
		track("scaleY", ({ stretch = 1 }) => stretch),
	];
}

function pictureTrack(...keys: [seconds: number, picture: string][]): TrackRecord {
	return { path: "Figure", field: "picture", keys };
}

const round = (value: number) => Math.round(value * 1000) / 1000;
