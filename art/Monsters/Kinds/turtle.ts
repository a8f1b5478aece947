/*
 * Paints a turtle back to front: legs and tail, spikes, shell, rim, then the head in front of the
 * shell's left edge. Only the head reacts to an attack, through its brows and grin. The head's
 * left edge at x -62 and the tail tip at x 59 match this kind's reach in kinds.ts, so change them
 * together.
 */
import { area, darker, each, lighter, line, mix, PALETTE, shaded, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, grin, horn, spikes } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawTurtle: DrawMonster = (look) => {
	const { colour, quality } = look;
	const shell = mix(colour, "#7a5230", 0.42);
	// The spikes come before the shell, which covers their feet. They grow with quality, from a
	// scale of 0.98 at quality 2 to 1.26 at 4.
	return [
		each([-30, 16], (x) => area(`M${x} -12h18v10q0 5 -5 5h-8q-5 0 -5 -5Z`, shaded(lighter(colour, 0.3), 0.25))),
		area("M44 -14l15 4l-13 7Z", lighter(colour, 0.3)),
		quality > 1
			? spikes(
					[
						[-12, -55, -16],
						[8, -58, 4],
						[28, -48, 30],
					],
					0.7 + quality * 0.14,
				)
			: "",
		area("M48 -12Q46 -60 4 -60Q-36 -60 -36 -12Z", shaded(shell, 0.4)),
		area("M24 -26l-10 -14h-18l-10 14l10 12h18Z", lighter(shell, 0.3)),
		line(
			"M24 -26l-10 -14h-18l-10 14l10 12h18ZM14 -40l8 -14M-4 -40l-8 -14M-14 -26h-20M24 -26h22",
			darker(shell, 0.35),
			2.6,
		),
		line("M-16 -48Q-6 -56 6 -56", "#fff", 4, 0.45),
		area("M50 -14Q6 -2 -38 -14L-37 -6Q6 6 49 -6Z", shaded(PALETTE.gold)),
		drawHead(look),
	].join("");
};

function drawHead({ colour, quality, isAttacking }: Look): string {
	// Painted before the head so that it hides their feet. The second horn is the mirror image of
	// the first.
	const horns =
		horn({ x: -30, y: -50, size: 0.75 }, 1, "#f4ead2") + horn({ x: -48, y: -50, size: 0.75 }, -1, "#f4ead2");
	return [
		quality > 2 ? horns : "",
		area(
			"M-15 -28Q-15 -52 -39 -52Q-63 -51 -62 -29Q-60 -10 -39 -10Q-17 -11 -15 -28Z",
			shadedRound(lighter(colour, 0.25)),
		),
		eyes({ x: -42, y: -34, size: 0.95, gap: 9.5, isAttacking }),
		grin({ x: -43, y: -21, size: 0.75, isOpen: isAttacking }),
		cheeks({ x: -42, y: -23, gap: 15 }),
		quality > 3 ? crown({ x: -39, y: -51, size: 0.85 }) : "",
	].join("");
}
