/*
 * Builds hats as strings of SVG, ready to be joined into the drawing of a person. `HATS` maps a
 * name to a function that returns the parts of that hat, and `Hat` is derived from the names, so
 * the table is the single source for both. Pieces that are joined later with `+` are painted over
 * earlier ones, so their order decides what covers what. Hats without a parameter have fixed
 * colours and ignore the colour that a caller passes. `blossom` is shared by two of the hats.
 */
import { area, darker, dot, each, lighter, line, oval, PALETTE, place, shaded, shadedRound } from "../Kit";

/**
 * Result of a function in `HATS`. y grows downward, so "above" means smaller numbers: with -78,
 * hair at -90 is hidden and hair at -70 stays. Hats that leave the top of the head open leave this
 * value out.
 */
export interface HatParts {
	drawing: string;
	/** Parts that are drawn behind the body. */
	back?: string;
	/** y position above which the hat hides the hair. Undefined if the hat hides no hair. */
	hidesHairAbove?: number;
}

/** Hats for a head with its middle at 0,-66 and a radius of about 25. */
export const HATS = {
	// The hair is cut at -78, inside the straw: the middle of the brim's lower edge is at (-75 -
	// 64) / 2 = -69.5, so the brim covers the cut. Move both together.
	straw: (): HatParts => ({
		hidesHairAbove: -78,
		drawing:
			area("M41 -75Q20 -92 0 -114Q-20 -92 -41 -75Q0 -64 41 -75Z", shaded("#e9bd62", 0.35)) +
			line("M27 -77L0 -112L-27 -77M11 -73L0 -112L-11 -73", "#b98536", 1.6, 0.7) +
			line("M21 -88q-21 8 -42 0", PALETTE.red, 3.5),
	}),
	/** Straw hat that hangs on the person's back. */
	strawBehind: (): HatParts => ({
		back: dot(13, -44, 25, shaded("#e9bd62", 0.35)) + dot(13, -44, 15, shaded("#f3cf7c")) + dot(13, -44, 4, "#c08c3c"),
		drawing: "",
	}),
	// The upper part comes first, so that the cap covers its lower edge. The edge is at -101 and
	// the cap reaches up to -106. The round stone keeps its own colour.
	scholar: (colour: string): HatParts => ({
		hidesHairAbove: -77,
		drawing:
			area("M-14 -101h28l2 -13Q0 -119 -16 -114Z", shaded(darker(colour, 0.2))) +
			area("M26 -74Q27 -106 0 -106Q-27 -106 -26 -74Q0 -85 26 -74Z", shaded(colour, 0.25)) +
			dot(-4, -90, 5, shadedRound("#8be0c0")),
	}),
	// The loose ends come first, so the band covers the place where they start. They reach out to
	// x 43, which is why `drawPortrait` moves people with this hat 5 units to the left.
	band: (colour: string): HatParts => ({
		drawing:
			area("M24 -74l17 -5 -4 8 6 7 -19 -3Z", shaded(darker(colour, 0.1))) +
			area("M26 -77Q0 -89 -26 -77L-26 -69Q0 -81 26 -69Z", shaded(colour)),
	}),
	// Takes no colour, which `satisfies` permits because a function may have fewer parameters than
	// its type. The sect that wears this crown by default therefore needs no `hatColour`.
	crown: (): HatParts => ({
		drawing:
			area("M15 -91L19 -110L8 -101L0 -115L-8 -101L-19 -110L-15 -91Q0 -96 15 -91Z", shaded(PALETTE.gold, 0.4)) +
			dot(0, -99, 3.6, PALETTE.red),
	}),
	/** Lady's crown with beads on both sides. */
	phoenix: (): HatParts => ({
		drawing:
			line("M-27 -80v12M27 -80v12", PALETTE.gold, 2) +
			dot(-27, -66, 3, PALETTE.red) +
			dot(27, -66, 3, PALETTE.red) +
			area(
				"M-29 -80Q-36 -92 -27 -99Q-20 -94 -15 -100Q-8 -98 0 -113Q8 -98 15 -100Q20 -94 27 -99Q36 -92 29 -80Q0 -94 -29 -80Z",
				shaded(PALETTE.gold, 0.4),
			) +
			dot(0, -98, 4, shadedRound(PALETTE.red)) +
			dot(-14, -93, 2.6, shadedRound(PALETTE.teal)) +
			dot(14, -93, 2.6, shadedRound(PALETTE.teal)),
	}),
	// Sits 17 units left of the head's middle and 22 above it, and leaves the hair as it is.
	flower: (colour: string): HatParts => ({ drawing: blossom(colour, { x: -17, y: -88 }) }),
	// The outline runs over the head and back along the inner edge of the opening, so the face
	// stays free. The pale line follows that inner edge.
	hood: (colour: string): HatParts => ({
		hidesHairAbove: -79,
		drawing:
			area("M31 -46Q40 -104 0 -105Q-38 -102 -30 -50Q-26 -60 -24 -73Q-2 -92 21 -74Q24 -58 31 -46Z", shaded(colour)) +
			line("M-24 -72Q-2 -91 21 -73", lighter(colour, 0.4), 2.4, 0.6),
	}),
	// `colour` tints just the plume, while the metal and the gold rim are fixed. The plume comes
	// first, because its lower end at about -102 has to disappear under the shell, which reaches
	// up to -105.
	helmet: (colour: string): HatParts => ({
		hidesHairAbove: -80,
		drawing:
			area("M5 -103Q0 -122 18 -120Q26 -115 30 -105Q14 -111 8 -102Z", shaded(colour)) +
			area("M28 -70Q29 -105 0 -105Q-29 -105 -28 -70Q-14 -81 0 -81Q14 -81 28 -70Z", shaded("#aeb6cf", 0.45)) +
			line("M27 -74Q0 -88 -27 -74", PALETTE.gold, 4),
	}),
	/** Cloth that is tied over the hair. */
	cloth: (colour: string): HatParts => ({
		hidesHairAbove: -82,
		drawing:
			area("M-11 -100Q-12 -116 2 -113Q14 -116 11 -100Z", shaded(darker(colour, 0.12))) +
			area("M26 -74Q28 -103 0 -103Q-28 -103 -26 -74Q0 -87 26 -74Z", shaded(colour)) +
			line("M-10 -101q10 4 20 0", lighter(colour, 0.6), 3),
	}),
	/** Official's hat with a wing on each side. */
	official: (colour: string): HatParts => ({
		hidesHairAbove: -78,
		drawing:
			oval(-36, -84, [14, 5.5], shaded(darker(colour, 0.1))) +
			oval(36, -84, [14, 5.5], shaded(darker(colour, 0.1))) +
			area("M-15 -98Q-14 -115 2 -114Q16 -113 15 -98Z", shaded(darker(colour, 0.12))) +
			area("M26 -75Q27 -102 0 -102Q-27 -102 -26 -75Q0 -86 26 -75Z", shaded(colour)) +
			line("M-25 -77Q0 -87 25 -77", PALETTE.gold, 3.4) +
			dot(-3, -91, 4.2, shadedRound("#8be0c0")),
	}),
	/** Crown for the highest title: a flat board with strings of beads. */
	beads: (colour: string): HatParts => ({
		hidesHairAbove: -80,
		drawing:
			area("M24 -78Q25 -101 0 -101Q-25 -101 -24 -78Q0 -88 24 -78Z", shaded(colour)) +
			area("M-36 -102L30 -106L36 -99L-30 -94Z", shaded(PALETTE.gold, 0.45)) +
			each(
				[-31, -23, -15, -7],
				(x) => line(`M${x} -95v15`, PALETTE.gold, 1.4) + dot(x, -88, 2.4, PALETTE.red) + dot(x, -80, 2.4, PALETTE.teal),
			) +
			line("M24 -80Q0 -89 -24 -80", PALETTE.gold, 3.4),
	}),
	/** Small round cap with a knob. */
	cap: (colour: string): HatParts => ({
		hidesHairAbove: -84,
		drawing:
			dot(0, -107, 4.5, shadedRound(PALETTE.red)) +
			area("M24 -82Q25 -105 0 -105Q-25 -105 -24 -82Q0 -90 24 -82Z", shaded(colour)) +
			line("M24 -82Q0 -91 -24 -82", darker(colour, 0.35), 4),
	}),
	/** Headscarf with dots. */
	scarf: (colour: string): HatParts => ({
		hidesHairAbove: -80,
		drawing:
			area("M22 -76l15 4 -7 5 2 9 -13 -9Z", shaded(darker(colour, 0.12))) +
			area("M27 -70Q31 -102 0 -102Q-31 -102 -27 -72Q0 -92 27 -70Z", shaded(colour)) +
			each(
				[
					[-14, -89],
					[1, -95],
					[15, -87],
				],
				([x, y]) => dot(x, y, 2.4, lighter(colour, 0.75)),
			),
	}),
	/** Gold hairpin with hanging beads. */
	hairpin: (): HatParts => ({
		drawing:
			line("M-24 -87l10 -8", PALETTE.gold, 3.5) +
			blossom("#ffd34a", { x: -19, y: -90, scale: 0.7 }) +
			line("M-22 -84v6M-18 -83v9", PALETTE.gold, 1.6) +
			dot(-22, -76, 2.2, PALETTE.red) +
			dot(-18, -72, 2.2, PALETTE.red),
	}),
} satisfies Record<string, (colour: string) => HatParts>;

/**
 * `satisfies` keeps the exact names of `HATS`, so this is a union of them and not plain `string`.
 * Renaming a hat makes the compiler report lists such as those of the workers and the player's
 * titles.
 */
export type Hat = keyof typeof HATS;

/**
 * Draws a flower around 0,0 and then moves it to `at`, which also scales the petals and the middle
 * together.
 */
function blossom(colour: string, at: { x: number; y: number; scale?: number }): string {
	// One petal, 6 units from the middle, is turned in steps of 360 / 5 = 72 degrees. Neighbours
	// are about 7 units apart with a radius of 5.3, so they overlap without gaps.
	const petals = each([0, 72, 144, 216, 288], (turn) => place(dot(6, 0, 5.3, shaded(colour)), { turn }));
	return place(petals + dot(0, 0, 3.8, "#fff0a0"), at);
}
