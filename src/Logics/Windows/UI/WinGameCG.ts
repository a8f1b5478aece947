import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumConfig, EnumWindowType } from "@/Datas/TableConfig";
import type { Clip } from "@/Engine/Animation/Clip";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGuide_TriggerGuideId } from "@/Logics/Managers/GuideManager/EnumGuide_TriggerGuideId";
import { Managers } from "@/Logics/Managers/Managers";
import type { WinGameCGBehavior } from "../Behavior/WinGameCGBehavior";

/** Number of panels that follow after the first panel of the second page. */
const PANELS_LEFT_AT_PAGE_TURN = 4;

/** Window with the opening cartoon. The next panel appears after a tap or after a pause. */
@BFW.Decorator.RegisterWindow
export class WinGameCG extends BFW_Window<WinGameCGBehavior> {
	protected override mKey: string = EnumWindowType.eGameCG;
	protected override mLayerType = EnumWindowLayerType.eTop;
	/** Clips of the panels that have not appeared yet. */
	private clips: Clip[] = [];
	/** Clip of the current panel. Undefined after the last panel. */
	private curClip: Clip | undefined;
	private timeout = 0;
	/** True if the clip of the current panel has ended. */
	private isEnd = false;

	override OnRegisterEvent(): void {
		const { Button_next, Button_jump, Node_GameCG, Animation_GameCG } = this.Behavior;
		this.onTap(Button_next, this.OnClick);
		this.onTap(Button_jump, this.finish);
		Node_GameCG.on("clip-stopped", this.onClipStopped, this);
		this.runOnClose(() => Node_GameCG.off("clip-stopped", this.onClipStopped, this));
		// On a slow device, the first clip may have ended before the listener was added.
		if (!Animation_GameCG.currentClip) this.onClipStopped();
	}

	override OnOpen(): void {
		this.clips = [...this.Behavior.Animation_GameCG.clips];
		this.PlayClip();
	}

	override OnClose(): void {
		engine.timers.clear(this.timeout);
		BFW.UIMgr.ReleaseWindow(this.Key);
	}

	PlayClip(): void {
		this.isEnd = false;
		this.curClip = this.clips.shift();
		if (!this.curClip) {
			this.callAfterPause(this.OnClick);
			return;
		}
		if (this.clips.length === PANELS_LEFT_AT_PAGE_TURN) this.Behavior.Node_GameCG.children[0].active = false;
		engine.platform.console.log(`当前播放:${this.curClip.name}`);
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.ePage);
		this.Behavior.Animation_GameCG.play(this.curClip.name);
	}

	OnClick(): void {
		if (!this.curClip) {
			this.finish();
		} else if (this.isEnd) {
			engine.timers.clear(this.timeout);
			this.PlayClip();
		}
	}

	private onClipStopped(): void {
		this.isEnd = true;
		this.callAfterPause(this.PlayClip);
	}

	/** Calls the function after a pause, unless the player taps before that. */
	private callAfterPause(callback: () => void): void {
		const seconds = CommonHelper.GetTableConfig(EnumConfig.autoCG);
		this.timeout = engine.timers.setTimeout(() => callback.call(this), seconds * 1000);
	}

	private finish(): void {
		engine.timers.clear(this.timeout);
		this.close();
		Managers.GuideMgr.TriggerSubGuide(EnumGuide_TriggerGuideId.eGameCGClick);
	}
}
