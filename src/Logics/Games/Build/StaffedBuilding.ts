import { BFW } from "@/Core/BaseFrameWork/BFW";
import { type EnumBuild, TBuilding, type TBuildingRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Level } from "@/Logics/Commons/Level";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { BuildBase } from "./BuildBase";
import type { CargoSlot } from "./CargoSlot";
import type { StaffRow } from "./StaffRow";
import type { StoreStaffSlot } from "./StoreStaffSlot";

/** What stores and caves have in common: a level that rises with what is spent on them, and seats for workers. */
export abstract class StaffedBuilding extends BuildBase {
	id!: EnumBuild;
	buildConfig!: TBuildingRow;
	/** The seats that are open, then the next one to unlock. */
	staffs: StoreStaffSlot[] = [];

	/** Places that order by themselves: how many there are, and how many there may be. */
	autoCount = 0;
	autoTotal = 0;

	private mStaff!: StaffRow;

	protected abstract newStaffRow(row: TBuildingRow): StaffRow;

	/** Has the model save the level and the experience. */
	protected abstract saveExp(exp: number): Promise<void>;

	/** The building has risen, and this seat can be paid for from now on. */
	protected abstract tellStaffPayable(index: number): void;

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

	/** What the seat has cost is experience for the building. */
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

	/** Its skills say how many places may order by themselves. */
	abstract UpdateAutoTotal(): void;

	/** False: the building has reached its last level, and nothing is saved. */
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

	/** As many levels as the experience pays for. */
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

	protected countAutos(places: readonly CargoSlot[][]): void {
		this.autoCount = places.flat().filter(({ isAuto }) => isAuto).length;
		this.UpdateAutoTotal();
	}

	/** What the next level needs. The table has an entry for each level, the last one too. */
	private UpdateLevelLimit(): void {
		const { lvInfo, buildConfig } = this;
		lvInfo.isMaxLevel = lvInfo.lv >= buildConfig.exp_cost.length;
		lvInfo.needUpgradeExp = lvInfo.isMaxLevel ? 0 : buildConfig.exp_cost[lvInfo.lv];
	}

	private async checkStaffSlot(slot: StoreStaffSlot): Promise<void> {
		if (await slot.LevelCheck(this.lvInfo.lv)) this.tellStaffPayable(slot.index);
	}
}
