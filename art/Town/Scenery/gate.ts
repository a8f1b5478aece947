/*
 * Builds the town gate as one outlined group above a shadow. Posts and beam come first, then
 * carvings, name board, roofs and lanterns, so later parts cover earlier ones where they meet. The
 * positions are fixed numbers that depend on each other.
 */
import { darker, lighter, outlined, PALETTE, shaded, shadow, text } from "../../Kit";
import { lantern, pillar, roof } from "../Parts";

/** Draws the town gate with the name of the town. */
export function gate(): string {
	const beam = `<rect x="-88" y="-92" width="176" height="13" rx="3" fill="${shaded(PALETTE.teal)}"/>`;
	// The lanterns hang at x = ±59, halfway between the posts at ±40 and ±78.
	return (
		shadow({ y: 2, rx: 108, ry: 13 }) +
		outlined(
			post(-78, 88) +
				post(-40, 106) +
				post(40, 106) +
				post(78, 88) +
				beam +
				carvedCorners() +
				nameBoard() +
				roof({ x: -66, y: -112, ridge: 26, width: 74, height: 22, colour: PALETTE.teal, rows: 5, knob: false }) +
				roof({ x: 66, y: -112, ridge: 26, width: 74, height: 22, colour: PALETTE.teal, rows: 5, knob: false }) +
				roof({ y: -154, ridge: 62, width: 136, height: 38, colour: PALETTE.teal, rows: 9 }) +
				lantern({ x: -59, y: -72, scale: 0.9 }) +
				lantern({ x: 59, y: -72, scale: 0.9 }),
		)
	);
}

function post(x: number, height: number): string {
	// The foot is wider than the pillar and reaches 4 units below the ground line, so it hides the
	// pillar's base.
	const foot = `<rect x="${x - 10}" y="-9" width="20" height="13" rx="3" fill="${shaded(PALETTE.stone)}"/>`;
	return pillar({ x, height, width: 13 }) + foot;
}

function carvedCorners(): string {
	// `side` is 1 or -1 and turns the carving towards the middle. It starts at -79, the lower edge
	// of the beam.
	const carving = (x: number, side: number) =>
		`<path d="M${x} -79h${side * 20}q${side * -12} 4 ${side * -20} 18Z" fill="${shaded(PALETTE.gold)}"/>`;
	return carving(-33, 1) + carving(33, -1);
}

function nameBoard(): string {
	const board = `<rect x="-46" y="-111" width="92" height="31" rx="5" fill="${shaded(PALETTE.navy, 0.25)}"/>`;
	const rim = `<rect x="-43" y="-108" width="86" height="25" rx="3" fill="none" stroke="${lighter(PALETTE.gold, 0.2)}" stroke-width="2.4"/>`;
	return (
		board +
		rim +
		text("灯火镇", { y: -88, size: 22, fill: "#ffe9a0", stroke: darker(PALETTE.navy, 0.5), strokeWidth: 3 })
	);
}
