import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type Amount, EnumConfig, type TTaskBoxChestInfoRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { Util_Time } from "@/Utils/Util_Time";

export { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";

const CHECK_INTERVAL_MS = 300;

/**
 * Treasure chest on one of the chest seats. An object with the state `eLock` stands for a locked seat without a chest.
 */
export class TreasureChest {
	state = EnumTeasureChestState.eClose;
	reward: Amount[] = [];
	boxid = 0;
	/** Table row of the chest. Undefined for a locked seat. */
	config!: TTaskBoxChestInfoRow;
	/** Called when the chest's opening time is over. */
	funOverTime: ((chest: TreasureChest) => void) | null = null;
	/** Time when the chest will be open, in milliseconds on the game clock. 0 before the opening begins. */
	finishTimeStamp = 0;
	private mCountDown = 0;

	/** `index` is the chest's seat, from 0. */
	constructor(public index = 0) {}

	/** Remaining opening time, in milliseconds. 0 before the opening begins. */
	get leftTime(): number {
		return Math.max(0, this.finishTimeStamp - NetData.TimeStamp);
	}

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	/** Price in diamonds to skip the remaining opening time. */
	get quicklyOpenDiamond(): number {
		return diamondsFor(this.leftTime / 1000);
	}

	/** Price in diamonds to skip the whole opening time. */
	get openDiamond(): number {
		return diamondsFor(this.config.open_time);
	}

	/**
	 * Remaining opening time as text, for example "00:12:40". Reading this value also marks the chest as open when its
	 * time is over, because the chest's own timer can be a moment late.
	 */
	get CountDown_Hour(): string {
		if (this.RemainingSeconds <= 0 && this.state === EnumTeasureChestState.eOpening) this.OverTime();
		return Util_Time.SecondsToFormatTimeStr_Hour(Math.max(0, this.RemainingSeconds));
	}

	Init(seconds: number): void {
		this.finishTimeStamp = NetData.TimeStamp + 1000 * seconds;
	}

	/** Starts to open the chest. `Init` must be called first, to set the opening time. */
	Unlock(): void {
		this.state = EnumTeasureChestState.eOpening;
		this.ClearTime();
		this.mCountDown = engine.timers.setInterval(() => {
			if (this.finishTimeStamp <= NetData.TimeStamp) this.OverTime();
		}, CHECK_INTERVAL_MS);
	}

	ClearTime(): void {
		engine.timers.clear(this.mCountDown);
		this.mCountDown = 0;
	}

	OverTime(): void {
		this.ClearTime();
		this.state = EnumTeasureChestState.eCanGet;
		this.funOverTime?.(this);
		engine.platform.console.log("宝箱倒计时时间到了", this);
		Get(M_TaskBox).UpdateWinTaskBox();
	}

	QuicklyOpen(): void {
		this.ClearTime();
		this.finishTimeStamp = NetData.TimeStamp;
	}
}

function diamondsFor(seconds: number): number {
	return Math.ceil(seconds / CommonHelper.GetTableConfig(EnumConfig.gold_change_time));
}
