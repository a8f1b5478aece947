import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";

/** Places its node above or below the screen's centre. The distance depends on the screen's height. */
export class NodeFollowView extends Component {
	@stored maxViewHeight = 1560;
	@stored followOffset = 0;
	/** If false, the node's position is mirrored at the centre of the screen. */
	@stored isUp = true;

	override onLoad(): void {
		const viewHeight = Math.max(engine.scene.canvas.height, DESIGN_SIZE.height);
		const limit = (this.maxViewHeight - DESIGN_SIZE.height) / 2;
		const offset = Math.min(limit, Math.max(-limit, this.followOffset));
		const height = (this.maxViewHeight - viewHeight) / 2 + offset;
		this.node.setPosition(0, this.isUp ? height : -height);
	}
}
