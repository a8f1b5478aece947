import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import {
	EnumEnvironmentType,
	EnumGameProgress,
	EnumLaunchProgressInfo,
	EnumMiniPlatformType,
	EnumNativeAndroidPlatformType,
	EnumNativeIOSPlatformType,
	EnumWebPlatformType,
	LAUNCH_BUTTON,
	LAUNCH_PROGRESS_EVENT,
} from "@/mains/Scripts/Define_Launch";
import { Kelvorant_RequireLogin } from "../Managers/LoginManager/Kelvorant_RequireLogin";
import { NotSDK_RequireLogin } from "../Managers/LoginManager/NotSDK_RequireLogin";
import { Managers } from "../Managers/Managers";
import { NetData } from "../Managers/NetManager/NetData";

/** Start-up step that logs the player in and loads the account data, but not the save data. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eLogin)
export class GameProgress_Login implements IGameProgress {
	OnEnter(): void {
		this.InitLogin();
		this.Login();
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	private InitLogin(): void {
		const { Web, Mini, NativeAndroid, NativeIOS } = EnumEnvironmentType;
		const logins = [
			new NotSDK_RequireLogin(Web, EnumWebPlatformType.Editor),
			new NotSDK_RequireLogin(Web, EnumWebPlatformType.Default),
			new NotSDK_RequireLogin(Mini, EnumMiniPlatformType.Default),
			new NotSDK_RequireLogin(NativeAndroid, EnumNativeAndroidPlatformType.Default),
			new Kelvorant_RequireLogin(NativeAndroid, EnumNativeAndroidPlatformType.Kelvorant),
			new NotSDK_RequireLogin(NativeIOS, EnumNativeIOSPlatformType.Default),
			new Kelvorant_RequireLogin(NativeIOS, EnumNativeIOSPlatformType.Kelvorant),
		];
		for (const login of logins) Managers.LoginMgr.RegisterLogin(login);
	}

	/** Logs the player in. If the login fails, the start-up ends here. */
	private async Login(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_Login);
		if (!(await Managers.LoginMgr.Login())) {
			Managers.FlutterMsgMgr.ShowOneInCenter("登入失败");
			return;
		}
		await Managers.ReportMgr.Login();
		this.HandlerSDKLoginSuccess();
	}

	/** Loads the player's account data. A new player must tap a button before the start-up continues. */
	private async HandlerSDKLoginSuccess(): Promise<void> {
		while (!(await Managers.NetMgr.SyncPlayerData())) {
			Managers.FlutterMsgMgr.ShowOneInCenter("同步用户信息失败，3秒后重试");
			await Managers.TimerMgr.Wait(3);
		}
		if (NetData.IsNewPlayer) this.offerButton();
		else this.CheckRealName();
	}

	/** Checks the player's real name. Continues the start-up, or shows a button that repeats the check. */
	private async CheckRealName(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_CheckRealName);
		if (await Managers.LoginMgr.CheckRealName()) this.EnterLoadServerDataProgress();
		else this.offerButton();
	}

	private EnterLoadServerDataProgress(): void {
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadServerData);
	}

	private offerButton(): void {
		BFW.EventMgr.Emit(LAUNCH_BUTTON, () => this.CheckRealName());
	}
}
