/*
 * Gives a reporter its six start-up methods and leaves it a single one to write. Each public
 * method has `progressData` pair the step's number with its text, then hands that record to
 * `reportProgress`. No order is enforced, and a repeated step is reported again.
 */
import type { GameProgressData } from "@/Core/SDK/Base/records";
import { EnumReportProgress, progressData } from "../Define_Report";

/** Base class for reporters that report all six steps of the start-up through `reportProgress`. */
export abstract class ABS_ProgressReport {
	/**
	 * Delivers one step; the launch, for example, arrives as `{ initid: 1, initname: "启动APP" }`.
	 */
	protected abstract reportProgress(data: GameProgressData): void;

	ReportProgressLaunch(): void {
		this.reportProgress(progressData(EnumReportProgress.eLaunch));
	}

	ReportProgressLoadRemoteAsset(): void {
		this.reportProgress(progressData(EnumReportProgress.eLoadRemoteAsset));
	}

	ReportProgressLoadLocalData(): void {
		this.reportProgress(progressData(EnumReportProgress.eLoadLocalData));
	}

	ReportProgressLoadServerData(): void {
		this.reportProgress(progressData(EnumReportProgress.eLoadServerData));
	}

	ReportProgressLoadResources(): void {
		this.reportProgress(progressData(EnumReportProgress.eLoadResources));
	}

	ReportProgressEnterMainScene(): void {
		this.reportProgress(progressData(EnumReportProgress.eEnterMainScene));
	}
}
