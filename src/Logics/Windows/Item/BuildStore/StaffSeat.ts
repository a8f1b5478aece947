/*
 * Draws one staff seat from the store's data and handles taps that buy the seat, hire a worker or
 * replace one. Show has to run first, because the other methods find their slot through the store
 * and index that it saves. The seat remembers the id of the worker it last drew, so the row can
 * compare it with the data and call EmployStaff when the two differ. Taps go to the model or to
 * the worker window, and only Show and EmployStaff redraw the whole seat. Both first stop running
 * animations, so that an old flip cannot disturb the new picture.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { clone } from "@/Engine/Prefab/clone";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { StoreStaffSlot } from "@/Logics/Games/Build/StoreStaffSlot";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { Util_String } from "@/Utils/Util_String";
import { staffSeatTip } from "../Building/staffSeatTip";

const { eLevelLock, eWaitUnlock, eUnlock, eEmployed } = EnumStoreStaffSlotState;
const REPLACE_PAUSE_MS = 5000;

/** Staff seat in a row of the store window: locked, for sale, free, or taken by a worker. */
export class StaffSeat extends Component {
	/** Dark layer over a seat that the player has not bought. */
	@stored ndDark!: Node;
	@stored nodeTip!: Node;
	@stored lbTip!: Label;
	@stored nodeStaffGrade!: Node;
	@stored ssfGrade!: StateSpriteFrame;
	@stored nodeStaffShadow!: Node;
	@stored spStaff!: Sprite;
	@stored btnSpStaff!: Button;
	@stored lbName!: Label;
	@stored spStaffSettled!: Node;
	@stored spNew!: Node;
	@stored spStaffCanUp!: Node;
	@stored btnAddStaff!: Button;
	@stored btnLockStaff!: Node;
	@stored btnUnlockStaff!: Button;
	@stored lbStaffUnlockCost!: Label;
	@stored ndStaffFinger!: Node;

	private mBuildStore!: BuildStore;
	private mStaffIndex = 0;
	/**
	 * Id of the worker at the last ShowStaff, or 0 if the seat had none. IsOutdated compares it
	 * with the data.
	 */
	private shownWorker = 0;
	private mIsUnlockStaffAction = false;
	/** Earliest time for the next change of workers, by store id. In milliseconds on the game clock. */
	private readonly mReplaceStaffCd = new Map<number, number>();

	override onLoad(): void {
		this.btnAddStaff.on("click", this.OnAddStaffClick, this);
		// Both buttons lead to the same choice of worker. ShowStaff shows this one on a taken seat
		// and btnAddStaff on a free one.
		this.btnSpStaff.on("click", this.OnAddStaffClick, this);
		this.btnUnlockStaff.on("click", this.OnUnlockStaffClick, this);
	}

