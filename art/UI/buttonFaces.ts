import { darker, INK, lighter, linear, type Picture, shaded } from "../Kit";
import { box, plainBox, SHADE } from "./box";

/** Returns the picture of a wide button. The picture can be stretched. */
export function wideButton(colour: string, isPressed: boolean): Picture {
	const sink = isPressed ? 4 : 0;
	const body = { x: 2, y: 2 + sink, width: 76, height: 66 - sink, radius: 18 };
	const face = { x: 3.5, y: 3.5 + sink, width: 73, height: 58 - sink / 2, radius: 16.5 };
	const light = isPressed ? linear(colour, darker(colour, 0.14)) : linear(lighter(colour, 0.32), darker(colour, 0.05));
	const draw = () =>
		plainBox({ x: 2, y: 8, width: 76, height: 65, radius: 18 }, SHADE, isPressed ? 0.12 : 0.25) +
		box(body, darker(colour, 0.38)) +
		plainBox(face, light) +
		plainBox({ x: 9, y: 7 + sink, width: 62, height: 21, radius: 10 }, "#ffffff", isPressed ? 0.14 : 0.28);
	return { size: [80, 74], border: [26, 30, 26, 26], draw };
}

/** Returns the picture of a round button. `symbol` is the drawing on the button. */
export function roundButton(colour: string, isPressed: boolean, symbol = ""): Picture {
	const y = isPressed ? 2 : 0;
	const draw = () =>
		`<circle cy="4" r="25" fill="#2a120a" opacity="${isPressed ? 0.15 : 0.3}"/>` +
		`<g transform="translate(0 ${y})">` +
		`<circle r="25" fill="${isPressed ? shaded(darker(colour, 0.1), 0.25) : shaded(colour, 0.35)}" stroke="${INK}" stroke-width="3.5"/>` +
		`<path d="M-17 -8A19 19 0 0 1 17 -8Q0 -14 -17 -8Z" fill="#fff" opacity=".25"/>${symbol}</g>`;
	return { size: [56, 60], origin: [28, 28], draw };
}

const stroke = `fill="none" stroke="#fff" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"`;

export const SYMBOLS = {
	cross: `<path d="M-9 -9L9 9M9 -9L-9 9" ${stroke}/>`,
	plus: `<path d="M-11 0H11M0 -11V11" ${stroke}/>`,
	minus: `<path d="M-11 0H11" ${stroke}/>`,
	info: `<path d="M0 0V11" ${stroke}/><circle cy="-10" r="4" fill="#fff"/>`,
	left: `<path d="M4 -11L-7 0L4 11" ${stroke}/>`,
	right: `<path d="M-4 -11L7 0L-4 11" ${stroke}/>`,
};
