/*
 * Turns what a window shows into sorted lines, so that tests can compare two states of it as plain
 * arrays. The order of the child nodes therefore does not matter.
 */
import { Button } from "@/Components/Button/Button";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { Sprite } from "@/Engine/Pictures/Sprite";
import type { Node } from "@/Engine/Scene/Node";
import { TextView } from "@/Engine/Text/TextView";
import { RoleBehavior } from "@/Logics/Games/MainScene/Role/Base/RoleBehavior";

/**
 * Returns the texts, pictures and buttons that are visible below a node, in alphabetical order. Does not include
 * figures, because they move.
 */
export function shownIn(root: Node): string[] {
	const lines: string[] = [];
	visit(root, "");
	return lines.sort();

	function visit(node: Node, path: string): void {
		// Skips the node with everything below it.
		if (!node.isLive || node.getComponent(SkeletonPlayer) || node.getComponent(RoleBehavior)) return;

		// Removes a number at the end, so "item_3" and "item_12" both become "item" and numbered
		// copies compare as equal.
		const name = `${path}/${node.name.replace(/_?\d+$/, "")}`;
		for (const part of node.components) {
			if (part instanceof TextView) lines.push(`${name} ${part.text} #${node.color.toString(16)}`);
			if (part instanceof Sprite) lines.push(`${name} ${part.picture?.path} ${part.material}`);
			if (part instanceof Button) lines.push(`${name} ${part.Interactable ? "button" : "disabled button"}`);
		}
		for (const child of node.children) visit(child, name);
	}
}
