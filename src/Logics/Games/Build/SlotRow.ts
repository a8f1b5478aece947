/** Value of `eLock` in the state enums of cargo slots, cages and customer seats. */
const LOCKED = 0;

/** Cargo slots, cages or customer seats of one staff seat. The open slots come first, then the next slot to unlock. */
export abstract class SlotRow<Slot extends { state: number; index: number }> {
	readonly slots: Slot[] = [];

	/** `costs` holds the price in gold of every slot that the row can have. */
	constructor(private readonly costs: readonly number[]) {}

	protected abstract newEmpty(index: number): Slot;
	protected abstract newLock(index: number, price: number): Slot;

	IsAllUnlock(): boolean {
		return this.slots.length === this.costs.length && !this.hasLock;
	}

	protected addNextLock(): void {
		const index = this.slots.length;
		if (index < this.costs.length) this.slots.push(this.newLock(index, this.costs[index]));
	}

	/** Removes and returns a slot. Adds an empty slot behind the other open slots. */
	protected removeSlot(index: number): Slot {
		const [removed] = this.slots.splice(index, 1);
		const end = this.hasLock ? this.slots.length - 1 : this.slots.length;
		this.slots.splice(end, 0, this.newEmpty(end));
		this.slots.forEach((slot, index) => {
			slot.index = index;
		});
		return removed;
	}

	private get hasLock(): boolean {
		return this.slots.at(-1)?.state === LOCKED;
	}
}
