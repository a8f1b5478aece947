import {
	type Amount,
	TShopAd,
	type TShopAdRow,
	TShopDiamond,
	type TShopDiamondRow,
	TShopFree,
	type TShopFreeRow,
} from "@/Datas/TableConfig";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";

type ChestRow = TShopFreeRow | TShopDiamondRow | TShopAdRow;

const TABLES = {
	[EnumShopChestType.eFree]: TShopFree,
	[EnumShopChestType.eDiamond]: TShopDiamond,
	[EnumShopChestType.eAd]: TShopAd,
};

/** A chest that the shop has on offer. */
export class ShopChestInfo {
	config!: ChestRow;

	/**
	 * `openTime`: until then it can't be opened, nor its ad be watched; 0 when there is nothing to wait for.
	 * -1: its ad was watched, and it can be opened.
	 */
	constructor(
		public id: number,
		readonly type: EnumShopChestType,
		public openTime: number,
	) {
		this.Reset(id, openTime);
	}

	get Icon(): string {
		return this.config.icon;
	}

	get Reward(): Amount | Amount[] {
		return this.config.reward;
	}

	GetConfig(): ChestRow {
		return this.config;
	}

	/** Another chest of its kind stands in its place now. */
	Reset(id: number, openTime: number): void {
		this.id = id;
		this.openTime = openTime;
		this.config = TABLES[this.type].row(id);
	}
}
