import { each, icon, place } from "../Kit";
import { drawSmallMonster } from "./drawMonster";

/** The middle and the side of one monster alone, and of two; who is behind comes first. */
const PLACES = [
	[[0, -2, 64]],
	[
		[12, -12, 44],
		[-11, 10, 46],
	],
];

/**
 * The monsters of a `TMonsterType` about 0,0 in a square of 72.
 * Groups 1 to 16 are one kind, 17 to 28 two, three and four kinds of each cave, 29 to 32 all kinds of one to four caves.
 */
export function drawMonsterGroup(group: number): string {
	const blueOf = (kind: number) => kind * 4 - 2;
	if (group <= 16) return drawTogether([blueOf(group)]);
	if (group > 28) return icon("crossed-swords", { size: 62 });

	const firstKind = Math.floor((group - 17) / 3) * 4 + 1;
	const hasTwoKinds = (group - 17) % 3 === 0;
	if (hasTwoKinds) return drawTogether([blueOf(firstKind), blueOf(firstKind + 1)]);
	// Three and more would be too small to know: the first stands for all, and is ready to fight.
	return (
		place(drawSmallMonster(blueOf(firstKind), 56), { x: -5, y: -6 }) +
		icon("crossed-swords", { x: 19, y: 19, size: 34 })
	);
}

export function drawTogether(members: number[]): string {
	return each(PLACES[members.length - 1], ([x, y, side], index) =>
		place(drawSmallMonster(members[index], side), { x, y }),
	);
}
