import { logFailure } from "../Log";
import type { Clock } from "./Clock";

interface Timer {
	callback: () => void;
	due: number;
	/** Delay that `setInterval` was called with, in milliseconds. Undefined for a timeout. */
	interval?: number;
	cancelAlarm?: () => void;
}

/** Longest delay that browsers support, in milliseconds. A longer delay would end immediately. */
const LONGEST_ALARM = 2 ** 31 - 1;
/** Tolerance in milliseconds, because platforms may end a delay slightly too early. */
const TOLERANCE = 1;

/**
 * Timeouts and intervals that do not depend on frames. They can be longer than the longest delay that browsers support.
 */
export class Timers {
	/** Time between two calls of an interval with a delay of 0, in milliseconds. */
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

	/** Stops a timeout or interval. Unknown handles and 0 are ignored. */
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

	/**
	 * Starts the alarm for a timer. The alarm may end before the timer is due, because an alarm lasts at most
	 * `LONGEST_ALARM`.
	 */
	private wait(handle: number, timer: Timer): void {
		const delay = Math.min(timer.due - this.clock.ticks(), LONGEST_ALARM);
		timer.cancelAlarm = this.clock.alarm(() => this.alarmEnded(handle, timer), atLeastZero(delay));
	}

	private alarmEnded(handle: number, timer: Timer): void {
		if (timer.due - this.clock.ticks() > TOLERANCE) this.wait(handle, timer);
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
