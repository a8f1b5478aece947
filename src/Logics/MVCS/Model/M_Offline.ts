import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { SDK } from "@/Core/SDK/SDK";
import { EnumConfig, EnumHttpUrl, EnumSystem, TOfflineCoeConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { Util_Random } from "@/Utils/Util_Random";
import { Util_Time } from "@/Utils/Util_Time";
import { M_Global } from "./M_Global";

/** Model of the offline earnings: gold and fame that the town earns while the game is closed. */
export class M_Offline extends M {
	/** Result of `OfflineTime`, in seconds. Stored so that the time does not grow while the game runs. */
	private mOfflineTime: number | undefined;
	private mIsTaken = false;

	override OnInitData(): Promise<void> {
		SDK.RegisterHideEvent(() => Get(M_Global).UpdateLoginTime(), this);
		return Promise.resolve();
	}

	/** Length of the absence for which the player gets offline earnings, in seconds. */
	get OfflineTime(): number {
		const { lastLoginTime, offfilneTimeNum } = NetData.StorageData.global;
		if (lastLoginTime <= 0) return 0;

		const seconds = offfilneTimeNum > 0 ? offfilneTimeNum : Math.floor((NetData.TimeStamp - lastLoginTime) / 1000);
		if (seconds <= 0) return 0;
		this.mOfflineTime ??= Math.min(seconds, this.maxOfflineTime);
		return this.mOfflineTime;
	}

	/** Longest time for which the town earns something while the game is closed, in seconds. */
	get maxOfflineTime(): number {
		const byLevel = CommonHelper.GetTableConfig(EnumConfig.offline_time_add_for_city_level);
		const base = byLevel[NetData.StorageData.global.playerLevel - 1] || (byLevel.at(-1) ?? 0);
		return base + this.GetMonthOffineTime();
	}

	/** Returns how much the active week card and month card add to the longest offline time, in seconds. */
	GetMonthOffineTime(): number {
		const { monthCardTime, weekCardTime } = NetData.StorageData.rechargCard;
		const month = monthCardTime ? CommonHelper.GetTableConfig(EnumConfig.offline_time_add_for_month_card) : 0;
		const week = weekCardTime ? CommonHelper.GetTableConfig(EnumConfig.offline_time_add_for_week_card) : 0;
		return month + week;
	}

	GetOfflineTimeTxt(): string {
		return `（离线时长${Util_Time.SecondsToFormatTimeStr_Hour(this.OfflineTime)}）`;
	}

	GetOfflineMaxHintTxt(): string {
		return `离线收益上限${this.maxOfflineTime / 3600}小时，周卡月卡会增加收益时间哦~`;
	}

	/** Returns the text above the rewards. The number of killed monsters in this text is random. */
	GetOfflineContent(): string {
		const monsters = Math.floor(this.heroCount * Util_Random.RangeFloat(1.02, 1.1));
		return `累积招待 ${this.heroCount} 英雄，击杀 ${monsters} 怪物，获得收益：`;
	}

	/** Returns the earned gold and fame, as counts by item id. */
	GetRewardContent(): Record<number, number> {
		const { coin_coe, honor_coe } = TOfflineCoeConfig.row(NetData.StorageData.global.playerLevel);
		return {
			[EnumItemType.eGold]: Math.floor(this.heroCount * coin_coe),
			[EnumItemType.eExp]: Math.floor(this.heroCount * honor_coe),
		};
	}

	/** True if the game was closed long enough and the player's level allows offline earnings. */
	get HasOffer(): boolean {
		const isLong = this.OfflineTime >= CommonHelper.GetTableConfig(EnumConfig.offline_time_limit_min);
		return isLong && CommonHelper.SystemISLock(EnumSystem.eOffline);
	}

	/**
	 * Returns whether to show the offline earnings. Also saves the offer, because the player may take it after a later
	 * start.
	 */
	IsShowOfflineWin(): boolean {
		if (!this.HasOffer) return false;

		Managers.NetMgr.Request(EnumHttpUrl.eUpdateOfflineTime, this.OfflineTime);
		return true;
	}

	/** True if there are saved offline earnings that the player has not taken. */
	get HasUntakenOffer(): boolean {
		return NetData.StorageData.global.offfilneTimeNum > 0;
	}

	/**
	 * Gives the player the offline earnings. If `isDouble` is true, doubles them for one ad card. Returns undefined if
	 * they were already taken.
	 */
	async GetReaward(isDouble: boolean): Promise<ABS_Res | undefined> {
		if (this.mIsTaken) return undefined;

		this.mIsTaken = true;
		const rewardData = this.GetRewardContent();
		this.ShowRewardEffect(rewardData, isDouble);
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eGetOfflineReward, { rewardData, isDouble });
		this.mIsTaken = result.IsSuccess;
		return result;
	}

	ShowRewardEffect(rewardData: Readonly<Record<number, number>>, isDouble: boolean): void {
		const rewards = Object.entries(rewardData).map(([id, count]) => new Item(Number(id), isDouble ? count * 2 : count));
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(rewards);
	}

	/** Number of heroes who would have visited the town while the game was closed. */
	private get heroCount(): number {
		return Math.floor(this.OfflineTime / CommonHelper.GetTableConfig(EnumConfig.hero_come_in_cd));
	}
}
