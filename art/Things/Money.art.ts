import { type Art, inFolder, QUALITY } from "../Kit";
import { jadeToken, powerToken } from "./Objects/tokens";
import { itemDrawing, itemIcon, itemPicture } from "./Thing";

/**
 * Pictures of diamonds, gold, power and jade tokens. They are in the group "UI", because the first windows show them.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/CommonIcon/Item", {
		item_icon_1: itemPicture(itemIcon("gem-stone")),
		item_icon_2: itemPicture(itemIcon("coin")),
		item_icon_3: itemPicture(itemDrawing(powerToken)),
		...Object.fromEntries(
			[1, 2, 3, 4].map((quality) => [
				`item_icon_${20 + quality}`,
				itemPicture(itemDrawing(() => jadeToken(QUALITY[quality]))),
			]),
		),
	}),
} satisfies Art;
