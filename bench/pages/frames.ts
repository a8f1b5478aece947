/** Script time of each measured frame, in milliseconds. */
let times: number[] = [];
let started = 0;
let frame = 0;

const request = window.requestAnimationFrame.bind(window);

// Import this file before the game. Otherwise the game's first frames would not be measured.
window.requestAnimationFrame = (callback) => {
	const handle = request((time) => {
		if (time !== frame) {
			started = performance.now();
			times.push(0);
		}
		frame = time;
		callback(time);
	});
	// Measures in a later callback of the same frame, so that code after an `await` is included.
	request(() => {
		times[times.length - 1] = performance.now() - started;
	});
	return handle;
};

export async function frames(count: number): Promise<void> {
	for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
}

/**
 * Returns the script time of the slowest frame after an action, in milliseconds. Repeats the action, because other
 * programs can delay single frames.
 */
export async function longestFrame(act: () => unknown, { count, rounds, after }: Round): Promise<number> {
	const shortest = Array<number>(count).fill(Number.POSITIVE_INFINITY);
	for (let round = 0; round < rounds; round++) {
		times = [];
		act();
		await frames(count + 1);
		for (let i = 0; i < count; i++) shortest[i] = Math.min(shortest[i], times[i]);
		await after?.();
	}
	return Math.max(...shortest);
}

interface Round {
	/** Number of frames to measure after each action. */
	count: number;
	rounds: number;
	/** Runs after the measured frames of each round. */
	after?: () => unknown;
}
