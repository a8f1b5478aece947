/** Source of the engine's time: the device clock in the browser, or a clock that tests move forward step by step. */
export interface Clock {
	/** Returns the current time in milliseconds since 1970. The player may set the clock back. */
	now(): number;
	/**
	 * Returns the time since a fixed moment before the start of the engine, in milliseconds. The value never decreases.
	 */
	ticks(): number;
	/**
	 * Calls the callback once, after `delay` milliseconds. Even if the delay is 0, `alarm` returns before the callback is
	 * called. Returns a function that cancels the alarm.
	 */
	alarm(callback: () => void, delay: number): () => void;
}
