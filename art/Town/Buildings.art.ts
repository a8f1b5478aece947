import { type Art, inFolder, place } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import { arena } from "./Scenery";
import * as shops from "./Shops";
import * as sights from "./Sights";

/** The tavern is the first to be built, so it comes with the building sites. */
const { tavern: _, ...others } = shops;

export default {
	group: "Buildings",
	isNeverEnlarged: true,
	pictures: inFolder("Images/Map/Build", [
		...Object.entries({ ...others, ...sights }).map(([name, draw]) => [name, buildingPicture(draw)] as const),
		// Stands in windows only: on the map the arena is part of the scenery, and larger.
		["arena", buildingPicture(() => place(arena(), { scale: 0.55 }))],
	]),
} satisfies Art;
