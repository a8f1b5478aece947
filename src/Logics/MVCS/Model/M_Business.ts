import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumConfig, EnumHttpUrl, EnumReport } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Business, StorageDate_BusinessSpoils } from "@/Logics/Managers/NetManager/NetDataStructure";
import { traderPrice } from "@/Logics/Managers/NetManager/ServerLogic/traderPrice";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { ReportParms_Business } from "@/Logics/Managers/ReportManager/ReportParms";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { Util_Time } from "@/Utils/Util_Time";

/**
 * The travelling trader: he stays for a while, buys once what he wants, and comes back after a pause. His coming and going
 * is written straight into the save data; the request that follows for his wishes has it saved.
 */
export class M_Business extends C {
	mBusiness!: StorageData_Business;
	/** When the present stay or pause is over. */
	endTime = 0;
	/** Seconds since the last look. */
	private mDt = 0;

	override OnInitData(): Promise<void> {
		this.mBusiness = NetData.StorageData.business;
		this.setEndTime();
		this.EmitBusinessEvent();
		BFW.EventMgr.On(EnumGlobalEvent.eBuildLockStateChange, this.OnLock, this);
		return Promise.resolve();
	}

	/** Milliseconds of a stay. */
	get stayCd(): number {
		return 1000 * CommonHelper.GetTableConfig(EnumConfig.trader_stay_time);
	}

	/** Milliseconds of a pause. */
	get appearCd(): number {
		return 1000 * CommonHelper.GetTableConfig(EnumConfig.trader_leave_time);
	}

	/** By how much he pays more after an ad. */
	get ad_rate(): number {
		return CommonHelper.GetTableConfig(EnumConfig.trader_ad_power_coe);
	}

	/** Despite its name true when his place is open. */
	get isLock(): boolean {
		return CommonHelper.IsUnlockBuilding(EnumBuild.eShenMiShangRen);
	}

	get IsComeIn(): boolean {
		return this.mBusiness.comeInTime !== 0 && this.isLock;
	}

	get Spoils(): StorageDate_BusinessSpoils[] {
		return this.mBusiness.needSpoils;
	}

	/** Until he leaves: "00:21:47" */
	get TimeStr(): string {
		const now = NetData.TimeStamp;
		return Util_Time.TimeStampToFormatTimeStr_Hour(now, this.IsComeIn ? this.endTime : now);
	}

	override OnUpdate(dt: number): void {
		this.mDt += dt;
		if (this.mDt <= 1) return;

		this.mDt = 0;
		if (!this.isLock) return;

		const now = NetData.TimeStamp;
		// A clock that was set back must not hold him up.
		this.endTime = Math.min(this.endTime, now + (this.IsComeIn ? this.stayCd : this.appearCd));
		if (now > this.endTime) this.comeOrGo();
		if (this.IsComeIn) this.showRed(this.GetCanSell());
	}

	/** His place is open now: he is there at once. */
	OnLock(buildingId: number): void {
		if (buildingId !== EnumBuild.eShenMiShangRen || !this.isLock) return;

		this.mBusiness.comeInTime = NetData.TimeStamp;
		this.mBusiness.leaveTime = 0;
		this.setEndTime();
		this.BusinessChange();
	}

	setEndTime(): void {
		const { comeInTime, leaveTime } = this.mBusiness;
		if (comeInTime) this.endTime = comeInTime + this.stayCd;
		else if (leaveTime) this.endTime = leaveTime + this.appearCd;
	}

	/** The gold for all that he wants. */
	GetSellReward(withAd = false): number {
		return traderPrice(this.Spoils, withAd);
	}

	GetCanSell(): boolean {
		return this.Spoils.every(({ itemId, needCount }) => CommonHelper.IsEnoughSpoils(itemId, needCount));
	}

	EmitBusinessEvent(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateBusiness, this.IsComeIn);
		if (!this.IsComeIn) this.showRed(false);
	}

	async BusinessChange(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eBusinessUpdate);
		this.EmitBusinessEvent();
	}

	/** All that he wants, for more after an ad. Then he leaves. */
	async Sell(isAd: 0 | 1): Promise<void> {
		const { IsSuccess, RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eBusinessSell, isAd);
		if (IsSuccess) {
			Managers.TaskMgr.DealWithMen();
			await Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
			Get(C_Global).UpdateMoney();
			Managers.ReportMgr.Report(EnumReport.es神秘人交易, new ReportParms_Business(isAd));
		}
		this.setEndTime();
		this.EmitBusinessEvent();
	}

	private comeOrGo(): void {
		const { mBusiness } = this;
		const now = NetData.TimeStamp;
		mBusiness.comeInTime = mBusiness.comeInTime ? 0 : now;
		mBusiness.leaveTime = mBusiness.leaveTime ? 0 : now;
		this.setEndTime();
		this.BusinessChange();
		if (mBusiness.leaveTime) Managers.ReportMgr.Report(EnumReport.es神秘人时间到而离开);
	}

	private showRed(isShown: boolean): void {
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eBuild_Red, EnumBuild.eShenMiShangRen, isShown);
	}
}
