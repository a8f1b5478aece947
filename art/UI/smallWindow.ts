import { linear } from "../Kit";
import { box, inset, plainBox } from "./box";

/** Draws the background of a small window, with a narrow wooden edge. */
export function smallWindow(): string {
	const sheet = { x: 4, y: 2, width: 88, height: 86, radius: 26 };
	return (
		plainBox({ ...sheet, y: 8 }, "#2a120a", 0.3) +
		box(sheet, linear("#e0a862", "#b87a3c"), { lineWidth: 3.5 }) +
		box(inset(sheet, 8), linear("#fff6df", "#fde8bf"), { line: "#8a5227", lineWidth: 2.5 })
	);
}
