import type { KeyFrame, Pose } from "./Pose";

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

/** In both the foot in front has just come down. From one to the other the hips turn, which lengthens the stride. */
const NEAR_FOOT_FORWARD: Pose = { all: -3, nearLeg: 36, farLeg: -36, nearArm: -24, farArm: 28 };
const FAR_FOOT_FORWARD: Pose = {
	all: -3,
	nearLeg: { turn: -36, x: 13 },
	farLeg: { turn: 36, x: -13 },
	nearArm: 26,
	farArm: -26,
};

/** The feet go back as fast as the town's heroes go forwards: 80 in a second at 0.7 of their size. */
const MOVE: Movement = {
	keys: [
		{ at: 0, ...NEAR_FOOT_FORWARD },
		{ at: 0.25, all: { turn: -3, y: -5 }, head: { y: 1 } },
		{ at: 0.5, ...FAR_FOOT_FORWARD },
		{ at: 0.75, all: { turn: -3, y: -5 }, head: { y: 1 } },
		{ at: 1, ...NEAR_FOOT_FORWARD },
	],
	pictures: STEPS.map((step) => ({ moment: step / 8 })),
	timeline: STEPS.map((step) => [step * 0.07, step]),
	seconds: 0.56,
	loop: true,
};

export const MOVEMENTS = { idle: IDLE, move: MOVE };
