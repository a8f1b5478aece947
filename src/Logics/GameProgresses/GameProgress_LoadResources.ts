import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { GUIDE_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "@/mains/Scripts/Define_Launch";
import { Report } from "@/Report/Report";
import { PreloadStory } from "./PreloadTown";

/**
 * Start-up step before the town opens. After this step, loading does not wait for image and font files. The player
 * cannot see what is missing, because the launch window covers the screen.
 */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadResources)
export class GameProgress_LoadResources implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadUI);
		Report.ReportProgressLoadResources();
		await PreloadStory(); // otherwise the story could appear without its pictures
		engine.fileLoading.continueInBackground();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eMenu);
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	/** Loads the guide's windows in advance. Not used, because `PreloadGuide` also loads these windows. */
	async PreLoadResource(): Promise<void> {
		const windows = GUIDE_WINDOWS.map((key) => `Windows/${key}`);
		await BFW.LoadMgr.ResourceBundle.AsyncLoadAssets(windows, Prefab);
	}
}
