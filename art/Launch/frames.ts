/*
 * Draws the two parts of a bar as SVG strings: an outlined dark trough, 76 by 32, and a smaller
 * gold fill, 72 by 26, with a translucent white shine in its upper half.
 */
import { darker, lighter, linear, PALETTE } from "../Kit";
import { box, plainBox } from "../UI/box";

export function barTrough(): string {
	const track = { x: 2, y: 2, width: 76, height: 32, radius: 16 };
	return box(track, linear("#3a2140", "#5b3358"), { line: "#ffe2a8", lineWidth: 3 });
}

export function barFill(): string {
	const { gold } = PALETTE;
	const fill = plainBox(
		{ x: 0, y: 0, width: 72, height: 26, radius: 13 },
		linear(lighter(gold, 0.5), darker(gold, 0.12)),
	);
	return fill + plainBox({ x: 10, y: 4.5, width: 52, height: 6, radius: 3 }, "#ffffff", 0.55);
}
