import { writeCutout } from "./Cutout";
import { draw } from "./draw";
import type { Answer, Order } from "./Order";

/**
 * Draws pictures for the main process. Runs in a process of its own, so that the main process can report the error if
 * the renderer crashes.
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
