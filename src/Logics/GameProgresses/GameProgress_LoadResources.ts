import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "@/mains/Scripts/Define_Launch";
import { Report } from "@/Report/Report";
import { EnumWindowType } from "../Defines/Define_Global";

/** The place for what the town should have at hand. Windows load when they are first opened, so it has nothing to wait for. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadResources)
export class GameProgress_LoadResources implements IGameProgress {
	OnEnter(): void {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadUI);
		Report.ReportProgressLoadResources();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eMenu);
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	/** The guide's windows; for a start that wants them at once. */
	async PreLoadResource(): Promise<void> {
		const windows = [EnumWindowType.eGuideDialog, EnumWindowType.eGuidePoint];
		await BFW.LoadMgr.ResourceBundle.AsyncLoadAssets(
			windows.map((key) => `Windows/${key}`),
			Prefab,
		);
	}
}
