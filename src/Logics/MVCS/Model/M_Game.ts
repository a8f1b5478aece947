import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { TMonster, TMonsterArena } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { HeroInfo } from "./HeroInfo";
import { MonsterInfo } from "./MonsterInfo";

/** Model of the town's heroes and of the arena's monsters, as the windows show them. */
export class M_Game extends M {
	/** Heroes in the town by uid. */
	readonly curHeroDic: Record<number, HeroInfo> = {};
	/** Kinds of monsters that the window of the arena lists, by monster id. */
	readonly curMonsterDic: Record<number, MonsterInfo> = {};
	/** Heroes that the last search has found. */
	findHeroList: HeroInfo[] = [];
	/** Uids of the heroes that the player has selected from `findHeroList`, in the order of selection. */
	readonly selectHeroUidSet = new Set<number>();

	get CurHeroList(): HeroInfo[] {
		return Object.values(this.curHeroDic);
	}

	get HeroCountProgressStr(): string {
		return `${GameMgr.Instance.HeroCount}/${GameMgr.Instance.HeroLimitCount}`;
	}

	get CanAddHero(): boolean {
		return GameMgr.Instance.HeroCount < GameMgr.Instance.HeroLimitCount;
	}

	/** Number of heroes that the player can still select. */
	get CanSelectHeroCount(): number {
		return CommonHelper.SelectHeroLimitCount - this.selectHeroUidSet.size;
	}

	RefreshFindHeroList(records: readonly StorageData_Hero_Info[]): void {
		this.findHeroList = records.map((record) => new HeroInfo(record));
	}

	AddHero(record: StorageData_Hero_Info): HeroInfo {
		const hero = new HeroInfo(record);
		this.curHeroDic[record.uid] = hero;
		return hero;
	}

	/** Updates a hero. Returns undefined if the hero has already left the town. */
	RefreshHero(record: StorageData_Hero_Info): HeroInfo | undefined {
		const hero = this.curHeroDic[record.uid];
		hero?.Refresh(record);
		return hero;
	}

	ReduceHero(uid: number): void {
		delete this.curHeroDic[uid];
	}

	get CurMonsterList(): MonsterInfo[] {
		return Object.values(this.curMonsterDic);
	}

	get MonsterLimitCount(): number {
		return NetData.StorageData.monster.monsterLimitCount;
	}

	get MonsterCountProgressStr(): string {
		return `${GameMgr.Instance.MonsterCount}/${this.MonsterLimitCount}`;
	}

	get CanAddMonster(): boolean {
		return GameMgr.Instance.MonsterCount < this.MonsterLimitCount;
	}

	/**
	 * Price of one more place in the arena. If the table has two prices, this is the first. Undefined if the arena cannot
	 * be enlarged any more.
	 */
	get ExtendMonsterCost(): Item | undefined {
		const [cost] = TMonsterArena.getConfig(this.MonsterLimitCount)?.cost ?? [];
		return cost && new Item(...cost);
	}

	/**
	 * True if the player can pay for one more place in the arena. Reading this value can also open a window that offers
	 * an ad.
	 */
	get CanExtendMonster(): boolean {
		const cost = this.ExtendMonsterCost;
		return cost !== undefined && CommonHelper.CheckIsEnoughItem(cost, true);
	}

	RefreshMonsterInfo(id: number): void {
		this.curMonsterDic[id] ??= new MonsterInfo(id);
		const monster = this.curMonsterDic[id];
		monster.RefreshLv();
		monster.RefreshCount(NetData.StorageData.monster.monsterDic[id]);
	}

	/**
	 * Updates a kind of monster in the list. Removes the kind if no worker catches it and the arena contains no such
	 * monster.
	 */
	RefreshFieldMonster(id: number): void {
		const hasWorker = CommonHelper.IsWorkerInMonsterCave(TMonster.row(id).worker_id);
		const isOnField = (NetData.StorageData.monster.monsterDic[id]?.fieldCount ?? 0) > 0;
		if (hasWorker || isOnField) this.RefreshMonsterInfo(id);
		else delete this.curMonsterDic[id];
	}

	RefreshFreeMonster(id: number): void {
		this.RefreshMonsterInfo(id);
	}

	/** Updates the list entries of the monsters that the workers of this cave catch. */
	RefreshMonsterBuildingId(caveId: number): void {
		for (const workerId of NetData.StorageData.buildCave.caves[caveId]?.staffs ?? []) {
			const id = workerId ? CommonHelper.GetWorkerTidProductionMonsterTid(workerId) : -1;
			if (id >= 0) this.RefreshMonsterInfo(id);
		}
	}

	RefreshMonsterBuildingWorker(newWorkerId: number, oldWorkerId?: number): void {
		const before = oldWorkerId ? CommonHelper.GetWorkerTidProductionMonsterTid(oldWorkerId) : -1;
		if (before > 0) this.RefreshFieldMonster(before);
		const now = CommonHelper.GetWorkerTidProductionMonsterTid(newWorkerId);
		if (now > 0) this.RefreshMonsterInfo(now);
	}

	/** Marks the first monster in the list, or removes the mark. The mark helps the player with a novice task. */
	CheckNewerMission_MonsterPutOn(isOn: boolean): void {
		for (const [index, monster] of this.CurMonsterList.entries()) monster.isPutOnLightTip = isOn && index === 0;
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}
}
