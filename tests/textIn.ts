import type { Node } from "@/Engine/Scene/Node";

/** What a label shows, at this path below the node. It needn't know the class of labels, of which each town has its own. */
export function textIn(node: Node, path: string): string | undefined {
	const label = node.find(path)?.components.find((component) => "text" in component);
	return (label as { text: string } | undefined)?.text;
}
