import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	buildingOfTask,
	EnumBuild,
	EnumConfig,
	EnumTaskType,
	EnumWindowType,
	isCave,
	isStore,
	TBuilding,
	TNoviceTask,
	TPlayerLevelTask,
} from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";
import { M_Build } from "@/Logics/MVCS/Model/M_Build";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_Business } from "@/Logics/MVCS/Model/M_Business";
import { M_Post } from "@/Logics/MVCS/Model/M_Post";
import { GameBuildItem } from "@/Logics/Windows/Item/Game/GameBuildItem";
import { ABS_SubMgr } from "./ABS_SubMgr";
import type { GameMgr } from "./GameMgr";

/** Windows of special buildings. The arena is missing, because `OpenWinMonsterList` opens its window. */
const SPECIAL_WINDOWS: Partial<Record<EnumBuild, EnumWindowType>> = {
	[EnumBuild.eYingXiongDiaoXiang]: EnumWindowType.eAchive,
	[EnumBuild.eShiChang]: EnumWindowType.eMarket,
	[EnumBuild.eYiZhan]: EnumWindowType.ePost,
	[EnumBuild.eShenMiShangRen]: EnumWindowType.eBusiness,
};

/** Shows the buildings on the map, opens their windows, and gives heroes seats in the stores. */
export default class BuildMgr extends ABS_SubMgr {
	private readonly mM_BuildStore = Get(M_BuildStore);
	private mBuildPrefab: Prefab | null = null;
	/** Views of the buildings on the map, by building id. */
	private readonly mMapItemScript = new Map<number, GameBuildItem>();
	/** Profit that each building shows on the map, by building id. */
	private readonly mProfitDic = new Map<number, number>();
	/**
	 * Uids of heroes who got a seat in a store but could not enter. Their next `eBuildStoreHeroExitBuilding` event is
	 * ignored.
	 */
	private readonly mTurnedBackHeroSet = new Set<number>();

