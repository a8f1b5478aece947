import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumActivityType, EnumHttpUrl, TSevenTarget, TSevenTargetReward } from "@/Datas/TableConfig";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { M_SevenDayGoal } from "@/Logics/MVCS/Model/M_SevenDayGoal";
import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "../NetData";
import type {
	Req_SevenDayTask_GetDayReward,
	Req_SevenDayTask_GetTaskReward,
	StorageData_SevenDayTask,
} from "../NetReqResDataSevenDayTaskStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";

const LAST_DAY = 6;

/** Server logic for the seven-day goals. New goals open on each day on which the player plays. */
export class Server_SevenDayGoal extends ABS_ServerLogic {
	private dayTimer = 0;

	/** Runs at the start of the game. Opens the goals of one more day, at most once a day. */
	@OnUrl(EnumHttpUrl.eActivitySevenDayInitData)
	async InitData(): Promise<ABS_Res> {
		const { goals } = this;
		const isFirst = goals.ids.length === 0;
		this.addRows();
		if (isFirst) {
			goals.index = 0;
			goals.curLoginTime = goals.startTime = NetData.TimeStamp;
		}
		if (goals.index === LAST_DAY) return { IsSuccess: true };

		if (!Util_Time.IsSameDay_ms(goals.curLoginTime ?? 0, NetData.TimeStamp)) {
			if (goals.index === LAST_DAY - 1) await this.closeTomorrow();
			goals.preLoginTime = goals.curLoginTime;
			this.nextDay();
		}
		this.setMidnightTimer();
		return { IsSuccess: true };
	}

	/** Gives the reward of a goal. The model checks first that the goal is reached. */
	@OnUrl(EnumHttpUrl.eActivitySevenDayGetTaskReward)
	GetTaskReward({ configId }: Req_SevenDayTask_GetTaskReward): ABS_Res {
		const goal = TSevenTarget.getConfig(configId);
		const index = this.goals.ids.indexOf(configId);
		if (!goal || index < 0 || this.goals.isGetAwards[index]) return { IsSuccess: false };

		this.goals.isGetAwards[index] = true;
		return { IsSuccess: true, RewardList: giveReward(goal.reward) };
	}

	/** Gives the reward of a whole day. The model checks first that all goals of this day are reached. */
	@OnUrl(EnumHttpUrl.eActivitySevenDayGetDayReward)
	GetDayReward({ day }: Req_SevenDayTask_GetDayReward): ABS_Res {
		const row = TSevenTargetReward.getConfig(day + 1);
		if (!row || this.goals.isGetDayAwards[day]) return { IsSuccess: false };

		this.goals.isGetDayAwards[day] = true;
		return { IsSuccess: true, RewardList: giveReward(row.reward) };
	}

	private get goals(): StorageData_SevenDayTask {
		return this.Storage.sevenDayGoal;
	}

	/** Adds the goals that are missing in the save data, for example after an update of the game. */
	private addRows(): void {
		const { ids, isGetAwards, isGetDayAwards } = this.goals;
		const known = new Set(ids);
		for (const { id } of TSevenTarget.rows()) {
			if (!known.has(id)) isGetAwards[ids.push(id) - 1] = false;
		}
		for (const day of Object.keys(TSevenTargetReward.GetTables()).keys()) isGetDayAwards[day] ??= false;
	}

	/** Lets the activity close at this time tomorrow, so that the player can still reach the last goals. */
	private async closeTomorrow(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eActivitySetNextDayThisTimeClose, EnumActivityType.eSevenDayGoal);
	}

	private nextDay(): void {
		this.goals.index = (this.goals.index ?? 0) + 1;
		this.goals.curLoginTime = this.goals.startTime = NetData.TimeStamp;
	}

	/** Sets a timer that opens the next day's goals at midnight, in case the player is still playing. */
	private setMidnightTimer(): void {
		Managers.TimerMgr.ClearTiming(this.dayTimer);
		const midnight = Util_Time.GetNextDayTimeStamp(this.goals.startTime ?? NetData.TimeStamp);
		this.dayTimer = Managers.TimerMgr.SetTiming(() => {
			this.nextDay();
			this.setMidnightTimer();
			Get(M_SevenDayGoal).UpdateInfo();
		}, midnight);
	}
}
