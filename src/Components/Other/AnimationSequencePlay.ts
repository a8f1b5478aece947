import type { Clip } from "@/Engine/Animation/Clip";
import { ClipPlayer } from "@/Engine/Animation/ClipPlayer";
import { Component } from "@/Engine/Scene/Component";

/** Plays the clips of its node's player one after another, and then from the first again. */
export class AnimationSequencePlay extends Component {
	static executionOrder = -1000;
	static needs = [ClipPlayer];
	private mAnimation: ClipPlayer | null = null;

	get Animation(): ClipPlayer {
		this.mAnimation ??= this.node.getComponent(ClipPlayer) as ClipPlayer;
		return this.mAnimation;
	}

	override onEnable(): void {
		this.node.on("clip-finished", this.PlayNextAnimation, this);
	}

	override onDisable(): void {
		this.node.off("clip-finished", this.PlayNextAnimation, this);
	}

	PlayNextAnimation(): void {
		const { clips, currentClip } = this.Animation;
		const next = clips[(clips.indexOf(currentClip as Clip) + 1) % clips.length];
		if (next) this.Animation.play(next.name);
	}
}
