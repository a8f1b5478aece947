import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { Util_Time } from "@/Utils/Util_Time";
import type { Item } from "./Item";

/** Task with a time limit. Not used. The tasks of the game extend `TaskBase`. */
export class Mission {
	readonly missionUid: number;
	tableInfo: object | null = null;
	rewardItemList: Item[] = [];
	completeCount = 0;
	totalCount = 0;
	/** Time when the mission ends, in milliseconds on the game clock. */
	finishTimeStamp = 0;

	constructor(
		readonly missionId: number,
		missionUid?: number,
	) {
		this.missionUid = missionUid || missionId;
	}

	get Progress(): number {
		return this.completeCount / Math.max(1, this.totalCount);
	}

	get ProgressStr(): string {
		return `${this.completeCount}/${this.totalCount}`;
	}

	get RemainingSeconds(): number {
		return (this.finishTimeStamp - NetData.TimeStamp) / 1000;
	}

	get CountDown_Hour(): string {
		return Util_Time.SecondsToFormatTimeStr_Hour(this.RemainingSeconds);
	}
}
