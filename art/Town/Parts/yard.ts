/*
 * Draws loose things that stand around a building. Each function draws at a fixed size with the
 * foot at y = 0, so negative y values are above the ground, and then hands the result to `place`
 * with the caller's position and scale. No outline is added here; `building` puts one around all
 * the parts it receives.
 */
import { area, darker, dot, INK, lighter, line, linear, oval, PALETTE, place, shaded, times } from "../../Kit";

/** Position and scale of a thing at a building. `x`, `y` is the middle of the thing's lower edge. */
interface Spot {
	x?: number;
	y?: number;
	scale?: number;
}

export function barrel(spot: Spot): string {
	// The gradient runs sideways, from light to dark, which makes the barrel look round.
	const staves = linear(lighter(PALETTE.wood, 0.2), darker(PALETTE.wood, 0.4), { x: 1, y: 0 });
	const belly = area("M-11 -24Q-15 -12 -11 0H11Q15 -12 11 -24Z", staves);
	const hoops = line("M-12 -18h24M-12 -6h24", PALETTE.black, 2.6, 0.7);
	return place(belly + hoops + oval(0, -24, [11, 3.5], lighter(PALETTE.wood, 0.4)), spot);
}

export function crate(spot: Spot): string {
	const boards = `<rect x="-13" y="-22" width="26" height="22" rx="2.5" fill="${shaded(PALETTE.wood)}"/>`;
	return place(boards + line("M-11 -3L11 -18M-12 -18h24M-12 -4h24", darker(PALETTE.wood, 0.4), 2.2), spot);
}

/** Draws a full sack. If `filling` is given, goods of this colour are visible at the top. */
export function sack({
	filling = "",
	colour = "#d9b98a",
	...spot
}: Spot & { filling?: string; colour?: string }): string {
	// The heap is painted before the cloth, which hides its lower part. In the middle it shows
	// from -27 down to about -18.5, where the upper edge of the cloth sags.
	const heap = filling && oval(0, -21, [10, 6], shaded(filling));
	const cloth = area("M-13 0Q-18 -14 -11 -21Q0 -16 11 -21Q18 -14 13 0Q0 3 -13 0Z", shaded(colour));
	return place(heap + cloth + line("M-11 -21Q0 -16 11 -21", lighter(colour, 0.5), 2.4), spot);
}

export function hayBale(spot: Spot): string {
	// Five straws start at x = -15, -8, -1, 6 and 13, and all lean 3 units to the right.
	const straws = times(5, (straw) => `M${-15 + straw * 7} -4l3 -11`);
	const bale = `<rect x="-19" y="-20" width="38" height="20" rx="5" fill="${shaded("#f0c452")}"/>`;
	return place(bale + line(straws, "#c8912c", 1.6) + line("M-9 -19v18M9 -19v18", PALETTE.red, 2.4), spot);
}

export function anvil(spot: Spot): string {
	const block = area("M-15 0L-8 -13H9L16 0Z", shaded("#7c7f9c"));
	// The lower edge at -12 overlaps the block, which starts at -13, so no gap appears between
	// them.
	const face = area("M-28 -27Q-14 -29 22 -29V-19Q12 -19 10 -12H-9Q-12 -21 -28 -27Z", shaded("#a3a9c6", 0.4));
	return place(block + face + line("M-12 -26.500H18", "#eef2ff", 2.4, 0.8), spot);
}

/** Draws a round pot with a bubbling liquid. */
export function cauldron({
	colour = PALETTE.teal,
	brew = "#c9f7a0",
	...spot
}: Spot & { colour?: string; brew?: string }) {
	// Each `t` mirrors the control point of the curve before it, so the left and right halves stay
	// symmetric.
	const pot = area("M-20 -8q-4 -24 20 -24t20 24q-4 8 -20 8t-20 -8Z", shaded(colour));
	const bubbles = dot(-5, -37, 4, lighter(brew, 0.4)) + dot(5, -43, 3, lighter(brew, 0.4));
	return place(pot + oval(0, -31, [15, 5], brew) + bubbles, spot);
}

export function chimney({ height = 60, ...spot }: Spot & { height?: number }): string {
	const shaft = `<rect x="-12" y="${-height}" width="24" height="${height}" rx="3" fill="${shaded(PALETTE.stone)}"/>`;
	const cap = `<rect x="-16" y="${-height - 4}" width="32" height="10" rx="3" fill="${darker(PALETTE.stone, 0.3)}"/>`;
	// The joints are measured from the top. With a height of 60 they lie at -40 and -26; with a
	// height below 34 the lower one would fall below the foot.
	const joints = line(`M-10 ${20 - height}h20M-10 ${34 - height}h20M0 ${22 - height}v10`, INK, 1.4, 0.35);
	return place(shaft + joints + cap, spot);
}
