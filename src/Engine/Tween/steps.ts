/** Part of a tween. `advance` returns the rest of the frame time, or null if the step has not ended. */
export interface Step {
	/** Prepares the step. Called each time before the step runs, also in a repetition. */
	begin(): void;
	advance(dt: number, run: Run): number | null;
}

/** Running tween to which a step belongs. Steps check `isOver`, because a callback may have stopped the tween. */
export interface Run {
	readonly isOver: boolean;
}

/**
 * Step that takes a fixed time. `prepare` is called when the step begins. It returns a function that applies the
 * changes for a progress from 0 to 1.
 */
export class TimedStep implements Step {
	private elapsed = 0;
	private show: (progress: number) => void = () => {};

	constructor(
		private readonly seconds: number,
		private readonly prepare: () => (progress: number) => void,
	) {}

	begin(): void {
		this.elapsed = 0;
		this.show = this.prepare();
	}

	advance(dt: number): number | null {
		this.elapsed += dt;
		const isOver = this.elapsed >= this.seconds;
		this.show(isOver ? 1 : this.elapsed / this.seconds);
		return isOver ? this.elapsed - this.seconds : null;
	}
}

export class CallStep implements Step {
	constructor(private readonly callback: () => void) {}

	begin(): void {}

	advance(dt: number): number {
		this.callback();
		return dt;
	}
}

export class SequenceStep implements Step {
	private index = 0;

	constructor(private readonly steps: readonly Step[]) {}

	begin(): void {
		this.index = 0;
		this.steps[0]?.begin();
	}

	advance(dt: number, run: Run): number | null {
		let left: number | null = dt;
		while (this.index < this.steps.length) {
			left = this.steps[this.index].advance(left, run);
			if (left === null || run.isOver) return null;

			this.index++;
			this.steps[this.index]?.begin();
		}
		return left;
	}
}

/** Step that runs several steps at the same time. Ends when all of them have ended. */
export class ParallelStep implements Step {
	private running: readonly Step[] = [];

	constructor(private readonly steps: readonly Step[]) {}

	begin(): void {
		this.running = this.steps;
		for (const step of this.steps) step.begin();
	}

	advance(dt: number, run: Run): number | null {
		let left = dt;
		this.running = this.running.filter((step) => {
			if (run.isOver) return true;
			const rest = step.advance(dt, run);
			if (rest !== null) left = Math.min(left, rest);
			return rest === null;
		});
		return this.running.length === 0 ? left : null;
	}
}

export class RepeatStep implements Step {
	private done = 0;

	constructor(
		private readonly step: Step,
		private readonly times: number,
	) {}

	begin(): void {
		this.done = 0;
		this.step.begin();
	}

	advance(dt: number, run: Run): number | null {
		let left = dt;
		while (this.done < this.times) {
			const rest = this.step.advance(left, run);
			if (rest === null || run.isOver) return null;

			this.done++;
			this.step.begin();
			// An endless repetition continues in the next frame if a round takes no time. Otherwise this loop would never
			// end.
			if (rest === left && this.times === Number.POSITIVE_INFINITY) return null;
			left = rest;
		}
		return left;
	}
}
