/*
 * Swaps the picture of the target's sprite immediately on press and on release. Both steps return
 * null, so the base class has no animation to start and does not count the effect as playing.
 */
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import type { Node } from "@/Engine/Scene/Node";
import { ABS_ButtonDurationTransition } from "./ABS_ButtonDurationTransition";

/** Press effect that shows another picture. */
export class SpriteTransition extends ABS_ButtonDurationTransition {
	private mTargetSprite!: Sprite;

	constructor(
		public transition_normal: Picture | null = null,
		public transition_click: Picture | null = null,
	) {
		super();
	}

	override Init(target: Node): void {
		super.Init(target);
		this.mTargetSprite = target.getComponent(Sprite) ?? target.addComponent(Sprite);
	}

	override ResetByOriginValue(): void {
		this.mTargetSprite.picture = this.transition_normal;
	}

	/**
	 * Nothing is recorded, because a release shows `transition_normal` and not the picture that
	 * the sprite had before.
	 */
	protected override RecordOriginValue(): void {}

	protected override RunClickStartTransition(): null {
		this.mTargetSprite.picture = this.transition_click;
		return null;
	}

	protected override RunClickEndTransition(): null {
		this.mTargetSprite.picture = this.transition_normal;
		return null;
	}
}
