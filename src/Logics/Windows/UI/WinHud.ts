import { InputCheck } from "@/Components/Other/InputCheck";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, EnumWindowType, TNoviceTask, TPlayerLevelTask } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { C_Shop } from "@/Logics/MVCS/Control/C_Shop";
import { C_Worker } from "@/Logics/MVCS/Control/C_Worker";
import { M_Activity } from "@/Logics/MVCS/Model/M_Activity";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import type { WinHudBehavior } from "../Behavior/WinHudBehavior";
import { HudTabs } from "../Item/hud/HudTabs";
import { pauseBeforeHelp, pointingHand } from "../Item/hud/pointingHand";

/**
 * Pause before the window of the hero search is loaded in advance, in seconds. Without the pause, the town could start
 * more slowly.
 */
const PRELOAD_DELAY_S = 3;

/** Window with the main controls: the bell for calling heroes, the tasks, and the buttons for the large windows. */
@BFW.Decorator.RegisterWindow
export class WinHud extends BFW_Window<WinHudBehavior> {
	protected override mKey: string = EnumWindowType.eHud;
	protected override mLayerType = EnumWindowLayerType.eFirstFixedUI;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;

	private mTabs!: HudTabs;
	private mBellJump: Tween<Node> | null = null;
	private mIsFinding = false;
	/** Time since `OnUpdate` last updated the power countdown, in seconds. */
	private mDt = 1;

	override OnLoad(): void {
		const { Node_btn, ItemValueComponent_power, Button_onefind, Node_power_click } = this.Behavior;
		this.mTabs = new HudTabs(Node_btn, { onChange: () => this.UpdateUI(), onHomeAgain: () => this.FindHero() });
		Node_power_click.on("clip-stopped", this.hideSearchEffect, this);
		ItemValueComponent_power.GetIsEnough = (power) => power > 0;
		this.onTap(Button_onefind, this.OnOneFindClick);

		this.onEvent(EnumGlobalEvent.eWeekMonthCardChange, this.SetMaxPower);
		this.onEvent(EnumBroadcastUrl.eClockZero, this.SetMaxPower);
		const update = () => this.updateHands();
		Get(M_Global).mlight_power.BeginBind().AddCallback(update).Sync().Run().EndBind();
		// Updates the pointing hands after each touch, and again after a pause without touches.
		InputCheck.ListenInput(update);
		InputCheck.ListenInput(update, pauseBeforeHelp());
		this.SetMaxPower();
	}

	override OnOpen(): void {
		this.UpdateUI();
		Get(C_Worker).CheckHasReward();
		Get(C_Shop).CheckRed();
		Get(M_Activity).UpdateRedPoint();
		Get(M_TaskBox).UpdateRedPoint();
		Managers.NoticeMgr.PlayNewNotice();
	}

	/** Loads the window of the hero search in advance, so that the first search opens faster. */
	override async OnAfterOpenAction(): Promise<void> {
		await engine.waits.wait(PRELOAD_DELAY_S);
		await BFW.UIMgr.LoadWindow(EnumWindowType.eSelectHero);
	}

	override OnRegisterEvent(): void {
		const { UIMgr } = BFW;
		const { mTabs } = this;
		UIMgr.RegisterAfterOpenWindowEvent(mTabs.OnWinOpen, mTabs);
		UIMgr.RegisterBeforeCloseWindowEvent(mTabs.OnWinClose, mTabs);
		this.runOnClose(() => UIMgr.UnregisterAfterOpenWindowEvent(mTabs.OnWinOpen, mTabs));
		this.runOnClose(() => UIMgr.UnregisterBeforeCloseWindowEvent(mTabs.OnWinClose, mTabs));
		this.watchWindows();
		this.onEvent(EnumGlobalEvent.eStartGuide, this.updateHands);
		this.onEvent(EnumGlobalEvent.eFinishGuide, this.updateHands);
		this.onEvent(EnumGlobalEvent.eGotoBuildByTask, this.makeBellJump);
		this.onEvent(EnumGlobalEvent.ePlayerLevelChange, this.UpdateUI);
		this.onEvent(EnumGlobalEvent.eRefreshWinHeroList, this.UpdateOneFind);
		this.onEvent(EnumItemEvent.eItemChange + EnumItemType.ePower, this.UpdateOneFind);
	}

