/*
 * Hands each report to `SDK.Report` as a callback, which makes the matching call on the object it
 * is given. Progress steps come in through the inherited methods and leave through
 * `reportProgress`. No state is kept between reports.
 */
import type { GameProgressData } from "@/Core/SDK/Base/records";
import { SDK } from "@/Core/SDK/SDK";
import type { CustomReportData, IDataReport, LoginReportData, LogoutReportData } from "../Define_Report";
import { ABS_ProgressReport } from "./ABS_ProgressReport";

/** Sends reports to the publisher through the SDK of the current platform. */
export class SDK_DataReport extends ABS_ProgressReport implements IDataReport {
	private readonly mOpenId = "";

	get OpenID(): string {
		return this.mOpenId;
	}

	Init(): void {}

	ReportLogin({ openId, timeStamp }: LoginReportData): void {
		SDK.Report((report) => report.ReportUserLogin(openId, timeStamp));
	}

	ReportLogout({ timeStamp }: LogoutReportData): void {
		SDK.Report((report) => report.ReportUserLogout(timeStamp));
	}

	ReportCustom({ event, data }: CustomReportData): void {
		// An empty event name is dropped here, while null `data` is passed on as it is.
		if (event) SDK.Report((report) => report.ReportCustomEvent(event, data));
	}

	protected override reportProgress(data: GameProgressData): void {
		SDK.Report((report) => report.ReportGameProgress(data));
	}
}
