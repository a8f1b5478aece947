/*
 * Restarts a particle effect on a pooled node and returns the node to the pool after the duration
 * of the particles.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Particles } from "@/Engine/Animation/Particles";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { Managers } from "@/Logics/Managers/Managers";
import { allotEffect } from "./allotEffect";

/** Coins that fly up from a hero who has sold spoils. */
export class GoldReward extends Component {
	@stored Particle_Gold!: Particles;

	static async Show(pos: Point, parent: Node): Promise<void> {
		const effect = await allotEffect(GoldReward, "Games/Effect/GoldReward", { pos, parent });
		effect?.play();
	}

	private play(): void {
		this.Particle_Gold.restart();
		Managers.TimerMgr.SetTimeOutInGame_s(() => {
			// Must come before the recycling. A tween that still runs would otherwise go on
			// changing the node after its reuse.
			engine.tweens.stopAllOf(this.node);
			BFW.NodePoolMgr.Recycle(this.node);
		}, this.Particle_Gold.duration);
	}
}
