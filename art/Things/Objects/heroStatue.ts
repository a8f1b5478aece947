import { area, dark, INK, line, lite, outlined, place, toned, vol } from "../../Kit";
import { drawPerson } from "../../People/drawPerson";
import { heroPerson } from "../../People/heroes";

/**
 * Draws a statue of the first hero on a stone base. `metal` is the colour of the statue. 0,0 is just below the hero's
 * feet.
 */
export function heroStatue(metal: string): string {
	const pose = { nearArm: 118, weapon: -104, farArm: -18 };
	const hero = cast(drawPerson(heroPerson(1), { pose }), metal);
	const foot =
		area("M-38 -12H38L44 10H-44Z", vol("#b9b4c4", 0.45)) +
		area("M-50 8H50V26Q0 32 -50 26Z", vol("#a9a3b6", 0.4)) +
		area("M-16 -6H16V5H-16Z", vol(metal, 0.4)) +
		line("M-40 14H-20M24 18H42", "#fff", 2.6, 0.4);
	return outlined(foot, 2) + place(hero, { y: -10 });
}

/** Replaces all colours of a drawing by lighter and darker tones of one colour. */
function cast(drawing: string, colour: string): string {
	return toned(drawing, [INK, INK, dark(colour, 0.2), lite(colour, 0.1), lite(colour, 0.72)]);
}
