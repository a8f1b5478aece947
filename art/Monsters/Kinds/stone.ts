/*
 * Paints a boulder creature back to front: feet and crystals, the rock with its lit and dark
 * faces, the cover on top, then face and fists. The feet and crystals go first so that the rock
 * hides where they join it. The rock is a greyed tone, whereas the crystals keep the monster's
 * plain colour.
 */
import { area, darker, each, lighter, line, linear, mix, PALETTE, shaded } from "../../Kit";
import { crown, eyes, grin } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a boulder with a face. The boulder stands on 0,0. */
export const drawStone: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	// Quality 1 uses a different mixing weight from the other three.
	const rock = mix(colour, "#a298ae", quality > 1 ? 0.68 : 0.5);
	// Lifts only the left fist, on the side the monster faces: its path starts at y -46 instead of
	// -30.
	const lift = isAttacking ? 16 : 0;
	return [
		each([-18, 8], (x) => area(`M${x} -10h14l2 12h-18Z`, shaded(darker(rock, 0.2)))),
		quality > 1 ? drawCrystals(look) : "",
		area(
			"M36 -8L42 -38L28 -66L4 -78L-22 -72L-40 -48L-38 -12L-18 -2H20Z",
			linear(lighter(rock, 0.45), darker(rock, 0.25)),
		),
		area("M4 -78L28 -66L42 -38L20 -46L8 -62Z", darker(rock, 0.25), 0.35),
		area("M-22 -72L4 -78L8 -62L-12 -58L-40 -48Z", "#fff", 0.22),
		line("M22 -24l8 -8l-2 -8M-30 -14l6 -5", darker(rock, 0.4), 2.4, 0.55),
		area(
			"M-26 -69L-20 -76L4 -82L24 -72L26 -63Q18 -56 14 -65Q8 -54 0 -66Q-8 -56 -13 -66Q-20 -58 -26 -69Z",
			shaded(quality > 3 ? PALETTE.gold : PALETTE.green, 0.4),
		),
		eyes({ x: -9, y: -42, size: 1.05, gap: 12, isAttacking }),
		grin({ x: -10, y: -25, size: 1.1, isOpen: isAttacking }),
		area(`M-56 ${-30 - lift}l12 -7l12 7l1 14l-12 7l-13 -6Z`, shaded(rock, 0.45)),
		area("M36 -28l12 -6l11 8l0 13l-12 6l-11 -7Z", shaded(rock, 0.45)),
		quality > 3 ? crown({ x: 0, y: -79 }) : "",
	].join("");
};

function drawCrystals({ colour, quality }: Look): string {
	const crystal = linear(lighter(colour, 0.7), colour);
	// This pair is the whole set at quality 2. Higher qualities add two more, and quality 1 never
	// gets here because the caller checks it.
	const small = area("M26 -60L44 -78L46 -56L38 -44Z", crystal) + area("M-34 -54L-50 -70L-52 -50L-42 -40Z", crystal);
	return quality > 2
		? small + area("M34 -42L58 -52L52 -36L42 -28Z", crystal) + area("M12 -70L30 -92L32 -70L24 -60Z", crystal)
		: small;
}