	override onEnable(): void {
		BFW.EventMgr.On(EnumItemEvent.eItemChange, this.ItemChange, this);
	}

	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
		// A flip cut off halfway would otherwise leave the head flat when the row is shown again.
		this.stopStaffAction();
	}

	Show(store: BuildStore, staffIndex: number): void {
		this.mBuildStore = store;
		this.mStaffIndex = staffIndex;
		this.stopStaffAction();
		this.ShowStaff();
		this.showFace();
	}

	/** True if the seat's worker has changed since the seat was last updated. */
	get IsOutdated(): boolean {
		// An empty seat counts as worker 0. If worker 7 was drawn and the slot now has worker 9,
		// the result is true until ShowStaff stores 9.
		return (this.mStaffSlot.staff?.id ?? 0) !== this.shownWorker;
	}

	ShowFinger(): void {
		this.ndStaffFinger.active = this.mStaffSlot.isShowGuide;
	}

	/** Shows the seat's new worker with an animation. */
	async EmployStaff(): Promise<void> {
		this.stopStaffAction();
		const { node } = this.spStaff;
		// Has to be read before ShowStaff, which switches this node on for an employed worker.
		const wasEmpty = !node.active;
		// Runs before the first await, so shownWorker is already up to date when the caller
		// continues, and IsOutdated does not report the same change again during the flip.
		this.ShowStaff();
		// A seat that was empty has no old head to fold away, so it starts flat and only opens, in
		// 0.5 seconds. A replacement first closes the old head, which makes 1 second in all. A
		// falsy result of the tween ends the method, so a flip that did not finish changes nothing
		// more.
		if (wasEmpty) node.scaleY = 0;
		else if (!(await tween(node).to(0.5, { scaleY: 0 }).start())) return;

		// The picture changes while the head has no height, so the swap is not visible.
		this.showFace();
		if (!(await tween(node).to(0.5, { scaleY: 1 }).start())) return;
		// The stamp appears at full strength only after the head is open, then fades out. Nothing
		// waits for the fade, and stopStaffAction can cut it short.
		const stamp = this.spStaffSettled;
		stamp.opacity = 255;
		tween(stamp).to(0.8, { opacity: 0 }).start();
	}

	private get mStaffSlot(): StoreStaffSlot {
		// Looked up anew on each use, so callers see the current slot of the store. Fails if Show
		// has not yet set the store.
		return this.mBuildStore.staffs[this.mStaffIndex];
	}

	/**
	 * Sets everything except the head picture. That is left to showFace, because EmployStaff must
	 * keep the old face until the flip has closed.
	 */
	private ShowStaff(): void {
		const { mBuildStore, mStaffSlot: slot } = this;
		const { state, staff, unlockPropCount } = slot;
		this.ndDark.active = state === eLevelLock || state === eWaitUnlock;
		this.nodeStaffGrade.active = state === eEmployed;
		this.spStaff.node.active = state === eEmployed;
		this.btnSpStaff.node.active = state === eEmployed;
		this.nodeTip.active = state !== eEmployed;
		this.nodeStaffShadow.active = state !== eEmployed;
		this.btnLockStaff.active = state === eLevelLock;
		this.btnUnlockStaff.node.active = state === eWaitUnlock;
		this.btnAddStaff.node.active = state === eUnlock;
		this.spNew.active = state === eUnlock;
		this.lbTip.text = staffSeatTip(mBuildStore, slot);
		this.lbStaffUnlockCost.text = Util_String.TransformNumber(unlockPropCount);
		this.ShowFinger();
		this.ItemChange();
		this.shownWorker = staff?.id ?? 0;
		// Without a worker there is no name or quality to read.
		if (!staff) return;

		this.lbName.text = staff.config.name;
		this.ssfGrade.state = String(staff.quality);
	}

	private showFace(): void {
		const { staff } = this.mStaffSlot;
		if (staff) CommonHelper.SetSpriteFrame(this.spStaff, staff.HeadIcon);
	}

	/** Shows whether the player can raise a skill of the worker. */
	private ItemChange(): void {
		// Runs on each item change as well as on each redraw, since the items of the player can
		// change while the seat stays the same. An empty seat gives false.
		this.spStaffCanUp.active = this.mStaffSlot.staff?.CanUpSkill() ?? false;
	}

	private OnAddStaffClick(): void {
		const { mBuildStore: store, mStaffIndex: buildIndex, mStaffSlot } = this;
		// Milliseconds left before this store may change workers again. A store without an entry
		// counts as 0, so it has no pause. With 3200 left, the message rounds up to 4 seconds and
		// never shows 0.
		const pause = (this.mReplaceStaffCd.get(store.id) ?? 0) - NetData.TimeStamp;
		if (pause > 0) {
			Managers.FlutterMsgMgr.ShowOneInCenter(`更换过于频繁，请等待${Math.ceil(pause / 1000)}秒`);
			return;
		}
		const callBack = async (workerId: number) => {
			const model = Get(M_BuildStore);
			// The state is read when the player chooses, not when the window opens, so the choice
			// between replacing and adding fits the slot at that moment.
			if (mStaffSlot.state === eEmployed) await model.ReplaceStaff(store.id, buildIndex, workerId);
			else await model.AddStaff(store.id, buildIndex, workerId);
			// The pause starts when the model call has finished, not at the tap.
			this.mReplaceStaffCd.set(store.id, NetData.TimeStamp + REPLACE_PAUSE_MS);
		};
		// The key is left out entirely for an empty seat, so the window gets no preselected
		// worker.
		const chosen = mStaffSlot.staff ? { chooseId: mStaffSlot.staff.id } : {};
		BFW.UIMgr.Open(EnumWindowType.eChooseWorker, { buildId: store.id, buildIndex, callBack, ...chosen });
	}

	/** Buys the staff seat after a short animation. */
	private async OnUnlockStaffClick(): Promise<void> {
		// Store, index and slot are taken before the first await, so the purchase concerns the
		// tapped seat even if Show gives this component another one meanwhile.
		const { mBuildStore: store, mStaffIndex, mStaffSlot, btnUnlockStaff, spNew } = this;
		const { unlockProp, unlockPropCount } = mStaffSlot;
		// The flag blocks a second tap while the animation or the purchase is still running, which
		// would otherwise send the purchase twice.
		if (this.mIsUnlockStaffAction || mStaffSlot.state !== eWaitUnlock) return;
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) return;

		this.mIsUnlockStaffAction = true;
		spNew.active = true;
		tween(spNew).to(0.05, { scale: 1.2 }).to(0.05, { scale: 1 }).start();
		// The purchase is sent only after this effect, 0.2 seconds after the tap. The sign for a
		// free seat is therefore shown early, and is hidden again if the purchase fails.
		await growAndFade(this.nodeStaffShadow);
		const isPaid = await Get(M_BuildStore).UnlockStaff(store.id, mStaffIndex);
		if (isPaid) CommonHelper.ShowReduceItemTip(btnUnlockStaff.node, unlockProp, unlockPropCount);
		else spNew.active = false;
		this.mIsUnlockStaffAction = false;
	}

	/**
	 * Puts the head and the stamp into their resting state: head at full height, stamp invisible.
	 * Stopping comes first, because a running tween would overwrite these values.
	 */
	private stopStaffAction(): void {
		const [head, stamp] = [this.spStaff.node, this.spStaffSettled];
		engine.tweens.stopAllOf(head);
		engine.tweens.stopAllOf(stamp);
		head.scaleY = 1;
		stamp.opacity = 0;
	}
}

async function growAndFade(node: Node): Promise<void> {
	// Animates a copy, so the original keeps its scale and opacity and needs no reset. The copy is
	// destroyed when the tween ends.
	const copy = clone(node);
	copy.setParent(node.parent);
	await tween(copy).to(0.2, { scale: 2, opacity: 100 }).start();
	copy.destroy();
}
