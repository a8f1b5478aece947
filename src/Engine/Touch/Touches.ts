import type { Point } from "../Scene/Geometry";
import type { Node } from "../Scene/Node";
import { type Finger, NodeEvent, type NodeEventKind, TOUCH_KINDS, type TouchKind } from "../Scene/NodeEvent";
import { nodesAt } from "./nodesAt";

interface Touch {
	finger: Finger;
	/**
	 * Nodes that have taken the touch, the topmost node first. They get the later events of the touch even if the finger
	 * moves away from them.
	 */
	holders: Node[];
	/**
	 * True if the touch must not count as a tap. Example: the second touch of a double tap, after the first tap has
	 * closed a window.
	 */
	isAccidental: boolean;
}

/** Time that a player needs to notice something new on the screen, in seconds. */
const NOTICE_SECONDS = 0.35;
/**
 * Longest time that a single frame adds to the age of the last tap, in seconds. The player sees nothing new during a
 * long frame.
 */
const MAX_FRAME_SECONDS = 0.1;

/** Sends touches and mouse wheel events to the nodes under them. All points are in world coordinates. */
export class Touches {
	/** Current touches, by the number that the platform gives to each finger. */
	private readonly touches = new Map<number, Touch>();
	/**
	 * Last tap that may have changed something on the screen, with its age in seconds. `node` is the node that was
	 * tapped, or null after a call of `ignoreDoubleTap`.
	 */
	private lastTap: { node: Node | null; place: Point; age: number } | null = null;

	constructor(private readonly root: () => Node) {}

	get isAnyDown(): boolean {
		return this.touches.size > 0;
	}

	start(pointer: number, point: Point): void {
		if (this.touches.has(pointer)) this.cancel(pointer);

		const finger = { id: this.freeId(), location: point, startLocation: point, previousLocation: point };
		const touch: Touch = { finger, holders: [], isAccidental: false };
		this.touches.set(pointer, touch);
		for (const node of nodesAt(this.root(), point, takesTouches)) {
			if (!node.isLive) continue;

			touch.holders.push(node);
			node.dispatch(this.event("touch-start", finger));
			if (node.swallow) break;
		}
		touch.isAccidental = this.isAccidental(point);
	}

	move(pointer: number, point: Point): void {
		const touch = this.moveFinger(pointer, point);
		if (touch) this.send(touch, () => "touch-move");
	}

	/**
	 * Ends a touch. The touched nodes get "touch-end" if the finger is still over them, otherwise "touch-cancel". After
	 * an accidental tap, all of them get "touch-cancel".
	 */
	end(pointer: number, point: Point): void {
		const touch = this.moveFinger(pointer, point);
		if (!touch) return;

		this.touches.delete(pointer);
		const isTap = isSamePlace(touch.finger.startLocation, point);
		// A drag is never accidental, because the player has seen the content under the finger.
		const isAccidental = isTap && touch.isAccidental;
		if (isTap && !isAccidental) this.storeTap(touch);
		this.send(touch, (node) => (node.hitTest(point) && !isAccidental ? "touch-end" : "touch-cancel"));
	}

	/** Ends a touch with "touch-cancel", for example because the system has interrupted the touch. */
	cancel(pointer: number): void {
		const touch = this.touches.get(pointer);
		if (!touch) return;

		this.touches.delete(pointer);
		this.send(touch, () => "touch-cancel");
	}

	/** Sends a mouse wheel event to the topmost node that listens to "mouse-wheel" or blocks input. */
	wheel(point: Point, scroll: Point): void {
		const [node] = nodesAt(this.root(), point, (one) => one.blockers > 0 || one.hasListener("mouse-wheel"));
		const finger = { id: 0, location: point, startLocation: point, previousLocation: point };
		node?.dispatch(this.event("mouse-wheel", finger, scroll));
	}

	/** Updates the age of the last tap. Called once in each frame. */
	advance(dt: number): void {
		if (this.lastTap) this.lastTap.age += Math.min(dt, MAX_FRAME_SECONDS);
	}

	/**
	 * Ignores the second tap of a double tap on this node. Call this method if the second tap would do something
	 * different.
	 */
	ignoreDoubleTap(node: Node): void {
		if (this.lastTap?.node?.isWithin(node)) this.lastTap.node = null;
	}

	/**
	 * Removes inactive nodes from all touches. They get no more events of these touches, even if they become active
	 * again.
	 */
	dropInactive(): void {
		for (const touch of this.touches.values()) {
			if (touch.holders.some((node) => !node.isLive)) touch.holders = touch.holders.filter((node) => node.isLive);
		}
	}

	/**
	 * Returns whether this touch is the second touch of a double tap and must be ignored. Example: the first tap has
	 * closed a window that covered a button.
	 */
	private isAccidental(point: Point): boolean {
		const { lastTap } = this;
		if (!lastTap || lastTap.age > NOTICE_SECONDS || !isSamePlace(point, lastTap.place)) return false;

		const now = nodesAt(this.root(), lastTap.place, takesTouches).find((node) => node.swallow);
		return now !== lastTap.node;
	}

	/**
	 * Stores a tap for `isAccidental`. Ignores taps on nodes without a "touch-end" listener, because such taps usually
	 * change nothing on the screen.
	 */
	private storeTap({ finger, holders }: Touch): void {
		const node = holders.at(-1);
		if (node?.hasListener("touch-end")) this.lastTap = { node, place: finger.startLocation, age: 0 };
	}

	private send(touch: Touch, kindFor: (node: Node) => TouchKind): void {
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

/** Returns whether two points are close enough to count as the same place. */
function isSamePlace(a: Point, b: Point): boolean {
	return Math.hypot(a.x - b.x, a.y - b.y) <= 50;
}

export function takesTouches(node: Node): boolean {
	return node.blockers > 0 || TOUCH_KINDS.some((kind) => node.hasListener(kind));
}
