/*
 * Presents a worker with name, building and quality, and plays an animation and perhaps a sound.
 * The level decides between two versions: level 1 is shown as a new worker, and a higher level as
 * a promotion. `canClose` links the animation to the close button: `OnOpen` resets it, the end of
 * the clip sets it, and `OnCloseClick` checks it.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import type { WinGotWorkerBehavior } from "../Behavior/WinGotWorkerBehavior";

/** Window that celebrates a new worker or a worker's new level. Cannot be closed during its animation. */
@BFW.Decorator.RegisterWindow
export class WinGotWorker extends BFW_Window<WinGotWorkerBehavior> {
	protected override mKey: string = EnumWindowType.eWorkerAnim;
	protected override mLayerType = EnumWindowLayerType.eTop;
	private canClose = false;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_close, this.OnCloseClick);
		this.Node.on("clip-finished", () => {
			this.canClose = true;
		});
	}

	override OnOpen(worker: WorkerInfo): void {
		// The listener in `OnLoad` only ever sets the flag to true. Without this reset, a second
		// opening could be closed during its animation.
		this.canClose = false;
		// A worker without level data counts as level 1 and so appears as new.
		const level = worker.lv?.lv ?? 1;
		this.showWorker(worker);
		this.showLevel(level);
		this.Node.getComponent(Animation)?.play();
		if (level > 1) BFW.AudioMgr.PlayEffect(EnumAudioUrl.elevelup);
	}

	private showLevel(level: number): void {
		const { StateSpriteFrame_title, Node_new, Label_lv } = this.Behavior;
		// Level 1 gives the title "new" and shows `Node_new`. Level 2 gives the title "lv" and
		// shows the label "Lv.2" instead.
		StateSpriteFrame_title.state = level > 1 ? "lv" : "new";
		Node_new.active = level === 1;
		Label_lv.node.active = level > 1;
		Label_lv.text = `Lv.${level}`;
	}

	private showWorker({ config, buildName, buildIcon, quality, Icon }: WorkerInfo): void {
		const { Label_name, Label_name2, Label_build_name } = this.Behavior;
		Label_name.text = config.name;
		Label_name2.text = config.name;
		Label_build_name.text = buildName;

		const { Sprite_quality, Sprite_quality2, Sprite_icon, Sprite_build_icon } = this.Behavior;
		CommonHelper.SetSpriteFrame(Sprite_quality, CommonHelper.GetWorkerQualityImg(quality));
		CommonHelper.SetSpriteFrame(Sprite_quality2, CommonHelper.GetWorkerQualityImg(quality, true));
		CommonHelper.SetSpriteFrame(Sprite_icon, Icon);
		CommonHelper.SetSpriteFrame(Sprite_build_icon, buildIcon);
	}

	private OnCloseClick(): void {
		// A tap during the animation is dropped, not remembered, so the player has to tap again
		// afterwards.
		if (this.canClose) this.close();
	}
}
