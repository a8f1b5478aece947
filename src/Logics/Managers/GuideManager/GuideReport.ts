/*
 * Looks each finished step up in `TGuideReport` and sends the listed ones to two receivers:
 * `ReportMgr` gets the guide id and the step id, `SDKReportMgr` only the step id.
 */
import { EnumReport, TGuideReport } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Managers } from "../Managers";
import { ReportParams_Guide } from "../ReportManager/ReportParms";

/** Reports finished guide steps, if they have a row in `TGuideReport`. */
export class GuideReport {
	ReportSubGuide(mainGuideId: number, stepId: number): void {
		if (!TGuideReport.getConfig(stepId)) return;

		engine.platform.console.log(`引导上报 主引导id<${mainGuideId}> 子引导id<${stepId}>`);
		Managers.ReportMgr.Report(EnumReport.ey引导, new ReportParams_Guide(mainGuideId, stepId));
		Managers.SDKReportMgr.ReportGuideComplete(stepId);
	}
}
