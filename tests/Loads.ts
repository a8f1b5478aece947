import type { Content } from "@/Engine/Assets/Content";
import { NodeFiles } from "@/Engine/Headless/NodeFiles";
import type { Files } from "@/Engine/Platform/Files";
import { content } from "../src/content";

/**
 * Files and modules that the game loads in a test. The game gets them between two frames, in the order of its requests.
 * Otherwise two equal runs could have different results.
 */
export class Loads {
	private readonly pending = new Set<Promise<unknown>>();
	private last: Promise<unknown> = Promise.resolve();
	private frame: Promise<unknown> = Promise.resolve();
	private readonly disk = new NodeFiles();

	readonly files: Files = { readJson: (path) => this.tracked(this.disk.readJson(path)) };

	readonly content: Content = {
		...content,
		modules: Object.fromEntries(
			Object.entries(content.modules).map(([path, load]) => [path, () => this.tracked(load())]),
		),
	};

	/** Waits for the end of a frame, and then until no file or module is being loaded. */
	async after(frame: Promise<unknown>): Promise<void> {
		this.frame = frame;
		await frame;
		await this.finish();
	}

	/** Waits until nothing is being loaded. */
	private async finish(): Promise<void> {
		while (this.pending.size > 0) {
			await Promise.allSettled(this.pending);
			await new Promise(setImmediate); // The game continues here, and may request more files.
		}
	}

	private tracked<T>(loading: Promise<T>): Promise<T> {
		const arrival = this.deliverInOrder(loading, this.last);
		const end = () => this.pending.delete(arrival);
		this.pending.add(arrival);
		this.last = arrival.then(end, end);
		return arrival;
	}

	private async deliverInOrder<T>(loading: Promise<T>, before: Promise<unknown>): Promise<T> {
		await Promise.allSettled([loading, before]);
		await this.frame;
		await new Promise(setImmediate); // Lets the code that waited for the previous file continue first.
		return loading;
	}
}
