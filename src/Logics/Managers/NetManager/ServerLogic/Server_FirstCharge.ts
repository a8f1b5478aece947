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

/** The gift for a player's first payment. The game takes no money, so nobody gets it. */
export class Server_FirstCharge extends ABS_ServerLogic {
	/** For whoever takes money. */
	static FirstCharge(): void {
		NetData.StorageData.firstCharge.isCharge = true;
		BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerFirstCharge);
	}

	/** Once. Then the activity has only this day left. */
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
