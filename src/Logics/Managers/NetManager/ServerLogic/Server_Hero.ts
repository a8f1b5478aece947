import {
	EnumConfig,
	EnumHeroTargetType,
	EnumHttpUrl,
	TBuildingItem,
	THero,
	THeroNeed,
	type THeroRow,
	THeroTargetEvent,
	TMonster,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { knownHeroesOf } from "../knownHeroesOf";
import { NetData } from "../NetData";
import { EnumHeroTargetAddInfo, StorageData_Hero_Info, StorageData_Hero_TargetInfo } from "../NetDataStructure";
import type * as Net from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { eventOf, isFightWith, isInitial, isOpen, isReached, isSale } from "./heroTargets";
import { Server_Global } from "./Server_Global";
import { Server_Market } from "./Server_Market";
import { Server_Monster } from "./Server_Monster";

/** Server logic for the heroes: their arrival, their wishes and their way through the town. */
export class Server_Hero extends ABS_ServerLogic {
	/** Counter for the uids of heroes. The next new hero gets this number + 1. */
	private static sHeroUid = 0;
	private static sHeroTargetUid = 0;
	/** Number of done or skipped wishes of each hero, by the hero's uid. */
	private static readonly sHeroFinishOrder = new Map<number, number>();

	/** Heroes that the latest search has found. The player can choose from these heroes. */
	private mFindHeroList: StorageData_Hero_Info[] = [];

	/** Creates a random hero. The hero is not in the town yet. */
	static GetHero(): StorageData_Hero_Info {
		const level = NetData.StorageData.global.playerLevel;
		const hero = new StorageData_Hero_Info();
		hero.uid = ++Server_Hero.sHeroUid;
		hero.tid = (Util_Random.RangeDic(THero.GetTables()) as THeroRow).id;
		hero.lv = Math.max(1, Util_Random.RangeInt(level - 3, level + 3, true));
		hero.needTargetList = Server_Hero.GetHeroTargetList();
		hero.curTargetBuildingTid = Server_Hero.FindTargetBuildingId(0, hero.needTargetList);
		hero.curTargetIndex = 0;
		return hero;
	}

	/** Creates random wishes for a new hero: some goods and one fight, if the town can offer them. */
	static GetHeroTargetList(): StorageData_Hero_TargetInfo[] {
		const weights = THeroNeed.getConfig(NetData.StorageData.global.playerLevel)?.item_type_num_weight;
		const count = Util_Random.NumberAxisRandomArithmetic(weights);
		const goods = Server_Hero.GetCanRandomEventIdList(EnumHeroTargetType.eBuyItem).slice(0, count);
		const fight = Server_Hero.GetCanRandomEventIdList(EnumHeroTargetType.eBattleMonster).slice(0, 1);
		return Util_Random.ShuffleInPlace([...goods, ...fight].map((id) => Server_Hero.GetHeroTarget(id, false)));
	}

	/** Returns the ids of all wishes of this type that the town can fulfil, in random order. */
	static GetCanRandomEventIdList(kind: EnumHeroTargetType): number[] {
		const events = THeroTargetEvent.Select((event) => event.event_type === kind && isReached(event));
		return Util_Random.ShuffleInPlace(events.map(({ id }) => id));
	}

	static GetHeroTarget(eventId: number, isAdditional: boolean): StorageData_Hero_TargetInfo {
		const { min_num, max_num } = THeroTargetEvent.row(eventId);
		const caps = CommonHelper.GetTableConfig(EnumConfig.item_max_num_for_level);
		const cap = caps[Math.min(NetData.StorageData.global.playerLevel, caps.length) - 1];
		const target = new StorageData_Hero_TargetInfo();
		target.uid = ++Server_Hero.sHeroTargetUid;
		target.tid = eventId;
		target.needCount = Util_Random.RangeInt(min_num, Math.min(max_num, cap), true);
		target.isAdditional = isAdditional ? EnumHeroTargetAddInfo.eAdditional : EnumHeroTargetAddInfo.eInit;
		return target;
	}

	/** Creates a wish that a hero gets in the town. Returns undefined if the town cannot fulfil this wish. */
	static GetAdditionalHeroTarget(eventId: number): StorageData_Hero_TargetInfo | undefined {
		const event = THeroTargetEvent.getConfig(eventId);
		return event && isReached(event) ? Server_Hero.GetHeroTarget(eventId, true) : undefined;
	}

	/**
	 * Returns the id of the building to which a hero goes next. Chooses the given building if an open wish leads there.
	 * Returns 0 if no wish is open.
	 */
	static FindTargetBuildingId(buildingId: number, targets: readonly StorageData_Hero_TargetInfo[]): number {
		const buildings = targets.filter(isOpen).map((target) => eventOf(target).building_id);
		return buildings.includes(buildingId) ? buildingId : (buildings[0] ?? 0);
	}

	/** Counts one bought unit for the hero's current wish. Returns whether the hero now has all wanted units. */
	static AddHeroTargetItem(heroUid: number, itemId: number): boolean {
		const hero = NetData.StorageData.hero.heroDic[heroUid];
		if (!hero) {
			engine.platform.console.error(`未找到英雄<${heroUid}>`);
			return false;
		}
		const target = hero.needTargetList[hero.curTargetIndex];
		if (!target || eventOf(target).event_type_args !== itemId) {
			engine.platform.console.error(`英雄<${heroUid}>当前不需要道具<${itemId}>`);
			return false;
		}
		target.hasCount++;
		return target.hasCount >= target.needCount;
	}

	/** Adds a hero with the given id from `THero` to the town. Only the developers' tools use this. */
	static GM_CreateHero(heroTid: number): StorageData_Hero_Info {
		const hero = Server_Hero.GetHero();
		hero.tid = heroTid;
		NetData.StorageData.hero.heroDic[hero.uid] = hero;
		return hero;
	}

	/** Continues the numbering of heroes and wishes from the save data. */
	override OnSyncOver(): void {
		const heroes = knownHeroesOf(this.Storage.hero);
		const targets = heroes.flatMap(({ needTargetList }) => needTargetList);
		Server_Hero.sHeroUid = Math.max(0, ...Object.values(this.Storage.hero.heroDic).map((hero) => hero?.uid || 0));
		Server_Hero.sHeroTargetUid = Math.max(0, ...targets.map(({ uid }) => uid));
		Server_Hero.sHeroFinishOrder.clear();
		for (const { uid, needTargetList } of heroes) {
			Server_Hero.sHeroFinishOrder.set(uid, Math.max(0, ...needTargetList.map(({ finishOrder }) => finishOrder)));
		}
	}

	/** Searches for heroes that the player can call. Power is spent later, when the player has chosen. */
	@OnUrl(EnumHttpUrl.eFindHero)
	FindHero(): Net.Res_FindHeroList {
		if (Server_Global.GetPower() <= 0) return { IsSuccess: false };

		this.mFindHeroList = Array.from({ length: CommonHelper.SelectHeroTotalCount }, Server_Hero.GetHero);
		return { IsSuccess: true, FindHeroList: [...this.mFindHeroList] };
	}

	@OnUrl(EnumHttpUrl.eSelectHero)
	SelectHero({ selectHeroUidList }: Net.Req_SelectHero): Net.Res_CreateHeroList {
		Server_Global.UsePower();
		const chosen = selectHeroUidList.slice(0, CommonHelper.SelectHeroLimitCount);
		const heroes = this.mFindHeroList.filter(({ uid }) => chosen.includes(uid));
		this.mFindHeroList = [];
		return this.addToTown(heroes);
	}

	/** Adds a hero who comes to the town without a search by the player. */
	@OnUrl(EnumHttpUrl.eCreateHero)
	CreateHero(): Net.Res_CreateHeroList {
		return this.addToTown([Server_Hero.GetHero()]);
	}

	@OnUrl(EnumHttpUrl.eFindHeroByAllPower)
	FindHeroByAllPower(): Net.Res_CreateHeroList {
		const count = Server_Global.UsePower(Object.keys(this.Storage.hero.heroDic).length);
		if (count === 0) return { IsSuccess: false };

		return this.addToTown(Array.from({ length: count }, Server_Hero.GetHero));
	}

	@OnUrl(EnumHttpUrl.eHeroEnterBuilding)
	HeroEnterBuilding({ heroUid, curTargetIndex }: Net.Req_HeroEnterBuilding): Net.Res_HeroState {
		const hero = this.heroOf(heroUid);
		if (!hero) return { IsSuccess: false };

		if (hero.curBuildTid > 0) {
			engine.platform.console.error(`严重错误：英雄<${heroUid}>已经在建筑<${hero.curBuildTid}>里`);
			return { IsSuccess: false };
		}
		hero.curBuildTid = hero.curTargetBuildingTid;
		if (!CommonHelper.IsMonsterArenaBuildingId(hero.curBuildTid)) hero.curTargetIndex = curTargetIndex;
		return { IsSuccess: true, CurHero: hero };
	}

	/** Ends the visit of a hero to a store. The wish counts as done even if the hero did not get enough goods. */
	@OnUrl(EnumHttpUrl.eHeroExitBuilding)
	HeroExitBuilding({ heroUid, saleBuildingItemId }: Net.Req_HeroExitBuilding): Net.Res_HeroTargetState {
		const hero = this.heroOf(heroUid);
		// The hero may have left the store already.
		if (!hero?.needTargetList[hero.curTargetIndex]) return { IsSuccess: false };

		const index = hero.curTargetIndex;
		const target = hero.needTargetList[index];
		const goods = TBuildingItem.getConfig(saleBuildingItemId);
		if (goods && target.hasCount > 0 && isInitial(target)) {
			hero.needTargetList.push(...createTargetByChance(goods.event_rate, goods.event_id));
		}
		this.finish(hero, [target]);
		return { IsSuccess: true, CurHero: hero, CurTargetIndexList: [index] };
	}

	@OnUrl(EnumHttpUrl.eHeroKillMonster)
	HeroKillMonster({ heroUid, monsterTid }: Net.Req_HeroKillMonster): Net.Res_HeroTargetState {
		const hero = this.heroOf(heroUid);
		if (!hero) return { IsSuccess: false };

		const target = hero.needTargetList.find((target) => isOpen(target) && isFightWith(monsterTid, target));
		const rewards = Server_Monster.KillMonster(monsterTid);
		if (!target) return { IsSuccess: true, CurHero: hero, RewardList: rewards };

		const { event_rate, event_id, event_rate_2, event_id_2 } = TMonster.row(monsterTid);
		const more = isInitial(target) ? createTargetByChance(event_rate, event_id) : [];
		const spoils = createTargetByChance(event_rate_2, event_id_2);
		hero.needTargetList.push(...more, ...spoils);
		target.hasCount++;
		this.finish(hero, [target]);
		// The spoils are in `RewardList` only so that the player sees them. The hero keeps them until the sale in the
		// market.
		const shown = spoils.map((wish) => new Item(eventOf(wish).event_type_args, 1));
		return { IsSuccess: true, CurHero: hero, RewardList: [...rewards, ...shown] };
	}

	/**
	 * Skips all open wishes of a hero at the building `curTargetBuildingTid`. The hero is there or is on the way there.
	 */
	@OnUrl(EnumHttpUrl.eHeroSkipBuildingTarget)
	HeroSkipBuildingTarget({ heroUid }: Net.Req_Hero): Net.Res_HeroTargetState {
		const hero = this.heroOf(heroUid);
		if (!hero) return { IsSuccess: false };

		const { needTargetList, curTargetBuildingTid } = hero;
		const targets = needTargetList.filter(
			(target) => isOpen(target) && eventOf(target).building_id === curTargetBuildingTid,
		);
		this.finish(hero, targets);
		const indices = targets.map((target) => needTargetList.indexOf(target));
		return { IsSuccess: true, CurHero: hero, CurTargetIndexList: indices };
	}

	/** Sends customers out of a store because their seats are gone. */
	@OnUrl(EnumHttpUrl.eHeroEvictBuilding)
	HeroEvictBuilding({ heroUidList }: Net.Req_HeroEvictBuilding): Net.Res_HeroListState {
		const heroes = heroUidList.flatMap((uid) => this.heroOf(uid) ?? []);
		for (const hero of heroes) leaveBuilding(hero);
		return { IsSuccess: true, CurHeroList: heroes };
	}

	@OnUrl(EnumHttpUrl.eHeroSaleSpoils)
	HeroSaleSpoils({ heroUid }: Net.Req_Hero): Net.Res_HeroState {
		const hero = this.heroOf(heroUid);
		if (!hero) return { IsSuccess: false };

		const targets = hero.needTargetList.filter((target) => isOpen(target) && isSale(target));
		for (const target of targets) {
			target.hasCount++;
			// Must come before `AddSpoils`, which saves all changes. Otherwise the hero could sell the same spoils again if the
			// game is closed at this moment.
			this.finish(hero, [target]);
			Server_Market.AddSpoils(eventOf(target).event_type_args, 1);
		}
		this.CheckHeroTarget(hero);
		return { IsSuccess: true, CurHero: hero };
	}

	@OnUrl(EnumHttpUrl.eHeroLeaveRestore)
	HeroLaveRestore({ heroUid }: Net.Req_Hero): Net.ABS_Res {
		delete this.Storage.hero.heroDic[heroUid];
		Server_Hero.sHeroFinishOrder.delete(heroUid);
		return { IsSuccess: true };
	}

	/** Returns the hero's record. Returns undefined if the save data does not contain the hero. */
	private heroOf(uid: number): StorageData_Hero_Info | undefined {
		return this.Storage.hero.heroDic[uid];
	}

	private addToTown(heroes: StorageData_Hero_Info[]): Net.Res_CreateHeroList {
		for (const hero of heroes) this.Storage.hero.heroDic[hero.uid] = hero;
		return { IsSuccess: true, NewHeroList: heroes };
	}

	/** Marks wishes as done or skipped, and chooses the hero's next building. */
	private finish(hero: StorageData_Hero_Info, targets: readonly StorageData_Hero_TargetInfo[]): void {
		let order = Server_Hero.sHeroFinishOrder.get(hero.uid) ?? 0;
		for (const target of targets) target.finishOrder = ++order;
		Server_Hero.sHeroFinishOrder.set(hero.uid, order);
		this.CheckHeroTarget(hero);
	}

	/**
	 * Chooses the hero's next building. A hero who wants another fight stays in the arena. All other heroes leave their
	 * building.
	 */
	private CheckHeroTarget(hero: StorageData_Hero_Info): void {
		const next = Server_Hero.FindTargetBuildingId(hero.curBuildTid, hero.needTargetList);
		const isSame = next === hero.curTargetBuildingTid;
		if (!isSame) {
			hero.lastTargetBuildingTid = hero.curTargetBuildingTid;
			hero.curTargetBuildingTid = next;
		}
		if (!isSame || !CommonHelper.IsMonsterArenaBuildingId(next)) leaveBuilding(hero);
	}
}

function leaveBuilding(hero: StorageData_Hero_Info): void {
	hero.curBuildTid = 0;
	hero.curTargetIndex = -1;
}

/**
 * Creates the wish `eventId` with a probability of `chance` percent. Returns a list with the wish, or an empty list.
 */
function createTargetByChance(chance: number, eventId: number): StorageData_Hero_TargetInfo[] {
	const target = Util_Random.RangeBool(chance, 100) ? Server_Hero.GetAdditionalHeroTarget(eventId) : undefined;
	return target ? [target] : [];
}
