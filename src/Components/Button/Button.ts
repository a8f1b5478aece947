import type { Sound } from "@/Engine/Audio/Sound";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent, NodeEventKind, TouchKind } from "@/Engine/Scene/NodeEvent";
import { Label } from "@/Engine/Text/Label";
import { GREY_OUTLINE } from "../Pieces/colours";
import { EnumButtonTransition } from "./EnumButtonTransition";
import type { ABS_ButtonTransition } from "./Transitions/ABS_ButtonTransition";
import type { AlphaTransition } from "./Transitions/AlphaTransition";
import type { ColorTransition } from "./Transitions/ColorTransition";
import type { ScaleTransition } from "./Transitions/ScaleTransition";
import type { SpriteTransition } from "./Transitions/SpriteTransition";

type ButtonEvent = TouchKind | "click";
type HitTest = (point: Point) => boolean;

const NO_TOUCH = -1;

/**
 * Button with sounds and a press effect. To ignore some touches, the button replaces the `dispatch` method of its node.
 */
export class Button extends Component {
	/** Id of the additional finger that is pressing a button, or -1. The first finger is never stored here. */
	private static sTouchId = NO_TOUCH;
	/** Button on which the touch with the id `sTouchId` began. Outdated while `sTouchId` is -1. */
	private static sTouchButton: Button | null = null;
	private static sLastClickTimeStamp = 0;
	/** How long additional fingers are ignored after one of them was lifted, in milliseconds. */
	private static readonly sEffectiveClickTime = 300;
	private static sDefaultClickStartClip: Sound | null = null;
	private static sDefaultClickEndClip: Sound | null = null;
	private static sPlayAudioClipFunc: ((name: string) => void) | null = null;

	@stored mInteractable = true;
	@stored mTransitionTarget: Node | null = null;
	@stored isPlayAudio = true;
	/** True if the button ignores some touches of additional fingers. See `RecordTouchID`. */
	@stored isSingle = true;
	@stored startAudioClip: Sound | null = null;
	@stored endAudioClip: Sound | null = null;
	/** Kind of press effect. The effect itself is in the field `alpha`, `color`, `scale` or `sprite`. */
	@stored transition = EnumButtonTransition.SCALE;
	@stored alpha: AlphaTransition | null = null;
	@stored color: ColorTransition | null = null;
	@stored scale: ScaleTransition | null = null;
	@stored sprite: SpriteTransition | null = null;
	/** True if pictures and text outlines in the button turn grey when `Interactable` is set to false. */
	@stored enableAutoGrayEffect = true;

	private mOldHitTest!: HitTest;
	private mOldDispatchEvent!: (event: NodeEvent) => void;
	private mHitTest: HitTest | null = null;
	/** True from the start of a press until its end. */
	private mIsEffectiveClick = false;
	/** Colours of the text outlines before the button turned grey, by label. */
	private readonly mOutlineColours = new Map<Label, number>();

	/** Sets the sounds of all buttons that have no sounds of their own. */
	static SetDefaultAudioClip(start: Sound | null, end: Sound | null): void {
		Button.sDefaultClickStartClip = start;
		Button.sDefaultClickEndClip = end;
	}

	/**
	 * Sets the function that plays the sounds of all buttons. Without this function, the buttons play their sounds
	 * directly.
	 */
	static RegisterPlayAudioFunc(play: (name: string) => void): void {
		Button.sPlayAudioClipFunc = play;
	}

	override onLoad(): void {
		const { node } = this;
		this.TransitionEffect?.Init(this.TransitionTarget);
		this.mOldHitTest = node.hitTest;
		this.mOldDispatchEvent = node.dispatch;
		node.dispatch = (event) => this.HockDispatchEvent(event);
		if (this.mHitTest) node.hitTest = this.mHitTest.bind(this);
	}

	override onEnable(): void {
		this.TransitionEffect?.Reset();
	}

	override onDisable(): void {
		this.abortPress();
		this.TransitionEffect?.Reset();
	}

	// ---- listeners ("click" means that a finger is lifted over the button)

	on(kind: ButtonEvent, callback: (event: NodeEvent) => void, target?: unknown, capture?: boolean): void {
		this.node.on(FixClickEvent(kind), callback, target, capture);
	}

	once(kind: ButtonEvent, callback: (event: NodeEvent) => void, target?: unknown): void {
		this.node.once(FixClickEvent(kind), callback, target);
	}

	off(kind: ButtonEvent, callback?: (event: NodeEvent) => void, target?: unknown, capture?: boolean): void {
		this.node.off(FixClickEvent(kind), callback, target, capture);
	}

	targetOff(target: unknown): void {
		this.node.targetOff(target);
	}

	// ---- settings

	get Interactable(): boolean {
		return this.mInteractable;
	}

	set Interactable(value: boolean) {
		this.mInteractable = value;
		if (!value) this.abortPress();
		this.UpdateGrayState();
	}

	/** Node that the press effect changes: the button's own node, unless `mTransitionTarget` is set. */
	get TransitionTarget(): Node {
		return this.mTransitionTarget ?? this.node;
	}

	set TransitionTarget(value: Node | null) {
		this.mTransitionTarget = value;
	}

