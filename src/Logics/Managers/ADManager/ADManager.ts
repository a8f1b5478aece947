import type { EnumAdType } from "@/Datas/TableConfig";
import type { EnumAdState } from "./EnumAdState";

/** Rewarded videos. It only keeps what the start-up tells it: nobody can watch one yet. */
export class ADManager {
	protected mIsOpenAD = true;
	protected mMsgFunc?: (text: string) => void;
	protected mReportDataFunc?: (adId: EnumAdType, state: EnumAdState) => void;
	protected mUploadADFunc?: (adId: EnumAdType, customParam: unknown) => Promise<unknown>;
	protected mResetTimeStamp?: () => Promise<boolean>;

	set IsOpenAD(value: boolean) {
		this.mIsOpenAD = value;
	}

	RegisterMsgFunc(show: (text: string) => void): void {
		this.mMsgFunc = show;
	}

	RegisterReportDataFunc(report: (adId: EnumAdType, state: EnumAdState) => void): void {
		this.mReportDataFunc = report;
	}

	RegisterUploadADFunc(upload: (adId: EnumAdType, customParam: unknown) => Promise<unknown>): void {
		this.mUploadADFunc = upload;
	}

	RegisterResetTimeStampFunc(reset: () => Promise<boolean>): void {
		this.mResetTimeStamp = reset;
	}
}
