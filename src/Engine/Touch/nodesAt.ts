import type { Point } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { isOverNode } from "../Scene/Space";

/** The active nodes under a point of the world that are wanted, the topmost first. */
export function nodesAt(root: Node, point: Point, isWanted: (node: Node) => boolean): Node[] {
	const found: Node[] = [];
	visit(root);
	return found;

	function visit(node: Node): void {
		if (!node.isLive) return;

		if (!node.clipsTouches || isOverNode(node, point)) {
			for (const child of [...node.childrenByOrder].reverse()) visit(child);
		}
		if (isWanted(node) && node.hitTest(point)) found.push(node);
	}
}
