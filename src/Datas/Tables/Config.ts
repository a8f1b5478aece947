/*
 * Defines the settings table and gives each setting key a precise value type. A row holds its
 * value as a broad union, which `ConfigValue` narrows by key through `OtherValues`. These types
 * exist only at compile time, so loaded data is not checked against them.
 */
import { EnumConfig } from "../Enums/EnumConfig";
import { TableBase } from "../TableBase";
import { TableTool } from "../TableTool";
import type { Bounds, Pos } from "./kinds";

export interface TConfigRow {
	id: EnumConfig;
	/** Name of the `EnumConfig` member. */
	key: string;
	des: string;
	args: number | string | number[] | number[][] | string[];
}

@TableTool.RegirsterTable
export class TConfig extends TableBase<TConfigRow>("TConfig") {}

/** Types of the settings whose value is not a single number. */
interface OtherValues {
	/**
	 * A key without an entry in this interface resolves to `number`, so a setting that holds a
	 * list or text must be listed here.
	 */
	[EnumConfig.offline_time_add_for_city_level]: number[];
	[EnumConfig.item_max_num_for_level]: number[];
	[EnumConfig.hero_wait_in_building_emoji]: string;
	[EnumConfig.trader_path]: Pos[];
	[EnumConfig.emoji_hide_time]: Bounds;
	[EnumConfig.emoji_happy]: string;
	[EnumConfig.ad_coin_coe_for_level]: number[];
	[EnumConfig.ad_tips_1]: string;
	[EnumConfig.ad_tips_2]: string;
	[EnumConfig.ad_tips_3]: string;
	[EnumConfig.sponsor_appearance_location]: Pos[];
	[EnumConfig.sponsor_tips]: string[];
	[EnumConfig.sponsor_reward]: number[];
	[EnumConfig.ad_coin_num]: number[];
	[EnumConfig.ad_reward_debirs_num]: [tokenId: number, count: number][];
	[EnumConfig.shop_item_hint]: [goods: number, slots: number];
}

/** Type of the value of one setting. */
export type ConfigValue<Key extends EnumConfig> = Key extends keyof OtherValues ? OtherValues[Key] : number;
