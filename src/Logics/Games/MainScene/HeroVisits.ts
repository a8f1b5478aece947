import { EnumBuild, EnumHttpUrl } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { knownHeroesOf } from "@/Logics/Managers/NetManager/knownHeroesOf";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type BuildMgr from "./BuildMgr";
import type { GameMgr } from "./GameMgr";
import type { HeroMgr } from "./HeroMgr";
import type { HeroTargetEvent } from "./Role/Hero/HeroTargetEvent";

/** Controls the heroes' visits to buildings: entering, queueing and leaving. */
export class HeroVisits {
	/** Uids of heroes for whom the function `enter` is still running. */
	private readonly mWaitingEnterNormalBuildingHeroSet = new Set<number>();
	/**
	 * Uids of heroes whose waiting time ended while they were entering a store. They give up the store only if they
	 * cannot enter.
	 */
	private readonly mWaitingLineUpLeaveHeroSet = new Set<number>();
	/** Uids of queueing heroes whom `CheckLineUpHero` is already checking, by building id. */
	private readonly mCheckLineUpHeroMap = new Map<number, Set<number>>();

	constructor(
		private readonly mGameMgr: GameMgr,
		private readonly mHeroManager: HeroMgr,
		private readonly mBuildingManager: BuildMgr,
	) {}

	/**
	 * Lets a hero enter the building. If a store has no free seat, the hero queues. At the market, the hero waits outside
	 * to sell spoils.
	 */
	async ReadyEnterBuilding(heroUid: number, buildingId: number): Promise<void> {
		if (CommonHelper.IsMonsterArenaBuildingId(buildingId)) await this.ReadyEnterMonsterBuilding(heroUid);
		else if (CommonHelper.IsMarketBuildingId(buildingId)) this.mHeroManager.NoticeWaitSale(heroUid);
		else await this.ReadyEnterNormalBuilding(heroUid, buildingId);
	}

	/**
	 * Returns the hero's first open wish for which this building has a free seat. If there is none, returns undefined and
	 * reports the wanted goods whose seats are all taken.
	 */
	GetBuildingTarget(heroUid: number, buildingId: number): HeroTargetEvent | undefined {
		const crowded: number[] = [];
		for (const target of this.mHeroManager.GetHeroCurTargetEventList(heroUid)) {
			const { id, building_id, event_type_args } = target.targetEvent;
			if (target.isFinish || building_id !== buildingId) continue;
			if (!this.mBuildingManager.IsSaleItemId(buildingId, event_type_args)) continue;
			if (this.mBuildingManager.HasVacancy(buildingId, event_type_args)) return target;
			crowded.push(id);
		}
		this.mGameMgr.SendBuildSaleItemCrowded(crowded);
		return undefined;
	}

	// ---- giving up a visit

	async SkipNormalBuilding(_buildingId: number, heroUid: number): Promise<void> {
		if (this.mWaitingEnterNormalBuildingHeroSet.has(heroUid)) this.mWaitingLineUpLeaveHeroSet.add(heroUid);
		else await this.SkipTargetBuilding(heroUid);
	}

	SkipMonsterBuilding(heroUid: number): Promise<void> {
		return this.SkipTargetBuilding(heroUid);
	}

	// ---- end of a visit

	async SaleSpoils(heroUid: number): Promise<void> {
		const { IsSuccess, CurHero } = await Managers.NetMgr.Request(EnumHttpUrl.eHeroSaleSpoils, { heroUid });
		if (!IsSuccess || !CurHero) return;

		this.mGameMgr.PlayGoldEffect(this.mHeroManager.GetHeroWorldPos(heroUid));
		this.FinishHeroTarget(CurHero, EnumBuild.eShiChang);
		Managers.TaskMgr.SellToMarket();
	}

