import type { Art, Picture } from "../Kit";
import { ACTIVITIES, diamonds } from "./Objects/bargains";
import { PICTURES } from "./Paths";
import { drawn, pictureOf } from "./Thing";

const recharges = PICTURES.recharge.ids.map((id): [string, Picture] => [
	PICTURES.recharge.path(id),
	{ size: [120, 110], origin: [60, 55], draw: () => diamonds(id) },
]);
const activities = PICTURES.activity.ids.map((id): [string, Picture] => [
	PICTURES.activity.path(id),
	pictureOf(drawn(ACTIVITIES[id - 1])),
]);

/** What the shop and the activity window offer. */
export default { group: "Offers", pictures: Object.fromEntries([...recharges, ...activities]) } satisfies Art;
