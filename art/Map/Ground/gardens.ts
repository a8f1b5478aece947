/*
 * Turns the field table into SVG. For each field it converts the corner to picture coordinates,
 * works out how many plants fit, and draws bed, furrows and plants in local coordinates whose
 * origin is the bed's upper left corner.
 */
import { area, dot, each, line, oval, place, shadedRound, times } from "../../Kit";
import { FIELDS, type Field } from "../Fields";
import { toPicture } from "../MapFrame";

/** Distance between neighbouring plants, in design units. */
const STEP = { x: 21, y: 25 };

/** Draws the fields: brown beds with rows of plants. */
export const gardens = () => each(FIELDS, garden);

function garden({ corner, size: [width, height], crop }: Field): string {
	const [x, bottom] = toPicture(corner);
	const bed = (grow: number, paint: string) =>
		`<rect x="${-grow}" y="${-grow}" width="${width + 2 * grow}" height="${height + 2 * grow}" rx="${14 + grow}" fill="${paint}"/>`;
	// The 8 units keep plants off the border, and rowAt and columnAt centre the grid in what
	// remains. A bed of 120 by 84 gets 3 rows and 5 columns, with rows at y 17, 42 and 67.
	const [rows, columns] = [Math.floor((height - 8) / STEP.y), Math.floor((width - 8) / STEP.x)];
	const rowAt = (row: number) => height / 2 + (row - (rows - 1) / 2) * STEP.y;
	const columnAt = (column: number) => width / 2 + (column - (columns - 1) / 2) * STEP.x;
	const beds = times(rows, (row) => {
		const furrow = (drop: number) => `M14 ${rowAt(row) + drop}H${width - 14}`;
		return line(furrow(5), "#8a5a34", 12) + line(furrow(3), "#b98250", 9);
	});
	const plants = times(rows, (row) =>
		times(columns, (column) => place(PLANTS[crop], { x: columnAt(column), y: rowAt(row) })),
	);
	// The corner is the lower left one but drawing starts at the top, hence bottom - height.
	return place(bed(4, "#6fa848") + bed(0, "#9a6a3e") + beds + plants, { x, y: bottom - height });
}

const PLANTS: Record<Field["crop"], string> = {
	cabbage: dot(-4, 0, 6, "#6fbf4e") + dot(4, 0, 6, "#7fcf58") + dot(0, -3, 6.5, "#a8e07a"),
	wheat:
		line("M-4 4Q-5 -6 -7 -12M0 4V-15M4 4Q5 -6 7 -12", "#e2b23c", 2.6) +
		oval(0, -15, [2.6, 5], "#ffd75e") +
		oval(-7, -12, [2.2, 4.4], "#f6c945") +
		oval(7, -12, [2.2, 4.4], "#f6c945"),
	pumpkin:
		line("M-8 2Q0 -6 9 3", "#5fae43", 3) +
		oval(0, 0, [7, 5.5], shadedRound("#f58b3c")) +
		area("M-1.5 -5h3l1 -4h-3Z", "#4f8a3a"),
};
