import { writeCutout } from "./Cutout";
import { draw } from "./draw";
import type { Answer, Order } from "./Order";

/** Draws pictures in a process of its own, one order at a time: a drawing that brings the renderer down ends no more than this. */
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
