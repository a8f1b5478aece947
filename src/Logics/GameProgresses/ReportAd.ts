/*
 * Turns a state of a rewarded video into reports: `ReportMgr` gets an id from the ad's table row,
 * `SDKReportMgr` gets the ad itself with its outcome. States without a case send nothing.
 */
import { type EnumAdType, TAdInfo } from "@/Datas/TableConfig";
import { EnumAdState } from "../Managers/ADManager/EnumAdState";
import { Managers } from "../Managers/Managers";

/** Sends the reports that belong to a new state of a rewarded video. */
export function ReportAd(adId: EnumAdType, state: EnumAdState): void {
	const { ReportMgr, SDKReportMgr } = Managers;
	const ad = TAdInfo.getConfig(adId);
	switch (state) {
		case EnumAdState.eStart:
			// The id is 0 if the table has no row for this ad.
			ReportMgr.Report(ad?.report_start ?? 0);
			SDKReportMgr.ReportAdShow(adId);
			break;
		case EnumAdState.eCloseAdFinish:
			ReportMgr.Report(ad?.report_end ?? 0);
			SDKReportMgr.ReportAdShowEnd(adId, false, true);
			break;
		case EnumAdState.eCloseAdUnFinish:
			// Only the flags separate this from a skip, which passes true first.
			SDKReportMgr.ReportAdShowEnd(adId, false, false);
			break;
		case EnumAdState.eSkip:
			SDKReportMgr.ReportAdShowEnd(adId, true, false);
			break;
		case EnumAdState.eError:
			ReportMgr.Report(ad?.report_error ?? 0);
			break;
	}
}
