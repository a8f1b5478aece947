/*
 * Builds SVG markup for two treasures from one base colour, with the bright centre painted last so
 * that it stays on top.
 */
import { darker, lighter } from "../colours";
import { linear, radial, shaded } from "../gradients";
import { place, times } from "../shapes";

/** Draws an open shell with a pearl inside. Its middle is 0,0. */
export function pearl(colour: string): string {
	// The turns are -52, -26, 0, 26 and 52 degrees, so another number of ribs needs another first
	// angle. The ribs have no stroke of their own and take it from the group in `half`.
	const ribs = times(5, (i) => place(`<path d="M0 0V-38"/>`, { turn: -52 + i * 26 }));
	const half = `
		<path d="M-8 4Q-50 -6 -41 -27Q-34 -38 -24 -33Q-18 -46 -8 -40Q0 -50 8 -40Q18 -46 24 -33Q34 -38 41 -27Q50 -6 8 4Z" fill="${linear(lighter(colour, 0.6), darker(colour, 0.2))}"/>
		<g stroke="${darker(colour, 0.35)}" stroke-width="3" stroke-linecap="round" opacity=".5">${ribs}</g>`;
	// The lower shell covers the point where the ribs meet. The pearl follows the dark opening and
	// rises above it, in front of the upper shell.
	return `
		${place(half, { y: 4 })}
		<path d="M-42 8Q0 -8 42 8Q40 40 0 42Q-40 40 -42 8Z" fill="${shaded(colour, 0.5)}"/>
		<path d="M-35 9Q0 -3 35 9Q24 22 0 22Q-24 22 -35 9Z" fill="${darker(colour, 0.45)}"/>
		<path d="M-22 27L-27 34M0 29V38M22 27L27 34" stroke="${darker(colour, 0.4)}" stroke-width="3" stroke-linecap="round" opacity=".5"/>
		<circle cy="4" r="15" fill="${radial("#ffffff", lighter(colour, 0.45))}"/>
		<ellipse cx="-5" cy="-2" rx="4.5" ry="3.5" fill="#fff"/>`;
}

/** Draws a cut gem with a flame inside. Its middle is 0,0. */
export function fireGem(colour: string): string {
	const edge = "M-18 -43H18L42 -18V18L18 43H-18L-42 18V-18Z";
	const table = "M-12 -29H12L28 -12V12L12 29H-12L-28 12V-12Z";
	// Each line joins a corner of `edge` to the matching corner of `table`. Change all three
	// together.
	const facets =
		"M-18 -43L-12 -29M18 -43L12 -29M42 -18L28 -12M42 18L28 12M18 43L12 29M-18 43L-12 29M-42 18L-28 12M-42 -18L-28 -12";
	// The table's glow is centred at 0.6 of its height, y = 5.8, behind the flame's wide part.
	return `
		<path d="${edge}" fill="${linear(lighter(colour, 0.35), darker(colour, 0.35))}"/>
		<path d="M-18 -43H18L12 -29H-12L-28 -12L-42 -18Z" fill="#fff" opacity=".4"/>
		<path d="${facets}" stroke="${darker(colour, 0.45)}" stroke-width="2.5" opacity=".6"/>
		<path d="${table}" fill="${radial(lighter(colour, 0.3), darker(colour, 0.4), { y: 0.6, x: 0.5 })}"/>
		<path d="M2 -24Q18 -8 15 8Q12 22 0 22Q-15 21 -15 6Q-14 -4 -7 -9Q-6 -1 -1 -1Q5 -8 2 -24Z" fill="${linear("#ffe97a", "#ff8a2b")}"/>
		<path d="M2 2Q9 9 5 16Q0 20 -5 16Q-8 9 2 2Z" fill="#fff6c8"/>`;
}
