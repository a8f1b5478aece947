import { Listeners } from "./Scene/Listeners";

type BusListener = (argument?: unknown) => void;

/**
 * Sends named events to their listeners. An event can have one argument. `emit` calls the listeners before it returns.
 */
export class EventBus {
	private readonly listeners: Listeners;

	constructor(name: string) {
		this.listeners = new Listeners(() => name);
	}

	on(name: string, listener: BusListener, target?: unknown): void {
		this.listeners.add(name, listener, { target });
	}

	/** Adds a listener that is called only for the next event. */
	once(name: string, listener: BusListener, target?: unknown): void {
		this.listeners.add(name, listener, { target, once: true });
	}

	/** Removes listeners of this event. An undefined `listener` or `target` matches all listeners. */
	off(name: string, listener?: BusListener, target?: unknown): void {
		this.listeners.remove(name, listener, target);
	}

	emit(name: string, argument?: unknown): void {
		this.listeners.call(name, [argument]);
	}
}
