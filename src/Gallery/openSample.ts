import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { DataOf } from "@/Core/BaseFrameWork/UI/Windows";
import { MVCS } from "@/Core/MVVM/QKL_MVVM";
import { EnumBuild, EnumWindowType } from "@/Datas/TableConfig";
import { Item } from "@/Logics/Commons/CommonClass";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";

const { eJiuGuan, ePanLongDao } = EnumBuild;

/** What windows are opened with that need something, for a player in the middle of the game. */
const SAMPLES: { [Key in EnumWindowType]?: () => DataOf<Key> } = {
	[EnumWindowType.eBuildStore]: () => ({ storeId: eJiuGuan }),
	[EnumWindowType.eBuildCave]: () => ({ caveId: ePanLongDao }),
	[EnumWindowType.eBuildUnlock]: () => ({ buildTid: eJiuGuan }),
	[EnumWindowType.eBuildAd]: () => eJiuGuan,
	[EnumWindowType.eStoreSkill]: () => eJiuGuan,
	[EnumWindowType.eTip]: () => ({ tip: "明天再来！", isDoubleBtn: true, hasIcon: false }),
	[EnumWindowType.eAdGold]: () => 5000,
	[EnumWindowType.eCoinAd]: () => 1,
	[EnumWindowType.eDebrisAd]: () => someWorker().id,
	[EnumWindowType.eWorkerInfo]: someWorker,
	[EnumWindowType.eWorkerAnim]: someWorker,
	[EnumWindowType.eExchangeWorker]: someWorker,
	[EnumWindowType.eRewardPreview]: someRewards,
	[EnumWindowType.eOpenChest]: () => ({ chestId: 1, rewardList: someRewards() }),
	[EnumWindowType.eChooseWorker]: () => ({
		buildId: eJiuGuan,
		buildIndex: 0,
		chooseId: someWorker().id,
		callBack: () => {},
	}),
};

/** Opens a window over the running town. */
export function openSample<Key extends EnumWindowType>(key: Key): Promise<void> {
	return BFW.UIMgr.Open(key as string, { Data: SAMPLES[key]?.() });
}

export function isTownOpen(): boolean {
	return BFW.UIMgr.IsOpening(EnumWindowType.eHud) && !BFW.UIMgr.IsOpening(EnumLaunchWindowType.eLaunch);
}

export function isRegistered(key: EnumWindowType): boolean {
	return BFW.UIMgr.GetWindow(key) !== undefined;
}

/** Leaves only the town and its bars. */
export function closeSamples(): void {
	const { eHud, eHudTop } = EnumWindowType;
	for (const key of BFW.UIMgr.GetOpeningWindowKeyList()) {
		if (key !== eHud && key !== eHudTop) BFW.UIMgr.Close(key);
	}
}

function someWorker(): WorkerInfo {
	return Object.values(MVCS.Get(M_Worker).ownWorkers)[0];
}

function someRewards(): Item[] {
	return [new Item(1, 20), new Item(2, 5000), new Item(3, 5)];
}
