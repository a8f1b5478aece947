import { CHOSEN_PROPS } from "./ChosenProps";
import { randomPlants } from "./Plants";
import { FOOT_MARGIN } from "./PropSizes";

/**
 * Returns the pictures and map positions of all scenery, such as plants and lanterns. `x` and `y` are the middle of the
 * picture's lower edge. Scenery with `onGround` is drawn below all people. Other scenery is sorted with the people by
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
