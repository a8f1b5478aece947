import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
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
import { hearDeeds } from "../Sounds/hearDeeds";
import { SendForGuests, SendForSpeakers } from "./SendForTown";
import { UpdateAdRegisterFunc } from "./UpdateAdRegisterFunc";

/** So much of the sky lies behind the top bar: the town's gate is to be seen instead. */
const SKY = 58;
/** Milliseconds that the story may take to come up. */
const PATIENCE = 500;
/** Seconds between two looks whether the town lies open. */
const GLANCE = 0.5;

/** Opens the town. The start-up ends here. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eMenu)
export class GameProgress_Menu implements IGameProgress {
	async OnEnter(): Promise<void> {
		UpdateAdRegisterFunc();
		hearDeeds();
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_Finish);
		Report.ReportProgressEnterMainScene();
		await GameMgr.LeftCycleControl.StartGame();
		GameContainer.ScrollTo(0, SKY);
		Managers.GuideMgr.ShowPlaceOfStep(Managers.GuideMgr.CurSubGuideId); // one may have begun before there was a town
		if (Get(M_Offline).HasOffer) BFW.UIMgr.LoadWindow(EnumWindowType.eOffline); // comes while the others open
		await Promise.all([EnumWindowType.eHudTop, EnumWindowType.eHud].map((window) => BFW.UIMgr.Open(window)));
		const isGuided = await Managers.GuideMgr.LaunchGuide();
		if (!isGuided) this.CheckIsShowOffline();
		await engine.curtain.raise();
		BFW.UIMgr.Close(EnumLaunchWindowType.eLaunch, { IsPlayAnimation: !(await this.isCovered()) });
		if (Managers.GuideMgr.IsMainGuiding) SendForSpeakers();
		// The music is as large as the town: it comes after all that is seen.
		SendForGuests().then(() => BFW.AudioMgr.PlayMusic(EnumAudioUrl.eBg, true));
		// `VITE_DEV_TOOLS=true npm start` brings the developers' console and its panels.
		if (import.meta.env.VITE_DEV_TOOLS === "true") (await import("../GM/openTools")).openTools();
	}

	OnUpdate(): void {}

	OnLeave(): void {
		GameMgr.LeftCycleControl.FinishGame();
	}

	/**
	 * Offers what the town has earned by itself. A lesson that has begun with the HUD comes first: its words would lie over
	 * the offer. A later one closes the window, so it comes again until the player has taken the offer.
	 */
	private async CheckIsShowOffline(): Promise<void> {
		const offline = Get(M_Offline);
		if (!offline.IsShowOfflineWin()) return;

		let isCovered = Managers.GuideMgr.IsMainGuiding; // the launch window doesn't count: it is about to go
		while (offline.IsWaiting) {
			if (!isCovered) await BFW.UIMgr.Open(EnumWindowType.eOffline);
			await engine.waits.wait(GLANCE);
			isCovered = Managers.GuideMgr.IsMainGuiding || BFW.UIMgr.IsDark(EnumWindowLayerType.eInvalid);
		}
	}

	/** By the story, which may still be on its way: then nobody sees the launch window go. */
	private async isCovered(): Promise<boolean> {
		const { clock } = engine.platform;
		const end = clock.ticks() + PATIENCE;
		const isOnItsWay = () =>
			Managers.GuideMgr.CurSubGuideId === EnumGuide_TriggerGuideId.eGameCGClick && clock.ticks() < end;
		while (isOnItsWay() && !BFW.UIMgr.IsShowing(EnumWindowType.eGameCG)) await engine.waits.nextFrame();
		return BFW.UIMgr.IsShowing(EnumWindowType.eGameCG);
	}
}
