import type { Town } from "./Town";

/** Returns the live store or cave, and the model that changes it. */
export function findStoreOrCave({ stores, caves, buildSkills }: Town, id: number) {
	if (buildSkills.GetIsStore(id)) return { model: stores, storeOrCave: stores.GetStore(id) };
	return { model: caves, storeOrCave: caves.GetCave(id) };
}
