import { logFailure } from "../Log";
import type { Clock } from "./Clock";

interface Timer {
	callback: () => void;
	due: number;
	/** Milliseconds from firing to firing; none for a timeout. */
	interval?: number;
	cancelAlarm?: () => void;
}

/** Platforms count delays in 32 bits and fire longer ones at once. */
const LONGEST_ALARM = 2 ** 31 - 1;
/** Platforms may ring an alarm a fraction of a millisecond too soon. */
const EARLY = 1;

/** Wall-clock timeouts and intervals, independent of frames and as long as one likes. */
export class Timers {
	/** What an interval of 0 comes to: browsers wait as long, a stepped run takes the length of its step. */
	shortestInterval = 4;
	private readonly timers = new Map<number, Timer>();
	private lastHandle = 0;

	constructor(private readonly clock: Clock) {}

	setTimeout(callback: () => void, delay = 0): number {
		return this.add({ callback, due: this.clock.ticks() + atLeastZero(delay) });
	}

	setInterval(callback: () => void, delay = 0): number {
		const interval = atLeastZero(delay);
		return this.add({ callback, due: this.clock.ticks() + interval, interval });
	}

	/** Unknown handles, 0 among them, are ignored. */
	clear(handle: number | null | undefined): void {
		if (!handle) return;

		this.timers.get(handle)?.cancelAlarm?.();
		this.timers.delete(handle);
	}

	clearAll(): void {
		for (const handle of this.timers.keys()) this.clear(handle);
	}

	get count(): number {
		return this.timers.size;
	}

	private add(timer: Timer): number {
		this.timers.set(++this.lastHandle, timer);
		this.wait(this.lastHandle, timer);
		return this.lastHandle;
	}

	/** Each has an alarm of its own, or they would queue for the one moment between two frames of a slow device. */
	private wait(handle: number, timer: Timer): void {
		const delay = Math.min(timer.due - this.clock.ticks(), LONGEST_ALARM);
		timer.cancelAlarm = this.clock.alarm(() => this.ring(handle, timer), atLeastZero(delay));
	}

	private ring(handle: number, timer: Timer): void {
		if (timer.due - this.clock.ticks() > EARLY) this.wait(handle, timer);
		else this.fire(handle, timer);
	}

	private fire(handle: number, timer: Timer): void {
		if (timer.interval === undefined) this.timers.delete(handle);
		else {
			timer.due = this.clock.ticks() + (timer.interval || this.shortestInterval);
			this.wait(handle, timer);
		}
		try {
			timer.callback();
		} catch (error) {
			logFailure("a timer", error);
		}
	}
}

function atLeastZero(delay: number): number {
	return Math.max(delay || 0, 0);
}
