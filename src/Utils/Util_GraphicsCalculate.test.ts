/*
 * Checks the comparisons of rectangles, circles and points, mostly at the exact limits where a
 * result changes. Plain boxes serve for the tables, while the last test uses a real node below the
 * canvas.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { Util_EnumSurroundType, Util_GraphicsCalculate } from "./Util_GraphicsCalculate";

const SQUARE = { x: 0, y: 0, width: 10, height: 10 };

// Edges that are equal still touch: a left edge at 10 meets the square's right edge at 10, while a
// bottom edge at 11 is clear of the top.
test.each([
	["the same square", SQUARE, "Equal_Surrounded"],
	["a rectangle inside", { x: 1, y: 1, width: 8, height: 8 }, "All_Surrounded"],
	["a rectangle inside that touches an edge", { x: 0, y: 1, width: 8, height: 8 }, "Some_Surrounded"],
	["a rectangle outside that touches an edge", { x: 10, y: 0, width: 5, height: 5 }, "Some_Surrounded"],
	["a rectangle outside", { x: 0, y: 11, width: 5, height: 5 }, "None_Surrounded"],
])("$0 compared with the square: $2", (_name, other, state) => {
	expect(Util_EnumSurroundType[Util_GraphicsCalculate.SurroundStateByRectToRect(other, SQUARE)]).toBe(state);
});

// The radius is 5. From (13, 14) the corner is 3 and 4 away, exactly 5, and touching a corner does
// not count.
test.each([
	["that touches an edge", { x: 15, y: 5 }, true],
	["too far from an edge", { x: 15.1, y: 5 }, false],
	["near a corner", { x: 13, y: 13 }, true],
	["too far from a corner", { x: 13, y: 14 }, false],
])("a circle $0 overlaps the square: $2", (_name, centre, isIn) => {
	expect(Util_GraphicsCalculate.IsCircleInRect(centre, 5, SQUARE)).toBe(isIn);
});

test("a node counts as its rectangle in the world, without its scale", () => {
	const { canvas } = new HeadlessRun().engine.scene;
	const node = new Node();
	node.setParent(canvas);
	node.setSize(20, 10);
	node.setScale(3);
	node.setAnchor(0);
	// With the anchor 0, the rectangle starts at the node's position. The width stays 20 despite
	// the scale of 3.
	expect(Util_GraphicsCalculate.GetWorldRect(node)).toEqual({ x: canvas.x, y: canvas.y, width: 20, height: 10 });
	expect(Util_GraphicsCalculate.IsPointInRect({ x: canvas.x + 20, y: canvas.y }, node)).toBe(true);
});
