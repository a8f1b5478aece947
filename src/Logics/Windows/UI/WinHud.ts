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
import { hesitation, pointingHand } from "../Item/hud/pointingHand";

/** Seconds after which the town has all that it needs from the network. */
const SETTLED = 3;

/** The main screen: calls heroes, leads to the large windows, of which one at a time is open, and knows the way home. */
@BFW.Decorator.RegisterWindow
export class WinHud extends BFW_Window<WinHudBehavior> {
	protected override mKey: string = EnumWindowType.eHud;
	protected override mLayerType = EnumWindowLayerType.eFirstFixedUI;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;

	private mTabs!: HudTabs;
	private mHops: Tween<Node> | null = null;
	private mIsFinding = false;
	/** Seconds since the last look at the clock. */
	private mDt = 1;

	override OnLoad(): void {
		const { Node_btn, ItemValueComponent_power, Button_onefind, Node_power_click } = this.Behavior;
		this.mTabs = new HudTabs(Node_btn, { onChange: () => this.UpdateUI(), onHomeAgain: () => this.FindHero() });
		Node_power_click.on("clip-stopped", this.hideBurst, this);
		ItemValueComponent_power.GetIsEnough = (power) => power > 0;
		this.onTap(Button_onefind, this.OnOneFindClick);

		this.onEvent(EnumGlobalEvent.eWeekMonthCardChange, this.SetMaxPower);
		this.onEvent(EnumBroadcastUrl.eClockZero, this.SetMaxPower);
		const point = () => this.pointOut();
		Get(M_Global).mlight_power.BeginBind().AddCallback(point).Sync().Run().EndBind();
		InputCheck.ListenInput(point); // whoever touches the screen needs no hand
		InputCheck.ListenInput(point, hesitation());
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

	/** The first search finds its window ready. */
	override async OnAfterOpenAction(): Promise<void> {
		await engine.waits.wait(SETTLED);
		await BFW.UIMgr.LoadWindow(EnumWindowType.eSelectHero);
	}

	override OnRegisterEvent(): void {
		const { UIMgr } = BFW;
		const { mTabs } = this;
		UIMgr.RegisterAfterOpenWindowEvent(mTabs.OnWinOpen, mTabs);
		UIMgr.RegisterBeforeCloseWindowEvent(mTabs.OnWinClose, mTabs);
		this.endLater(() => UIMgr.UnregisterAfterOpenWindowEvent(mTabs.OnWinOpen, mTabs));
		this.endLater(() => UIMgr.UnregisterBeforeCloseWindowEvent(mTabs.OnWinClose, mTabs));
		this.watchCovers();
		this.onEvent(EnumGlobalEvent.eStartGuide, this.pointOut);
		this.onEvent(EnumGlobalEvent.eFinishGuide, this.pointOut);
		this.onEvent(EnumGlobalEvent.eGotoBuildByTask, this.Beckon);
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

	/** Once, however fast the player taps. */
	private async FindHero(): Promise<void> {
		if (this.mIsFinding) return;
		if (Get(M_Global).Power <= 0) {
			BFW.UIMgr.Open(EnumWindowType.ePowerAd);
			return;
		}
		this.mIsFinding = true;
		try {
			if (await Get(C_Game).FindHero()) await this.showFound();
		} finally {
			this.mIsFinding = false;
		}
	}

	/** Some tasks are done by guests. Their way leads here, where the bell that calls them hops once the town is bright again. */
	private Beckon(system: EnumTaskSystemType, taskId: number): void {
		const { Node_light, Node_bell } = this.Behavior;
		const table = system === EnumTaskSystemType.eNovice ? TNoviceTask : TPlayerLevelTask;
		const isHere = table.getConfig(taskId)?.go_window === EnumWindowType.eHud;
		if (!isHere || !Node_light.active || this.mHops?.isRunning) return; // from mid-air it would not come down again

		this.mHops = tween(Node_bell).delay(0.3).jump(1, { height: 26, jumps: 3 });
		this.mHops.start();
	}

	private async showFound(): Promise<void> {
		this.Behavior.Node_power_click.active = true;
		this.Behavior.Animation_power_click.play();
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eFindHero);
		this.UpdatePowerTime();
		await BFW.UIMgr.Open(EnumWindowType.eSelectHero);
	}

	private hideBurst(): void {
		this.Behavior.Node_power_click.active = false;
	}

	private OnOneFindClick(): void {
		if (Get(M_Game).CanAddHero) BFW.UIMgr.Open(EnumWindowType.eOneFindTip);
		else Managers.FlutterMsgMgr.ShowOneInCenter("英雄数量已满");
	}

	// ---- what is shown

	private UpdateUI(): void {
		this.Behavior.WinHudTask_task.UpdateTask();
		this.pointOut();
		this.UpdateOneFind();
	}

	/** The bell rings and shines while heroes can be called. */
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

	/** The month card raises it. With full power the clock stops. */
	private SetMaxPower(): void {
		const player = Get(M_Global);
		if (player.Power >= player.GetMaxPower()) player.UpdatePower();
		this.Behavior.ItemValueComponent_power.SetMaxVal(player.GetMaxPower());
	}

	private UpdatePowerTime(): void {
		this.Behavior.Label_time.text = Get(C_Global).GetPowerTimeStr();
	}

	/** Looked at a frame later, when the window that opens is known. */
	private watchCovers(): void {
		const { UIMgr } = BFW;
		const look = () => void engine.timers.setTimeout(() => this.pointOut());
		UIMgr.RegisterBeforeOpenWindowEvent(look);
		UIMgr.RegisterAfterCloseWindowEvent(look);
		this.endLater(() => UIMgr.UnregisterBeforeOpenWindowEvent(look));
		this.endLater(() => UIMgr.UnregisterAfterCloseWindowEvent(look));
	}

	/** A beginner's task may point at the search, or its button at the way there. */
	private pointOut(): void {
		this.Behavior.Node_light_tip.active = pointingHand() === "bell";
		this.Behavior.WinHudTask_task.UpdateHand();
	}
}
