/*
 * Draws one chest seat from the state of its chest and turns taps into calls to the task box's
 * controller. `ShowInfo` and `HideInfo` store the chest, or null, and hand its state to
 * `showState`, which switches the parts of the view. While a chest is opening, `update` refreshes
 * price and time in each frame. Taps read the stored chest again and check its state before they
 * unlock, pay, discard, collect or preview.
 */
import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BUTTON_OUTLINES } from "@/Components/Pieces/colours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumReport, EnumWindowType } from "@/Datas/TableConfig";
import type { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumTeasureChestState } from "@/Logics/Defines/EnumTeasureChestState";
import type { TreasureChest } from "@/Logics/Games/Task/TreasureChest";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { C_TaskBox } from "@/Logics/MVCS/Control/C_TaskBox";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { WinTipParams } from "../../UI/WinTip";

const { eLock, eClose, eOpening, eCanGet } = EnumTeasureChestState;
/** How far a chest moves aside for the figure that opens the chest, in design units. */
const OPENING_X = 26;
/** Rotations of the shaking chest, in degrees. Their sum must be 0, otherwise the chest would end tilted. */
const SHAKE = [15, -15, -15, 15, 15, -15];

/** Seat for a chest: locked, free, or with a chest that is closed, opening or open. */
export class WinTaskBoxChestItem extends Component {
	/** Figure that is shown while the chest is opening. */
	@stored nd_tovik!: Node;
	@stored nd_red_point!: Node;
	@stored nd_light_bg!: Node;
	@stored btn_del!: Button;
	@stored btn_unlock!: Button;
	@stored ssf_unlock!: StateSpriteFrame;
	@stored btn_box!: Button;
	@stored lb_unlock!: Label;
	@stored lb_time!: Label;
	@stored sp_box!: Sprite;
	@stored sp_diamond!: Node;
	/** Sparkles over an open chest. */
	@stored sk_wait_get!: SkeletonPlayer;
	@stored btn_lock!: Node;
	@stored ad!: ADStateComponent;
	@stored ssf_lock!: StateSpriteFrame;
	/** Null if the seat is free. */
	private mChest: TreasureChest | null = null;
	/**
	 * Not null exactly while the chest is meant to shake, so `shake` also uses it as the on/off
	 * flag.
	 */
	private mShake: Tween<Node> | null = null;

	override onLoad(): void {
		this.btn_unlock.on("click", this.OnUnlock, this);
		this.btn_box.on("click", this.OnGetClick, this);
		this.btn_del.on("click", this.OnDel, this);
		// Only the model is told here. The lock's animation belongs to `HideInfo`, which has to be
		// called for the seat that became free.
		this.ad.adEndCallback = () => Get(M_TaskBox).UnlockSeat();
	}

	override update(): void {
		// The state is read from the chest in each frame, so the polling ends by itself as soon as
		// the chest is no longer opening.
		if (this.mChest?.state === eOpening) this.UpdateCountDown();
	}

	ShowInfo(chest: TreasureChest): void {
		this.node.active = true;
		this.mChest = chest;
		this.showState(chest.state);
		// A locked seat is also represented by a `TreasureChest`, but no chest picture is visible
		// then, so none is loaded.
		if (chest.state === eLock) return;

		const { box_icon } = chest.config;
		// The picture of an open chest is derived from the closed one: a path ending in
		// `box_close` would become `box_open`. Only the first "close" in the path is replaced, and
		// a path without it stays as it is.
		CommonHelper.SetSpriteFrame(this.sp_box, chest.state === eCanGet ? box_icon.replace("close", "open") : box_icon);
	}

	/** Shows a free seat. If the seat was locked until now, its lock opens with an animation. */
	HideInfo(): void {
		// Has to be read before `mChest` is cleared, because the old state is the only sign that a
		// lock was shown.
		const wasLocked = this.mChest?.state === eLock;
		this.mChest = null;
		this.showState(null);
		// `showState(null)` has just hidden the lock, and the animation switches it on again for
		// its own duration. It must therefore run second.
		if (wasLocked) this.UnlockAction();
	}

	// ---- taps

	private async OnUnlock(): Promise<void> {
		// The callback of the tip runs later, when `mChest` may already be another chest. The
		// local constant ties the payment to the chest that was tapped.
		const chest = this.mChest;
		if (chest?.state !== eClose && chest?.state !== eOpening) return;
		// With a goblin left, a closed chest starts to open without the tip. Otherwise, and for a
		// chest that is already opening, the player is offered to pay with diamonds.
		if (chest.state === eClose && Get(M_TaskBox).HaveLeftGoblin()) {
			await Get(C_TaskBox).UnlockChest(chest);
			// Otherwise a double tap would also offer to open the chest for diamonds.
			engine.touches.ignoreDoubleTap(this.btn_unlock.node);
			return;
		}
		// The two states have separate prices. For an opening chest this is the same value that
		// `UpdateCountDown` writes on the button.
		const price = chest.state === eClose ? chest.openDiamond : chest.quicklyOpenDiamond;
		const subject = Get(M_TaskBox).isUnlockAdditionalSeat ? "你的俩tovik都" : "你的tovik";
		const text = `${subject}太忙了！是否考虑给我点钻石帮你开呢？`;
		const open = () => this.payAndOpen(price, chest);
		BFW.UIMgr.Open(
			EnumWindowType.eTip,
			new WinTipParams(text, open, String(price), "立即解锁", false, null, null, null, true),
		);
	}

