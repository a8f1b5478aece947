import { TSubGuide } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { Managers } from "../Managers";

/** Invisible mask that blocks all touches, for example while a guide step is being prepared. */
export class GuideMask {
	private readonly mMask = new Node("[GuideTouchMask]");
	/** Text of the toast that appears after a tap on the mask. Empty if no toast appears. */
	private mCantTouchContext = "";

	constructor() {
		const { mMask } = this;
		mMask.active = false;
		mMask.addComponent(Widget).cover();
		mMask.on("touch-end", this.showToast, this);
		mMask.setParent(engine.scene.canvas); // in front of all windows, because their layers were added earlier
	}

	ShowGuideMask(stepId = 0): void {
		this.mCantTouchContext = TSubGuide.getConfig(stepId)?.can_touch_content ?? "";
		this.mMask.active = true;
	}

	HideGuideMask(): void {
		this.mCantTouchContext = "";
		this.mMask.active = false;
	}

	private showToast(): void {
		if (this.mCantTouchContext) Managers.FlutterMsgMgr.ShowOneInCenter(this.mCantTouchContext);
	}
}
