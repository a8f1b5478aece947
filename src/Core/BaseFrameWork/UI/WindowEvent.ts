import { logFailure } from "@/Engine/Log";

export type WindowHandler = (windowKey: string) => void;

/** Who is told when windows open or close. Entries count as often as they were added. */
export class WindowEvent {
	private mEntries: { handler: WindowHandler; target: unknown }[] = [];

	Register(handler: WindowHandler, target: unknown): void {
		this.mEntries.push({ handler, target });
	}

	/** Takes off the first entry of the two. */
	Unregister(handler: WindowHandler, target: unknown): void {
		const place = this.mEntries.findIndex((entry) => entry.handler === handler && entry.target === target);
		if (place >= 0) this.mEntries.splice(place, 1);
	}

	/** Who is taken off meanwhile is not called, and nobody is passed over. */
	Emit(windowKey: string): void {
		for (const entry of [...this.mEntries]) {
			if (!this.mEntries.includes(entry)) continue;
			try {
				entry.handler.call(entry.target, windowKey);
			} catch (error) {
				logFailure(`a listener to window <${windowKey}>`, error);
			}
		}
	}

	Clear(): void {
		this.mEntries = [];
	}
}
