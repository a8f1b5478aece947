import type { KeyFrame, Pose } from "./Pose";

/** Movement of a body, with the moments that are drawn as pictures. */
export interface Movement {
	keys: readonly KeyFrame[];
	pictures: readonly { moment: number; blink?: boolean }[];
	/** Times at which the pictures appear. `picture` is an index in `pictures`. */
	timeline: readonly (readonly [seconds: number, picture: number])[];
	seconds: number;
	loop?: boolean;
	/** Time of the hit, in seconds. Undefined if the movement is not an attack. */
	hitSeconds?: number;
}

/** Times and pictures of four breaths. Each breath takes 1.2 seconds. */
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

/** Pose of a walking person when the near foot touches the ground in front. */
const NEAR_FOOT_FORWARD: Pose = { all: -3, nearLeg: 36, farLeg: -36, nearArm: -24, farArm: 28 };
/**
 * Pose of a walking person when the far foot touches the ground in front. `x` swaps the positions of the legs. Otherwise
 * the legs would cross.
 */
const FAR_FOOT_FORWARD: Pose = {
	all: -3,
	nearLeg: { turn: -36, x: 13 },
	farLeg: { turn: 36, x: -13 },
	nearArm: 26,
	farArm: -26,
};

/** Movement of a walking person. */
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
