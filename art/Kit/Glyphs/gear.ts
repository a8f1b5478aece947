/*
 * Builds SVG markup for weapons, armour and riding gear around the point 0,0. The caller's colour
 * sets the main material, while trimmings such as gold bands and red cloth come from `PALETTE`.
 * Symmetric parts are drawn once for the left side and repeated with `mirrored`. The order of the
 * elements matters, because belts, bands and sockets hide the raw edges of parts that come before
 * them.
 */
import { darker, lighter, PALETTE } from "../colours";
import { linear, shaded, shadedRound } from "../gradients";
import { each, place, times } from "../shapes";

/** Draws a halberd that leans to the right: a pole with a spear point and a curved blade. Its middle is 0,0. */
export function halberd(colour: string): string {
	// Only `x` is given, so `y` keeps its default of 1 and the light runs diagonally from the top
	// left. The gradient spans each steel part separately, not the weapon as a whole.
	const steel = linear(lighter(colour, 0.75), darker(colour, 0.15), { x: 1 });
	// The gold socket comes after the pole, blade, hook and point, because it covers the places
	// where they join.
	const upright = `
		<rect x="-4" y="-26" width="8" height="76" rx="3" fill="${linear(lighter(PALETTE.wood), darker(PALETTE.darkWood), { x: 1, y: 0 })}"/>
		<path d="M5 -29Q18 -30 29 -43Q38 -20 27 7Q17 -9 5 -10Z" fill="${steel}"/>
		<path d="M29 -43Q38 -20 27 7Q32 -18 29 -43Z" fill="#fff" opacity=".7"/>
		<path d="M-5 -26L-20 -33Q-19 -18 -5 -13Z" fill="${steel}"/>
		<path d="M0 -60L9 -36Q8 -29 0 -28Q-8 -29 -9 -36Z" fill="${steel}"/>
		<path d="M0 -60V-30" stroke="#fff" stroke-width="2" opacity=".7"/>
		<rect x="-7" y="-29" width="14" height="22" rx="4" fill="${shaded(PALETTE.gold)}"/>
		<path d="M-6 -7H6L9 12L4 7L0 15L-4 7L-9 12Z" fill="${shaded(PALETTE.red)}"/>`;
	// Pole and point are 110 units long, or about 117 after scaling. Leaning by 40 degrees reduces
	// their height to about 89, which fits the usual 100 units of a glyph.
	return place(upright, { turn: 40, x: -4, y: 4, scale: 1.06 });
}

export function saddle(colour: string): string {
	// The layers run from the cloth at the back to the stirrup in front. The strap ends at y = 24,
	// exactly where the stirrup's bow begins, so move both together. The strap and the stitching
	// are straight lines and need plain colours, since a gradient would not be painted on them.
	return `
		<path d="M-33 2Q-38 32 -25 35H24Q38 30 32 0Z" fill="${shaded(PALETTE.red)}"/>
		<path d="M-31 28H30" stroke="${PALETTE.gold}" stroke-width="4" stroke-dasharray="5 3"/>
		<path d="M-18 0Q-23 27 -9 31Q10 33 14 24Q19 12 16 0Z" fill="${shaded(darker(colour, 0.12), 0.35)}"/>
		<path d="M-42 -20Q-41 -35 -29 -32Q-18 -10 6 -13Q23 -16 27 -32Q40 -38 43 -25Q44 4 24 9H-24Q-41 5 -42 -20Z" fill="${shaded(colour, 0.45)}"/>
		<path d="M-34 -26Q-22 -2 8 -5Q28 -8 35 -28" fill="none" stroke="${lighter(colour, 0.7)}" stroke-width="3.5" stroke-linecap="round" opacity=".75"/>
		<path d="M-1 7V24" stroke="${darker(colour, 0.5)}" stroke-width="6"/>
		<path d="M-9 40Q-10 24 -1 24Q8 24 7 40Z" fill="none" stroke="${shaded(PALETTE.gold, 0.4)}" stroke-width="4.5" stroke-linejoin="round"/>`;
}

