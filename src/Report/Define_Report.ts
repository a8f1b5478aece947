import type { GameProgressData } from "@/Core/SDK/Base/records";

/** Points of the start-up that the game reports. */
export enum EnumReportProgress {
	eLaunch = 1,
	eLoadRemoteAsset = 2,
	eLoadLocalData = 3,
	eLoadServerData = 4,
	eLoadResources = 5,
	eEnterMainScene = 6,
}

export const REPORT_GAME_PROGRESS_DIC: Record<EnumReportProgress, string> = {
	[EnumReportProgress.eLaunch]: "启动APP",
	[EnumReportProgress.eLoadRemoteAsset]: "加载远程资源",
	[EnumReportProgress.eLoadLocalData]: "加载本地Json资源",
	[EnumReportProgress.eLoadServerData]: "加载序列化数据",
	[EnumReportProgress.eLoadResources]: "加载初始资源",
	[EnumReportProgress.eEnterMainScene]: "进入主场景",
};

/** Report of a login. The time stamp comes from the game clock and is in milliseconds. */
export interface LoginReportData {
	/** The player's id. */
	openId: string;
	timeStamp: number;
}

export interface LogoutReportData {
	timeStamp: number;
}

export interface CustomReportData {
	event: string;
	data: object | null;
}

/** Sends reports to one destination, such as the publisher or the console. */
export interface IDataReport {
	readonly OpenID: string;
	Init(param: string): void;
	ReportProgressLaunch(): void;
	ReportProgressLoadRemoteAsset(): void;
	ReportProgressLoadLocalData(): void;
	ReportProgressLoadServerData(): void;
	ReportProgressLoadResources(): void;
	ReportProgressEnterMainScene(): void;
	ReportLogin(data: LoginReportData): void;
	ReportLogout(data: LogoutReportData): void;
	ReportCustom(data: CustomReportData): void;
}

export function progressData(progress: EnumReportProgress): GameProgressData {
	return { initid: progress, initname: REPORT_GAME_PROGRESS_DIC[progress] };
}
