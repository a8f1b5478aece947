import { clipped, type Picture, place, shadow } from "../Kit";
import { drawPerson } from "./drawPerson";
import type { Person } from "./Person";

/** The side of a head picture, which just fills a quality frame. */
export const HEAD_SIZE = 72;

/** Head and shoulders in a square with round corners. */
export function drawBust(person: Person): string {
	const hangsOut = person.hair === "tail" || person.hair === "ponytail" || person.hat === "band";
	const x = HEAD_SIZE / 2 - (hangsOut ? 5 : 0);
	const bust = place(drawPerson({ ...person, weapon: undefined }), { x, y: 104, scale: 0.84 });
	return clipped(bust, `<rect width="${HEAD_SIZE}" height="${HEAD_SIZE}" rx="11"/>`);
}

export const FULL_BODY: Pick<Picture, "size" | "origin"> = { size: [206, 210], origin: [106, 196] };

/** The whole person, for cards that show one at a time. */
export function drawFullBody(person: Person): string {
	return shadow({ rx: 44, ry: 10 }) + place(drawPerson(person), { scale: 1.4 });
}
