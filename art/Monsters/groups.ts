import { each, icon, place } from "../Kit";
import { drawSmallMonster } from "./drawMonster";

/**
 * Squares for the monsters in an icon: the middle and the width of each square. The first list is for one monster, the
 * second list for two monsters.
 */
const PLACES = [
	[[0, -2, 64]],
	[
		[12, -12, 44],
		[-11, 10, 46],
	],
];

/**
 * Draws the icon of a group of monsters around 0,0. `group` is the key of a `TMonsterType` row.
 * Groups 1 to 16 contain one kind of monster. Groups 17 to 28 contain several kinds from one cave. Groups 29 to 32
 * contain all kinds from one or more caves.
 */
export function drawMonsterGroup(group: number): string {
	const blueMonster = (kind: number) => kind * 4 - 2;
	if (group <= 16) return drawMonsters([blueMonster(group)]);
	if (group > 28) return icon("crossed-swords", { size: 62 });

	const firstKind = Math.floor((group - 17) / 3) * 4 + 1;
	const hasTwoKinds = (group - 17) % 3 === 0;
	if (hasTwoKinds) return drawMonsters([blueMonster(firstKind), blueMonster(firstKind + 1)]);
	// Three or more monsters would be too small to recognise, so the icon shows one monster and crossed swords.
	return (
		place(drawSmallMonster(blueMonster(firstKind), 56), { x: -5, y: -6 }) +
		icon("crossed-swords", { x: 19, y: 19, size: 34 })
	);
}

export function drawMonsters(ids: number[]): string {
	return each(PLACES[ids.length - 1], ([x, y, side], index) => place(drawSmallMonster(ids[index], side), { x, y }));
}
