import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { ScrollGroup } from "@/Engine/Controls/ScrollGroup";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { toWorld } from "@/Engine/Scene/Space";
import { EnumScrollMoveState } from "./EnumScrollMoveState";

/**
 * The game's scroll view. One may lie in another: the first few pixels of a drag say which of them scrolls.
 * The outer one hears of every touch first.
 */
export class ScrollView extends ScrollArea {
	private mMoveState = EnumScrollMoveState.eNone;
	/** The scroll view inside this one on whose own node the touch began. */
	private mChildNestedScrollView: ScrollView | null = null;

	override onEnable(): void {
		super.onEnable();
		this.stopScroll();
		if (this.content) this.bringBack(this.content);
	}

	/** Whether the touch is for a scroll view inside this one. */
	hasNestedViewGroup(event: NodeEvent): boolean {
		if (event.phase !== "capture") return false;

		const inner = event.target?.getComponent(ScrollGroup);
		return inner instanceof ScrollView ? this.CheckNestedScrollView(event, inner) : inner !== null;
	}

	/** The same for a touch on an inner view's own node. */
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

	/** Once a touch: does the drag go the way in which this view scrolls? */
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

		// A finger that stops the content goes on moving it: nothing inside has heard of this touch.
		if (this.isGliding) this.mMoveState = EnumScrollMoveState.eSelfMove;
		this.takeHold(event);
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
		else this.stopOwn(event);
	}

	protected override touchEnd(event: NodeEvent): void {
		if (!this.isRunning || this.hasNestedViewGroup(event)) return;

		const isInner = this.isLeftToInnerView(event);
		this.letGo(event);
		if (this.mMoveState === EnumScrollMoveState.eSelfMove) event.stop();
		else if (isInner) this.stopOwn(event);
		else this.passOn(event);
		this.mMoveState = EnumScrollMoveState.eNone;
	}

	/** The finger is on something in a view inside this one, and that view scrolls. */
	private isLeftToInnerView(event: NodeEvent): boolean {
		return this.mMoveState === EnumScrollMoveState.eChildMove && this.isForInnerGroup(event);
	}

	/** Content that lies past one side of the view, and shows a gap there, goes back to that side. */
	private bringBack(content: Node): void {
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
