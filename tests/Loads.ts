import type { Content } from "@/Engine/Assets/Content";
import { NodeFiles } from "@/Engine/Headless/NodeFiles";
import type { Files } from "@/Engine/Platform/Files";
import { content } from "../src/content";

/**
 * What the game loads. That takes real time, so it is noted here, and time in the game can wait for it. Whatever is quicker,
 * the game gets it between two frames and in the order in which it has asked: so the same steps end in the same state.
 */
export class Loads {
	private readonly underWay = new Set<Promise<unknown>>();
	private last: Promise<unknown> = Promise.resolve();
	private frame: Promise<unknown> = Promise.resolve();
	private readonly disk = new NodeFiles();

	readonly files: Files = { readJson: (path) => this.noted(this.disk.readJson(path)) };

	readonly content: Content = {
		...content,
		modules: Object.fromEntries(
			Object.entries(content.modules).map(([path, load]) => [path, () => this.noted(load())]),
		),
	};

	/** Resolves after the frame, when all has come that was asked for in it. */
	async after(frame: Promise<unknown>): Promise<void> {
		this.frame = frame;
		await frame;
		await this.finish();
	}

	/** With all that follows from them. */
	private async finish(): Promise<void> {
		while (this.underWay.size > 0) {
			await Promise.allSettled(this.underWay);
			await new Promise(setImmediate); // whoever waited goes on, and may load more
		}
	}

	private noted<T>(loading: Promise<T>): Promise<T> {
		const arrival = this.bring(loading, this.last);
		const end = () => this.underWay.delete(arrival);
		this.underWay.add(arrival);
		this.last = arrival.then(end, end);
		return arrival;
	}

	private async bring<T>(loading: Promise<T>, before: Promise<unknown>): Promise<T> {
		await Promise.allSettled([loading, before]);
		await this.frame;
		await new Promise(setImmediate); // whoever got the one before has gone on
		return loading;
	}
}
