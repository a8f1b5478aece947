/*
 * Provides the time and cancellable timers of the browser.
 */
import type { Clock } from "../Time/Clock";

export class BrowserClock implements Clock {
	now(): number {
		return Date.now();
	}

	/**
	 * Unlike `now`, this value does not jump when the system clock is changed.
	 */
	ticks(): number {
		return performance.now();
	}

	alarm(callback: () => void, delay: number): () => void {
		const handle = setTimeout(callback, delay);
		return () => clearTimeout(handle);
	}
}
