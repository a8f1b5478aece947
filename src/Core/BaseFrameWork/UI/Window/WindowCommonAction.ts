/*
 * Tweens the root node's opacity and returns a promise that lasts as long as the fade, so
 * `IsPlaying` covers it.
 */
import type { Node } from "@/Engine/Scene/Node";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { BFW_WindowAction_Component } from "./BFW_WindowAction_Component";

const SECONDS = 0.3;

/** Fades the window in and out. */
export class WindowCommonAction extends BFW_WindowAction_Component {
	private mTween: Tween<Node> | null = null;

	override async PlayOpenAction(): Promise<void> {
		this.node.opacity = 0;
		await this.fadeTo(255);
	}

	override async PlayCloseAction(): Promise<void> {
		await this.fadeTo(0);
	}

	private fadeTo(opacity: number): Promise<boolean> {
		// Two running fades would both write the opacity.
		this.mTween?.stop();
		this.mTween = tween<Node>(this.node).to(SECONDS, { opacity });
		return this.mTween.start();
	}
}
