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

/** Model of the travelling trader, who visits the town from time to time and buys spoils. */
export class M_Business extends C {
	mBusiness!: StorageData_Business;
	/** Time when the current stay or pause ends, on the game clock in milliseconds. */
	endTime = 0;
	/** Time since the last check in `OnUpdate`, in seconds. */
	private mDt = 0;

	override OnInitData(): Promise<void> {
		this.mBusiness = NetData.StorageData.business;
		this.setEndTime();
		this.EmitBusinessEvent();
		BFW.EventMgr.On(EnumGlobalEvent.eBuildLockStateChange, this.OnLock, this);
		return Promise.resolve();
	}

	/** How long the trader stays, in milliseconds. */
	get stayCd(): number {
		return 1000 * CommonHelper.GetTableConfig(EnumConfig.trader_stay_time);
	}

	/** Pause between two visits, in milliseconds. */
	get appearCd(): number {
		return 1000 * CommonHelper.GetTableConfig(EnumConfig.trader_leave_time);
	}

	/** Multiplier for the trader's price if the player uses an ad card. */
	get ad_rate(): number {
		return CommonHelper.GetTableConfig(EnumConfig.trader_ad_power_coe);
	}

	/** True if the trader's building is open, although the name says the opposite. */
	get isLock(): boolean {
		return CommonHelper.IsUnlockBuilding(EnumBuild.eShenMiShangRen);
	}

	get IsComeIn(): boolean {
		return this.mBusiness.comeInTime !== 0 && this.isLock;
	}

	get Spoils(): StorageDate_BusinessSpoils[] {
		return this.mBusiness.needSpoils;
	}

	/** Time until the trader leaves, such as "00:21:47". "00:00:00" while the trader is away. */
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
		// If the device clock was set back, the old end time is too far in the future.
		this.endTime = Math.min(this.endTime, now + (this.IsComeIn ? this.stayCd : this.appearCd));
		if (now > this.endTime) this.comeOrGo();
		if (this.IsComeIn) this.showRed(this.GetCanSell());
	}

	/** Lets the trader come immediately when the trader's building opens. */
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

	/** Returns the gold that the trader pays for all wanted spoils. An ad card (`withAd`) raises the price. */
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

	/** Sells all wanted spoils to the trader, who then leaves. An ad card (`isAd` is 1) raises the price. */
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
