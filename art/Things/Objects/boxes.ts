/*
 * Draws chests, closed or open, from shared parts: a body, an emblem and, for a full open chest, a
 * heap of treasure. Both exported functions build their own lid and pass the same box description
 * to the body. The parts share one coordinate system in which y is negative upwards from the lower
 * edge, so a change to the body's height affects the lids, bands and emblems as well.
 */
import {
	area,
	darker,
	dot,
	each,
	INK,
	icon,
	lighter,
	line,
	linear,
	PALETTE,
	place,
	shaded,
	shadedRound,
} from "../../Kit";

/** Symbol on the front of a chest. */
export type Emblem = "lock" | "ribbon" | "film" | "gem" | "star";

export interface Box {
	colour: string;
	emblem: Emblem;
	/**
	 * Adds golden fittings to the two lower corners. Leaving it out means no fittings.
	 */
	hasGoldCorners?: boolean;
}

/** Draws a closed chest. 0,0 is near the middle of its lower edge. */
export function closedBox({ colour, emblem, hasGoldCorners }: Box): string {
	const lid =
		area("M-42 -40Q-42 -72 -18 -72H18Q42 -72 42 -40Z", linear(lighter(colour, 0.45), colour)) +
		line("M-26 -67V-41M26 -67V-41", PALETTE.gold, 9) +
		line("M-34 -52Q-32 -64 -20 -66", "#fff", 5, 0.6);
	// Lid and body meet at y -40. The golden band hides that seam and must come after both, and
	// the emblem lies over the band.
	return (
		chestBody({ colour, emblem, hasGoldCorners }) +
		lid +
		line("M-40 -40H40", PALETTE.gold, 8) +
		place(EMBLEMS[emblem](), { y: -36 })
	);
}

/** Draws an open chest, full of gold or empty. 0,0 is near the middle of its lower edge. */
export function openBox({ colour, emblem, hasGoldCorners }: Box, isEmpty: boolean): string {
	const lid =
		area(
			"M-42 -46L-47 -82Q-46 -96 -34 -96H34Q46 -96 47 -82L42 -46Z",
			linear(lighter(colour, 0.3), darker(colour, 0.1)),
		) +
		area("M-36 -46L-40 -78Q-39 -87 -30 -87H30Q39 -87 40 -78L36 -46Z", darker(colour, 0.45)) +
		line("M-27 -94L-25 -48M27 -94L25 -48", PALETTE.gold, 7);
	const inside = area("M-41 -50H41L38 -34H-38Z", darker(colour, 0.6));
	// The emblem is lower and smaller than on a closed chest, so that it stays on the body. The
	// lock plate reaches from -11 to 17, which becomes about -31 to -8 here, below the band at
	// -36.
	const front =
		chestBody({ colour, emblem, hasGoldCorners }) +
		line("M-40 -36H40", PALETTE.gold, 8) +
		place(EMBLEMS[emblem](), { y: -22, scale: 0.85 });
	// The order runs from back to front. The body starts at y -40 and hides the lower edge of the
	// dark inside and of the nearest coins, which makes the treasure look as if it lies in the
	// chest.
	return lid + inside + (isEmpty ? "" : goldAndGems()) + front;
}

function chestBody({ colour, hasGoldCorners }: Box): string {
	const corners = area("M-42 -14L-42 0Q-42 4 -36 4H-22ZM42 -14L42 0Q42 4 36 4H22Z", shaded(PALETTE.gold, 0.4));
	return (
		area("M-42 -40H42V-3Q42 4 35 4H-35Q-42 4 -42 -3Z", linear(colour, darker(colour, 0.35))) +
		line("M-38 -20H38", darker(colour, 0.45), 2.4, 0.45) +
		area("M-30.5 -38h9V4h-9ZM21.5 -38h9V4h-9Z", PALETTE.gold) +
		(hasGoldCorners ? corners : "")
	);
}

function goldAndGems(): string {
	// The last three coins are the front row. They come after the five at the back so that they
	// overlap them.
	const coins = [
		[-28, -52],
		[-13, -57],
		[4, -60],
		[20, -56],
		[31, -50],
		[-20, -46],
		[-3, -49],
		[13, -47],
	];
	return (
		each(coins, ([x, y]) => dot(x, y, 10, shaded(PALETTE.gold, 0.5)) + dot(x, y, 6, "#ffe98a")) +
		place(icon("gem-stone", { size: 26, outline: 0 }), { x: -20, y: -64, turn: -14 }) +
		dot(24, -64, 7, shadedRound("#f2564a")) +
		area("M2 -82Q3 -73 12 -72Q3 -71 2 -62Q1 -71 -8 -72Q1 -73 2 -82Z", "#fffbe0")
	);
}

/**
 * Each emblem is drawn around 0,0, because the chests move and scale it. The functions run when a
 * chest is drawn, so this table may stand below the code that uses it.
 */
const EMBLEMS: Record<Emblem, () => string> = {
	lock: () => plate() + dot(0, 1, 4.2, INK) + area("M-2 2H2L4 11H-4Z", INK),
	ribbon: () =>
		area("M0 0Q-22 -16 -22 0Q-22 14 0 2ZM0 0Q22 -16 22 0Q22 14 0 2Z", shaded(PALETTE.red, 0.45)) +
		area("M-4 2L-12 20L-4 17L0 5L4 17L12 20L4 2Z", shaded(darker(PALETTE.red, 0.1))) +
		dot(0, 0, 5.5, shadedRound(PALETTE.red)),
	film: () =>
		dot(0, 1, 14, shaded("#ffffff", 0.2)) + area("M-5 -7Q-5 -9 -3 -8L9 0Q10 1 9 2L-3 10Q-5 11 -5 9Z", "#8a4fd0"),
	gem: () => dot(0, 2, 15, shaded(PALETTE.gold, 0.5)) + icon("gem-stone", { y: 2, size: 26, outline: 0 }),
	star: () =>
		dot(0, 1, 14, shaded(PALETTE.white, 0.2)) +
		area("M0 -10L3.4 -2.5L11 -1.8L5.4 3.6L7 11.5L0 7.5L-7 11.5L-5.4 3.6L-11 -1.8L-3.4 -2.5Z", PALETTE.orange),
};

function plate(): string {
	// One path serves for both the fill and the outline, so the two can't drift apart.
	const path = "M-8 -11H8Q11 -11 11 -8V9Q11 15 0 17Q-11 15 -11 9V-8Q-11 -11 -8 -11Z";
	return area(path, linear("#fff0a0", "#f5a623")) + line(path, INK, 2.4);
}
