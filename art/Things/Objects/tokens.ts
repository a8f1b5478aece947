import {
	area,
	darker,
	dot,
	each,
	glyph,
	icon,
	lighter,
	line,
	linear,
	PALETTE,
	place,
	radial,
	shaded,
	shadedRound,
	text,
} from "../../Kit";

/** Draws the icon for power, about 100 units large, around 0,0: a red tablet with a flash of lightning. */
export function powerToken(): string {
	return (
		line("M0 -42V-52", PALETTE.gold, 5) +
		area("M-22 -42Q0 -52 22 -42L30 -30V30L18 44H-18L-30 30V-30Z", shaded(PALETTE.gold, 0.45)) +
		area("M-17 -35Q0 -42 17 -35L23 -27V27L14 37H-14L-23 27V-27Z", shaded("#d8443a", 0.4)) +
		area("M8 -28L-14 4H-2L-8 28L15 -6H3Z", linear("#fff6b0", "#ffb62e")) +
		line("M-22 -12V-26Q-20 -32 -12 -35", "#fff", 3.6, 0.6) +
		line("M-8 45v7M0 46v8M8 45v7", PALETTE.red, 3.6)
	);
}

/** Draws the icon of an ad card, about 100 units large, around 0,0: a purple ticket with a play symbol. */
export function adCard(): string {
	const paper = "M-48 -26H48V-9Q38 -8 38 0Q38 8 48 9V26H-48V9Q-38 8 -38 0Q-38 -8 -48 -9Z";
	const upright =
		area(paper, shaded("#a86cf0", 0.45)) +
		area("M-36 -18H36V18H-36Z", lighter("#a86cf0", 0.62)) +
		line("M20 -17V17", "#8a4fd0", 2.6, 0.7) +
		area("M-20 -14Q-20 -18 -16 -16L8 -2Q11 0 8 2L-16 16Q-20 18 -20 14Z", shaded("#8a4fd0", 0.3)) +
		dot(28, -8, 2.6, "#8a4fd0") +
		dot(28, 0, 2.6, "#8a4fd0") +
		dot(28, 8, 2.6, "#8a4fd0");
	return place(upright, { turn: -14 });
}

/** Draws the icon of the points for daily tasks, about 100 units large, around 0,0: a green coin with a tick. */
export function activityPoint(): string {
	return (
		dot(0, 0, 44, shaded(PALETTE.green, 0.55)) +
		dot(0, 0, 34, shaded(darker(PALETTE.green, 0.2), 0.2)) +
		dot(0, 1, 30, radial(lighter(PALETTE.green, 0.5), PALETTE.green)) +
		line("M-14 2L-3 13L17 -11", "#fff", 9) +
		line("M-32 -20Q-24 -33 -9 -36", "#fff", 5, 0.7)
	);
}

/**
 * Draws the icon of a double-gold item, about 100 units large, around 0,0. `time` is the text on the ribbon, such as
 * "10分".
 */
export function doubleGold(time: string): string {
	return (
		place(icon("coin", { size: 66, outline: 0 }), { x: -15, y: -14 }) +
		place(icon("coin", { size: 66, outline: 3 }), { x: 14, y: -2 }) +
		place(text("x2", { size: 34, strokeWidth: 9, stroke: "#b5301c", fill: "#fff3a0" }), { x: 24, y: -18 }) +
		area("M-46 20H46L38 32L46 44H-46L-38 32Z", shaded(PALETTE.red, 0.4)) +
		text(time, { y: 41, size: 25, strokeWidth: 6, stroke: "#8f2018" })
	);
}

/** Draws the icon of jade tokens, about 100 units large, around 0,0: a tablet of jade with a star. */
export function jadeToken(colour: string): string {
	return (
		line("M0 -36V-50", PALETTE.red, 5) +
		area(
			"M-18 -40Q0 -46 18 -40Q18 -30 30 -30V24Q30 42 0 45Q-30 42 -30 24V-30Q-18 -30 -18 -40Z",
			radial(lighter(colour, 0.7), darker(colour, 0.25), { x: 0.35 }),
		) +
		line("M-20 -20Q-12 -20 -11 -30H11Q12 -20 20 -20V20Q20 32 0 35Q-20 32 -20 20Z", darker(colour, 0.25), 3, 0.6) +
		area("M0 -18L7 -3L22 0L10 10L13 26L0 17L-13 26L-10 10L-22 0L-7 -3Z", lighter(colour, 0.85)) +
		line("M-24 -8V-22", "#fff", 4.5, 0.8)
	);
}

