import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { CargoSlot } from "./CargoSlot";

/** A place for one batch of goods. */
export class StoreCargoSlot extends CargoSlot {
	/** The product, a `TBuildingItem`, and what it was like when the batch was ordered. */
	cargoId = 0;
	price = 0;
	icon = "";
	lv = 0;

	get storeId(): number {
		return this.buildId;
	}

	/** Takes a batch; `InitNew` or `InitOld` says how far it is. */
	CreateCargo(staff: WorkerInfo, storeId: number, staffIndex: number, index: number, isAuto: boolean): this {
		this.CreateEmpty(staff, storeId, staffIndex, index, isAuto);
		const product = staff.Product as BaseWorkerItem;
		this.cargoId = product.id;
		this.price = product.Price;
		this.productTime = Math.trunc(product.Cd);
		this.icon = product.Icon;
		this.lv = product.lv.lv;
		return this;
	}

	protected override CalcStart(): number {
		return Get(M_BuildStore).CalcCargoTimeStampStart(this.storeId, this.staffIndex, this.index);
	}

	protected override TellReady(): void {
		Get(M_BuildStore).ProductCargoEnd(this.storeId, this.staffIndex, this.index);
	}
}
