import { TShopRecharge, type TShopRechargeRow } from "@/Datas/TableConfig";

/** A tier of diamonds. */
export class ShopRechargeInfo {
	readonly config: TShopRechargeRow;

	constructor(
		readonly id: number,
		/** Bought before. */
		public hasRecharge: boolean,
	) {
		this.config = TShopRecharge.row(id);
	}

	/** The diamonds that come on top. */
	get Persent(): number {
		return this.hasRecharge ? this.config.other_reward : this.config.first_other_reward;
	}

	/** How many percent come on top after the first time. */
	get RateStr(): number {
		return Math.trunc((this.config.other_reward / this.config.reward_num) * 100);
	}
}
