import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";

/** Where an effect appears: a place within a layer. */
export interface EffectPlace {
	pos: Point;
	parent: Node;
}

/** Takes an effect out of its pool. Whoever plays it gives it back when it is over. */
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
