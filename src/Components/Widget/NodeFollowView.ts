import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";

/** Places its node above the centre of the screen. The taller the screen, the closer the node is to the centre. */
export class NodeFollowView extends Component {
	@stored maxViewHeight = 1560;
	@stored followOffset = 0;
	/** False if the node is placed below the centre instead, at the same distance. */
	@stored isUp = true;

	override onLoad(): void {
		const viewHeight = Math.max(engine.scene.canvas.height, DESIGN_SIZE.height);
		const limit = (this.maxViewHeight - DESIGN_SIZE.height) / 2;
		const offset = Math.min(limit, Math.max(-limit, this.followOffset));
		const height = (this.maxViewHeight - viewHeight) / 2 + offset;
		this.node.setPosition(0, this.isUp ? height : -height);
	}
}
