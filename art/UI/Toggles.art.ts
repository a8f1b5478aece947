import { type Art, darker, INK, inFolder, lighter, linear, PALETTE, shaded } from "../Kit";
import { box, outlinedLine, plainBox, SHADE } from "./box";

/** Tabs, check boxes, radio buttons and switches. Each has one picture for "on" and one for "off". */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Toggle", {
		tab_on: { size: [72, 64], border: [26, 24, 26, 20], draw: () => tab(PALETTE.gold, 0) },
		tab_off: { size: [72, 64], border: [26, 28, 26, 20], draw: () => tab("#d3a067", 5) },
		side_on: { size: [64, 72], border: [24, 26, 20, 26], draw: () => sideTab("#fff3d3", 0) },
		side_off: { size: [64, 72], border: [28, 26, 20, 26], draw: () => sideTab("#d3a067", 7) },
		box_on: { size: [48, 50], draw: () => tickBox() + TICK },
		box_off: { size: [48, 50], draw: tickBox },
		choice_on: {
			size: [48, 50],
			origin: [24, 24],
			draw: () => choice(`<circle r="10.5" fill="${shaded(PALETTE.green, 0.4)}"/>`),
		},
		choice_off: { size: [48, 50], origin: [24, 24], draw: () => choice() },
		switch_on: { size: [92, 48], draw: () => slideSwitch(PALETTE.green, 68) },
		switch_off: { size: [92, 48], draw: () => slideSwitch("#b79f88", 24) },
	}),
} satisfies Art;

const TICK = outlinedLine("M13 24L22 33L39 11", "#6fd05e", 7);

/** Draws a tab for the upper edge of a sheet. A tab that is off is shorter by `drop`. */
function tab(colour: string, drop: number): string {
	const top = 2 + drop;
	const face = linear(lighter(colour, drop ? 0.15 : 0.4), darker(colour, drop ? 0.12 : 0.02));
	return (
		`<path d="M2 63V${top + 20}Q2 ${top} 22 ${top}H50Q70 ${top} 70 ${top + 20}V63Z" fill="${face}" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>` +
		plainBox({ x: 9, y: top + 5, width: 54, height: 12, radius: 6 }, "#ffffff", drop ? 0.15 : 0.4)
	);
}

/** Draws a tab for the left edge of a sheet. A tab that is off is narrower by `drop`. */
function sideTab(colour: string, drop: number): string {
	const left = 2 + drop;
	const face = linear(lighter(colour, drop ? 0.2 : 0.3), darker(colour, drop ? 0.12 : 0.02));
	return (
		`<path d="M63 2H${left + 18}Q${left} 2 ${left} 20V52Q${left} 70 ${left + 18} 70H63Z" fill="${face}" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>` +
		plainBox({ x: left + 6, y: 7, width: 50 - drop, height: 10, radius: 5 }, "#ffffff", drop ? 0.18 : 0.5)
	);
}

function tickBox(): string {
	const frame = { x: 4, y: 4, width: 40, height: 40, radius: 11 };
	return plainBox({ ...frame, y: 8 }, SHADE, 0.2) + box(frame, linear("#e9cfa0", "#fff6df"), { lineWidth: 3 });
}

function choice(dot = ""): string {
	return (
		`<circle cy="3" r="20" fill="${SHADE}" opacity=".2"/>` +
		`<circle r="20" fill="${linear("#e9cfa0", "#fff6df")}" stroke="${INK}" stroke-width="3"/>${dot}`
	);
}

/**
 * Draws a switch. `knob` is the x position of the round knob. Keep the knob inside the track. Otherwise the picture for
 * "off" would be visible behind the picture for "on".
 */
function slideSwitch(colour: string, knob: number): string {
	const track = { x: 4, y: 4, width: 84, height: 40, radius: 20 };
	return (
		box(track, linear(darker(colour, 0.25), lighter(colour, 0.12))) +
		`<circle cx="${knob}" cy="25" r="15.5" fill="${SHADE}" opacity=".3"/>` +
		`<circle cx="${knob}" cy="24" r="15.5" fill="${linear("#ffffff", "#ffe7b8")}" stroke="${INK}" stroke-width="2.5"/>`
	);
}
