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
		// For the window `WinBuildUnlock`. The map shows a larger arena, which is part of the scenery.
		["arena", buildingPicture(() => place(arena(), { scale: 0.55 }))],
	]),
} satisfies Art;
