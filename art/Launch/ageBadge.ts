import { darker, INK, lighter, linear, PALETTE, text } from "../Kit";
import { box, plainBox } from "../UI/box";

/** Draws the badge that recommends the game for players aged 8 and over. 0,0 is the upper left corner. */
export function ageBadge(): string {
	const { green } = PALETTE;
	const frame = { x: 3, y: 3, width: 86, height: 108, radius: 16 };
	return (
		plainBox({ ...frame, y: 7 }, "#2a120a", 0.3) +
		box(frame, linear(lighter(green, 0.3), darker(green, 0.15))) +
		plainBox({ x: 7, y: 76, width: 78, height: 30, radius: 9 }, "#fffaf0") +
		text("8+", { x: 45, y: 59, size: 46, strokeWidth: 7, stroke: darker(green, 0.6) }) +
		text("适龄提示", { x: 46, y: 97.5, size: 18, fill: INK, plainFont: true })
	);
}
