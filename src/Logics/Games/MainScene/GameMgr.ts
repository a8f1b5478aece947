import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumBuild,
	EnumConfig,
	EnumHttpUrl,
	TBuilding,
	THero,
	TMonster,
	TPlayerLevelConfig,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { knownHeroesOf } from "@/Logics/Managers/NetManager/knownHeroesOf";
import { knownMonstersOf } from "@/Logics/Managers/NetManager/knownMonstersOf";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { Res_CreateHeroList } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";
import { type AmbientSoundName, playAmbientSound } from "@/Logics/Sounds/playAmbientSound";
import type { ABS_SubMgr } from "./ABS_SubMgr";
import { ArenaBattles } from "./ArenaBattles";
import BuildMgr from "./BuildMgr";
import GameContainer from "./Container/GameContainer";
import { HeroMgr } from "./HeroMgr";
import { HeroVisits } from "./HeroVisits";
import { MapMgr } from "./Map/MapMgr";
import { MonsterMgr } from "./MonsterMgr";
import { NpcMgr } from "./Npc/NpcMgr";
import { AttackText } from "./Other/AttackText";
import { GoldReward } from "./Other/GoldReward";
import { MonsterReward } from "./Other/MonsterReward";
import { SceneState } from "./SceneState";

/** Manages the town scene: starts, updates and ends the scene, and adds heroes and monsters. */
export class GameMgr extends SceneState {
	private static readonly sInstance = new GameMgr();

	private mMapManager!: MapMgr;
	private mHeroManager!: HeroMgr;
	private mMonsterManager!: MonsterMgr;
	private mBuildingManager!: BuildMgr;
	private mNpcManager: NpcMgr | null = null;
	private mHeroVisits!: HeroVisits;
	private mArenaBattles!: ArenaBattles;
	/** Managers in the order in which they are updated. */
	private mSubMgrLeftCycleList: ABS_SubMgr[] = [];

	private mIsRunning = false;
	private mUpdateZIndexTime = 0;
	private readonly mUpdateZIndexTimeLimit = 0.2;
	/** Time until the next hero comes automatically, in seconds. Stands still while the town is full. */
	private mAutoCreateHeroTimer = 0;

	static get Instance(): GameMgr {
		return GameMgr.sInstance;
	}

	/** Another name for `Instance`. */
	static get LeftCycleControl(): GameMgr {
		return GameMgr.sInstance;
	}

	get HeroLimitCount(): number {
		return TPlayerLevelConfig.getConfig(NetData.StorageData.global.playerLevel)?.hero_num_limit ?? 0;
	}

	get CanAutoSpawnHero(): boolean {
		return this.HeroCount < this.HeroLimitCount;
	}

	get AutoCreateHeroLimitTime(): number {
		return CommonHelper.GetTableConfig(EnumConfig.hero_come_in_cd);
	}

	/** True when heroes and monsters must update their drawing order, about five times a second. */
	get CanUpdateZIndexTime(): boolean {
		return this.mUpdateZIndexTime >= this.mUpdateZIndexTimeLimit;
	}

	// ---- start, update, pause and end

	/**
	 * Starts the scene with the heroes and monsters from the save data. Call this method only once, because `BuildMgr`
	 * never removes its event listeners.
	 */
	async StartGame(): Promise<void> {
		this.mContainer = await GameContainer.Create(this);
		if (!this.mContainer) return;

		this.mMapManager = new MapMgr(this);
		this.mHeroManager = new HeroMgr(this);
		this.mMonsterManager = new MonsterMgr(this);
		this.mBuildingManager = new BuildMgr(this);
		this.mNpcManager = new NpcMgr(this);
		if (Get(C_Sponsor).IsComeIn()) this.ShowNpcSponsors();
		this.mHeroVisits = new HeroVisits(this, this.mHeroManager, this.mBuildingManager);
		this.mArenaBattles = new ArenaBattles(this, this.mHeroManager, this.mMonsterManager);
		this.mSubMgrLeftCycleList = [this.mMapManager, this.mHeroManager, this.mMonsterManager, this.mBuildingManager];

		await this.InitMonster();
		await this.InitBuilding();
		await this.InitHero();
		await this.OnStart();
		this.mContainer.DrawMap((startId, targetId) => this.GetBuildingPath(startId, targetId));
	}

	FinishGame(): void {
		this.OnDispose();
		GameContainer.Dispose();
		this.mContainer = null;
	}

	PauseGame(): void {
		this.OnPause();
	}

	ResumeGame(): void {
		this.OnResume();
	}

	/** Updates the scene if it is running. `dt` is the frame time in seconds. */
	UpdateGame(dt: number): void {
		if (!this.mIsRunning) return;

		this.OnUpdate(dt);
		this.CheckReadyBattleRole();
	}

	async OnStart(): Promise<void> {
		this.mAutoCreateHeroTimer = this.AutoCreateHeroLimitTime;
		for (const manager of this.mSubMgrLeftCycleList) manager.OnStart();
		this.mIsRunning = true;
	}

