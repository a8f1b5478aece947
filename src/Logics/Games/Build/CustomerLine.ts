import { engine } from "@/Engine/Running";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { BuildStore } from "./BuildStore";
import { SlotRow } from "./SlotRow";
import { StoreHeroSlot } from "./StoreHeroSlot";

const { eHeroLineUp, eBuying } = EnumStoreHeroSlotState;

/** Time that the next customer needs to move up, in seconds. */
const MOVE_UP_S = 1.3;

/**
 * Saved customers of one staff seat, in the order of the customer seats. The lists can be missing if the staff seat has
 * never had a worker.
 */
export type SavedCustomers = [heros?: Saved, targetIds?: Saved, targetCounts?: Saved, uuids?: Saved];
type Saved = readonly (number | null)[] | null;

/** Customer seats of one staff seat. Only one customer buys at a time. */
export class CustomerLine extends SlotRow<StoreHeroSlot> {
	/** True while the next customer is moving up. */
	private isMovingUp = false;

	constructor(
		private readonly store: BuildStore,
		private readonly staffIndex: number,
	) {
		super(store.buildConfig.customer_pos_cost[staffIndex]);
	}

	Init(staff: WorkerInfo | null, ...[heros, targetIds, targetCounts, uuids]: SavedCustomers): void {
		this.slots.length = 0;
		heros?.forEach((hero, index) => {
			const seat = this.newEmpty(index);
			this.slots.push(seat);
			if (!hero || !staff) return;
			seat.HeroEnter(hero, targetIds?.[index] ?? 0, targetCounts?.[index] ?? 0, staff, index, uuids?.[index] ?? 0);
		});
		this.addNextLock();
	}

	/** Continues the customers' countdowns. Runs each frame; `dt` is the frame time in seconds. */
	OnUpdate(dt: number): void {
		for (let i = 0; i < this.slots.length; i++) this.slots[i].OnUpdate(dt);
	}

	FindBuying(): StoreHeroSlot | undefined {
		return this.slots.find(({ state }) => state === eBuying);
	}

	/**
	 * Lets the next customer buy. Does nothing while another customer buys or moves up. `isPause` gives the next customer
	 * time to move up first.
	 */
	async FindAndBeginBuying(isPause: boolean): Promise<void> {
		const next = this.isMovingUp ? undefined : this.FindHeroNeedBuying();
		if (!next) return;

		if (isPause) {
			this.isMovingUp = true;
			await engine.waits.wait(MOVE_UP_S);
			this.isMovingUp = false;
		}
		// During the wait, the customer `next` can lose the seat, for example because the player changes the worker. Then
		// the first waiting customer buys.
		if (this.slots.includes(next)) next.BeginBuying();
		else this.FindHeroNeedBuying()?.BeginBuying();
	}

	/** Removes the customer. The customers behind move up. */
	Remove(index: number): void {
		this.removeSlot(index);
	}

	/** Opens the customer seat that the player has paid for, and returns this seat. */
	Unlock(): StoreHeroSlot {
		const seat = this.slots[this.slots.length - 1].CreateEmpty();
		this.addNextLock();
		return seat;
	}

	protected override newEmpty(index: number): StoreHeroSlot {
		return new StoreHeroSlot(this.store, this.staffIndex, index).CreateEmpty();
	}

	protected override newLock(index: number, price: number): StoreHeroSlot {
		return new StoreHeroSlot(this.store, this.staffIndex, index).CreateLock(price);
	}

	private FindHeroNeedBuying(): StoreHeroSlot | undefined {
		const next = this.slots.find(({ state }) => state === eHeroLineUp || state === eBuying);
		return next?.state === eHeroLineUp ? next : undefined;
	}
}
