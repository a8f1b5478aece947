import { logFailure } from "../Log";

// biome-ignore lint/suspicious/noExplicitAny: each kind of event has its own arguments, and `Node.on` checks their types
type Callback = (...args: any[]) => void;

interface Listener {
	callback: Callback;
	target: unknown;
	capture: boolean;
	once: boolean;
	removed: boolean;
}

/**
 * Stores callbacks by kind of event. Callbacks can be removed and added while `call` is running. Removed callbacks are
 * then skipped, and added callbacks wait for the next `call`.
 */
export class Listeners {
	private readonly byKind = new Map<string, Listener[]>();

	/** `owner` returns the name of the object to which the listeners belong, for the log. */
	constructor(private readonly owner: () => string) {}

	add(kind: string, callback: Callback, { target = undefined as unknown, capture = false, once = false } = {}): void {
		const listeners = this.byKind.get(kind) ?? [];
		const known = listeners.some(
			(one) => one.callback === callback && one.target === target && one.capture === capture,
		);
		if (known) return;

		// Creates a new list, because `run` may still be looping over the old list.
		this.byKind.set(kind, [...listeners, { callback, target, capture, once, removed: false }]);
	}

	remove(kind: string, callback?: Callback, target?: unknown, capture?: boolean): void {
		this.drop(
			kind,
			(one) =>
				(callback === undefined || one.callback === callback) &&
				(target === undefined || one.target === target) &&
				(capture === undefined || one.capture === capture),
		);
	}

	removeTarget(target: unknown): void {
		for (const kind of [...this.byKind.keys()]) this.drop(kind, (one) => one.target === target);
	}

	removeAll(): void {
		for (const kind of [...this.byKind.keys()]) this.drop(kind, () => true);
	}

	has(kind: string): boolean {
		return this.byKind.has(kind);
	}

	/**
	 * Calls the listeners of this kind. If `capture` is defined, only calls the listeners that were added with this
	 * value.
	 */
	call(kind: string, args: unknown[], capture?: boolean): void {
		const listeners = this.byKind.get(kind);
		if (!listeners) return;

		if (capture === undefined) {
			this.run(kind, listeners, args, true);
			this.run(kind, listeners, args, false);
		} else {
			this.run(kind, listeners, args, capture);
		}
	}

	private run(kind: string, listeners: Listener[], args: unknown[], capture: boolean): void {
		for (const listener of listeners) {
			if (listener.removed || listener.capture !== capture) continue;

			if (listener.once) this.drop(kind, (one) => one === listener);
			try {
				listener.callback.apply(listener.target, args);
			} catch (error) {
				logFailure(`a "${kind}" listener of ${this.owner()}`, error);
			}
		}
	}

	private drop(kind: string, matches: (listener: Listener) => boolean): void {
		const listeners = this.byKind.get(kind);
		if (!listeners) return;

		const kept = listeners.filter((listener) => {
			if (matches(listener)) listener.removed = true;
			return !listener.removed;
		});
		if (kept.length === 0) this.byKind.delete(kind);
		else this.byKind.set(kind, kept);
	}
}
