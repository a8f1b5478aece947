import { area, darker, INK, lighter, line, outlined, place, recoloured, shaded } from "../../Kit";
import { drawPerson } from "../../People/drawPerson";
import { heroPerson } from "../../People/heroes";

/** Draws a statue of the first hero on a stone base. 0,0 is just below the hero's feet. */
export function heroStatue(colour: string): string {
	const pose = { nearArm: 118, weapon: -104, farArm: -18 };
	const hero = inOneColour(drawPerson(heroPerson(1), { pose }), colour);
	const foot =
		area("M-38 -12H38L44 10H-44Z", shaded("#b9b4c4", 0.45)) +
		area("M-50 8H50V26Q0 32 -50 26Z", shaded("#a9a3b6", 0.4)) +
		area("M-16 -6H16V5H-16Z", shaded(colour, 0.4)) +
		line("M-40 14H-20M24 18H42", "#fff", 2.6, 0.4);
	return outlined(foot, 2) + place(hero, { y: -10 });
}

/** Recolours a drawing in tones of one colour. The darkest parts become dark brown. */
function inOneColour(drawing: string, colour: string): string {
	return recoloured(drawing, [INK, INK, darker(colour, 0.2), lighter(colour, 0.1), lighter(colour, 0.72)]);
}
