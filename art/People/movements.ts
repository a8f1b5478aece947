import type { KeyFrame } from "./Pose";

/** What a body does, and which moments of it are drawn. */
export interface Movement {
	keys: readonly KeyFrame[];
	pictures: readonly { moment: number; blink?: boolean }[];
	/** When each picture comes up. */
	timeline: readonly (readonly [seconds: number, picture: number])[];
	seconds: number;
	loop?: boolean;
	/** When the blow lands. */
	strike?: number;
}

/** Four breaths of 1.2 seconds, and a blink. */
const BREATHS = [0, 1.2, 2.4, 3.6].flatMap((start) =>
	[0, 1, 2, 1].map((picture, quarter) => [start + quarter * 0.3, picture] as const),
);

const IDLE: Movement = {
	keys: [{ at: 0 }, { at: 1, body: { stretch: 0.955 }, head: { y: 2.4 }, nearArm: -6, farArm: 5 }],
	pictures: [{ moment: 0 }, { moment: 0.5 }, { moment: 1 }, { moment: 0, blink: true }],
	timeline: [...BREATHS, [4.8, 3], [4.92, 0]],
	seconds: 5.1,
	loop: true,
};

const STEPS = [0, 1, 2, 3, 4, 5, 6, 7];

const MOVE: Movement = {
	keys: [
		{ at: 0, all: -3, nearLeg: 30, farLeg: -28, nearArm: -22, farArm: 26 },
		{ at: 0.25, all: { turn: -3, y: -5 }, head: { y: 1 } },
		{ at: 0.5, all: -3, nearLeg: -28, farLeg: 30, nearArm: 24, farArm: -24 },
		{ at: 0.75, all: { turn: -3, y: -5 }, head: { y: 1 } },
		{ at: 1, all: -3, nearLeg: 30, farLeg: -28, nearArm: -22, farArm: 26 },
	],
	pictures: STEPS.map((step) => ({ moment: step / 8 })),
	timeline: STEPS.map((step) => [step * 0.08, step]),
	seconds: 0.64,
	loop: true,
};

export const MOVEMENTS = { idle: IDLE, move: MOVE };
