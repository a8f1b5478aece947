/*
 * Draws a round stone for each of the five elements by combining a colour with a white symbol. The
 * table holds the data, and the exported list turns each entry into a drawing function in the same
 * order, so an index means the same element in both.
 */
import { area, darker, dot, lighter, line, radial, shaded } from "../../Kit";

/** Colours and symbols of the five elements, in this order: metal, wood, water, fire, earth. */
const SYMBOLS: readonly { colour: string; symbol: () => string }[] = [
	{
		colour: "#f0b83a",
		symbol: () =>
			area("M-26 -4Q-13 4 0 4Q13 4 26 -4Q23 18 13 20H-13Q-23 18 -26 -4Z", "#fff") +
			area("M-13 1Q-12 -16 0 -16Q12 -16 13 1Q0 6 -13 1Z", "#fff6d0"),
	},
	{
		colour: "#58b45c",
		symbol: () =>
			area("M-20 22Q-28 -14 22 -24Q26 20 -8 20L-20 28Z", "#fff") +
			line("M-16 20Q-4 2 12 -12", darker("#58b45c", 0.1), 4),
	},
	{
		colour: "#4a9bea",
		// The accent repeats the stone's colour, so it looks like a gap in the white drop. Change
		// both together.
		symbol: () =>
			area("M0 -28Q22 -2 20 10Q17 26 0 26Q-17 26 -20 10Q-22 -2 0 -28Z", "#fff") +
			line("M-10 9Q-8 17 0 18", "#4a9bea", 4),
	},
	{
		colour: "#ee5a43",
		symbol: () =>
			area("M2 -30Q4 -14 16 -6Q24 8 16 20Q8 28 0 28Q-20 27 -20 8Q-18 -4 -10 -10Q-8 -2 -2 -2Q-6 -18 2 -30Z", "#fff") +
			area("M0 6Q10 14 5 22Q0 26 -6 22Q-10 14 0 6Z", "#ff9a5a"),
	},
	{
		colour: "#b07a48",
		symbol: () =>
			area("M-30 20L-10 -18L0 -4L9 -22L30 20Q0 26 -30 20Z", "#fff") +
			line("M-10 -17L-15 2M9 -20L14 2", "#b07a48", 3.6, 0.6),
	},
];

export const ELEMENT_STONES = SYMBOLS.map(({ colour, symbol }) => () => {
	// The inner disc is 9 units smaller in radius, which leaves a rim. The shine is added last and
	// lies over everything.
	const stone = dot(0, 0, 46, shaded(colour, 0.55)) + dot(0, 0, 37, radial(lighter(colour, 0.25), darker(colour, 0.2)));
	return stone + symbol() + line("M-33 -18Q-26 -31 -12 -35", "#fff", 4.5, 0.7);
});
