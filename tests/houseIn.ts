import type { Town } from "./Town";

/** Returns the live store or cave, and the model that changes it. */
export function houseIn({ stores, caves, buildSkills }: Town, id: number) {
	if (buildSkills.GetIsStore(id)) return { model: stores, house: stores.GetStore(id) };
	return { model: caves, house: caves.GetCave(id) };
}
