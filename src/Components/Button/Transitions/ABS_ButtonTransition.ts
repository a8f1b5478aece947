import type { Node } from "@/Engine/Scene/Node";
import type { Tween } from "@/Engine/Tween/Tween";

/** Base class of press effects. A press effect changes the look of a node while a button is pressed. */
export abstract class ABS_ButtonTransition {
	protected mTarget!: Node;
	private mTween: Tween<Node> | null = null;

	Init(target: Node): void {
		this.mTarget = target;
		this.mTween = null;
	}

	/** Stops a running animation and restores the target's original look. Does nothing if no animation is running. */
	Reset(): void {
		if (this.mIsPlaying) this.ResetByOriginValue();
		this.Stop();
	}

	/**
	 * Stores the target's current look as the original look. Does nothing during an animation, when the look is only
	 * temporary.
	 */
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
	/**
	 * Returns the animation for the start of a press, but does not start it. If the effect has no animation, changes the
	 * look immediately and returns null.
	 */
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
