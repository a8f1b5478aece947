import { area, clipped, lighter, outlined, place, radial } from "../Kit";
import { drawPerson } from "./drawPerson";
import type { Person } from "./Person";

const PIECE = "M9 18H27Q23 5 35 5Q47 5 43 18H56V31Q69 27 69 39Q69 51 56 47V66H9V49Q19 53 19 42Q19 31 9 35Z";

/** Draws a piece of a jigsaw puzzle that shows a person's face. 0,0 is the upper left corner of the picture. */
export function drawFragment(person: Person, colour: string): string {
	const ground = area(PIECE, radial(lighter(colour, 0.8), lighter(colour, 0.15), { x: 0.5, y: 0.4 }));
	const bust = place(drawPerson({ ...person, weapon: undefined, hat: undefined }), { x: 36, y: 89, scale: 0.68 });
	const rim = `<path d="${PIECE}" fill="none" stroke="${lighter(colour, 0.1)}" stroke-width="5"/>`;
	return outlined(ground + clipped(bust + rim, `<path d="${PIECE}"/>`), 1.8);
}
