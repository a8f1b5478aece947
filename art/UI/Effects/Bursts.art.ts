import { type Art, PALETTE, type Picture, place, times } from "../../Kit";
import { firework, pointOnCircle } from "./firework";

const FRAMES = 7;

/**
 * Short films of sparks and fireworks. Each picture shows one moment. The clips in `Motions.art.ts` play the pictures
 * one after another.
 */
export default {
	group: "Effects",
	pictures: {
		...film("burst", burst),
		...film("firework_red", (moment) => firework(moment, [PALETTE.red, PALETTE.gold, PALETTE.pink])),
		...film("firework_blue", (moment) => firework(moment, [PALETTE.blue, PALETTE.teal, PALETTE.purple])),
	},
} satisfies Art;

/**
 * Returns the pictures of a film, for example "Images/UI/Effect/burst_1" to "Images/UI/Effect/burst_7". `draw` gets the
 * moment, from 0 (start) to 1 (end).
 */
function film(name: string, draw: (moment: number) => string): Record<string, Picture> {
	return Object.fromEntries(
		Array.from({ length: FRAMES }, (_, i): [string, Picture] => [
			`Images/UI/Effect/${name}_${i + 1}`,
			{ size: [260, 260], origin: [130, 130], density: 1, draw: () => draw((i + 0.6) / FRAMES) },
		]),
	);
}

/** Draws one moment of a ring of light that grows, with stars that fly outwards. 0,0 is the middle of the ring. */
function burst(moment: number): string {
	const reach = 40 + 78 * Math.sqrt(moment);
	const faint = 1 - moment ** 2;
	const ring = `<circle r="${reach}" fill="none" stroke="#fff3a0" stroke-width="${18 * (1 - moment) + 1}" opacity="${0.8 * faint}"/>`;
	const stars = times(8, (i) =>
		place(star(i % 2 ? "#fffbe0" : PALETTE.gold), pointOnCircle(i / 8, reach + 4, 1.1 - moment * 0.7)),
	);
	return `${ring}<g opacity="${faint}">${stars}</g>`;
}

function star(colour: string): string {
	return `<path d="M0 -16Q2.5 -2.5 16 0Q2.5 2.5 0 16Q-2.5 2.5 -16 0Q-2.5 -2.5 0 -16Z" fill="${colour}"/>`;
}
