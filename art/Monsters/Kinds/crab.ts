/*
 * Builds the crab with legs, claws, eye stalks and spikes behind the shell, and the face on top.
 * Attacking raises both claws by 12 units. Higher quality enlarges the claws and adds spikes, then
 * spots, then a crown.
 */
import { area, darker, dot, each, lighter, line, PALETTE, place, shaded, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, grin, spikes } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawCrab: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	const reach = isAttacking ? 12 : 0;
	// Multiplying every x by `side` mirrors both legs: the longer one ends at x 44 or -44.
	return [
		each([-1, 1], (side) =>
			line(
				`M${side * 22} -14l${side * 18} 3l${side * 4} 12M${side * 18} -9l${side * 10} 6l${side * 2} 7`,
				darker(colour, 0.15),
				6,
			),
		),
		place(drawClaw(look), { x: 34, y: -34 - reach, scale: 0.85 + quality * 0.06, turn: 14 }),
		place(drawClaw(look), { x: -36, y: -32 - reach, scale: 0.95 + quality * 0.08, turn: -14, mirrored: true }),
		line("M9 -44V-62M-13 -44V-62", darker(colour, 0.05), 6),
		quality > 1
			? spikes(
					[
						[-30, -38, -46],
						[24, -42, 36],
						[34, -32, 60],
					],
					0.5 + quality * 0.12,
				)
			: "",
		area("M40 -22Q38 -50 -2 -50Q-42 -50 -42 -22Q-38 2 0 2Q36 2 40 -22Z", shadedRound(colour, 0.5)),
		area("M34 -14Q28 0 0 0Q-28 0 -36 -14Q0 -4 34 -14Z", lighter(colour, 0.65), 0.7),
		quality > 2
			? each(
					[
						[16, -38],
						[24, -28],
						[6, -42],
					],
					([x, y]) => dot(x, y, 3, lighter(colour, 0.7)),
				)
			: "",
		eyes({ x: -2, y: -64, size: 1.1, gap: 11, isAttacking }),
		grin({ x: -5, y: -26, size: 1.15, isOpen: isAttacking }),
		cheeks({ x: -4, y: -26, gap: 23 }),
		quality > 3 ? crown({ x: -2, y: -73, size: 0.9 }) : "",
	].join("");
};

/** Draws a crab's claw that opens upwards. */
function drawClaw({ colour }: Look): string {
	return (
		line("M-8 20Q2 18 4 6", darker(colour, 0.1), 8) +
		area("M-12 0Q-18 -24 0 -32Q0 -22 6 -16Q10 -22 18 -27Q24 -6 8 6Q-4 8 -12 0Z", shaded(colour, 0.45)) +
		line("M-9 -8Q-10 -18 -4 -23", "#fff", 3, 0.6) +
		dot(4, -2, 2.4, PALETTE.gold)
	);
}
