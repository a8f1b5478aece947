import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, isCave, TBuilding } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";

/** Staff seat for one worker in a store or a cave. */
export class StoreStaffSlot {
	state = EnumStoreStaffSlotState.eLevelLock;
	staff: WorkerInfo | null = null;
	/** Building level from which the seat can be bought. */
	unlockLevel = 0;
	readonly unlockProp = EnumItemType.eGold;
	unlockPropCount = 0;
	/** True if the pointing hand for the novice task points at this seat. */
	isShowGuide = false;

	constructor(
		readonly mBuildId: EnumBuild,
		public index: number,
	) {}

	AddStaff(worker: WorkerInfo): void {
		this.staff = worker;
		this.state = EnumStoreStaffSlotState.eEmployed;
	}

	Unlock(): void {
		this.staff = null;
		this.state = EnumStoreStaffSlotState.eUnlock;
	}

	WaitUnlock(level: number, price: number, index: number): void {
		this.lock(level, price, index);
		this.state = EnumStoreStaffSlotState.eWaitUnlock;
	}

	LevelLock(level: number, price: number, index: number): void {
		this.lock(level, price, index);
		this.state = EnumStoreStaffSlotState.eLevelLock;
	}

	/**
	 * If the building's level is now high enough, offers this locked seat for sale and returns true. A seat with the
	 * price 0 opens immediately instead, and the result is false.
	 */
	async LevelCheck(level: number): Promise<boolean> {
		if (this.state !== EnumStoreStaffSlotState.eLevelLock || level < this.unlockLevel) return false;
		this.WaitUnlock(this.unlockLevel, this.unlockPropCount, this.index);
		if (this.unlockPropCount > 0) return true;

		const model = isCave(TBuilding.row(this.mBuildId)) ? M_BuildCave : M_BuildStore;
		await Get<M_BuildCave | M_BuildStore>(model).UnlockStaff(this.mBuildId, this.index);
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUnlockStaff);
		return false;
	}

	private lock(level: number, price: number, index: number): void {
		this.unlockLevel = level;
		this.unlockPropCount = price;
		this.index = index;
	}
}
