import { writeCutout } from "./Cutout";
import { draw } from "./draw";
import type { Answer, Order } from "./Order";

/**
 * Draws pictures in a separate process, one order after another. If a drawing crashes the renderer, only this process
 * ends.
 */
export default function serve(): void {
	process.on("message", (order: Order) => {
		let answer: Answer = {};
		try {
			for (const [index, cutout] of draw(order).entries()) writeCutout(order.pieces[index].file, cutout);
		} catch (error) {
			answer = { failure: String(error) };
		}
		process.send?.(answer);
	});
}
