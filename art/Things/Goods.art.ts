import type { Art, Picture } from "../Kit";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { SPOILS } from "./spoils";
import { pictureOf } from "./Thing";

const goods = GOODS.map(({ draw }, index): [string, Picture] => [PICTURES.item.path(101 + index), pictureOf(draw)]);
const spoils = SPOILS.map((draw, index): [string, Picture] => [PICTURES.item.path(1001 + index), pictureOf(draw)]);

/** Texts show items by their file names, out of the atlas. Workers' cards and fragments are too many to be there from the start. */
export default {
	group: "Items",
	isShrunk: true,
	pictures: Object.fromEntries([...goods, ...spoils]),
	atlasFolders: ["Images/CommonIcon/Item"],
} satisfies Art;
