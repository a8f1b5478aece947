import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import {
	EnumGameProgress,
	EnumLaunchProgressInfo,
	EnumLaunchWindowType,
	LAUNCH_PROGRESS_EVENT,
} from "@/mains/Scripts/Define_Launch";
import { Report } from "@/Report/Report";
import { EnumWindowType } from "../Defines/Define_Global";
import { GameMgr } from "../Games/MainScene/GameMgr";
import { Managers } from "../Managers/Managers";
import { ReportAd } from "./ReportAd";

/** Opens the town. The start-up ends here. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eMenu)
export class GameProgress_Menu implements IGameProgress {
	async OnEnter(): Promise<void> {
		this.UpdateAdRegisterFunc();
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_Finish);
		Report.ReportProgressEnterMainScene();
		await GameMgr.LeftCycleControl.StartGame();
		for (const window of [EnumWindowType.eHudTop, EnumWindowType.eHud]) {
			// Neither is built yet.
			if (BFW.UIMgr.GetWindow(window)) await BFW.UIMgr.Open(window);
		}
		await Managers.GuideMgr.LaunchGuide();
		BFW.UIMgr.Close(EnumLaunchWindowType.eLaunch);
	}

	OnUpdate(): void {}

	OnLeave(): void {
		GameMgr.LeftCycleControl.FinishGame();
	}

	/** What rewarded videos need of the game. */
	private UpdateAdRegisterFunc(): void {
		const { ADMgr, FlutterMsgMgr, NetMgr } = Managers;
		ADMgr.RegisterMsgFunc((text) => FlutterMsgMgr.ShowOneInCenter(text));
		ADMgr.RegisterReportDataFunc(ReportAd);
		ADMgr.RegisterUploadADFunc(async () => {
			await NetMgr.Request(EnumHttpUrl.eWatchAd);
		});
		ADMgr.RegisterResetTimeStampFunc(async () => (await NetMgr.RemoteSyncTimeStamp()) > 0);
	}
}
