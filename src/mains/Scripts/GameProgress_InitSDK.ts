/*
 * Registers an SDK, or a function that loads one, under each supported pair of environment and
 * platform number, and then passes the pair from `LaunchSetting` to `SDK.Init`. `OnEnter` drives
 * the whole step: it announces the stage to the launch window, fills the registry, waits for the
 * SDK and for `RequestCom`, sends the launch report and moves on to loading the remote assets. The
 * registry has to be filled before `SDK.Init` runs.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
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

/** Starts the SDK of the platform that the game runs on. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eInitSDK)
export class GameProgress_InitSDK implements IGameProgress {
	async OnEnter(): Promise<void> {
		BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_LoadSDK);
		this.InitSDK();
		const { Environment, PlatformType, RequestCom } = LaunchSetting.Instance;
		// Building `SDKConfig` has a side effect: on a Kelvorant platform, its constructor also
		// stores the reward ad unit id in a static field.
		await SDK.Init(Environment, PlatformType, new SDKConfig());
		await RequestCom;
		// Reached only if both waits succeed. A rejection leaves `OnEnter` here, with neither the
		// report nor the change of step.
		Report.ReportProgressLaunch();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eLoadRemoteAsset);
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	/** Registers an SDK for each supported platform. Mini-game and native SDKs are loaded only if needed. */
	private InitSDK(): void {
		// Platform numbers repeat between environments, so both parts of the pair are needed: 2 is
		// WeChat in `Mini` but Kelvorant in `NativeAndroid` and `NativeIOS`.
		const { Web, Mini, NativeAndroid, NativeIOS } = EnumEnvironmentType;
		const { WeChat, Pemrick } = EnumMiniPlatformType;
		SDK.RegisterSDK(Web, EnumWebPlatformType.Editor, new EditorSDK());
		SDK.RegisterSDK(Web, EnumWebPlatformType.Default, new InternalTestWebSDK());
		SDK.RegisterSDK(Mini, EnumMiniPlatformType.Default, async () => {
			const { MiniSDK } = await import("@/Core/SDK/Minis/Common/MiniSDK");
			return new MiniSDK();
		});
		SDK.RegisterSDK(Mini, WeChat, async () => {
			const { WXSDK } = await import("@/Core/SDK/Minis/WX/WXSDK");
			return new WXSDK();
		});
		SDK.RegisterSDK(Mini, Pemrick, async () => {
			const { QVSDK } = await import("@/Core/SDK/Minis/QV/QVSDK");
			return new QVSDK();
		});
		SDK.RegisterSDK(NativeAndroid, EnumNativeAndroidPlatformType.Default, async () => {
			const { AndroidSDK } = await import("@/Core/SDK/Natives/Android/Common/AndroidSDK");
			return new AndroidSDK();
		});
		SDK.RegisterSDK(NativeAndroid, EnumNativeAndroidPlatformType.Kelvorant, async () => {
			const { KelvorantAndroid } = await import("@/Core/SDK/Natives/Android/KelvorantAndroid/KelvorantAndroid");
			return new KelvorantAndroid();
		});
		SDK.RegisterSDK(NativeIOS, EnumNativeIOSPlatformType.Default, async () => {
			const { IOSSDK } = await import("@/Core/SDK/Natives/IOS/Common/IOSSDK");
			return new IOSSDK();
		});
		SDK.RegisterSDK(NativeIOS, EnumNativeIOSPlatformType.Kelvorant, async () => {
			const { KelvorantIOS } = await import("@/Core/SDK/Natives/IOS/KelvorantIOS/KelvorantIOS");
			return new KelvorantIOS();
		});
	}
}
