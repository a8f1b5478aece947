/*
 * Drives the launch screen by two events. A progress event moves the bar and its label, while a
 * button event stores a callback and flips `mVMButtonActive`, whose bound callback swaps the
 * loading view for the login view. A tap on the login button flips the value back and runs the
 * stored callback, so the sender of the event decides what follows. `OnLoad` must give the closing
 * action its `Window`, because the action reaches the bar through it.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { MVVM } from "@/Core/MVVM/QKL_MVVM";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import {
	type EnumLaunchProgressInfo,
	EnumLaunchWindowType,
	LAUNCH_BUTTON,
	LAUNCH_PROGRESS_EVENT,
	LAUNCH_PROGRESS_INFO,
	type LaunchProgress,
} from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";
import { WinLaunchAction } from "./WinLaunchAction";
import type { WinLaunchBehavior } from "./WinLaunchBehavior";

/** Window that covers the screen until the town is ready. Shows the start-up's progress or a button. */
@BFW.Decorator.RegisterWindow
export class WinLaunch extends BFW_Window<WinLaunchBehavior> {
	protected override mKey: string = EnumLaunchWindowType.eLaunch;
	protected override mLayerType = EnumWindowLayerType.eTop;
	/**
	 * Kept so that the next progress event can stop it. Otherwise two tweens would write `fill` at
	 * the same time.
	 */
	private mTween: Tween<ProgressBar> | null = null;
	private readonly mVMButtonActive = new MVVM.VM(false, true);
	/**
	 * Comes with the button event. A later event replaces it, and while it is null a tap on the
	 * login button only switches the view.
	 */
	private mEnterNextProgressCb: (() => void) | null = null;

	override OnLoad(): void {
		this.Action = new WinLaunchAction();
		this.Action.Window = this;
		this.mVMButtonActive.BeginBind().AddCallback(this.OnVMButtonActiveCb).Run().Sync().EndBind(this);

		const { ProgressBar_Load, Label_Version, Label_BuildTime, Node_BuildTime } = this.Behavior;
		const { VisibleVersion, BuildTime, IsOnline } = LaunchSetting.Instance;
		ProgressBar_Load.fill = 0;
		Label_Version.text = VisibleVersion;
		Label_BuildTime.text = BuildTime;
		Node_BuildTime.active = !IsOnline;
	}

	override OnOpen(): void {
		this.Behavior.Node_CloseAgeTip.active = false;
	}

	override OnRegisterEvent(): void {
		const { Button_Login, Button_OpenAgeTip, Button_CloseAgeTip } = this.Behavior;
		this.onEvent(LAUNCH_PROGRESS_EVENT, this.OnLaunchProgressEvent);
		this.onEvent(LAUNCH_BUTTON, this.OnLaunchButtonEvent);
		this.onTap(Button_OpenAgeTip, this.ClickEndOpenAgeTip);
		this.onTap(Button_CloseAgeTip, this.ClickEndCloseAgeTip);
		this.onTap(Button_Login, this.ClickEndLogin);
	}

	/** Releases the window, because it is not needed again in this run. */
	override OnClose(): void {
		this.Behavior.Node_CloseAgeTip.active = false;
		BFW.UIMgr.ReleaseWindow(this.Key);
	}

	/** Moves the progress bar. `part` is the finished part of the stage, from 0 to 1. */
	private OnLaunchProgressEvent(stage: EnumLaunchProgressInfo, part = 1): void {
		const { progress, info } = LAUNCH_PROGRESS_INFO[stage] as LaunchProgress;
		// The entry before this stage gives the start of its range. Without such an entry the
		// range starts at 0.
		const base = LAUNCH_PROGRESS_INFO[(stage - 1) as EnumLaunchProgressInfo]?.progress ?? 0;
		const { ProgressBar_Load, Label_Progress } = this.Behavior;
		this.mTween?.stop();
		Label_Progress.text = info;
		this.mTween = tween<ProgressBar>(ProgressBar_Load);
		// The bar can still be behind, because the tween before was stopped halfway. This short
		// tween first brings it to the start of the range.
		if (ProgressBar_Load.fill < base) this.mTween.to(0.02, { fill: base });
		// Blends the two ends of the range: with `base` 0.2, `progress` 0.6 and `part` 0.5 the
		// target is 0.3 + 0.1 = 0.4. With `part` 1 it is `progress` itself.
		this.mTween.to(1, { fill: progress * part + base * (1 - part) }).start();
	}

	private OnLaunchButtonEvent(callback: () => void): void {
		this.mVMButtonActive.Value = true;
		this.mEnterNextProgressCb = callback;
	}

	private OnVMButtonActiveCb(isActive: boolean): void {
		const { Node_Login, Node_LoadContainer, Animation_life } = this.Behavior;
		Node_Login.active = isActive;
		Node_LoadContainer.active = !isActive;
		// The animation plays only while the start button is shown. Otherwise it would slow the loading down.
		if (isActive) Animation_life.play();
		else Animation_life.stop();
	}

	private ClickEndLogin(): void {
		this.mVMButtonActive.Value = false;
		this.mEnterNextProgressCb?.();
	}

	private ClickEndOpenAgeTip(): void {
		this.Behavior.Node_CloseAgeTip.active = true;
	}

	private ClickEndCloseAgeTip(): void {
		this.Behavior.Node_CloseAgeTip.active = false;
	}
}
