/*
 * Compares the engine's work per frame with the bare arithmetic of the same movement. The limit
 * applies to the ratio of the two times, so a frame may take at most ten times as long as the
 * loop.
 */
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";
import type { Row } from "./Row";
import { timeOf } from "./timeOf";

const NODES = 1000;
const FRAME = 1 / 60;

class Drifting extends Component {
	override update(dt: number) {
		this.node.setPosition(this.node.x + dt, this.node.y - dt);
	}
}

/**
 * Measures a frame in which the engine moves 1,000 nodes. For comparison, also measures a plain loop that moves 1,000
 * points.
 */
export default function measureNodes(): Row[] {
	const { engine } = new HeadlessRun();
	for (let i = 0; i < NODES; i++) {
		const node = new Node();
		node.addComponent(Drifting);
		node.setParent(engine.scene.canvas);
	}
	const points = Array.from({ length: NODES }, () => ({ x: 0, y: 0 }));
	// Both calls belong to one frame, so they are timed together. Creating the nodes is not
	// included.
	const frame = timeOf(() => {
		engine.beginFrame(FRAME);
		engine.finishFrame(FRAME);
	});
	const loop = timeOf(() => {
		for (const point of points) {
			point.x += FRAME;
			point.y -= FRAME;
		}
	});
	const what = "A frame of 1,000 nodes, each moved by its component";
	return [{ what, figure: frame, unit: "ms", peer: { name: "bare loop", figure: loop }, atMost: 10 }];
}
