import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { Sound } from "@/Engine/Audio/Sound";
import { Report } from "@/Report/Report";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "./Define_Launch";
import { ShowRestartButton } from "./ShowRestartButton";

/** Loads the game's tables and code. The later steps of the start-up are part of this code. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadRemoteAsset)
export class GameProgress_LoadRemoteAsset implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_CheckAb);
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_UpdateAb);
		// loaded early, because the next step waits for this sound
		BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("Audios/tap_screen", Sound);
		const bundles = await BFW.LoadMgr.AsyncLoadBundles(["jsons", "Datas"]);
		bundles.push(await BFW.LoadMgr.AsyncLoadBundle("Logics"));
		if (bundles.includes(null)) {
			ShowRestartButton("加载配置或游戏代码失败");
			return;
		}
		Report.ReportProgressLoadRemoteAsset();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadLocalData);
	}

	OnUpdate(): void {}

	OnLeave(): void {}
}
