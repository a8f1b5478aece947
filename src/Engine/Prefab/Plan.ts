import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";

/** Description of a node in a prefab. `build` creates real nodes from this description. */
export interface NodePlan {
	name: string;
	/** True if the prefab's view binding has fields for this node and its components. */
	bind: boolean;
	fields: Partial<Node>;
	components: ComponentPlan[];
	children: NodePlan[];
	ref?: Reference;
}

export interface ComponentPlan {
	type: new () => Component;
	fields: Record<string, unknown>;
	/** References from `partsOf`, by field name. */
	parts?: Readonly<Record<string, Reference>>;
	ref?: Reference;
}

/** Placeholder for a node or component of the prefab. `build` replaces the placeholder with the real object. */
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
