import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { NodeEvent, NodeEventKind } from "@/Engine/Scene/NodeEvent";
import { toLocal } from "@/Engine/Scene/Space";
import { NodeContainer } from "../Base/NodeContainer";
import { EnumTransmitTriggerType } from "./EnumTransmitTriggerType";

/** Blocks touches on all nodes behind its own node. If `isTransmit` is true, taps still reach the selected nodes. */
export class RectTransmitTouch extends Component {
	@stored isTransmit = true;
	/** Moment at which the callbacks for taps are called. */
	@stored triggerType = EnumTransmitTriggerType.eClickDown;

	/** Rectangles of the selected nodes. If two rectangles overlap, only the first node gets the tap. */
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

	/** Selects the nodes that get taps. See `NodeContainer.CreateList` for the allowed values. */
	ResetTransmitNodes(nodes?: unknown): void {
		this.mContainerList = NodeContainer.CreateList(nodes);
	}

	/** Sets the callback for taps that reach a selected node. Null removes the callback. */
	RegisterRectClickEvent(callback: (() => void) | null): void {
		this.mRectClickEvent = callback;
	}

	RegisterOtherClickEvent(callback: (() => void) | null): void {
		this.mOtherClickEvent = callback;
	}

	/** Returns the index of the first rectangle that contains the point, or -1. `point` is in world coordinates. */
	GetClickRectIndex(point: Point): number {
		const local = toLocal(this.node, point);
		return this.mContainerList.findIndex((container) => container.IsContainerNodeLocalPoint(this.node, local));
	}

	private touchStart(event: NodeEvent): void {
		const rect = this.GetClickRectIndex(event.location);
		const isInside = this.isTransmit && rect >= 0;
		if (isInside) this.sendToNode(event, rect, "touch-start");
		else event.stop();
		if (this.triggerType === EnumTransmitTriggerType.eClickDown) this.reportTap(isInside);
	}

	private touchMove(event: NodeEvent): void {
		if (this.triggerType !== EnumTransmitTriggerType.eClickUpAfterMove) event.stop();
	}

	private touchEnd(event: NodeEvent): void {
		const rect = this.GetClickRectIndex(event.startLocation);
		const isInside = this.isTransmit && rect >= 0 && rect === this.GetClickRectIndex(event.location);
		this.sendToNode(event, rect, isInside ? "touch-end" : "touch-cancel");
		if (this.triggerType !== EnumTransmitTriggerType.eClickDown) this.reportTap(isInside);
	}

	/** Tells the touched node that the touch was cancelled. Otherwise a button would stay pressed. */
	private touchCancel(event: NodeEvent): void {
		this.sendToNode(event, this.GetClickRectIndex(event.startLocation), "touch-cancel");
	}

	private sendToNode(event: NodeEvent, rect: number, kind: NodeEventKind): void {
		const before = event.kind;
		event.kind = kind;
		this.mContainerList[rect]?.Node.dispatch(event);
		event.kind = before;
	}

	private reportTap(isInside: boolean): void {
		if (isInside) this.mRectClickEvent?.();
		else this.mOtherClickEvent?.();
	}
}
