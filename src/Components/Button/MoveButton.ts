import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { localBox } from "@/Engine/Scene/Space";
import { Button } from "./Button";

/** Distance from which a touch counts as a drag and not as a click, in design units. */
const DRAG_DISTANCE = 5;

/** Button that the player can drag around. */
export class MoveButton extends Button {
	@stored mLimitMoveNode: Node | null = null;
	private mIsMove = false;

	/** Node whose area the button cannot leave. The canvas if no other node is set. */
	get ContentNode(): Node {
		return this.mLimitMoveNode ?? engine.scene.canvas;
	}

	set ContentNode(value: Node | null) {
		this.mLimitMoveNode = value;
	}

	override onEnable(): void {
		super.onEnable();
		this.on("touch-start", this.ClickDown, this);
		this.on("touch-move", this.ClickMove, this);
	}

	override onDisable(): void {
		this.off("touch-start", this.ClickDown, this);
		this.off("touch-move", this.ClickMove, this);
		super.onDisable();
	}

	override OldDispatchEvent(event: NodeEvent): void {
		if (event.kind === "touch-end" && this.mIsMove) return;
		super.OldDispatchEvent(event);
	}

	private ClickDown(): void {
		this.mIsMove = false;
	}

	private ClickMove({ delta, location, startLocation }: NodeEvent): void {
		const { node } = this;
		const x = node.x + delta.x;
		const y = node.y + delta.y;
		const own = localBox(node);
		const content = localBox(this.ContentNode);
		const isPastSide =
			(delta.x < 0 && x + own.x < content.x) || (delta.x > 0 && x + own.x + own.width > content.x + content.width);
		const isPastEnd =
			(delta.y < 0 && y + own.y < content.y) || (delta.y > 0 && y + own.y + own.height > content.y + content.height);
		if (isPastSide || isPastEnd) return;

		node.setPosition(x, y);
		const distance = Math.hypot(location.x - startLocation.x, location.y - startLocation.y);
		if (distance >= DRAG_DISTANCE) this.mIsMove = true;
	}
}
