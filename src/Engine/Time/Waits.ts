interface Wait {
	secondsLeft: number;
	resolve: () => void;
}

/**
 * Tolerance for rounding errors in the sum of frame times, in seconds. Without it, a wait could end one frame too late.
 */
const ROUNDING = 1e-6;

/** Creates promises that resolve at the beginning of a later frame, before the components are updated. */
export class Waits {
	private waits: Wait[] = [];

	/** Returns a promise that resolves in the next frame. */
	nextFrame(): Promise<void> {
		return this.wait(0);
	}

	/** Returns a promise that resolves in the first frame after the delay. The delay pauses while no frames run. */
	wait(seconds: number): Promise<void> {
		return new Promise((resolve) => {
			this.waits.push({ secondsLeft: seconds, resolve });
		});
	}

	/** Resolves all promises that are due in this frame. */
	advance(dt: number): void {
		const waits = this.waits;
		if (waits.length === 0) return;

		this.waits = [];
		for (const wait of waits) {
			wait.secondsLeft -= dt;
			if (wait.secondsLeft > ROUNDING) this.waits.push(wait);
			else wait.resolve();
		}
	}

	/**
	 * Deletes all waits. Their promises never resolve, because waiting code must not continue after the engine has
	 * stopped.
	 */
	clear(): void {
		this.waits = [];
	}
}
