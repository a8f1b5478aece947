import { dark, INK, linear, lite, PALETTE, text } from "../Kit";
import { box, plain } from "../UI/box";

/** For players from eight years on. */
export function ageBadge(): string {
	const { green } = PALETTE;
	const frame = { x: 3, y: 3, width: 86, height: 108, radius: 16 };
	return (
		plain({ ...frame, y: 7 }, "#2a120a", 0.3) +
		box(frame, linear(lite(green, 0.3), dark(green, 0.15))) +
		plain({ x: 9, y: 78, width: 74, height: 27, radius: 9 }, "#fffaf0") +
		text("8+", { x: 45, y: 64, size: 54, strokeWidth: 7, stroke: dark(green, 0.6) }) +
		text("适龄提示", { x: 46, y: 97, size: 16, fill: INK, plain: true })
	);
}
