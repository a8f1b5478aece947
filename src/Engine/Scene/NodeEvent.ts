import type { Point } from "./Geometry";
import type { Node } from "./Node";

export type TouchKind = "touch-start" | "touch-move" | "touch-end" | "touch-cancel";

export type NodeEventKind = TouchKind | "mouse-wheel";

export const TOUCH_KINDS: readonly TouchKind[] = ["touch-start", "touch-move", "touch-end", "touch-cancel"];

/** A finger on the screen, or the mouse with its button held. */
export interface Finger {
	/** 0 for the first, the lowest free number for each further one. */
	readonly id: number;
	/** In the world, like the two below. */
	location: Point;
	startLocation: Point;
	previousLocation: Point;
}

export type EventPhase = "capture" | "target" | "bubble";

/** What the player's finger or mouse does, on its way through the nodes: from the root down to the target and up again. */
export class NodeEvent {
	/** The node that the event is for. */
	target: Node | null = null;
	/** The node whose listeners are running. */
	currentTarget: Node | null = null;
	phase: EventPhase = "target";
	bubbles = true;
	/** Set by code that imitates the player: a cancel that only ends a press, for example. */
	simulated = false;
	/** All fingers that are down, this one included. */
	touches: readonly Finger[] = [];
	/** How far the wheel was turned, in design units; for "mouse-wheel" only. */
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

	/** The current node's other listeners still run; no further node gets the event. */
	stop(): void {
		this.stopped = true;
	}

	get isStopped(): boolean {
		return this.stopped;
	}

	/** A cancel for the same finger that only code has asked for: a button under a list that begins to scroll lets go. */
	simulatedCancel(): NodeEvent {
		const cancel = new NodeEvent("touch-cancel", this.finger);
		cancel.simulated = true;
		cancel.touches = this.touches;
		cancel.bubbles = this.bubbles;
		return cancel;
	}

	/** Runs with a fresh target, phase and stop mark, and puts the present ones back afterwards: so an event can be sent on to another node. */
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
