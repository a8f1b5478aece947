import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { SDK } from "@/Core/SDK/SDK";
import { EnumConfig, EnumSystem, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { Util_Time } from "@/Utils/Util_Time";

/** What the windows ask about the player. */
export class C_Global extends C {
	/** False while a building or another page covers the town. */
	isInHud = true;
	/** Whether the HUD has room for the task of beginners. */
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

	/** Every label of money shows the present count, also what has been kept for a reward that was still flying. */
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

	/** How long the next point of power takes; empty when there is no room for more. Asks for it when it is due. */
	GetPowerTimeStr(): string {
		const { powerTime } = this.mM_Global;
		const last = this.mM_Global.GetLastPowerTime();
		if (last <= 0) return "";

		const left = powerTime - (NetData.TimeStamp - last);
		// It takes longer than it can when the device's clock was set back: then the server counts anew.
		if (left <= 0 || left > powerTime) this.mM_Global.UpdatePower();
		const seconds = Math.trunc(Math.min(left, powerTime) / 1000);
		return `(${Util_Time.SecondsToFormatTimeStr_Min(Math.max(0, seconds))})`;
	}

	/** Whether power can fill the town with heroes at one tap. */
	GetCanOneFind(): boolean {
		const hasRoom = this.HeroCount < this.HeroLimit;
		return hasRoom && this.mM_Global.Power > 0 && CommonHelper.SystemISLock(EnumSystem.eOneFind);
	}

	/** The power that it takes, and the heroes who come. */
	GetOneFindeNumber(): [points: string, heroes: string] {
		const heroesPerPoint = CommonHelper.GetTableConfig(EnumConfig.energy_to_hero_num);
		const points = Math.ceil((this.HeroLimit - this.HeroCount) / heroesPerPoint);
		const power = this.mM_Global.Power;
		if (power < points) return ["所有", String(power * heroesPerPoint)];
		return points <= 0 ? ["0点", "0"] : [`${points}点`, String(points * heroesPerPoint)];
	}

	/** What the last level-up has brought. */
	GetLvReward(): Item[] {
		return CommonHelper.ChangeToItemList(TPlayerLevelConfig.getConfig(this.mM_Global.Lv.lv - 1)?.reward_item ?? []);
	}

	/** The game clock stood still while the game was in the background. */
	async RequestTimeStamp(): Promise<void> {
		const time = await Managers.NetMgr.RemoteSyncTimeStamp();
		if (time === 0) engine.platform.console.warn("请求服务器时间失败");
	}

	private get HeroCount(): number {
		return Object.keys(NetData.StorageData.hero.heroDic).length;
	}

	private get HeroLimit(): number {
		return this.mM_Global.levelConfig?.hero_num_limit ?? 0;
	}
}
