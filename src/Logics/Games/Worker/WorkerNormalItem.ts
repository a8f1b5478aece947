import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumWorkerSkillType, type TBuildingItemRow } from "@/Datas/TableConfig";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { Util_Random } from "@/Utils/Util_Random";
import { BaseWorkerItem } from "./BaseWorkerItem";

/** The goods of a store's worker. */
export class WorkerNormalItem extends BaseWorkerItem<TBuildingItemRow> {
	/** The price at the worker's level, before bonuses. */
	private _price: number;

	constructor(
		config: TBuildingItemRow,
		buildId: EnumBuild,
		/** The good that it is a variant of: what customers wish for and achievements make dearer. */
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

	/** Whole seconds, at least one. */
	override get Cd(): number {
		return Math.max(Math.trunc(this.config.output_item_cd / this.bonus(EnumWorkerSkillType.eCreateSpeed)), 1);
	}

	/** Whole seconds, at least one. */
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
