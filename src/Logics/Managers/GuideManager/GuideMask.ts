import { TSubGuide } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { Managers } from "../Managers";

/** Keeps every touch from the game, unseen, while a step of the guide is being prepared. */
export class GuideMask {
	private readonly mMask = new Node("[GuideTouchMask]");
	/** What a tap is told meanwhile. */
	private mCantTouchContext = "";

	constructor() {
		const { mMask } = this;
		mMask.active = false;
		mMask.addComponent(Widget).cover();
		mMask.on("touch-end", this.tell, this);
		mMask.setParent(engine.scene.canvas); // above all windows, which have stood there from the start
	}

	ShowGuideMask(stepId = 0): void {
		this.mCantTouchContext = TSubGuide.getConfig(stepId)?.can_touch_content ?? "";
		this.mMask.active = true;
	}

	HideGuideMask(): void {
		this.mCantTouchContext = "";
		this.mMask.active = false;
	}

	private tell(): void {
		if (this.mCantTouchContext) Managers.FlutterMsgMgr.ShowOneInCenter(this.mCantTouchContext);
	}
}
