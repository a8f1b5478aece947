import { type Art, inFolder, place } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import { arena } from "./Scenery";
import * as shops from "./Shops";
import * as sights from "./Sights";

/**
 * All stores except the tavern. The tavern is the first building of a new town, so its picture must load earlier, with
 * the group "Sites".
 */
const { tavern: _, ...others } = shops;

export default {
	group: "Buildings",
	isNeverEnlarged: true,
	pictures: inFolder("Images/Map/Build", [
		...Object.entries({ ...others, ...sights }).map(([name, draw]) => [name, buildingPicture(draw)] as const),
		// The map doesn't show this picture. The arena on the map belongs to the scenery and is larger.
		["arena", buildingPicture(() => place(arena(), { scale: 0.55 }))],
	]),
} satisfies Art;
