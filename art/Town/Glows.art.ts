import { type Art, inFolder } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import { goldenLight } from "./goldenLight";
import * as shops from "./Shops";
import * as sights from "./Sights";

/** Pixels per design unit. A low number is enough, because the pictures are blurred. */
const DENSITY = 0.5;

/** Pictures of the golden light around buildings that have a red point. */
export default {
	group: "Glows",
	pictures: inFolder(
		"Images/Map/Glow",
		Object.entries({ ...shops, ...sights }).map(([name, draw]) => [
			name,
			{ ...buildingPicture(() => goldenLight(draw())), density: DENSITY },
		]),
	),
} satisfies Art;
