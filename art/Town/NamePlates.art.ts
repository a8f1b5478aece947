/*
 * Looks up the name of each place by its `id` and makes a plate whose width follows the length of
 * the name. Gates get no plate here, and the arena has its own drawing with a fixed size. The
 * lookup runs when the module loads, so a place without an entry in the table stops the loading
 * with an error.
 */
import table from "../../assets/jsons/J_jianzhubiao.json";
import { type Art, darker, INK, line, PALETTE, type Picture, shaded, text } from "../Kit";
import { PLACES } from "../Map/Places";
import { arenaName } from "./Scenery/arena";

const LETTER = 29;
const HEIGHT = 52;

const namesById: Record<string, { name: string }> = table.TBuilding;

/** Wooden plates with the names of the buildings. */
export default {
	group: "Sites",
	pictures: {
		...Object.fromEntries(
			PLACES.filter(({ kind }) => kind !== "gate" && kind !== "arena").map(({ id, picture }) => [
				`Images/Map/Name/${picture}`,
				namePlate(namesById[id].name),
			]),
		),
		"Images/Map/Name/arena": { size: [172, 54], origin: [86, 27], draw: arenaName },
	},
} satisfies Art;

function namePlate(name: string): Picture {
	// A name of 3 characters gives 3 * 29 + 40 = 127. The picture is 135 wide with its origin at
	// 67.5, so 4 units remain on each side for the border.
	const width = name.length * LETTER + 40;
	return { size: [width + 8, HEIGHT], origin: [width / 2 + 4, HEIGHT / 2], draw: () => plate(name, width) };
}

function plate(name: string, width: number): string {
	// The grain ends 14 units before each edge, clear of the rounded corners.
	const [left, right] = [14 - width / 2, width / 2 - 14];
	const board = `<rect x="${-width / 2}" y="-21" width="${width}" height="42" rx="13" fill="${shaded(PALETTE.wood, 0.35)}" stroke="${INK}" stroke-width="3.6"/>`;
	const grain = line(`M${left} -11H${right}M${left} 11H${right}`, darker(PALETTE.wood, 0.3), 2.2, 0.45);
	return board + grain + text(name, { y: 10, size: LETTER, strokeWidth: 5.4 });
}
