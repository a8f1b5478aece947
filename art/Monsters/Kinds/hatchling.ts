/*
 * Builds a chick in an eggshell as one string of SVG, painted back to front. The shell is painted
 * after the body and face, so its jagged edge overlaps the chick. The monster's own colour goes
 * into the shell and its cap, while the feathers have fixed colours.
 */
import { area, dot, each, INK, lighter, line, PALETTE, shaded, shadedRound } from "../../Kit";
import { beak, cheeks, crown, eyes } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a chick that still sits in its egg. The egg stands on 0,0. */
export const drawHatchling: DrawMonster = (look) => {
	const { quality, isAttacking } = look;
	// Depends on quality alone: a change to the kind's colours in kinds.ts does not reach the
	// feathers.
	const down = quality > 3 ? "#ff8f5a" : "#ffd34a";
	// The cap and the crown share the top of the head, so quality 4 gets the crown instead of the
	// cap, not both.
	return [
		line("M-12 0v8m5 0h-10M12 0v8m5 0h-10", PALETTE.orange, 4),
		area("M30 -40Q50 -54 56 -38Q50 -26 32 -24ZM-34 -38Q-52 -52 -58 -36Q-52 -24 -36 -24Z", shaded(down)),
		quality > 1
			? area("M4 -84Q14 -100 18 -92Q14 -86 10 -80ZM-6 -86Q-8 -104 -16 -102Q-16 -92 -12 -82Z", shaded(PALETTE.red))
			: "",
		area("M30 -48Q30 -86 -2 -86Q-36 -86 -35 -48Q-34 -22 -2 -22Q29 -22 30 -48Z", shadedRound(down, 0.5)),
		eyes({ x: -7, y: -56, size: 1.1, gap: 13, isAttacking }),
		beak({ x: -9, y: -47, isOpen: isAttacking }),
		cheeks({ x: -7, y: -45, gap: 22 }),
		drawShell(look),
		quality > 3 ? crown({ x: -2, y: -87 }) : drawCap(look),
	].join("");
};

function drawShell({ colour, quality }: Look): string {
	// Built for each look, but used only from quality 2 on.
	const spots = each(
		[
			[-22, -16, 5],
			[2, -10, 6],
			[24, -20, 5],
			[14, -4, 3],
		],
		([x, y, radius]) => dot(x, y, radius, lighter(colour, 0.6)),
	);
	return (
		area("M-39 -32L-28 -22L-18 -34L-6 -22L6 -34L18 -22L28 -33L38 -24Q36 4 0 4Q-38 4 -39 -32Z", shaded(colour, 0.5)) +
		(quality > 1 ? spots : "") +
		line("M-33 -20Q-31 -10 -25 -5", "#fff", 3.6, 0.65) +
		(quality > 2 ? line("M-36 -12Q0 2 36 -12", PALETTE.gold, 4) : "")
	);
}

/** Draws the piece of eggshell on the chick's head. */
function drawCap({ colour }: Look): string {
	return (
		area("M-24 -76Q-20 -96 -2 -97Q16 -96 20 -76L12 -82L4 -74L-4 -82L-13 -74Z", shaded(colour, 0.5)) +
		line("M6 -90l4 5", INK, 1.6, 0.35)
	);
}
