import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { ScrollGroup } from "@/Engine/Controls/ScrollGroup";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { toWorld } from "@/Engine/Scene/Space";
import { EnumScrollMoveState } from "./EnumScrollMoveState";

/** Scroll view that can contain another scroll view. The direction of a drag decides which of the two scrolls. */
export class ScrollView extends ScrollArea {
	private mMoveState = EnumScrollMoveState.eNone;
	/** Inner scroll view that the player touches directly, not on one of its children. */
	private mChildNestedScrollView: ScrollView | null = null;

	override onEnable(): void {
		super.onEnable();
		this.stopScroll();
		if (this.content) this.closeGap(this.content);
	}

	/**
	 * Returns whether this scroll view must leave the event to an inner scroll view. Only checks touches on the inner
	 * view itself. `isLeftToInnerView` checks touches on the inner view's children.
	 */
	hasNestedViewGroup(event: NodeEvent): boolean {
		if (event.phase !== "capture") return false;

		const inner = event.target?.getComponent(ScrollGroup);
		return inner instanceof ScrollView ? this.CheckNestedScrollView(event, inner) : inner !== null;
	}

	/** Returns whether this scroll view must leave the event to `inner`. Also remembers `inner` when a touch begins. */
	CheckNestedScrollView(event: NodeEvent, inner: ScrollView): boolean {
		const isOwn = this.mMoveState === EnumScrollMoveState.eSelfMove;
		switch (event.kind) {
			case "touch-start":
				this.mChildNestedScrollView = inner;
				return false;
			case "touch-move":
				if (this.mMoveState === EnumScrollMoveState.eNone || !this.mChildNestedScrollView) return false;
				if (isOwn) inner.mMoveState = EnumScrollMoveState.eParentMove;
				return !isOwn;
			case "touch-end":
				this.mChildNestedScrollView = null;
				return !isOwn;
			default:
				return false;
		}
	}

	/**
	 * Decides by the direction of the drag whether an inner scroll view may follow the finger. Decides only once per
	 * touch.
	 */
	CheckMoveState({ location, startLocation }: NodeEvent): void {
		if (this.mMoveState !== EnumScrollMoveState.eNone) return;

		const across = Math.abs(location.x - startLocation.x);
		const along = Math.abs(location.y - startLocation.y);
		const isOwnWay = this.horizontal ? this.vertical || across >= along : across <= along;
		this.mMoveState = isOwnWay ? EnumScrollMoveState.eSelfMove : EnumScrollMoveState.eChildMove;
	}

	protected override touchStart(event: NodeEvent): void {
		this.mMoveState = EnumScrollMoveState.eNone;
		if (!this.isRunning || this.hasNestedViewGroup(event)) return;

		// A touch that stops gliding content does not reach an inner scroll view. So this scroll view must follow the
		// finger.
		if (this.isGliding) this.mMoveState = EnumScrollMoveState.eSelfMove;
		this.beginTouch(event);
	}

	protected override touchMove(event: NodeEvent): void {
		if (!this.isRunning || this.hasNestedViewGroup(event)) return;

		if (!this.isLeftToInnerView(event)) this.drag(event);
		if (!this.cancelsInnerTouches) return;

		if (this.isDrag(event)) {
			this.cancelInner(event);
			this.CheckMoveState(event);
		}
		if (this.mMoveState === EnumScrollMoveState.eSelfMove) event.stop();
		else this.stopIfTarget(event);
	}

	protected override touchEnd(event: NodeEvent): void {
		if (!this.isRunning || this.hasNestedViewGroup(event)) return;

		const isInner = this.isLeftToInnerView(event);
		this.finishTouch(event);
		if (this.mMoveState === EnumScrollMoveState.eSelfMove) event.stop();
		else if (isInner) this.stopIfTarget(event);
		else this.passOnTap(event);
		this.mMoveState = EnumScrollMoveState.eNone;
	}

	/** Returns whether the touch is on an inner scroll view that follows the finger. */
	private isLeftToInnerView(event: NodeEvent): boolean {
		return this.mMoveState === EnumScrollMoveState.eChildMove && this.isForInnerGroup(event);
	}

	/** Closes a gap between the content and the edge of the view, by scrolling back. */
	private closeGap(content: Node): void {
		const [inner, outer] = [edgesOf(content), edgesOf(this.node)];
		if (inner.left > outer.left && inner.right > outer.right) this.scrollToLeft();
		else if (inner.right < outer.right && inner.left < outer.left) this.scrollToRight();
		else if (inner.bottom > outer.bottom && inner.top > outer.top) this.scrollToBottom();
		else if (inner.top < outer.top && inner.bottom < outer.bottom) this.scrollToTop();
	}
}

function edgesOf(node: Node) {
	const { width, height, anchorX, anchorY } = node;
	const { x, y }: Point = toWorld(node, { x: -anchorX * width, y: -anchorY * height });
	return { left: x, right: x + width, bottom: y, top: y + height };
}
