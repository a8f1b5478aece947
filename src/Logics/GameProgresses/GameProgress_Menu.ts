import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import {
	EnumGameProgress,
	EnumLaunchProgressInfo,
	EnumLaunchWindowType,
	LAUNCH_PROGRESS_EVENT,
} from "@/mains/Scripts/Define_Launch";
import { Report } from "@/Report/Report";
import { EnumAudioUrl } from "../Defines/EnumAudioUrl";
import GameContainer from "../Games/MainScene/Container/GameContainer";
import { GameMgr } from "../Games/MainScene/GameMgr";
import { EnumGuide_TriggerGuideId } from "../Managers/GuideManager/EnumGuide_TriggerGuideId";
import { Managers } from "../Managers/Managers";
import { M_Offline } from "../MVCS/Model/M_Offline";
import { playRequestSounds } from "../Sounds/playRequestSounds";
import { PreloadGuide, PreloadHeroes } from "./PreloadTown";
import { UpdateAdRegisterFunc } from "./UpdateAdRegisterFunc";

/** Height of the sky that is scrolled out of view at the start, in design units. */
const SKY_HEIGHT = 58;
/** Longest time to wait until the story appears, in milliseconds. */
const STORY_TIMEOUT_MS = 3000;
/** Time between two checks whether a guide or a window covers the town, in seconds. */
const CHECK_INTERVAL_S = 0.5;

/** Last start-up step. Opens the town. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eMenu)
export class GameProgress_Menu implements IGameProgress {
	async OnEnter(): Promise<void> {
		UpdateAdRegisterFunc();
		playRequestSounds();
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_Finish);
		Report.ReportProgressEnterMainScene();
		await GameMgr.LeftCycleControl.StartGame();
		GameContainer.ScrollTo(0, SKY_HEIGHT);
		// The guide step may have begun before the town existed. Then the town must still scroll to the step's place.
		Managers.GuideMgr.ShowPlaceOfStep(Managers.GuideMgr.CurSubGuideId);
		if (Get(M_Offline).HasOffer) BFW.UIMgr.LoadWindow(EnumWindowType.eOffline); // loads while the other windows open
		await Promise.all(HUD_WINDOWS.map((window) => BFW.UIMgr.Open(window)));
		const isGuided = await Managers.GuideMgr.LaunchGuide();
		if (!isGuided) this.CheckIsShowOffline();
		await engine.fileLoading.finish();
		BFW.UIMgr.Close(EnumLaunchWindowType.eLaunch, { IsPlayAnimation: !(await this.isCovered()) });
		if (Managers.GuideMgr.IsMainGuiding) PreloadGuide();
		// The music file is large, so the music loads last.
		PreloadHeroes().then(() => BFW.AudioMgr.PlayMusic(EnumAudioUrl.eBg, true));
		// `VITE_DEV_TOOLS=true npm start` starts the game with the developer tools.
		if (import.meta.env.VITE_DEV_TOOLS === "true") (await import("../GM/openTools")).openTools();
	}

	OnUpdate(): void {}

	OnLeave(): void {
		GameMgr.LeftCycleControl.FinishGame();
	}

	/** Offers the offline earnings until the player has taken them. Does not open the window during a guide. */
	private async CheckIsShowOffline(): Promise<void> {
		const offline = Get(M_Offline);
		if (!offline.IsShowOfflineWin()) return;

		// Does not check `IsDark` yet, because the launch window is still open and would count as a cover.
		let isCovered = Managers.GuideMgr.IsMainGuiding;
		while (offline.HasUntakenOffer) {
			if (!isCovered) await BFW.UIMgr.Open(EnumWindowType.eOffline);
			await engine.waits.wait(CHECK_INTERVAL_S);
			isCovered = Managers.GuideMgr.IsMainGuiding || BFW.UIMgr.IsDark(EnumWindowLayerType.eInvalid);
		}
	}

	/** Returns whether the story covers the launch window. Waits a moment if the story is still being opened. */
	private async isCovered(): Promise<boolean> {
		const { clock } = engine.platform;
		const end = clock.ticks() + STORY_TIMEOUT_MS;
		const isStoryOpening = () =>
			Managers.GuideMgr.CurSubGuideId === EnumGuide_TriggerGuideId.eGameCGClick && clock.ticks() < end;
		while (isStoryOpening() && !BFW.UIMgr.IsShowing(EnumWindowType.eGameCG)) await engine.waits.nextFrame();
		return BFW.UIMgr.IsShowing(EnumWindowType.eGameCG);
	}
}
