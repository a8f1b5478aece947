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
/** What glides more slowly than this comes to rest: it looks still, and a tap would only stop it. */
const SLOWEST = 50;
/** Beyond the end of any content. */
const FAR = 1e9;

/** A window onto a larger content that follows the finger, glides on and bounces back. */
export class ScrollArea extends ScrollGroup {
	@stored content: Node | null = null;
	/** What the content is seen through; without one the component's own node. */
	@stored view: Node | null = null;
	@stored horizontal = false;
	@stored vertical = true;
	@stored inertia = true;
	/** How much of the speed is lost each second, from 0 to 1. */
	@stored brake = 0.9;
	/** The content can be pulled past its ends and comes back. */
	@stored elastic = true;
	/** Once it is a drag, what lies under the finger lets go. */
	@stored cancelsInnerTouches = true;
	/** A touch that has moved further than this is a drag and no tap. */
	@stored tapRange = 7;
	@stored horizontalBar: ScrollBar | null = null;
	@stored verticalBar: ScrollBar | null = null;

	/** Fingers that are no tap for what lies under them: it has let go, or they only stopped the content. */
	private readonly taken = new Set<number>();
	private isHeld = false;
	private speed: Point = { x: 0, y: 0 };
	private way: TimedScroll | null = null;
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
		// What lay under the finger may be gone, and the end of the touch with it.
		if (this.isHeld && !engine.touches.isAnyDown) this.release();
		if (this.isHeld || !this.content) return;

