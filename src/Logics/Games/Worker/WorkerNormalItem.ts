import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumWorkerSkillType, type TBuildingItemRow } from "@/Datas/TableConfig";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { Util_Random } from "@/Utils/Util_Random";
import { BaseWorkerItem } from "./BaseWorkerItem";

/** Goods that the worker of a store makes. */
export class WorkerNormalItem extends BaseWorkerItem<TBuildingItemRow> {
	/** Price of one unit in gold, without bonuses. Depends on the product's level. */
	private _price: number;

	constructor(
		config: TBuildingItemRow,
		buildId: EnumBuild,
		/** Id of the `TItem` row. The product is one quality of this item. */
		private readonly goodId: number,
	) {
		super(config, buildId);
		this._price = config.price;
	}

	override get Price(): number {
		return Math.trunc(this._price * Get(M_Skill).GetItemPrice(this.goodId, this.buildId));
	}

	override set Price(coefficient: number) {
		this._price = Math.trunc(this.config.price * coefficient);
	}

	override get defualtCount(): number {
		return this.config.output_num;
	}

	override get Count(): number {
		return Math.trunc(this.defualtCount + this.bonus(EnumWorkerSkillType.eItemCount));
	}

	/** Production time of a batch, in whole seconds, at least 1. */
	override get Cd(): number {
		return Math.max(Math.trunc(this.config.output_item_cd / this.bonus(EnumWorkerSkillType.eCreateSpeed)), 1);
	}

	/** Time that a customer needs to buy one unit, in whole seconds, at least 1. */
	override get BuyTime(): number {
		return Math.max(Math.trunc(this.config.by_time / this.bonus(EnumWorkerSkillType.eBuySpeed)), 1);
	}

	override GetReward(): Item[] {
		return [new Item(EnumItemType.eGold, this._price)];
	}

	override RandomEvent(): number {
		return Util_Random.RangeInt(0, 100, true) <= this.config.event_rate ? this.config.event_id : 0;
	}

	private bonus(type: EnumWorkerSkillType): number {
		return Get(M_Skill).GetWorkerSkillVal(type, this.buildId);
	}
}
