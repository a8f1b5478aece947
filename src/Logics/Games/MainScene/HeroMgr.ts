import { EnumBuild, EnumConfig, TMonsterType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { Util_Random } from "@/Utils/Util_Random";
import { ABS_SubMgr } from "./ABS_SubMgr";
import { EnumRoleFSMState } from "./Role/Base/FSM/EnumRoleFSMState";
import { Hero } from "./Role/Hero/Hero";
import type { HeroTargetEvent } from "./Role/Hero/HeroTargetEvent";

const ARENA_WALK_POINTS = 12;
/** Size of the area over which heroes spread at each point of a road, in design units. */
const ROAD_SPREAD = { width: 40, depth: 20 };
/** Size of the area over which arriving heroes spread in front of a door, in design units. */
const DOOR_SPREAD = { width: 130, depth: 36 };

/** Manages the heroes on the map: adds and removes heroes, and tells each hero what to do. */
export class HeroMgr extends ABS_SubMgr {
	private readonly mHeroDic = new Map<number, Hero>();
	/** All heroes on the map, sorted by uid. */
	private mHeroList: readonly Hero[] = [];
	/** Uids of the heroes in the arena who look for a monster to fight. */
	private readonly mWalkHeroUidSet = new Set<number>();

	override OnUpdate(dt: number): void {
		const { CanUpdateZIndexTime } = this.mGameMgr;
		for (const hero of this.mHeroList) {
			if (CanUpdateZIndexTime) hero.UpdateZIndex();
			hero.Update(dt);
		}
		if (this.mWalkHeroUidSet.size > 0) this.CheckWalkHeroUidList();
	}

	// ---- adding and removing heroes

	/** Puts a hero on the map. `isInit` is true for heroes from the save data, who can appear anywhere on their path. */
	async AddHero(record: StorageData_Hero_Info, isInit: boolean): Promise<void> {
		const { uid, tid, lv } = record;
		const hero = new Hero(uid, tid, lv);
		hero.RefreshData(record);
		await hero.Create();

		const { HeroContainerNode, RoleParentContainerNode, OffsetPos } = this.mGameMgr;
		const { pos, startIndex } = this.GetInitWorldPos(hero, isInit);
		hero.SetBehaviorParent(HeroContainerNode);
		hero.SetBehaviorPos(pos, OffsetPos);
		hero.SetPartNodeRunParentNode(RoleParentContainerNode);
		// Otherwise the hero's drawing order would be wrong until the next regular update.
		hero.UpdateZIndex();
		if (!isInit) {
			hero.Behavior?.FadeIn();
			this.mGameMgr.PlaySound("arrival", pos);
		}
		this.mHeroDic.set(uid, hero);
		this.updateHeroList();

		if (hero.IsInBuilding) this.HeroEnterBuilding(hero);
		else if (hero.NeedLeaveRestore) this.HeroLeaveRestore(hero, startIndex);
		else this.HeroTravelToBuilding(hero, startIndex);
	}

	ReduceHero(heroUid: number): void {
		this.mHeroDic.get(heroUid)?.Destroy();
		this.mHeroDic.delete(heroUid);
		this.updateHeroList();
	}

	HeroTravelToBuilding(hero: Hero, startIndex = 0): void {
		const path = this.GetTravelToBuildingPath(hero, startIndex);
		hero.DoTravelToBuilding(path, hero.CurTargetBuildingId, () => {
			this.mGameMgr.ReadyEnterBuilding(hero.Uid, hero.CurTargetBuildingId);
		});
	}

	HeroLeaveRestore(hero: Hero, startIndex = 0): void {
		engine.platform.console.log(`英雄<${hero.Uid}>离开度假村`);
		hero.DoLeaveRestore(this.GetTravelToBuildingPath(hero, startIndex), () => this.mGameMgr.LeaveRestore(hero.Uid));
	}

	/**
	 * Hides a hero who has entered a building. In the arena, the hero stays visible and looks for a monster. At the
	 * market, heroes stay outside.
	 */
	HeroEnterBuilding(hero: Hero): void {
		const { Uid, CurInBuildingId } = hero;
		if (CommonHelper.IsMarketBuildingId(CurInBuildingId)) return;
		if (!CommonHelper.IsMonsterArenaBuildingId(CurInBuildingId)) {
			hero.DoEnterNormalBuilding(CurInBuildingId);
			return;
		}
		const path = this.mGameMgr.GetStrollPath(ARENA_WALK_POINTS);
		hero.DoEnterMonsterBuilding(path, waitInBuilding(), () => this.mGameMgr.SkipMonsterBuilding(Uid));
		this.mWalkHeroUidSet.add(Uid);
	}

	// ---- commands from `HeroVisits` and `ArenaBattles`

	NoticeEnterBuilding(record: StorageData_Hero_Info): void {
		const hero = this.heroOf(record.uid);
		hero.RefreshData(record);
		this.HeroEnterBuilding(hero);
	}

	/** Lets a hero try to enter the same building again, because the hero has another wish there. */
	NoticeAgainEnterBuilding(record: StorageData_Hero_Info): Promise<void> {
		this.heroOf(record.uid).RefreshData(record);
		return this.mGameMgr.ReadyEnterBuilding(record.uid, record.curTargetBuildingTid);
	}

	/** Sends a hero to the next building or out of the town. Returns undefined if the hero is not on the map. */
	NoticeLeave(record: StorageData_Hero_Info): Hero | undefined {
		const { uid } = record;
		const hero = this.mHeroDic.get(uid);
		engine.platform.console.log(`<${uid}>英雄离开`);
		if (!hero) {
			engine.platform.console.error(`<${uid}>英雄离开时, 未找到英雄数据`);
			return undefined;
		}
		hero.RefreshData(record);
		if (CommonHelper.IsMonsterArenaBuildingId(hero.LastTargetBuildingId)) this.mWalkHeroUidSet.delete(uid);
		if (hero.NeedLeaveRestore) this.HeroLeaveRestore(hero);
		else this.HeroTravelToBuilding(hero);
		return hero;
	}

	/** Lets a hero queue at a building until a seat is free or the hero's waiting time is over. */
	NoticeLineUp(buildingId: number, heroUid: number): void {
		const hero = this.heroOf(heroUid);
		if (isLineUp(hero)) return;

		engine.platform.console.warn(`英雄<${heroUid}>在建筑<${buildingId}>排队`);
		hero.DoLineUp(waitInBuilding(), () => this.mGameMgr.SkipNormalBuilding(buildingId, heroUid));
	}

	NoticeWaitSale(heroUid: number): void {
		const hero = this.heroOf(heroUid);
		if (isLineUp(hero)) return;

		const seconds = CommonHelper.GetTableConfig(EnumConfig.market_sale_cd);
		hero.DoWaitSale(seconds, () => this.mGameMgr.SaleSpoils(heroUid));
	}

	/** Sends a hero along `path` to a fight. On arrival, the hero turns in the direction `dir`. */
	NoticeGotoBattle(heroUid: number, monsterUid: number, dir: Point, path: Point[]): void {
		const hero = this.heroOf(heroUid);
		hero.DoGotoBattle(monsterUid, path, () => hero.SetBehaviorDetailPos({ x: 0, y: 0 }, dir));
	}

	/** Starts a hero's attacks on the reserved monster. */
	NoticePerformBattle(heroUid: number): void {
		const hero = this.heroOf(heroUid);
		const monsterUid = hero.AttackTargetUid();
		const damage = hero.Property.RunAttackDamage;
		hero.DoBattle(() => this.mGameMgr.AttackMonster(heroUid, monsterUid, damage));
	}

	/** Takes health from a hero. If no health is left, ends the hero's fight and returns true. */
	NoticeInjured(_monsterUid: number, heroUid: number, damage: number): boolean {
		const hero = this.heroOf(heroUid);
		const isBeaten = hero.DoInjured(damage);
		if (isBeaten) hero.DoDie();
		return isBeaten;
	}

	NoticeRestore(heroUid: number): void {
		this.heroOf(heroUid).DoRestore();
	}

	NoticeStopBattle(heroUid: number): void {
		this.heroOf(heroUid).DoStopBattle();
	}

	// ---- state of the heroes

	/** Returns whether the hero is on the map. False while the hero is still being created. */
	HasHero(heroUid: number): boolean {
		return this.mHeroDic.has(heroUid);
	}

	GetHeroWorldPos(heroUid: number): Readonly<Point> {
		return this.heroOf(heroUid).WorldPos;
	}

	GetHeroCurTargetEventList(heroUid: number): readonly HeroTargetEvent[] {
		return this.heroOf(heroUid).CurTargetEventList;
	}

	GetHeroTid(heroUid: number): number {
		return this.heroOf(heroUid).Tid;
	}

	IsHeroReadyBattle(heroUid: number): boolean {
		return this.heroOf(heroUid).IsReadyBattle();
	}

	IsHeroFighting(heroUid: number, monsterUid: number): boolean {
		return this.mHeroDic.get(heroUid)?.AttackTargetUid() === monsterUid;
	}

	/** Returns the uids of the heroes who queue for a seat in this building, the lowest uid first. */
	GetLineUpHeroUidList(buildingId: number): number[] {
		return this.mHeroList
			.filter((hero) => hero.CurTargetBuildingId === buildingId && this.IsHeroLineUp(hero.Uid))
			.map(({ Uid }) => Uid);
	}

	IsHeroLineUp(heroUid: number): boolean {
		const hero = this.mHeroDic.get(heroUid);
		return hero !== undefined && !hero.IsInBuilding && isLineUp(hero);
	}

	// ---- search for a monster

	CheckWalkHeroUidList(): void {
		for (const uid of this.mWalkHeroUidSet) {
			const hero = this.mHeroDic.get(uid);
			const isInArena = hero !== undefined && CommonHelper.IsMonsterArenaBuildingId(hero.CurInBuildingId);
			if (!isInArena || (isWalking(hero) && this.mGameMgr.ReadyGoToBattle(uid))) this.mWalkHeroUidSet.delete(uid);
		}
	}

	/** Lets the heroes in the arena who want to fight `monsterTid` look for a free monster again. */
	CheckTargetMonsterWalkHero(monsterTid: number): void {
		const isWished = ({ isFinish, targetEvent }: HeroTargetEvent) =>
			!isFinish && TMonsterType.getConfig(targetEvent.event_type_args)?.monster_id.includes(monsterTid);
		for (const hero of this.mHeroList) {
			if (isWalking(hero) && hero.CurTargetEventList.some(isWished)) this.mWalkHeroUidSet.add(hero.Uid);
		}
	}

	// ---- private helpers

	private heroOf(uid: number): Hero {
		return this.mHeroDic.get(uid) as Hero;
	}

	private updateHeroList(): void {
		this.mHeroList = [...this.mHeroDic.values()].sort((a, b) => a.Uid - b.Uid);
	}

	/** Returns the point where the hero appears, and the index of the first path point to which the hero walks. */
	private GetInitWorldPos(hero: Hero, isInit: boolean): { pos: Point; startIndex: number } {
		const { CurInBuildingId, LastTargetBuildingId } = hero;
		if (CurInBuildingId === EnumBuild.eDouShouChang) {
			return { pos: this.mGameMgr.GetRandomMonsterArenaPath(1)[0], startIndex: 0 };
		}
		if (hero.IsInBuilding) return { pos: this.mGameMgr.GetBuildingPathPos(CurInBuildingId), startIndex: 0 };
		if (!isInit) return { pos: this.mGameMgr.GetBuildingPathPos(LastTargetBuildingId), startIndex: 0 };

		const path = this.pathOf(hero);
		const startIndex = Util_Random.RangeInt(0, path.length - 1);
		return { pos: path[startIndex], startIndex };
	}

	private GetTravelToBuildingPath(hero: Hero, startIndex: number): Point[] {
		const { Uid, LastTargetBuildingId, CurTargetBuildingId } = hero;
		engine.platform.console.log(`英雄<${Uid}>从${LastTargetBuildingId}前往${CurTargetBuildingId}`);
		return this.pathOf(hero).slice(startIndex);
	}

	/**
	 * Returns the path to the hero's next building. Each hero's path is moved a little, so that heroes do not hide each
	 * other.
	 */
	private pathOf({ Uid, LastTargetBuildingId, CurTargetBuildingId, NeedLeaveRestore }: Hero): Point[] {
		const path = this.mGameMgr.GetBuildingPath(LastTargetBuildingId, CurTargetBuildingId);
		const leadsThroughGate = NeedLeaveRestore || CommonHelper.IsMonsterArenaBuildingId(CurTargetBuildingId);
		return path.map(({ x, y }, index) => {
			const { width, depth } = index < path.length - 1 || leadsThroughGate ? ROAD_SPREAD : DOOR_SPREAD;
			return { x: x + width * centredFraction(Uid * 0.7549), y: y + depth * centredFraction(Uid * 0.5698) };
		});
	}
}

/** Returns a number from -0.5 to 0.5 that looks random, but is always the same for the same `value`. */
function centredFraction(value: number): number {
	return (value % 1) - 0.5;
}

function waitInBuilding(): number {
	return CommonHelper.GetTableConfig(EnumConfig.hero_wait_in_building);
}

function isLineUp(hero: Hero): boolean {
	return hero.State.CurState === EnumRoleFSMState.eLineUp;
}

function isWalking(hero: Hero): boolean {
	return hero.State.CurState === EnumRoleFSMState.eWalk;
}
