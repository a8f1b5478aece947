import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";

/** Position of an effect, and the layer in which the effect is drawn. */
export interface EffectPlace {
	pos: Point;
	parent: Node;
}

/**
 * Places an effect from the node pool in a layer. The caller must recycle the node when the effect is over. Returns
 * null if the prefab is missing.
 */
export async function allotEffect<Effect extends Component>(
	type: new () => Effect,
	prefab: string,
	{ pos, parent }: EffectPlace,
): Promise<Effect | null> {
	const node = await BFW.NodePoolMgr.Allot(prefab, true);
	if (!node) return null;

	node.setPosition(pos.x, pos.y);
	node.setParent(parent);
	return node.getComponent(type);
}
