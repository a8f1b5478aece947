import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal } from "@/Engine/Scene/Space";
import { quadOut, type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

/** Animation of a new chest that flies to its seat. The node covers the whole window and blocks taps. */
export class ComGetBox extends Component {
	@stored nd_smoke!: Node;
	@stored nd_box!: Node;
	/** Point that the chest passes during the flight. */
	@stored nd_pos!: Node;
	private readonly mBoxScale = 0.6;
	private readonly mSmokeScale = 0.8;
	private mTween: Tween<Node> | null = null;

	/** Lets a chest fly between two points in world coordinates. Updates the window after the flight. */
	async StartAction(start: Point, end: Point, picture: string): Promise<void> {
		this.StopAction();
		const { node, nd_box, nd_smoke, nd_pos } = this;
		node.active = true;
		nd_smoke.opacity = 0;
		nd_box.opacity = 0;
		await CommonHelper.SetSpriteFrame(nd_box.getComponent(Sprite) as Sprite, picture);

		const from = toLocal(node, start);
		const to = toLocal(node, end);
		nd_box.setPosition(from.x, from.y);
		nd_box.setScale(this.mBoxScale);
		nd_box.opacity = 255;
		nd_smoke.setPosition(to.x, to.y - 30);
		nd_smoke.setScale(this.mSmokeScale);
		const flight = tween(nd_box)
			.to(0.3, { x: nd_pos.x, y: nd_pos.y, scaleX: 0.2, scaleY: 1.5 }, quadOut)
			.to(0.1, { ...to, scale: 0.75 }, quadOut);
		if (!(await this.play(flight))) return;

		nd_smoke.opacity = 255;
		if (!(await this.play(tween(nd_smoke).to(0.5, { scale: 1.3, opacity: 0 })))) return;

		this.StopAction();
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinTaskBox);
	}

	StopAction(): void {
		this.mTween?.stop();
		this.mTween = null;
		this.node.active = false;
	}

	/** Plays an animation. Returns false if the animation was stopped. */
	private play(action: Tween<Node>): Promise<boolean> {
		this.mTween = action;
		return action.start();
	}
}
