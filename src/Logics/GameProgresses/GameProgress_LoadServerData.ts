/*
 * Brings the save data into the game and starts the models with it. The data must arrive first,
 * since the guide, the login report and the models all follow it. If the models fail to start, the
 * save is repaired and the game restarts, otherwise the start-up moves on to loading resources.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { MVCS } from "@/Core/MVVM/QKL_MVVM";
import { SDK } from "@/Core/SDK/SDK";
import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "@/mains/Scripts/Define_Launch";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { Report } from "@/Report/Report";
import { Managers } from "../Managers/Managers";
import { NetData } from "../Managers/NetManager/NetData";
import { RepairSave } from "./RepairSave";

/** Start-up step that loads the save data and starts the models. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadServerData)
export class GameProgress_LoadServerData implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_GetServerInfo);
		await this.SyncData();
		this.InitGuide();
		Report.ReportProgressLoadServerData();
		reportLogin();
		SDK.RegisterExitEvent(reportLogout);
		// Returning to the game counts as a login and hiding it as a logout, so one session can
		// send several pairs of reports.
		SDK.RegisterShowEvent(reportLogin, this);
		SDK.RegisterHideEvent(reportLogout, this);
		try {
			await MVCS.Create();
		} catch (error) {
			// Without a successful repair a restart would meet the same data again, so the
			// original error is passed on.
			if (!(await RepairSave())) throw error;
			logFailure("starting the game with the latest save data", error);
			engine.platform.restart();
			return;
		}
		// Reached only after the models have started, so a save that fails to start is not stored
		// as a start copy.
		Managers.NetMgr.StoreStartCopies();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadResources);
	}

	OnUpdate(): void {}

	OnLeave(): void {
		SDK.LoadAd();
	}

	private async SyncData(): Promise<void> {
		// Has no limit on attempts: the start-up stays here until the data arrives.
		while (!(await Managers.NetMgr.Sync())) {
			Managers.FlutterMsgMgr.ShowOneInCenter("同步数据失败，3秒后重试");
			await Managers.TimerMgr.Wait(3);
		}
	}

	private InitGuide(): void {
		const { curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList } = NetData.StorageData.guide;
		Managers.GuideMgr.IsOpenGuide = GameSetting.Instance.IsOpenGuide;
		Managers.GuideMgr.SyncNetGuideData(curMainGuideId, curRecordMainGuideIdList, curRecordSubGuideIdList);
	}
}

function reportLogin(): void {
	// Reads the time at each call, because the show and hide events come long after registration.
	Report.ReportLogin({ openId: NetData.UserData.uid, timeStamp: NetData.TimeStamp });
}

function reportLogout(): void {
	Report.ReportLogout({ timeStamp: NetData.TimeStamp });
}
