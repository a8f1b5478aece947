/*
 * Adapts `BatchQueue` to a store: makes free, locked and filled cargo slots for one staff seat,
 * and passes repeat orders to the store model.
 */
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { BatchQueue } from "./BatchQueue";
import type { BuildStore } from "./BuildStore";
import { StoreCargoSlot } from "./StoreCargoSlot";

/** Cargo slots of one staff seat. */
export class StoreCargoQueue extends BatchQueue<StoreCargoSlot> {
	constructor(
		private readonly store: BuildStore,
		private readonly staffIndex: number,
	) {
		// Reads the parameter `store`, because `this.store` is not set until `super` returns. With
		// `staffIndex` 1, the slots use the second price list.
		super(store.buildConfig.item_post_unlock_cost[staffIndex]);
	}

	protected override newEmpty(index: number): StoreCargoSlot {
		return new StoreCargoSlot().CreateEmpty(this.staff, this.store.id, this.staffIndex, index, false);
	}

	protected override newLock(index: number, price: number): StoreCargoSlot {
		return new StoreCargoSlot().CreateLock(this.staff, this.store.id, this.staffIndex, index, price);
	}

	protected override newBatch(staff: WorkerInfo, index: number, isAuto: boolean): StoreCargoSlot {
		// Refills the slot object already at `index` and returns that same object, so the slot
		// must exist and `staff` must have a product.
		return this.slots[index].CreateCargo(staff, this.store.id, this.staffIndex, index, isAuto);
	}

	protected override orderAgain(): void {
		Get(M_BuildStore).AddCargo(this.store.id, this.staffIndex, true);
	}
}
