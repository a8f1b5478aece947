/*
 * Makes an item picture for each notice id in the path table, so every id there needs a drawing in
 * NOTICES.
 */
import type { Art, Picture } from "../Kit";
import { NOTICES } from "./Objects/notices";
import { PICTURES } from "./Paths";
import { itemDrawing, itemPicture } from "./Thing";

export default {
	group: "Items",
	pictures: Object.fromEntries(
		PICTURES.notice.ids.map((id): [string, Picture] => [
			PICTURES.notice.path(id),
			itemPicture(itemDrawing(NOTICES[id])),
		]),
	),
} satisfies Art;
