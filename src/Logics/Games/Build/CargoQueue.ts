import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { removeEnd } from "@/Logics/Managers/NetManager/ServerLogic/placeRows";
import { soundEnd } from "@/Logics/Managers/NetManager/soundEnd";
import type { CargoSlot } from "./CargoSlot";
import { PlaceRow } from "./PlaceRow";

const { eEmpty, eWaitProduce, eProduce } = EnumStoreCargoSlotState;

/** What is saved of the batches, by place; nothing where no worker ever was. */
export type SavedBatches = [counts?: Saved<number>, finishTimeStamps?: Saved<number>, autos?: Saved<boolean>];
type Saved<Value> = readonly (Value | null)[] | null;

/**
 * The places for one worker's batches, in a store or a cave. He produces one after the other; when each will be ready is
 * known from the moment it is ordered.
 */
export abstract class CargoQueue<Slot extends CargoSlot> extends PlaceRow<Slot> {
	protected staff: WorkerInfo | null = null;

	/** Puts a batch of what the worker makes into the place. */
	protected abstract newBatch(staff: WorkerInfo, index: number, isAuto: boolean): Slot;

	/** Has the building's model order a batch that orders itself. */
	protected abstract orderAgain(): void;

	Init(staff: WorkerInfo | null, ...[counts, finishTimeStamps, autos]: SavedBatches): void {
		this.staff = staff;
		this.slots.length = 0;
		if (!counts?.length) return;

		let duration = 0;
		counts.forEach((count, index) => {
			const end = finishTimeStamps?.[index] ?? 0;
			this.slots.push(this.newEmpty(index));
			if (!staff || !(count || end)) return;

			const batch = this.newBatch(staff, index, autos?.[index] ?? false);
			duration += batch.productTime * 1000;
			batch.InitOld(count ?? 0, soundEnd(end, duration));
		});
		this.addNextLock();
		this.FindAndBeginProduce();
	}

	/** Looks each frame whether a batch is ready. */
	OnUpdate(now: number): void {
		for (let i = 0; i < this.slots.length; i++) this.slots[i].OnUpdate(now);
	}

	Add(staff: WorkerInfo, index: number, isAuto: boolean): Slot {
		const slot = this.newBatch(staff, index, isAuto);
		slot.InitNew(staff);
		this.FindAndBeginProduce();
		return slot;
	}

	/** Takes a batch out. Those behind it are ready earlier; one that orders itself comes again at the end. */
	Remove(index: number): void {
		const ends = this.slots.map(({ finishTimeStamp }) => finishTimeStamp || null);
		const { productTime, isAuto } = this.take(index);
		removeEnd(ends, index, { time: productTime * 1000, now: NetData.TimeStamp });
		this.slots.forEach((slot, place) => {
			slot.finishTimeStamp = ends[place] ?? 0;
		});
		this.FindAndBeginProduce();
		if (isAuto) this.orderAgain();
	}

	/** Opens the place that was paid for, and gives it. */
	Unlock(): Slot {
		const slot = this.slots[this.slots.length - 1];
		slot.LockToEmpty();
		this.addNextLock();
		return slot;
	}

	/** When a batch at this place would begin: as soon as the one before it is ready. */
	CalcStart(index: number): number {
		const before = this.slots.findIndex(({ state }, place) => place === index || state <= eEmpty) - 1;
		return this.slots[before]?.finishTimeStamp || NetData.TimeStamp;
	}

	/** Begins with the batch whose turn it is, unless another is being made. */
	FindAndBeginProduce(): void {
		this.FindNeedProduce()?.BeginProduce();
	}

	private FindNeedProduce(): Slot | undefined {
		const next = this.slots.find(({ state }) => state === eWaitProduce || state === eProduce);
		return next?.state === eWaitProduce ? next : undefined;
	}
}
