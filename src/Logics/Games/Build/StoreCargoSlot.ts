import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { BatchSlot } from "./BatchSlot";

/** Cargo slot for one batch of goods. */
export class StoreCargoSlot extends BatchSlot {
	/** Id of the product's `TBuildingItem` row. */
	cargoId = 0;
	/**
	 * Price of one unit in gold, set by `CreateCargo`. Tasks count this price, but customers pay the product's current
	 * price.
	 */
	price = 0;
	icon = "";
	/** Level of the product, set by `CreateCargo`. */
	lv = 0;

	get storeId(): number {
		return this.buildId;
	}

	/** Prepares the slot for a batch. Call `InitNew` or `InitOld` next, to add the goods. */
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

	protected override SaveReady(): void {
		Get(M_BuildStore).ProductCargoEnd(this.storeId, this.staffIndex, this.index);
	}
}
