/*
 * Throws a reward icon to a random side in two jumps, fades it out and returns its node to the
 * pool. `Show` does not wait for this: it ends as soon as `play` has started.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { TItem } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Util_Random } from "@/Utils/Util_Random";
import { allotEffect } from "./allotEffect";

/** Icon of a reward that jumps out of a defeated monster and then fades. */
export class MonsterReward extends Component {
	@stored Icon!: Sprite;

	/** Corner of the area where the icon's first jump ends. `mRangePos2` is the opposite corner. */
	private readonly mRangePos1: Point = { x: -80, y: 30 };
	private readonly mRangePos2: Point = { x: 80, y: 60 };

	static async Show(itemId: number, pos: Point, parent: Node): Promise<void> {
		const effect = await allotEffect(MonsterReward, "Games/Effect/MonsterReward", { pos, parent });
		effect?.play(itemId);
	}

	private async play(itemId: number): Promise<void> {
		const { node } = this;
		CommonHelper.SetSpriteFrame(this.Icon, TItem.getConfig(itemId)?.icon ?? "");
		// Example: (50, 40) gives a first jump by (50, 40) with height 32, then a second one by 10
		// to the side with height 8.
		const { x, y } = Util_Random.RangeRectVector2(this.mRangePos1, this.mRangePos2);
		// A reused node still has opacity 0 from its last fade.
		node.opacity = 255;
		node.setScale(1);
		await tween(node)
			.jump(0.3, { dx: x, dy: y, height: 0.8 * y, jumps: 1 })
			.jump(0.15, { dx: 0.2 * x, height: 0.2 * y, jumps: 1 })
			.to(0.5, { opacity: 0 })
			.start();
		BFW.NodePoolMgr.Recycle(node);
	}
}
