/*
 * Lists the goods with a function that draws each one, built by `itemIcon`, `itemGlyph` or
 * `itemDrawing`. Position is the only key: an entry holds no id, and the wish pictures read
 * `GOODS[wish - 1]`. The battle axe, at index 10, is therefore item 111 and wish 11. Inserting,
 * removing or moving an entry shifts the pictures of those after it, so keep eight stores of four
 * goods in this order.
 */
import { flatbread, ginsengSoup } from "./Objects/food";
import { furnace, needles, pills, vial } from "./Objects/medicine";
import { bambooSlips, battleAxe, hay, jadePendant, paperUmbrella, warBoots } from "./Objects/wares";
import { itemDrawing, itemGlyph, itemIcon, type Thing } from "./Thing";

/**
 * One entry of the list. It carries no id, store or quality, since the position gives the item id.
 */
interface Good {
	name: string;
	/**
	 * Draws the item around 0,0 at item size, outline included. It is a function, so building the
	 * list draws nothing yet, and the wish pictures can call it and shrink the result.
	 */
	draw: Thing;
}

/** Goods of the stores, in the order of their item ids. The first id is 101. Each store sells four kinds of goods. */
export const GOODS: readonly Good[] = [
	// tavern
	{ name: "米酒", draw: itemIcon("sake") },
	{ name: "麦酒", draw: itemIcon("beer-mug") },
	{ name: "烤肉", draw: itemIcon("meat-on-bone") },
	{ name: "热汤", draw: itemIcon("pot-of-food") },
	// alchemy room
	{ name: "止血丹", draw: itemDrawing(pills) },
	{ name: "灵液", draw: itemDrawing(vial) },
	{ name: "清心茶", draw: itemIcon("teacup-without-handle") },
	{ name: "炼丹炉", draw: itemDrawing(furnace) },
	// smithy
	{ name: "匕首", draw: itemIcon("dagger") },
	{ name: "双剑", draw: itemIcon("crossed-swords") },
	{ name: "战斧", draw: itemDrawing(battleAxe) },
	{ name: "长戟", draw: itemGlyph("halberd", "#8fb2e8") },
	// general store
	{ name: "面饼", draw: itemDrawing(flatbread) },
	{ name: "油纸伞", draw: itemDrawing(paperUmbrella) },
	{ name: "灯笼", draw: itemIcon("red-paper-lantern") },
	{ name: "麻线", draw: itemIcon("yarn") },
	// stable
	{ name: "草料", draw: itemDrawing(hay) },
	{ name: "胡萝卜", draw: itemIcon("carrot") },
	{ name: "马鞍", draw: itemGlyph("saddle", "#c9773c") },
	{ name: "马蹄铁", draw: itemGlyph("horseshoe", "#9fb0cc") },
	// clinic
	{ name: "草药", draw: itemIcon("herb") },
	{ name: "银针", draw: itemDrawing(needles) },
	{ name: "药膏", draw: itemIcon("honey-pot") },
	{ name: "人参汤", draw: itemDrawing(ginsengSoup) },
	// armour shop
	{ name: "盾牌", draw: itemIcon("shield") },
	{ name: "铁甲", draw: itemGlyph("breastplate", "#8fa6d8") },
	{ name: "头盔", draw: itemGlyph("helmet", "#e07a4a") },
	{ name: "战靴", draw: itemDrawing(warBoots) },
	// antique shop
	{ name: "古瓶", draw: itemIcon("amphora") },
	{ name: "竹简", draw: itemDrawing(bambooSlips) },
	{ name: "折扇", draw: itemIcon("folding-hand-fan") },
	{ name: "玉佩", draw: itemDrawing(jadePendant) },
];