	OnUpdate(dt: number): void {
		if (this.CanUpdateZIndexTime) this.mUpdateZIndexTime = 0;
		this.mUpdateZIndexTime += dt;
		for (const manager of this.mSubMgrLeftCycleList) manager.OnUpdate(dt);
		if (!this.CanAutoSpawnHero) return;

		this.mAutoCreateHeroTimer -= dt;
		if (this.mAutoCreateHeroTimer >= 0) return;
		this.AutoCreateHero();
		this.mAutoCreateHeroTimer = this.AutoCreateHeroLimitTime;
	}

	OnDispose(): void {
		this.mIsRunning = false;
		for (const manager of this.mSubMgrLeftCycleList) manager.OnDispose();
	}

	OnPause(): void {
		this.mIsRunning = false;
		for (const manager of this.mSubMgrLeftCycleList) manager.OnPause();
	}

	OnResume(): void {
		this.mIsRunning = true;
		for (const manager of this.mSubMgrLeftCycleList) manager.OnResume();
	}

	// ---- heroes, monsters, buildings and the sponsor

	/** Spends power to bring the player's chosen heroes into the town. Returns the number of new heroes. */
	async FindCreateHero(selectHeroUidList: number[]): Promise<number> {
		return this.addCalledHeroes(await Managers.NetMgr.Request(EnumHttpUrl.eSelectHero, { selectHeroUidList }));
	}

	/** Fills the town with random heroes, as far as the player's power allows. Returns the number of new heroes. */
	async FindCreateHeroByAllPower(): Promise<number> {
		return this.addCalledHeroes(await Managers.NetMgr.Request(EnumHttpUrl.eFindHeroByAllPower));
	}

	/**
	 * Adds heroes to the town, with a pause of `waitSeconds` after each hero. `HeroCount` includes all of them
	 * immediately.
	 */
	async AddHero(heroList: readonly StorageData_Hero_Info[], isInit: boolean, waitSeconds = 0): Promise<void> {
		this.SendAddHero(heroList);
		for (const hero of heroList) {
			await this.mHeroManager.AddHero(hero, isInit);
			await Managers.TimerMgr.Wait(waitSeconds);
		}
	}

	AddMonster(tid: number): void {
		this.SendAddMonster([tid], false);
		this.mMonsterManager.AddMonster(tid);
		this.SendNotEnoughMonster();
	}

	/** Shows the sponsor on the map. Does nothing before `StartGame`. */
	ShowNpcSponsors(): void {
		this.mNpcManager?.ShowSponsors();
	}

	HideNpcSponsors(): void {
		this.mNpcManager?.HideSponsors();
	}

	private async AutoCreateHero(): Promise<void> {
		const { IsSuccess, NewHeroList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eCreateHero);
		if (!IsSuccess) return;

		this.AddHero(NewHeroList, false);
		this.SendNotEnoughHero();
	}

	private addCalledHeroes({ IsSuccess, NewHeroList = [] }: Res_CreateHeroList): number {
		if (!IsSuccess) return 0;

		this.AddHero(NewHeroList, false, CommonHelper.GetTableConfig(EnumConfig.hero_in_cd));
		Managers.TaskMgr.FindHero(NewHeroList.map(({ tid }) => tid));
		this.SendNotEnoughHero();
		return NewHeroList.length;
	}

	private async InitMonster(): Promise<void> {
		const monsters = knownMonstersOf(NetData.StorageData.monster);
		await loadPrefabs(monsters.map(({ tid }) => TMonster.getConfig(tid)?.monster_prefab));
		const arrivals = monsters.map(({ tid, fieldCount }) => this.mMonsterManager.AddMonster(tid, fieldCount));
		const tidList = monsters.flatMap(({ tid, fieldCount }) => Array<number>(fieldCount).fill(tid));
		this.SendAddMonster(tidList, true);
		this.SendNotEnoughMonster();
		await Promise.all(arrivals);
	}

	private async InitBuilding(): Promise<void> {
		const buildings = TBuilding.Select(({ id }) => id !== EnumBuild.eCunKou);
		await Promise.all(buildings.map(({ id }) => this.mBuildingManager.AddBuilding(id)));
	}

	private async InitHero(): Promise<void> {
		const heroes = knownHeroesOf(NetData.StorageData.hero);
		await loadPrefabs(heroes.map(({ tid }) => THero.getConfig(tid)?.hero_prefab));
		await this.AddHero(heroes, true);
		await this.mHeroVisits.ReleaseLostCustomers();
		this.SendNotEnoughHero();
	}

	// ---- warnings about too few heroes or monsters