	get TransitionEffect(): ABS_ButtonTransition | null {
		switch (this.transition) {
			case EnumButtonTransition.ALPHA:
				return this.alpha;
			case EnumButtonTransition.COLOR:
				return this.color;
			case EnumButtonTransition.SCALE:
				return this.scale;
			case EnumButtonTransition.SPRITE:
				return this.sprite;
			default:
				return null;
		}
	}

	/** Hit test that the node had before the button loaded. */
	get OldHitTest(): HitTest {
		return this.mOldHitTest;
	}

	/** Sets a new hit test. Must be called before the button loads, otherwise it has no effect. */
	ResetHitTest(hitTest: HitTest): void {
		this.mHitTest = hitTest;
	}

	// ---- touches and the look of the button

	/** Passes an event on to the original `dispatch` method of the node. */
	OldDispatchEvent(event: NodeEvent): void {
		this.mOldDispatchEvent.call(this.node, event);
	}

	/** Receives the touch and wheel events of the node. Passes an event on only if the button may react to it. */
	private HockDispatchEvent(event: NodeEvent): void {
		if (!this.mInteractable) return;
		if (this.isSingle && !this.RecordTouchID(event)) return;

		if (this.CheckIsEffectiveClick(event.kind)) {
			this.PlayAudio(event.kind);
			this.Transition(event.kind);
		}
		this.OldDispatchEvent(event);
	}

	/**
	 * Returns whether the button may react to an event. The first finger is always allowed. Only one additional finger at
	 * a time can press a button.
	 */
	private RecordTouchID({ id, kind, touches }: NodeEvent): boolean {
		if (id === 0) return true;

		// Forgets a touch whose end was missed. Otherwise that touch would block all additional fingers.
		const isStillDown = id === Button.sTouchId || touches.some((finger) => finger.id === Button.sTouchId);
		if (!isStillDown) Button.sTouchId = NO_TOUCH;
		if (Button.sTouchId !== NO_TOUCH && Button.sTouchId !== id) return false;

		const now = engine.platform.clock.now();
		const pause = now - Button.sLastClickTimeStamp;
		// The pause is negative if the player has set the device clock back.
		if (pause >= 0 && pause <= Button.sEffectiveClickTime) return false;

		if (kind === "touch-start") {
			Button.sTouchId = id;
			Button.sTouchButton = this;
		}
		if (kind === "touch-end" || kind === "touch-cancel") {
			if (Button.sTouchId === NO_TOUCH) return false;
			Button.sTouchId = NO_TOUCH;
			Button.sLastClickTimeStamp = now;
		}
		return true;
	}

	/** Returns whether the event belongs to a press. Also notes when a press begins and ends. */
	private CheckIsEffectiveClick(kind: NodeEventKind): boolean {
		if (kind === "touch-start") this.resetPress();
		const isEffective = this.mIsEffectiveClick || kind === "touch-start";
		this.mIsEffectiveClick = isEffective && kind !== "touch-end" && kind !== "touch-cancel";
		return isEffective;
	}

	private PlayAudio(kind: NodeEventKind): void {
		if (!this.isPlayAudio) return;

		let clip: Sound | null = null;
		if (kind === "touch-start") clip = this.startAudioClip ?? Button.sDefaultClickStartClip;
		if (kind === "touch-end") clip = this.endAudioClip ?? Button.sDefaultClickEndClip;
		if (!clip) return;

		if (Button.sPlayAudioClipFunc) Button.sPlayAudioClipFunc(clip.name);
		else clip.playOnce();
	}

	private Transition(kind: NodeEventKind): void {
		const effect = this.TransitionEffect;
		if (!effect || kind === "touch-move") return;

		if (kind === "touch-start") effect.Record();
		effect.Stop();
		if (kind === "touch-start") effect.PlayClickStartTransition();
		else effect.PlayClickEndTransition();
	}

	/** Cancels a press. Restores the normal look, and lets other fingers press again. */
	private abortPress(): void {
		if (Button.sTouchButton === this) {
			Button.sTouchButton = null;
			Button.sTouchId = NO_TOUCH;
		}
		this.resetPress();
	}

	private resetPress(): void {
		if (!this.mIsEffectiveClick) return;

		this.mIsEffectiveClick = false;
		this.TransitionEffect?.ResetByOriginValue();
		this.TransitionEffect?.Stop();
	}

	private UpdateGrayState(): void {
		const isGray = !this.mInteractable && this.enableAutoGrayEffect;
		for (const node of this.node.subtree()) {
			const sprite = node.getComponent(Sprite);
			if (sprite) sprite.material = isGray ? "sprite-gray" : "sprite-normal";
			const label = node.getComponent(Label);
			if (label) this.updateOutline(label, isGray);
		}
	}

	private updateOutline(label: Label, isGray: boolean): void {
		const { outline } = label;
		const before = this.mOutlineColours.get(label);
		if (!outline || isGray === (before !== undefined)) return;

		label.outline = { ...outline, color: before ?? GREY_OUTLINE };
		if (isGray) this.mOutlineColours.set(label, outline.color);
		else this.mOutlineColours.delete(label);
	}
}

function FixClickEvent(kind: ButtonEvent): TouchKind {
	return kind === "click" ? "touch-end" : kind;
}
