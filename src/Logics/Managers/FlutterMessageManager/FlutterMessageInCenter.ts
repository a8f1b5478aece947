import { SimpleAssets } from "@/Components/Assets/SimpleAssets";
import type { Layout } from "@/Engine/Layout/Layout";
import { stored } from "@/Engine/Prefab/stored";
import type { RichText } from "@/Engine/Text/RichText";
import { tween } from "@/Engine/Tween/Tween";
import { ABS_FlutterMessage } from "./ABS_FlutterMessage";

enum EnumState {
	FadeIn = 0,
	Idle = 1,
	FadeOut = 2,
	UnActive = 3,
	StateCount = 4,
}

/** Duration of each state, in seconds. */
const SECONDS = [0.3, 0.5, 0.5, 0];
const RISE_HEIGHT = 100;
/** Text colours for rewards and for all other texts. */
const [GOLD, WHITE] = [0xffdf6b, 0xffffff];

/** Standard toast. Fades in, stays for a moment, and moves up while it fades out. */
export class FlutterMessageInCenter extends ABS_FlutterMessage {
	@stored Context!: RichText;
	/** Layout that fits the background to the text. */
	@stored BackLayout!: Layout;
	private mState = EnumState.UnActive;
	/** Time that the toast has spent in each state, in seconds. */
	private mTimers = [0, 0, 0, 0];
	private mFinish: (() => void) | null = null;

	override Show(text: string): Promise<void> {
		this.mTimers.fill(0);
		this.Context.atlas = SimpleAssets.Instance?.SpriteAtlas ?? null;
		this.Context.text = text;
		this.Context.node.color = text.startsWith("<img") ? GOLD : WHITE;
		if (this.BackLayout.enabled) this.BackLayout.layoutNow();
		this.node.opacity = 0;
		this.mState = EnumState.FadeIn;
		this.node.setScale(0.6);
		tween(this.node).to(0.14, { scale: 1.12 }).to(0.1, { scale: 1 }).start();
		return new Promise((resolve) => {
			this.mFinish = resolve;
		});
	}

	/** Fades out from full opacity. Otherwise, a toast that has only just appeared could not be read. */
	override Hide(): void {
		if (this.mState >= EnumState.FadeOut) return;

		this.node.opacity = 255;
		this.mState = EnumState.FadeOut;
	}

	/** Plays the animation of the current state. Starts the next state when the time of the current state is over. */
	override update(dt: number): void {
		const state = this.mState;
		this.play(state, dt);
		this.mTimers[state] += dt;
		if (state < EnumState.UnActive && this.mTimers[state] >= SECONDS[state]) this.mState = state + 1;
	}

	private play(state: EnumState, dt: number): void {
		const { node } = this;
		if (state === EnumState.FadeIn) node.opacity += (255 / SECONDS[state]) * dt;
		if (state === EnumState.FadeOut) {
			node.opacity -= (255 / SECONDS[state]) * dt;
			node.y += (RISE_HEIGHT / SECONDS[state]) * dt;
		}
		if (state !== EnumState.UnActive) return;

		this.Context.text = "";
		node.active = false;
		this.mFinish?.();
	}
}
