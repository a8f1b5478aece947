import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import type { Answer, Order } from "./Order";

/** Number of drawings for each process, if there are enough cores. Starting more processes would not save time. */
const PICTURES_PER_PROCESS = 12;

/** Draws the pictures in `orders`, in parallel on several cores. */
export async function drawPictures(orders: Order[]): Promise<void> {
	const waiting = [...orders].sort((a, b) => a.svg.length - b.svg.length); // `pop` takes the longest drawing first.
	const drawers = Math.min(availableParallelism(), Math.ceil(orders.length / PICTURES_PER_PROCESS));
	await Promise.all(Array.from({ length: drawers }, () => work(waiting)));
}

async function work(waiting: Order[]): Promise<void> {
	const drawer = fork("tools/run.mjs", ["tools/Assets/Pictures/drawer.ts"]);
	try {
		for (let order = waiting.pop(); order; order = waiting.pop()) {
			const { failure } = await answerTo(order, drawer);
			if (failure) throw new Error(`The picture "${order.name}" cannot be drawn: ${failure}`);
		}
	} finally {
		drawer.kill();
	}
}

function answerTo(order: Order, drawer: ChildProcess): Promise<Answer> {
	return new Promise((resolve) => {
		const crashed = (code: number | null, signal: string | null) => {
			resolve({ failure: `it crashes the renderer (${signal ?? `exit code ${code}`})` });
		};
		drawer.once("exit", crashed);
		drawer.once("message", (answer: Answer) => {
			drawer.off("exit", crashed);
			resolve(answer);
		});
		drawer.send(order);
	});
}
