import { area, each, outlined, place } from "../Kit";

const PLACES = [
	{ x: -24, y: -23, scale: 1 },
	{ x: 25, y: 20, scale: 0.75 },
	{ x: 24, y: -25, scale: 0.65 },
];

/** Draws up to three small stars at the corners of an item's picture. 0,0 is the middle of the picture. */
export function sparkles(count: number): string {
	const star = area("M0 -10Q1.5 -1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5 -10 0Q-1.5 -1.5 0 -10Z", "#fffbe0");
	return count
		? outlined(
				each(PLACES.slice(0, count), (spot) => place(star, spot)),
				1,
				"#d98a2b",
			)
		: "";
}
