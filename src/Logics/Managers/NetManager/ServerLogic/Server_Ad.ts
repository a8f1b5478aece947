import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/**
 * Server logic for watched ads. Each watched ad gives an ad card, and helps to unlock the week card and the month card.
 */
export class Server_Ad extends ABS_ServerLogic {
	@OnUrl(EnumHttpUrl.eWatchAd)
	WatchAD(): ABS_Res {
		Server_Global.AddItem(EnumItemType.eAdCard, 1);
		this.Storage.rechargCard.month_ad_count++;
		this.Storage.rechargCard.week_ad_count++;
		return { IsSuccess: true };
	}
}
