/*
 * Connects `ADMgr` to the other managers through callbacks, which do their work only when called.
 */
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { Managers } from "../Managers/Managers";
import { ReportAd } from "./ReportAd";

/** Registers the functions of the game that the `ADManager` needs. */
export function UpdateAdRegisterFunc(): void {
	const { ADMgr, FlutterMsgMgr, NetMgr } = Managers;
	ADMgr.RegisterMsgFunc((text) => FlutterMsgMgr.ShowOneInCenter(text));
	ADMgr.RegisterReportDataFunc(ReportAd);
	ADMgr.RegisterUploadADFunc(async () => {
		// The response is dropped, so the caller learns only that the request ended or failed.
		await NetMgr.Request(EnumHttpUrl.eWatchAd);
	});
	// A time stamp of 0 or less counts as failure.
	ADMgr.RegisterResetTimeStampFunc(async () => (await NetMgr.RemoteSyncTimeStamp()) > 0);
}
