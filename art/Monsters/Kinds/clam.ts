/*
 * Layers the clam so that the pearl seems to sit inside: upper shell, dark opening, pearl with its
 * face, then the lower shell. The pearl reaches down to y -5, and the lower shell, which begins
 * around y -20, hides that part. Moving the lower shell earlier would leave the pearl floating in
 * front.
 */
import { area, darker, dot, each, lighter, line, linear, PALETTE, place, radial, shaded } from "../../Kit";
import { cheeks, crown, eyes, grin } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a pearl with a face that looks out of its shell. The shell stands on 0,0. */
export const drawClam: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	const pearl = quality > 3 ? "#ffdf7a" : lighter(colour, 0.72);
	return [
		quality > 2 ? line("M34 -30l14 -14M41 -37l11 1M-36 -28l-14 -13M-43 -35l-11 2", PALETTE.pink, 6) : "",
		place(drawUpperShell(look), { y: isAttacking ? -8 : 0 }),
		area("M-38 -20Q0 -46 38 -20L32 -6H-32Z", darker(colour, 0.5)),
		dot(-2, -30, 25, radial("#ffffff", pearl, { x: 0.36, y: 0.3 })),
		dot(-12, -43, 4, "#fff"),
		eyes({ x: -6, y: -34, gap: 10, isAttacking }),
		grin({ x: -7, y: -22, size: 0.85, isOpen: isAttacking }),
		cheeks({ x: -6, y: -24, gap: 17 }),
		drawLowerShell(look),
		quality > 3 ? crown({ x: -1, y: -84, size: 0.95 }) : "",
	].join("");
};

function drawUpperShell({ colour }: Look): string {
	// Each rib is the same upright line, turned around the hinge at 0, -16. The unturned one runs
	// from y -28 to -72.
	const ribs = each([-46, -23, 0, 23, 46], (turn) =>
		place(line("M0 -12V-56", darker(colour, 0.35), 2.4, 0.5), { y: -16, turn }),
	);
	return (
		area(
			"M-8 -16Q-54 -30 -46 -56Q-38 -70 -26 -66Q-20 -82 -6 -77Q6 -86 16 -76Q30 -78 33 -64Q46 -64 48 -50Q52 -30 8 -16Z",
			linear(lighter(colour, 0.45), darker(colour, 0.1)),
		) + ribs
	);
}

function drawLowerShell({ colour }: Look): string {
	return (
		area(
			"M-47 -20Q-38 -12 -30 -18Q-22 -8 -12 -15Q-2 -6 8 -15Q18 -8 26 -17Q36 -11 46 -20Q44 3 0 4Q-44 3 -47 -20Z",
			shaded(colour, 0.5),
		) + line("M-28 -10l4 9M-8 -8v9M12 -8l-2 9M30 -10l-6 9", darker(colour, 0.35), 2.2, 0.5)
	);
}
