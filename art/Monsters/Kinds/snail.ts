/*
 * Paints a snail back to front: eye stalks, soft body, shell, then the face. The shell takes the
 * monster's plain colour, while body and stalks share a skin tone mixed from it.
 */
import { area, darker, dot, lighter, line, mix, PALETTE, shaded, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, grin, spikes } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawSnail: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	const skin = mix(colour, "#ffe2b0", 0.62);
	// The stalks must end where the eyes sit. Eyes at x -30 with a gap of 14 have their centres at
	// -44 and -16, the ends of the two lines.
	return [
		line("M-22 -40L-16 -64M-38 -38L-44 -62", skin, 6),
		area("M52 0Q56 -10 40 -14H-8Q-6 -42 -28 -44Q-54 -42 -52 -18Q-52 2 -32 3H40Q52 4 52 0Z", shaded(skin, 0.25)),
		line("M-30 -3H42", darker(skin, 0.18), 2.4, 0.5),
		drawShell(look),
		eyes({ x: -30, y: -66, gap: 14, isAttacking }),
		grin({ x: -33, y: -24, size: 0.9, isOpen: isAttacking }),
		cheeks({ x: -32, y: -25, gap: 16 }),
		quality > 3 ? crown({ x: 12, y: -78, size: 0.95 }) : "",
	].join("");
};

function drawShell({ colour, quality }: Look): string {
	// The spikes stand on or just inside the rim of the round shell, which is painted after them
	// and hides their feet. At quality 2, undefined selects the default colour of spikes().
	return [
		quality > 1
			? spikes(
					[
						[-10, -62, -34],
						[14, -72, 4],
						[37, -60, 40],
						[46, -38, 70],
					],
					0.55 + quality * 0.15,
					quality > 2 ? PALETTE.gold : undefined,
				)
			: "",
		dot(14, -38, 34, shadedRound(colour, 0.5)),
		line("M14 -38q8 -8 12 2q0 13 -14 13q-18 -2 -17 -19q3 -21 25 -20q23 4 22 27", darker(colour, 0.35), 4.4, 0.75),
		line("M-10 -52Q-4 -63 9 -66", "#fff", 4.5, 0.6),
		quality > 2 ? dot(-10, -30, 3, lighter(colour, 0.7)) + dot(0, -15, 3, lighter(colour, 0.7)) : "",
	].join("");
}
