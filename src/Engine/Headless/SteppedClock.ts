import type { Clock } from "../Time/Clock";

interface Alarm {
	callback: () => void;
	due: number;
}

/** Clock on which time only passes during calls of `advance`. */
export class SteppedClock implements Clock {
	private elapsed = 0;
	private readonly alarms = new Set<Alarm>();

	/** `start` is the date and time when the run begins, in milliseconds since 1970. */
	constructor(private start: number) {}

	now(): number {
		return this.start + this.elapsed;
	}

	ticks(): number {
		return this.elapsed;
	}

	alarm(callback: () => void, delay: number): () => void {
		const alarm = { callback, due: this.elapsed + delay };
		this.alarms.add(alarm);
		return () => this.alarms.delete(alarm);
	}

	/** Simulates that the player changes the time of the device clock. Timers are not affected. */
	shift(milliseconds: number): void {
		this.start += milliseconds;
	}

	/** Moves the time forward and calls each alarm at its due time. Promise callbacks run after each alarm. */
	async advance(milliseconds: number, runPromiseCallbacks: () => Promise<void>): Promise<void> {
		const end = this.elapsed + milliseconds;
		for (let alarm = this.next(end); alarm; alarm = this.next(end)) {
			this.elapsed = Math.max(this.elapsed, alarm.due);
			this.alarms.delete(alarm);
			alarm.callback();
			await runPromiseCallbacks();
		}
		this.elapsed = end;
	}

	private next(end: number): Alarm | null {
		let first: Alarm | null = null;
		for (const alarm of this.alarms) {
			if (alarm.due <= end && (!first || alarm.due < first.due)) first = alarm;
		}
		return first;
	}
}
