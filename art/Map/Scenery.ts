import { CHOSEN_PROPS } from "./ChosenProps";
import { randomPlants } from "./Plants";
import { FOOT_MARGIN } from "./PropSizes";

/**
 * Returns the position and picture of everything on the map that is not a building sign: plants, animals, lanterns, the
 * gate and the arena. `x` and `y` are the middle of the picture's lower edge.
 * The arena is painted on the ground, below the fighters. Everything else stands among the people and is sorted with
 * them by `order`.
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
