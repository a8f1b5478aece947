/** Milliseconds of script in each frame: the game's callbacks and all that goes on from them. */
let times: number[] = [];
let started = 0;
let frame = 0;

const request = window.requestAnimationFrame.bind(window);

// Import this before the game, which asks for its frames here.
window.requestAnimationFrame = (callback) => {
	const handle = request((time) => {
		if (time !== frame) {
			started = performance.now();
			times.push(0);
		}
		frame = time;
		callback(time);
	});
	// Promises that the callback has kept go on before this.
	request(() => {
		times[times.length - 1] = performance.now() - started;
	});
	return handle;
};

export async function frames(count: number): Promise<void> {
	for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
}

/**
 * Does the same thing several times, and gives the longest of the frames that follow. A busy machine only adds to what a
 * frame takes, so the shortest first one counts, the shortest second one, and so on.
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
	/** Frames. */
	count: number;
	rounds: number;
	after?: () => unknown;
}
