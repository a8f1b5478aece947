const WARM_UP = 200;

/** Returns the median time of many calls of `work`, in milliseconds. */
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
