/** The state of a place that waits to be paid for, whatever it is for. */
const LOCKED = 0;

/** Places of one kind: those that are open, then the next one to unlock. */
export abstract class PlaceRow<Slot extends { state: number; index: number }> {
	readonly slots: Slot[] = [];

	/** `costs` are the gold for every place there can be. */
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

	/** Takes a place away. Those behind it move up, and there is a free one at the end. */
	protected take(index: number): Slot {
		const [taken] = this.slots.splice(index, 1);
		const end = this.hasLock ? this.slots.length - 1 : this.slots.length;
		this.slots.splice(end, 0, this.newEmpty(end));
		this.slots.forEach((slot, place) => {
			slot.index = place;
		});
		return taken;
	}

	private get hasLock(): boolean {
		return this.slots.at(-1)?.state === LOCKED;
	}
}
