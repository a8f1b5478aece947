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

/** Control of the sponsor, who visits the town from time to time and offers gold to the player. */
export class C_Sponsor extends C {
	/** Time when the sponsor comes, on the game clock in milliseconds. 0 while the sponsor is in the town. */
	private _comeInTime = 0;
	/** Time when the sponsor leaves, on the game clock in milliseconds. 0 while the sponsor is away. */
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
		// If the device clock was set back, the old times are too far in the future.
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

	/** Gold that the sponsor gives without an ad. */
	get Reward(): number {
		return this._reward;
	}

	/** Multiplier for the gold if the player uses an ad card. */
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

	/** Time until the sponsor leaves, such as "09:42". */
	get LeaveTimeStr(): string {
		return Util_Time.TimeStampToFormatTimeStr_Min(NetData.TimeStamp, this._leaveTime);
	}

	/**
	 * Gives the player the sponsor's gold. If `type` is 2, the player pays an ad card and gets more gold. After an ad,
	 * `reward` must be the gold from the offer, because the sponsor may have left.
	 */
	async RecivedReward(type: 1 | 2, reward = this._reward): Promise<void> {
		if (reward <= 0) return; // the player has already taken the gold, or the sponsor has left

		const gold = reward * (type === 2 ? this.Rate : 1);
		Managers.FlutterMsgMgr.ShowSequenceRewardItem([new Item(EnumItemType.eGold, gold)]);
		this.Leave();
		await Managers.NetMgr.Request(EnumHttpUrl.eSponsorReward, { type, gold });
		Get(C_Global).UpdateMoney();
	}
}
