import type { Art, Picture } from "../Kit";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { SPOILS } from "./spoils";
import { pictureOf } from "./Thing";

const goods = GOODS.map(({ draw }, index): [string, Picture] => [PICTURES.item.path(101 + index), pictureOf(draw)]);
const spoils = SPOILS.map((draw, index): [string, Picture] => [PICTURES.item.path(1001 + index), pictureOf(draw)]);

/**
 * Pictures of goods and spoils. Texts can contain these pictures, so the game loads them as one atlas at the start.
 * Worker cards and fragments are in other groups, because they would make this atlas too large.
 */
export default {
	group: "Items",
	isShrunk: true,
	pictures: Object.fromEntries([...goods, ...spoils]),
	atlasFolders: ["Images/CommonIcon/Item"],
} satisfies Art;
