/*
 * Builds the SVG markup of a flame creature as one string, painted back to front. The horns come
 * first so that the body covers their feet, and the face comes after both layers of flame. Dots
 * appear from quality 2, horns from 3 and the crown at 4.
 */
import { area, darker, dot, lighter, linear, mix, PALETTE, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, grin, horn } from "../features";
import type { DrawMonster } from "../Look";

export const drawFlame: DrawMonster = ({ colour, quality, isAttacking }) => {
	// Raises only the left dot, on the side the monster faces: its centre goes from y -18 to -32.
	const lift = isAttacking ? 14 : 0;
	return [
		quality > 2
			? horn({ x: 18, y: -50, size: 0.9 }, 1, PALETTE.black) + horn({ x: -26, y: -54, size: 0.9 }, -1, PALETTE.black)
			: "",
		area(
			"M32 -14Q44 -40 26 -56Q26 -44 18 -42Q22 -72 -4 -96Q-4 -78 -16 -70Q-20 -76 -18 -84Q-44 -58 -34 -16Q-24 6 0 5Q24 4 32 -14Z",
			linear(lighter(colour, 0.12), darker(colour, 0.12), { middle: colour }),
		),
		area(
			"M20 -14Q26 -34 14 -44Q8 -36 4 -40Q6 -56 -6 -68Q-10 -52 -20 -46Q-28 -26 -20 -10Q-10 0 0 0Q14 0 20 -14Z",
			linear("#fff3a0", mix("#ffb93a", colour, 0.25)),
		),
		eyes({ x: -3, y: -27, gap: 10, isAttacking }),
		grin({ x: -4, y: -14, size: 0.85, isOpen: isAttacking }),
		cheeks({ x: -3, y: -17, gap: 17 }),
		quality > 1 ? dot(40, -14, 8, shadedRound(colour)) + dot(-44, -18 - lift, 8, shadedRound(colour)) : "",
		quality > 3 ? crown({ x: -5, y: -82, size: 0.95 }) : "",
	].join("");
};
