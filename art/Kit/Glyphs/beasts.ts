/*
 * Builds SVG markup for animal trophies in a colour that the caller picks. Every light and dark
 * tone of that colour is derived from it, so it must have the form "#rrggbb", which the colour
 * helpers parse digit pair by digit pair. Later elements cover earlier ones, so the parts at the
 * back come first. Gradients and clip paths appear in the markup only as ids, and `definitionsFor`
 * must supply their text. `glyph` scales the result and outlines the whole figure once.
 */
import { darker, lighter, PALETTE } from "../colours";
import { linear, radial, shaded, shadedRound } from "../gradients";
import { clipped, each, place, times } from "../shapes";

export function dragonScales(colour: string): string {
	const scale = `
		<path d="M0 32Q-27 16 -24 -14Q-12 -26 0 -28Q12 -26 24 -14Q27 16 0 32Z" fill="${linear(lighter(colour, 0.6), darker(colour, 0.3))}"/>
		<path d="M0 24Q-19 11 -17 -11Q-8 -19 0 -20Q8 -19 17 -11Q19 11 0 24Z" fill="${shaded(colour, 0.2)}"/>
		<path d="M0 -18V20M-9 -13V10M9 -13V10" stroke="${darker(colour, 0.4)}" stroke-width="2" opacity=".4"/>
		<path d="M-15 -8Q-11 -16 -2 -17" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".8"/>`;
	// The upright scale comes last, so that it covers the inner edges of the two tilted ones.
	return (
		place(scale, { x: -20, y: -12, turn: -24, scale: 0.86 }) +
		place(scale, { x: 20, y: -12, turn: 24, scale: 0.86 }) +
		place(scale, { y: 12, scale: 0.95 })
	);
}

export function horns(colour: string): string {
	// This is the left horn. Its mirrored copy is flipped around x = 0, so the horn's distance
	// from that line also sets the gap between the two.
	const horn = `
		<path d="M-5 18Q-45 22 -44 -14Q-43 -32 -30 -44Q-33 -16 -22 -9Q-14 -5 -5 -6Z" fill="${linear(lighter(colour, 0.7), darker(colour, 0.3))}"/>
		<path d="M-39 -22Q-42 6 -24 11" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".65"/>
		<path d="M-15 17L-14 -6M-26 15L-22 -8M-37 7L-28 -13M-42 -6L-31 -20" stroke="${darker(colour, 0.45)}" stroke-width="2.5" opacity=".55"/>`;
	// The wooden plate follows the horns and hides their inner ends at x = -5 and 5.
	return `
		${horn}${place(horn, { mirrored: true })}
		<path d="M-15 -10Q0 -17 15 -10L13 24Q0 32 -13 24Z" fill="${shaded(PALETTE.darkWood, 0.4)}"/>
		<path d="M-14 -3Q0 -10 14 -3M-13 18Q0 25 13 18" fill="none" stroke="${PALETTE.gold}" stroke-width="4"/>
		<circle cy="7" r="6.5" fill="${shadedRound(PALETTE.red)}"/>`;
}

export function turtleShell(colour: string): string {
	const plate = "M-12 -14L12 -14L19 2L10 17H-10L-19 2Z";
	// Each seam starts at a corner of `plate` and ends outside the dome. A new plate shape
	// therefore needs new seams.
	const seams = "M-12 -14L-20 -32M12 -14L20 -32M19 2L42 2M-19 2L-42 2M10 17L19 34M-10 17L-19 34";
	// The 14 marks end at share 13/14, because share 1 would repeat the mark at the top. The dome
	// comes after them and covers their inner ends. The clip ellipse has the same radii as the
	// dome, so the seams stop at its edge.
	return `
		<ellipse cy="2" rx="43" ry="39" fill="${shaded(PALETTE.wood, 0.45)}"/>
		${times(14, (i) => place(`<path d="M0 -1V7" stroke="${darker(PALETTE.wood, 0.5)}" stroke-width="2.5"/>`, pointOnShellEdge(i / 14)))}
		<ellipse cy="0" rx="36" ry="32" fill="${radial(lighter(colour, 0.6), darker(colour, 0.35))}"/>
		${clipped(`<path d="${seams}" stroke="${darker(colour, 0.55)}" stroke-width="3.5"/>`, `<ellipse rx="36" ry="32"/>`)}
		<path d="${plate}" fill="${shaded(colour, 0.5)}" stroke="${darker(colour, 0.55)}" stroke-width="3.5" stroke-linejoin="round"/>
		<path d="M-25 -14Q-19 -25 -7 -27" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" opacity=".7"/>`;
}

