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
	// This second callback runs later in the same frame. The measured time therefore includes code that continues after
	// promises.
	request(() => {
		times[times.length - 1] = performance.now() - started;
	});
	return handle;
};

export async function frames(count: number): Promise<void> {
	for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
}

/**
 * Does an action several times, and returns the longest script time of a frame after the action, in milliseconds. Other
 * programs on the machine can only make frames slower, so for each frame the shortest time of all rounds counts.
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
