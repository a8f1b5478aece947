import { CHOSEN_PROPS } from "./ChosenProps";
import { growPlants } from "./Plants";
import { FOOT_MARGIN } from "./PropSizes";

/**
 * Everything on the map besides its buildings, ready to be placed: each picture hangs by the middle of its lower edge.
 * The arena lies on the ground, under those who fight in it. The rest stands among the people and is sorted with them.
 */
export function scenery() {
	return [...CHOSEN_PROPS, ...growPlants()].map(({ name, foot: [x, y], mirrored = false }) => ({
		picture: `Images/Map/Scenery/${name}`,
		x,
		y: y - FOOT_MARGIN,
		order: -y,
		mirrored,
		onGround: name === "arena",
	}));
}
