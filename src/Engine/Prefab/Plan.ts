import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";

/**
 * Plain data of a node in a prefab, with its components and children. Any number of nodes can be built from this data.
 */
export interface NodePlan {
	name: string;
	/** True if the view binding has fields for this node and its components. */
	bind: boolean;
	/** Values for the node's own fields. */
	fields: Partial<Node>;
	components: ComponentPlan[];
	children: NodePlan[];
	ref?: Reference;
}

export interface ComponentPlan {
	type: new () => Component;
	fields: Record<string, unknown>;
	/**
	 * References from `partsOf`, by field name. An entry is added when a tag first uses the reference, for example as
	 * `ref={row.price}`.
	 */
	parts?: Readonly<Record<string, Reference>>;
	ref?: Reference;
}

/** Placeholder for a node or component of the same prefab. `build` replaces it with the real object. */
export class Reference {
	constructor(readonly kind: string) {}
}

/** Placeholder for an asset that is loaded together with the prefab. */
export class AssetReference {
	constructor(
		readonly type: abstract new (...args: never[]) => Asset,
		readonly path: string,
		/** Name of the bundle that contains the asset. Undefined means the bundle of the prefab. */
		readonly bundle?: string,
	) {}
}
