import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumHttpUrl, EnumReport, TActivityLimitTimeBox, type TActivityLimitTimeBoxRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the limited gifts. Offers one gift after the other, each for some hours. */
export class Server_LimitTimeGift extends ABS_ServerLogic {
	/** Offers the first gift to a new player, or the next gift if the time of the current gift is over. */
	@OnUrl(EnumHttpUrl.eActivityLimitTimeGiftInitGift)
	InitGift(): ABS_Res {
		const gift = this.Storage.limitTimeGift;
		if (!gift.timeStamp) {
			this.offer(TActivityLimitTimeBox.rows()[0]);
			return { IsSuccess: true };
		}
		const { show_time } = TActivityLimitTimeBox.getConfig(gift.index) ?? TActivityLimitTimeBox.rows()[0];
		gift.timeStamp = correctedEnd(gift.timeStamp, show_time * 1000);
		if (gift.timeStamp <= NetData.TimeStamp || !TActivityLimitTimeBox.getConfig(gift.index)) this.rotate();
		return { IsSuccess: true };
	}

	/** Gives the player the current gift and offers the next gift. Takes no payment. */
	@OnUrl(EnumHttpUrl.eActivityLimitTimeGiftBuyGift)
	BuyGift(): ABS_Res {
		const gift = TActivityLimitTimeBox.getConfig(this.Storage.limitTimeGift.index);
		if (!gift) return { IsSuccess: false };

		const rewards = CommonHelper.ChangeToItemList(gift.reward);
		Server_Global.AddItem(rewards);
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱_超值礼包, rewards);
		this.rotate();
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eActivityLimitTimeGiftLookGift)
	IntoActivityLookGift(): ABS_Res {
		this.Storage.limitTimeGift.isShowRedPoint = false;
		return { IsSuccess: true };
	}

	private rotate(): void {
		const all = TActivityLimitTimeBox.rows();
		const index = all.findIndex(({ id }) => id === this.Storage.limitTimeGift.index);
		this.offer(all[(index + 1) % all.length]);
		this.Storage.limitTimeGift.isShowRedPoint = true;
		BFW.EventMgr.Emit(EnumGlobalEvent.eActivityLimitTimeGiftChange);
	}

	private offer({ id, show_time }: TActivityLimitTimeBoxRow): void {
		this.Storage.limitTimeGift.index = id;
		this.Storage.limitTimeGift.timeStamp = NetData.TimeStamp + show_time * 1000;
	}
}
