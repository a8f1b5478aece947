/** Common fields of staff seats, customer seats, cargo slots and cages. */
interface Slot {
	state: number;
	unlockPropCount: number;
	isShowGuide: boolean;
}

/**
 * Slot at which the pointing hand can point. `consume` is the price of a locked slot, in gold. `staffIndex` is null if
 * the search found nothing.
 */
export interface FoundSlot {
	consume: number;
	staffIndex: number | null;
}

export function indexOrNull<Kind>(slots: readonly Kind[], fits: (slot: Kind) => boolean): number | null {
	const index = slots.findIndex(fits);
	return index < 0 ? null : index;
}

/**
 * Returns a matching slot. Searches the last column first, and each column from its beginning. Each column contains the
 * slots of one staff seat.
 */
export function findInLastColumn<Kind>(columns: readonly Kind[][], fits: (slot: Kind) => boolean): Kind | undefined {
	return columns.map((column) => column.find(fits)).findLast((found) => found !== undefined);
}

/** Returns the cheapest slot in this state. */
export function cheapest<Kind extends Slot>(slots: readonly Kind[], state: number): Kind | undefined {
	const locked = slots.filter((slot) => slot.state === state);
	const price = Math.min(...locked.map(({ unlockPropCount }) => unlockPropCount));
	return locked.find(({ unlockPropCount }) => unlockPropCount === price);
}

export function foundSlotOf(staffIndex: number | undefined, slot: Slot | undefined): FoundSlot {
	return { consume: slot?.unlockPropCount ?? Number.MAX_SAFE_INTEGER, staffIndex: staffIndex ?? null };
}

/** Sets `isShowGuide` to true for `target`, and to false for all other `slots`. */
export function pointOnlyAt(slots: readonly Slot[], target?: Slot): void {
	for (const slot of slots) slot.isShowGuide = slot === target;
}
