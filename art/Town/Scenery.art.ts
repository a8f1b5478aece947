import type { Art, Picture } from "../Kit";
import { FOOT_MARGIN, PROP_SIZES, type PropName } from "../Map/PropSizes";
import * as scenery from "./Scenery";

const DRAWINGS: Record<PropName, () => string> = scenery;

/**
 * Pictures of the scenery on the map: trees, lanterns, the gate, the arena and more. 0,0 is the point where the thing
 * stands.
 */
export default {
	group: "Scenery",
	isNeverEnlarged: true,
	pictures: Object.fromEntries(
		(Object.keys(PROP_SIZES) as PropName[]).map((name) => [`Images/Map/Scenery/${name}`, standingPicture(name)]),
	),
} satisfies Art;

function standingPicture(name: PropName): Picture {
	const [width, height] = PROP_SIZES[name];
	return { size: [width, height], origin: [width / 2, height - FOOT_MARGIN], draw: DRAWINGS[name] };
}
