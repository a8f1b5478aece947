import type { Point } from "./Geometry";
import type { Node } from "./Node";

export type TouchKind = "touch-start" | "touch-move" | "touch-end" | "touch-cancel";

export type NodeEventKind = TouchKind | "mouse-wheel";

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
	/** Where the finger was put down, in the world. */
	startLocation: Point = { x: 0, y: 0 };
	previousLocation: Point = { x: 0, y: 0 };
	/** All fingers that are down, this one included. */
	touches: readonly NodeEvent[] = [];
	/** How far the wheel was turned, in design units; for "mouse-wheel" only. */
	scroll: Point = { x: 0, y: 0 };
	private stopped = false;

	constructor(
		public kind: NodeEventKind,
		/** 0 for the first finger, the lowest free number for each further one. */
		readonly id: number,
		/** In the world. */
		public location: Point,
	) {}

	get delta(): Point {
		return { x: this.location.x - this.previousLocation.x, y: this.location.y - this.previousLocation.y };
	}

	/** The current node's other listeners still run; no further node gets the event. */
	stop(): void {
		this.stopped = true;
	}

	get isStopped(): boolean {
		return this.stopped;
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
