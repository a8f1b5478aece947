import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { TBuildingRow } from "@/Datas/TableConfig";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { StoreStaffSlot } from "./StoreStaffSlot";

/** Staff seats of a store or a cave: all open seats, then the next seat to unlock, if there is one. */
export class StaffRow {
	readonly slots: StoreStaffSlot[] = [];

	constructor(private readonly building: TBuildingRow) {}

	private get mMaxCountStaff(): number {
		return this.building.worker_pos_unlock_level.length;
	}

	/**
	 * Creates the seats from the saved worker ids. null stands for a free seat. Ignores surplus ids, which a newer
	 * version of the game may have saved.
	 */
	Init(workerIds: readonly (number | null)[], buildingLevel: number): void {
		this.slots.length = 0;
		for (const id of workerIds.slice(0, this.mMaxCountStaff)) {
			const slot = new StoreStaffSlot(this.building.id, this.slots.length);
			slot.Unlock();
			this.slots.push(slot);
			if (id) this.AddStaff(slot.index, id);
		}
		if (workerIds.length > 0) this.addNext(buildingLevel);
	}

	AddStaff(index: number, workerId: number): void {
		const worker = Get(M_Worker).ownWorkers[workerId];
		if (worker) this.slots[index].AddStaff(worker);
	}

	Unlock(index: number, buildingLevel: number): StoreStaffSlot {
		const slot = this.slots[index];
		slot.Unlock();
		this.addNext(buildingLevel);
		return slot;
	}

	/**
	 * Returns whether all staff seats are unlocked. Ignores the last seat while the building's level is too low for it.
	 */
	IsAllUnlock(): boolean {
		return (
			this.slots.length === this.mMaxCountStaff && this.slots.at(-1)?.state !== EnumStoreStaffSlotState.eWaitUnlock
		);
	}

	private addNext(buildingLevel: number): void {
		const index = this.slots.length;
		if (index >= this.mMaxCountStaff) return;

		const level = this.building.worker_pos_unlock_level[index];
		const price = this.building.worker_pos_cost[index];
		const slot = new StoreStaffSlot(this.building.id, index);
		if (level <= buildingLevel) slot.WaitUnlock(level, price, index);
		else slot.LevelLock(level, price, index);
		this.slots.push(slot);
	}
}
