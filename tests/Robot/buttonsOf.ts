import { Button } from "@/Components/Button/Button";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { boxInWorld } from "@/Engine/Scene/Space";
import { TRANSPARENT_NODES } from "./Finger";

/**
 * Returns the names and nodes of all active buttons. Skips buttons behind a window that covers the screen. A button has
 * the same name in all rows of a list.
 */
export function buttonsOf(): [name: string, node: Node][] {
	const { canvas } = engine.scene;
	const screen = boxInWorld(canvas);
	let found: [string, Node][] = [];
	visit(canvas, "");
	return found;

	/** Searches the node and its children for buttons, from the back to the front. */
	function visit(node: Node, path: string): void {
		if (!node.isLive) return;

		if (node.blockers > 0 && isAsLarge(node)) found = [];
		if (isButton(node)) found.push([path, node]);
		for (const child of node.childrenByOrder) visit(child, `${path}/${child.name.replace(/_?\d*$/, "")}`);
	}

	function isAsLarge(node: Node): boolean {
		const { width, height } = boxInWorld(node);
		return width >= screen.width && height >= screen.height;
	}
}

function isButton(node: Node): boolean {
	if (node.getComponent(ScrollArea) || TRANSPARENT_NODES.includes(node.name)) return false;

	const isPressable = node.getComponent(Button)?.Interactable ?? true;
	return isPressable && (node.hasListener("touch-end") || node.hasListener("touch-start"));
}
