import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal } from "@/Engine/Scene/Space";
import { GuideDisplay, type GuideDisplayParam } from "@/Logics/Managers/GuideManager/GuideDisplay";
import type { WinGuidePointBehavior } from "../Behavior/WinGuidePointBehavior";

/** The hand reaches so far to the right of its finger tip. */
const HAND_WIDTH = 90;

/** Points at what a step of the guide is about. It takes no touches: the guide's mask decides what they do. */
@BFW.Decorator.RegisterWindow
export class WinGuidePoint extends BFW_Window<WinGuidePointBehavior> {
	protected override mKey: string = EnumWindowType.eGuidePoint;
	protected override mLayerType = EnumWindowLayerType.eGuide;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;
	private mParam!: GuideDisplayParam;
	/** Of several that may be tapped, each is pointed at only until that has happened. */
	private targets: GuideDisplayParam["touchNodeList"] = [];

	override OnOpen(param: GuideDisplayParam): void {
		const { Node_Finger, Node_HightLight } = this.Behavior;
		const { eFinger, eHightLight } = GuideDisplay.StyleType;
		this.mParam = param;
		this.targets = param.touchNodeList;
		for (const { Node } of param.touchNodeList) this.leaveWhenTapped(Node);
		Node_Finger.active = param.guide.style.includes(eFinger);
		Node_HightLight.active = param.guide.style.includes(eHightLight);
		this.follow();
	}

	/** The target may scroll, or still be on its way to its place. */
	override OnLateUpdate(): void {
		this.follow();
	}

	private leaveWhenTapped(node: Node): void {
		const leave = () => {
			if (this.targets.length > 1) this.targets = this.targets.filter(({ Node }) => Node !== node);
		};
		node.on("touch-end", leave, this);
		this.endLater(() => node.off("touch-end", leave, this));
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
