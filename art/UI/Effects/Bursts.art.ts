import { type Art, PALETTE, type Picture, place, times } from "../../Kit";
import { firework, spot } from "./firework";

const FRAMES = 7;

/** Short sparkling films, each picture one moment. The clips that play them stand in `Motions.art.ts`. */
export default {
	group: "Effects",
	pictures: {
		...film("burst", burst),
		...film("firework_red", (moment) => firework(moment, [PALETTE.red, PALETTE.gold, PALETTE.pink])),
		...film("firework_blue", (moment) => firework(moment, [PALETTE.blue, PALETTE.teal, PALETTE.purple])),
	},
} satisfies Art;

/** "Images/UI/Effect/burst_1" and so on; `draw` gets the moment from 0 to 1. */
function film(name: string, draw: (moment: number) => string): Record<string, Picture> {
	return Object.fromEntries(
		Array.from({ length: FRAMES }, (_, i): [string, Picture] => [
			`Images/UI/Effect/${name}_${i + 1}`,
			{ size: [260, 260], origin: [130, 130], density: 1, draw: () => draw((i + 0.6) / FRAMES) },
		]),
	);
}

/** A ring of light and stars that fly outwards when the bell is rung. */
function burst(moment: number): string {
	const reach = 40 + 78 * Math.sqrt(moment);
	const faint = 1 - moment ** 2;
	const ring = `<circle r="${reach}" fill="none" stroke="#fff3a0" stroke-width="${18 * (1 - moment) + 1}" opacity="${0.8 * faint}"/>`;
	const stars = times(8, (i) =>
		place(star(i % 2 ? "#fffbe0" : PALETTE.gold), spot(i / 8, reach + 4, 1.1 - moment * 0.7)),
	);
	return `${ring}<g opacity="${faint}">${stars}</g>`;
}

function star(colour: string): string {
	return `<path d="M0 -16Q2.5 -2.5 16 0Q2.5 2.5 0 16Q-2.5 2.5 -16 0Q-2.5 -2.5 0 -16Z" fill="${colour}"/>`;
}
