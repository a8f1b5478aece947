import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import type { CaveMonsterSlot } from "@/Logics/Games/Build/CaveMonsterSlot";

const { eLock, eWaitProduce, eProduce, eSale } = EnumCaveMonsterSlotState;
/** Height and duration of the animations, in design units and seconds. */
const [HEIGHT, SECONDS] = [100, 0.5];

/** Bars in front of monsters that are not caught yet. Used in the rows of the cave window and on the cave's ground. */
export class WinBuildCaveCageItem extends Component {
	@stored spDoCage!: Node;
	/** Bars for a batch that waits for its turn. */
	@stored spWatiCage!: Node;
	@stored lbDoTime!: Label;
	@stored lbState!: Label;

	private mSlot: CaveMonsterSlot | null = null;
	private mIsPlatForm = false;
	private mIsAni = false;
	/** True if the cage on the cave's ground must be hidden after the current animation. */
	private mIsNeedHide = false;

	override update(): void {
		if (this.mSlot?.state === eProduce && !this.mIsAni) this.lbDoTime.text = this.mSlot.CountDown_Second;
	}

	override onDisable(): void {
		if (!this.mIsPlatForm) return;

		for (const bars of [this.spDoCage, this.spWatiCage]) {
			engine.tweens.stopAllOf(bars);
			bars.y = 0;
		}
		engine.tweens.stopAllOf(this.cageOnGround);
		this.mIsAni = false;
		this.HideInPlatForm();
	}

	Shwo(slot: CaveMonsterSlot, isPlatForm: boolean, isAnimated = false): void {
		this.mSlot = slot;
		this.mIsPlatForm = isPlatForm;
		this.lbState.node.active = !isPlatForm; // On the ground, the state texts of several cages would overlap.
		if (slot.state === eSale) {
			if (this.mIsAni) return;
			if (isAnimated) this.rise();
			else this.showBars(null);
			return;
		}
		const barsOf = { [eWaitProduce]: this.spWatiCage, [eProduce]: this.spDoCage };
		const bars = barsOf[slot.state as keyof typeof barsOf] ?? null;
		this.showBars(bars);
		// The animation of the previous batch must not hide the cage of the new batch.
		if (bars) this.mIsNeedHide = false;
		if (bars && isAnimated) this.drop(bars);
		else this.showTexts();
	}

	/** Hides the cage on the cave's ground. Waits for the end of a running animation. */
	HideInPlatForm(): void {
		this.mIsNeedHide = this.mIsAni;
		if (!this.mIsAni) this.cageOnGround.active = false;
	}

	private get cageOnGround(): Node {
		return this.node.parent?.parent as Node;
	}

	private showBars(bars: Node | null): void {
		this.spDoCage.active = bars === this.spDoCage;
		this.spWatiCage.active = bars === this.spWatiCage;
		this.lbDoTime.text = "";
		this.lbState.text = "";
	}

	private showTexts(): void {
		const { mSlot: slot, lbDoTime, lbState } = this;
		if (slot?.state === eLock) lbState.text = "未解锁";
		if (slot?.state === eWaitProduce) {
			lbDoTime.text = String(slot.productTime);
			lbState.text = "等待中…";
		}
		if (slot?.state === eProduce) {
			lbDoTime.text = slot.CountDown_Second;
			lbState.text = "捕捉中…";
		}
	}

	private async drop(bars: Node): Promise<void> {
		this.mIsAni = true;
		bars.y = HEIGHT;
		if (!(await tween(bars).to(SECONDS, { y: 0 }).start())) return;

		this.mIsAni = false;
		this.showTexts();
		if (this.mIsNeedHide || this.mSlot?.state === eSale) this.HideInPlatForm();
	}

	private async rise(): Promise<void> {
		this.mIsAni = true;
		const { cageOnGround } = this;
		const { y } = cageOnGround;
		const hasRisen = await tween(cageOnGround)
			.to(SECONDS, { y: y + HEIGHT })
			.start();
		cageOnGround.y = y;
		if (!hasRisen) return;

		this.mIsAni = false;
		if (this.mIsNeedHide) this.HideInPlatForm();
	}
}
