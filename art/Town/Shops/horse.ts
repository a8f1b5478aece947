/*
 * Draws a horse's head around 0,0 and then moves it into place; shades of muzzle, nostrils and
 * smile are derived from `colour`.
 */
import { area, darker, dot, lighter, line, oval, place, shaded, shadedRound } from "../../Kit";

/** Draws the head of a horse that looks over its stable door. `x`, `y` is the horse's chin. */
export function horse({ x = 0, y = 0, colour = "#b5713f", mane = "#5b3426" }): string {
	const ear = (side: number) => area(`M${side * 4} -33L${side * 13} -45L${side * 14} -29Z`, shaded(colour));
	// `side` mirrors the eye, but the shift of the highlight stays -0.9 on both sides, giving x =
	// -8.9 and 7.1. Light therefore seems to come from the same direction.
	const eye = (side: number) => oval(side * 8, -21, [2.6, 3.4], "#3a2218") + dot(side * 8 - 0.9, -22.4, 1.1, "#fff");
	const head = area(
		"M-14 -28Q-15 -38 0 -38Q15 -38 14 -28Q12 -14 10 -6Q0 4 -10 -6Q-12 -14 -14 -28Z",
		shadedRound(colour),
	);
	const blaze = area("M-3 -35Q0 -37 3 -35L2.5 -12H-2.5Z", "#fff4e0");
	const muzzle = oval(0, -5, [10.5, 7], lighter(colour, 0.55));
	const nostrils = dot(-4, -7, 1.3, darker(colour, 0.6)) + dot(4, -7, 1.3, darker(colour, 0.6));
	const smile = line("M-4 -2.5Q0 0.5 4 -2.5", darker(colour, 0.5), 1.3);
	const fringe = area("M-6 -38Q0 -45 7 -38Q6 -30 2 -33Q-2 -26 -6 -38Z", mane);
	return place(ear(-1) + ear(1) + head + blaze + muzzle + nostrils + smile + eye(-1) + eye(1) + fringe, { x, y });
}
