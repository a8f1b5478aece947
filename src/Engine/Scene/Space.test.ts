/*
 * Checks the conversions between node, parent and world coordinates against numbers worked out by
 * hand. Both tests build their nodes with `chain`, change positions, angles and scales, and read
 * the results straight away. Matrices are computed from the nodes at each call, so a change needs
 * no update step in between.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Node } from "./Node";
import { boxInParent, boxInWorld, convert, isOverNode, toLocal, toWorld, worldScale } from "./Space";

new HeadlessRun();

/**
 * `outer` has no parent, so the coordinates that `outer` is placed in are the world coordinates.
 */
function chain(): [Node, Node, Node] {
	const [outer, inner, leaf] = ["outer", "inner", "leaf"].map((name) => new Node(name));
	inner.setParent(outer);
	leaf.setParent(inner);
	return [outer, inner, leaf];
}

test("points are converted correctly through turned, scaled and mirrored parents, also immediately after a change", () => {
	const [outer, inner, leaf] = chain();
	outer.setPosition(100, 50);
	outer.angle = 90;
	inner.setPosition(10, 0);
	inner.setScale(-2, 3);
	leaf.setPosition(5, 1);
	// (1, 1) in `leaf` is (6, 2) in `inner` and (10 - 12, 6) in `outer`. A quarter turn to the left makes this (-6, -2).
	expect(toWorld(leaf, { x: 1, y: 1 })).toEqual({ x: expect.closeTo(94), y: expect.closeTo(48) });
	expect(toLocal(leaf, { x: 94, y: 48 })).toEqual({ x: expect.closeTo(1), y: expect.closeTo(1) });
	// The scales are multiplied per axis and the quarter turn of `outer` is ignored.
	expect(worldScale(leaf)).toEqual({ x: -2, y: 3 });

	outer.angle = 0;
	inner.scaleX = 2;
	expect(toWorld(leaf, { x: 1, y: 1 })).toEqual({ x: 122, y: 56 });
	// The leaf keeps its own position (5, 1), now measured from `outer`: (100 + 6, 50 + 2).
	leaf.setParent(outer);
	expect(toWorld(leaf, { x: 1, y: 1 })).toEqual({ x: 106, y: 52 });
	expect(convert({ x: 1, y: 1 }, leaf, inner)).toEqual({ x: -2, y: expect.closeTo(2 / 3) });
});

test("a box contains the whole turned node, and a point on the node's edge is over the node", () => {
	const [outer, inner] = chain();
	outer.setPosition(1000, 0);
	outer.setScale(2);
	inner.setSize(40, 20);
	// The own box spans x 0 to 40 and y -10 to 10; the turn to the right makes this x -10 to 10
	// and y -40 to 0.
	inner.setAnchor(0, 0.5);
	inner.angle = -90;
	const box = { x: expect.closeTo(-10), y: expect.closeTo(-40), width: expect.closeTo(20), height: expect.closeTo(40) };
	expect(boxInParent(inner)).toEqual(box);
	expect(boxInWorld(inner)).toMatchObject({ x: expect.closeTo(980), width: expect.closeTo(40) });

	inner.angle = 0;
	// With scale 2, the upper right corner (40, 10) lies exactly here.
	expect(isOverNode(inner, { x: 1080, y: 20 })).toBe(true);
	expect(isOverNode(inner, { x: 1081, y: 20 })).toBe(false);
});
