import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TShopRechargeRow {
	id: number;
	icon: string;
	/** Price in yuan. */
	rmb: number;
	/** Number of diamonds. */
	reward_num: number;
	/** Extra diamonds for the first purchase of this offer. */
	first_other_reward: number;
	/** Extra diamonds for each later purchase. */
	other_reward: number;
}

@TableTool.RegirsterTable
export class TShopRecharge extends TableBase<TShopRechargeRow>("TShopRecharge") {}

/** Possible content of a free chest or an ad chest in the shop. */
interface ChestRow {
	id: number;
	icon: string;
	/** Player level from which a chest can have this content. */
	level: number;
	reward: Amount;
}

export interface TShopFreeRow extends ChestRow {}

@TableTool.RegirsterTable
export class TShopFree extends TableBase<TShopFreeRow>("TShopFree") {}

export interface TShopAdRow extends ChestRow {}

@TableTool.RegirsterTable
export class TShopAd extends TableBase<TShopAdRow>("TShopAd") {}

export interface TShopDiamondRow {
	id: number;
	icon: string;
	/** Price in diamonds. */
	cost: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TShopDiamond extends TableBase<TShopDiamondRow>("TShopDiamond") {}

/** Chests in the shop. The game uses only row 4: its `box_num` is the number of ad chests. */
export interface TShopConfigRow {
	id: number;
	rank: number;
	box_type: number;
	box_num: number;
}

@TableTool.RegirsterTable
export class TShopConfig extends TableBase<TShopConfigRow>("TShopConfig") {}
