import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** A place for one batch in a store or a cave: it waits for its turn, is produced, then taken unit by unit. */
export abstract class CargoSlot {
	state = EnumStoreCargoSlotState.eLock;
	staff: WorkerInfo | null = null;
	buildId = 0;
	staffIndex = 0;
	index = 0;

	/** Whole seconds. */
	productTime = 0;
	/** Units that are left. */
	leftCount = 0;
	/** When the batch is ready, on the game clock in milliseconds; 0: it is, or there is none. */
	finishTimeStamp = 0;
	/** Ordered again when it is gone. */
	isAuto = false;

	readonly unlockProp = EnumItemType.eGold;
	unlockPropCount = 0;
	/** The finger of the guide points here. */
	isShowGuide = false;

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	/** Whole seconds, for display. */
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
		this.setPlace(staff, buildId, staffIndex, index);
		this.isAuto = isAuto;
		this.state = EnumStoreCargoSlotState.eEmpty;
		return this;
	}

	CreateLock(staff: WorkerInfo | null, buildId: number, staffIndex: number, index: number, price: number): this {
		this.setPlace(staff, buildId, staffIndex, index);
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

	/** Looks each frame whether the batch is ready. */
	OnUpdate(now: number): void {
		if (this.state === EnumStoreCargoSlotState.eProduce && this.finishTimeStamp <= now) this.OverTime();
	}

	/** The batch is ready. The model saves that within the call. */
	OverTime(): void {
		this.state = EnumStoreCargoSlotState.eSale;
		this.TellReady();
		this.finishTimeStamp = 0;
	}

	SellOut(): void {
		this.leftCount--;
	}

	IsSellEnd(): boolean {
		return this.leftCount <= 0;
	}

	/** When a new batch can begin here: the building's model knows. */
	protected abstract CalcStart(): number;

	/** Has the model save that the batch is ready. */
	protected abstract TellReady(): void;

	private setPlace(staff: WorkerInfo | null, buildId: number, staffIndex: number, index: number): void {
		this.staff = staff;
		this.buildId = buildId;
		this.staffIndex = staffIndex;
		this.index = index;
	}
}
