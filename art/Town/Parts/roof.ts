import { area, clipped, darker, dot, lighter, line, linear, PALETTE, shadedRound, times } from "../../Kit";

interface RoofPlan {
	/** x position of the middle. */
	x?: number;
	/** y position of the ridge, which is the upper edge of the roof. y grows downwards. */
	y: number;
	/** Length of the ridge. */
	ridge: number;
	/** Distance between the two lower corners. */
	width: number;
	height: number;
	colour: string;
	/** Number of tile rows. Each row runs from the ridge down to the lower edge. */
	rows?: number;
	/** True if there is a golden knob on the middle of the ridge. */
	knob?: boolean;
}

type Roof = Required<RoofPlan>;

/** Draws a curved roof with rows of round tiles. The lower corners and the ends of the ridge bend upwards. */
export function roof(plan: RoofPlan): string {
	const full = { x: 0, rows: 9, knob: true, ...plan };
	return body(full) + eaves(full) + ridgeBeam(full) + (full.knob ? knob(full) : "");
}

function body(roof: Roof): string {
	const { colour } = roof;
	const outline = silhouette(roof);
	const paint = linear(lighter(colour, 0.35), darker(colour, 0.22), { middle: colour });
	return area(outline, paint) + clipped(rowsOfTiles(roof) + sunnySide(roof), area(outline, "#fff"));
}

function silhouette({ x, y, ridge, width, height }: Roof): string {
	const [left, right] = [x - width / 2, x + width / 2];
	const [ridgeLeft, ridgeRight] = [x - ridge / 2, x + ridge / 2];
	const eave = y + height;
	const tip = eave - height * 0.34;
	return `M${ridgeLeft} ${y}L${ridgeRight} ${y}
		C${ridgeRight + 5} ${y + height * 0.5} ${right - width * 0.17} ${eave - height * 0.1} ${right} ${tip}
		Q${right + 3} ${eave - height * 0.06} ${right - width * 0.08} ${eave}
		Q${x} ${eave + height * 0.16} ${left + width * 0.08} ${eave}
		Q${left - 3} ${eave - height * 0.06} ${left} ${tip}
		C${left + width * 0.17} ${eave - height * 0.1} ${ridgeLeft - 5} ${y + height * 0.5} ${ridgeLeft} ${y}Z`;
}

/** Returns a point on the lower edge of the roof. `share` is 0 at the left end and 1 at the right end. */
function eaveAt({ x, y, width, height }: Roof, share: number): [x: number, y: number] {
	return [x + width * (0.9 * share - 0.45), y + height + 0.32 * share * (1 - share) * height];
}

function rowsOfTiles(roof: Roof): string {
	const { x, y, ridge, height, rows, colour } = roof;
	return times(rows + 1, (row) => {
		const top = x + ridge * (row / rows - 0.5);
		const [foot, eave] = eaveAt(roof, row / rows);
		const bend = top + (foot - top) * 0.25;
		const groove = (shift: number) =>
			`M${top + shift} ${y}Q${bend + shift} ${y + height * 0.6} ${foot + shift} ${eave + 2}`;
		return line(groove(0), darker(colour, 0.42), 2.6, 0.55) + line(groove(3.2), lighter(colour, 0.65), 2, 0.5);
	});
}

function sunnySide({ x, y, ridge, width, height }: Roof): string {
	const [left, right] = [x - ridge / 2 - 20, x - ridge * 0.05 - 20];
	const eave = y + height + 20;
	return area(`M${left} ${y - 4}H${right}L${x - width * 0.18} ${eave}H${x - width / 2 - 10}Z`, "#fff7d0", 0.16);
}

/** Draws the round ends of the tiles along the lower edge. */
function eaves(roof: Roof): string {
	const { rows, width, colour } = roof;
	const radius = (width * 0.36) / rows;
	return times(rows, (tile) => {
		const share = (tile + 0.5) / rows;
		const [x, eave] = eaveAt(roof, share);
		const y = eave - (Math.abs(share - 0.5) > 0.44 ? 5 : 2);
		return (
			dot(x, y, radius + 0.8, darker(colour, 0.5)) +
			dot(x, y, radius - 0.8, lighter(colour, 0.4)) +
			dot(x, y, radius * 0.4, darker(colour, 0.15))
		);
	});
}

function ridgeBeam({ x, y, ridge, colour }: Roof): string {
	const [left, right] = [x - ridge / 2, x + ridge / 2];
	const beam = (drop: number) =>
		`M${left - 9} ${y - 10 + drop}Q${left - 2} ${y + 2 + drop} ${left + 12} ${y - 2 + drop}
		H${right - 12}Q${right + 2} ${y + 2 + drop} ${right + 9} ${y - 10 + drop}`;
	return line(beam(1), darker(colour, 0.55), 11) + line(beam(-0.5), lighter(colour, 0.25), 5.5);
}

function knob({ x, y }: Roof): string {
	const rim = darker(PALETTE.gold, 0.6);
	const gold = shadedRound(PALETTE.gold);
	return dot(x, y - 18, 4.8, rim) + dot(x, y - 18, 3.4, gold) + dot(x, y - 9, 7.3, rim) + dot(x, y - 9, 5.9, gold);
}
