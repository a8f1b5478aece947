import type { Node } from "@/Engine/Scene/Node";

/**
 * Returns the text of the label at this path below the node. Does not use the class `Label`, because each town has
 * loaded its own copy of this class.
 */
export function textIn(node: Node, path: string): string | undefined {
	const label = node.find(path)?.components.find((component) => "text" in component);
	return (label as { text: string } | undefined)?.text;
}
