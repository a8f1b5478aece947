import { EnumHttpUrl, TActivity, type TActivityRow } from "@/Datas/TableConfig";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "../NetData";
import { StorageData_ActivityDetail } from "../NetReqResDataActivityStucture";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** Closing time of activities that never close. */
const NEVER = Number.MAX_SAFE_INTEGER;

/**
 * Server logic for the activities. `TActivity` says how many days after the player's registration each activity opens.
 */
export class Server_Activity extends ABS_ServerLogic {
	private startTimer = 0;
	private endTimer = 0;

	override OnSyncOver(): void {
		this.InitData();
	}

	/**
	 * Opens and closes the activities whose time has come. A closed activity gets its times from `TActivity` again, and
	 * can therefore open again.
	 */
	@OnUrl(EnumHttpUrl.eActivityInitData)
	InitData(): ABS_Res {
		const { list } = this.Storage.activity;
		for (const row of TActivity.rows()) {
			if (!list[row.id] || list[row.id].isClose) list[row.id] = createDetail(row);
			updateFlags(list[row.id]);
		}
		this.setStartTimer();
		this.setEndTimer();
		return { IsSuccess: true };
	}

	/** Lets an activity close at the next midnight. */
	@OnUrl(EnumHttpUrl.eActivitySetNextDayClose)
	SetNextDayClose(id: number): ABS_Res {
		return this.closeAt(id, Util_Time.GetNextDayTimeStamp(NetData.TimeStamp));
	}

	/** Lets an activity close tomorrow at the present hour and minute. */
	@OnUrl(EnumHttpUrl.eActivitySetNextDayThisTimeClose)
	SetNextDayThisTimeClose(id: number): ABS_Res {
		const now = new Date(NetData.TimeStamp);
		return this.closeAt(id, Util_Time.GetNextDayTimeStamp(NetData.TimeStamp, now.getHours(), now.getMinutes()));
	}

	private closeAt(id: number, closeTime: number): ABS_Res {
		const activity = this.Storage.activity.list[id];
		if (!activity) return { IsSuccess: false };

		activity.closeTime = closeTime;
		this.setEndTimer();
		return { IsSuccess: true };
	}

	private setStartTimer(): void {
		const starts = this.details.filter(({ isOpen, isClose }) => !isOpen && !isClose).map(({ startTime }) => startTime);
		this.startTimer = this.resetTimer(Math.min(...starts), this.startTimer);
	}

	private setEndTimer(): void {
		const ends = this.details.filter(({ isOpen, isClose }) => isOpen && !isClose).map(({ closeTime }) => closeTime);
		this.endTimer = this.resetTimer(Math.min(...ends), this.endTimer);
	}

	/**
	 * Replaces a timer with a new timer that calls `InitData` at this time. Returns the new timer's id, or 0 if no timer
	 * is needed.
	 */
	private resetTimer(time: number, timerBefore: number): number {
		Managers.TimerMgr.ClearTiming(timerBefore);
		return time < NEVER ? Managers.TimerMgr.SetTiming(() => this.InitData(), time) : 0;
	}

	private get details(): StorageData_ActivityDetail[] {
		return Object.values(this.Storage.activity.list);
	}
}

function createDetail({ start_time, open_time }: TActivityRow): StorageData_ActivityDetail {
	const detail = new StorageData_ActivityDetail();
	detail.startTime = NetData.RegisterTimeStamp + start_time * Util_Time.DAY;
	detail.closeTime = open_time ? detail.startTime + open_time * Util_Time.DAY : NEVER;
	return detail;
}

/** Opens an activity on the day of its start time, and closes the activity at its closing time. */
function updateFlags(detail: StorageData_ActivityDetail): void {
	const now = NetData.TimeStamp;
	if (now >= detail.startTime || Util_Time.IsSameDay_ms(now, detail.startTime)) detail.isOpen = true;
	if (now >= detail.closeTime) detail.isClose = true;
}
