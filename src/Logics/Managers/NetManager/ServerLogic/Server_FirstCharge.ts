import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumActivityType, EnumHttpUrl, EnumReport, TActivityFirstRechangeBox } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "../NetData";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the gift after a player's first payment. At present, the game takes no payments. */
export class Server_FirstCharge extends ABS_ServerLogic {
	/** Notes in the save data that the player has paid for the first time. At present, only tests call this method. */
	static FirstCharge(): void {
		NetData.StorageData.firstCharge.isCharge = true;
		BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerFirstCharge);
	}

	/** Gives the gift once, after the first payment. The activity then closes at the next midnight. */
	@OnUrl(EnumHttpUrl.eActivityFirstChargeGetReward)
	async GetReward(): Promise<ABS_Res> {
		const { firstCharge } = this.Storage;
		if (!firstCharge.isCharge || firstCharge.isGet) return { IsSuccess: true };

		firstCharge.isGet = true;
		const rewards = CommonHelper.ChangeToItemList(TActivityFirstRechangeBox.row(1).reward);
		Server_Global.AddItem(rewards);
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱_首冲礼包, rewards);
		await Managers.NetMgr.Request(EnumHttpUrl.eActivitySetNextDayClose, EnumActivityType.eFirstChargeGift);
		return { IsSuccess: true };
	}
}
