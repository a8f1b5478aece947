/** A place of a building, whatever it is for. */
interface Slot {
	state: number;
	unlockPropCount: number;
	isShowGuide: boolean;
}

/** Where the guide may point. When nothing was found, the price is higher than any and the places are null. */
export interface GuidePlace {
	consume: number;
	staffIndex: number | null;
}

export function placeOf<Kind>(slots: readonly Kind[], fits: (slot: Kind) => boolean): number | null {
	const index = slots.findIndex(fits);
	return index < 0 ? null : index;
}

/** The first place that fits, of the last staff seat that has one. */
export function findInLastColumn<Kind>(columns: readonly Kind[][], fits: (slot: Kind) => boolean): Kind | undefined {
	return columns.map((column) => column.find(fits)).findLast((found) => found !== undefined);
}

/** Of equally cheap ones the first. */
export function cheapest<Kind extends Slot>(slots: readonly Kind[], state: number): Kind | undefined {
	const locked = slots.filter((slot) => slot.state === state);
	const price = Math.min(...locked.map(({ unlockPropCount }) => unlockPropCount));
	return locked.find(({ unlockPropCount }) => unlockPropCount === price);
}

export function placeAt(staffIndex: number | undefined, slot: Slot | undefined): GuidePlace {
	return { consume: slot?.unlockPropCount ?? Number.MAX_SAFE_INTEGER, staffIndex: staffIndex ?? null };
}

/** Moves the finger of the guide; without a target it goes away. */
export function pointOnlyAt(slots: readonly Slot[], target?: Slot): void {
	for (const slot of slots) slot.isShowGuide = slot === target;
}