	private payAndOpen(price: number, chest: TreasureChest): void {
		// The balance is checked before the controller is called, so too few diamonds lead to a
		// tip and leave the chest untouched.
		if (!CommonHelper.CheckIsEnoughItem(EnumItemType.eDiamond, price)) {
			CommonHelper.ShowNotEnoughItemTip(EnumItemType.eDiamond);
			return;
		}
		Get(C_TaskBox).QuicklyOpen(chest);
		Managers.ReportMgr.Report(EnumReport.e扣钱_任务宝箱cd);
		Get(C_Global).UpdateMoney();
	}

	private OnGetClick(): void {
		if (!this.mChest) return;
		if (this.mChest.state === eCanGet) Get(C_TaskBox).OpenAndGetChestReward(this.mChest);
		else {
			// Reached by a closed or an opening chest, since `showState` hides this button on a
			// locked seat. The tap then only previews the reward.
			const items = CommonHelper.ChangeToItemList(this.mChest.config.reward);
			BFW.UIMgr.Open(EnumWindowType.eRewardPreview, items);
		}
	}

	private OnDel(): void {
		const chest = this.mChest;
		// Only a chest whose opening has not begun can be discarded. The button is visible in the
		// same state only.
		if (chest?.state !== eClose) return;

		const discard = () => Get(C_TaskBox).DiscardChest(chest);
		const text = "咦！？真的要丢掉这个宝箱吗？会丢掉丰富的奖励哦~";
		BFW.UIMgr.Open(EnumWindowType.eTip, new WinTipParams(text, discard, "确认丢弃", "丢弃宝箱"));
	}

	// ---- updates of the view

	private showState(state: EnumTeasureChestState | null): void {
		// Each part is set for every state, not only switched on, so the seat can change from any
		// state to any other without a separate cleanup. Null stands for a free seat, which shows
		// neither chest nor lock.
		const isOpen = state === eCanGet;
		this.btn_unlock.node.active = state === eClose || state === eOpening;
		const colour = state === eOpening ? "gold" : "green";
		this.ssf_unlock.state = colour;
		this.lb_unlock.outline = { width: 2.8, color: BUTTON_OUTLINES[colour] };
		this.sp_diamond.active = state === eOpening;
		this.btn_del.node.active = state === eClose;
		this.btn_box.node.active = state !== null && state !== eLock;
		this.btn_box.node.x = state === eOpening ? OPENING_X : 0;
		this.nd_tovik.active = state === eOpening;
		this.lb_time.node.active = state === eOpening;
		for (const node of [this.nd_red_point, this.sk_wait_get.node, this.nd_light_bg]) node.active = isOpen;
		this.btn_lock.active = state === eLock;
		// The caption is written for two states only, because the button is hidden in the others.
		// An opening chest shows its price there instead.
		if (state === eClose) this.lb_unlock.text = "开锁";
		if (state === eOpening) this.UpdateCountDown();
		this.shake(isOpen);
	}

	/**
	 * Updates the price and the remaining time. If the time is over, reading `CountDown_Hour` also marks the chest as
	 * open.
	 */
	private UpdateCountDown(): void {
		if (!this.mChest) return;

		this.lb_unlock.text = String(this.mChest.quicklyOpenDiamond);
		this.lb_time.text = this.mChest.CountDown_Hour;
	}

	private shake(isOn: boolean): void {
		// Repeated calls with the same state must not restart the movement. For example, a second
		// `ShowInfo` for an open chest compares true with true and returns, and the running
		// animation goes on.
		if (isOn === (this.mShake !== null)) return;

		const box = this.sp_box.node;
		this.mShake?.stop();
		this.mShake = null;
		// The animation may be stopped in the middle of a swing, so the chest is set upright by
		// hand.
		box.angle = 0;
		if (!isOn) return;

		const shake = tween(box);
		// The steps are relative, so the angle runs through 15, 0, -15, 0, 15 and 0. That takes 6
		// × 0.05 = 0.3 seconds, and a pause of 0.5 seconds follows before the next round.
		for (const angle of SHAKE) shake.by(0.05, { angle });
		this.mShake = shake.delay(0.5).repeat();
		this.mShake.start();
	}

	/** Plays the animation of the opening lock. */
	private async UnlockAction(): Promise<void> {
		const { btn_lock, ssf_lock } = this;
		const lock = ssf_lock.node;
		btn_lock.active = true;
		await tween(btn_lock).to(0.2, { scale: 1.8 }).to(0.05, { scale: 1 }).start();
		ssf_lock.state = "active";
		await tween(lock).to(0.2, { scale: 1.8, opacity: 0 }).start();
		// The seat may have received a new chest during the animation, so the current state
		// decides whether the lock stays visible.
		btn_lock.active = this.mChest?.state === eLock;
		// The lock was enlarged and faded out. Its picture, scale and opacity are restored so that
		// it looks closed if the seat is shown as locked again.
		ssf_lock.state = "idle";
		lock.setScale(1);
		lock.opacity = 255;
	}
}
