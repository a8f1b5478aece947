import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { worldScale } from "@/Engine/Scene/Space";
import { GameMgr } from "./GameMgr";

/** Layer of the map in which a part of a building is drawn. */
export enum EnumBuildingPartialNode {
	/** No layer of the map. `Show` moves the part into `FollowNode`. */
	eNone = 0,
	eBuildingBottomEffectNode = 1,
	eBuildingMaskNode = 2,
	eBuildingTopEffectNode = 3,
	eBuildingNameNode = 4,
}

/**
 * Time without calls of `FollowScale` after which the next call calculates `mFollowScaleRadio` again, in milliseconds.
 */
const REST_MS = 500;

/** Part of a building that is drawn in another layer of the map. Scales together with the building. */
export class BuildingPartial extends Component {
	@stored IsFollowScale = true;
	@stored MountNode = EnumBuildingPartialNode.eNone;
	@stored FollowNode: Node | null = null;

	private mOriginScale: Point = { x: 1, y: 1 };
	private mRunningScale: Point = { x: 1, y: 1 };
	/** Scale of this part divided by the scale of the followed node. Null before the first scaling and after a pause. */
	private mFollowScaleRadio: Point | null = null;
	private mResetFollowScaleRadioFlag = 0;

	override onLoad(): void {
		if (this.FollowNode) this.mOriginScale = { x: this.node.scaleX, y: this.node.scaleY };
	}

	override onDestroy(): void {
		engine.timers.clear(this.mResetFollowScaleRadioFlag);
	}

	/** Moves this part into its layer, to the position `pos`. Also adapts the part's scale to the scale of the layer. */
	Show(pos: Point): void {
		const { node, mOriginScale } = this;
		const target = this.mountNode();
		if (!target) return;

		const before = node.parent ? worldScale(node.parent) : { x: 1, y: 1 };
		const after = worldScale(target);
		this.mRunningScale = { x: (mOriginScale.x * before.x) / after.x, y: (mOriginScale.y * before.y) / after.y };
		node.setParent(target);
		node.setPosition(pos.x, pos.y);
		node.setScale(this.mRunningScale.x, this.mRunningScale.y);
	}

	/**
	 * Scales this part together with `node`. The first call after a pause (`REST_MS`) restores the part's normal size.
	 */
	FollowScale(node: Node | null = this.FollowNode): void {
		if (!this.IsFollowScale || !node) return;

		engine.timers.clear(this.mResetFollowScaleRadioFlag);
		this.mResetFollowScaleRadioFlag = engine.timers.setTimeout(() => {
			this.mFollowScaleRadio = null;
		}, REST_MS);
		const { x, y } = this.mRunningScale;
		this.mFollowScaleRadio ??= { x: x / node.scaleX, y: y / node.scaleY };
		this.node.setScale(node.scaleX * this.mFollowScaleRadio.x, node.scaleY * this.mFollowScaleRadio.y);
	}

	private mountNode(): Node | null {
		const { Instance } = GameMgr;
		switch (this.MountNode) {
			case EnumBuildingPartialNode.eBuildingBottomEffectNode:
				return Instance.BuildingBottomEffectNode;
			case EnumBuildingPartialNode.eBuildingMaskNode:
				return Instance.BuildingMaskNode;
			case EnumBuildingPartialNode.eBuildingTopEffectNode:
				return Instance.BuildingTopEffectNode;
			case EnumBuildingPartialNode.eBuildingNameNode:
				return Instance.BuildingNameNode;
			default:
				return this.FollowNode;
		}
	}
}
