/*
 * Queues the uploads of guide progress and sends them in the order of the calls, each after the
 * request before it has completed. `Request` starts the sending loop only if none is running;
 * otherwise the running loop takes the new entry too.
 */
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { Managers } from "../Managers";

interface GuideRequest {
	url: EnumHttpUrl.eUploadMainGuideId | EnumHttpUrl.eUploadSubGuideId;
	guideId: number;
}

/** Saves the guide progress, one request after the other. */
export class GuideUpload {
	private readonly mRequestQueue: GuideRequest[] = [];
	private mIsSending = false;

	get IsRequesting(): boolean {
		return this.mIsSending || this.mRequestQueue.length > 0;
	}

	/** Saves that a guide has started. */
	UploadMainGuide(mainGuideId: number): void {
		this.Request(EnumHttpUrl.eUploadMainGuideId, mainGuideId);
	}

	/** Saves that a step is finished. */
	UploadSubGuide(stepId: number): void {
		this.Request(EnumHttpUrl.eUploadSubGuideId, stepId);
	}

	Request(url: GuideRequest["url"], guideId: number): void {
		// Read before the push: the new entry itself makes `IsRequesting` true, so a later read
		// would never start the loop.
		const { IsRequesting } = this;
		this.mRequestQueue.push({ url, guideId });
		if (!IsRequesting) this.QueueRequest();
	}

	async QueueRequest(): Promise<void> {
		this.mIsSending = true;
		try {
			for (let next = this.mRequestQueue.shift(); next; next = this.mRequestQueue.shift()) {
				await Managers.NetMgr.Request(next.url, { guideId: next.guideId });
			}
		} finally {
			this.mIsSending = false;
		}
	}
}
