import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal } from "@/Engine/Scene/Space";
import { type Tween, tween } from "@/Engine/Tween/Tween";

const SECONDS = 0.1;

/** Small panel in front of all windows, such as the description of an item. */
export abstract class ABS_Floating<Param = unknown> extends Component {
	private mTween: Tween<Node> | null = null;

	/** Fills the panel before its opening animation begins. */
	abstract OnShowBeforeAction(param: Param): void;
	OnShowAfterAction(): void {}
	OnHideBeforeAction(): void {}
	OnHideAfterAction(): void {}

	async Show(parent: Node, worldPosition: Point, param: Param): Promise<void> {
		const { node } = this;
		const { x, y } = toLocal(parent, worldPosition);
		node.setPosition(x, y);
		node.setScale(0);
		node.setParent(parent);
		node.active = true;
		this.OnShowBeforeAction(param);
		if (await this.scaleTo(1)) this.OnShowAfterAction();
	}

	/** Hides the panel after a short wait, so that a button of the panel can first react to the tap. */
	async Hide(): Promise<void> {
		if (!this.node.isLive) return;

		await engine.waits.wait(SECONDS);
		this.OnHideBeforeAction();
		await this.scaleTo(0);
		this.OnHideAfterAction();
		this.node.active = false;
	}

	override onDisable(): void {
		this.mTween?.stop();
	}

	private scaleTo(scale: number): Promise<boolean> {
		this.mTween?.stop();
		this.mTween = tween<Node>(this.node).to(SECONDS, { scale });
		return this.mTween.start();
	}
}
