/*
 * Builds the bat from SVG shapes, painted in the order of the array, so later parts cover earlier
 * ones. The wings come first and the body hides their joints. Negative y is up; the feet end at y
 * -5, which leaves the gap to the ground.
 */
import { area, darker, lighter, line, PALETTE, place, shaded, shadedRound } from "../../Kit";
import { cheeks, crown, eyes, grin, horn } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a bat that hovers a little above 0,0. */
export const drawBat: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	// The wings get opposite turns, -22 and 22, because the second one is also mirrored. Without
	// an attack both are 0.
	const turn = isAttacking ? -22 : 0;
	return [
		place(drawWing(look), { x: 22, y: -46, turn }),
		place(drawWing(look), { x: -26, y: -46, turn: -turn, mirrored: true }),
		area("M8 -68L26 -94L30 -58ZM-14 -70L-30 -94L-36 -58Z", shaded(colour)),
		area("M14 -69L24 -84L25 -64ZM-20 -70L-28 -84L-31 -64Z", "#ff9aa0"),
		area("M30 -44Q30 -74 -3 -74Q-36 -74 -35 -44Q-34 -12 -3 -12Q29 -12 30 -44Z", shadedRound(colour, 0.45)),
		area("M16 -26Q14 -38 -5 -38Q-24 -38 -24 -26Q-18 -14 -4 -14Q10 -14 16 -26Z", lighter(colour, 0.6), 0.75),
		line("M6 -13v8M-12 -13v8", PALETTE.orange, 4),
		eyes({ x: -6, y: -51, size: 1.1, gap: 13, isAttacking }),
		grin({ x: -7, y: -36, size: 1.1, isOpen: isAttacking }),
		cheeks({ x: -6, y: -39, gap: 22 }),
		quality === 3
			? horn({ x: 8, y: -72, size: 0.75 }, 1, PALETTE.gold) + horn({ x: -13, y: -72, size: 0.75 }, -1, PALETTE.gold)
			: "",
		quality > 3 ? crown({ x: -3, y: -73, size: 0.95 }) : "",
	].join("");
};

/** Draws a bat's wing that spreads to the right. 0,0 is the joint at the body. */
function drawWing({ colour, quality }: Look): string {
	const skin = "M0 -6Q14 -34 40 -30Q36 -18 42 -8Q32 -12 28 0Q20 -6 14 6Q8 2 0 10Z";
	return (
		area(skin, shaded(darker(colour, 0.18), 0.4)) +
		line("M2 -4Q18 -26 38 -28M4 0L28 -2M4 2L14 4", lighter(colour, 0.35), 2.4, 0.7) +
		(quality > 1 ? area("M36 -30l6 -10l3 12Z", "#f4ead2") : "")
	);
}
