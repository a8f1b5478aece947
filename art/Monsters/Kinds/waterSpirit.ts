/*
 * Paints a water drop back to front, with fins, coral and bubbles behind the body, then highlights
 * and face. An attack changes only the eyes and the grin. Quality adds bubbles from 2, coral and
 * pinker fins from 3, and a crown at 4.
 */
import { area, darker, dot, lighter, line, linear, mix, PALETTE, shaded } from "../../Kit";
import { cheeks, crown, eyes, grin } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a drop of water with a face and small fins. The drop stands on 0,0. */
export const drawWaterSpirit: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	return [
		drawFins(look),
		area(
			"M34 -28Q35 -52 8 -72Q-2 -82 -4 -97Q-22 -84 -26 -62Q-40 -44 -36 -24Q-30 3 0 3Q31 3 34 -28Z",
			linear(lighter(colour, 0.55), darker(colour, 0.15), { middle: colour }),
		),
		area("M28 -24Q26 -4 2 -3Q-20 -3 -27 -16Q-4 -6 10 -14Q22 -20 28 -24Z", lighter(colour, 0.6), 0.45),
		line("M-18 -62Q-28 -50 -28 -38", "#fff", 5, 0.8),
		dot(-26, -28, 2.6, "#fff"),
		eyes({ x: -6, y: -34, size: 1.1, gap: 13, isAttacking }),
		grin({ x: -7, y: -19, isOpen: isAttacking }),
		cheeks({ x: -6, y: -22, gap: 22 }),
		quality > 3 ? crown({ x: -6, y: -82, size: 0.85 }) : "",
	].join("");
};

function drawFins({ colour, quality }: Look): string {
	const fin = shaded(mix(colour, PALETTE.pink, quality > 2 ? 0.6 : 0.15));
	const bubbles =
		dot(46, -52, 6, lighter(colour, 0.6)) +
		dot(54, -36, 4, lighter(colour, 0.6)) +
		dot(-48, -58, 5, lighter(colour, 0.6));
	const coral = line("M16 -66l10 -16M22 -75l9 -2M-26 -64l-12 -13M-33 -71l-10 0", PALETTE.pink, 5.5);
	// The inner ends of coral and fins lie inside the outline of the drop, at x 28 and -30 for the
	// fins. The drop is painted over them, so they seem to grow out of it.
	return (
		(quality > 1 ? bubbles : "") +
		(quality > 2 ? coral : "") +
		area("M28 -32Q50 -40 56 -24Q48 -22 48 -14Q38 -16 28 -14Z", fin) +
		area("M-30 -28Q-50 -34 -54 -18Q-47 -17 -46 -10Q-38 -12 -30 -10Z", fin)
	);
}
