/** A prefab with what its view binding holds. */
export interface BoundPrefab {
	/** Bundle and path: "resources/Windows/WinShop". */
	name: string;
	/** In the order of the tree; the type is a class's name. */
	fields: { field: string; type: string }[];
}
