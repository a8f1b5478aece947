/** One place for each that costs nothing. */
export function freePlaces(costs: readonly number[]): null[] {
	return costs.filter((cost) => cost === 0).map(() => null);
}

/** Empties a place; those behind it move up. */
export function removePlace<Value>(row: (Value | null)[], index: number, empty: Value | null = null): void {
	row.splice(index, 1);
	row.push(empty);
}

/** When the batches of a staff seat are ready; null: there is none, or it is ready. */
type Ends = (number | null)[];

/** Removes a batch's end. A seat produces one batch after the other, so those behind it are ready earlier. */
export function removeEnd(ends: Ends, index: number, production: { time: number; now: number }): void {
	const { time, now } = production;
	const removed = ends[index];
	removePlace(ends, index);
	if (!removed) return;

	const hadBegun = removed - time < now;
	const first = ends.findIndex((end, place) => end && place < index);
	if (hadBegun) queueUp(ends, index, { time, start: now });
	else if (first >= 0) queueUp(ends, first + 1, { time, start: ends[first] as number });
}

function queueUp(ends: Ends, from: number, { time, start }: { time: number; start: number }): void {
	let end = start;
	for (let place = from; place < ends.length; place++) {
		if (!ends[place]) continue;
		end += time;
		ends[place] = end;
	}
}
