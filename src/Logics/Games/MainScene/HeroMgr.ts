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
/** How far apart people walk on the same road, and wait at the same door. */
const ROAD = { width: 40, depth: 20 };
const DOOR = { width: 130, depth: 36 };

/** The heroes on the map. Turns what the scene decides into their commands, each with its way, its wait and what follows. */
export class HeroMgr extends ABS_SubMgr {
	private readonly mHeroDic = new Map<number, Hero>();
	/** The same heroes in the order of their uids. */
	private mHeroList: readonly Hero[] = [];
	/** Those in the arena who look for a monster. */
	private readonly mWalkHeroUidSet = new Set<number>();

	override OnUpdate(dt: number): void {
		const { CanUpdateZIndexTime } = this.mGameMgr;
		for (const hero of this.mHeroList) {
			if (CanUpdateZIndexTime) hero.UpdateZIndex();
			hero.Update(dt);
		}
		if (this.mWalkHeroUidSet.size > 0) this.CheckWalkHeroUidList();
	}

	// ---- coming and going

	/** `isInit`: he was in the town when the game was left, and goes on from somewhere on his way. */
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
		hero.UpdateZIndex(); // or he stands before the gate until the next look at the order
		if (!isInit) {
			hero.Behavior?.FadeIn();
			this.mGameMgr.PlaySound("arrival", pos);
		}
		this.mHeroDic.set(uid, hero);
		this.listHeroes();

		if (hero.IsInBuilding) this.HeroEnterBuilding(hero);
		else if (hero.NeedLeaveRestore) this.HeroLeaveRestore(hero, startIndex);
		else this.HeroTravelToBuilding(hero, startIndex);
	}

	ReduceHero(heroUid: number): void {
		this.mHeroDic.get(heroUid)?.Destroy();
		this.mHeroDic.delete(heroUid);
		this.listHeroes();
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

	/** He is inside by the rules: now he also is for the eye. At the market one stays outside. */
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

	// ---- what the scene tells them

	NoticeEnterBuilding(record: StorageData_Hero_Info): void {
		const hero = this.heroOf(record.uid);
		hero.RefreshData(record);
		this.HeroEnterBuilding(hero);
	}

	/** He wants something else in the building at whose door he stands. */
	NoticeAgainEnterBuilding(record: StorageData_Hero_Info): Promise<void> {
		this.heroOf(record.uid).RefreshData(record);
		return this.mGameMgr.ReadyEnterBuilding(record.uid, record.curTargetBuildingTid);
	}

	/** On to the next building, or out of the town. */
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

	/** He waits for a seat. Who waits already goes on waiting. */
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

	/** He turns to his opponent when he has got there. */
	NoticeGotoBattle(heroUid: number, monsterUid: number, dir: Point, path: Point[]): void {
		const hero = this.heroOf(heroUid);
		hero.DoGotoBattle(monsterUid, path, () => hero.SetBehaviorDetailPos({ x: 0, y: 0 }, dir));
	}

	/** How hard he strikes is settled now, for the whole fight. */
	NoticePerformBattle(heroUid: number): void {
		const hero = this.heroOf(heroUid);
		const monsterUid = hero.AttackTargetUid();
		const damage = hero.Property.RunAttackDamage;
		hero.DoBattle(() => this.mGameMgr.AttackMonster(heroUid, monsterUid, damage));
	}

	/** Whether this was too much for him. */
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

	// ---- questions

	/** Not before he has his place on the map. */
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

	/** Those who wait for a seat in the building, the lowest uid first. */
	GetLineUpHeroUidList(buildingId: number): number[] {
		return this.mHeroList
			.filter((hero) => hero.CurTargetBuildingId === buildingId && this.IsHeroLineUp(hero.Uid))
			.map(({ Uid }) => Uid);
	}

	IsHeroLineUp(heroUid: number): boolean {
		const hero = this.mHeroDic.get(heroUid);
		return hero !== undefined && !hero.IsInBuilding && isLineUp(hero);
	}

	// ---- who looks for a monster

	CheckWalkHeroUidList(): void {
		for (const uid of this.mWalkHeroUidSet) {
			const hero = this.mHeroDic.get(uid);
			const isInArena = hero !== undefined && CommonHelper.IsMonsterArenaBuildingId(hero.CurInBuildingId);
			if (!isInArena || (isWalking(hero) && this.mGameMgr.ReadyGoToBattle(uid))) this.mWalkHeroUidSet.delete(uid);
		}
	}

	/** Monsters of the kind have come: who wants to fight them looks for one again. */
	CheckTargetMonsterWalkHero(monsterTid: number): void {
		const isWished = ({ isFinish, targetEvent }: HeroTargetEvent) =>
			!isFinish && TMonsterType.getConfig(targetEvent.event_type_args)?.monster_id.includes(monsterTid);
		for (const hero of this.mHeroList) {
			if (isWalking(hero) && hero.CurTargetEventList.some(isWished)) this.mWalkHeroUidSet.add(hero.Uid);
		}
	}

	private heroOf(uid: number): Hero {
		return this.mHeroDic.get(uid) as Hero;
	}

	private listHeroes(): void {
		this.mHeroList = [...this.mHeroDic.values()].sort((a, b) => a.Uid - b.Uid);
	}

	/** Where he appears, and which point of his way that is. */
	private GetInitWorldPos(hero: Hero, isInit: boolean): { pos: Point; startIndex: number } {
		const { CurInBuildingId, LastTargetBuildingId } = hero;
		if (CurInBuildingId === EnumBuild.eDouShouChang) {
			return { pos: this.mGameMgr.GetRandomMonsterArenaPath(1)[0], startIndex: 0 };
		}
		if (hero.IsInBuilding) return { pos: this.mGameMgr.GetBuildingPathPos(CurInBuildingId), startIndex: 0 };
		if (!isInit) return { pos: this.mGameMgr.GetBuildingPathPos(LastTargetBuildingId), startIndex: 0 };

		const path = this.wayOf(hero);
		const startIndex = Util_Random.RangeInt(0, path.length - 1);
		return { pos: path[startIndex], startIndex };
	}

	private GetTravelToBuildingPath(hero: Hero, startIndex: number): Point[] {
		const { Uid, LastTargetBuildingId, CurTargetBuildingId } = hero;
		engine.platform.console.log(`英雄<${Uid}>从${LastTargetBuildingId}前往${CurTargetBuildingId}`);
		return this.wayOf(hero).slice(startIndex);
	}

	/** Everybody keeps a little to his own side, and has his own place at a door: else they would hide each other. */
	private wayOf({ Uid, LastTargetBuildingId, CurTargetBuildingId, NeedLeaveRestore }: Hero): Point[] {
		const way = this.mGameMgr.GetBuildingPath(LastTargetBuildingId, CurTargetBuildingId);
		const leadsThroughGate = NeedLeaveRestore || CommonHelper.IsMonsterArenaBuildingId(CurTargetBuildingId);
		return way.map(({ x, y }, place) => {
			const { width, depth } = place < way.length - 1 || leadsThroughGate ? ROAD : DOOR;
			return { x: x + width * spread(Uid * 0.7549), y: y + depth * spread(Uid * 0.5698) };
		});
	}
}

/** From -0.5 to 0.5. With the factors above, people who came after each other are never close together. */
function spread(turns: number): number {
	return (turns % 1) - 0.5;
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
