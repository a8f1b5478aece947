/*
 * Picks the reward for watching an ad from the config tables when the object is built, and
 * supplies the texts that describe it.
 */
import { EnumConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import type { AdRewardOffer } from "@/Logics/Managers/NetManager/NetReqResDataStucture";

const NAMES: Record<number, string> = { [EnumItemType.eDiamond]: "元宝", [EnumItemType.eGold]: "金币" };

/** Reward for an ad: `count` items. With a chance of `percent` %, the count is multiplied by `rate`. */
export class CoinAdInfo implements AdRewardOffer {
	count = 0;
	percent = 0;
	rate = 0;

	constructor(
		readonly itemId: number,
		playerLevel: number,
	) {
		const setting = CommonHelper.GetTableConfig;
		if (itemId === EnumItemType.eGold) {
			const counts = setting(EnumConfig.ad_coin_num);
			// A level past the end of the table, or an entry of 0, falls back to the last entry:
			// with [10, 20, 30], level 7 gives 30.
			this.count = counts[playerLevel] || counts[counts.length - 1];
			this.percent = setting(EnumConfig.ad_coin_multiple_rate);
			this.rate = setting(EnumConfig.ad_coin_multiple);
		} else if (itemId === EnumItemType.eDiamond) {
			this.count = setting(EnumConfig.ad_gold_num);
			this.percent = setting(EnumConfig.ad_gold_multiple_rate);
			this.rate = setting(EnumConfig.ad_gold_multiple);
		} else {
			// If an id is listed twice, the later entry counts. An unlisted item gives 0, and
			// `percent` and `rate` stay 0 in this branch.
			const offer = setting(EnumConfig.ad_reward_debirs_num).findLast(([id]) => id === itemId);
			this.count = offer?.[1] ?? 0;
		}
	}

	get RateStr(): string {
		return `${this.percent}%概率${this.rate}倍暴击`;
	}

	get des(): string {
		return NAMES[this.itemId] ?? "";
	}
}
