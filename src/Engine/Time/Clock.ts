/** Source of the engine's time: the device clock in the browser, or a clock that tests move forward step by step. */
export interface Clock {
	/** Returns the current time in milliseconds since 1970. The player may set the clock back. */
	now(): number;
	/** Returns a time in milliseconds for measuring durations. Unlike `now`, this time never goes back. */
	ticks(): number;
	/**
	 * Calls the callback once after `delay` milliseconds. Never calls it immediately, even if `delay` is 0. Returns a
	 * function that cancels the alarm.
	 */
	alarm(callback: () => void, delay: number): () => void;
}
