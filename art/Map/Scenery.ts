import { CHOSEN_PROPS } from "./ChosenProps";
import { randomPlants } from "./Plants";
import { FOOT_MARGIN } from "./PropSizes";

/**
 * Returns the pictures and positions of all scenery: plants, animals, lanterns, the gate, the arena and more. `x` and
 * `y` are the middle of the picture's lower edge.
 * The arena is painted on the ground, below the people. All other scenery is sorted together with the people by
 * `order`, so that people can walk behind it.
 */
export function scenery() {
	return [...CHOSEN_PROPS, ...randomPlants()].map(({ name, foot: [x, y], mirrored = false }) => ({
		picture: `Images/Map/Scenery/${name}`,
		x,
		y: y - FOOT_MARGIN,
		order: -y,
		mirrored,
		onGround: name === "arena",
	}));
}