export function horseshoe(colour: string): string {
	// One centre line serves both the iron, 19 wide, and the groove, 7 wide. Both strokes need
	// `fill="none"`, because SVG also fills open paths.
	const bow = "M-23 35Q-49 -36 0 -36Q49 -36 23 35";
	// Middles of the nails, from the left end over the top to the right end. They don't follow
	// `bow` by themselves, so a new curve needs new positions.
	const nails = [
		[-30, 8],
		[-30, -12],
		[-17, -29],
		[17, -29],
		[30, -12],
		[30, 8],
	];
	return `
		<path d="${bow}" fill="none" stroke="${linear(lighter(colour, 0.55), darker(colour, 0.25))}" stroke-width="19"/>
		<path d="M-33 32L-14 38L-12 43L-34 40ZM33 32L14 38L12 43L34 40Z" fill="${darker(colour, 0.3)}"/>
		<path d="${bow}" fill="none" stroke="${darker(colour, 0.35)}" stroke-width="7" opacity=".55"/>
		${each(nails, ([x, y]) => `<circle cx="${x}" cy="${y}" r="3.4" fill="${lighter(colour, 0.85)}"/>`)}
		<path d="M-38 2Q-40 -36 -4 -42" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".75"/>`;
}

export function breastplate(colour: string): string {
	const shoulder = `
		<path d="M-46 -4Q-50 -34 -22 -36L-17 -14Q-32 -10 -46 -4Z" fill="${shaded(colour, 0.5)}"/>
		<path d="M-45 -10Q-34 -17 -18 -20" fill="none" stroke="${PALETTE.gold}" stroke-width="3.5"/>`;
	// The five skirt plates are 9.6 wide and start 10.6 apart, which leaves gaps of 1. They run
	// from x = -26 to 16.4 + 9.6 = 26, so they stay centred. Their tops at y = 20 lie under the
	// belt, which reaches down to y = 22.
	return `
		<path d="M-22 -38Q0 -22 22 -38L33 -24Q26 -8 30 8L25 24Q0 33 -25 24L-30 8Q-26 -8 -33 -24Z" fill="${shaded(colour, 0.55)}"/>
		<path d="M0 -28V28" stroke="${darker(colour, 0.4)}" stroke-width="3" opacity=".7"/>
		<path d="M-26 -4Q-14 8 0 0Q14 8 26 -4" fill="none" stroke="${darker(colour, 0.4)}" stroke-width="3" opacity=".7"/>
		<path d="M-22 -22Q-12 -12 -6 -16" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".7"/>
		${times(5, (i) => `<path d="M${-26 + i * 10.6} 20h9.600v16q-4.8 8 -9.6 0Z" fill="${shaded(darker(colour, 0.1), 0.4)}"/>`)}
		<rect x="-28" y="13" width="56" height="9" rx="4" fill="${shaded(PALETTE.gold)}"/>
		<circle cy="17" r="7" fill="${shadedRound(PALETTE.red)}" stroke="${PALETTE.gold}" stroke-width="2.5"/>
		${shoulder}${place(shoulder, { mirrored: true })}`;
}

export function helmet(colour: string): string {
	const cheek = `
		<path d="M-35 4Q-44 24 -36 36L-19 28L-18 6Z" fill="${shaded(darker(colour, 0.08), 0.4)}"/>
		<path d="M-38 17L-19 14M-39 26L-19 21" stroke="${darker(colour, 0.45)}" stroke-width="2.5" opacity=".7"/>`;
	// The plume and the cheek guards come before the dome, which hides the plume's base and the
	// guards' upper edges. The teal stone sits at y = -6, halfway between the diamond's tips at
	// -21 and 9.
	return `
		<path d="M0 -34Q-15 -46 -4 -54Q0 -48 10 -54Q16 -42 0 -34Z" fill="${shaded(PALETTE.red, 0.45)}"/>
		${cheek}${place(cheek, { mirrored: true })}
		<path d="M-33 8Q-37 -36 0 -37Q37 -36 33 8Z" fill="${shaded(colour, 0.5)}"/>
		<path d="M-17 3Q-20 -24 0 -36Q20 -24 17 3" fill="none" stroke="${darker(colour, 0.4)}" stroke-width="2.5" opacity=".6"/>
		<path d="M-26 -8Q-24 -25 -12 -29" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" opacity=".7"/>
		<path d="M-40 8Q0 -9 40 8L37 16Q0 1 -37 16Z" fill="${shaded(PALETTE.gold, 0.4)}"/>
		<path d="M0 -21L10 -6L0 9L-10 -6Z" fill="${shaded(PALETTE.gold, 0.5)}"/>
		<circle cy="-6" r="4.5" fill="${shadedRound(PALETTE.teal)}"/>
		<circle cy="-37" r="5" fill="${shadedRound(PALETTE.gold)}"/>`;
}
