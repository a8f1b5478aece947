import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { SDK } from "@/Core/SDK/SDK";
import { EnumConfig, EnumSystem, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { Util_Time } from "@/Utils/Util_Time";

/** Control of the player's data: gold, diamonds, power and level. */
export class C_Global extends C {
	/** True while no large window covers the town. */
	isInHud = true;
	/** False while the window of the chest task hides the novice task in the HUD. */
	isShowNewTask = true;

	private mM_Global!: M_Global;

	override OnObtainMVCS(): void {
		this.mM_Global = Get(M_Global);
	}

	override OnRegister(): void {
		SDK.RegisterBeforeShowEvent(this.RequestTimeStamp, this);
	}

	override OnUnRegister(): void {
		BFW.EventMgr.OffTarget(this);
	}

	/** Updates all labels for gold and diamonds. Some labels show an increase only after this call. */
	UpdateMoney(): void {
		this.UpdateGold();
		this.UpdateDiamond();
	}

	UpdateGold(): void {
		BFW.EventMgr.Emit(EnumItemEvent.eItemChange + EnumItemType.eGold, true);
	}

	UpdateDiamond(): void {
		BFW.EventMgr.Emit(EnumItemEvent.eItemChange + EnumItemType.eDiamond, true);
	}

	/**
	 * Returns the time until the next point of power, such as "(09:59)". Returns an empty text if the power is full.
	 * Requests the new point when the time is over.
	 */
	GetPowerTimeStr(): string {
		const { powerTime } = this.mM_Global;
		const last = this.mM_Global.GetLastPowerTime();
		if (last <= 0) return "";

		const left = powerTime - (NetData.TimeStamp - last);
		// After the device clock was set back, `left` can be too long. `UpdatePower` corrects this.
		if (left <= 0 || left > powerTime) this.mM_Global.UpdatePower();
		const seconds = Math.trunc(Math.min(left, powerTime) / 1000);
		return `(${Util_Time.SecondsToFormatTimeStr_Min(Math.max(0, seconds))})`;
	}

	/**
	 * Returns whether the town has room for heroes, the player has power, and calling many heroes at once is unlocked.
	 */
	GetCanOneFind(): boolean {
		const hasRoom = this.HeroCount < GameMgr.Instance.HeroLimitCount;
		return hasRoom && this.mM_Global.Power > 0 && CommonHelper.SystemISLock(EnumSystem.eOneFind);
	}

	/**
	 * Returns two texts for the window that calls heroes until the town is full: the power that this costs, and the
	 * number of heroes who come. If the player has too little power, the first text is "所有" (all).
	 */
	GetOneFindeNumber(): [points: string, heroes: string] {
		const heroesPerPoint = CommonHelper.GetTableConfig(EnumConfig.energy_to_hero_num);
		const points = Math.ceil((GameMgr.Instance.HeroLimitCount - this.HeroCount) / heroesPerPoint);
		const power = this.mM_Global.Power;
		if (power < points) return ["所有", String(power * heroesPerPoint)];
		return points <= 0 ? ["0点", "0"] : [`${points}点`, String(points * heroesPerPoint)];
	}

	/** Returns the reward for reaching the current player level. */
	GetLvReward(): Item[] {
		return CommonHelper.ChangeToItemList(TPlayerLevelConfig.getConfig(this.mM_Global.Lv.lv - 1)?.reward_item ?? []);
	}

	/** Corrects the game clock. The game clock stops while the game is in the background. */
	async RequestTimeStamp(): Promise<void> {
		const time = await Managers.NetMgr.RemoteSyncTimeStamp();
		if (time === 0) engine.platform.console.warn("请求服务器时间失败");
	}

	private get HeroCount(): number {
		return Object.keys(NetData.StorageData.hero.heroDic).length;
	}
}
