import { BFW } from "@/Core/BaseFrameWork/BFW";
import { type EnumBuild, TBuilding, type TBuildingRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Level } from "@/Logics/Commons/Level";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { BatchSlot } from "./BatchSlot";
import { BuildBase } from "./BuildBase";
import type { StaffRow } from "./StaffRow";
import type { StoreStaffSlot } from "./StoreStaffSlot";

/**
 * Base class of stores and caves: buildings with staff seats. The gold that the player spends on seats, slots and
 * skills becomes experience of the building.
 */
export abstract class StaffedBuilding extends BuildBase {
	id!: EnumBuild;
	buildConfig!: TBuildingRow;
	/** All unlocked staff seats, then the next seat to unlock, if there is one. */
	staffs: StoreStaffSlot[] = [];

	/** Number of cargo slots or cages that order batches automatically. */
	autoCount = 0;
	/** Largest allowed number of cargo slots or cages that order batches automatically. */
	autoTotal = 0;

	private mStaff!: StaffRow;

	protected abstract newStaffRow(row: TBuildingRow): StaffRow;

	/** Lets the building's model save the level and the experience. The player gets `exp` fame. */
	protected abstract saveExp(exp: number): Promise<void>;

	/** Tells the building's window that the player can now buy this staff seat. */
	protected abstract emitSeatForSale(index: number): void;

	InitStore(id: EnumBuild, level: number, exp: number): void {
		const row = TBuilding.row(id);
		this.id = id;
		this.buildConfig = row;
		this.icon = row.icon_in_building;
		this.name = row.name;
		this.lvInfo = new Level(level, exp);
		this.UpdateLevelLimit();
		this.mStaff = this.newStaffRow(row);
		this.staffs = this.mStaff.slots;
	}

	InitStaff(workerIds: readonly (number | null)[]): void {
		this.mStaff.Init(workerIds, this.lvInfo.lv);
	}

	CanAddStaff(index: number): boolean {
		if (index >= this.staffs.length) {
			engine.platform.console.error("超出职员列表");
			return false;
		}
		return this.staffs[index].state === EnumStoreStaffSlotState.eUnlock;
	}

	AddStaff(index: number, workerId: number): void {
		this.mStaff.AddStaff(index, workerId);
	}

	/** Unlocks a staff seat. The price counts as experience for the building. */
	UnlockStaff(index: number): true {
		this.AddExp(this.mStaff.Unlock(index, this.lvInfo.lv).unlockPropCount);
		return true;
	}

	IsStaffAllUnlock(): boolean {
		return this.mStaff.IsAllUnlock();
	}

	ChangeAutoCount(isAuto: boolean): void {
		this.autoCount += isAuto ? 1 : -1;
	}

	/** Calculates `autoTotal` from the building skills. */
	abstract UpdateAutoTotal(): void;

	/** Adds experience, and raises the level if possible. Returns false if the building already has the highest level. */
	override async AddExp(exp: number): Promise<boolean> {
		this.lvInfo.exp += exp;
		if (this.lvInfo.isMaxLevel) return false;

		const isLevelUp = this.lvInfo.exp >= this.lvInfo.needUpgradeExp;
		if (isLevelUp) this.levelUp();
		else BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateExp, this.id);

		await this.saveExp(exp);
		if (isLevelUp) BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildingUpgrade, this.id, this.lvInfo.lv);
		return true;
	}

	/** Raises the level as often as the experience allows. */
	Uplevel(): void {
		const { lvInfo } = this;
		while (!lvInfo.isMaxLevel && lvInfo.exp >= lvInfo.needUpgradeExp) {
			lvInfo.exp -= lvInfo.needUpgradeExp;
			lvInfo.lv++;
			this.UpdateLevelLimit();
		}
	}

	protected levelUp(): void {
		this.Uplevel();
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateLv, this.id);
		for (const slot of this.staffs) this.checkStaffSlot(slot);
	}

	protected countAutos(slots: readonly BatchSlot[][]): void {
		this.autoCount = slots.flat().filter(({ isAuto }) => isAuto).length;
		this.UpdateAutoTotal();
	}

	/** Sets `isMaxLevel` and `needUpgradeExp` for the current level. */
	private UpdateLevelLimit(): void {
		const { lvInfo, buildConfig } = this;
		lvInfo.isMaxLevel = lvInfo.lv >= buildConfig.exp_cost.length;
		lvInfo.needUpgradeExp = lvInfo.isMaxLevel ? 0 : buildConfig.exp_cost[lvInfo.lv];
	}

	private async checkStaffSlot(slot: StoreStaffSlot): Promise<void> {
		if (await slot.LevelCheck(this.lvInfo.lv)) this.emitSeatForSale(slot.index);
	}
}
