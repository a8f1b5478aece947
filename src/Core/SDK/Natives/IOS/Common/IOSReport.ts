/*
 * Sends reports to the iOS host app, translating each method name into an Objective-C selector.
 */
import { ABS_HostReport, type ReportMethod } from "../../ABS/ABS_HostReport";

/**
 * Each colon takes one text: `ReportLogin:andTimeStamp:` needs two, `ReportLogout:` one.
 */
const SELECTORS: Record<ReportMethod, string> = {
	ReportRegister: "ReportRegister:",
	ReportLogin: "ReportLogin:andTimeStamp:",
	ReportLogout: "ReportLogout:",
	ReportGameProgress: "ReportGameProgress:",
	ReportCustomEvent: "ReportCustomEvent:andData:",
};

export class IOSReport extends ABS_HostReport {
	protected override Send(method: ReportMethod, ...texts: (string | null)[]): void {
		this.CallHost(SELECTORS[method], ...texts);
	}
}
