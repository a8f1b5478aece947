import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Amount } from "./kinds";

export interface TShopRechargeRow {
	id: number;
	icon: string;
	/** The price in yuan. */
	rmb: number;
	/** Diamonds. */
	reward_num: number;
	/** More diamonds with the first purchase. */
	first_other_reward: number;
	/** More diamonds with every later one. */
	other_reward: number;
}

@TableTool.RegirsterTable
export class TShopRecharge extends TableBase<TShopRechargeRow>("TShopRecharge") {}

/** What a free or an ad chest may hold. */
interface ChestRow {
	id: number;
	icon: string;
	/** The lowest player level that may draw it. */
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
	/** Diamonds. */
	cost: number;
	reward: Amount[];
}

@TableTool.RegirsterTable
export class TShopDiamond extends TableBase<TShopDiamondRow>("TShopDiamond") {}

/** Row 4 tells how many places for ad chests the shop has. */
export interface TShopConfigRow {
	id: number;
	rank: number;
	box_type: number;
	box_num: number;
}

@TableTool.RegirsterTable
export class TShopConfig extends TableBase<TShopConfigRow>("TShopConfig") {}
