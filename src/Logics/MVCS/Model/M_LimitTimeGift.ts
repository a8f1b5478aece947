import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, TActivityLimitTimeBox, type TActivityLimitTimeBoxRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Model of the gift that is on offer for a limited time. */
export class M_LimitTimeGift extends M {
	config!: TActivityLimitTimeBoxRow;
	reward: Item[] = [];

	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eActivityLimitTimeGiftInitGift);
		this.InitData();
		BFW.EventMgr.On(EnumGlobalEvent.eActivityLimitTimeGiftChange, this.LimitTimeGiftChange, this);
	}

	InitData(): void {
		this.config = TActivityLimitTimeBox.row(NetData.StorageData.limitTimeGift.index);
		this.reward = CommonHelper.ChangeToItemList(this.config.reward);
	}

	LimitTimeGiftChange(): void {
		this.InitData();
	}

	/** Buys the gift. After that, the next gift is on offer. Returns false if the server refuses. */
	async BuyGift(): Promise<boolean> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eActivityLimitTimeGiftBuyGift);
		return IsSuccess;
	}

	/** Returns whether the gift needs a red point. */
	CheckRed(): boolean {
		return NetData.StorageData.limitTimeGift.isShowRedPoint;
	}
}
