import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumGameProgress, EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";

/** Makes the platform ready that the game runs on. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eInitSDK)
export class GameProgress_InitSDK implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadSDK);
		await LaunchSetting.Instance.RequestCom;
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadRemoteAsset);
	}

	OnUpdate(): void {}

	OnLeave(): void {}
}
