import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { tween } from "@/Engine/Tween/Tween";
import { Util_String } from "@/Utils/Util_String";
import { EnumItemEvent } from "../Defines/EnumItemEvent";
import { M_Global } from "../MVCS/Model/M_Global";
import { EnumItemValueType } from "./EnumItemValueType";

/** Largest change of the count that needs no animation. */
const SMALL_CHANGE = 5;
const ROLL_STEPS = 20;
const ROLL_STEP_SECONDS = 0.04;
/** Number of steps in each half of `ProgressFullAnim`: until the bar is full, and from empty to the new value. */
const FULL_STEPS = 15;
const FULL_STEP_SECONDS = 0.5 / FULL_STEPS;

/** Shows how many of an item the player has. If `isAnim` is true, large changes are shown step by step. */
export class ItemValueComponent extends Component {
	/** Id of the item. 0 if there is none. */
	@stored key = 0;
	@stored maxValue = 0;
	@stored isAnim = false;
	/**
	 * True if an increase is shown immediately. If false, an increase of gold or diamonds is shown after
	 * `C_Global.UpdateMoney`.
	 */
	@stored atOnce = true;
	@stored type = EnumItemValueType.value;
	@stored label: Label | null = null;
	/** Used instead of `label`, if set. */
	@stored rich: RichText | null = null;
	@stored progress: Sprite | null = null;
	@stored hasColor = false;
	@stored enoughCol = 0x00ff00;
	@stored notEnoughCol = 0xff0000;

	/** Count that is shown, or to which the shown number is rolling. */
	private value = 0;
	private animEndAction: (() => void) | null = null;

	override onEnable(): void {
		this.RigsterEvent();
		this.showCount();
	}

	override onDisable(): void {
		this.UnRegisterEvent();
	}

	/** Changes the item whose count is shown. */
	RegisterKey(item: number): void {
		this.UnRegisterEvent();
		this.key = item;
		if (this.isRunning) this.RigsterEvent();
		this.showCount();
	}

	SetMaxVal(maximum: number): void {
		this.maxValue = maximum;
		this.UpdateValue();
	}

	/** Sets a function that is called when an animation ends, and when a bar is full during an animation. */
	SetAnimCallBack(callback: () => void): void {
		this.animEndAction = callback;
	}

	UpdateValue(): void {
		this.SetString(this.value);
	}

	/** Returns whether the player has enough. Windows can replace this method with their own rule. */
	GetIsEnough(value: number, maximum: number): boolean {
		return value >= maximum;
	}

	GetValue(): number {
		return Get(M_Global).GetItemCount(this.key);
	}

	RigsterEvent(): void {
		if (this.key) BFW.EventMgr.On(EnumItemEvent.eItemChange + this.key, this.OnItemChange, this);
	}

	UnRegisterEvent(): void {
		if (this.key) BFW.EventMgr.Off(EnumItemEvent.eItemChange + this.key, this.OnItemChange, this);
	}

	OnItemChange(isForced: boolean): void {
		const count = this.GetValue();
		if (this.atOnce || isForced || this.value > count) this.SetValue(count);
	}

	SetValue(value: number): void {
		if (value === this.value) return;

		if (this.isAnim) {
			this.RollAnim(value);
		} else {
			this.value = value;
			this.SetString(value);
		}
	}

	/**
	 * Shows a new count, and animates larger changes. On a progress bar, a smaller count means a new level, so the bar
	 * first fills up.
	 */
	RollAnim(value: number): void {
		const from = this.value;
		if (this.type === EnumItemValueType.progress && value < from) {
			this.ProgressFullAnim(value);
			return;
		}
		this.value = value;
		if (Math.abs(value - from) <= SMALL_CHANGE) {
			this.SetString(value);
			return;
		}
		this.stopRolling();
		this.rollSteps(from, (value - from) / ROLL_STEPS, ROLL_STEPS, ROLL_STEP_SECONDS)
			.call(() => this.endRoll())
			.start();
	}

	ProgressFullAnim(value: number): void {
		const stepToFull = Math.ceil((this.maxValue - this.value) / FULL_STEPS);
		const stepFromEmpty = Math.ceil(value / FULL_STEPS);
		const toFull = this.rollSteps(this.value, stepToFull, FULL_STEPS, FULL_STEP_SECONDS);
		const fromEmpty = this.rollSteps(0, stepFromEmpty, FULL_STEPS, FULL_STEP_SECONDS);
		this.value = value;
		this.stopRolling();
		tween(this.node)
			.parallel(toFull)
			.call(() => this.animEndAction?.())
			.parallel(fromEmpty)
			.call(() => this.endRoll())
			.start();
	}

	SetString(value: number): void {
		if (this.rich) this.SetRichString(value);
		else if (this.label) this.label.text = this.textOf(value);
		if (this.type === EnumItemValueType.progress && this.progress) this.progress.fill = value / this.maxValue;
	}

	SetRichString(value: number): void {
		if (!this.rich) return;

		const isColoured = this.type !== EnumItemValueType.value && this.hasColor;
		const colour = this.GetIsEnough(value, this.maxValue) ? this.enoughCol : this.notEnoughCol;
		const hex = colour.toString(16).padStart(6, "0");
		this.rich.text = isColoured ? `<color = #${hex}>${value}</c>/${this.maxValue}` : String(value);
	}

	private textOf(value: number): string {
		if (this.type === EnumItemValueType.value) return Util_String.TransformNumber(value);
		return `${value}/${this.maxValue}`;
	}

	private showCount(): void {
		this.stopRolling();
		this.value = this.GetValue();
		this.UpdateValue();
	}

	/** Returns an animation that changes the shown number in equal steps. Decimals are cut off. */
	private rollSteps(from: number, step: number, steps: number, seconds: number) {
		let shown = from;
		return tween(this.node)
			.delay(seconds)
			.call(() => {
				shown += step;
				this.SetString(Math.trunc(shown));
			})
			.repeat(steps);
	}

	/** Shows the exact count, then calls the function from `SetAnimCallBack`. */
	private endRoll(): void {
		this.UpdateValue();
		this.animEndAction?.();
	}

	private stopRolling(): void {
		engine.tweens.stopAllOf(this.node);
	}
}
