/*
 * Provides the faces of buttons: a wide one that can be stretched, a round one of fixed shape, and
 * white symbols drawn around 0,0 to suit the round one. Both faces are stacks of a shadow, a body
 * and a pale gloss.
 */
import { darker, INK, lighter, linear, type Picture, shaded } from "../Kit";
import { box, plainBox, SHADE } from "./box";

/** Returns the picture of a wide button. The picture can be stretched. */
export function wideButton(colour: string): Picture {
	const light = linear(lighter(colour, 0.32), darker(colour, 0.05));
	// The light face ends at y 61.5 but the dark body at 68, which leaves a dark lower edge that
	// makes the button look thick. The face starts at 3.5, just where the body's line of width 3
	// ends.
	const draw = () =>
		plainBox({ x: 2, y: 8, width: 76, height: 65, radius: 18 }, SHADE, 0.25) +
		box({ x: 2, y: 2, width: 76, height: 66, radius: 18 }, darker(colour, 0.38)) +
		plainBox({ x: 3.5, y: 3.5, width: 73, height: 58, radius: 16.5 }, light) +
		plainBox({ x: 9, y: 7, width: 62, height: 21, radius: 10 }, "#ffffff", 0.28);
	// The gloss ends at y 28, inside the upper border of 30, so stretching the height does not
	// distort it.
	return { size: [80, 74], border: [26, 30, 26, 26], draw };
}

/** Returns the picture of a round button. `symbol` is the drawing on the button. */
export function roundButton(colour: string, symbol = ""): Picture {
	const draw = () =>
		`<circle cy="4" r="25" fill="#2a120a" opacity="0.3"/>` +
		`<circle r="25" fill="${shaded(colour, 0.35)}" stroke="${INK}" stroke-width="3.5"/>` +
		`<path d="M-17 -8A19 19 0 0 1 17 -8Q0 -14 -17 -8Z" fill="#fff" opacity=".25"/>${symbol}`;
	return { size: [56, 60], origin: [28, 28], draw };
}

const stroke = `fill="none" stroke="#fff" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"`;

export const SYMBOLS = {
	cross: `<path d="M-9 -9L9 9M9 -9L-9 9" ${stroke}/>`,
	plus: `<path d="M-11 0H11M0 -11V11" ${stroke}/>`,
	info: `<path d="M0 0V11" ${stroke}/><circle cy="-10" r="4" fill="#fff"/>`,
	right: `<path d="M-4 -11L7 0L-4 11" ${stroke}/>`,
};
