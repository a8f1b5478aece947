import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import type { CaveMonsterSlot } from "@/Logics/Games/Build/CaveMonsterSlot";

const { eLock, eWaitProduce, eProduce, eSale } = EnumCaveMonsterSlotState;
/** How far and how long a cage falls, and a monster rises that has been caught. */
const [HEIGHT, SECONDS] = [100, 0.5];

/**
 * The cage over a monster that is being caught, with the seconds that it takes. On the cave's ground it falls on its
 * monster, and leaves with it when it is caught: there its grandparent is the picture of the whole place.
 */
export class WinBuildCaveCageItem extends Component {
	@stored spDoCage!: Node;
	/** Of a batch that waits for its turn. */
	@stored spWatiCage!: Node;
	@stored lbDoTime!: Label;
	@stored lbState!: Label;

	private mSlot: CaveMonsterSlot | null = null;
	private mIsPlatForm = false;
	private mIsAni = false;
	/** Hides as soon as it has come to rest. */
	private mIsNeedHide = false;

	override update(): void {
		if (this.mSlot?.state === eProduce && !this.mIsAni) this.lbDoTime.text = this.mSlot.CountDown_Second;
	}

	override onDisable(): void {
		if (!this.mIsPlatForm) return;

		for (const cage of [this.spDoCage, this.spWatiCage]) {
			engine.tweens.stopAllOf(cage);
			cage.y = 0;
		}
		engine.tweens.stopAllOf(this.place);
		this.mIsAni = false;
		this.HideInPlatForm();
	}

	Shwo(slot: CaveMonsterSlot, isPlatForm: boolean, isAnimated = false): void {
		this.mSlot = slot;
		this.mIsPlatForm = isPlatForm;
		this.lbState.node.active = !isPlatForm; // on the ground the words would lie on top of each other
		if (slot.state === eSale) {
			if (this.mIsAni) return;
			if (isAnimated) this.rise();
			else this.showCage(null);
			return;
		}
		const cages = { [eWaitProduce]: this.spWatiCage, [eProduce]: this.spDoCage };
		const cage = cages[slot.state as keyof typeof cages] ?? null;
		this.showCage(cage);
		if (cage) this.mIsNeedHide = false; // the next batch, while the one before it still rises
		if (cage && isAnimated) this.drop(cage);
		else this.showTexts();
	}

	/** At once, or when its animation has ended. */
	HideInPlatForm(): void {
		this.mIsNeedHide = this.mIsAni;
		if (!this.mIsAni) this.place.active = false;
	}

	private get place(): Node {
		return this.node.parent?.parent as Node;
	}

	private showCage(cage: Node | null): void {
		this.spDoCage.active = cage === this.spDoCage;
		this.spWatiCage.active = cage === this.spWatiCage;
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

	private async drop(cage: Node): Promise<void> {
		this.mIsAni = true;
		cage.y = HEIGHT;
		if (!(await tween(cage).to(SECONDS, { y: 0 }).start())) return;

		this.mIsAni = false;
		this.showTexts();
		if (this.mIsNeedHide || this.mSlot?.state === eSale) this.HideInPlatForm();
	}

	private async rise(): Promise<void> {
		this.mIsAni = true;
		const { place } = this;
		const { y } = place;
		const hasRisen = await tween(place)
			.to(SECONDS, { y: y + HEIGHT })
			.start();
		place.y = y;
		if (!hasRisen) return;

		this.mIsAni = false;
		if (this.mIsNeedHide) this.HideInPlatForm();
	}
}
