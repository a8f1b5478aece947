import { type Art, darker, INK, inFolder, lighter, linear, PALETTE, type Picture, shaded } from "../Kit";
import { box, plainBox } from "./box";

const { green, blue, gold, orange, red } = PALETTE;

/**
 * Parts of progress bars and sliders. A fill is 3 units smaller than the trough on every side. Troughs and fills can be
 * stretched.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Bar", {
		trough: { size: [60, 24], border: [14, 11, 14, 11], draw: trough },
		knob: { size: [44, 48], origin: [22, 22], draw: knob },
		green: fill(green),
		blue: fill(blue),
		gold: fill(gold),
		orange: fill(orange),
		red: fill(red),
	}),
} satisfies Art;

function trough(): string {
	return box({ x: 1.5, y: 1.5, width: 57, height: 21, radius: 10.5 }, linear("#4a2c1c", "#6b4530"), { lineWidth: 2.4 });
}

function fill(colour: string): Picture {
	const draw = () =>
		plainBox({ x: 0, y: 0, width: 54, height: 18, radius: 9 }, linear(lighter(colour, 0.45), darker(colour, 0.08))) +
		plainBox({ x: 7, y: 3.5, width: 40, height: 4, radius: 2 }, "#ffffff", 0.5);
	return { size: [54, 18], border: [12, 9, 12, 8], draw };
}

/** Draws the handle of a slider. */
function knob(): string {
	return (
		`<circle cy="4" r="19" fill="#2a120a" opacity=".25"/>` +
		`<circle r="19" fill="${shaded(PALETTE.gold, 0.4)}" stroke="${INK}" stroke-width="3"/>` +
		`<circle r="10" fill="${linear("#fffaf0", "#ffe3a8")}" stroke="${darker(PALETTE.gold, 0.35)}" stroke-width="2"/>`
	);
}
