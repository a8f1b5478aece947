import { stored } from "../Prefab/stored";
import { engine } from "../Running";
import { type Box, boxAround, type Point } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import type { NodeEvent } from "../Scene/NodeEvent";
import { boxInParent, convert, localBox } from "../Scene/Space";
import type { ScrollBar } from "./ScrollBar";
import { ScrollGroup } from "./ScrollGroup";
import { FingerSpeed, TimedScroll } from "./ScrollMotion";

const BOUNCE_SECONDS = 0.35;
/**
 * Speed below which gliding content stops, in design units per second. Buttons ignore taps while the content moves, so
 * slow gliding must not last long.
 */
const MIN_GLIDE_SPEED = 50;
/** Distance that is longer than any content, in design units. */
const PAST_ANY_END = 1e9;

/** Area that shows a part of a larger content. The player can drag the content with a finger. */
export class ScrollArea extends ScrollGroup {
	@stored content: Node | null = null;
	/** Node whose box shows the content. If null, the component's own node is used. */
	@stored view: Node | null = null;
	@stored horizontal = false;
	@stored vertical = true;
	@stored inertia = true;
	/** Part of the speed that gliding content loses in each second, from 0 to 1. */
	@stored brake = 0.9;
	/** True if the content can move past its ends. The content then moves back gradually. */
	@stored elastic = true;
	/**
	 * True if dragging cancels the touch for the node under the finger. A pressed button is then released without a tap.
	 */
	@stored cancelsInnerTouches = true;
	/** Longest movement of a finger that still counts as a tap, in design units. */
	@stored tapRange = 7;
	@stored horizontalBar: ScrollBar | null = null;
	@stored verticalBar: ScrollBar | null = null;

	/** Ids of the fingers whose touch must not count as a tap on the node under the finger. */
	private readonly fingersWithoutTap = new Set<number>();
	private isHeld = false;
	private speed: Point = { x: 0, y: 0 };
	private timedScroll: TimedScroll | null = null;
	private readonly fingerSpeed = new FingerSpeed();

	override onEnable(): void {
		this.node.on("touch-start", this.touchStart, this, true);
		this.node.on("touch-move", this.touchMove, this, true);
		this.node.on("touch-end", this.touchEnd, this, true);
		this.node.on("touch-cancel", this.touchCancel, this, true);
		this.node.on("mouse-wheel", this.wheel, this);
		this.showBars();
	}

	override onDisable(): void {
		this.node.targetOff(this);
		this.isHeld = false;
		this.stopScroll();
	}

	override animate(dt: number): void {
		// If the touched node has disappeared, no event reports the end of the touch.
		if (this.isHeld && !engine.touches.isAnyDown) this.release();
		if (this.isHeld || !this.content) return;

		if (this.timedScroll) {
			const place = this.timedScroll.advance(dt);
			const isThere = this.timedScroll.isOver;
			if (isThere) this.timedScroll = null;
			this.moveContent(place);
			if (isThere) this.bounceBack(); // The content may have become smaller during the movement.
		} else if (this.speed.x || this.speed.y) {
			this.glide(dt);
		}
	}

	// ---- scrolling by code

	/**
	 * Scrolls until this point of the content is in the upper left corner of the view, or as close as possible. `x` is
	 * the distance from the left edge of the content, `y` from the upper edge.
	 */
	scrollToOffset(x: number, y: number, seconds = 0): void {
		const { view, content } = this.boxes();
		const anchor = this.anchorOffset(content);
		this.scrollTo({ x: view.x - x + anchor.x, y: topOf(view) + y - content.height + anchor.y }, seconds);
	}

	/**
	 * Scrolls to a relative position. `x` is 0 at the left end and 1 at the right end. `y` is 0 at the bottom and 1 at
	 * the top.
	 */
	scrollToRelative(x: number, y: number, seconds = 0): void {
		const { view, content } = this.boxes();
		const across = Math.max(0, content.width - view.width);
		const down = Math.max(0, content.height - view.height);
		this.scrollToOffset(across * x, down * (1 - y), seconds);
	}

	scrollToLeft(seconds = 0): void {
		this.scrollTo({ x: PAST_ANY_END }, seconds);
	}

	scrollToRight(seconds = 0): void {
		this.scrollTo({ x: -PAST_ANY_END }, seconds);
	}

	scrollToTop(seconds = 0): void {
		this.scrollTo({ y: -PAST_ANY_END }, seconds);
	}

