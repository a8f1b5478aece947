import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { DataOf } from "@/Core/BaseFrameWork/UI/Windows";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumWindowType, TSubGuide } from "@/Datas/TableConfig";
import { Item } from "@/Logics/Commons/Item";
import { HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";
import { M_Offline } from "@/Logics/MVCS/Model/M_Offline";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import type { WinWorkerBehavior } from "@/Logics/Windows/Behavior/WinWorkerBehavior";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";

const { eJiuGuan, ePanLongDao, eYingXiongDiaoXiang } = EnumBuild;
const MINUTE_MS = 60_000;
const SECONDS_AWAY = 5 * 60 * 60;

/** Guide step in which the player opens the tavern. */
const GUIDE_STEP = 502002;

/** Functions that prepare example data for windows. A function without a result stores the data in the game. */
const SAMPLES: { [Key in EnumWindowType]?: () => DataOf<Key> | Promise<DataOf<Key>> } = {
	[EnumWindowType.eBuildStore]: () => ({ storeId: eJiuGuan }),
	[EnumWindowType.eBuildCave]: () => ({ caveId: ePanLongDao }),
	[EnumWindowType.eBuildUnlock]: () => ({ buildTid: eJiuGuan }),
	[EnumWindowType.eBuildAd]: startConstruction,
	[EnumWindowType.elevelUp]: () => 1,
	[EnumWindowType.eSelectHero]: findHeroes,
	[EnumWindowType.eOffline]: prepareOfflineReward,
	[EnumWindowType.eStoreSkill]: () => eJiuGuan,
	[EnumWindowType.eTip]: () => ({ tip: "明天再来！", isDoubleBtn: true, hasIcon: false }),
	[EnumWindowType.eAdGold]: () => 5000,
	[EnumWindowType.eCoinAd]: () => 1,
	[EnumWindowType.eDebrisAd]: () => someWorker().id,
	[EnumWindowType.eWorkerInfo]: someWorker,
	[EnumWindowType.eWorkerAnim]: someWorker,
	[EnumWindowType.eExchangeWorker]: someWorker,
	[EnumWindowType.eRewardPreview]: someRewards,
	[EnumWindowType.eSponsor]: callSponsor,
	[EnumWindowType.eOpenChest]: () => ({ chestId: 1, rewardList: someRewards() }),
	[EnumWindowType.eGuideDialog]: () => GUIDE_STEP,
	[EnumWindowType.eGuidePoint]: () => ({
		guide: TSubGuide.row(GUIDE_STEP),
		allNodeList: [],
		touchNodeList: [],
		fingerOffsetPos: { x: 0, y: 0 },
	}),
	[EnumWindowType.eChooseWorker]: () => ({
		buildId: eJiuGuan,
		buildIndex: 0,
		chooseId: someWorker().id,
		callBack: () => {},
	}),
};

/** Opens a window over the running town. Uses example data if `data` is undefined. */
export async function openSample(key: string, data?: unknown): Promise<void> {
	await BFW.UIMgr.Open(key, data ?? (await SAMPLES[key as EnumWindowType]?.()));
}

/** Opens the list of the player's workers. The returned function scrolls to the end (1) or to the beginning (0). */
export async function scrollWorkers(): Promise<(end: 0 | 1) => void> {
	await openSample(EnumWindowType.eWorker);
	const { ScrollViewLayout_list } = BFW.UIMgr.GetWindowBehavior(EnumWindowType.eWorker) as WinWorkerBehavior;
	const last = Object.keys(Get(M_Worker).ownWorkers).length - 1;
	return (end) => ScrollViewLayout_list.ScrollToIndex(end * last, false, end);
}

export function isTownOpen(): boolean {
	return BFW.UIMgr.IsOpening(EnumWindowType.eHud) && !BFW.UIMgr.IsOpening(EnumLaunchWindowType.eLaunch);
}

export function isRegistered(key: EnumWindowType): boolean {
	return BFW.UIMgr.GetWindow(key) !== undefined;
}

export function isOpen(key: string): boolean {
	return BFW.UIMgr.IsOpening(key);
}

/** Returns the keys of all windows that can be opened over the town. */
export function windowKeys(): EnumWindowType[] {
	return Object.values(EnumWindowType).filter((key) => isRegistered(key) && !HUD_WINDOWS.includes(key));
}

/** Closes all windows that are open over the town. */
export function closeSamples(): void {
	for (const key of BFW.UIMgr.GetOpeningWindowKeyList()) {
		if (!HUD_WINDOWS.includes(key)) BFW.UIMgr.Close(key);
	}
}

function someWorker(): WorkerInfo {
	return Object.values(Get(M_Worker).ownWorkers)[0];
}

function someRewards(): Item[] {
	return [new Item(1, 20), new Item(2, 5000), new Item(3, 5), new Item(22, 8), new Item(11, 1)];
}

/** Sets a building to be ready in 25 minutes and returns its id. */
function startConstruction(): number {
	NetData.StorageData.build.builds[eYingXiongDiaoXiang].timeStamp = NetData.TimeStamp + 25 * MINUTE_MS;
	return eYingXiongDiaoXiang;
}

async function findHeroes(): Promise<undefined> {
	await Get(C_Game).FindHero();
}

/** Lets the sponsor come, because the window closes if the sponsor is away. */
function callSponsor(): undefined {
	Get(C_Sponsor).ComeIn();
}

function prepareOfflineReward(): undefined {
	Object.assign(NetData.StorageData.global, { offfilneTimeNum: SECONDS_AWAY, lastLoginTime: NetData.TimeStamp });
	// Also replaces the time in `M_Offline`, because `M_Offline` reads the save data only once.
	Object.assign(Get(M_Offline), { mOfflineTime: SECONDS_AWAY });
}
