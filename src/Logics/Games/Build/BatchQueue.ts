import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { correctedEnd } from "@/Logics/Managers/NetManager/correctedEnd";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { removeBatchEnd } from "@/Logics/Managers/NetManager/ServerLogic/savedSlots";
import type { BatchSlot } from "./BatchSlot";
import { SlotRow } from "./SlotRow";

const { eEmpty, eWaitProduce, eProduce } = EnumStoreCargoSlotState;

/**
 * Saved batches of one staff seat, in the order of its slots. The lists can be missing if the seat has never had a
 * worker.
 */
export type SavedBatches = [counts?: Saved<number>, finishTimeStamps?: Saved<number>, autos?: Saved<boolean>];
type Saved<Value> = readonly (Value | null)[] | null;

/** Cargo slots or cages of one staff seat. The worker produces the batches one after the other. */
export abstract class BatchQueue<Slot extends BatchSlot> extends SlotRow<Slot> {
	protected staff: WorkerInfo | null = null;

	/** Puts a batch of the worker's product into the slot. */
	protected abstract newBatch(staff: WorkerInfo, index: number, isAuto: boolean): Slot;

	/** Orders the next automatic batch. Called after a batch with `isAuto` was removed. */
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
			batch.InitOld(count ?? 0, correctedEnd(end, duration));
		});
		this.addNextLock();
		this.FindAndBeginProduce();
	}

	/** Marks finished batches as ready. Runs each frame; `now` is the game clock in milliseconds. */
	OnUpdate(now: number): void {
		for (let i = 0; i < this.slots.length; i++) this.slots[i].OnUpdate(now);
	}

	Add(staff: WorkerInfo, index: number, isAuto: boolean): Slot {
		const slot = this.newBatch(staff, index, isAuto);
		slot.InitNew(staff);
		this.FindAndBeginProduce();
		return slot;
	}

	/**
	 * Removes a batch. If this batch was automatic, orders another one. If this batch was not ready yet, the batches
	 * behind it become ready earlier.
	 */
	Remove(index: number): void {
		const ends = this.slots.map(({ finishTimeStamp }) => finishTimeStamp || null);
		const { productTime, isAuto } = this.removeSlot(index);
		removeBatchEnd(ends, index, { time: productTime * 1000, now: NetData.TimeStamp });
		this.slots.forEach((slot, i) => {
			slot.finishTimeStamp = ends[i] ?? 0;
		});
		this.FindAndBeginProduce();
		if (isAuto) this.orderAgain();
	}

	/** Opens the slot that the player has paid for, and returns this slot. */
	Unlock(): Slot {
		const slot = this.slots[this.slots.length - 1];
		slot.LockToEmpty();
		this.addNextLock();
		return slot;
	}

	/** Returns when the worker can start a new batch in this slot, in milliseconds on the game clock. */
	CalcStart(index: number): number {
		const before = this.slots.findIndex(({ state }, i) => i === index || state <= eEmpty) - 1;
		return this.slots[before]?.finishTimeStamp || NetData.TimeStamp;
	}

	/** Starts the next waiting batch, unless another batch is in production. */
	FindAndBeginProduce(): void {
		this.FindNeedProduce()?.BeginProduce();
	}

	private FindNeedProduce(): Slot | undefined {
		const next = this.slots.find(({ state }) => state === eWaitProduce || state === eProduce);
		return next?.state === eWaitProduce ? next : undefined;
	}
}
