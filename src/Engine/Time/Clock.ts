/** Where a run gets its time from: the device in the browser, a hand-stepped clock in tests. */
export interface Clock {
	/** Wall time in milliseconds since the epoch. The player may set it back. */
	now(): number;
	/** Milliseconds since some moment before the run; they only ever grow. */
	ticks(): number;
	/** Calls back once after the delay, never within this call. The answer cancels it. */
	alarm(callback: () => void, delay: number): () => void;
}
