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

/** The goals of the first seven days. Each day on which the player comes opens one more. */
export class Server_SevenDayGoal extends ABS_ServerLogic {
	private dayTimer = 0;

	/** The game starts. */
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
		this.awaitMidnight();
		return { IsSuccess: true };
	}

	/** The model has checked that the goal is reached. */
	@OnUrl(EnumHttpUrl.eActivitySevenDayGetTaskReward)
	GetTaskReward({ configId }: Req_SevenDayTask_GetTaskReward): ABS_Res {
		const goal = TSevenTarget.getConfig(configId);
		const place = this.goals.ids.indexOf(configId);
		if (!goal || place < 0 || this.goals.isGetAwards[place]) return { IsSuccess: false };

		this.goals.isGetAwards[place] = true;
		return { IsSuccess: true, RewardList: giveReward(goal.reward) };
	}

	/** The model has checked that all goals of the day are reached. */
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

	/** All of them for a new player, else those that a new version has brought. */
	private addRows(): void {
		const { ids, isGetAwards, isGetDayAwards } = this.goals;
		const known = new Set(ids);
		for (const { id } of Object.values(TSevenTarget.GetTables())) {
			if (!known.has(id)) isGetAwards[ids.push(id) - 1] = false;
		}
		for (const day of Object.keys(TSevenTargetReward.GetTables()).keys()) isGetDayAwards[day] ??= false;
	}

	/** Whoever comes late has a whole day for the last goals. */
	private async closeTomorrow(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eActivitySetNextDayThisTimeClose, EnumActivityType.eSevenDayGoal);
	}

	private nextDay(): void {
		this.goals.index = (this.goals.index ?? 0) + 1;
		this.goals.curLoginTime = this.goals.startTime = NetData.TimeStamp;
	}

	/** Who plays on past midnight needs no new start for the next day. */
	private awaitMidnight(): void {
		Managers.TimerMgr.ClearTiming(this.dayTimer);
		const midnight = Util_Time.GetNextDayTimeStamp(this.goals.startTime ?? NetData.TimeStamp);
		this.dayTimer = Managers.TimerMgr.SetTiming(() => {
			this.nextDay();
			this.awaitMidnight();
			Get(M_SevenDayGoal).UpdateInfo();
		}, midnight);
	}
}
