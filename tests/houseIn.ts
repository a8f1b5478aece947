import type { Town } from "./Town";

/** A store or a cave as it lives, and the model through which it changes. */
export function houseIn({ stores, caves, buildSkills }: Town, id: number) {
	if (buildSkills.GetIsStore(id)) return { model: stores, house: stores.GetStore(id) };
	return { model: caves, house: caves.GetCave(id) };
}
