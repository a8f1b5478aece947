/*
 * Sends reports to the Android host app and picks the Java signature by counting the texts.
 */
import { ABS_HostReport, type ReportMethod } from "../../ABS/ABS_HostReport";
import { JNI } from "./JNI";

export class AndroidReport extends ABS_HostReport {
	protected override Send(method: ReportMethod, ...texts: (string | null)[]): void {
		// A null counts too: a text and a null give `JNI.twoTexts`.
		this.CallHost(method, texts.length === 2 ? JNI.twoTexts : JNI.oneText, ...texts);
	}
}
