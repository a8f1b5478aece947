/*
 * Draws one cargo slot of a worker and passes the player's taps on it to the store model. Show
 * selects the slot, and UpdateCargo compares its state with the previous one to detect an unlock
 * or a finished batch. A fresh unlock plays the lock animation, during which normal drawing is
 * held back; otherwise draw sets all texts and nodes from the state. A batch in production also
 * runs a timer for its countdown, which each update clears and draw starts again if needed. Taps
 * do not redraw the slot themselves, so the result appears with the next update.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { StoreCargoSlot } from "@/Logics/Games/Build/StoreCargoSlot";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { playAmbientSound } from "@/Logics/Sounds/playAmbientSound";
import { COUNT_DOWN_INTERVAL_MS } from "@/Logics/Windows/countDownInterval";
import { Util_String } from "@/Utils/Util_String";
import { openBatchMenu } from "../Building/openBatchMenu";

const { eLock, eEmpty, eWaitProduce, eProduce, eSale } = EnumStoreCargoSlotState;

/** Cargo slot in a row of the store window. Has room for one batch of goods. */
export class WinBuildStoreCargoItem extends Component {
	@stored ndBg!: Node;
	/** Background of the slot. If the slot has goods, the colour shows the worker's quality. */
	@stored ssf_bg!: StateSpriteFrame;
	/** Shade over goods that are not ready for sale. */
	@stored nodeBlock!: Node;
	@stored spCargo!: Sprite;
	@stored lbLv!: Label;
	@stored lbCount!: Label;
	@stored lbCountDown!: Label;
	@stored ndSalePrice!: Node;
	@stored lbSalePrice!: Label;
	@stored nodeRepeat!: Node;
	@stored nodeOp!: Node;
	@stored btnOp!: Button;
	@stored btnAdd!: Button;
	@stored btnLock!: Button;
	@stored ssf_lock!: StateSpriteFrame;
	@stored ndUnlockCost!: Node;
	@stored lbUnlockCost!: Label;
	@stored adcpt!: ADStateComponent;
	@stored ndfinger!: Node;

	private mBuildStore: BuildStore | null = null;
	private mStaffIndex = 0;
	private mIndex = 0;
	/**
	 * Handle of the countdown timer, or 0 if none is running.
	 */
	private mCountDown = 0;
	/** State at the last update. Used to notice that the slot was unlocked, or that its batch has become ready. */
	private preState = eLock;
	/**
	 * True while the lock animation runs. UpdateCargo then does not draw, and endOpening resets
	 * the nodes only if this is set.
	 */
	private isUnlockAction = false;

	override onLoad(): void {
		this.btnAdd.on("click", this.OnAddClick, this);
		this.btnOp.on("click", this.OnOpClick, this);
		// The unlock starts from the callback of this component and not from a click on btnLock.
		this.adcpt.adEndCallback = () => this.OnUnlockClick();
	}

	override onDisable(): void {
		this.ClearTime();
		this.endOpening();
	}

	Show(store: BuildStore, staffIndex: number, index: number): void {
		// The store is null at first, so the first Show always counts as a new place, even for
		// staff 0 and slot 0.
		const isSamePlace = store === this.mBuildStore && staffIndex === this.mStaffIndex && index === this.mIndex;
		this.mBuildStore = store;
		this.mStaffIndex = staffIndex;
		this.mIndex = index;
		if (!isSamePlace) {
			this.endOpening();
			// Takes over the state of the new slot without comparing. Otherwise a locked slot
			// followed by an empty slot of another store would look like an unlock and play the
			// animation. This must come after the three fields are set, because mSlot reads them.
			this.preState = this.mSlot?.state ?? eLock;
		}
		this.UpdateCargo();
	}

	UpdateCargo(): void {
		// Clearing first means that at most one countdown runs, however often the slot is updated.
		this.ClearTime();
		const { mSlot: slot } = this;
		if (!slot) return;

		this.ndfinger.active = slot.isShowGuide;
		// Only the step from locked to empty counts as an unlock. Both comparisons need the old
		// preState, so it is overwritten after them. As it is then eEmpty, the UpdateCargo call at
		// the end of playOpening draws the slot instead of starting the animation again.
		const hasOpened = this.preState === eLock && slot.state === eEmpty;
		if (this.preState === eProduce && slot.state === eSale) playAmbientSound("ready");
		this.preState = slot.state;
		if (hasOpened) this.playOpening();
		else if (!this.isUnlockAction) this.draw(slot);
	}

	private get mSlot(): StoreCargoSlot | undefined {
		// Undefined before the first Show, or if the worker has no slot at this index. The staff
		// index itself must exist in the store's cargos.
		return this.mBuildStore?.cargos[this.mStaffIndex][this.mIndex];
	}

	private draw(slot: StoreCargoSlot): void {
		const { state, staff } = slot;
		// Relies on the order of the enum values: waiting, producing and for sale must not be
		// lower than eWaitProduce, while locked and empty must be.
		const hasGoods = state >= eWaitProduce;
		const product = staff?.Product;
		this.lbLv.text = hasGoods && product ? product.lv.LvStr : "";
		this.lbCount.text = hasGoods ? `X${slot.leftCount}` : "";
		// A waiting batch shows its full production time. For a batch in production this line
		// clears the text, and countDown below fills it, so the order matters.
		this.lbCountDown.text = state === eWaitProduce ? String(slot.productTime) : "";
		if (hasGoods) CommonHelper.SetSpriteFrame(this.spCargo, slot.icon);
		if (state === eProduce) this.countDown();
		if (state === eSale) this.lbSalePrice.text = Util_String.TransformNumber(product?.Price ?? 0);
		if (state === eLock) this.showCost(slot);

		const look = state === eLock ? "shut" : "empty";
		// With goods, the frame name is the worker's quality as text, for example "3" for quality
		// 3. Without goods it is "shut" or "empty".
		this.ssf_bg.state = hasGoods ? String(staff?.quality) : look;
		this.nodeBlock.active = state === eWaitProduce || state === eProduce;
		this.spCargo.node.active = hasGoods;
		this.nodeOp.active = hasGoods;
		this.nodeRepeat.active = hasGoods && slot.isAuto;
		this.ndSalePrice.active = state === eSale;
		this.btnAdd.node.active = state === eEmpty;
		this.btnLock.node.active = state === eLock;
	}