	override OnUpdate(dt: number): void {
		this.mDt += dt;
		if (this.mDt <= 1) return;

		this.mDt = 0;
		this.UpdatePowerTime();
	}

	// ---- heroes

	/**
	 * Tries to open the hero search. Offers an ad if the player has no power. Ignores further taps until the search is
	 * open.
	 */
	private async FindHero(): Promise<void> {
		if (this.mIsFinding) return;
		if (Get(M_Global).Power <= 0) {
			BFW.UIMgr.Open(EnumWindowType.ePowerAd);
			return;
		}
		this.mIsFinding = true;
		try {
			if (await Get(C_Game).FindHero()) await this.openSearch();
		} finally {
			this.mIsFinding = false;
		}
	}

	/**
	 * Makes the bell jump if a task sends the player to this window. Does nothing if the player cannot call heroes now.
	 */
	private makeBellJump(system: EnumTaskSystemType, taskId: number): void {
		const { Node_light, Node_bell } = this.Behavior;
		const table = system === EnumTaskSystemType.eNovice ? TNoviceTask : TPlayerLevelTask;
		const isHere = table.getConfig(taskId)?.go_window === EnumWindowType.eHud;
		// A second jump during the first jump would leave the bell too high.
		if (!isHere || !Node_light.active || this.mBellJump?.isRunning) return;

		this.mBellJump = tween(Node_bell).delay(0.3).jump(1, { height: 26, jumps: 3 });
		this.mBellJump.start();
	}

	private async openSearch(): Promise<void> {
		this.Behavior.Node_power_click.active = true;
		this.Behavior.Animation_power_click.play();
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eFindHero);
		this.UpdatePowerTime();
		await BFW.UIMgr.Open(EnumWindowType.eSelectHero);
	}

	private hideSearchEffect(): void {
		this.Behavior.Node_power_click.active = false;
	}

	private OnOneFindClick(): void {
		if (Get(M_Game).CanAddHero) BFW.UIMgr.Open(EnumWindowType.eOneFindTip);
		else Managers.FlutterMsgMgr.ShowOneInCenter("英雄数量已满");
	}

	// ---- updates of the view

	private UpdateUI(): void {
		this.Behavior.WinHudTask_task.UpdateTask();
		this.updateHands();
		this.UpdateOneFind();
	}

	/**
	 * Updates the bell, and the button that fills the town with heroes. The bell rings while the player can call heroes.
	 */
	private UpdateOneFind(): void {
		const { Node_light, Node_bell, Animation_bell, Node_onefind } = this.Behavior;
		const hasRoom = Get(M_Game).CanAddHero;
		const canFind = hasRoom && Get(M_Global).Power > 0;
		Node_light.active = canFind;
		if (canFind && !Animation_bell.currentClip) Animation_bell.play();
		if (!canFind) {
			Animation_bell.stop();
			Node_bell.angle = 0;
		}
		Node_onefind.active = this.mTabs.isHome && hasRoom && Get(C_Global).GetCanOneFind() && Get(M_NoviceTask).isAllDone;
	}

	/**
	 * Shows the maximum power, which is higher with a month card. If the player already has this much power, stops the
	 * countdown to the next point.
	 */
	private SetMaxPower(): void {
		const player = Get(M_Global);
		if (player.Power >= player.GetMaxPower()) player.UpdatePower();
		this.Behavior.ItemValueComponent_power.SetMaxVal(player.GetMaxPower());
	}

	private UpdatePowerTime(): void {
		this.Behavior.Label_time.text = Get(C_Global).GetPowerTimeStr();
	}

	/**
	 * Updates the pointing hands one frame after a window opens or closes, because a new window is not visible
	 * immediately.
	 */
	private watchWindows(): void {
		const { UIMgr } = BFW;
		const update = () => void engine.timers.setTimeout(() => this.updateHands());
		UIMgr.RegisterBeforeOpenWindowEvent(update);
		UIMgr.RegisterAfterCloseWindowEvent(update);
		this.runOnClose(() => UIMgr.UnregisterBeforeOpenWindowEvent(update));
		this.runOnClose(() => UIMgr.UnregisterAfterCloseWindowEvent(update));
	}

	/** Shows or hides the two pointing hands: at the bell, and at the novice task. */
	private updateHands(): void {
		this.Behavior.Node_light_tip.active = pointingHand() === "bell";
		this.Behavior.WinHudTask_task.UpdateHand();
	}
}
