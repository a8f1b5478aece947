import { NodeContainer } from "@/Components/Base/NodeContainer";
import { EnumTransmitTriggerType } from "@/Components/Other/EnumTransmitTriggerType";
import { HollowOutRectMask } from "@/Components/Other/HollowOutRectMask";
import { RectTransmitTouch } from "@/Components/Other/RectTransmitTouch";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { TSubGuideRow } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { Util_Game } from "@/Utils/Util_Game";
import { Managers } from "../Managers";
import { appear } from "./appear";
import { EnumGuideModeType } from "./EnumGuideModeType";
import { EnumGuideOperation } from "./EnumGuideOperation";
import type { GuideDisplayParam } from "./GuideDisplay";

const DARKNESS = 150;

/**
 * Mask that covers the screen during a guide step. Decides which touches reach the game and which touches end the step.
 */
export class GuideClickMask extends Component {
	private static sGuideClickMask: GuideClickMask | null = null;

	private mGuideTransmitTouch!: RectTransmitTouch;
	private mHollowOutRectMask!: HollowOutRectMask;
	private mTargets: readonly NodeContainer[] = [];
	private mTouchTargets: readonly NodeContainer[] = [];
	/** Positions of the targets when the holes in the mask were cut, as text. */
	private mTargetPositions = "";

	static Show(parent: Node, param: GuideDisplayParam): void {
		if (!GuideClickMask.sGuideClickMask?.isValid) GuideClickMask.Create(parent);
		GuideClickMask.sGuideClickMask?.Show(param);
	}

	static Hide(): void {
		GuideClickMask.sGuideClickMask?.Hide();
	}

	static Create(parent: Node): void {
		GuideClickMask.sGuideClickMask = new Node("[GuideClickMask]").addComponent(GuideClickMask);
		GuideClickMask.sGuideClickMask.Create(parent);
	}

	Create(parent: Node): void {
		this.node.setParent(parent);
		this.AddWidgetComponent(this.node, parent);
		this.AddRectTransmitTouch();
		this.AddHollowOutRectMask();
	}

	Show(param: GuideDisplayParam): void {
		const { guide, allNodeList, touchNodeList } = param;
		this.mHollowOutRectMask.node.active = guide.is_need_mask === 1;
		this.ResetTouchNode(guide, touchNodeList);
		this.ResetHollowOutNode(allNodeList);
		this.node.active = true;
		appear(this.mHollowOutRectMask.node);
		// Puts the mask behind the guide's windows. Otherwise, the mask would darken them.
		this.node.index = 0;
	}

	Hide(): void {
		this.node.active = false;
	}

	/** Cuts the holes in the mask again if a target has moved. */
	override arrange(): void {
		const positions = positionsOf(this.mTargets);
		if (positions === this.mTargetPositions) return;

		this.mTargetPositions = positions;
		this.mHollowOutRectMask.UpdateHollowOutRect();
	}

	AddRectTransmitTouch(): void {
		const node = new Node("ForceGuideTouch");
		node.setParent(this.node);
		this.AddWidgetComponent(node, this.node);
		this.mGuideTransmitTouch = node.addComponent(RectTransmitTouch);
	}

	AddHollowOutRectMask(): void {
		const node = new Node("HollowOutRectMask");
		node.setParent(this.node);
		this.mHollowOutRectMask = node.addComponent(HollowOutRectMask);
		this.mHollowOutRectMask.SetMask(Util_Game.GetWhiteColorSpriteFrame(), 0, DARKNESS);
	}

	/** Makes the node cover the target, also after the target has changed its size. */
	AddWidgetComponent(node: Node, target: Node): void {
		(node.getComponent(Widget) ?? node.addComponent(Widget)).cover(target);
	}

	ResetTouchNode({ mode_type, operation }: TSubGuideRow, targets: readonly NodeContainer[]): void {
		const filter = this.mGuideTransmitTouch;
		const triggerType = this.GetTouchTriggerType(operation);
		const isEndless = mode_type === EnumGuideModeType.eThroughNotTriggerGuide;
		const isAfterMove = triggerType === EnumTransmitTriggerType.eClickUpAfterMove;
		const isOnlyTargets = this.GetIsOnlyTouchAssignRect(mode_type, targets.length);
		this.mTouchTargets = targets;
		filter.isTransmit = this.GetTouchIsTransmit(mode_type);
		filter.triggerType = triggerType;
		filter.ResetTransmitNodes(targets);
		filter.RegisterRectClickEvent(isEndless || isAfterMove ? this.EndStepIfTargetsGone : this.TriggerGuide);
		filter.RegisterOtherClickEvent(isEndless || isOnlyTargets ? this.EndStepIfTargetsGone : this.EndStep);
	}

	GetTouchTriggerType(operation: number): EnumTransmitTriggerType {
		switch (operation) {
			case EnumGuideOperation.eClickUp:
				return EnumTransmitTriggerType.eClickUpNoMove;
			case EnumGuideOperation.eAmplification:
			case EnumGuideOperation.eDrop:
				return EnumTransmitTriggerType.eClickUpAfterMove;
			default:
				return EnumTransmitTriggerType.eClickDown;
		}
	}

	/** Returns whether the targets receive their touches. */
	GetTouchIsTransmit(mode: number): boolean {
		return mode !== EnumGuideModeType.eNoThroughForce && mode !== EnumGuideModeType.eNoThroughWeaken;
	}

	/** Returns whether touches outside the targets are ignored as long as the targets are visible. */
	GetIsOnlyTouchAssignRect(mode: number, targets: number): boolean {
		const isWeak = mode === EnumGuideModeType.eThroughWeaken || mode === EnumGuideModeType.eNoThroughWeaken;
		return targets > 0 && !isWeak;
	}

	readonly TriggerGuide = (): void => {
		Managers.GuideMgr.TriggerCurSubGuide();
	};

	/** Ends the step with a click sound. No button receives this touch, so no button plays the sound. */
	readonly EndStep = (): void => {
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eClick);
		this.TriggerGuide();
	};

	/** Ends the step if all its targets have disappeared. Otherwise, the player could not continue. */
	private readonly EndStepIfTargetsGone = (): void => {
		const isGone = this.mTouchTargets.length > 0 && !this.mTouchTargets.some(({ Node }) => Node.isLive);
		if (isGone) this.EndStep();
	};

	ResetHollowOutNode(targets: readonly NodeContainer[]): void {
		this.mTargets = [...targets, ...targets.flatMap(redPointsOn)];
		this.mTargetPositions = positionsOf(this.mTargets);
		this.mHollowOutRectMask.DrawHollowOutRect(this.mTargets);
	}
}

/**
 * Returns the visible red points on a target. They need their own holes in the mask, because they can extend beyond the
 * target.
 */
function redPointsOn({ Node }: NodeContainer): NodeContainer[] {
	const pictures = Node.getComponentsInChildren(Sprite);
	const points = pictures.filter(({ node, picture }) => node.isLive && picture?.name === "red_point");
	return points.map(({ node }) => NodeContainer.Create(node));
}

function positionsOf(targets: readonly NodeContainer[]): string {
	return targets.flatMap((target) => target.GetWorldPoints().map(({ x, y }) => `${x} ${y}`)).join();
}
