import { EnumHttpUrl } from "@/Datas/TableConfig";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { ABS_Res, Req_Guide } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** Server logic for the guide. Stores the player's progress. */
export class Server_Guide extends ABS_ServerLogic {
	/** Saves that a guide has started. */
	@OnUrl(EnumHttpUrl.eUploadMainGuideId)
	UploadMainGuideId({ guideId }: Req_Guide): ABS_Res {
		const { guide } = this.Storage;
		guide.curMainGuideId = guideId;
		addOnce(guide.curRecordMainGuideIdList, guideId);
		return { IsSuccess: true };
	}

	/** Saves that a guide step is done. */
	@OnUrl(EnumHttpUrl.eUploadSubGuideId)
	UploadSubGuideId({ guideId }: Req_Guide): ABS_Res {
		addOnce(this.Storage.guide.curRecordSubGuideIdList, guideId);
		return { IsSuccess: true };
	}
}

function addOnce(list: number[], id: number): void {
	if (!list.includes(id)) list.push(id);
}
