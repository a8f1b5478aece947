import { type Art, inFolder } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import * as locked from "./Locked";
import { tavern } from "./Shops";

/** What a new town shows: buildings that are still closed, in the states of the building table, and the first to be built. */
export default {
	group: "Sites",
	isNeverEnlarged: true,
	pictures: inFolder("Images/Map", [
		...Object.entries(locked).map(([state, draw]) => [`Locked/${state}`, buildingPicture(draw)] as const),
		["Build/tavern", buildingPicture(tavern)],
	]),
} satisfies Art;
