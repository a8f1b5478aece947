import { Listeners } from "./Scene/Listeners";

type BusListener = (argument?: unknown) => void;

/** Named events with one argument, delivered at once, also while another one is being delivered. Nobody listening is no fault. */
export class EventBus {
	private readonly listeners: Listeners;

	constructor(name: string) {
		this.listeners = new Listeners(() => name);
	}

	on(name: string, listener: BusListener, target?: unknown): void {
		this.listeners.add(name, listener, { target });
	}

	/** Taken off before it is called. */
	once(name: string, listener: BusListener, target?: unknown): void {
		this.listeners.add(name, listener, { target, once: true });
	}

	/** Without a listener all of the name go. */
	off(name: string, listener?: BusListener, target?: unknown): void {
		this.listeners.remove(name, listener, target);
	}

	emit(name: string, argument?: unknown): void {
		this.listeners.call(name, [argument]);
	}
}
