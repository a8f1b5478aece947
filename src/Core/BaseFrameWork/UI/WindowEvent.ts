import { logFailure } from "@/Engine/Log";

export type WindowHandler = (windowKey: string) => void;

/** Handlers for the opening or closing of windows. Can contain the same handler several times. */
export class WindowEvent {
	private mEntries: { handler: WindowHandler; target: unknown }[] = [];

	Register(handler: WindowHandler, target: unknown): void {
		this.mEntries.push({ handler, target });
	}

	/** Removes one entry with this handler and target. Other equal entries stay. */
	Unregister(handler: WindowHandler, target: unknown): void {
		const index = this.mEntries.findIndex((entry) => entry.handler === handler && entry.target === target);
		if (index >= 0) this.mEntries.splice(index, 1);
	}

	/** Calls all handlers. A handler that is removed by an earlier handler is not called any more. */
	Emit(windowKey: string): void {
		for (const entry of [...this.mEntries]) {
			if (!this.mEntries.includes(entry)) continue;
			try {
				entry.handler.call(entry.target, windowKey);
			} catch (error) {
				logFailure(`a listener of window <${windowKey}>`, error);
			}
		}
	}

	Clear(): void {
		this.mEntries = [];
	}
}
