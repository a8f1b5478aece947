import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Cargo slot in a store, or cage in a cave. Has room for one batch. */
export abstract class BatchSlot {
	state = EnumStoreCargoSlotState.eLock;
	staff: WorkerInfo | null = null;
	buildId = 0;
	staffIndex = 0;
	index = 0;

	/** Production time of the batch, in whole seconds. */
	productTime = 0;
	/** Number of units left in the batch. */
	leftCount = 0;
	/** Time when the batch will be ready, in milliseconds on the game clock. 0 if the slot holds no unfinished batch. */
	finishTimeStamp = 0;
	/** True if a new batch is ordered automatically after this batch has been removed. */
	isAuto = false;

	readonly unlockProp = EnumItemType.eGold;
	unlockPropCount = 0;
	/** True if the pointing hand for the novice task points at this slot. */
	isShowGuide = false;

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	/** Time until the batch is ready, in whole seconds. */
	get CountDown_Second(): string {
		return String(Math.floor(Math.max(this.RemainingSeconds, 0)));
	}

	InitNew(staff: WorkerInfo): void {
		const { Count, Cd } = staff.Product as BaseWorkerItem;
		this.leftCount = Count;
		this.finishTimeStamp = this.CalcStart() + 1000 * Cd;
		this.state = EnumStoreCargoSlotState.eWaitProduce;
	}

	InitOld(count: number, finishTimeStamp: number): void {
		const isReady = finishTimeStamp <= NetData.TimeStamp;
		this.leftCount = count;
		this.finishTimeStamp = isReady ? 0 : finishTimeStamp;
		this.state = isReady ? EnumStoreCargoSlotState.eSale : EnumStoreCargoSlotState.eWaitProduce;
	}

	CreateEmpty(staff: WorkerInfo | null, buildId: number, staffIndex: number, index: number, isAuto: boolean): this {
		this.setPosition(staff, buildId, staffIndex, index);
		this.isAuto = isAuto;
		this.state = EnumStoreCargoSlotState.eEmpty;
		return this;
	}

	CreateLock(staff: WorkerInfo | null, buildId: number, staffIndex: number, index: number, price: number): this {
		this.setPosition(staff, buildId, staffIndex, index);
		this.unlockPropCount = price;
		this.state = EnumStoreCargoSlotState.eLock;
		return this;
	}

	LockToEmpty(): void {
		this.state = EnumStoreCargoSlotState.eEmpty;
	}

	BeginProduce(): void {
		this.state = EnumStoreCargoSlotState.eProduce;
	}

	/** Marks a finished batch as ready. Runs each frame; `now` is the game clock in milliseconds. */
	OnUpdate(now: number): void {
		if (this.state === EnumStoreCargoSlotState.eProduce && this.finishTimeStamp <= now) this.OverTime();
	}

	/** Marks the batch as ready and lets the building's model save this. */
	OverTime(): void {
		this.state = EnumStoreCargoSlotState.eSale;
		this.SaveReady();
		this.finishTimeStamp = 0;
	}

	SellOut(): void {
		this.leftCount--;
	}

	IsSellEnd(): boolean {
		return this.leftCount <= 0;
	}

	/** Returns when a new batch in this slot can start, in milliseconds on the game clock. */
	protected abstract CalcStart(): number;

	/** Lets the building's model save that the batch is ready. */
	protected abstract SaveReady(): void;

	private setPosition(staff: WorkerInfo | null, buildId: number, staffIndex: number, index: number): void {
		this.staff = staff;
		this.buildId = buildId;
		this.staffIndex = staffIndex;
		this.index = index;
	}
}
