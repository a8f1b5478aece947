import { M } from "@/Core/MVVM/MVCS/MVCS";
import { engine } from "@/Engine/Running";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";

/** The stores by id, and what is asked about them. */
export abstract class Stores extends M {
	protected readonly mStoreMap = new Map<number, BuildStore>();
	/** The store whose window was opened last. */
	mBuildId = 0;

	GetStore(storeId: number): BuildStore {
		return this.mStoreMap.get(storeId) as BuildStore;
	}

	SetBuildId(storeId: number): void {
		this.mBuildId = storeId;
	}

	/** Whether there is a batch. */
	FindCargoInAppointPosition(storeId: number, staffIndex: number, index: number): boolean {
		const cargo = this.GetStore(storeId).cargos[staffIndex]?.[index];
		return cargo !== undefined && cargo.state > EnumStoreCargoSlotState.eEmpty;
	}

	/** The heroes who would lose their seats if the staff changed. */
	GetEvictHeroList(storeId: number, staffIndex: number): number[] {
		const seats = this.GetStore(storeId).heros[staffIndex] ?? [];
		return seats.flatMap(({ uuid }) => uuid || []);
	}

	/** Whether somebody in the store makes what a hero wants. */
	FindStaffInStore(storeId: number, itemId: number): boolean {
		return this.staffFor(storeId, itemId).length > 0;
	}

	FindStaffIndexInStore(storeId: number, itemId: number): number {
		return this.GetStore(storeId).FindHeroNeedCargo(itemId)[0] ?? 0;
	}

	/** Whether there is or will be some of it. */
	FindCargoInStore(storeId: number, itemId: number): boolean {
		const store = this.GetStore(storeId);
		return store.FindHeroNeedCargo(itemId).some((staff) => store.FindSaleAndProductCargoIndex(staff) !== null);
	}

	/** Despite its name true when there is enough of it again. */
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
