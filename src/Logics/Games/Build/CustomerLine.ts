import { engine } from "@/Engine/Running";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { BuildStore } from "./BuildStore";
import { PlaceRow } from "./PlaceRow";
import { StoreHeroSlot } from "./StoreHeroSlot";

const { eHeroLineUp, eBuying } = EnumStoreHeroSlotState;

/** Seconds that the next customer needs to move up. */
const MOVE_UP_S = 1.3;

/** What is saved of the customers, by seat; nothing where no worker ever was. */
export type SavedCustomers = [heros?: Saved, targetIds?: Saved, targetCounts?: Saved, uuids?: Saved];
type Saved = readonly (number | null)[] | null;

/** The customer seats of one worker. One customer buys at a time. */
export class CustomerLine extends PlaceRow<StoreHeroSlot> {
	/** The next customer is moving up. */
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

	/** Each frame, in seconds. */
	OnUpdate(dt: number): void {
		for (let i = 0; i < this.slots.length; i++) this.slots[i].OnUpdate(dt);
	}

	FindBuying(): StoreHeroSlot | undefined {
		return this.slots.find(({ state }) => state === eBuying);
	}

	/** Lets the next customer buy, unless another does; with the pause he moves up first. */
	async FindAndBeginBuying(isPause: boolean): Promise<void> {
		const next = this.isMovingUp ? undefined : this.FindHeroNeedBuying();
		if (!next) return;

		if (isPause) {
			this.isMovingUp = true;
			await engine.waits.wait(MOVE_UP_S);
			this.isMovingUp = false;
		}
		// A change of the worker may have sent him away; then it is the turn of whoever has come since.
		if (this.slots.includes(next)) next.BeginBuying();
		else this.FindHeroNeedBuying()?.BeginBuying();
	}

	/** The customer leaves; those behind him move up with their countdowns. */
	Remove(index: number): void {
		this.take(index);
	}

	/** Opens the seat that was paid for, and gives it. */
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
