import type { Node } from "@/Engine/Scene/Node";
import type { Tween } from "@/Engine/Tween/Tween";

/**
 * Base class of press effects, which change the look of a node while a button is pressed. An effect is not a component:
 * the button keeps it in one of its fields.
 */
export abstract class ABS_ButtonTransition {
	protected mTarget!: Node;
	private mTween: Tween<Node> | null = null;

	Init(target: Node): void {
		this.mTarget = target;
		this.mTween = null;
	}

	/** Stops the animation. If the animation was still running, the target first gets its original look back. */
	Reset(): void {
		if (this.mIsPlaying) this.ResetByOriginValue();
		this.Stop();
	}

	/**
	 * Stores the target's current look as its original look. Does nothing during an animation, because the current look
	 * is then only temporary.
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
	/** Returns the animation without starting it. Returns null if the method has changed the look itself. */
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