	constructor(gameMgr: GameMgr) {
		super(gameMgr);
		const { EventMgr } = BFW;
		EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateProfit, this.UpdateProfit, this);
		EventMgr.On(EnumGlobalEvent.eBuildStoreHeroExitBuilding, this.HeroExitBuilding, this);
		EventMgr.On(EnumGlobalEvent.eBuildStoreHeroEvictBuilding, this.HeroEvictBuilding, this);
		EventMgr.On(EnumGlobalEvent.eBuildStoreCheckLineUpHero, this.CheckLineUpHero, this);
		EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.PlayerLevelChange, this);
		EventMgr.On(EnumGlobalEvent.eBuildLockStateChange, this.UpdateLock, this);
		EventMgr.On(EnumGlobalEvent.eGotoBuild, this.GotoBuild, this);
		EventMgr.On(EnumGlobalEvent.eGotoBuildByTask, this.GotoBuildByTask, this);
		EventMgr.On(EnumGlobalEvent.eUpdateBusiness, this.UpdateBusiness, this);
		EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateLv, this.UpdateAllRedPoints, this);
		EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eGold, this.UpdateAllRedPoints, this);
	}

	// ---- buildings on the map

	async AddBuilding(buildingId: number): Promise<void> {
		this.mBuildPrefab ??= await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(EnumPrefabUrl.eGameBuildItem, Prefab);
		const node = this.mBuildPrefab?.instantiate();
		const buildItem = node?.getComponent(GameBuildItem);
		if (!node || !buildItem) return;

		const { name, icon_pos } = TBuilding.row(buildingId);
		const [x = 0, y = 0] = icon_pos;
		const scale = CommonHelper.GetTableConfig(EnumConfig.map_scale);
		node.name = name;
		node.setPosition(x, y);
		node.setScale(node.scaleX * scale, node.scaleY * scale);
		node.setParent(this.mGameMgr.BuildingContainerNode);

		await buildItem.Init([], buildingId);
		buildItem.SetFunOpen(() => this.openBuilding(buildingId));
		this.mMapItemScript.set(buildingId, buildItem);
		this.updateRedPoints(buildingId);
		if (buildingId === EnumBuild.eShenMiShangRen) {
			// The trader's unlocked place is hidden while the trader is away. Despite its name, `isLock` means "unlocked".
			const { isLock, IsComeIn } = Get(M_Business);
			this.UpdateBusiness(!isLock || IsComeIn);
		}
	}

	/**
	 * Updates the profit that the map shows at the stores. Checks all stores, because several can have changed, but
	 * `eBuildStoreUpdateProfit` names only one.
	 */
	private UpdateProfit(): void {
		for (const [buildingId, buildItem] of this.mMapItemScript) {
			const profit = isStore(TBuilding.row(buildingId)) ? this.mM_BuildStore.GetStore(buildingId).profit : 0;
			const before = this.mProfitDic.get(buildingId) ?? 0;
			if (profit === before) continue;

			if (profit > before) this.mGameMgr.PlaySound("sale", this.mGameMgr.GetBuildingPathPos(buildingId));

			this.mProfitDic.set(buildingId, profit);
			buildItem.UpdateProfit(profit);
		}
	}

	private UpdateLock(): void {
		for (const buildItem of this.mMapItemScript.values()) buildItem.UpdateLock();
		this.UpdateAllRedPoints();
	}

	/** Updates the red points of all open buildings, because new levels and gold can change what the player can do there. */
	private UpdateAllRedPoints(): void {
		for (const buildingId of this.mMapItemScript.keys()) {
			if (CommonHelper.IsUnlockBuilding(buildingId)) this.updateRedPoints(buildingId);
		}
	}

	/** Shows or hides the place of the travelling trader. */
	private UpdateBusiness(isShown: boolean): void {
		const buildItem = this.mMapItemScript.get(EnumBuild.eShenMiShangRen);
		if (isShown) buildItem?.ShowNode();
		else buildItem?.HideNode();
	}

	/** Unlocks all free buildings up to this player level, and updates the locks on the map. */
	private PlayerLevelChange(level: number): void {
		const free = TBuilding.Select(({ unlock_level, unlock_cost }) => unlock_level <= level && unlock_cost[1] === 0);
		for (const { id } of free) {
			if (!CommonHelper.IsUnlockBuilding(id)) Get(M_Build).UnlockBuild(id);
		}
		this.UpdateLock();
	}

	private updateRedPoints(buildingId: number): void {
		const building = TBuilding.row(buildingId);
		if (isStore(building)) this.mM_BuildStore.UpdateRedPoint(buildingId);
		else if (isCave(building)) Get(M_BuildCave).UpdateRedPoint(buildingId);
		else if (buildingId === EnumBuild.eYingXiongDiaoXiang) Get(M_Achievement).UpdateRedPoint();
		else if (buildingId === EnumBuild.eYiZhan) Get(M_Post).CheckRed();

		if (isStore(building) || isCave(building)) Get(M_BuildSkill).UpdateSkillRed(buildingId);
	}

	// ---- opening the windows of buildings

	/**
	 * Opens the window of a building. If the building is locked or the trader is away, shows a toast instead. Without a
	 * building id, closes the windows and shows the town.
	 */
	private GotoBuild(buildingId?: number): void {
		if (!buildingId) CommonHelper.OpenOnlyGameCity(0, 0);
		else if (!CommonHelper.IsUnlockBuilding(buildingId)) showLockedToast(buildingId);
		else if (buildingId === EnumBuild.eDouShouChang) CommonHelper.OpenWinMonsterList();
		else this.openBuilding(buildingId);
	}

	/** Shows the player where to do a task, for example by opening a window or by scrolling the map. */
	private GotoBuildByTask(system: EnumTaskSystemType, taskId: number): void {
		const table = system === EnumTaskSystemType.eNovice ? TNoviceTask : TPlayerLevelTask;
		const task = table.getConfig(taskId);
		if (!task) return;

		const { go_window, open_param, map_pos, target_type, item_type_args } = task;
		const buildingId = buildingOfTask(task);
		const specialBuilding = specialBuildingOf(go_window);
		if (!go_window) CommonHelper.OpenOnlyGameCity(...map_pos);
		else if (specialBuilding) this.GotoBuild(specialBuilding);
		else if (buildingId && !CommonHelper.IsUnlockBuilding(buildingId)) showLockedToast(buildingId);
		else CommonHelper.OpenWindow(go_window, open_param);

		if (target_type === EnumTaskType.eUnlockBuild) this.mMapItemScript.get(item_type_args[0])?.JumpLock();
	}

	private openBuilding(buildingId: number): void {
		const building = TBuilding.row(buildingId);
		if (isStore(building)) openWithSound(buildingId, EnumWindowType.eBuildStore, { storeId: buildingId });
		else if (isCave(building)) openWithSound(buildingId, EnumWindowType.eBuildCave, { caveId: buildingId });
		else if (buildingId === EnumBuild.eShenMiShangRen && !Get(M_Business).IsComeIn) {
			Managers.FlutterMsgMgr.ShowOneInCenter("神秘商人暂未出现");
		} else {
			const key = SPECIAL_WINDOWS[buildingId as EnumBuild];
			if (key) openWithSound(buildingId, key);
		}
	}

	// ---- customers

	/** Gives a hero a customer seat in a store. Returns false if no seat for these goods is free. */
	HeroEnterBuilding(heroUid: number, storeId: number, itemId: number, needCount: number): Promise<boolean> {
		const tid = this.mGameMgr.ChangeHeroUidToTid(heroUid);
		return this.mM_BuildStore.HeroEnter(storeId, tid, itemId, needCount, heroUid);
	}

	/** Frees the seat of a hero who could not enter the store. */
	async HeroTurnBack(heroUid: number, storeId: number): Promise<void> {
		const seat = this.seatOf(heroUid, storeId);
		if (!seat) return;

		this.mTurnedBackHeroSet.add(heroUid);
		await this.mM_BuildStore.HeroOut(storeId, seat.staffIndex, seat.index);
	}

	/** Returns whether the building is a store in which the hero has no seat. */
	HasLostSeat(heroUid: number, buildingId: number): boolean {
		return isStore(TBuilding.row(buildingId)) && !this.seatOf(heroUid, buildingId);
	}

	/** Returns whether a worker in the store makes these goods. */
	IsSaleItemId(storeId: number, itemId: number): boolean {
		return this.mM_BuildStore.FindStaffInStore(storeId, itemId);
	}

	/** Returns whether a customer seat is free at a worker who makes these goods. */
	HasVacancy(storeId: number, itemId: number): boolean {
		const store = this.mM_BuildStore.GetStore(storeId);
		const staff = store.FindHeroNeedCargo(itemId);
		if (staff.length > 0) return store.FindHeroSlot(staff);

		engine.platform.console.log("HasVacancy", `英雄无法进入商店 ${storeId}, 目标id为 ${itemId}`);
		return false;
	}

	private HeroExitBuilding(heroUid: number, storeId: number, saleBuildingItemId = 0): void {
		engine.platform.console.log("BuildMgr", "HeroExitBuilding", heroUid, storeId, saleBuildingItemId);
		if (this.mTurnedBackHeroSet.delete(heroUid)) return;

		this.mGameMgr.HeroExitBuilding(heroUid, storeId, saleBuildingItemId);
	}

	private HeroEvictBuilding(heroUidList: number[], storeId: number): void {
		engine.platform.console.log("BuildMgr", "HeroEvictBuilding", heroUidList, storeId);
		this.mGameMgr.HeroEvictBuilding(heroUidList, storeId);
	}

	private CheckLineUpHero(storeId: number): void {
		this.mGameMgr.CheckLineUpHero(storeId);
	}

	private seatOf(heroUid: number, storeId: number) {
		const seats = this.mM_BuildStore.GetStore(storeId).heros.flat();
		return seats.find(({ uuid }) => uuid === heroUid);
	}
}

function specialBuildingOf(key: string): EnumBuild | undefined {
	if (key === EnumWindowType.eEnemyList) return EnumBuild.eDouShouChang;
	const buildings: EnumBuild[] = Object.keys(SPECIAL_WINDOWS).map(Number);
	return buildings.find((building) => SPECIAL_WINDOWS[building] === key);
}

function openWithSound(buildingId: number, key: EnumWindowType, data?: object): void {
	const sound = TBuilding.getConfig(buildingId)?.click_sound;
	if (sound) BFW.AudioMgr.PlayEffect(sound);
	BFW.UIMgr.Open(key, data);
}

function showLockedToast(buildingId: number): void {
	Managers.FlutterMsgMgr.ShowOneInCenter(`${TBuilding.getConfig(buildingId)?.name}尚未解锁，请先解锁`);
}
