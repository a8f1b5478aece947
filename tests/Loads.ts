import type { Content } from "@/Engine/Assets/Content";
import { NodeFiles } from "@/Engine/Headless/NodeFiles";
import type { Files } from "@/Engine/Platform/Files";
import { content } from "../src/content";

/** What the game loads. That takes real time, so it is noted here, and time in the game can wait for it. */
export class Loads {
	private readonly underWay = new Set<Promise<unknown>>();
	private readonly disk = new NodeFiles();

	readonly files: Files = { readJson: (path) => this.noted(this.disk.readJson(path)) };

	readonly content: Content = {
		...content,
		modules: Object.fromEntries(
			Object.entries(content.modules).map(([path, load]) => [path, () => this.noted(load())]),
		),
	};

	/** With all that follows from them. */
	async finish(): Promise<void> {
		while (this.underWay.size > 0) {
			await Promise.allSettled(this.underWay);
			await new Promise(setImmediate); // whoever waited goes on, and may load more
		}
	}

	private noted<T>(loading: Promise<T>): Promise<T> {
		const end = () => this.underWay.delete(loading);
		this.underWay.add(loading);
		loading.then(end, end);
		return loading;
	}
}