	scrollToBottom(seconds = 0): void {
		this.scrollTo({ y: PAST_ANY_END }, seconds);
	}

	stopScroll(): void {
		this.timedScroll = null;
		this.speed = { x: 0, y: 0 };
	}

	/**
	 * Distance from the upper left corner of the view to the upper left corner of the content. `x` is positive to the
	 * right, `y` is positive upwards.
	 */
	get offset(): Point {
		const { view, content } = this.boxes();
		return { x: content.x - view.x, y: topOf(content) - topOf(view) };
	}

	get isScrolling(): boolean {
		return this.isHeld || this.timedScroll !== null || this.speed.x !== 0 || this.speed.y !== 0;
	}

	// ---- touches; subclasses can override these methods

	protected touchStart(event: NodeEvent): void {
		if (this.isRunning && !this.isForInnerGroup(event)) this.beginTouch(event);
	}

	protected touchMove(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		this.drag(event);
		if (!this.cancelsInnerTouches) return;

		if (this.isDrag(event)) this.cancelInner(event);
		this.stopIfTarget(event);
	}

	protected touchEnd(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		this.finishTouch(event);
		this.passOnTap(event);
	}

	protected touchCancel(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		if (!event.simulated) this.release();
		this.stopIfTarget(event);
	}

	/** Returns whether the touch belongs to another scroll area inside this one. */
	protected isForInnerGroup(event: NodeEvent): boolean {
		if (event.phase !== "capture") return false;
		for (let node = event.target; node && node !== this.node; node = node.parent) {
			if (node.getComponent(ScrollGroup)) return true;
		}
		return false;
	}

	/** Cancels the touch for the node under the finger. Does this at most once for each touch. */
	protected cancelInner(event: NodeEvent): void {
		if (this.fingersWithoutTap.has(event.id) || event.target === this.node) return;

		this.fingersWithoutTap.add(event.id);
		event.target?.dispatch(event.simulatedCancel());
	}

	protected isDrag({ location, startLocation }: NodeEvent): boolean {
		return Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > this.tapRange;
	}

	protected stopIfTarget(event: NodeEvent): void {
		if (event.phase === "target" && event.target === this.node) event.stop();
	}

	/** True if the content is moving while no finger holds it. */
	protected get isGliding(): boolean {
		return this.isScrolling && !this.isHeld;
	}

	protected beginTouch(event: NodeEvent): void {
		if (this.isGliding) this.fingersWithoutTap.add(event.id);
		else this.fingersWithoutTap.delete(event.id);
		this.press();
		this.passOnTap(event);
	}

	protected finishTouch(event: NodeEvent): void {
		this.node.emit("scroll-touch-up");
		if (!this.isDrag(event)) this.fingerSpeed.reset(); // Otherwise a tap could make the content glide.
		this.release();
	}

	/**
	 * Stops the event if the touch must not count as a tap on the node under the finger. Also stops events that were sent
	 * to this scroll area itself.
	 */
	protected passOnTap(event: NodeEvent): void {
		if (this.fingersWithoutTap.has(event.id)) event.stop();
		else this.stopIfTarget(event);
	}

	protected press(): void {
		if (!this.content) return;

		this.stopScroll();
		this.isHeld = true;
		this.fingerSpeed.reset();
	}

	protected drag(event: NodeEvent): void {
		const parent = this.content?.parent;
		if (!this.content || !parent) return;

		const from = convert(event.previousLocation, engine.scene.root, parent);
		const to = convert(event.location, engine.scene.root, parent);
		const by = { x: this.horizontal ? to.x - from.x : 0, y: this.vertical ? to.y - from.y : 0 };
		this.fingerSpeed.add(engine.platform.clock.ticks(), by);

		const { x, y } = this.content;
		const past = this.pastEnd({ x: x + by.x, y: y + by.y });
		if (this.elastic) this.moveContent({ x: x + by.x * (past.x ? 0.5 : 1), y: y + by.y * (past.y ? 0.5 : 1) });
		else this.moveContent({ x: x + by.x - past.x, y: y + by.y - past.y });
	}

	protected release(): void {
		if (!this.isHeld) return;

		this.isHeld = false;
		this.speed = this.inertia ? this.fingerSpeed.at(engine.platform.clock.ticks()) : { x: 0, y: 0 };
		this.bounceBack();
	}

	// ---- moving the content

