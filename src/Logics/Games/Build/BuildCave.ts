import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumTaskType, type TBuildingRow, TMonsterType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_BuildCave_Data } from "@/Logics/Managers/NetManager/NetReqResDataCaveStucture";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import type { SavedBatches } from "./BatchQueue";
import { CaveMonsterQueue } from "./CaveMonsterQueue";
import type { CaveMonsterSlot } from "./CaveMonsterSlot";
import { StaffedBuilding } from "./StaffedBuilding";
import { StaffRow } from "./StaffRow";
import { type FoundSlot, findInLastColumn, foundSlotOf, indexOrNull, pointOnlyAt } from "./slotSearch";
import { workerOf } from "./workerOf";

type Saved = StorageData_BuildCave_Data;
const { eEmpty, eSale } = EnumCaveMonsterSlotState;

export interface FoundCage extends FoundSlot {
	monsterIndex: number | null;
}

/** State of a monster cave while the game runs. `M_BuildCave` saves the changes. */
export class BuildCave extends StaffedBuilding {
	/** Cages by staff seat: all open cages, then the next cage to unlock, if there is one. */
	monsters: CaveMonsterSlot[][] = [];
	private mQueues: CaveMonsterQueue[] = [];

	override InitStore(id: EnumBuild, level: number, exp: number): void {
		super.InitStore(id, level, exp);
		this.mQueues = this.buildConfig.worker_pos_cost.map((_, staffIndex) => new CaveMonsterQueue(this, staffIndex));
		this.monsters = this.mQueues.map(({ slots }) => slots);
	}

	/** Restores the batches in all cages from the save data. Also updates `autoCount`. */
	InitMonster(
		staffs: Saved["staffs"],
		counts: Saved["monsterCounts"],
		finishTimeStamps: Saved["monsterTimeStamps"],
		autos: Saved["isAutos"],
	): void {
		for (let s = 0; s < Math.min(counts.length, this.mQueues.length); s++) {
			this.InitMonsterDetail(workerOf(staffs[s]), s, counts[s], finishTimeStamps[s], autos[s]);
		}
		this.countAutos(this.monsters);
	}

	InitMonsterDetail(staff: WorkerInfo | null, s: number, ...saved: SavedBatches): void {
		this.mQueues[s].Init(staff, ...saved);
	}

	/** Marks batches as ready when their time is over. Runs each frame. */
	OnUpdate(): void {
		const now = NetData.TimeStamp;
		for (let s = 0; s < this.staffs.length; s++) this.mQueues[s].OnUpdate(now);
	}

	/**
	 * Puts a worker on the staff seat. Loads the seat's cages from the save data, because the local server has just
	 * changed them.
	 */
	ReplaceStaff(s: number, workerId: number): void {
		for (const { isAuto } of this.monsters[s]) if (isAuto) this.ChangeAutoCount(false);

		const saved = NetData.StorageData.buildCave.caves[this.id];
		this.InitMonsterDetail(workerOf(workerId), s, saved.monsterCounts[s], saved.monsterTimeStamps[s], saved.isAutos[s]);
		this.AddStaff(s, workerId);
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateCaveInfo);
	}

	// ---- monsters and cages

	/** Orders a batch of monsters for an empty cage. */
	AddMonster(s: number, index: number, isAuto: boolean): CaveMonsterSlot {
		const slot = this.mQueues[s].Add(this.staffs[s].staff as WorkerInfo, index, isAuto);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eCatchMonster, slot.monsterId);
		return slot;
	}

	DelMonster(s: number, index: number): void {
		this.mQueues[s].Remove(index);
		engine.platform.console.log("DelMonster", s, index);
	}

	/** Starts to catch the next batch after a batch has become ready. */
	ProductMonsterEnd(s: number): void {
		this.mQueues[s].FindAndBeginProduce();
	}

	/** Takes one monster out of the cage. */
	SellMonster(s: number, index: number): void {
		this.monsters[s][index].SellOut();
	}

	CalcCargoTimeStampStart(s: number, index: number): number {
		return this.mQueues[s].CalcStart(index);
	}

	/** Unlocks the next cage of the staff seat `s`. The price counts as experience for the cave. */
	UnlockMonster(s: number): true {
		this.AddExp(this.mQueues[s].Unlock().unlockPropCount);
		return true;
	}

	IsMonsterAllUnlock(s: number): boolean {
		return this.mQueues[s].IsAllUnlock();
	}

	/** Returns the index of the first empty cage of a staff seat. Returns null if no cage is empty. */
	FindMonsterSlotIndex(s: number): number | null {
		return indexOrNull(this.monsters[s], ({ state, leftCount }) => state === eEmpty && leftCount <= 0);
	}

	/** Returns whether a caught monster of this kind waits in the cave. */
	FindMonster(monsterId: number): boolean {
		return this.staffs.some(
			({ staff, index }) =>
				staff?.Product?.id === monsterId && this.monsters[index].some(({ state }) => state === eSale),
		);
	}

	// ---- pointing hand for the novice task

	/** Finds an empty cage whose worker catches monsters of this type. */
	FindAttachFirstCanProduct(monsterType: number): FoundCage {
		const wanted = TMonsterType.getConfig(monsterType)?.monster_id ?? [];
		const slot = findInLastColumn(
			this.monsters,
			({ state, staff }) => state === eEmpty && wanted.includes(staff?.Product?.id ?? 0),
		);
		return { ...foundSlotOf(slot?.staffIndex, slot), monsterIndex: slot?.index ?? null };
	}

	SetCargoGuideShow(s: number, index: number): void {
		pointOnlyAt(this.monsters.flat(), this.monsters[s][index]);
	}

	HideMonsterGuideShow(): void {
		pointOnlyAt(this.monsters.flat());
	}

	// ---- other functions of `StaffedBuilding` that caves override

	override UpdateAutoTotal(): void {
		this.autoTotal = Get(M_Skill).GetAutoCount(this.id);
	}

	protected override newStaffRow(row: TBuildingRow): StaffRow {
		return new StaffRow(row);
	}

	protected override saveExp(exp: number): Promise<void> {
		return Get(M_BuildCave).AddExp(this.id, exp);
	}

	protected override emitSeatForSale(index: number): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveLevelLockStaff, this.id, index);
	}
}
