import type { Movement } from "./movements";
import type { KeyFrame } from "./Pose";

/** Attack that swings the weapon over the head and down. */
const SWING: KeyFrame[] = [
	{ at: 0 },
	{ at: 0.35, all: { turn: 8, x: 5 }, nearArm: 112, weapon: -78, farArm: -20, head: 5 },
	{ at: 0.5, all: { turn: -11, x: -12 }, nearArm: 42, weapon: -108, farArm: 30, nearLeg: 24, farLeg: -22, head: -4 },
	{ at: 0.7, all: { turn: -9, x: -10 }, nearArm: 30, weapon: -112, nearLeg: 20, farLeg: -18 },
	{ at: 1 },
];

/** Attack that pulls the weapon back and thrusts it straight ahead. */
const THRUST: KeyFrame[] = [
	{ at: 0 },
	{ at: 0.35, all: { turn: 6, x: 8 }, nearArm: { turn: -34, x: 4 }, weapon: -28, farArm: 40, farLeg: -16 },
	{ at: 0.5, all: { turn: -12, x: -16 }, nearArm: 58, weapon: -122, farArm: -40, nearLeg: 30, farLeg: -28, head: 6 },
	{ at: 0.7, all: { turn: -10, x: -13 }, nearArm: 50, weapon: -114, farArm: -30, nearLeg: 26, farLeg: -24, head: 5 },
	{ at: 1 },
];

/** Attack that raises the arm and points ahead, for bows and magic. */
const POINT: KeyFrame[] = [
	{ at: 0 },
	{ at: 0.35, all: { turn: 7, x: 4 }, nearArm: 78, weapon: -70, farArm: 70, head: 3 },
	{ at: 0.5, all: { turn: -7, x: -6 }, nearArm: 86, weapon: -88, farArm: -30, nearLeg: 14, farLeg: -14 },
	{ at: 0.7, all: { turn: -5, x: -5 }, nearArm: 80, weapon: -80, farArm: -24, nearLeg: 10, farLeg: -10 },
	{ at: 1 },
];

export const ATTACKS = {
	swing: attack(SWING),
	thrust: attack(THRUST),
	shoot: attack(POINT),
	cast: attack(POINT),
};

export type Attack = keyof typeof ATTACKS;

/** Returns the movement of an attack. The attack hits when its third picture appears. */
function attack(keys: KeyFrame[]): Movement {
	const moments = [0.18, 0.35, 0.5, 0.6, 0.75, 0.9];
	const times = [0, 0.06, 0.2, 0.28, 0.38, 0.46];
	return {
		keys,
		pictures: moments.map((moment) => ({ moment })),
		timeline: times.map((time, index) => [time, index]),
		seconds: 0.54,
		hitSeconds: times[2],
	};
}
