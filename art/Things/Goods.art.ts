import type { Art, Picture } from "../Kit";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { SPOILS } from "./spoils";
import { itemPicture } from "./Thing";

const goods = GOODS.map(({ draw }, index): [string, Picture] => [PICTURES.item.path(101 + index), itemPicture(draw)]);
const spoils = SPOILS.map((draw, index): [string, Picture] => [PICTURES.item.path(1001 + index), itemPicture(draw)]);

/**
 * Pictures of goods and spoils. The game loads them together as one atlas, because texts can contain them. Worker cards
 * and fragments have other groups, which keeps this atlas small.
 */
export default {
	group: "Items",
	isAlsoShownSmall: true,
	pictures: Object.fromEntries([...goods, ...spoils]),
	atlasFolders: ["Images/CommonIcon/Item"],
} satisfies Art;
