interface Wait {
	secondsLeft: number;
	resolve: () => void;
}

/** Frame times are added up in floating point: a wait ends a microsecond early rather than a frame late. */
const ROUNDING = 1e-6;

/** Promises that resolve in a later frame, before its updates, in the order in which they began. */
export class Waits {
	private waits: Wait[] = [];

	/** Resolves in the next frame, never in this one. */
	nextFrame(): Promise<void> {
		return this.wait(0);
	}

	/** Resolves in the first frame at which the frame times since this call add up to the delay. */
	wait(seconds: number): Promise<void> {
		return new Promise((resolve) => {
			this.waits.push({ secondsLeft: seconds, resolve });
		});
	}

	/** Waits begun from here on belong to the frame after. */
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

	/** Forgets them: a stopped run never goes on where it waited. */
	clear(): void {
		this.waits = [];
	}
}
