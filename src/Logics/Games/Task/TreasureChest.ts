import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type Amount, EnumConfig, type TTaskBoxChestInfoRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { Util_Time } from "@/Utils/Util_Time";

export { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";

/** Milliseconds between two looks at the clock. */
const LOOK = 300;

/** What stands on one of the seats for chests. */
export class TreasureChest {
	state = EnumTeasureChestState.eClose;
	reward: Amount[] = [];
	boxid = 0;
	/** None for a locked seat. */
	config!: TTaskBoxChestInfoRow;
	/** Told when the chest is open. */
	funOverTime: ((chest: TreasureChest) => void) | null = null;
	/** When it is open; 0: it isn't opening yet. */
	finishTimeStamp = 0;
	private mCountDown = 0;

	/** The seat, from 0. */
	constructor(public index = 0) {}

	/** Milliseconds. */
	get leftTime(): number {
		return Math.max(0, this.finishTimeStamp - NetData.TimeStamp);
	}

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	/** What is left of the opening, in diamonds. */
	get quicklyOpenDiamond(): number {
		return diamondsFor(this.leftTime / 1000);
	}

	/** The whole opening, in diamonds. */
	get openDiamond(): number {
		return diamondsFor(this.config.open_time);
	}

	/** "00:12:40". A chest that was opening when the game started finds out here that it is open. */
	get CountDown_Hour(): string {
		if (this.RemainingSeconds <= 0 && this.state === EnumTeasureChestState.eOpening) this.OverTime();
		return Util_Time.SecondsToFormatTimeStr_Hour(Math.max(0, this.RemainingSeconds));
	}

	Init(seconds: number): void {
		this.finishTimeStamp = NetData.TimeStamp + 1000 * seconds;
	}

	/** The opening begins. */
	Unlock(): void {
		this.state = EnumTeasureChestState.eOpening;
		this.ClearTime();
		this.mCountDown = engine.timers.setInterval(() => {
			if (this.finishTimeStamp <= NetData.TimeStamp) this.OverTime();
		}, LOOK);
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
