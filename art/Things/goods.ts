import { flatbread, ginsengSoup } from "./Objects/food";
import { furnace, needles, pills, vial } from "./Objects/medicine";
import { bambooSlips, battleAxe, hay, jadePendant, paperUmbrella, warBoots } from "./Objects/wares";
import { drawn, fromSet, shaped, type Thing } from "./Thing";

interface Good {
	name: string;
	draw: Thing;
}

/** Goods of the stores, in the order of their item ids. The first id is 101. Each store sells four kinds of goods. */
export const GOODS: readonly Good[] = [
	// tavern
	{ name: "米酒", draw: fromSet("sake") },
	{ name: "麦酒", draw: fromSet("beer-mug") },
	{ name: "烤肉", draw: fromSet("meat-on-bone") },
	{ name: "热汤", draw: fromSet("pot-of-food") },
	// alchemy room
	{ name: "止血丹", draw: drawn(pills) },
	{ name: "灵液", draw: drawn(vial) },
	{ name: "清心茶", draw: fromSet("teacup-without-handle") },
	{ name: "炼丹炉", draw: drawn(furnace) },
	// smithy
	{ name: "匕首", draw: fromSet("dagger") },
	{ name: "双剑", draw: fromSet("crossed-swords") },
	{ name: "战斧", draw: drawn(battleAxe) },
	{ name: "长戟", draw: shaped("halberd", "#8fb2e8") },
	// general store
	{ name: "面饼", draw: drawn(flatbread) },
	{ name: "油纸伞", draw: drawn(paperUmbrella) },
	{ name: "灯笼", draw: fromSet("red-paper-lantern") },
	{ name: "麻线", draw: fromSet("yarn") },
	// stable
	{ name: "草料", draw: drawn(hay) },
	{ name: "胡萝卜", draw: fromSet("carrot") },
	{ name: "马鞍", draw: shaped("saddle", "#c9773c") },
	{ name: "马蹄铁", draw: shaped("horseshoe", "#9fb0cc") },
	// clinic
	{ name: "草药", draw: fromSet("herb") },
	{ name: "银针", draw: drawn(needles) },
	{ name: "药膏", draw: fromSet("honey-pot") },
	{ name: "人参汤", draw: drawn(ginsengSoup) },
	// armour shop
	{ name: "盾牌", draw: fromSet("shield") },
	{ name: "铁甲", draw: shaped("breastplate", "#8fa6d8") },
	{ name: "头盔", draw: shaped("helmet", "#e07a4a") },
	{ name: "战靴", draw: drawn(warBoots) },
	// antique shop
	{ name: "古瓶", draw: fromSet("amphora") },
	{ name: "竹简", draw: drawn(bambooSlips) },
	{ name: "折扇", draw: fromSet("folding-hand-fan") },
	{ name: "玉佩", draw: drawn(jadePendant) },
];