		if (this.way) {
			const place = this.way.advance(dt);
			const isThere = this.way.isOver;
			if (isThere) this.way = null;
			this.moveContent(place);
			if (isThere) this.bounceBack(); // the content may have become smaller on the way
		} else if (this.speed.x || this.speed.y) {
			this.glide(dt);
		}
	}

	// ---- scrolling by code

	/** From the content's top left corner: x to the right, y down. Kept within the content. */
	scrollToOffset(x: number, y: number, seconds = 0): void {
		const { view, content } = this.boxes();
		const anchor = this.anchorOffset(content);
		this.scrollTo({ x: view.x - x + anchor.x, y: topOf(view) + y - content.height + anchor.y }, seconds);
	}

	/** 0 is the left end and the bottom end, 1 the right and the top. */
	scrollToRelative(x: number, y: number, seconds = 0): void {
		const { view, content } = this.boxes();
		const across = Math.max(0, content.width - view.width);
		const down = Math.max(0, content.height - view.height);
		this.scrollToOffset(across * x, down * (1 - y), seconds);
	}

	scrollToLeft(seconds = 0): void {
		this.scrollTo({ x: FAR }, seconds);
	}

	scrollToRight(seconds = 0): void {
		this.scrollTo({ x: -FAR }, seconds);
	}

	scrollToTop(seconds = 0): void {
		this.scrollTo({ y: -FAR }, seconds);
	}

	scrollToBottom(seconds = 0): void {
		this.scrollTo({ y: FAR }, seconds);
	}

	stopScroll(): void {
		this.way = null;
		this.speed = { x: 0, y: 0 };
	}

	/** How far the content's left and top edges lie from the view's: x is 0 or less, y 0 or more within the content. */
	get offset(): Point {
		const { view, content } = this.boxes();
		return { x: content.x - view.x, y: topOf(content) - topOf(view) };
	}

	get isScrolling(): boolean {
		return this.isHeld || this.way !== null || this.speed.x !== 0 || this.speed.y !== 0;
	}

	// ---- touches; derived views decide anew who scrolls

	protected touchStart(event: NodeEvent): void {
		if (this.isRunning && !this.isForInnerGroup(event)) this.takeHold(event);
	}

	protected touchMove(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		this.drag(event);
		if (!this.cancelsInnerTouches) return;

		if (this.isDrag(event)) this.cancelInner(event);
		this.stopOwn(event);
	}

	protected touchEnd(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		this.letGo(event);
		this.passOn(event);
	}

	protected touchCancel(event: NodeEvent): void {
		if (!this.isRunning || this.isForInnerGroup(event)) return;

		if (!event.simulated) this.release();
		this.stopOwn(event);
	}

	/** A scrolling group between this one and the target looks after the touch itself. */
	protected isForInnerGroup(event: NodeEvent): boolean {
		if (event.phase !== "capture") return false;
		for (let node = event.target; node && node !== this.node; node = node.parent) {
			if (node.getComponent(ScrollGroup)) return true;
		}
		return false;
	}

	/** What lies under the finger lets go, once a touch. */
	protected cancelInner(event: NodeEvent): void {
		if (this.taken.has(event.id) || event.target === this.node) return;

		this.taken.add(event.id);
		event.target?.dispatch(event.simulatedCancel());
	}

	protected isDrag({ location, startLocation }: NodeEvent): boolean {
		return Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > this.tapRange;
	}

	protected stopOwn(event: NodeEvent): void {
		if (event.phase === "target" && event.target === this.node) event.stop();
	}

	/** It moves by itself. */
	protected get isGliding(): boolean {
		return this.isScrolling && !this.isHeld;
	}

	protected takeHold(event: NodeEvent): void {
		if (this.isGliding) this.taken.add(event.id);
		else this.taken.delete(event.id);
		this.press();
		this.passOn(event);
	}

	protected letGo(event: NodeEvent): void {
		this.node.emit("scroll-touch-up");
		if (!this.isDrag(event)) this.fingerSpeed.reset(); // a tap sets nothing in motion
		this.release();
	}

	/** To what lies under the finger, if it is still a tap for it. */
	protected passOn(event: NodeEvent): void {
		if (this.taken.has(event.id)) event.stop();
		else this.stopOwn(event);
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

	/** Turned the other way, it is for the view around this one. */
	private wheel(event: NodeEvent): void {
		const { scroll } = event;
		const isOwnWay = Math.abs(scroll.x) > Math.abs(scroll.y) ? this.horizontal : this.vertical;
		if (!this.content || !isOwnWay) return;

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
		if (Math.hypot(this.speed.x, this.speed.y) < SLOWEST) this.speed = { x: 0, y: 0 };
		this.bounceBack();
	}

	/** Past an end the content turns round, or stops at once when it is not elastic. */
	private bounceBack(): void {
		const { x, y } = this.content as Node;
		const past = this.pastEnd({ x, y });
		if (!past.x && !past.y) return;

		this.speed = { x: 0, y: 0 };
		this.scrollTo({ x: x - past.x, y: y - past.y }, this.elastic ? BOUNCE_SECONDS : 0);
	}

	/** `place` is the content node's position. In a direction that it doesn't name nothing moves. */
	private scrollTo(place: Partial<Point>, seconds: number): void {
		if (!this.content) return;

		this.stopScroll();
		const { x, y } = this.content;
		const past = this.pastEnd({ x, y, ...place });
		const end = { x: place.x === undefined ? x : place.x - past.x, y: place.y === undefined ? y : place.y - past.y };
		if (seconds > 0) this.way = new TimedScroll({ x: this.content.x, y: this.content.y }, end, seconds);
		else this.moveContent(end);
	}

	private moveContent({ x, y }: Point): void {
		const content = this.content as Node;
		if (x === content.x && y === content.y) return;

		content.setPosition(x, y);
		this.showBars();
		this.node.emit("scrolling");
	}

	/** How far the content would lie past an end if its node stood there; contents smaller than the view stay at its top left. */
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

	/** Both as they lie in the space of the content's parent. */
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

	/** From the content box's lower left corner to its node's position. */
	private anchorOffset(content: Box): Point {
		const { x, y } = this.content ?? { x: 0, y: 0 };
		return { x: x - content.x, y: y - content.y };
	}
}

function topOf({ y, height }: Box): number {
	return y + height;
}
