import { CHOSEN_PROPS } from "./ChosenProps";
import { randomPlants } from "./Plants";
import { FOOT_MARGIN } from "./PropSizes";

/**
 * Returns the pictures and map positions of all scenery, such as plants. `x` and `y` are the middle of the picture's
 * lower edge. Scenery with `onGround` is always behind people. Other scenery can also be in front of them.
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
