import { type Art, inFolder } from "../Kit";
import { buildingPicture } from "./buildingPicture";
import { glow } from "./Glow";
import * as shops from "./Shops";
import * as sights from "./Sights";

/** Nothing in them is sharp. */
const DENSITY = 0.5;

/** What shines behind a building that has news. */
export default {
	group: "Glows",
	pictures: inFolder(
		"Images/Map/Glow",
		Object.entries({ ...shops, ...sights }).map(([name, draw]) => [
			name,
			{ ...buildingPicture(() => glow(draw())), density: DENSITY },
		]),
	),
} satisfies Art;
