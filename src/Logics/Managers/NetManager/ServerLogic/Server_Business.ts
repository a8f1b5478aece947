import { EnumConfig, EnumHttpUrl, TBusiness, TItem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { NetData } from "../NetData";
import { StorageDate_BusinessSpoils } from "../NetDataStructure";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { drawSpoils } from "./drawSpoils";
import { Server_Global } from "./Server_Global";
import { Server_Market } from "./Server_Market";
import { traderPrice } from "./traderPrice";

/** Server logic for the travelling trader, who buys all wanted spoils in one sale and then leaves. */
export class Server_Business extends ABS_ServerLogic {
	/** Lets the trader come or leave if this is due at the start of the game. */
	override OnSyncOver(): void {
		const { business } = this.Storage;
		const now = NetData.TimeStamp;
		// After the device clock was set back, the saved times can be in the future. The trader would then come or leave
		// too late.
		business.comeInTime = Math.min(business.comeInTime, now);
		business.leaveTime = Math.min(business.leaveTime, now);

		const { comeInTime, leaveTime } = business;
		const isFirst = !comeInTime && !leaveTime;
		if (comeInTime && now > comeInTime + millisecondsOf(EnumConfig.trader_stay_time)) this.leave();
		else if (isFirst || (leaveTime && now > leaveTime + millisecondsOf(EnumConfig.trader_leave_time))) this.comeIn();
		// If a newer version of the game has saved spoils that this version does not know, the trader gets new wishes.
		else if (!business.needSpoils.every(({ itemId }) => TItem.getConfig(itemId)))
			business.needSpoils = this.drawWishes();
	}

	/** Chooses the wanted spoils after the trader has come. Clears the list after the trader has left. */
	@OnUrl(EnumHttpUrl.eBusinessUpdate)
	UpdateBusiness(): ABS_Res {
		const { business } = this.Storage;
		if (business.comeInTime) business.needSpoils = this.drawWishes();
		else if (business.leaveTime) business.needSpoils = [];
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eBusinessSell)
	Sell(withAd: 0 | 1): ABS_Res {
		const { leaveTime, needSpoils } = this.Storage.business;
		const hasAll = needSpoils.every(({ itemId, needCount }) => CommonHelper.IsEnoughSpoils(itemId, needCount));
		if (leaveTime || needSpoils.length === 0 || !hasAll) return { IsSuccess: false };

		const gold = new Item(EnumItemType.eGold, traderPrice(needSpoils, withAd === 1));
		this.leave();
		Server_Global.AddItem(gold);
		if (withAd === 1) Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		// This must be the last step, because `ReduceSpoils` saves all changes. Otherwise a crash could take the spoils
		// without payment.
		for (const { itemId, needCount } of needSpoils) Server_Market.ReduceSpoils(itemId, needCount);
		return { IsSuccess: true, RewardList: [gold] };
	}

	private comeIn(): void {
		Object.assign(this.Storage.business, {
			comeInTime: NetData.TimeStamp,
			leaveTime: 0,
			needSpoils: this.drawWishes(),
		});
	}

	private leave(): void {
		Object.assign(this.Storage.business, { comeInTime: 0, leaveTime: NetData.TimeStamp, needSpoils: [] });
	}

	private drawWishes(): StorageDate_BusinessSpoils[] {
		const row = TBusiness.row(this.Storage.global.playerLevel);
		const [minKinds, maxKinds] = row.min_max_type;
		const [minRate, maxRate] = row.min_max_sale_rate;
		const kinds = Util_Random.RangeInt(minKinds, maxKinds, true);
		const spoils = drawSpoils({ candidates: row.random_item_id, kinds, count: row.min_max_num });
		return spoils.map(
			({ itemId, needCount }) =>
				new StorageDate_BusinessSpoils(itemId, needCount, Util_Random.RangeInt(minRate, maxRate, true)),
		);
	}
}

function millisecondsOf(key: EnumConfig.trader_stay_time | EnumConfig.trader_leave_time): number {
	return CommonHelper.GetTableConfig(key) * 1000;
}
