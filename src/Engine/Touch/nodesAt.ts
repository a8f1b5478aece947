import type { Point } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { isOverNode } from "../Scene/Space";

/**
 * Returns the active nodes at this point for which `isWanted` returns true, the topmost node first. The point is in
 * world coordinates.
 */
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
