import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";

/** A place for one batch of goods: it waits for its turn, is produced, then sold unit by unit. */
export class StoreCargoSlot {
	state = EnumStoreCargoSlotState.eLock;
	staff: WorkerInfo | null = null;
	storeId = 0;
	staffIndex = 0;
	index = 0;

	/** The product, a `TBuildingItem`, and what it was like when the batch was ordered. */
	cargoId = 0;
	price = 0;
	icon = "";
	lv = 0;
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

	/** Takes a batch; `InitNew` or `InitOld` says how far it is. */
	CreateCargo(staff: WorkerInfo, storeId: number, staffIndex: number, index: number, isAuto: boolean): this {
		this.setPlace(staff, storeId, staffIndex, index);
		this.isAuto = isAuto;
		const product = productOf(staff);
		this.cargoId = product.id;
		this.price = product.Price;
		this.productTime = Math.trunc(product.Cd);
		this.icon = product.Icon;
		this.lv = product.lv.lv;
		return this;
	}

	InitNew(staff: WorkerInfo): void {
		const { Count, Cd } = productOf(staff);
		const start = Get(M_BuildStore).CalcCargoTimeStampStart(this.storeId, this.staffIndex, this.index);
		this.leftCount = Count;
		this.finishTimeStamp = start + 1000 * Cd;
		this.state = EnumStoreCargoSlotState.eWaitProduce;
	}

	InitOld(count: number, finishTimeStamp: number): void {
		const isReady = finishTimeStamp <= NetData.TimeStamp;
		this.leftCount = count;
		this.finishTimeStamp = isReady ? 0 : finishTimeStamp;
		this.state = isReady ? EnumStoreCargoSlotState.eSale : EnumStoreCargoSlotState.eWaitProduce;
	}

	CreateEmpty(staff: WorkerInfo | null, storeId: number, staffIndex: number, index: number, isAuto: boolean): this {
		this.setPlace(staff, storeId, staffIndex, index);
		this.isAuto = isAuto;
		this.state = EnumStoreCargoSlotState.eEmpty;
		return this;
	}

	CreateLock(staff: WorkerInfo | null, storeId: number, staffIndex: number, index: number, price: number): this {
		this.setPlace(staff, storeId, staffIndex, index);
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
		Get(M_BuildStore).ProductCargoEnd(this.storeId, this.staffIndex, this.index);
		this.finishTimeStamp = 0;
	}

	SellOut(): void {
		this.leftCount--;
	}

	IsSellEnd(): boolean {
		return this.leftCount <= 0;
	}

	private setPlace(staff: WorkerInfo | null, storeId: number, staffIndex: number, index: number): void {
		this.staff = staff;
		this.storeId = storeId;
		this.staffIndex = staffIndex;
		this.index = index;
	}
}

function productOf(staff: WorkerInfo): BaseWorkerItem {
	return staff.Product as BaseWorkerItem;
}
