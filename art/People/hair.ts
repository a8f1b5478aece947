/*
 * Turns a hair colour into SVG for a named hairstyle. Each style returns a front layer and, if
 * hair hangs or stands behind the head, a back layer. The styles share the coordinates of the
 * head, so any of them fits the same face, and most add the band of light from `shine`.
 */
import { area, darker, dot, each, lighter, line, PALETTE, shaded, shadedRound } from "../Kit";

/** Hair of a person. `back` is drawn behind the body, and `front` over the head. */
export interface HairParts {
	/**
	 * Left out by styles that lie wholly on the head. This layer goes behind the far arm, legs and
	 * robe, so long hair falls down the back.
	 */
	back?: string;
	/**
	 * Drawn after the face, so the lower edge of this shape is the hairline. A hat may cut away
	 * its upper part.
	 */
	front: string;
}

/** Hairstyles for a head with its middle at 0,-66 and a radius of about 25. */
export const HAIR = {
	// The knot is drawn before the cap of hair. It reaches down to -94 and the cap up to -97, so
	// the cap hides the seam.
	topknot: (colour: string): HairParts => ({
		front:
			dot(0, -102, 8, shadedRound(colour)) +
			area("M25 -68Q28 -97 0 -97Q-28 -97 -25 -70Q-20 -84 -6 -84Q4 -76 18 -78Q22 -76 25 -68Z", shaded(colour)) +
			shine(colour) +
			line("M-4 -96h8", PALETTE.gold, 4.5),
	}),
	// The tail hangs on the right, since the face looks to the left.
	tail: (colour: string): HairParts => ({
		back: area("M12 -90Q36 -100 40 -78Q44 -52 32 -30Q32 -50 20 -62Z", shaded(darker(colour, 0.15))),
		front:
			area(
				"M26 -62Q30 -97 0 -97Q-30 -97 -26 -66Q-24 -76 -16 -80L-10 -73L-4 -83L10 -75Q22 -76 26 -62Z",
				shaded(colour),
			) +
			shine(colour) +
			line("M15 -94q6 2 8 8", PALETTE.blue, 4.5),
	}),
	// The highest spike reaches -108, about 11 units above the smoother styles.
	spiky: (colour: string): HairParts => ({
		front:
			area(
				"M26 -62L34 -78L26 -81L29 -97L15 -94L8 -108L-2 -97L-14 -106L-16 -94L-30 -96L-25 -82L-34 -76L-26 -64Q-22 -78 -12 -80L-6 -74L2 -82L10 -74Q22 -76 26 -62Z",
				shaded(colour, 0.35),
			) + shine(colour),
	}),
	crop: (colour: string): HairParts => ({
		front:
			area("M26 -56Q33 -98 2 -98Q-28 -99 -26 -74Q-20 -86 -8 -83L-2 -78L4 -84Q18 -84 20 -66Z", shaded(colour)) +
			shine(colour),
	}),
	// The curls come first and the flat cap covers their inner parts, so they show as bumps around
	// its edge. CURLS is declared further down, which works because it is read only when the
	// function is called.
	curly: (colour: string): HairParts => ({
		front:
			each(CURLS, ([x, y]) => dot(x, y, 8, shadedRound(colour))) +
			area("M24 -72Q22 -95 0 -95Q-22 -95 -24 -76Q0 -88 24 -72Z", colour),
	}),
	/** Short hair with a parting. */
	parted: (colour: string): HairParts => ({
		front:
			area("M27 -52Q33 -98 0 -98Q-33 -98 -28 -58Q-24 -74 -7 -88Q18 -82 22 -56Z", shaded(colour)) +
			line("M-7 -89l2 -8", darker(colour, 0.3), 2),
	}),
	// Takes no colour, as it draws only a gleam on the bare skin. The person's hair colour still
	// tints the brows.
	bald: (): HairParts => ({
		front: line("M10 -87q-8 -4 -17 0", "#fff", 4, 0.6),
	}),
	elder: (colour: string): HairParts => ({
		front:
			dot(0, -101, 7, shadedRound(colour)) +
			area("M26 -60Q30 -97 0 -97Q-30 -97 -26 -62Q-20 -82 0 -85Q20 -82 26 -60Z", shaded(colour, 0.2)) +
			line("M-4 -95h8", PALETTE.darkWood, 4),
	}),

	// The back layer reaches below -22, far under the collar, and is a darker shade so that it
	// reads as lying behind.
	long: (colour: string): HairParts => ({
		back: area(
			"M26 -74Q36 -42 27 -22Q18 -14 9 -22H-14Q-26 -18 -28 -34Q-32 -50 -26 -74Z",
			shaded(darker(colour, 0.2), 0.2),
		),
		front:
			area("M26 -58Q33 -97 0 -97Q-32 -97 -26 -60Q-24 -80 -10 -86Q2 -74 20 -76Q24 -70 26 -58Z", shaded(colour)) +
			shine(colour),
	}),
	buns: (colour: string): HairParts => ({
		front:
			dot(20, -94, 10, shadedRound(colour)) +
			dot(-20, -94, 10, shadedRound(colour)) +
			area("M26 -62Q30 -97 0 -97Q-30 -97 -26 -62Q-22 -80 0 -86Q22 -80 26 -62Z", shaded(colour)) +
			shine(colour) +
			line("M27 -87l-14 3M-27 -87l14 3", PALETTE.red, 4),
	}),
	ponytail: (colour: string): HairParts => ({
		back: area("M6 -92Q42 -98 45 -62Q47 -42 36 -30Q37 -54 20 -68Z", shaded(darker(colour, 0.12))),
		front:
			area("M26 -62Q30 -97 0 -97Q-30 -97 -26 -66Q-22 -82 -10 -82L-4 -76L2 -84L12 -76Q22 -78 26 -62Z", shaded(colour)) +
			shine(colour) +
			line("M18 -92q-4 -7 -10 -4", PALETTE.red, 4.5),
	}),
	// The front runs down to -52 on both sides and frames the face, while the back ends near the
	// collar at -41.
	bob: (colour: string): HairParts => ({
		back: area("M27 -74Q34 -50 23 -41H-22Q-33 -50 -27 -74Z", shaded(darker(colour, 0.2), 0.2)),
		front:
			area("M27 -52Q34 -97 0 -97Q-34 -97 -27 -52Q-22 -60 -22 -76Q0 -84 22 -76Q22 -60 27 -52Z", shaded(colour)) +
			shine(colour),
	}),
	// The braid belongs to the front layer, so it lies over the robe and turns with the head. Its
	// three dots shrink from 6.5 to 5.5 towards the tip.
	braid: (colour: string): HairParts => ({
		front:
			area("M26 -62Q31 -97 0 -97Q-31 -97 -26 -62Q-25 -76 -14 -86Q2 -76 22 -78Z", shaded(colour)) +
			shine(colour) +
			dot(25, -53, 6.5, shadedRound(colour)) +
			dot(24, -43, 6, shadedRound(colour)) +
			dot(22, -34, 5.5, shadedRound(colour)) +
			line("M18 -28h7", PALETTE.pink, 4.5),
	}),
	chignon: (colour: string): HairParts => ({
		front:
			dot(21, -88, 12, shadedRound(colour)) +
			area("M26 -60Q31 -97 0 -97Q-31 -97 -26 -62Q-26 -78 -4 -87Q10 -74 22 -76Z", shaded(colour)) +
			shine(colour) +
			line("M10 -99l24 18", PALETTE.gold, 3) +
			dot(9, -100, 3.5, PALETTE.red),
	}),
	/** Two loops of hair that stand on the head like rings. */
	loops: (colour: string): HairParts => ({
		back: each(
			[-13, 13],
			(x) => `<ellipse cx="${x}" cy="-101" rx="9" ry="11" fill="none" stroke="${colour}" stroke-width="6"/>`,
		),
		front:
			area("M26 -60Q30 -97 0 -97Q-30 -97 -26 -62Q-24 -78 0 -87Q24 -78 26 -60Z", shaded(colour)) +
			shine(colour) +
			line("M-18 -93h10M8 -93h10", PALETTE.pink, 4),
	}),
	// The ringlets are in the back layer, so the head and the robe cover their inner halves.
	ringlets: (colour: string): HairParts => ({
		back: each(RINGLETS, ([x, y]) => dot(x, y, 8.5, shadedRound(darker(colour, 0.12)))),
		front:
			area("M27 -56Q32 -97 0 -97Q-32 -97 -27 -58Q-26 -74 -12 -84Q6 -76 20 -80Q25 -72 27 -56Z", shaded(colour)) +
			shine(colour),
	}),
} satisfies Record<string, (colour: string) => HairParts>;

/**
 * Middles of the curls, from the right side over the top to the left, then three across the
 * forehead. Later curls overlap earlier ones.
 */
const CURLS = [
	[26, -66],
	[27, -78],
	[22, -90],
	[10, -98],
	[-4, -99],
	[-17, -94],
	[-26, -84],
	[-27, -72],
	[-13, -85],
	[3, -86],
	[17, -81],
];
/**
 * Three middles down the right side, then three down the left. They are about 12 units apart with
 * a radius of 8.5, so neighbours overlap into a strand.
 */
const RINGLETS = [
	[25, -60],
	[28, -48],
	[25, -36],
	[-25, -58],
	[-28, -46],
	[-24, -35],
];

/**
 * Follows the keys of HAIR, so adding a style there is enough to make its name valid.
 */
export type Hair = keyof typeof HAIR;

/** Draws the band of light that makes hair look shiny. */
function shine(colour: string): string {
	// The band sits at a fixed place on the upper left of the head, so it must be added after the
	// hair shape that it lies on.
	return line("M-17 -87Q-9 -93 1 -92", lighter(colour, 0.55), 3.4, 0.55);
}
