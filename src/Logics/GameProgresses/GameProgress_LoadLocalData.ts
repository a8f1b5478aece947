/*
 * Prepares everything that the login and later steps rely on. Models are registered and managers
 * created before the tables are read, and the step changes to the login only after the tables and
 * the report data are ready. The click sound is loaded on leaving the step.
 */
import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { JsonReader } from "@/Datas/JsonReader";
import { Sound } from "@/Engine/Audio/Sound";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "@/mains/Scripts/Define_Launch";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { ShowRestartButton } from "@/mains/Scripts/ShowRestartButton";
import { Report } from "@/Report/Report";
import { EnumAudioUrl } from "../Defines/EnumAudioUrl";
import { EnumPrefabUrl } from "../Defines/EnumPrefabUrl";
import { Managers } from "../Managers/Managers";
import { RegisterModels } from "../MVCS/RegisterModels";
import { PreloadStory, PreloadTown } from "./PreloadTown";

/** Start-up step that creates the managers and loads the tables. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLoadLocalData)
export class GameProgress_LoadLocalData implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadJson);
		RegisterModels();
		Managers.Create();
		Managers.ADMgr.IsOpenAD = GameSetting.Instance.IsOpenAD;
		Managers.FlutterMsgMgr.SetCenterMsgPrefabUrl(EnumPrefabUrl.eCenterFlutterMsg);
		try {
			// Not awaited, so the story loads alongside the tables. The step `eLoadResources`
			// calls it again and waits there.
			PreloadStory();
			await JsonReader.Init();
			// Starts only after the tables have been read, and is not awaited either.
			PreloadTown();
		} catch (error) {
			// The start-up stops here, because the next step is never requested. The player can go
			// on only by restarting.
			ShowRestartButton((error as Error).message);
			return;
		}
		Report.ReportProgressLoadLocalData();
		await Managers.ReportMgr.InitData();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLogin);
	}

	OnUpdate(): void {}

	OnLeave(): Promise<void> {
		return this.InitComponent();
	}

	/** Loads the click sound of the buttons. */
	private async InitComponent(): Promise<void> {
		const clip = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(`Audios/${EnumAudioUrl.eClick}`, Sound);
		Button.SetDefaultAudioClip(null, clip);
		Button.RegisterPlayAudioFunc((name) => BFW.AudioMgr.PlayEffect(name));
	}
}
