import type { Clock } from "../Time/Clock";

interface Alarm {
	callback: () => void;
	due: number;
}

/** Time that moves only when a test moves it. */
export class SteppedClock implements Clock {
	private elapsed = 0;
	private readonly alarms = new Set<Alarm>();

	/** `start` is the wall time at which the run begins; a test may set the wall clock later through `shift`. */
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

	/** The player sets the device's clock: timers take no notice. */
	shift(milliseconds: number): void {
		this.start += milliseconds;
	}

	/** Moves on, ringing each alarm at its own time; `settle` lets continuations run after each. */
	async advance(milliseconds: number, settle: () => Promise<void>): Promise<void> {
		const end = this.elapsed + milliseconds;
		for (let alarm = this.next(end); alarm; alarm = this.next(end)) {
			this.elapsed = Math.max(this.elapsed, alarm.due);
			this.alarms.delete(alarm);
			alarm.callback();
			await settle();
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