/** Draws a lucky bag with a golden cord, about 100 units large, around 0,0. */
export function luckyBag(colour: string): string {
	return (
		area("M-20 -26Q-34 -42 -20 -44Q-10 -38 0 -46Q10 -38 20 -44Q34 -42 20 -26Z", shaded(colour, 0.5)) +
		area(
			"M-18 -24H18Q46 0 42 26Q38 46 0 46Q-38 46 -42 26Q-46 0 -18 -24Z",
			radial(lighter(colour, 0.5), darker(colour, 0.3), { x: 0.35 }),
		) +
		line("M-20 -25Q0 -19 20 -25", PALETTE.gold, 7) +
		line("M16 -22q12 4 8 16M16 -22q18 -2 20 8", PALETTE.gold, 4) +
		dot(0, 12, 19, shadedRound("#fff2cf")) +
		text("福", { y: 22, size: 29, fill: darker(colour, 0.35) }) +
		line("M-34 12Q-33 -2 -22 -12", "#fff", 5, 0.5)
	);
}

/** Draws a pouch for worker fragments. Its middle is 0,0. `symbol` is a drawing that shows where the workers work. */
export function fragmentPack(colour: string, symbol: string): string {
	return (
		area("M-36 -30H36L32 -40Q20 -32 12 -42Q0 -32 -12 -42Q-20 -32 -32 -40Z", shaded(lighter(colour, 0.2), 0.4)) +
		area(
			"M-40 -30H40L44 34Q44 44 34 44H-34Q-44 44 -44 34Z",
			radial(lighter(colour, 0.45), darker(colour, 0.25), { x: 0.35 }),
		) +
		line("M-40 -28H40", PALETTE.gold, 6) +
		dot(0, 10, 27, shaded(PALETTE.gold, 0.4)) +
		dot(0, 10, 22, "#fff2cf") +
		place(symbol, { y: 10 }) +
		each([-34, 34], (x) => line(`M${x} -18V32`, lighter(colour, 0.6), 2.6, 0.6))
	);
}

/** Symbols on the fragment packs. The first eight symbols are for the stores, the last symbol is for all caves. */
export const PACK_SYMBOLS: readonly (() => string)[] = [
	() => icon("beer-mug", { size: 38, outline: 2 }),
	() => icon("crystal-ball", { size: 38, outline: 2 }),
	() => icon("hammer-and-pick", { size: 38, outline: 2 }),
	() => icon("shopping-bags", { size: 38, outline: 2 }),
	() => glyph("horseshoe", { size: 38, outline: 2, colour: "#9fb0cc" }),
	() => icon("herb", { size: 38, outline: 2 }),
	() => icon("shield", { size: 38, outline: 2 }),
	() => icon("amphora", { size: 38, outline: 2 }),
	() => icon("dragon-face", { size: 38, outline: 2 }),
];

export function star(): string {
	return (
		area(
			"M0 -46Q5 -46 9 -36L16 -17L37 -15Q48 -14 44 -7Q42 -3 36 2L22 14L28 36Q31 47 23 46Q19 45 13 41L0 32L-13 41Q-19 45 -23 46Q-31 47 -28 36L-22 14L-36 2Q-42 -3 -44 -7Q-48 -14 -37 -15L-16 -17L-9 -36Q-5 -46 0 -46Z",
			radial("#fff3a0", "#f5a01f", { x: 0.4 }),
		) +
		area("M0 -30L9 -10L30 -8L14 6L19 28L0 17L-19 28L-14 6L-30 -8L-9 -10Z", "#fff6b8", 0.5) +
		line("M-30 -9L-14 -11L-7 -27", "#fff", 4.5, 0.85)
	);
}
