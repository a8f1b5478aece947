import { Node } from "../Scene/Node";

/** Creates an empty node with this size, for tests. */
export function box(name: string, parent: Node, width: number, height: number): Node {
	const node = new Node(name);
	node.setSize(width, height);
	node.setParent(parent);
	return node;
}