	/**
	 * Scrolls with the mouse wheel. A scroll area that only scrolls horizontally leaves vertical wheel movements to an
	 * outer scroll area.
	 */
	private wheel(event: NodeEvent): void {
		const { scroll } = event;
		const canScroll = Math.abs(scroll.x) > Math.abs(scroll.y) ? this.horizontal : this.vertical;
		if (!this.content || !canScroll) return;

		this.stopScroll();
		const { x, y } = this.content;
		const target = { x: x + (this.horizontal ? scroll.x : 0), y: y + (this.vertical ? scroll.y : 0) };
		const past = this.pastEnd(target);
		this.moveContent({ x: target.x - past.x, y: target.y - past.y });
		event.stop();
	}

	private glide(dt: number): void {
		const { x, y } = this.content as Node;
		this.moveContent({ x: x + this.speed.x * dt, y: y + this.speed.y * dt });
		const kept = (1 - this.brake) ** dt;
		this.speed = { x: this.speed.x * kept, y: this.speed.y * kept };
		if (Math.hypot(this.speed.x, this.speed.y) < MIN_GLIDE_SPEED) this.speed = { x: 0, y: 0 };
		this.bounceBack();
	}

	/** Moves the content back if it is past an end. Elastic content moves back gradually, other content immediately. */
	private bounceBack(): void {
		const { x, y } = this.content as Node;
		const past = this.pastEnd({ x, y });
		if (!past.x && !past.y) return;

		this.speed = { x: 0, y: 0 };
		this.scrollTo({ x: x - past.x, y: y - past.y }, this.elastic ? BOUNCE_SECONDS : 0);
	}

	/**
	 * Moves the content's node to this position, but not past the ends of the content. If `x` or `y` is undefined, the
	 * node keeps its own value.
	 */
	private scrollTo(place: Partial<Point>, seconds: number): void {
		if (!this.content) return;

		this.stopScroll();
		const { x, y } = this.content;
		const past = this.pastEnd({ x, y, ...place });
		const end = { x: place.x === undefined ? x : place.x - past.x, y: place.y === undefined ? y : place.y - past.y };
		if (seconds > 0) this.timedScroll = new TimedScroll({ x: this.content.x, y: this.content.y }, end, seconds);
		else this.moveContent(end);
	}

	private moveContent({ x, y }: Point): void {
		const content = this.content as Node;
		if (x === content.x && y === content.y) return;

		content.setPosition(x, y);
		this.showBars();
		this.node.emit("scrolling");
	}

	/**
	 * Returns how far the content would be outside its allowed range if its node were at `place`. Content that is smaller
	 * than the view must stay in the view's upper left corner.
	 */
	private pastEnd(place: Point): Point {
		const { view, content } = this.boxes();
		const { x: nodeX, y: nodeY } = this.content as Node;
		const left = content.x + place.x - nodeX;
		const top = topOf(content) + place.y - nodeY;
		const lowestLeft = Math.min(view.x, view.x + view.width - content.width);
		const highestTop = Math.max(topOf(view), view.y + content.height);
		return {
			x: left - Math.min(view.x, Math.max(lowestLeft, left)),
			y: top - Math.max(topOf(view), Math.min(highestTop, top)),
		};
	}

	private showBars(): void {
		if (!this.content || !(this.horizontalBar || this.verticalBar)) return;

		const { view, content } = this.boxes();
		const { x, y } = this.offset;
		this.horizontalBar?.show(-x / content.width, view.width / content.width);
		this.verticalBar?.show(y / content.height, view.height / content.height);
	}

	/** Returns the boxes of the view and the content, both in the coordinates of the content's parent. */
	private boxes(): { view: Box; content: Box } {
		const content = this.content;
		const view = this.view ?? this.node;
		const own = localBox(view);
		if (!content?.parent || content.parent === view)
			return { view: own, content: content ? boxInParent(content) : own };

		const corners = [own, { x: own.x + own.width, y: own.y + own.height }];
		const { parent } = content;
		return { view: boxAround(corners.map((corner) => convert(corner, view, parent))), content: boxInParent(content) };
	}

	/** Returns the position of the content's node, measured from the lower left corner of the content's box. */
	private anchorOffset(content: Box): Point {
		const { x, y } = this.content ?? { x: 0, y: 0 };
		return { x: x - content.x, y: y - content.y };
	}
}

function topOf({ y, height }: Box): number {
	return y + height;
}
