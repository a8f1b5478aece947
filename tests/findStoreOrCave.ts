import type { Town } from "./Town";

/** Returns the store or cave with this id, and its model. */
export function findStoreOrCave({ stores, caves, buildSkills }: Town, id: number) {
	if (buildSkills.GetIsStore(id)) return { model: stores, storeOrCave: stores.GetStore(id) };
	return { model: caves, storeOrCave: caves.GetCave(id) };
}
