/*
 * Maps the bundle paths of the recharge offers and activities to their pictures. The ids come from
 * `PICTURES`, and each `draw` runs when the picture is requested.
 */
import type { Art, Picture } from "../Kit";
import { ACTIVITIES, diamonds } from "./Objects/bargains";
import { PICTURES } from "./Paths";
import { itemDrawing, itemPicture } from "./Thing";

const recharges = PICTURES.recharge.ids.map((id): [string, Picture] => [
	PICTURES.recharge.path(id),
	{ size: [120, 110], origin: [60, 55], draw: () => diamonds(id) },
]);
/**
 * Activity ids start at 1, so id 7 takes `ACTIVITIES[6]`. The order of that list decides which
 * icon each path gets.
 */
const activities = PICTURES.activity.ids.map((id): [string, Picture] => [
	PICTURES.activity.path(id),
	itemPicture(itemDrawing(ACTIVITIES[id - 1])),
]);

/** Pictures for the diamond offers in `TShopRecharge`, and icons of the activities. */
export default { group: "Offers", pictures: Object.fromEntries([...recharges, ...activities]) } satisfies Art;
