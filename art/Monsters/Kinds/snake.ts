/*
 * Paints a coiled snake back to front: tail, two coils, neck, pattern and head. The head is a
 * separate step at the end because it covers the top of the neck. An attack changes only the head,
 * with a longer tongue, an open mouth and angry brows.
 */
import { area, darker, each, lighter, line, oval, PALETTE, shaded, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, horn } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a coiled snake with its head held high. The snake lies on 0,0. */
export const drawSnake: DrawMonster = (look) => {
	const { colour, quality } = look;
	// The wide shape from quality 3 on must come before the neck, which would otherwise disappear
	// behind it.
	return [
		line("M34 -10Q58 -10 54 -32", darker(colour, 0.1), 8),
		oval(4, -9, [42, 12], shaded(darker(colour, 0.12))),
		oval(4, -22, [33, 11], shaded(colour)),
		quality > 2 ? area("M-24 -70Q-34 -40 -4 -24Q28 -38 18 -70Z", shaded(darker(colour, 0.1))) : "",
		area("M10 -22Q18 -40 10 -62H-16Q-20 -40 -14 -22Z", shaded(colour)),
		area("M-13 -24Q-18 -44 -14 -60H-2Q-6 -42 -1 -22Z", lighter(colour, 0.7)),
		line("M-14 -32h12M-15 -42h11M-15 -52h12", darker(colour, 0.2), 1.8, 0.5),
		quality > 1 ? drawPattern(look) : "",
		drawHead(look),
	].join("");
};

function drawPattern({ colour }: Look): string {
	// Centres of the diamonds: the first three lie on the lower coil, the last two on the upper
	// one. Each diamond is 12 wide and 10 high, so the one at -22,-8 spans x -28 to -16.
	return each(
		[
			[-22, -8],
			[0, -5],
			[22, -8],
			[12, -22],
			[30, -20],
		],
		([x, y]) => area(`M${x - 6} ${y}l6 -5l6 5l-6 5Z`, lighter(colour, 0.6), 0.85),
	);
}

function drawHead({ colour, quality, isAttacking }: Look): string {
	// Both tongues start at x -32, inside the head, which is painted later and hides the root. The
	// tip reaches x -46 at rest and -56 in an attack.
	const tongue = isAttacking ? "M-32 -58h-18l-6 -4M-50 -58l-6 5" : "M-32 -58h-9l-5 -3M-41 -58l-5 4";
	return [
		line(tongue, PALETTE.red, 2.8),
		quality > 2
			? horn({ x: 8, y: -82, size: 0.8 }, 1, "#f4ead2") + horn({ x: -16, y: -84, size: 0.8 }, -1, "#f4ead2")
			: "",
		area("M24 -68Q24 -90 -5 -90Q-34 -88 -39 -66Q-38 -50 -8 -50Q22 -50 24 -68Z", shadedRound(colour, 0.45)),
		isAttacking
			? area("M2 -54Q-18 -42 -34 -57Z", "#8a2f3a") + area("M-28 -56l3 6l3 -5ZM-12 -53l3 6l3 -7Z", "#fff")
			: line("M-30 -59Q-20 -54 -10 -58", darker(colour, 0.5), 2.4),
		eyes({ x: -9, y: -71, gap: 12, isAttacking }),
		cheeks({ x: -8, y: -60, gap: 20 }),
		quality > 3 ? crown({ x: -4, y: -89, size: 0.9 }) : "",
	].join("");
}
