const PERIOD = 1000 / 60;
/**
 * Longest time by which a frame may come too early, in milliseconds. Screens do not refresh at exactly equal intervals.
 */
const TOLERANCE = PERIOD / 4;

/** Functions for the two halves of a frame. Promise callbacks that are due run between the two calls. */
export interface Frames {
	beginFrame(dt: number): void;
	finishFrame(dt: number): void;
}

/** Runs at most 60 frames per second, in step with the screen. Runs no frames while the page is hidden. */
export class FrameLoop {
	private last = 0;
	private due = 0;
	private dt = 0;
	/** True before the first frame, and again after the page was hidden. */
	private isFirstFrame = true;
	private isStopped = false;

	constructor(private readonly frames: Frames) {
		this.schedule();
	}

	/**
	 * Leaves out the time while the page was hidden. Otherwise this time would count as one very long frame. Call this
	 * when the page becomes visible again.
	 */
	skipHiddenTime(): void {
		this.isFirstFrame = true;
	}

	stop(): void {
		this.isStopped = true;
	}

	/** Requests two callbacks for the next frame of the screen. The browser runs promise callbacks between them. */
	private schedule(): void {
		requestAnimationFrame((time) => this.begin(time));
		requestAnimationFrame(() => this.finish());
	}

	private begin(time: number): void {
		this.dt = 0;
		if (this.isStopped) return;

		this.schedule();
		if (time < this.due - TOLERANCE) return;

		// A slightly late frame does not delay the next frame. Otherwise fast screens would get fewer than 60 frames per
		// second.
		this.due = Math.max(this.due, time - PERIOD / 2) + PERIOD;
		const elapsed = time - this.last;
		this.dt = (this.isFirstFrame ? Math.min(elapsed, PERIOD) : elapsed) / 1000;
		this.last = time;
		this.isFirstFrame = false;
		this.frames.beginFrame(this.dt);
	}

	private finish(): void {
		if (this.dt > 0) this.frames.finishFrame(this.dt);
	}
}
