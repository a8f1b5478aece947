import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumHttpUrl, EnumSystem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Random } from "@/Utils/Util_Random";
import { Util_Time } from "@/Utils/Util_Time";
import { M_Global } from "../Model/M_Global";
import { C_Global } from "./C_Global";

/** The sponsor who visits the town now and then, and gives gold once. Nothing of his visits is saved. */
export class C_Sponsor extends C {
	/** When he comes; 0 while he is here. */
	private _comeInTime = 0;
	/** When he leaves; 0 while he is away. */
	private _leaveTime = 0;
	private _reward = 0;
	private _tips = "";

	override OnInitData(): Promise<void> {
		this._comeInTime = NetData.TimeStamp + this.Config_ComeIn_Time;
		return Promise.resolve();
	}

	override OnUpdate(): void {
		if (!CommonHelper.SystemISLock(EnumSystem.eSponsors)) return;

		const now = NetData.TimeStamp;
		// A clock that was set back must neither keep him away nor keep him here.
		this._comeInTime = Math.min(this._comeInTime, now + this.Config_ComeIn_Time);
		this._leaveTime = Math.min(this._leaveTime, now + this.Config_Leave_Time);
		if (this._comeInTime && this._comeInTime < now) this.ComeIn();
		else if (this._leaveTime && this._leaveTime < now) this.Leave();
	}

	ComeIn(): void {
		const rewards = CommonHelper.GetTableConfig(EnumConfig.sponsor_reward);
		this._reward = rewards[Get(M_Global).Lv.lv - 1] || (rewards.at(-1) ?? 0);
		this._leaveTime = NetData.TimeStamp + this.Config_Leave_Time;
		this._comeInTime = 0;
		const words = Util_Random.RangeArray(CommonHelper.GetTableConfig(EnumConfig.sponsor_tips)) ?? "";
		this._tips = words.replace("%s", String(this._reward));
		GameMgr.Instance.ShowNpcSponsors();
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateSponsors, true);
	}

	Leave(): void {
		this._tips = "";
		this._comeInTime = NetData.TimeStamp + this.Config_ComeIn_Time;
		this._leaveTime = 0;
		this._reward = 0;
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateSponsors, false);
		GameMgr.Instance.HideNpcSponsors();
	}

	IsComeIn(): boolean {
		return this._leaveTime !== 0 && NetData.TimeStamp < this._leaveTime;
	}

	/** The gold that he gives for nothing. */
	get Reward(): number {
		return this._reward;
	}

	/** By how much he gives more for an ad. */
	get Rate(): number {
		return CommonHelper.GetTableConfig(EnumConfig.sponsor_reward_rate);
	}

	get Tips(): string {
		return this._tips;
	}

	get Config_ComeIn_Time(): number {
		return CommonHelper.GetTableConfig(EnumConfig.sponsor_appear_time) * 1000;
	}

	get Config_Leave_Time(): number {
		return CommonHelper.GetTableConfig(EnumConfig.sponsor_exist_time) * 1000;
	}

	/** "09:42" */
	get LeaveTimeStr(): string {
		return Util_Time.TimeStampToFormatTimeStr_Min(NetData.TimeStamp, this._leaveTime);
	}

	/** 1 free, 2 for an ad. Whoever had an offer when the ad began still gets it, even if the sponsor has left meanwhile. */
	async RecivedReward(type: 1 | 2, reward = this._reward): Promise<void> {
		if (reward <= 0) return; // he has given already

		const gold = reward * (type === 2 ? this.Rate : 1);
		Managers.FlutterMsgMgr.ShowSequenceRewardItem([new Item(EnumItemType.eGold, gold)]);
		this.Leave();
		await Managers.NetMgr.Request(EnumHttpUrl.eSponsorReward, { type, gold });
		Get(C_Global).UpdateMoney();
	}
}
