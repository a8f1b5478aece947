import type { Point } from "./Geometry";
import type { Node } from "./Node";

export type TouchKind = "touch-start" | "touch-move" | "touch-end" | "touch-cancel";

export type NodeEventKind = TouchKind | "mouse-wheel";

export const TOUCH_KINDS: readonly TouchKind[] = ["touch-start", "touch-move", "touch-end", "touch-cancel"];

/** Finger on the screen, or the mouse. All positions are in world coordinates. */
export interface Finger {
	/** Number of the finger, starting at 0. A new finger gets the lowest free number. */
	readonly id: number;
	location: Point;
	startLocation: Point;
	previousLocation: Point;
}

export type EventPhase = "capture" | "target" | "bubble";

/**
 * Touch or mouse wheel event. Goes through the nodes from the root down to the target, and back up to the root if
 * `bubbles` is true.
 */
export class NodeEvent {
	/** Node to which the event is sent. */
	target: Node | null = null;
	/** Node whose listeners are being called. */
	currentTarget: Node | null = null;
	phase: EventPhase = "target";
	bubbles = true;
	/** True if the event was created by `simulatedCancel`, and not by a finger or the mouse. */
	simulated = false;
	/** Fingers that were on the screen when the event was created. A finger that was just lifted is not in this list. */
	touches: readonly Finger[] = [];
	/** Distance to scroll, in design units. Only used by "mouse-wheel" events. */
	scroll: Point = { x: 0, y: 0 };
	private stopped = false;

	constructor(
		public kind: NodeEventKind,
		private readonly finger: Finger,
	) {}

	get id(): number {
		return this.finger.id;
	}

	get location(): Point {
		return this.finger.location;
	}

	get startLocation(): Point {
		return this.finger.startLocation;
	}

	get previousLocation(): Point {
		return this.finger.previousLocation;
	}

	get delta(): Point {
		const { location, previousLocation } = this.finger;
		return { x: location.x - previousLocation.x, y: location.y - previousLocation.y };
	}

	/** Stops the event. The remaining nodes on its way do not get the event. */
	stop(): void {
		this.stopped = true;
	}

	get isStopped(): boolean {
		return this.stopped;
	}

	/**
	 * Returns a "touch-cancel" event for a finger that is still on the screen. A scroll area sends this event to the
	 * touched node when the player begins to drag.
	 */
	simulatedCancel(): NodeEvent {
		const cancel = new NodeEvent("touch-cancel", this.finger);
		cancel.simulated = true;
		cancel.touches = this.touches;
		cancel.bubbles = this.bubbles;
		return cancel;
	}

	/**
	 * Sets the event's target and phase, calls `run`, then restores the old values. This allows a listener to send the
	 * same event to another node.
	 */
	forDispatchTo(target: Node, run: () => void): void {
		const { target: before, currentTarget, phase, stopped } = this;
		this.target = target;
		this.currentTarget = null;
		this.phase = "capture";
		this.stopped = false;
		try {
			run();
		} finally {
			this.target = before;
			this.currentTarget = currentTarget;
			this.phase = phase;
			this.stopped = stopped;
		}
	}
}
