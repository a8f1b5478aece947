/*
 * Keeps one switch and one list of reporters in static fields, shared by the whole program. Each
 * report method passes a callback to `forEachReporter`, which runs it on the reporters in list
 * order. Reports made before a successful `Init` are lost, not queued.
 */
import type { CustomReportData, IDataReport, LoginReportData, LogoutReportData } from "./Define_Report";

/** Passes analytics reports to all reporters. Does nothing while `IsOpen` is false. */
export class Report {
	private static sIsOpen = false;
	private static sDataReportList: readonly (IDataReport | null)[] = [];

	/** Turns the reports on or off. Set this to true before `Init`. Otherwise `Init` ignores the reporters. */
	static set IsOpen(value: boolean) {
		// Turning reports off keeps the list, so turning them on again continues with the same
		// reporters.
		Report.sIsOpen = value;
	}

	/**
	 * Null entries count towards the length, so a list of nothing but nulls also gives true,
	 * although no reporter is then called.
	 */
	static get CanReport(): boolean {
		return Report.sIsOpen && Report.sDataReportList.length > 0;
	}

	static Init(param: string, reporters: readonly (IDataReport | null)[]): void {
		if (!Report.sIsOpen) return;

		// Must be set before the next line, because `forEachReporter` reads this list. A later
		// `Init` replaces the list instead of adding to it.
		Report.sDataReportList = reporters;
		Report.forEachReporter((reporter) => reporter.Init(param));
	}

	static ReportProgressLaunch(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressLaunch());
	}

	static ReportProgressLoadRemoteAsset(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressLoadRemoteAsset());
	}

	static ReportProgressLoadLocalData(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressLoadLocalData());
	}

	static ReportProgressLoadServerData(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressLoadServerData());
	}

	static ReportProgressLoadResources(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressLoadResources());
	}

	static ReportProgressEnterMainScene(): void {
		Report.forEachReporter((reporter) => reporter.ReportProgressEnterMainScene());
	}

	static ReportLogin(data: LoginReportData): void {
		Report.forEachReporter((reporter) => reporter.ReportLogin(data));
	}

	static ReportLogout(data: LogoutReportData): void {
		Report.forEachReporter((reporter) => reporter.ReportLogout(data));
	}

	static ReportCustom(data: CustomReportData): void {
		Report.forEachReporter((reporter) => reporter.ReportCustom(data));
	}

	/**
	 * Reporters run one after another without a catch, so an exception reaches the caller and the
	 * remaining reporters miss that report.
	 */
	private static forEachReporter(action: (reporter: IDataReport) => void): void {
		if (!Report.CanReport) return;
		for (const reporter of Report.sDataReportList) if (reporter) action(reporter);
	}
}
