/*
 * Fills a table of drawings by item id, first with fixed entries and then, in a loop, with lucky
 * bags and fragment packs in four qualities. The export turns the finished table into pictures
 * keyed by path, so entries must be added before it.
 */
import { type Art, type Picture, QUALITY } from "../Kit";
import { activityPoint, adCard, doubleGold, fragmentPack, luckyBag, PACK_SYMBOLS, star } from "./Objects/tokens";
import { PICTURES } from "./Paths";
import { itemDrawing, itemIcon, itemPicture, type Thing } from "./Thing";

/** Drawings by item id. */
const THINGS: Record<number, Thing> = {
	4: itemDrawing(adCard),
	5: itemDrawing(star),
	6: itemIcon("sports-medal"),
	7: itemDrawing(activityPoint),
	8: itemDrawing(() => doubleGold("10分")),
	9: itemDrawing(() => doubleGold("20分")),
	10: itemDrawing(() => doubleGold("30分")),
	11: itemDrawing(() => doubleGold("1小时")),
	12: itemDrawing(() => doubleGold("12小时")),
	99: itemIcon("hourglass-done"),
};

for (const quality of [1, 2, 3, 4]) {
	const colour = QUALITY[quality];
	THINGS[5000 + quality] = itemDrawing(() => luckyBag(colour));
	for (const [index, symbol] of PACK_SYMBOLS.entries()) {
		// Packs are numbered quality by quality, one id per symbol. With nine symbols, quality 1
		// takes 2001 to 2009, and quality 2 with index 0 gives 2010. Another symbol would shift
		// the ids of the higher qualities.
		const pack = 2001 + (quality - 1) * PACK_SYMBOLS.length + index;
		THINGS[pack] = itemDrawing(() => fragmentPack(colour, symbol()));
	}
}

export default {
	group: "Items",
	pictures: Object.fromEntries(
		Object.entries(THINGS).map(([id, thing]): [string, Picture] => [
			PICTURES.item.path(Number(id)),
			itemPicture(thing),
		]),
	),
} satisfies Art;
