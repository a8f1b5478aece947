import { type Art, inFolder, QUALITY } from "../Kit";
import { jadeToken, summons } from "./Objects/tokens";
import { drawn, fromSet, pictureOf } from "./Thing";

/** The items that the bars round the town show: they come with those, long before all others. */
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
