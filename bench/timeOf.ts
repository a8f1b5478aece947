const WARM_UP = 200;

/** Milliseconds that a call takes: the median of many, so that a busy machine tells little. */
export function timeOf(work: () => void, calls = 1000): number {
	for (let i = 0; i < WARM_UP; i++) work();
	const times = Array.from({ length: calls }, () => {
		const start = performance.now();
		work();
		return performance.now() - start;
	});
	return medianOf(times);
}

export function medianOf(times: number[]): number {
	return times.sort((a, b) => a - b)[times.length >> 1];
}