	private showCost({ unlockProp, unlockPropCount }: StoreCargoSlot): void {
		// playOpening leaves the lock picture at "active", and the component may later show
		// another slot that is still locked.
		this.ssf_lock.state = "idle";
		this.lbUnlockCost.text = Util_String.TransformNumber(unlockPropCount);
		this.adcpt.SetCost([unlockProp, unlockPropCount]);
	}

	private countDown(): void {
		const show = () => {
			this.lbCountDown.text = this.mSlot?.CountDown_Second ?? "";
		};
		// Writes the first value at once, so the label is not blank until the first interval has
		// passed. The slot is looked up at every tick.
		show();
		this.mCountDown = engine.timers.setInterval(show, COUNT_DOWN_INTERVAL_MS);
	}

	private ClearTime(): void {
		engine.timers.clear(this.mCountDown);
		// Forgets the old handle, so that a later call does not clear the same timer twice.
		this.mCountDown = 0;
	}

	/** Plays the animation of the opening lock, then shows the unlocked slot. */
	private async playOpening(): Promise<void> {
		this.isUnlockAction = true;
		this.adcpt.enabled = false; // Another tap would show the payment again, although the slot is already paid for.
		this.ndUnlockCost.active = false;
		const { ndBg, ssf_lock } = this;
		const lock = ssf_lock.node;
		// A falsy result means that the tween did not finish. The method then stops without
		// cleaning up, because endOpening, which stops these tweens, also resets the nodes.
		if (!(await tween(lock).to(0.2, { scale: 1.8 }).to(0.05, { scale: 1 }).start())) return;

		ssf_lock.state = "active";
		// Not awaited, so the background pulses for 0.1 seconds while the lock grows and fades for
		// 0.2. The whole opening takes 0.45 seconds.
		tween(ndBg).to(0.05, { scale: 1.2 }).to(0.05, { scale: 1 }).start();
		if (!(await tween(lock).to(0.2, { scale: 1.8, opacity: 0 }).start())) return;

		// The flag must be cleared before UpdateCargo, which would otherwise skip drawing the
		// slot.
		this.endOpening();
		this.UpdateCargo();
	}

	/**
	 * Ends the lock animation, whether it is complete or interrupted by another slot or by hiding
	 * the row. Calling it with no animation running does nothing.
	 */
	private endOpening(): void {
		if (!this.isUnlockAction) return;

		this.isUnlockAction = false;
		this.adcpt.enabled = true;
		const { ndBg, ssf_lock } = this;
		for (const node of [ndBg, ssf_lock.node]) {
			// Stops the tweens before the reset, so they cannot change the values again. The reset
			// is also needed after a complete animation, which leaves the lock at scale 1.8 and
			// opacity 0.
			engine.tweens.stopAllOf(node);
			node.setScale(1);
			node.opacity = 255;
		}
	}

	/** Orders a batch of goods. The batch gets the first free slot, even if the player tapped another slot. */
	private OnAddClick(): void {
		const { mBuildStore: store, mStaffIndex } = this;
		if (store) Get(M_BuildStore).AddCargo(store.id, mStaffIndex, false);
	}

	private OnUnlockClick(): void {
		const { mBuildStore: store, mStaffIndex, mSlot } = this;
		// The state is checked again at this point, because the slot may no longer be locked when
		// the callback arrives. The model gets only the store and the worker, not the index of
		// this slot.
		if (store && mSlot?.state === eLock) Get(M_BuildStore).UnlockCargo(store.id, mStaffIndex);
	}

	/** Opens the menu of the batch. The buttons act on this batch, even if it moves to another slot. */
	private OnOpClick(): void {
		const { mBuildStore: store, mStaffIndex: staffIndex, mSlot: slot } = this;
		if (!store || !slot) return;

		const model = Get(M_BuildStore);
		// Wraps a menu action so that it runs only if the batch is still among this worker's goods
		// at the time of the tap. If it has been sold or deleted meanwhile, the tap does nothing.
		const ifThere = (act: () => void) => () => {
			if (store.cargos[staffIndex].includes(slot)) act();
		};
		// The actions read slot.index when they run, not when the menu opens, so a batch that
		// moved from index 2 to 1 is addressed as 1. The store and staff index stay those of the
		// moment of opening.
		openBatchMenu(this.nodeOp, {
			building: store,
			// A function, so the menu can ask for the current value after the player has switched
			// it. In contrast, canSetAuto is worked out once, on opening.
			isAuto: () => slot.isAuto,
			canSetAuto: model.CanSetAuto(store.id),
			OnDetailClick: () => CommonHelper.ShowFloating_ItemInfo(slot.cargoId, true),
			OnDelClick: ifThere(() => model.DelCargo(store.id, staffIndex, slot.index)),
			OnRepeatClick: ifThere(() => model.ChangeAutoSign(store.id, staffIndex, slot.index, slot.isAuto)),
			seller: { storeId: store.id, staffIndex },
		});
	}
}
