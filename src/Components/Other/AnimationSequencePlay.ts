import { Animation } from "@/Engine/Animation/Animation";
import type { Clip } from "@/Engine/Animation/Clip";
import { Component } from "@/Engine/Scene/Component";

/** Plays the next clip of the node's `Animation` when a clip ends. After the last clip, the first clip plays again. */
export class AnimationSequencePlay extends Component {
	static executionOrder = -1000;
	static needs = [Animation];
	private mAnimation: Animation | null = null;

	get Animation(): Animation {
		this.mAnimation ??= this.node.getComponent(Animation) as Animation;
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
