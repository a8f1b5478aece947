import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "@/mains/Scripts/Define_Launch";
import { Report } from "@/Report/Report";
import { SendForStory } from "./SendForTown";

/** What the town should have at hand. The launch window covers it, and so all is put up before its pictures have come. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadResources)
export class GameProgress_LoadResources implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadUI);
		Report.ReportProgressLoadResources();
		await SendForStory(); // it will lie on top of all
		engine.curtain.lower();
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
