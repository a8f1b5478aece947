import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { NodeEvent, NodeEventKind } from "@/Engine/Scene/NodeEvent";
import { toLocal } from "@/Engine/Scene/Space";
import { NodeContainer } from "../Base/NodeContainer";
import { EnumTransmitTriggerType } from "./EnumTransmitTriggerType";

/** Keeps every touch on its node from what lies beneath, except for some nodes: touches within their rectangles are handed on to them. */
export class RectTransmitTouch extends Component {
	@stored isTransmit = true;
	/** When the two callbacks are called. */
	@stored triggerType = EnumTransmitTriggerType.eClickDown;

	/** Where they overlap, the first one gets the touch. */
	private mContainerList: NodeContainer[] = [];
	private mRectClickEvent: (() => void) | null = null;
	private mOtherClickEvent: (() => void) | null = null;

	override onLoad(): void {
		this.node.swallow = true;
		this.node.on("touch-start", this.touchStart, this);
		this.node.on("touch-move", this.touchMove, this);
		this.node.on("touch-end", this.touchEnd, this);
		this.node.on("touch-cancel", this.touchCancel, this);
	}

	override onDestroy(): void {
		this.node.targetOff(this);
	}

	/** For one or many, nodes or containers. */
	ResetTransmitNodes(nodes?: unknown): void {
		this.mContainerList = NodeContainer.CreateList(nodes);
	}

	/** For taps within a rectangle; none takes the callback off. */
	RegisterRectClickEvent(callback: (() => void) | null): void {
		this.mRectClickEvent = callback;
	}

	RegisterOtherClickEvent(callback: (() => void) | null): void {
		this.mOtherClickEvent = callback;
	}

	/** Of the first rectangle over a point of the world; -1 when there is none. */
	GetClickRectIndex(point: Point): number {
		const local = toLocal(this.node, point);
		return this.mContainerList.findIndex((container) => container.IsContainerNodeLocalPoint(this.node, local));
	}

	private touchStart(event: NodeEvent): void {
		const rect = this.GetClickRectIndex(event.location);
		const isInside = this.isTransmit && rect >= 0;
		if (isInside) this.handOn(event, rect, "touch-start");
		else event.stop();
		if (this.triggerType === EnumTransmitTriggerType.eClickDown) this.tell(isInside);
	}

	private touchMove(event: NodeEvent): void {
		if (this.triggerType !== EnumTransmitTriggerType.eClickUpAfterMove) event.stop();
	}

	private touchEnd(event: NodeEvent): void {
		const rect = this.GetClickRectIndex(event.startLocation);
		const isInside = this.isTransmit && rect >= 0 && rect === this.GetClickRectIndex(event.location);
		this.handOn(event, rect, isInside ? "touch-end" : "touch-cancel");
		if (this.triggerType !== EnumTransmitTriggerType.eClickDown) this.tell(isInside);
	}

	/** The system broke the touch off: whoever holds it must let go. */
	private touchCancel(event: NodeEvent): void {
		this.handOn(event, this.GetClickRectIndex(event.startLocation), "touch-cancel");
	}

	private handOn(event: NodeEvent, rect: number, kind: NodeEventKind): void {
		const before = event.kind;
		event.kind = kind;
		this.mContainerList[rect]?.Node.dispatch(event);
		event.kind = before;
	}

	private tell(isInside: boolean): void {
		if (isInside) this.mRectClickEvent?.();
		else this.mOtherClickEvent?.();
	}
}
