/*
 * Formats each report as text and prints it through the engine's console. Login and logout share
 * state: the login stores its time stamp, and the logout subtracts it to get the time online.
 */
import type { GameProgressData } from "@/Core/SDK/Base/records";
import { engine } from "@/Engine/Running";
import type { CustomReportData, IDataReport, LoginReportData, LogoutReportData } from "../Define_Report";
import { ABS_ProgressReport } from "./ABS_ProgressReport";

const STYLE = "color:blue;font-weight: bold";

/** Writes the analytics reports to the console. */
export class Simulation_DataReport extends ABS_ProgressReport implements IDataReport {
	private mOpenId = "";
	private mLoginTimeStamp = 0;

	get OpenID(): string {
		return this.mOpenId;
	}

	Init(): void {}

	ReportLogin({ openId, timeStamp }: LoginReportData): void {
		this.mOpenId = openId;
		this.mLoginTimeStamp = timeStamp;
		log("模拟登入上报打点");
	}

	/** Reports the time since the latest login, in whole seconds. */
	ReportLogout({ timeStamp }: LogoutReportData): void {
		// A login at 5000 and a logout at 64999 give 59999 ms, rounded down to 59. Without an
		// earlier login, the subtraction starts from 0.
		const onlinetime = Math.floor((timeStamp - this.mLoginTimeStamp) / 1000);
		log("模拟登出上报打点：%s", JSON.stringify({ onlinetime }));
	}

	ReportCustom({ event, data }: CustomReportData): void {
		if (!event) return;

		if (data) log("模拟自定义上报打点：<事件：%s>, <参数：%s>", event, JSON.stringify(data));
		else log("模拟自定义上报打点：<事件：%s>", event);
	}

	protected override reportProgress(data: GameProgressData): void {
		log("模拟流程上报打点：%s", JSON.stringify(data));
	}
}

/**
 * `%c` takes the first argument after the format, so `STYLE` must come before the values for `%s`.
 */
function log(format: string, ...values: string[]): void {
	engine.platform.console.log(`%c ${format}`, STYLE, ...values);
}
