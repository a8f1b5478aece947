import { type Art, inFolder } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import * as locked from "./Locked";
import { tavern } from "./Shops";

/**
 * Pictures that a new town shows: the locked buildings, and the tavern, which is the first building. The building table
 * refers to the locked buildings by the same names, such as "normal".
 */
export default {
	group: "Sites",
	isNeverEnlarged: true,
	pictures: inFolder("Images/Map", [
		...Object.entries(locked).map(([state, draw]) => [`Locked/${state}`, buildingPicture(draw)] as const),
		["Build/tavern", buildingPicture(tavern)],
	]),
} satisfies Art;
