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

/** Chest that the shop offers. */
export class ShopChestInfo {
	config!: ChestRow;

	/**
	 * `openTime` is the end of the waiting time, in milliseconds. 0 means that there is no waiting time. -1 means that
	 * the player can open the ad chest.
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

	/** Sets the chest that is on offer. `id` is the chest's key in the table for this chest type. */
	Reset(id: number, openTime: number): void {
		this.id = id;
		this.openTime = openTime;
		this.config = TABLES[this.type].row(id);
	}
}
