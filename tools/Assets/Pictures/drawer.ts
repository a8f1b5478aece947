import { writeCutout } from "./Cutout";
import { draw } from "./draw";
import type { Answer, Order } from "./Order";

/**
 * Draws the pictures that the main process orders. If the renderer crashes, the main process can still report the
 * error.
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
