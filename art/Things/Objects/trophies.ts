/*
 * Returns SVG markup for small trophies, as strings joined in painting order, so a later shape
 * covers an earlier one. The shapes lie around 0,0 and span about 100 units, the size
 * `itemDrawing` expects before it scales by 64 / 112. Four of the functions derive their lighter
 * and darker tones from a base colour, so `SPOILS` wraps them in arrow functions; `peacockFeather`
 * takes no colour and is passed as it is.
 */
import { area, darker, dot, each, lighter, line, linear, oval, PALETTE, place, shaded } from "../../Kit";

/**
 * The arm comes first so that the claw covers its upper end. The cream area reuses the points of
 * the claw's notch, from 6,-50 over 12,-18 to 36,-38: change both paths together.
 */
export function crabClaw(colour: string): string {
	return (
		line("M-30 42Q-6 40 2 16", shaded(darker(colour, 0.12)), 15) +
		line("M-22 34l6 9M-8 30l7 7", lighter(colour, 0.5), 3, 0.6) +
		area("M-20 6Q-34 -36 6 -50Q2 -30 12 -18Q20 -30 36 -38Q46 -2 18 16Q-8 24 -20 6Z", shaded(colour, 0.5)) +
		area("M6 -50Q2 -30 12 -18Q20 -30 36 -38Q30 -20 14 -8Q0 -20 6 -50Z", "#fff3dc", 0.65) +
		line("M-13 -2Q-18 -20 -4 -34", "#fff", 5, 0.6) +
		dot(4, 4, 4, lighter(colour, 0.7)) +
		dot(15, 4, 3, lighter(colour, 0.7))
	);
}

/** Draws three crystals on a rock, about 100 units large, around 0,0. */
export function crystals(colour: string): string {
	// The foot is at y 0 and the tip at y -54, so turning and scaling keep the foot in place. The
	// middle crystal reaches 18 - 54 * 1.15, about y -44.
	const crystal =
		area("M-10 0V-40L0 -54L10 -40V0Z", linear(lighter(colour, 0.7), colour)) +
		area("M0 -54L10 -40V0H2V-36Z", darker(colour, 0.25), 0.5) +
		line("M-6 -36V-10", "#fff", 3, 0.7);
	// The upright crystal is placed last of the three, to stand in front. The rock follows and
	// hides all three feet.
	return (
		place(crystal, { x: -14, y: 22, turn: -26, scale: 0.9 }) +
		place(crystal, { x: 17, y: 22, turn: 28, scale: 0.8 }) +
		place(crystal, { y: 18, scale: 1.15 }) +
		area("M-42 36L-30 16L-10 22L8 14L30 20L42 36L30 44H-30Z", shaded("#a298ae", 0.45)) +
		line("M-26 24l6 8M14 22l6 9", "#fff", 2.6, 0.4)
	);
}

/**
 * The four bones fan out from the left and end just inside the points of the wing's edge, so a
 * moved point needs its bone moved too.
 */
export function batWing(colour: string): string {
	return (
		area(
			"M-44 -18Q-20 -50 44 -40Q34 -24 42 2Q26 -6 18 20Q6 4 -6 30Q-14 12 -30 22Q-28 0 -44 -18Z",
			shaded(colour, 0.5),
		) +
		line("M-40 -17Q-16 -42 40 -38M-38 -14L38 -2M-38 -12L17 16M-38 -10L-6 25", darker(colour, 0.35), 4.4, 0.75) +
		line("M-26 -27Q-8 -37 14 -38", "#fff", 3.6, 0.5) +
		area("M-50 -28L-36 -26L-38 -10L-48 -12Z", "#f7ead0") +
		area("M38 -44l12 -7l-3 15Z", "#f7ead0")
	);
}

export function feather(colour: string): string {
	const upright =
		area(
			"M0 44Q-26 18 -20 -14Q-14 -40 4 -52Q22 -34 22 -8Q20 20 0 44Z",
			linear(lighter(colour, 0.5), darker(colour, 0.12)),
		) +
		area("M-20 -4l12 6l-12 3ZM22 -2l-12 8l11 2ZM-15 18l10 2l-7 6Z", "#fbe9c6") +
		line("M3 -36Q-2 0 0 52", lighter(colour, 0.75), 3.6) +
		line("M-1 6L-12 -6M0 -10L-10 -22M0 10L11 -4M2 -8L12 -22", lighter(colour, 0.6), 2.4, 0.7);
	// The parts are drawn along a vertical axis and tilted together. From y -52 to the quill's end
	// at 52 they span 104 units, which 0.96 brings to about 100.
	return place(upright, { turn: 32, scale: 0.96 });
}

/** Draws the end of a peacock's feather, about 100 units large, around 0,0. */
export function peacockFeather(): string {
	// Each y gives a pair of barbs that rise from the shaft: 20 starts at 0,42 and ends at -15,30
	// and 15,30.
	const barbs = each([-40, -20, 0, 20], (y) => line(`M0 ${y + 22}l-15 -12M0 ${y + 22}l15 -12`, PALETTE.teal, 4.5));
	const upright =
		barbs +
		line("M0 -20V54", "#c9964a", 3.6) +
		area("M0 -54Q30 -38 24 -12Q18 8 0 10Q-18 8 -24 -12Q-30 -38 0 -54Z", shaded(PALETTE.green, 0.45)) +
		oval(0, -18, [16, 20], PALETTE.gold) +
		oval(0, -15, [11, 14], "#36a7d8") +
		oval(0, -12, [6.5, 8.5], "#3c3f98") +
		line("M-15 -32Q-10 -42 -2 -45", "#fff", 3.6, 0.6);
	return place(upright, { turn: 28, scale: 0.95 });
}
