import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";

/** A prefab's tree as plain data, from which nodes are built as often as one likes. */
export interface NodePlan {
	name: string;
	/** Gives the view binding a field for this node and one for each of its components. */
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
	/** Further fields, by name. They fill up while the prefab's other tags are read. */
	parts?: Readonly<Record<string, Reference>>;
	ref?: Reference;
}

/** Stands for a node or component of the same prefab until the tree is built. */
export class Reference {
	constructor(readonly kind: string) {}
}

/** Stands for an asset, which is loaded together with the prefab. */
export class AssetReference {
	constructor(
		readonly type: abstract new (...args: never[]) => Asset,
		readonly path: string,
		/** None means the prefab's own bundle. */
		readonly bundle?: string,
	) {}
}
