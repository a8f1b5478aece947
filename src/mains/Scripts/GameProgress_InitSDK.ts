import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { MiniSDK } from "@/Core/SDK/Minis/Common/MiniSDK";
import { QVSDK } from "@/Core/SDK/Minis/QV/QVSDK";
import { WXSDK } from "@/Core/SDK/Minis/WX/WXSDK";
import { AndroidSDK } from "@/Core/SDK/Natives/Android/Common/AndroidSDK";
import { KelvorantAndroid } from "@/Core/SDK/Natives/Android/KelvorantAndroid/KelvorantAndroid";
import { IOSSDK } from "@/Core/SDK/Natives/IOS/Common/IOSSDK";
import { KelvorantIOS } from "@/Core/SDK/Natives/IOS/KelvorantIOS/KelvorantIOS";
import { SDK } from "@/Core/SDK/SDK";
import { EditorSDK } from "@/Core/SDK/Webs/Editor/EditorSDK";
import { InternalTestWebSDK } from "@/Core/SDK/Webs/InternalTestWeb/InternalTestWebSDK";
import { Report } from "@/Report/Report";
import {
	EnumEnvironmentType,
	EnumGameProgress,
	EnumLaunchProgressInfo,
	EnumMiniPlatformType,
	EnumNativeAndroidPlatformType,
	EnumNativeIOSPlatformType,
	EnumWebPlatformType,
	LAUNCH_PROGRESS_EVENT,
} from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";
import { SDKConfig } from "./SDKConfig";

/** Makes the platform ready that the game runs on. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eInitSDK)
export class GameProgress_InitSDK implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadSDK);
		this.InitSDK();
		const { Environment, PlatformType, RequestCom } = LaunchSetting.Instance;
		await SDK.Init(Environment, PlatformType, new SDKConfig());
		await RequestCom;
		Report.ReportProgressLaunch();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadRemoteAsset);
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	private InitSDK(): void {
		const { Web, Mini, NativeAndroid, NativeIOS } = EnumEnvironmentType;
		SDK.RegisterSDK(Web, EnumWebPlatformType.Editor, new EditorSDK());
		SDK.RegisterSDK(Web, EnumWebPlatformType.Default, new InternalTestWebSDK());
		SDK.RegisterSDK(Mini, EnumMiniPlatformType.Default, new MiniSDK());
		SDK.RegisterSDK(Mini, EnumMiniPlatformType.WeChat, new WXSDK());
		SDK.RegisterSDK(Mini, EnumMiniPlatformType.Pemrick, new QVSDK());
		SDK.RegisterSDK(NativeAndroid, EnumNativeAndroidPlatformType.Default, new AndroidSDK());
		SDK.RegisterSDK(NativeAndroid, EnumNativeAndroidPlatformType.Kelvorant, new KelvorantAndroid());
		SDK.RegisterSDK(NativeIOS, EnumNativeIOSPlatformType.Default, new IOSSDK());
		SDK.RegisterSDK(NativeIOS, EnumNativeIOSPlatformType.Kelvorant, new KelvorantIOS());
	}
}
