/** Callback that receives the progress, from 0 to 1. */
export type LoadProgress = (progress: number) => void;

export type LoadDone<R> = (result: R) => void;

/** Calls `load` for each key. The order of the results can differ from the order of the keys. */
export function loadAll<R>(
	keys: readonly string[],
	load: (key: string, done: LoadDone<R>) => void,
	{ onProgress, onComplete }: { onProgress?: LoadProgress | null; onComplete?: LoadDone<R[]> | null },
): void {
	const results: R[] = [];
	if (keys.length === 0) onComplete?.(results);

	for (const key of keys) {
		load(key, (result) => {
			results.push(result);
			onProgress?.(results.length / keys.length);
			if (results.length === keys.length) onComplete?.(results);
		});
	}
}
