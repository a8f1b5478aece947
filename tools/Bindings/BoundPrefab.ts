/** Prefab with the fields of its view binding. */
export interface BoundPrefab {
	/** Bundle and path: "resources/Windows/WinShop". */
	name: string;
	/** Fields in the order of the node tree. `type` is the name of a class. */
	fields: { field: string; type: string }[];
}
