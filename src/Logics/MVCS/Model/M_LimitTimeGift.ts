import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, TActivityLimitTimeBox, type TActivityLimitTimeBoxRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** The gift that is on offer for some hours. */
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

	/** The next gift takes its place. */
	async BuyGift(): Promise<boolean> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eActivityLimitTimeGiftBuyGift);
		return IsSuccess;
	}

	/** There is a gift that the player hasn't looked at. */
	CheckRed(): boolean {
		return NetData.StorageData.limitTimeGift.isShowRedPoint;
	}
}
