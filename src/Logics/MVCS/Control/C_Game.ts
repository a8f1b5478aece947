import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumHttpUrl, EnumTaskType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { knownHeroesOf } from "@/Logics/Managers/NetManager/knownHeroesOf";
import { knownMonstersOf } from "@/Logics/Managers/NetManager/knownMonstersOf";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { M_BuildCave } from "../Model/M_BuildCave";
import { M_Game } from "../Model/M_Game";
import { M_Task } from "../Model/M_Task";
import { C_Global } from "./C_Global";

/** Control of the heroes and the arena's monsters. Keeps `M_Game` up to date. */
export class C_Game extends C {
	private mM_Game!: M_Game;
	private mC_Global!: C_Global;
	private mM_Task!: M_Task;
	private mIsPutOutingMaster = false;

	override OnObtainMVCS(): void {
		this.mM_Game = Get(M_Game);
		this.mC_Global = Get(C_Global);
		this.mM_Task = Get(M_Task);
	}

	override OnInitData(): Promise<void> {
		for (const hero of knownHeroesOf(NetData.StorageData.hero)) this.mM_Game.AddHero(hero);
		for (const { tid } of this.monsters) this.mM_Game.RefreshFieldMonster(tid);
		for (const caveId of CommonHelper.MonsterBuildingIdList) this.mM_Game.RefreshMonsterBuildingId(caveId);
		return Promise.resolve();
	}

	override OnRegister(): void {
		const { EventMgr } = BFW;
		EventMgr.On(EnumGlobalEvent.eGameAddHero, this.OnAddHero, this);
		EventMgr.On(EnumGlobalEvent.eGameRefreshHero, this.OnRefreshHero, this);
		EventMgr.On(EnumGlobalEvent.eGameReduceHero, this.OnReduceHero, this);
		EventMgr.On(EnumGlobalEvent.eGameInitMonster, this.OnAddMonster, this);
		EventMgr.On(EnumGlobalEvent.eGameAddMonster, this.OnAddMonster, this);
		EventMgr.On(EnumGlobalEvent.eGameReduceMonster, this.OnReduceMonster, this);
		EventMgr.On(EnumGlobalEvent.eWorkerUpLevel, this.OnWorkerUpLevel, this);
		EventMgr.On(EnumGlobalEvent.eUpdateStoreSkill, this.OnWorkerUpLevel, this);
	}

	override OnUnRegister(): void {
		BFW.EventMgr.OffTarget(this);
	}

	// ---- heroes

	/**
	 * Searches for heroes that the player can call to the town. Returns false if the town is full or the player has no
	 * power.
	 */
	async FindHero(): Promise<boolean> {
		if (!this.mM_Game.CanAddHero) {
			Managers.FlutterMsgMgr.ShowOneInCenter("已经达到英雄限制了");
			return false;
		}
		if (!CommonHelper.CheckIsEnoughItem(EnumItemType.ePower, 1)) {
			CommonHelper.ShowNotEnoughItemTip(EnumItemType.ePower);
			return false;
		}
		const { IsSuccess, FindHeroList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eFindHero);
		if (!IsSuccess) return false;

		this.mM_Game.selectHeroUidSet.clear();
		this.mM_Game.RefreshFindHeroList(FindHeroList);
		return true;
	}

	/** Selects a hero, or removes a hero from the selection. Returns whether the hero is selected now. */
	SelectHero(uid: number): boolean {
		const { selectHeroUidSet } = this.mM_Game;
		if (selectHeroUidSet.delete(uid)) return false;

		selectHeroUidSet.add(uid);
		return true;
	}

	/** Calls the selected heroes into the town. This costs one point of power. */
	async CreateFindHero(): Promise<void> {
		const uids = [...this.mM_Game.selectHeroUidSet];
		this.mM_Game.selectHeroUidSet.clear();
		await GameMgr.Instance.FindCreateHero(uids);
	}

	async FindHeroByAllPower(): Promise<void> {
		if (this.mM_Game.CanAddHero) await GameMgr.Instance.FindCreateHeroByAllPower();
	}

	// ---- monsters

	/** Sends a monster of this kind from its cave to the arena. */
	async PutInMonster(id: number): Promise<void> {
		if (!this.mM_Game.curMonsterDic[id]?.InFreeCount) {
			engine.platform.console.warn(`投放怪物<${id}>为空`);
			return;
		}
		if (!this.mM_Game.CanAddMonster) {
			Managers.FlutterMsgMgr.ShowOneInCenter("已经达到怪物限制了");
			return;
		}
		if (this.mIsPutOutingMaster) return;

		this.mIsPutOutingMaster = true;
		let isPutIn = false;
		try {
			isPutIn = await Get(M_BuildCave).PutInMonster(id);
		} finally {
			this.mIsPutOutingMaster = false;
		}
		if (!isPutIn) return;

		GameMgr.Instance.AddMonster(id);
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.ePutInMonster, EnumBuild.eDouShouChang);
	}

	/** Adds one place to the arena. If `byAd` is true, the player pays with an ad card. */
	async ExtendMonsterCount(byAd: boolean): Promise<void> {
		if (!byAd && !this.mM_Game.CanExtendMonster) return;

		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eExtendMonsterCount, byAd);
		if (!IsSuccess) return;

		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
		this.mM_Task.UpdateTaskValue(1, EnumTaskType.eColosseumExtension, EnumBuild.eDouShouChang);
		Managers.FlutterMsgMgr.ShowOneInCenter("斗兽场扩建成功");
	}

	/**
	 * Updates the list of monsters after the number of waiting monsters of one kind has changed. `id` is the id of this
	 * kind in `TMonster`.
	 */
	RefreshMonsterByAddOrReduce(id: number): void {
		this.mM_Game.RefreshFreeMonster(id);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}

	/** Updates the list of monsters after a cave has got another worker. */
	RefreshMonsterByChangeWork(newWorkerId: number, oldWorkerId?: number): void {
		this.mM_Game.RefreshMonsterBuildingWorker(newWorkerId, oldWorkerId);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}

	// ---- events from the town, and the saved monsters
	// One event can stand for several new heroes or monsters. Therefore the listeners search the save data for all of
	// them.

	private OnAddHero(): void {
		for (const hero of knownHeroesOf(NetData.StorageData.hero)) {
			if (!this.mM_Game.curHeroDic[hero.uid]) this.mM_Game.AddHero(hero);
		}
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinHeroList);
	}

	private OnRefreshHero(hero: StorageData_Hero_Info): void {
		this.mM_Game.RefreshHero(hero);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinHeroList);
	}

	private OnReduceHero(uid: number): void {
		this.mM_Game.ReduceHero(uid);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinHeroList);
	}

	private OnAddMonster(ids: readonly number[]): void {
		const { curMonsterDic } = this.mM_Game;
		const changed = this.monsters.filter(
			({ tid, fieldCount }) => fieldCount !== (curMonsterDic[tid]?.InFieldCount ?? 0),
		);
		for (const id of new Set([...ids, ...changed.map(({ tid }) => tid)])) this.mM_Game.RefreshFieldMonster(id);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}

	private OnReduceMonster(id: number): void {
		this.mC_Global.UpdateMoney();
		this.mM_Game.RefreshFieldMonster(id);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}

	/** Updates the levels of the monsters after a skill of a worker or of a cave has changed. */
	private OnWorkerUpLevel(): void {
		for (const monster of this.mM_Game.CurMonsterList) monster.RefreshLv();
	}

	private get monsters() {
		return knownMonstersOf(NetData.StorageData.monster);
	}
}
