import { type Art, type Picture, QUALITY } from "../Kit";
import { activityPoint, doubleGold, fragmentPack, luckyBag, PACK_SIGNS, star, ticket } from "./Objects/tokens";
import { PICTURES } from "./Paths";
import { drawn, fromSet, pictureOf, type Thing } from "./Thing";

/** Drawings by item id. */
const THINGS: Record<number, Thing> = {
	4: drawn(ticket),
	5: drawn(star),
	6: fromSet("sports-medal"),
	7: drawn(activityPoint),
	8: drawn(() => doubleGold("10分")),
	9: drawn(() => doubleGold("20分")),
	10: drawn(() => doubleGold("30分")),
	11: drawn(() => doubleGold("1小时")),
	12: drawn(() => doubleGold("12小时")),
	99: fromSet("hourglass-done"),
};

for (const quality of [1, 2, 3, 4]) {
	const colour = QUALITY[quality];
	THINGS[5000 + quality] = drawn(() => luckyBag(colour));
	for (const [index, sign] of PACK_SIGNS.entries()) {
		const pack = 2001 + (quality - 1) * PACK_SIGNS.length + index;
		THINGS[pack] = drawn(() => fragmentPack(colour, sign()));
	}
}

export default {
	group: "Items",
	pictures: Object.fromEntries(
		Object.entries(THINGS).map(([id, thing]): [string, Picture] => [PICTURES.item.path(Number(id)), pictureOf(thing)]),
	),
} satisfies Art;
