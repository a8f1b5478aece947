import type { ClipRecord, TrackRecord } from "../../src/Engine/Assets/Manifest";

/** Way in which a kind of monster moves. */
export type MonsterMovement = "hop" | "float" | "crawl";

/** Position and shape of a monster at one moment of a movement. Monsters look to the left, and `y` points upwards. */
interface Stance {
	x?: number;
	y?: number;
	/** Angle in degrees by which the monster leans forwards. Negative values lean backwards. */
	lean?: number;
	/** Factor for the monster's height. Above 1, the monster is taller and thinner than normal. */
	stretch?: number;
}

/** Repeating movement of a monster. `share` is the elapsed part of one cycle, from 0 to 1. */
type Cycle = (share: number) => Stance;

const wave = (share: number) => Math.sin(share * 2 * Math.PI);
/** Returns the height during one jump: from 0 up to 1 and back to 0. */
const arc = (share: number) => 4 * share * (1 - share);

const CYCLES: Record<MonsterMovement, { idle: Cycle; move: Cycle }> = {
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

const MOVE_SECONDS = { hop: 0.5, float: 0.9, crawl: 0.8 };

/** Movement of an attack: the monster crouches, jumps at the enemy and returns. */
const ATTACK_JUMP: readonly (readonly [seconds: number, stance: Stance])[] = [
	[0, {}],
	[0.14, { x: 12, lean: -8, stretch: 0.86 }],
	[0.22, { x: -26, y: 12, lean: 14, stretch: 1.08 }],
	[0.3, { x: -30, y: 4, lean: 12, stretch: 0.94 }],
	[0.5, {}],
];
const HIT_SECONDS = 0.22;

/** Returns the clips of a monster. The node that plays a clip must have a child "Figure" with a sprite. */
export function monsterClips(
	movement: MonsterMovement,
	restPicture: string,
	hitPicture: string,
): Record<"idle" | "move" | "attack", ClipRecord> {
	const { idle, move } = CYCLES[movement];
	return {
		idle: loop(idle, 1.6, restPicture),
		move: loop(move, MOVE_SECONDS[movement], restPicture),
		attack: {
			seconds: 0.5,
			tracks: [
				...tracksOf(ATTACK_JUMP),
				pictureTrack([0, restPicture], [HIT_SECONDS, hitPicture], [0.42, restPicture]),
			],
			events: [[HIT_SECONDS, "OnAttack"]],
		},
	};
}

function loop(cycle: Cycle, seconds: number, picture: string): ClipRecord {
	const steps = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((step) => [(step / 8) * seconds, cycle(step / 8)] as const);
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
