import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import type { Label } from "@/Engine/Text/Label";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_LimitTimeGift } from "@/Logics/MVCS/Model/M_LimitTimeGift";
import { Util_Time } from "@/Utils/Util_Time";
import { WinOpenChestParms } from "../../UI/WinOpenChest";
import { ActivityChild } from "./ActivityChild";
import type { GiftItems } from "./GiftItems";

/**
 * Page with a gift that is for sale for a limited time. Not in use: the activity opens only 9999 days after
 * registration.
 */
export class ActivityLimitTimeGift extends ActivityChild {
	@stored nd_ly_props!: GiftItems;
	@stored lb_gift_title!: Label;
	@stored lb_original_price!: Label;
	@stored lb_time!: Label;
	@stored btn_goto!: Button;
	@stored lb_goto!: Label;
	/** Time when the offer ends, on the game clock in milliseconds. */
	private mTimeStamp = 0;

	override onLoad(): void {
		this.btn_goto.on("click", this.OnClickGoto, this);
	}

	/** Updates the remaining time. After the end of the offer, the label keeps its last text. */
	override update(): void {
		if (this.mTimeStamp <= NetData.TimeStamp) return;

		this.lb_time.text = Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, this.mTimeStamp);
	}

	override Show(): void {
		const { config, reward } = this.mM_LimitTimeGift;
		this.mTimeStamp = NetData.StorageData.limitTimeGift.timeStamp;
		this.lb_gift_title.text = config.gift_bag_name;
		this.lb_original_price.text = `原价：￥${config.original_price}`;
		this.lb_goto.text = `￥${config.price}`;
		this.nd_ly_props.Show(reward);
	}

	private get mM_LimitTimeGift(): M_LimitTimeGift {
		return Get(M_LimitTimeGift);
	}

	private async OnClickGoto(): Promise<void> {
		// Read the reward before the purchase. The purchase changes the model to the next gift.
		const { reward } = this.mM_LimitTimeGift;
		if (!(await this.mM_LimitTimeGift.BuyGift())) return;

		BFW.UIMgr.Open(EnumWindowType.eOpenChest, new WinOpenChestParms(0, reward));
	}
}
