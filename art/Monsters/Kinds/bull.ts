/*
 * Builds the bull from back to front: tail, legs, body, then the head over the body's left side.
 * An attack changes only the face, while quality adds flames on the back, larger and golden horns
 * and finally a crown.
 */
import { area, darker, dot, each, INK, lighter, line, linear, mix, PALETTE, shaded, shadedRound } from "../../Kit";
import { crown, eyes, horn } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a bull with a burning tail. The bull stands on 0,0. */
export const drawBull: DrawMonster = (look) => {
	const { colour, quality } = look;
	return [
		line("M38 -38Q54 -40 52 -56", darker(colour, 0.15), 5),
		area("M52 -50Q42 -58 50 -68Q50 -78 58 -84Q58 -74 64 -68Q68 -54 58 -50Z", linear("#ffe27a", PALETTE.red)),
		each([22, 32], (x) => area(`M${x} -14h12v14q0 3 -3 3h-7q-3 0 -3 -3Z`, shaded(darker(colour, 0.2)))),
		each([-22, -8], (x) => area(`M${x} -14h12v14q0 3 -3 3h-7q-3 0 -3 -3Z`, shaded(darker(colour, 0.08)))),
		area("M46 -24Q46 -52 16 -52H-14Q-32 -46 -28 -20Q-22 -8 8 -8Q44 -8 46 -24Z", shaded(colour)),
		quality > 1
			? area("M8 -50Q14 -62 20 -52Q28 -62 32 -49Q40 -54 41 -42Q26 -52 8 -50Z", linear("#ffe27a", PALETTE.red))
			: "",
		drawHead(look),
	].join("");
};

function drawHead({ colour, quality, isAttacking }: Look): string {
	const horns = quality > 2 ? PALETTE.gold : "#f4ead2";
	// Horns grow with each quality: 1.06 at quality 1, 1.54 at quality 4.
	const size = 0.9 + quality * 0.16;
	const muzzle = mix(lighter(colour, 0.5), "#ffd9b3", 0.5);
	return [
		area("M-1 -64Q16 -70 18 -58Q10 -50 0 -52ZM-45 -62Q-62 -66 -62 -54Q-54 -48 -44 -52Z", shaded(darker(colour, 0.08))),
		horn({ x: -6, y: -76, size }, 1, horns) + horn({ x: -38, y: -76, size }, -1, horns),
		area("M6 -56Q8 -82 -22 -82Q-52 -82 -50 -56Q-50 -26 -22 -26Q6 -26 6 -56Z", shadedRound(colour, 0.45)),
		area("M-14 -82Q-18 -70 -24 -66Q-28 -72 -34 -80Q-24 -86 -14 -82Z", linear("#ffe27a", PALETTE.orange)),
		area("M0 -38Q0 -48 -23 -48Q-46 -48 -46 -38Q-44 -22 -23 -22Q-2 -22 0 -38Z", shaded(muzzle, 0.25)),
		dot(-15, -39, 2.4, INK) + dot(-31, -39, 2.4, INK),
		isAttacking ? area("M-14 -32Q-23 -22 -32 -32Z", "#8a2f3a") : line("M-17 -30q-6 4 -12 0", "#8a2f3a", 2.4),
		line("M-18 -36Q-16 -26 -23 -26Q-30 -26 -28 -36", PALETTE.gold, 3),
		eyes({ x: -24, y: -59, gap: 12, isAttacking }),
		quality > 3 ? crown({ x: -22, y: -82, size: 0.95 }) : "",
	].join("");
}
