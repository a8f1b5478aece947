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

/** Lies over the screen while a step is shown: lets the right touches through, notices the one that ends the step, and darkens the rest. */
export class GuideClickMask extends Component {
	private static sGuideClickMask: GuideClickMask | null = null;

	private mGuideTransmitTouch!: RectTransmitTouch;
	private mHollowOutRectMask!: HollowOutRectMask;
	private mTargets: readonly NodeContainer[] = [];
	private mTouched: readonly NodeContainer[] = [];
	/** Where the targets were when the holes were cut. */
	private mPlaces = "";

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
		this.node.index = 0; // beneath the guide's windows, which take no touches
	}

	Hide(): void {
		this.node.active = false;
	}

	/** The holes follow what scrolls or moves. */
	override arrange(): void {
		const places = placesOf(this.mTargets);
		if (places === this.mPlaces) return;

		this.mPlaces = places;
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

	/** Covers the target from now on. */
	AddWidgetComponent(node: Node, target: Node): void {
		(node.getComponent(Widget) ?? node.addComponent(Widget)).cover(target);
	}

	ResetTouchNode({ mode_type, operation }: TSubGuideRow, targets: readonly NodeContainer[]): void {
		const filter = this.mGuideTransmitTouch;
		const triggerType = this.GetTouchTriggerType(operation);
		const isEndless = mode_type === EnumGuideModeType.eThroughNotTriggerGuide;
		const isAfterMove = triggerType === EnumTransmitTriggerType.eClickUpAfterMove;
		const isOnlyTargets = this.GetIsOnlyTouchAssignRect(mode_type, targets.length);
		this.mTouched = targets;
		filter.isTransmit = this.GetTouchIsTransmit(mode_type);
		filter.triggerType = triggerType;
		filter.ResetTransmitNodes(targets);
		filter.RegisterRectClickEvent(isEndless || isAfterMove ? this.GoOnWithoutTarget : this.TriggerGuide);
		filter.RegisterOtherClickEvent(isEndless || isOnlyTargets ? this.GoOnWithoutTarget : this.GoOn);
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

	/** Whether the targets get their touches. */
	GetTouchIsTransmit(mode: number): boolean {
		return mode !== EnumGuideModeType.eNoThroughForce && mode !== EnumGuideModeType.eNoThroughWeaken;
	}

	/** Whether touches elsewhere count for nothing. */
	GetIsOnlyTouchAssignRect(mode: number, targets: number): boolean {
		const isWeak = mode === EnumGuideModeType.eThroughWeaken || mode === EnumGuideModeType.eNoThroughWeaken;
		return targets > 0 && !isWeak;
	}

	readonly TriggerGuide = (): void => {
		Managers.GuideMgr.TriggerCurSubGuide();
	};

	/** No button gets this tap, so none sounds. */
	readonly GoOn = (): void => {
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eClick);
		this.TriggerGuide();
	};

	/** What the player shall touch may be sold or closed meanwhile. Then any touch goes on. */
	private readonly GoOnWithoutTarget = (): void => {
		const isGone = this.mTouched.length > 0 && !this.mTouched.some(({ Node }) => Node.isLive);
		if (isGone) this.GoOn();
	};

	ResetHollowOutNode(targets: readonly NodeContainer[]): void {
		this.mTargets = [...targets, ...targets.flatMap(redPointsOn)];
		this.mPlaces = placesOf(this.mTargets);
		this.mHollowOutRectMask.DrawHollowOutRect(this.mTargets);
	}
}

/** They reach over the edge of what they mark, and would be half dark. */
function redPointsOn({ Node }: NodeContainer): NodeContainer[] {
	const pictures = Node.getComponentsInChildren(Sprite);
	const points = pictures.filter(({ node, picture }) => node.isLive && picture?.name === "red_point");
	return points.map(({ node }) => NodeContainer.Create(node));
}

function placesOf(targets: readonly NodeContainer[]): string {
	return targets.flatMap((target) => target.GetWorldPoints().map(({ x, y }) => `${x} ${y}`)).join();
}
