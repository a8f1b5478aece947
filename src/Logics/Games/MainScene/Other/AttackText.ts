/*
 * Plays a damage number once: `Show` takes a node through `allotEffect`, `play` starts the
 * animation, and its end returns the node to the pool.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Animation } from "@/Engine/Animation/Animation";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { allotEffect } from "./allotEffect";

/** Number on the map that shows the damage of an attack. */
export class AttackText extends Component {
	@stored Text!: Label;
	@stored Animation!: Animation;

	static async Show(damage: number, pos: Point, parent: Node): Promise<void> {
		const effect = await allotEffect(AttackText, "Games/Effect/AttackText", { pos, parent });
		effect?.play(damage);
	}

	private play(damage: number): void {
		this.Text.text = `-${damage}`;
		// `once` drops the listener after its call. With a lasting listener, a reused node would
		// collect one more at each attack.
		this.Animation.node.once("clip-finished", this.end, this);
		this.Animation.play();
	}

	private end(): void {
		this.Animation.stop();
		BFW.NodePoolMgr.Recycle(this.node);
	}
}
