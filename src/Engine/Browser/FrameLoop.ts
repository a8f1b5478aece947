const PERIOD = 1000 / 60;
/** Tolerance for frames that come too early, in milliseconds. Needed because screens are not perfectly regular. */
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
	/** True if the next frame is the first frame since the start or since the page became visible again. */
	private isFirstFrame = true;
	private isStopped = false;

	constructor(private readonly frames: Frames) {
		this.schedule();
	}

	/**
	 * Must be called when the page becomes visible again. Otherwise the next frame would be as long as the time for which
	 * the page was hidden.
	 */
	skipHiddenTime(): void {
		this.isFirstFrame = true;
	}

	stop(): void {
		this.isStopped = true;
	}

	/**
	 * Requests two callbacks for the same frame of the screen. The browser runs promise callbacks between the two, and
	 * draws after both.
	 */
	private schedule(): void {
		requestAnimationFrame((time) => this.begin(time));
		requestAnimationFrame(() => this.finish());
	}

	private begin(time: number): void {
		this.dt = 0;
		if (this.isStopped) return;

		this.schedule();
		if (time < this.due - TOLERANCE) return;

		// If this frame came slightly late, the next frame is still due at its regular time. Otherwise fast screens would
		// get fewer than 60 frames per second on average.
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
