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

const SECONDS = [0.3, 0.5, 0.5, 0];
const RISE = 100;
/** A reward begins with its picture, and shines. */
const [GOLD, WHITE] = [0xffdf6b, 0xffffff];

/** Fades in, stays, and fades out while it rises. */
export class FlutterMessageInCenter extends ABS_FlutterMessage {
	@stored Context!: RichText;
	/** Fits the ground to the text. */
	@stored BackLayout!: Layout;
	private mState = EnumState.UnActive;
	/** How long each state has lasted. */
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

	/** One that has only just come can still be read while it goes. */
	override Hide(): void {
		if (this.mState >= EnumState.FadeOut) return;

		this.node.opacity = 255;
		this.mState = EnumState.FadeOut;
	}

	/** At most one state further each frame. */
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
			node.y += (RISE / SECONDS[state]) * dt;
		}
		if (state !== EnumState.UnActive) return;

		this.Context.text = "";
		node.active = false;
		this.mFinish?.();
	}
}