	SendNotEnoughMonster(): void {
		const isShort =
			CommonHelper.IsUnlockBuilding(EnumBuild.eDouShouChang) &&
			this.MonsterCount <= CommonHelper.GetTableConfig(EnumConfig.monster_hint);
		engine.platform.console.log("Game--怪物不足:", isShort);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eNotEnoughMonsterCount, isShort);
	}

	SendNotEnoughHero(): void {
		const { HeroCount, HeroLimitCount } = this;
		const isShort =
			HeroCount / HeroLimitCount < CommonHelper.GetTableConfig(EnumConfig.resort_hero_tips_rate) / 100 &&
			HeroCount < CommonHelper.GetTableConfig(EnumConfig.resort_hero_tips_num);
		engine.platform.console.log("Game--英雄不足:", isShort);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eNotEnoughHeroCount, isShort);
	}

	// ---- the map

	GetBuildingPath(startId: number, targetId: number): Point[] {
		return this.mMapManager.GetBuildingPath(startId, targetId);
	}

	GetBuildingPathPos(buildingId: number): Point {
		return this.mMapManager.GetBuildingPathPos(buildingId);
	}

	GetRandomMonsterArenaPath(count?: number): Point[] {
		return this.mMapManager.GetRandomMonsterArenaPath(count);
	}

	GetStrollPath(count: number): Point[] {
		return this.mMapManager.GetStrollPath(count);
	}

	GetArenaVisibility(pos: Readonly<Point>): number {
		return this.mMapManager.GetArenaVisibility(pos);
	}

	IsOnArenaField(pos: Readonly<Point>): boolean {
		return this.mMapManager.IsOnArenaField(pos);
	}

	GetBattlePathList(): [left: Point[], right: Point[]] {
		return this.mMapManager.GetBattlePathList();
	}

	// ---- effects and sounds (at map positions)

	/** Plays a sound if the player sees this map position. Skips the sound if too many sounds were played recently. */
	PlaySound(name: AmbientSoundName, pos: Readonly<Point>): void {
		playAmbientSound(name, () => this.Container.IsSeen(pos));
	}

	PlayAttackEffect(damage: number, { x, y }: Point): void {
		this.PlaySound("strike", { x, y });
		AttackText.Show(damage, { x, y: y + 100 }, this.Container.EffectNode);
	}

	PlayRewardEffect(itemIdList: readonly number[], pos: Point): void {
		for (const itemId of itemIdList) MonsterReward.Show(itemId, pos, this.Container.EffectNode);
	}

	PlayGoldEffect({ x, y }: Point): void {
		this.PlaySound("sale", { x, y });
		GoldReward.Show({ x, y: y + 60 }, this.Container.EffectNode);
	}

	// ---- visits to buildings (see `HeroVisits`)

	ReadyEnterBuilding(heroUid: number, buildingId: number): Promise<void> {
		return this.mHeroVisits.ReadyEnterBuilding(heroUid, buildingId);
	}

	SkipNormalBuilding(buildingId: number, heroUid: number): Promise<void> {
		return this.mHeroVisits.SkipNormalBuilding(buildingId, heroUid);
	}

	SkipMonsterBuilding(heroUid: number): Promise<void> {
		return this.mHeroVisits.SkipMonsterBuilding(heroUid);
	}

	SaleSpoils(heroUid: number): Promise<void> {
		return this.mHeroVisits.SaleSpoils(heroUid);
	}

	HeroExitBuilding(heroUid: number, buildingId: number, saleBuildingItemId: number): Promise<void> {
		return this.mHeroVisits.HeroExitBuilding(heroUid, buildingId, saleBuildingItemId);
	}

	HeroEvictBuilding(heroUidList: number[], buildingId: number): Promise<void> {
		return this.mHeroVisits.HeroEvictBuilding(heroUidList, buildingId);
	}

	CheckLineUpHero(buildingId: number): Promise<void> {
		return this.mHeroVisits.CheckLineUpHero(buildingId);
	}

	FinishHeroTarget(hero: StorageData_Hero_Info, buildingId: number): Promise<void> {
		return this.mHeroVisits.FinishHeroTarget(hero, buildingId);
	}

	LeaveRestore(heroUid: number): Promise<void> {
		return this.mHeroVisits.LeaveRestore(heroUid);
	}

	// ---- fights (see `ArenaBattles`) and heroes (see `HeroMgr`)

	ReadyGoToBattle(heroUid: number): boolean {
		return this.mArenaBattles.ReadyGoToBattle(heroUid);
	}

	CheckReadyBattleRole(): void {
		this.mArenaBattles.CheckReadyBattleRole();
	}

	AttackMonster(heroUid: number, monsterUid: number, damage: number): Promise<void> {
		return this.mArenaBattles.AttackMonster(heroUid, monsterUid, damage);
	}

	AttackHero(monsterUid: number, heroUid: number, damage: number): void {
		this.mArenaBattles.AttackHero(monsterUid, heroUid, damage);
	}

	ChangeHeroUidToTid(heroUid: number): number {
		return this.mHeroManager.GetHeroTid(heroUid);
	}

	/** Lets the heroes in the arena who want to fight `monsterTid` look for a free monster again. */
	CheckWalkHero(monsterTid: number): void {
		this.mHeroManager.CheckTargetMonsterWalkHero(monsterTid);
	}
}

/** Loads the prefabs and creates a node pool for each of them. */
async function loadPrefabs(prefabs: readonly (string | undefined)[]): Promise<void> {
	const names = new Set(prefabs.flatMap((prefab) => prefab ?? []));
	await Promise.all([...names].map((name) => BFW.NodePoolMgr.SetOriginPrefab(name)));
}
