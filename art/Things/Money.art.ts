import { type Art, inFolder, QUALITY } from "../Kit";
import { jadeToken, summons } from "./Objects/tokens";
import { drawn, fromSet, pictureOf } from "./Thing";

/**
 * Pictures of the items that the bars around the town show. They belong to the group "UI", because they must load
 * together with the bars, long before the other items.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/CommonIcon/Item", {
		item_icon_1: pictureOf(fromSet("gem-stone")),
		item_icon_2: pictureOf(fromSet("coin")),
		item_icon_3: pictureOf(drawn(summons)),
		...Object.fromEntries(
			[1, 2, 3, 4].map((quality) => [`item_icon_${20 + quality}`, pictureOf(drawn(() => jadeToken(QUALITY[quality])))]),
		),
	}),
} satisfies Art;
