import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumActivityType,
	EnumBroadcastUrl,
	EnumConfig,
	EnumHttpUrl,
	EnumReport,
	EnumSystem,
	TActivityGrowthFund,
	type TActivityGrowthFundRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_RechargeCard } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { C_Global } from "../Control/C_Global";
import { EnumCardType, MonthWeeksInfo } from "./MonthWeeksInfo";

/** Model of the week card, the month card and the growth fund. */
export class M_RechareCard extends M {
	monthCard!: MonthWeeksInfo;
	weekCard!: MonthWeeksInfo;
	/** Always true, because players can use the growth fund without buying it. */
	readonly HasLevelCard = true;

	override OnInitData(): Promise<void> {
		this.monthCard = new MonthWeeksInfo(EnumCardType.month);
		this.weekCard = new MonthWeeksInfo(EnumCardType.week);
		this.UpdateMonthData();
		BFW.EventMgr.On(EnumBroadcastUrl.eClockZero, this.UpdateMonthData, this);
		// Each watched ad also adds an ad card. After enough ads, the player can unlock the week card or the month card,
		// and the red point must appear.
		BFW.EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eAdCard, this.CheckMonthRed, this);
		return Promise.resolve();
	}

	get rechargeCard(): StorageData_RechargeCard {
		return NetData.StorageData.rechargCard;
	}

	get MonthCardDay(): number {
		return this.rechargeCard.monthCardDay;
	}

	get WeekCardDay(): number {
		return this.rechargeCard.weekCardDay;
	}

	get LevelCardPrice(): string {
		return `￥${CommonHelper.GetTableConfig(EnumConfig.growth_fund_price)}`;
	}

	UpdateMonthData(): void {
		const { monthCardDay, monthCardTime, weekCardDay, weekCardTime } = this.rechargeCard;
		Object.assign(this.monthCard, { leftDay: monthCardDay, endTime: monthCardTime });
		Object.assign(this.weekCard, { leftDay: weekCardDay, endTime: weekCardTime });
		this.CheckMonthRed();
	}

	// ---- the growth fund

	GetLevelCardList(): TActivityGrowthFundRow[] {
		return TActivityGrowthFund.rows();
	}

	/** Returns whether the player has taken this reward of the growth fund. */
	IsGetLevel(id: number): boolean {
		return Boolean(this.rechargeCard.levelIndex[id]);
	}

	CanGetLevel({ level }: TActivityGrowthFundRow): boolean {
		return CommonHelper.IsPlayerReachLevel(level);
	}

	/**
	 * Returns the index of the growth fund's first reward that was not taken. Returns the number of rewards if all were
	 * taken.
	 */
	GetLevelListIndex(): number {
		let id = 1;
		while (this.IsGetLevel(id)) id++;
		return id - 1;
	}

	// ---- red points

	CheckMonthRed(): boolean {
		return showRed(EnumActivityType.eCycleCard, () => this.weekCard.HasRed || this.monthCard.HasRed);
	}

	CheckLevelRed(): boolean {
		const canTake = (step: TActivityGrowthFundRow) => this.CanGetLevel(step) && !this.IsGetLevel(step.id);
		return showRed(EnumActivityType.eGrowthFund, () => this.HasLevelCard && this.GetLevelCardList().some(canTake));
	}

	// ---- purchases and rewards

	/**
	 * Unlocks the week card or the month card. Returns false if this is not possible, for example because the player has
	 * watched too few ads.
	 */
	async BuyMonthCard(type: EnumCardType): Promise<boolean> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eBuyMonthCard, type);
		if (!result?.IsSuccess) return false;

		this.showReward(result);
		this.UpdateMonthData();
		this.ReportFinishVipCar(type);
		BFW.EventMgr.Emit(EnumGlobalEvent.eWeekMonthCardChange);
		return true;
	}

	/** Claims today's reward of the week card or the month card. */
	async GetMonthReward(type: EnumCardType): Promise<void> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eGetMonthCard, type);
		if (!result.IsSuccess) return;

		this.showReward(result, type === EnumCardType.week ? EnumReport.ej加钱_周卡 : EnumReport.ej加钱_月卡);
		this.UpdateMonthData();
	}

	async BuyLevelCard(): Promise<void> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eBuylevelCard);
		if (IsSuccess) this.CheckLevelRed();
	}

	/** Takes a reward of the growth fund. This costs one ad card. */
	async GetLevelReward(id: number): Promise<void> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eGetLevelCard, id);
		if (!result.IsSuccess) return;

		this.showReward(result, EnumReport.ej加钱_基金);
		this.CheckLevelRed();
	}

	ReportFinishVipCar(type: EnumCardType): void {
		Managers.SDKReportMgr.ReportFinishVipCar(type);
	}

	private showReward({ RewardList = [] }: ABS_Res, report?: EnumReport): void {
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		Get(C_Global).UpdateMoney();
		if (report) Managers.ReportMgr.Report_Reward(report, RewardList);
	}
}

function showRed(activity: EnumActivityType, hasReward: () => boolean): boolean {
	const isShown = CommonHelper.SystemISLock(EnumSystem.eActivity) && hasReward();
	RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eActivity_Red, activity, isShown);
	return isShown;
}
