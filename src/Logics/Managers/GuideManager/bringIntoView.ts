import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";

/** Scrolls the scroll areas around a node so that the node is visible. */
export function bringIntoView(node: Node): void {
	for (let outer = node.parent; outer; outer = outer.parent) {
		const area = outer.getComponent(ScrollArea);
		if (area?.content && node.isWithin(area.content)) scrollTo(area, node);
	}
}

function scrollTo(area: ScrollArea, node: Node): void {
	const view = boxInWorld(area.view ?? area.node);
	const box = boxInWorld(node);
	const right = pastEdges(box.x, box.width, view.x, view.width);
	const up = pastEdges(box.y, box.height, view.y, view.height);
	if (right === 0 && up === 0) return;

	const { x, y } = area.offset;
	area.scrollToOffset(right - x, y - up);
}

/**
 * Returns how far a range is outside an outer range: negative before the start, positive after the end, and 0 inside.
 */
function pastEdges(start: number, length: number, outerStart: number, outerLength: number): number {
	if (start < outerStart) return start - outerStart;
	return Math.max(0, start + length - outerStart - outerLength);
}
