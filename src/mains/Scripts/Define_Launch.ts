/** Steps of the start-up, in their order. */
export enum EnumGameProgress {
	eInit = 0,
	eInitSDK = 1,
	eLoadRemoteAsset = 2,
	// The bundle "Logics" contains the code of this step and the following steps.
	eLoadLocalData = 3,
	eLogin = 4,
	eLoadServerData = 5,
	eLoadResources = 6,
	eMenu = 7,
}

export enum EnumLaunchWindowType {
	eLaunch = "WinLaunch",
}

/** Event that reports the progress of the start-up to the launch window. */
export const LAUNCH_PROGRESS_EVENT = "LAUNCH_PROGRESS_EVENT";

/** Event that makes the launch window show a button in place of the progress bar. */
export const LAUNCH_BUTTON = "LAUNCH_BUTTON";

declare module "@/Core/BaseFrameWork/Event/BFW_Event" {
	interface EventArguments {
		/** `stage` must be in `LAUNCH_PROGRESS_INFO`. `part` is the finished part of the stage, from 0 to 1. */
		[LAUNCH_PROGRESS_EVENT]: [stage: EnumLaunchProgressInfo, part?: number];
		[LAUNCH_BUTTON]: [onTap: () => void];
	}
}

export enum EnumLaunchProgressInfo {
	eProgressInfo_LoadSDK = 0,
	eProgressInfo_CheckAb = 1,
	eProgressInfo_UpdateAb = 2,
	eProgressInfo_LoadJson = 3,
	eProgressInfo_Login = 4,
	eProgressInfo_CheckRealName = 5,
	eProgressInfo_GetServerInfo = 6,
	eProgressInfo_LoadUI = 7,
	eProgressInfo_CheckNotices = 8,
	eProgressInfo_CheckGuide = 9,
	eProgressInfo_Finish = 10,
}

/** Progress at the end of a stage, from 0 to 1, and the text that the launch window shows during the stage. */
export interface LaunchProgress {
	progress: number;
	info: string;
}

export const LAUNCH_PROGRESS_INFO: Partial<Record<EnumLaunchProgressInfo, LaunchProgress>> = {
	[EnumLaunchProgressInfo.eProgressInfo_LoadSDK]: { progress: 0, info: "加载SDK" },
	[EnumLaunchProgressInfo.eProgressInfo_CheckAb]: { progress: 0.05, info: "检测新配置" },
	[EnumLaunchProgressInfo.eProgressInfo_UpdateAb]: { progress: 0.1, info: "更新配置" },
	[EnumLaunchProgressInfo.eProgressInfo_LoadJson]: { progress: 0.15, info: "加载配置" },
	[EnumLaunchProgressInfo.eProgressInfo_Login]: { progress: 0.2, info: "进行登入" },
	[EnumLaunchProgressInfo.eProgressInfo_CheckRealName]: { progress: 0.3, info: "检测实名认证" },
	[EnumLaunchProgressInfo.eProgressInfo_GetServerInfo]: { progress: 0.4, info: "获取服务器信息" },
	[EnumLaunchProgressInfo.eProgressInfo_LoadUI]: { progress: 0.6, info: "加载UI" },
	[EnumLaunchProgressInfo.eProgressInfo_Finish]: { progress: 1, info: "进入游戏" },
};

/** Kind of system in which the game runs. */
export enum EnumEnvironmentType {
	Web = 1,
	Mini = 2,
	NativeAndroid = 3,
	NativeIOS = 4,
}

export enum EnumWebPlatformType {
	Editor = 0,
	Default = 1,
}

export enum EnumMiniPlatformType {
	Default = 1,
	WeChat = 2,
	Pemrick = 3,
	QQ = 4,
	Oppo = 5,
}

export enum EnumNativeAndroidPlatformType {
	Default = 1,
	Kelvorant = 2,
}

export enum EnumNativeIOSPlatformType {
	Default = 1,
	Kelvorant = 2,
}

export enum EnumChannelType {
	Default = 1,
	Kelvorant = 2,
}

/** Platform number. The environment decides which of these four enums the number belongs to. */
export type PlatformType =
	EnumWebPlatformType | EnumMiniPlatformType | EnumNativeAndroidPlatformType | EnumNativeIOSPlatformType;

/** Name of the default member, which all four platform enums have. */
export const DEFAULT_PLATFORM = "Default";

export enum EnumLanguageType {
	eCN = 0,
	eCN_Old = 1,
	eEN = 2,
}
