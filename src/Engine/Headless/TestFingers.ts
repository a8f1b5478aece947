/*
 * Passes touches straight to the engine and remembers the last place of each finger, because
 * `release` gets no place but the engine needs one. A node is converted to a point during the
 * call, so the finger stays where it is if the node moves later.
 */
import type { Engine } from "../Engine";
import type { Point } from "../Scene/Geometry";
import { Node } from "../Scene/Node";
import { boxInWorld } from "../Scene/Space";

/**
 * Simulates fingers on the screen. `place` is a point in world coordinates, or a node that is touched at its centre.
 */
export class TestFingers {
	private readonly places = new Map<number, Point>();

	constructor(private readonly engine: Engine) {}

	press(place: Point | Node, finger = 0): void {
		this.places.set(finger, pointOf(place));
		this.engine.touches.start(finger, pointOf(place));
	}

	moveTo(place: Point | Node, finger = 0): void {
		this.places.set(finger, pointOf(place));
		this.engine.touches.move(finger, pointOf(place));
	}

	release(finger = 0): void {
		// A finger without a remembered place, for example one that was never pressed, ends at the
		// origin.
		this.engine.touches.end(finger, this.places.get(finger) ?? { x: 0, y: 0 });
	}

	cancel(finger = 0): void {
		this.engine.touches.cancel(finger);
	}

	tap(place: Point | Node, finger = 0): void {
		this.press(place, finger);
		this.release(finger);
	}
}

function pointOf(place: Point | Node): Point {
	if (!(place instanceof Node)) return place;

	const { x, y, width, height } = boxInWorld(place);
	return { x: x + width / 2, y: y + height / 2 };
}
