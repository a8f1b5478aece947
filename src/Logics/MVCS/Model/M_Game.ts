import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { TMonster, TMonsterArena, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { HeroInfo } from "./HeroInfo";
import { MonsterInfo } from "./MonsterInfo";

/** The guests of the town as the windows show them: the heroes, those who could be called, and the arena's monsters. */
export class M_Game extends M {
	/** By uid. */
	readonly curHeroDic: Record<number, HeroInfo> = {};
	/** By kind. */
	readonly curMonsterDic: Record<number, MonsterInfo> = {};
	/** Whom the last search has found. */
	findHeroList: HeroInfo[] = [];
	/** Whom the player has picked among them, in that order. */
	readonly selectHeroUidSet = new Set<number>();

	// ---- heroes

	get CurHeroList(): HeroInfo[] {
		return Object.values(this.curHeroDic);
	}

	get HeroCountProgressStr(): string {
		return `${GameMgr.Instance.HeroCount}/${this.heroLimit}`;
	}

	get CanAddHero(): boolean {
		return GameMgr.Instance.HeroCount < this.heroLimit;
	}

	/** How many may still be picked. */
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

	/** Who has left is not taken in again. */
	RefreshHero(record: StorageData_Hero_Info): HeroInfo | undefined {
		const hero = this.curHeroDic[record.uid];
		hero?.Refresh(record);
		return hero;
	}

	ReduceHero(uid: number): void {
		delete this.curHeroDic[uid];
	}

	// ---- monsters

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

	/** Undefined when the arena cannot grow any more. */
	get ExtendMonsterCost(): Item | undefined {
		const [cost] = TMonsterArena.getConfig(this.MonsterLimitCount)?.cost ?? [];
		return cost && new Item(...cost);
	}

	/** What is missing for it is offered for a video. */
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

	/** Kinds that nobody breeds stay in the list only as long as some are on the field. */
	RefreshFieldMonster(id: number): void {
		const isBred = CommonHelper.IsWorkerInMonsterCave(TMonster.row(id).worker_id);
		const isOnField = (NetData.StorageData.monster.monsterDic[id]?.fieldCount ?? 0) > 0;
		if (isBred || isOnField) this.RefreshMonsterInfo(id);
		else delete this.curMonsterDic[id];
	}

	RefreshFreeMonster(id: number): void {
		this.RefreshMonsterInfo(id);
	}

	/** What the workers of the cave breed. */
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

	/** A task of beginners wants a monster on the field: the list points at its first kind. */
	CheckNewerMission_MonsterPutOn(isOn: boolean): void {
		for (const [index, monster] of this.CurMonsterList.entries()) monster.isPutOnLightTip = isOn && index === 0;
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
	}

	private get heroLimit(): number {
		return TPlayerLevelConfig.getConfig(NetData.StorageData.global.playerLevel)?.hero_num_limit ?? 0;
	}
}
