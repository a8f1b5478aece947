import { M } from "@/Core/MVVM/MVCS/MVCS";
import { engine } from "@/Engine/Running";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";

/** Base class of the store model. Holds the stores by id and answers questions about them. */
export abstract class Stores extends M {
	protected readonly mStoreMap = new Map<number, BuildStore>();
	/** Id of the store whose window was opened last. */
	mBuildId = 0;

	GetStore(storeId: number): BuildStore {
		return this.mStoreMap.get(storeId) as BuildStore;
	}

	SetBuildId(storeId: number): void {
		this.mBuildId = storeId;
	}

	/** Returns whether the cargo slot holds a batch, finished or not. */
	FindCargoInAppointPosition(storeId: number, staffIndex: number, index: number): boolean {
		const cargo = this.GetStore(storeId).cargos[staffIndex]?.[index];
		return cargo !== undefined && cargo.state > EnumStoreCargoSlotState.eEmpty;
	}

	/** Returns the uids of the customers who must leave if the worker on this staff seat is replaced. */
	GetEvictHeroList(storeId: number, staffIndex: number): number[] {
		const seats = this.GetStore(storeId).heros[staffIndex] ?? [];
		return seats.flatMap(({ uuid }) => uuid || []);
	}

	/** Returns whether a worker in the store makes the item. */
	FindStaffInStore(storeId: number, itemId: number): boolean {
		return this.staffFor(storeId, itemId).length > 0;
	}

	FindStaffIndexInStore(storeId: number, itemId: number): number {
		return this.GetStore(storeId).FindHeroNeedCargo(itemId)[0] ?? 0;
	}

	/** Returns whether the store has the item for sale or has a batch of the item on order. */
	FindCargoInStore(storeId: number, itemId: number): boolean {
		const store = this.GetStore(storeId);
		return store.FindHeroNeedCargo(itemId).some((staff) => store.FindSaleAndProductCargoIndex(staff) !== null);
	}

	/** Returns whether the store has enough batches of the item. The name says the opposite. */
	CheckStoreStillLackCargo(storeId: number, itemId: number): boolean {
		const store = this.GetStore(storeId);
		const staff = store.FindHeroNeedCargo(itemId);
		return staff.length > 0 && staff.every((staffIndex) => store.StaffSlotLackCargo(staffIndex) === null);
	}

	protected staffFor(storeId: number, itemId: number): number[] {
		const staff = this.GetStore(storeId).FindHeroNeedCargo(itemId);
		if (staff.length === 0) engine.platform.console.log("商店内没有找到生产对应物品的职员");
		return staff;
	}
}
