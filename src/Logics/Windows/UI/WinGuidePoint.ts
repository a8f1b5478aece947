import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal } from "@/Engine/Scene/Space";
import { GuideDisplay, type GuideDisplayParam } from "@/Logics/Managers/GuideManager/GuideDisplay";
import type { WinGuidePointBehavior } from "../Behavior/WinGuidePointBehavior";

/** Space that the hand needs to the right of `Node_Finger`, in design units. */
const HAND_WIDTH = 90;

/** Window that shows a hand or a frame at the target of a guide step. Does not block touches. */
@BFW.Decorator.RegisterWindow
export class WinGuidePoint extends BFW_Window<WinGuidePointBehavior> {
	protected override mKey: string = EnumWindowType.eGuidePoint;
	protected override mLayerType = EnumWindowLayerType.eGuide;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;
	private mParam!: GuideDisplayParam;
	/** Targets that the player has not tapped yet. The last target stays in the list even after a tap. */
	private targets: GuideDisplayParam["touchNodeList"] = [];

	override OnOpen(param: GuideDisplayParam): void {
		const { Node_Finger, Node_HightLight } = this.Behavior;
		const { eFinger, eHightLight } = GuideDisplay.StyleType;
		this.mParam = param;
		this.targets = param.touchNodeList;
		for (const { Node } of param.touchNodeList) this.removeTargetWhenTapped(Node);
		Node_Finger.active = param.guide.style.includes(eFinger);
		Node_HightLight.active = param.guide.style.includes(eHightLight);
		this.follow();
	}

	/** Updates the positions of the hand and the highlight, because the target may move. */
	override OnLateUpdate(): void {
		this.follow();
	}

	private removeTargetWhenTapped(node: Node): void {
		const remove = () => {
			if (this.targets.length > 1) this.targets = this.targets.filter(({ Node }) => Node !== node);
		};
		node.on("touch-end", remove, this);
		this.runOnClose(() => node.off("touch-end", remove, this));
	}

	private follow(): void {
		const { Node_Finger, Node_HightLight } = this.Behavior;
		const { fingerOffsetPos } = this.mParam;
		const [target] = this.targets;
		const { x, y } = target ? toLocal(this.Node, target.GetCenterPos(true)) : { x: 0, y: 0 };
		const { width, height } = target?.GetSize() ?? { width: 0, height: 0 };
		Node_HightLight.setPosition(x, y);
		for (const frame of Node_HightLight.children) frame.setSize(width, height);

		const fingerX = x + fingerOffsetPos.x;
		Node_Finger.setPosition(fingerX, y + fingerOffsetPos.y);
		const isAtEdge = fingerX + HAND_WIDTH > this.Node.width / 2;
		Node_Finger.scaleX = isAtEdge ? -1 : 1;
	}
}