	/**
	 * Ends a customer's visit to a store. `saleBuildingItemId` is the `TBuildingItem` id of the goods that are sold at
	 * the customer's seat, or 0 if the goods are unknown.
	 */
	async HeroExitBuilding(heroUid: number, buildingId: number, saleBuildingItemId: number): Promise<void> {
		// If the hero is not on the map yet, `ReleaseLostCustomers` ends the visit later.
		if (!this.mHeroManager.HasHero(heroUid)) return;

		const request = { heroUid, saleBuildingItemId };
		const { CurHero } = await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eHeroExitBuilding, request);
		if (CurHero) await this.FinishHeroTarget(CurHero, buildingId);
	}

	/**
	 * Ends the visits of heroes who no longer have a seat in their store. This happens if customers leave before they are
	 * on the map.
	 */
	async ReleaseLostCustomers(): Promise<void> {
		for (const { uid, curBuildTid } of knownHeroesOf(NetData.StorageData.hero)) {
			if (this.mBuildingManager.HasLostSeat(uid, curBuildTid)) await this.HeroExitBuilding(uid, curBuildTid, 0);
		}
	}

	/** Lets customers queue at the store's door, because they have lost their seats. */
	async HeroEvictBuilding(heroUidList: number[], buildingId: number): Promise<void> {
		if (heroUidList.length === 0) return;

		const { CurHeroList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eHeroEvictBuilding, { heroUidList });
		for (const { uid } of CurHeroList) this.mHeroManager.NoticeLineUp(buildingId, uid);
	}

	/** Sends a hero to the next wish, or out of the town if no wish is left. */
	async FinishHeroTarget(hero: StorageData_Hero_Info, buildingId: number): Promise<void> {
		const staysHere = hero.curTargetBuildingTid === buildingId && !CommonHelper.IsResortDoorBuildingId(buildingId);
		if (staysHere && CommonHelper.IsMonsterArenaBuildingId(buildingId)) this.mHeroManager.NoticeEnterBuilding(hero);
		else if (staysHere) await this.mHeroManager.NoticeAgainEnterBuilding(hero);
		else if (this.mHeroManager.NoticeLeave(hero)?.NeedLeaveRestore) Managers.TaskMgr.HeroLeave(hero.tid);
		this.mGameMgr.SendUpdateHero(hero);
	}

	/** Removes a hero who has reached the gate on the way out of the town. */
	async LeaveRestore(heroUid: number): Promise<void> {
		await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eHeroLeaveRestore, { heroUid });
		this.mGameMgr.SendReduceHero(heroUid);
		this.mHeroManager.ReduceHero(heroUid);
		this.mGameMgr.SendNotEnoughHero();
	}

	// ---- the queue

	/** Lets the heroes in a building's queue try to enter, because a seat may have become free. */
	async CheckLineUpHero(buildingId: number): Promise<void> {
		const waiting = this.mHeroManager.GetLineUpHeroUidList(buildingId);
		const checked = this.mCheckLineUpHeroMap.get(buildingId) ?? new Set<number>();
		this.mCheckLineUpHeroMap.set(buildingId, checked);
		const unchecked = waiting.filter((uid) => !checked.has(uid));
		for (const uid of unchecked) checked.add(uid);
		for (const uid of unchecked) {
			if (this.mHeroManager.IsHeroLineUp(uid)) await this.ReadyEnterBuilding(uid, buildingId);
			checked.delete(uid);
		}
	}

	// ---- private helpers

	private async ReadyEnterMonsterBuilding(heroUid: number): Promise<void> {
		const request = { heroUid, curTargetIndex: 0 };
		const { IsSuccess, CurHero } = await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eHeroEnterBuilding, request);
		if (IsSuccess && CurHero) this.mHeroManager.NoticeEnterBuilding(CurHero);
	}

	private async ReadyEnterNormalBuilding(heroUid: number, buildingId: number): Promise<void> {
		const entering = this.mWaitingEnterNormalBuildingHeroSet;
		if (entering.has(heroUid)) return;

		const target = this.GetBuildingTarget(heroUid, buildingId);
		if (!target) {
			this.mHeroManager.NoticeLineUp(buildingId, heroUid);
			return;
		}
		entering.add(heroUid);
		const isInside = await this.enter(heroUid, buildingId, target);
		entering.delete(heroUid);
		const isOutOfPatience = this.mWaitingLineUpLeaveHeroSet.delete(heroUid);
		if (isInside) return;

		engine.platform.console.warn(`英雄<${heroUid}>检测进不了建筑<${buildingId}>，再检测一次`);
		if (isOutOfPatience) await this.SkipTargetBuilding(heroUid);
		else this.mHeroManager.NoticeLineUp(buildingId, heroUid);
	}

	/** Gives a hero a seat and lets the hero into the store. Returns false if no seat is free or the server refuses. */
	private async enter(heroUid: number, buildingId: number, target: HeroTargetEvent): Promise<boolean> {
		const { targetIndex, needCount, targetEvent } = target;
		const itemId = targetEvent.event_type_args;
		const isSeated = await this.mBuildingManager.HeroEnterBuilding(heroUid, buildingId, itemId, needCount);
		if (!isSeated) return false;

		const request = { heroUid, curTargetIndex: targetIndex };
		const { IsSuccess, CurHero } = await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eHeroEnterBuilding, request);
		if (IsSuccess && CurHero) this.mHeroManager.NoticeEnterBuilding(CurHero);
		else await this.mBuildingManager.HeroTurnBack(heroUid, buildingId);
		return IsSuccess;
	}

	private async SkipTargetBuilding(heroUid: number): Promise<void> {
		const { CurHero } = await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eHeroSkipBuildingTarget, { heroUid });
		if (CurHero) this.FinishHeroTarget(CurHero, EnumBuild.eCunKou);
	}
}
