import { logFailure } from "../Log";
import type { Clock } from "./Clock";

interface Timer {
	callback: () => void;
	due: number;
	/** Milliseconds from firing to firing; none for a timeout. */
	interval?: number;
}

/** Platforms count delays in 32 bits and fire longer ones at once. */
const LONGEST_ALARM = 2 ** 31 - 1;

/** Wall-clock timeouts and intervals, independent of frames and as long as one likes. */
export class Timers {
	/** What an interval of 0 comes to: browsers wait as long, a stepped run takes the length of its step. */
	shortestInterval = 4;
	private readonly timers = new Map<number, Timer>();
	private lastHandle = 0;
	private cancelAlarm: (() => void) | null = null;
	private alarmAt = Number.POSITIVE_INFINITY;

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
		if (handle) this.timers.delete(handle);
	}

	clearAll(): void {
		this.timers.clear();
		this.cancelAlarm?.();
		this.cancelAlarm = null;
		this.alarmAt = Number.POSITIVE_INFINITY;
	}

	get count(): number {
		return this.timers.size;
	}

	private add(timer: Timer): number {
		this.timers.set(++this.lastHandle, timer);
		this.setAlarm(timer.due);
		return this.lastHandle;
	}

	private setAlarm(due: number): void {
		if (due >= this.alarmAt) return;

		this.cancelAlarm?.();
		this.alarmAt = due;
		const delay = Math.min(due - this.clock.ticks(), LONGEST_ALARM);
		this.cancelAlarm = this.clock.alarm(() => this.ring(), atLeastZero(delay));
	}

	/** Fires the earliest timer that is due, then waits for the next: so continuations run between two timers. */
	private ring(): void {
		this.alarmAt = Number.POSITIVE_INFINITY;
		const [handle, timer] = this.earliest() ?? [];
		if (handle === undefined || !timer) return;

		if (timer.due <= this.clock.ticks()) this.fire(handle, timer);
		const next = this.earliest();
		if (next) this.setAlarm(next[1].due);
	}

	private earliest(): [number, Timer] | null {
		let first: [number, Timer] | null = null;
		for (const entry of this.timers) {
			if (!first || entry[1].due < first[1].due) first = entry;
		}
		return first;
	}

	private fire(handle: number, timer: Timer): void {
		if (timer.interval === undefined) this.timers.delete(handle);
		else timer.due = this.clock.ticks() + (timer.interval || this.shortestInterval);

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
