/*
 * Paints a peacock in front of its fan. The fan goes first because its feathers start behind the
 * body, at 8,-20, and the legs, crest, body and face then cover their roots. Quality changes the
 * number, size and colours of the feathers, and adds a crown at 4.
 */
import { area, darker, dot, each, lighter, line, oval, PALETTE, place, shaded, shadedRound } from "../../Kit";
import { beak, cheeks, crown, eyes } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawPeacock: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	return [
		drawFan(look),
		line("M6 0v8m5 0h-10M-14 0v8m5 0h-10", PALETTE.orange, 4),
		line("M-8 -70L-14 -84M-4 -71V-87M0 -70L6 -84", darker(colour, 0.1), 2.4),
		dot(-15, -86, 3.4, PALETTE.gold) + dot(-4, -90, 3.4, PALETTE.gold) + dot(7, -86, 3.4, PALETTE.gold),
		area(
			"M24 -20Q24 -40 16 -50Q18 -72 -5 -72Q-29 -72 -26 -46Q-34 -34 -32 -20Q-28 2 -4 2Q22 2 24 -20Z",
			shadedRound(colour, 0.5),
		),
		area("M8 -12Q8 -28 -8 -28Q-24 -28 -23 -12Q-18 0 -7 0Q5 0 8 -12Z", lighter(colour, 0.7)),
		area("M16 -34Q36 -28 28 -8Q14 -6 6 -22Z", shaded(darker(colour, 0.15))),
		eyes({ x: -9, y: -52, gap: 9.5, size: 0.95, isAttacking }),
		beak({ x: -11, y: -44, isOpen: isAttacking }, PALETTE.gold),
		cheeks({ x: -9, y: -43, gap: 15 }),
		quality > 3 ? crown({ x: -5, y: -71, size: 0.85 }) : "",
	].join("");
};

/** Draws the peacock's fan of feathers. The fan has more feathers at a higher quality. */
function drawFan({ quality }: Look): string {
	// Gives 5 feathers at quality 1 and 11 at quality 4. The count is odd, so one feather points
	// straight up, and it stays above 1, which keeps the divisor below from being zero.
	const count = 3 + quality * 2;
	// Spreads the feathers evenly from -68 to 68 degrees. Five feathers stand at -68, -34, 0, 34
	// and 68.
	const angles = Array.from({ length: count }, (_, i) => -68 + (136 * i) / (count - 1));
	// Drawn once, upright with its root at 0,0, so that turning it swings the tip around the root.
	const feather =
		area("M-3 0Q-12 -50 0 -66Q12 -50 3 0Z", shaded(quality > 3 ? "#ffe08a" : PALETTE.teal, 0.4)) +
		oval(0, -50, [6.5, 9], quality > 3 ? PALETTE.white : PALETTE.gold) +
		oval(0, -50, [3.6, 5.4], quality > 2 ? PALETTE.red : PALETTE.navy);
	return each(angles, (turn) => place(feather, { x: 8, y: -20, turn, scale: 0.98 + quality * 0.05 }));
}
