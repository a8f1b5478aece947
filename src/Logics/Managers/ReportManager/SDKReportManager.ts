/*
 * Turns events of the game into named analytics events with a fixed set of fields. The public
 * methods look up descriptions in the tables and pass them to `sendAd`, `sendTask` or directly to
 * `send`, which hands everything to `Report.ReportCustom`. The class keeps no state. The tables
 * must be loaded before descriptions are looked up, and task reports also need the player's save.
 */
import {
	type EnumAdType,
	TActivityMonthCard,
	TAdInfo,
	TBuilding,
	TGuideReport,
	TSevenTarget,
	TTaskBoxInfo,
} from "@/Datas/TableConfig";
import { SDKConfig } from "@/mains/Scripts/SDKConfig";
import { Report } from "@/Report/Report";
import { NetData } from "../NetManager/NetData";

/**
 * These texts are sent as they are in `taskresult`, so changing one changes the reported data.
 */
enum TaskResult {
	eStarted = "参与",
	eFinished = "完成",
	eFailed = "失败",
}

/** Sends reports to the publisher's analytics. The names and the order of the fields must not change. */
export class SDKReportManager {
	/**
	 * A step without a row in `TGuideReport` is still reported, with an empty description.
	 */
	ReportGuideComplete(guideId: number): void {
		send("quorin_game_guide", { guideid: guideId, guidedesc: TGuideReport.getConfig(guideId)?.desc ?? "" });
	}

	ReportPlayerUpgrade(before: number, after: number): void {
		send("quorin_game_levelup", { beflevel: before, aflevel: after });
	}

	ReportMoneyChange(itemId: number, change: number, left: number, reason: string): void {
		// Only a gain gives 1. A change of -50 gives 0, and so does a change of 0. `mchange` keeps
		// the sign.
		const addorreduce = change > 0 ? 1 : 0;
		send("quorin_game_moneyflow", { moneytype: itemId, addorreduce, mchange: change, moneyleft: left, reason });
	}

	// ---- rewarded videos (only places in `TAdInfo` are reported)

	ReportAdButtonShow(adId: EnumAdType): void {
		sendAd("quorin_game_button_show", adId);
	}

	ReportAdButtonClick(adId: EnumAdType): void {
		sendAd("quorin_game_button_click", adId);
	}

	ReportAdShow(adId: EnumAdType): void {
		// The description is read before `sendAd` has checked that the row exists, hence the `?.`.
		sendAd("quorin_game_show", adId, { rit_scene: "0", rit_scene_describe: TAdInfo.getConfig(adId)?.des });
	}

	/**
	 * Skipping takes precedence: a video that is both skipped and finished is reported as "跳过".
	 */
	ReportAdShowEnd(adId: EnumAdType, isSkipped: boolean, isFinished: boolean): void {
		const outcome = isFinished ? "成功" : "失败";
		sendAd("quorin_game_show_end", adId, { result: isSkipped ? "跳过" : outcome });
	}

	// ---- tasks

	ReportFinishNewPlayerTask(taskId: number): void {
		sendTask("新手任务", taskId, String(taskId));
	}

	/**
	 * `isStarted` takes precedence over `isFinished`. Without it, the second flag decides between
	 * "完成" and "失败".
	 */
	ReportBoxTask(taskId: number, isStarted: boolean, isFinished: boolean): void {
		const result = isFinished ? TaskResult.eFinished : TaskResult.eFailed;
		sendTask("宝箱任务", taskId, TTaskBoxInfo.row(taskId).name, isStarted ? TaskResult.eStarted : result);
	}

	ReportStartBoxTask(taskId: number): void {
		this.ReportBoxTask(taskId, true, false);
	}

	ReportFinishBoxTask(taskId: number): void {
		this.ReportBoxTask(taskId, false, true);
	}

	ReportUnFinishBoxTask(taskId: number): void {
		this.ReportBoxTask(taskId, false, false);
	}

	ReportFinish7Task(goalId: number): void {
		sendTask("7日活动", goalId, `第${TSevenTarget.row(goalId).index_day}天目标`);
	}

	ReportFinishDayTask(taskId: number): void {
		sendTask("每日任务", taskId, String(taskId));
	}

	ReportFinishVipCar(cardId: number): void {
		sendTask("VIP卡", cardId, TActivityMonthCard.row(cardId).name);
	}

	// ---- unlocked buildings

	ReportUnlockBuild(buildingId: number): void {
		// An id without a row sends nothing, unlike an unknown guide step.
		const building = TBuilding.getConfig(buildingId);
		if (building) this.ReportUnlock(building.name);
	}

	ReportUnlock(name: string): void {
		send("quorin_game_unlock", { unlockname: `解锁${name}` });
	}
}

function send(event: string, data: object): void {
	Report.ReportCustom({ event, data });
}

function sendAd(event: string, adId: EnumAdType, more: object = {}): void {
	const ad = TAdInfo.getConfig(adId);
	if (!ad) return;

	// `more` is spread last, so extra fields such as `result` follow the four common ones.
	send(event, {
		ad_type: "激励广告",
		ad_position: ad.des,
		ad_position_type: ad.des,
		rit_id: SDKConfig.KelvorantRewardVideoAdUnitId,
		...more,
	});
}

/**
 * The level is the one at the moment of sending. Callers that leave out `taskresult` report a
 * finished task.
 */
function sendTask(tasktype: string, taskId: number, taskname: string, taskresult = TaskResult.eFinished): void {
	const { playerLevel: level } = NetData.StorageData.global;
	send("quorin_game_task", { tasktype, taskid: String(taskId), taskname, taskresult, level });
}