/**
 * Returns the position and rotation of a mark on the edge of the turtle's shell. `share` runs clockwise from 0 (top) to
 * 1 (top again).
 */
function pointOnShellEdge(share: number) {
	const angle = share * 2 * Math.PI;
	// The cosine is subtracted because y grows downwards in SVG. Share 0.25 gives x 40, y 2 and
	// turn 90: a mark at the far right that points inwards.
	return { x: 40 * Math.sin(angle), y: 2 - 36 * Math.cos(angle), turn: share * 360 };
}

/** Draws two fangs on a string. Their middle is 0,0. */
export function fangs(colour: string): string {
	const fang = `
		<path d="M-14 -22Q0 -28 14 -22Q20 14 -9 46Q-16 12 -14 -22Z" fill="${linear(lighter(colour, 0.7), darker(colour, 0.28))}"/>
		<path d="M-7 -10Q-8 10 -6 27" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" opacity=".8"/>
		<path d="M-16 -30Q0 -37 16 -30V-15Q0 -21 -16 -15Z" fill="${shaded(PALETTE.gold, 0.4)}"/>`;
	// `place` mirrors before it turns, so the right fang needs the opposite angle to match the
	// left one. The bead covers the string's lowest point, y = -29.
	return `
		<path d="M-36 -40Q0 -18 36 -40" fill="none" stroke="${PALETTE.darkWood}" stroke-width="5" stroke-linecap="round"/>
		${place(fang, { x: -19, y: 2, turn: 10, scale: 0.9 })}
		${place(fang, { x: 19, y: 2, turn: -10, scale: 0.9, mirrored: true })}
		<circle cy="-27" r="8" fill="${shadedRound(PALETTE.red)}"/>`;
}

/** Draws a scaly foot with three claws. Its middle is 0,0. */
export function claw(colour: string): string {
	const talon = `
		<path d="M-10 8Q-14 -22 -6 -31Q8 -26 10 8Z" fill="${shaded(colour, 0.45)}"/>
		<path d="M-9 -19Q-14 -40 5 -52Q3 -34 9 -21Q0 -12 -9 -19Z" fill="${linear("#fff6dc", darker("#d9b98a", 0.3))}"/>
		<path d="M-9 -9Q0 -3 9 -9M-10 0Q0 6 10 0" fill="none" stroke="${darker(colour, 0.4)}" stroke-width="2.5" opacity=".6"/>`;
	// The round pad comes after the leg and the toes, because it hides the place where they meet.
	return `
		<path d="M-11 46L-15 12H15L11 46Q0 50 -11 46Z" fill="${shaded(darker(colour, 0.08), 0.4)}"/>
		${place(talon, { x: -15, y: 14, turn: -40, scale: 0.9 })}
		${place(talon, { x: 15, y: 14, turn: 40, scale: 0.9, mirrored: true })}
		${place(talon, { y: 4 })}
		<ellipse cy="13" rx="18" ry="13" fill="${shadedRound(colour, 0.5)}"/>
		<path d="M-10 29Q0 34 10 29M-10 37Q0 42 10 37" fill="none" stroke="${darker(colour, 0.4)}" stroke-width="2.5" opacity=".6"/>`;
}

export function egg(colour: string): string {
	// The tag is still open: the visible shell adds a fill to it, while the clip path just closes
	// it.
	const shell = `<path d="M0 -44Q32 -30 32 8Q30 42 0 43Q-30 42 -32 8Q-32 -30 0 -44Z"`;
	const spots = [
		[-14, -14, 7],
		[13, -24, 5],
		[18, 0, 8],
		[-2, 4, 5],
	];
	const flames = `<path d="M-36 50V22Q-26 31 -24 12Q-13 30 -8 20Q0 32 6 14Q14 31 22 20Q26 27 36 12V50Z" fill="${shaded(PALETTE.gold, 0.4)}"/>`;
	const dots = each(
		spots,
		([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${lighter(colour, 0.7)}" opacity=".7"/>`,
	);
	const sheen = `<path d="M-22 0Q-21 -23 -8 -32" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".7"/>`;
	return place(`${shell} fill="${shadedRound(colour, 0.55)}"/>${clipped(dots + flames, `${shell}/>`)}${sheen}`, {
		turn: 10,
	});
}
