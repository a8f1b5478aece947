const PERIOD = 1000 / 60;
/** Screens are not quite regular: a frame may come so much early and still count. */
const EARLY = PERIOD / 4;

/** The two halves of a frame; all promise continuations run between them. */
export interface Frames {
	beginFrame(dt: number): void;
	finishFrame(dt: number): void;
}

/** Runs at most 60 frames a second, in step with the screen, and none while the page is hidden. */
export class FrameLoop {
	private last = 0;
	private due = 0;
	private dt = 0;
	private isReturning = true;
	private isStopped = false;

	constructor(private readonly frames: Frames) {
		this.schedule();
	}

	/** The page was hidden: the time away is no frame time. */
	skipTimeAway(): void {
		this.isReturning = true;
	}

	stop(): void {
		this.isStopped = true;
	}

	/** Two callbacks of the same screen frame, so that continuations run between them and before drawing. */
	private schedule(): void {
		requestAnimationFrame((time) => this.begin(time));
		requestAnimationFrame(() => this.finish());
	}

	private begin(time: number): void {
		this.dt = 0;
		if (this.isStopped) return;

		this.schedule();
		if (time < this.due - EARLY) return;

		// Counted from when it was due, or the average would fall below 60 a second on quick screens.
		this.due = Math.max(this.due, time - PERIOD / 2) + PERIOD;
		const elapsed = time - this.last;
		this.dt = (this.isReturning ? Math.min(elapsed, PERIOD) : elapsed) / 1000;
		this.last = time;
		this.isReturning = false;
		this.frames.beginFrame(this.dt);
	}

	private finish(): void {
		if (this.dt > 0) this.frames.finishFrame(this.dt);
	}
}
