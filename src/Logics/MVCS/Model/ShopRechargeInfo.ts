import { TShopRecharge, type TShopRechargeRow } from "@/Datas/TableConfig";

/** Offer of diamonds for money. The shop does not show these offers at present. */
export class ShopRechargeInfo {
	readonly config: TShopRechargeRow;

	constructor(
		readonly id: number,
		/** True if the player has bought this offer before. */
		public hasRecharge: boolean,
	) {
		this.config = TShopRecharge.row(id);
	}

	/** Number of extra diamonds at the next purchase. The first purchase has its own number. */
	get Persent(): number {
		return this.hasRecharge ? this.config.other_reward : this.config.first_other_reward;
	}

	/** Extra diamonds of every purchase after the first, in percent of the normal amount. */
	get RateStr(): number {
		return Math.trunc((this.config.other_reward / this.config.reward_num) * 100);
	}
}
