import { type Art, inFolder } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import * as locked from "./Locked";
import { tavern } from "./Shops";

/** Pictures of the locked buildings, and of the tavern, which a new player opens first. */
export default {
	group: "Sites",
	isNeverEnlarged: true,
	pictures: inFolder("Images/Map", [
		...Object.entries(locked).map(([state, draw]) => [`Locked/${state}`, buildingPicture(draw)] as const),
		["Build/tavern", buildingPicture(tavern)],
	]),
} satisfies Art;
