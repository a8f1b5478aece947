import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Node } from "../Scene/Node";
import { Mask } from "./Mask";
import type { Shape } from "./Shape";
import { Shapes } from "./Shapes";
import type { Surface } from "./Surface";

let run: HeadlessRun;
let node: Node;

beforeEach(() => {
	run = new HeadlessRun();
	node = new Node("drawing");
	node.setSize(100, 100);
	node.setParent(run.engine.scene.canvas);
});

/**
 * Collects what `paint` hands over; text and pictures are ignored.
 */
function shapesOf(surface: Surface): Shape[] {
	const shapes: Shape[] = [];
	surface.paint({ shape: (shape) => shapes.push(shape), text() {}, picture() {} });
	return shapes;
}

test("`fill` and `stroke` draw the same path; the next `moveTo` begins a new path, and drawn shapes keep their colours", () => {
	const surface = node.addComponent(Shapes);
	surface.fillColor = 1;
	surface.moveTo(0, 0);
	surface.lineTo(1, 0);
	surface.lineTo(1, 1);
	surface.fill();
	surface.strokeColor = 2;
	surface.stroke();
	surface.fillColor = 3;
	surface.circle(0, 0, 5);
	// Nothing was drawn since the first circle, so this one joins its path list and one `fill`
	// yields a shape with two paths.
	surface.circle(9, 0, 5);
	surface.fill();
	const seen = shapesOf(surface).map(({ color, paths, lineWidth }) => [color, paths.length, lineWidth]);
	expect(seen).toEqual([
		[1, 1, undefined],
		[2, 1, 1],
		[3, 2, undefined],
	]);
	surface.clear();
	expect(shapesOf(surface)).toEqual([]);
});

test("nodes that a rectangular mask hides get no touches; inverted masks and masks with shapes do not limit touches", () => {
	const below = new Node("below");
	// Reaches 150 units from the centre, the masked node only 50, so a tap at 80 hits just this
	// child.
	below.setSize(300, 300);
	below.setParent(node);
	let touches = 0;
	below.on("touch-start", () => touches++);
	const touched = (x: number) => {
		// Makes each call report its own tap only.
		touches = 0;
		run.fingers.tap({ x: 375 + x, y: 667 });
		return touches > 0;
	};

	const mask = node.addComponent(Mask);
	expect([touched(40), touched(80)]).toEqual([true, false]);
	mask.isInverted = true;
	expect(touched(80)).toBe(true);
	mask.isInverted = false;
	mask.byShapes = true;
	expect(touched(80)).toBe(true);
	mask.byShapes = false;
	expect(touched(80)).toBe(false);
	// A mask that is not running sets `clipsTouches` back to false.
	mask.enabled = false;
	expect(touched(80)).toBe(true);
});
