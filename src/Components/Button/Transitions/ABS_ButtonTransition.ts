import type { Node } from "@/Engine/Scene/Node";
import type { Tween } from "@/Engine/Tween/Tween";

/** How a press and a release look on a node: a value object in a button's field. */
export abstract class ABS_ButtonTransition {
	protected mTarget!: Node;
	private mTween: Tween<Node> | null = null;

	Init(target: Node): void {
		this.mTarget = target;
		this.mTween = null;
	}

	/** In the middle of an animation the target goes back to its origin. */
	Reset(): void {
		if (this.mIsPlaying) this.ResetByOriginValue();
		this.Stop();
	}

	/** Takes the target's present look as its origin, but never one from the middle of an animation. */
	Record(): void {
		if (!this.mIsPlaying) this.RecordOriginValue();
	}

	Stop(): void {
		this.mTween?.stop();
		this.mTween = null;
	}

	PlayClickStartTransition(): void {
		this.play(this.RunClickStartTransition());
	}

	PlayClickEndTransition(): void {
		this.play(this.RunClickEndTransition());
	}

	abstract ResetByOriginValue(): void;
	protected abstract RecordOriginValue(): void;
	/** The animation, not yet started; none when the look changes at once. */
	protected abstract RunClickStartTransition(): Tween<Node> | null;
	protected abstract RunClickEndTransition(): Tween<Node> | null;

	private get mIsPlaying(): boolean {
		return this.mTween?.isRunning ?? false;
	}

	private play(tween: Tween<Node> | null): void {
		this.mTween = tween;
		tween?.start();
	}
}
