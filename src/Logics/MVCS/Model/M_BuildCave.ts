import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { BuildCave } from "@/Logics/Games/Build/BuildCave";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { ReportParms_StoreLock_Prop, ReportParms_StoreLock_Worker } from "@/Logics/Managers/ReportManager/ReportParms";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { M_Skill } from "./M_Skill";
import { updateStaffRedPoint } from "./updateStaffRedPoint";

/**
 * Model of all monster caves, bought or not. `staffIndex` is the index of a staff seat. Each staff seat has its own
 * cages.
 */
export class M_BuildCave extends M {
	private readonly mCaveMap = new Map<number, BuildCave>();
	/** Id of the cave whose window was opened last. */
	mBuildId = 0;

	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eCaveGetInitData);
		for (const [key, data] of Object.entries(NetData.StorageData.buildCave.caves)) {
			const id = Number(key);
			if (!TBuilding.getConfig(id)) continue; // saved by a newer version of the game; stays in the save data

			const cave = new BuildCave();
			cave.InitStore(id, data.level, data.exp);
			cave.InitStaff(data.staffs);
			cave.InitMonster(data.staffs, data.monsterCounts, data.monsterTimeStamps, data.isAutos);
			this.mCaveMap.set(id, cave);
		}
	}

	OnUpdate(): void {
		for (const cave of this.mCaveMap.values()) cave.OnUpdate();
	}

	GetCave(caveId: number): BuildCave {
		return this.mCaveMap.get(caveId) as BuildCave;
	}

	SetBuildId(caveId: number): void {
		this.mBuildId = caveId;
	}

	// ---- workers and staff seats

	/** Puts the first worker on a staff seat. Returns false if the seat is locked or taken. */
	async AddStaff(caveId: number, staffIndex: number, workerId: number): Promise<boolean> {
		const cave = this.GetCave(caveId);
		if (!cave.CanAddStaff(staffIndex)) return false;

		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveAddStaff, { caveId, index: staffIndex, id: workerId });
		cave.ReplaceStaff(staffIndex, workerId);
		await saving;
		this.UpdateRedPoint(caveId);
		Get(C_Game).RefreshMonsterByChangeWork(workerId);
		return true;
	}

	/** Puts another worker on a staff seat. All monsters in the old worker's cages are lost. */
	async ReplaceStaff(caveId: number, staffIndex: number, workerId: number): Promise<true> {
		const cave = this.GetCave(caveId);
		const old = cave.staffs[staffIndex].staff;
		const seat = { caveId, index: staffIndex, id: workerId, monsterId: old?.Product?.id ?? 0 };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveReplaceStaff, seat);
		cave.ReplaceStaff(staffIndex, workerId);
		await saving;
		Get(C_Game).RefreshMonsterByChangeWork(workerId, old?.id);
		return true;
	}

	/** Buys a staff seat. If gold is missing, offers an ad or shows a toast. Returns false if nothing was bought. */
	async UnlockStaff(caveId: number, staffIndex: number): Promise<boolean> {
		const cave = this.GetCave(caveId);
		if (cave.IsStaffAllUnlock()) {
			engine.platform.console.error("职员栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		const { state, unlockProp, unlockPropCount } = cave.staffs[staffIndex];
		// An earlier tap may have bought the seat. A fast second tap must not buy the next seat.
		if (state !== EnumStoreStaffSlotState.eWaitUnlock) return false;
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) {
			engine.platform.console.log("没有足够的金币解锁职员栏位");
			return false;
		}
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveUnlockStaff, { caveId });
		cave.UnlockStaff(staffIndex);
		await saving;
		Managers.ReportMgr.Report(EnumReport.es商店职员位解锁, new ReportParms_StoreLock_Worker(caveId, staffIndex));
		return true;
	}

	// ---- cages

	/** Orders a batch of monsters and returns the index of its cage. Returns undefined if no cage is free. */
	async AddMonster(caveId: number, staffIndex: number, isAuto: boolean): Promise<number | undefined> {
		const cave = this.GetCave(caveId);
		const index = cave.FindMonsterSlotIndex(staffIndex);
		if (index === null) return undefined;

		const { leftCount: count, finishTimeStamp: timeStamp, monsterId } = cave.AddMonster(staffIndex, index, isAuto);
		const cage = { caveId, staffIndex, index, monsterId };
		await Managers.NetMgr.Request(EnumHttpUrl.eCaveAddMonster, { ...cage, count, timeStamp, isAuto });
		return index;
	}

	/**
	 * Returns when the worker can begin the batch in this cage, in milliseconds. The batches in the earlier cages come
	 * first.
	 */
	CalcMonsterTimeStampStart(caveId: number, staffIndex: number, index: number): number {
		return index === 0 ? NetData.TimeStamp : this.GetCave(caveId).CalcCargoTimeStampStart(staffIndex, index);
	}

	/** Removes a batch with all its monsters from its cage. */
	async DelMonster(caveId: number, staffIndex: number, index: number): Promise<true> {
		const cave = this.GetCave(caveId);
		const { monsterId, productTime, state } = cave.monsters[staffIndex][index];
		const batch = { product_time: productTime * 1000, isDel: state === EnumCaveMonsterSlotState.eSale };
		const cage = { caveId, staffIndex, index, monsterId };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveDelMonster, { ...cage, ...batch });
		cave.DelMonster(staffIndex, index);
		await saving;
		this.UpdateCaveMonster(caveId, staffIndex);
		Get(C_Game).RefreshMonsterByAddOrReduce(monsterId);
		return true;
	}

	/** Saves that a batch has been caught. Then starts the next batch, if one is waiting. */
	async ProductMonsterEnd(caveId: number, staffIndex: number, index: number): Promise<void> {
		const cave = this.GetCave(caveId);
		const slot = cave.monsters[staffIndex][index];
		const { leftCount: count, monsterId } = slot;
		const cage = { caveId, staffIndex, index, monsterId };
		await Managers.NetMgr.Request(EnumHttpUrl.eCaveProductCargo, { ...cage, count });
		cave.ProductMonsterEnd(staffIndex);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildCaveUpdateMonsterProduct, caveId, staffIndex, slot.index);
		this.UpdateCaveMonster(caveId, staffIndex);
		Get(C_Game).RefreshMonsterByAddOrReduce(monsterId);
	}

	/** Sends one monster of a batch to the arena. Returns false if the batch is empty or the arena is full. */
	async SellMonster(caveId: number, staffIndex: number, index: number): Promise<boolean> {
		const cave = this.GetCave(caveId);
		const slot = cave.monsters[staffIndex][index];
		const cage = { caveId, staffIndex, index, monsterId: slot.monsterId };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveSellMonster, cage);
		cave.SellMonster(staffIndex, index);
		const { IsSuccess } = await saving;
		if (!IsSuccess) slot.leftCount++;

		// During the request, the player may have changed the worker or removed the batch.
		if (slot.IsSellEnd() && cave.monsters[staffIndex].includes(slot)) {
			engine.platform.console.log("怪物卖完了");
			await this.DelMonster(caveId, staffIndex, slot.index);
		}
		this.UpdateCaveMonster(caveId, staffIndex);
		return IsSuccess;
	}

	/** Sends a monster of this kind from its cage to the arena. Returns false if no monster was sent. */
	async PutInMonster(monsterId: number): Promise<boolean> {
		const cages = [...this.mCaveMap.values()].flatMap(({ monsters }) => monsters.flat());
		const cage = cages.find(
			({ monsterId: id, state, leftCount }) =>
				id === monsterId && state === EnumCaveMonsterSlotState.eSale && leftCount > 0,
		);
		return cage ? this.SellMonster(cage.caveId, cage.staffIndex, cage.index) : false;
	}

	/**
	 * Buys the next cage of a staff seat. If gold is missing, offers an ad or shows a toast. Returns false if nothing was
	 * bought.
	 */
	async UnlockMonster(caveId: number, staffIndex: number): Promise<boolean> {
		const cave = this.GetCave(caveId);
		if (cave.IsMonsterAllUnlock(staffIndex)) {
			engine.platform.console.error("货物栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		const index = cave.monsters[staffIndex].length - 1;
		const { unlockProp, unlockPropCount } = cave.monsters[staffIndex][index];
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) {
			engine.platform.console.log("没有足够的金币解锁货物栏位");
			return false;
		}
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveUnlockMonster, { caveId, staffIndex });
		cave.UnlockMonster(staffIndex);
		await saving;
		this.UpdateCaveMonster(caveId, staffIndex);
		const params = new ReportParms_StoreLock_Prop(caveId, staffIndex, index);
		Managers.ReportMgr.Report(EnumReport.es商店道具位解锁, params);
		return true;
	}

	/** Returns whether the cave holds caught monsters of this kind. */
	FindMonster(caveId: number, monsterId: number): boolean {
		return this.GetCave(caveId).FindMonster(monsterId);
	}

	UpdateCaveMonster(caveId: number, staffIndex: number): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateMonster, caveId, staffIndex);
	}

	// ---- cages that order new batches automatically

	/** Returns whether one more cage of the cave may order new batches automatically. */
	CanSetAuto(caveId: number): boolean {
		return this.GetCave(caveId).autoCount < Get(M_Skill).GetAutoCount(caveId);
	}

	/**
	 * Turns automatic orders for a cage on or off. `isAuto` is the state before the change. If the cave has reached its
	 * limit of automatic cages, turning on changes nothing and returns false. Returns undefined if the cage does not
	 * exist.
	 */
	async ChangeAutoSign(
		caveId: number,
		staffIndex: number,
		monsterIndex: number,
		isAuto: boolean,
	): Promise<boolean | undefined> {
		if (!isAuto && !this.CanSetAuto(caveId)) return false;

		const cave = this.GetCave(caveId);
		const cage = cave.monsters[staffIndex]?.[monsterIndex];
		if (!cage) return undefined;

		const change = { caveId, staffIndex, monsterIndex, isAuto: !cage.isAuto };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eCaveChangeAutoSign, change);
		cage.isAuto = !cage.isAuto;
		cave.ChangeAutoCount(cage.isAuto);
		await saving;
		if (!isAuto) Managers.TaskMgr.SetAutoProduct(caveId);
		this.UpdateCaveMonster(caveId, staffIndex);
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateCaveInfo);
		return true;
	}

	UpdateAutoTotal(caveId: number): void {
		this.GetCave(caveId).UpdateAutoTotal();
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateCaveInfo);
	}

	// ---- level, red point and guide

	/** Saves the cave's level and experience, and gives the player `addExp` fame. */
	async AddExp(caveId: number, addExp: number): Promise<void> {
		const { exp, lv: level } = this.GetCave(caveId).lvInfo;
		await Managers.NetMgr.Request(EnumHttpUrl.eCaveAddExp, { caveId, exp, level, addExp });
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateLvInfo, caveId);
	}

	/** Updates the cave's red point for staff seats that are for sale or have no worker. */
	UpdateRedPoint(caveId: number): void {
		updateStaffRedPoint(this.GetCave(caveId));
	}

	/**
	 * Shows the pointing hand at a free cage for this type of monster. If `isShow` is false, hides the hands in all caves.
	 * Returns undefined if no such cage is free.
	 */
	FindAttachFirstCanProduct(monsterType: number, isShow: boolean): true | undefined {
		const cave = this.mCaveMap.get(this.mBuildId);
		if (!cave) return undefined;

		if (isShow) {
			const { staffIndex, monsterIndex } = cave.FindAttachFirstCanProduct(monsterType);
			if (staffIndex === null || monsterIndex === null) return undefined;
			cave.SetCargoGuideShow(staffIndex, monsterIndex);
		} else {
			for (const one of this.mCaveMap.values()) one.HideMonsterGuideShow();
		}
		this.UpdateCaveAll();
		return true;
	}

	UpdateCaveAll(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildCaveUpdateFinger, this.mBuildId);
	}
}
