import { each, place } from "../Kit";
import { drawSmallMonster } from "./drawMonster";

/** The middle and the side of each member of a group of one to four; those behind come first. */
const PLACES = [
	[[0, -2, 64]],
	[
		[12, -12, 44],
		[-11, 10, 46],
	],
	[
		[0, -18, 35],
		[18, 16, 35],
		[-18, 16, 35],
	],
	[
		[-18, -18, 34],
		[18, -18, 34],
		[-18, 17, 34],
		[18, 17, 34],
	],
];

/** The monsters of a `TMonsterType` about 0,0 in a square of 72. */
export function drawMonsterGroup(group: number): string {
	return drawTogether(membersShown(group));
}

/** Groups 1 to 16 are one kind; 17 to 28 two, three and four kinds of each cave; 29 to 32 the kings of one to four caves. */
function membersShown(group: number): number[] {
	const blueOf = (kind: number) => kind * 4 - 2;
	const kingOf = (cave: number) => cave * 16 + 4;
	if (group <= 16) return [blueOf(group)];
	if (group > 28) return Array.from({ length: group - 28 }, (_, cave) => kingOf(cave));

	const cave = Math.floor((group - 17) / 3);
	const kinds = 2 + ((group - 17) % 3);
	return Array.from({ length: kinds }, (_, i) => blueOf(cave * 4 + i + 1));
}

export function drawTogether(members: number[]): string {
	return each(PLACES[members.length - 1], ([x, y, side], index) =>
		place(drawSmallMonster(members[index], side), { x, y }),
	);
}
