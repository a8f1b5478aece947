import type { Point } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { type Finger, NodeEvent, type NodeEventKind, TOUCH_KINDS, type TouchKind } from "../Scene/NodeEvent";
import { nodesAt } from "./nodesAt";

interface Touch {
	finger: Finger;
	/** The nodes that took it, the topmost first. They get all that follows, wherever the finger is. */
	holders: Node[];
	/** Of a double tap, on something that the first tap has brought up. */
	isBlind: boolean;
}

/** Seconds until a player can have seen what is new. */
const GLANCE = 0.35;
/** A frame that took long shows its picture only now: it counts as no more. */
const LONGEST_FRAME = 0.1;

/** Brings fingers and mouse to the nodes beneath them. Points are in the world; events are delivered within the call. */
export class Touches {
	/** By the platform's own number for the finger. */
	private readonly touches = new Map<number, Touch>();
	/** What it was for, unless that means something else by now, and the seconds since. */
	private lastTap: { node: Node | null; place: Point; age: number } | null = null;

	constructor(private readonly root: () => Node) {}

	get isAnyDown(): boolean {
		return this.touches.size > 0;
	}

	start(pointer: number, point: Point): void {
		if (this.touches.has(pointer)) this.cancel(pointer);

		const finger = { id: this.freeId(), location: point, startLocation: point, previousLocation: point };
		const touch: Touch = { finger, holders: [], isBlind: false };
		this.touches.set(pointer, touch);
		for (const node of nodesAt(this.root(), point, takesTouches)) {
			if (!node.isLive) continue;

			touch.holders.push(node);
			node.dispatch(this.event("touch-start", finger));
			if (node.swallow) break;
		}
		touch.isBlind = this.isBlind(point);
	}

	move(pointer: number, point: Point): void {
		const touch = this.moveFinger(pointer, point);
		if (touch) this.tell(touch, () => "touch-move");
	}

	/** Lifted over a node is an end for it, lifted elsewhere a cancel. */
	end(pointer: number, point: Point): void {
		const touch = this.moveFinger(pointer, point);
		if (!touch) return;

		this.touches.delete(pointer);
		const isTap = isSamePlace(touch.finger.startLocation, point);
		const isBlind = isTap && touch.isBlind; // whoever drags has seen what
		if (isTap && !isBlind) this.remember(touch);
		this.tell(touch, (node) => (node.hitTest(point) && !isBlind ? "touch-end" : "touch-cancel"));
	}

	/** Broken off by the system. */
	cancel(pointer: number): void {
		const touch = this.touches.get(pointer);
		if (!touch) return;

		this.touches.delete(pointer);
		this.tell(touch, () => "touch-cancel");
	}

	/** Goes to the topmost node that listens to the wheel, unless an input blocker covers it. */
	wheel(point: Point, scroll: Point): void {
		const [node] = nodesAt(this.root(), point, (one) => one.blockers > 0 || one.hasListener("mouse-wheel"));
		const finger = { id: 0, location: point, startLocation: point, previousLocation: point };
		node?.dispatch(this.event("mouse-wheel", finger, scroll));
	}

	/** A frame goes by. */
	advance(dt: number): void {
		if (this.lastTap) this.lastTap.age += Math.min(dt, LONGEST_FRAME);
	}

	/** The node stays where it is, but means something else from now on: for a second tap it is new. */
	renew(node: Node): void {
		if (this.lastTap?.node?.isWithin(node)) this.lastTap.node = null;
	}

	/** Nodes that are no longer active get nothing more of their touches, even if they come back. */
	dropInactive(): void {
		for (const touch of this.touches.values()) {
			if (touch.holders.some((node) => !node.isLive)) touch.holders = touch.holders.filter((node) => node.isLive);
		}
	}

	/**
	 * The second tap of a double tap comes when the first has already closed a window or opened one. It would buy
	 * or throw away whatever lies there now, which nobody has seen yet.
	 */
	private isBlind(point: Point): boolean {
		const { lastTap } = this;
		if (!lastTap || lastTap.age > GLANCE || !isSamePlace(point, lastTap.place)) return false;

		const now = nodesAt(this.root(), lastTap.place, takesTouches).find((node) => node.swallow);
		return now !== lastTap.node;
	}

	/** Only a tap that somebody listens to can change what lies there. */
	private remember({ finger, holders }: Touch): void {
		const node = holders.at(-1);
		if (node?.hasListener("touch-end")) this.lastTap = { node, place: finger.startLocation, age: 0 };
	}

	private tell(touch: Touch, kindFor: (node: Node) => TouchKind): void {
		for (const node of touch.holders) {
			if (node.isLive) node.dispatch(this.event(kindFor(node), touch.finger));
		}
	}

	private event(kind: NodeEventKind, finger: Finger, scroll?: Point): NodeEvent {
		const event = new NodeEvent(kind, finger);
		event.touches = [...this.touches.values()].map((touch) => touch.finger);
		if (scroll) event.scroll = scroll;
		return event;
	}

	private moveFinger(pointer: number, point: Point): Touch | undefined {
		const touch = this.touches.get(pointer);
		if (touch) {
			touch.finger.previousLocation = touch.finger.location;
			touch.finger.location = point;
		}
		return touch;
	}

	private freeId(): number {
		const taken = new Set([...this.touches.values()].map((touch) => touch.finger.id));
		let id = 0;
		while (taken.has(id)) id++;
		return id;
	}
}

/** As nearly as a thumb comes down twice. */
function isSamePlace(a: Point, b: Point): boolean {
	return Math.hypot(a.x - b.x, a.y - b.y) <= 50;
}

export function takesTouches(node: Node): boolean {
	return node.blockers > 0 || TOUCH_KINDS.some((kind) => node.hasListener(kind));
}
