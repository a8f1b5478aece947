/** Returns an empty slot (null) for each cost that is 0. */
export function freeSlots(costs: readonly number[]): null[] {
	return costs.filter((cost) => cost === 0).map(() => null);
}

/** Removes the entry at the index, and adds an empty entry at the end. */
export function removeSlot<Value>(slots: (Value | null)[], index: number, empty: Value | null = null): void {
	slots.splice(index, 1);
	slots.push(empty);
}

/**
 * Times at which the batches of a staff seat are ready, in milliseconds. Null if the batch is already ready or the
 * slot is free.
 */
type Ends = (number | null)[];

/**
 * Removes the end time of a batch. If the batch was not ready, the following batches become ready earlier.
 * `production.time` is the time that a batch takes, in milliseconds.
 */
export function removeBatchEnd(ends: Ends, index: number, production: { time: number; now: number }): void {
	const { time, now } = production;
	const removed = ends[index];
	removeSlot(ends, index);
	if (!removed) return;

	const hadBegun = removed - time < now;
	const first = ends.findIndex((end, i) => end && i < index);
	if (hadBegun) setEndsFrom(ends, index, { time, start: now });
	else if (first >= 0) setEndsFrom(ends, first + 1, { time, start: ends[first] as number });
}

function setEndsFrom(ends: Ends, from: number, { time, start }: { time: number; start: number }): void {
	let end = start;
	for (let i = from; i < ends.length; i++) {
		if (!ends[i]) continue;
		end += time;
		ends[i] = end;
	}
}
