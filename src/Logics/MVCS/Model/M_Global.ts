import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { MVVM } from "@/Core/MVVM/QKL_MVVM";
import {
	EnumConfig,
	EnumHttpUrl,
	EnumReport,
	THttpUrl,
	TPlayerLevelConfig,
	type TPlayerLevelConfigRow,
	TSystem,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Level } from "@/Logics/Commons/Level";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ServerStorageData, StorageData_Global } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { ReportParms_PlayerLevel } from "@/Logics/Managers/ReportManager/ReportParms";
import { CoinAdInfo } from "./CoinAdInfo";

/** Number from which `WinPowerAd` counts down the ads for power. At 0, the player can still watch ads. */
const POWER_ADS = 10;
/** Items for which every change is reported to the analytics. */
const MONEY = [EnumItemType.eGold, EnumItemType.eAdCard, EnumItemType.eDiamond];

/** Model of the player: level, items and power. Sends an event when the count of an item changes. */
export class M_Global extends M {
	/** Time in which one point of power grows, in milliseconds. */
	powerTime = 0;
	/** True if the pointing hand in the HUD may point at the button that calls heroes. */
	readonly mlight_power = new MVVM.VM(false, true);
	/** True if the arena's window marks the button that enlarges the arena. */
	readonly mlight_kuojian = new MVVM.VM(false, true);

	/** The section `global` of the save data itself, not a copy. */
	private mGlobal!: StorageData_Global;
	private mLv!: Level;

	override OnInitData(): Promise<void> {
		Managers.NetMgr.RegisterChangeDataCallback(this.OnDataChange, this);
		this.mGlobal = NetData.StorageData.global;
		this.mLv = new Level(this.mGlobal.playerLevel);
		this.mLv.needUpgradeExp = this.levelConfig?.exp ?? 0;
		this.powerTime = CommonHelper.GetTableConfig(EnumConfig.energy_cd) * 1000;
		this.UpdateLevel();
		return Promise.resolve();
	}

	get Lv(): Level {
		return this.mLv;
	}

	/** Title of the player, which depends on the level. */
	get LvStr(): string {
		return this.levelConfig?.desc ?? "";
	}

	get levelConfig(): TPlayerLevelConfigRow | undefined {
		return TPlayerLevelConfig.getConfig(this.mLv.lv);
	}

	get nextLevelConfig(): TPlayerLevelConfigRow | undefined {
		return TPlayerLevelConfig.getConfig(this.mLv.lv + 1);
	}

	get isMaxLevel(): boolean {
		return !this.nextLevelConfig;
	}

	GetItemCount(id: number): number {
		return this.mGlobal.itemDict[id] ?? 0;
	}

	get Power(): number {
		return this.GetItemCount(EnumItemType.ePower);
	}

	GetMaxPower(): number {
		return CommonHelper.GetTableConfig(EnumConfig.energy_init_limit) + this.GetMonthPower();
	}

	/** Returns how much the active month card adds to the maximum power. Returns 0 without the card. */
	GetMonthPower(): number {
		const hasCard = NetData.StorageData.rechargCard.monthCardTime !== 0;
		return hasCard ? CommonHelper.GetTableConfig(EnumConfig.energy_max_limit_for_month_card) : 0;
	}

	GetLastPowerTime(): number {
		return this.mGlobal.lastPowerTime;
	}

	/** Updates the experience of the player's level from the current amount of fame. */
	UpdateLevel(): void {
		this.mLv.exp = this.GetItemCount(EnumItemType.eExp);
	}

	/**
	 * Raises the player to the next level. The caller must check that the player has claimed all rewards of the current
	 * level.
	 */
	async LevelUp(): Promise<ABS_Res> {
		const before = this.mLv.lv;
		const result = await Managers.NetMgr.Request(EnumHttpUrl.ePlayerlevel);
		if (!result.IsSuccess) return result;

		this.mLv.lv = this.mGlobal.playerLevel;
		this.mLv.needUpgradeExp = this.levelConfig?.exp ?? 0;
		BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerLevelChange, this.mLv.lv);
		this.ReportUpgrade(before, this.mLv.lv);
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱_升级奖励, result.RewardList ?? []);
		return result;
	}

	/** Gives the player the power that has grown since `lastPowerTime`. */
	async UpdatePower(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eAddPower);
	}

	async UpdateLoginTime(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eLoginTime);
	}

	/** Gives the player power for one ad card. */
	async PowerAd(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.ePowerAd);
	}

	/** Gives the player gold for one ad card. */
	async AdGold(gold: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eAdGold, gold);
	}

	/** Gives the player the offered reward for one ad card. */
	async AdCoin(offer: CoinAdInfo): Promise<void> {
		const { RewardList } = await Managers.NetMgr.Request(EnumHttpUrl.eAdCoin, offer);
		if (RewardList) await Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
	}

	GetCoinAdConfig(itemId: number): CoinAdInfo {
		return new CoinAdInfo(itemId, this.mLv.lv);
	}

	get PowerAdNum(): string {
		return `+${CommonHelper.GetTableConfig(EnumConfig.ad_energy_num)}`;
	}

	/**
	 * Number of ads for power that are left, such as "(7/10)". This number limits nothing: the player can also watch ads
	 * at 0.
	 */
	get PowerAdCountStr(): string {
		return `(${Math.max(0, POWER_ADS - this.mGlobal.powerAdCount)}/${POWER_ADS})`;
	}

	CheckPowerLight(isLit: boolean): void {
		engine.platform.console.log("显示招募光标");
		this.mlight_power.Value = isLit;
	}

	CheckKuojianLight(isLit: boolean): void {
		engine.platform.console.log("显示斗兽场光标");
		this.mlight_kuojian.Value = isLit;
	}

	/** Reports a change of gold, diamonds or ad cards to the analytics. Ignores all other items. */
	ReportMoneyChange(url: number | string, itemId: number, change: number, count: number): void {
		if (!MONEY.includes(itemId)) return;
		Managers.SDKReportMgr.ReportMoneyChange(itemId, change, count, THttpUrl.getConfig(url)?.infomation ?? "");
	}

	ReportUpgrade(before: number, after: number): void {
		Managers.ReportMgr.Report(EnumReport.es升级, new ReportParms_PlayerLevel(this.mLv.lv));
		Managers.SDKReportMgr.ReportPlayerUpgrade(before, after);
		for (const { name } of TSystem.Select((system) => system.unlock_level === after && after !== before)) {
			Managers.SDKReportMgr.ReportUnlock(name);
		}
	}

	/** Sends an event for each item whose count has changed, and then the general event `eItemChange`. */
	private OnDataChange(url: number | string, before: ServerStorageData, after: ServerStorageData): void {
		const old = before.global.itemDict;
		for (const [key, count] of Object.entries(after.global.itemDict)) {
			const id = Number(key);
			if (old[id] === count) continue;

			const change = count - (old[id] ?? 0);
			BFW.EventMgr.EmitInCurFrame(EnumItemEvent.eItemChange + key, false, change);
			this.ReportMoneyChange(url, id, change, count);
		}
		BFW.EventMgr.Emit(EnumItemEvent.eItemChange);
	}
}
