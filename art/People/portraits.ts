import { clipped, type Picture, place, shadow } from "../Kit";
import { drawPerson } from "./drawPerson";
import type { Person } from "./Person";

/** Width and height of a head picture, in design units. */
export const HEAD_SIZE = 72;

/** Draws the head and shoulders of a person in a square with round corners. 0,0 is the upper left corner. */
export function drawPortrait(person: Person): string {
	const sticksOutBehind = person.hair === "tail" || person.hair === "ponytail" || person.hat === "band";
	const x = HEAD_SIZE / 2 - (sticksOutBehind ? 5 : 0);
	const bust = place(drawPerson({ ...person, weapon: undefined }), { x, y: 104, scale: 0.84 });
	return clipped(bust, `<rect width="${HEAD_SIZE}" height="${HEAD_SIZE}" rx="11"/>`);
}

export const FULL_BODY: Pick<Picture, "size" | "origin"> = { size: [206, 210], origin: [106, 196] };

/** Draws a whole person with a shadow. The person stands on 0,0. */
export function drawFullBody(person: Person): string {
	return shadow({ rx: 44, ry: 10 }) + place(drawPerson(person), { scale: 1.4 });
}
