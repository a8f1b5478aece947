import { logFailure } from "../Log";
import type { Node } from "../Scene/Node";
import type { TweenRun } from "./Tween";

/** Runs all started tweens. Tweens of inactive nodes continue too. */
export class Tweens {
	private runs: TweenRun[] = [];

	constructor(private readonly frame: () => number) {}

	start(run: TweenRun): Promise<boolean> {
		return new Promise((resolve) => {
			run.resolve = resolve;
			run.startedInFrame = this.frame();
			run.step.begin();
			this.runs.push(run);
		});
	}

	stop(run: TweenRun): void {
		this.end(run, false);
	}

	stopAllOf(node: Node): void {
		for (const run of this.runs) {
			if (run.owner === node) this.end(run, false);
		}
	}

	stopAll(): void {
		for (const run of this.runs) this.end(run, false);
		this.runs = [];
	}

	/** Moves all tweens forward by the frame time. A new tween begins to move in the frame after its start. */
	advance(dt: number): void {
		if (this.runs.length === 0) return;

		for (const run of [...this.runs]) {
			if (run.isOver || run.startedInFrame >= this.frame()) continue;
			try {
				if (run.step.advance(dt, run) !== null) this.end(run, true);
			} catch (error) {
				logFailure(`a tween of ${run.owner ? `"${run.owner.path}"` : "an object"}`, error);
				this.end(run, false);
			}
		}
		this.runs = this.runs.filter((run) => !run.isOver);
	}

	private end(run: TweenRun, finished: boolean): void {
		if (run.isOver) return;
		run.isOver = true;
		run.resolve(finished);
	}
}
