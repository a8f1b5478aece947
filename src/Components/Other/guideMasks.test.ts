/*
 * Checks the geometry and the touch handling that a cover with holes and a touch filter share
 * through `NodeContainer`. The tests place nodes at world coordinates on the canvas of a headless
 * run, which is new for each test. The container tests compare corners, the cover test collects
 * the painted hole, and the filter tests record which calls a simulated finger causes, and in
 * which order.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Picture } from "@/Engine/Pictures/Picture";
import { Texture } from "@/Engine/Pictures/Texture";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import type { Path } from "@/Engine/Shapes/Shape";
import { NodeContainer } from "../Base/NodeContainer";
import { EnumTransmitTriggerType } from "./EnumTransmitTriggerType";
import { HollowOutRectMask } from "./HollowOutRectMask";
import { RectTransmitTouch } from "./RectTransmitTouch";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

/** Creates a node. `x` and `y` are the world coordinates of its centre. */
function box(name: string, x: number, y: number, width = 100, height = 40): Node {
	const node = new Node(name);
	const { canvas } = run.engine.scene;
	node.setSize(width, height);
	// Positions are relative to the parent, so the canvas position is subtracted to make `x` and
	// `y` world coordinates.
	node.setPosition(x - canvas.x, y - canvas.y);
	node.setParent(canvas);
	return node;
}

/**
 * Rounding removes the small errors that the sine and cosine of a rotation leave in the corners.
 */
const rounded = (points: { x: number; y: number }[]) => points.map(({ x, y }) => [Math.round(x), Math.round(y)]);

describe("a node's rectangle", () => {
	// The corners start at the node's own lower left and keep that order when the node turns. At
	// 90 degrees, the corner 50 to the left of the centre and 20 below it moves to 20 right and 50
	// below, which gives [220, 250]. The side offset {10, 5} moves each side outwards, so 150 to
	// 250 becomes 140 to 260.
	test.each([
		{
			angle: 0,
			offset: { x: 0, y: 0 },
			corners: [
				[150, 280],
				[250, 280],
				[250, 320],
				[150, 320],
			],
		},
		{
			angle: 0,
			offset: { x: 10, y: 5 },
			corners: [
				[140, 275],
				[260, 275],
				[260, 325],
				[140, 325],
			],
		},
		{
			angle: 90,
			offset: { x: 0, y: 0 },
			corners: [
				[220, 250],
				[220, 350],
				[180, 350],
				[180, 250],
			],
		},
	])(
		"rotated by $angle degrees, with the side offset $offset: corners, centre and size are right",
		({ angle, offset, corners }) => {
			const node = box("target", 200, 300);
			node.angle = angle;
			// The offset is set through one `Create` call and read through the next, so the case
			// with {10, 5} also proves that a second call for the same node keeps the offset.
			NodeContainer.Create(node).SideOffset = offset;
			const container = NodeContainer.Create(node);
			expect(rounded(container.GetWorldPoints())).toEqual(corners);
			// The centre and the size describe the node itself: neither the side offset nor the
			// rotation changes them.
			expect([container.GetCenterPos(true), container.GetSize()]).toEqual([
				{ x: 200, y: 300 },
				{ width: 100, height: 40 },
			]);
			// Tests one point just inside the first corner and one just outside. Without rotation
			// this corner is on the left, so inside means a larger x (151 in the first case). At
			// 90 degrees it is on the right, at x = 220, so inside means 219.
			const [x, y] = corners[0];
			expect(container.IsContainerWorldPoint({ x: x + (angle ? -1 : 1), y: y + 1 })).toBe(true);
			expect(container.IsContainerWorldPoint({ x: x + (angle ? 1 : -1), y: y + 1 })).toBe(false);
		},
	);

	test("`CreateList` refuses values that are neither nodes nor containers, and accepts an empty list", () => {
		// A missing argument counts as an empty list and logs no error, unlike the text value
		// below, which is left out of the result and logged.
		expect([NodeContainer.CreateList(), NodeContainer.CreateList([])]).toEqual([[], []]);
		expect(run.console.texts("error")).toEqual([]);
		expect(NodeContainer.CreateList(["button"])).toEqual([]);
		expect(run.console.texts("error")).toEqual(["RectTransmitTouch无法识别的参数"]);
	});
});

test("a cover fills its parent and has holes with round corners, but only over the latest targets", async () => {
	// The node is only 10 by 10, so the expected 750 by 1334 can only come from the canvas, its
	// parent. Colour 0 must also be applied and not be taken for a missing value.
	const node = box("cover", 375, 667, 10, 10);
	const cover = node.addComponent(HollowOutRectMask);
	cover.SetMask(new Picture(new Texture(4, 4)), 0, 150);
	expect(node.find("mask")).toMatchObject({ width: 750, height: 1334, color: 0, opacity: 150 });

	cover.DrawHollowOutRect(box("old", 100, 100));
	// The second call replaces the target before the timer of the first call runs. Both timers
	// then draw the same list, and each clears the mask first, so one hole remains.
	cover.DrawHollowOutRect(box("target", 375, 667));
	await run.step();
	const holes: Path[] = [];
	const mask = node.getComponent(Mask) as Mask;
	// This painter only collects the paths of the shapes and ignores text and pictures.
	mask.paint({ shape: ({ paths }) => holes.push(...paths), text() {}, picture() {} });
	expect(holes).toHaveLength(1);
	const { points } = holes[0];
	const reach = (pick: (point: Point) => number) => Math.round(Math.max(...points.map(pick)));
	// The target and the cover have the same centre, so in the cover's coordinates the hole of 100
	// by 40 reaches 50 to each side and 20 up and down.
	expect([reach(({ x }) => x), reach(({ x }) => -x), reach(({ y }) => y), reach(({ y }) => -y)]).toEqual([
		50, 50, 20, 20,
	]);
	// Half circles of radius 20 have their centres at x = -30 and x = 30. No point may be further
	// than 20 from the line between them. A square corner at (50, 20) would give about 28.
	expect(
		reach(({ x, y }) => Math.hypot(Math.max(0, Math.abs(x) - 30), y)),
		"the hole has half circles at both ends",
	).toBe(20);
	expect([mask.byShapes, mask.isInverted]).toEqual([true, true]);
});

describe("a touch filter", () => {
	const [A, B, OUTSIDE] = [
		{ x: 200, y: 300 },
		{ x: 500, y: 300 },
		{ x: 375, y: 900 },
	];
	const { eClickDown, eClickUpNoMove } = EnumTransmitTriggerType;

	// The press decides which node is involved, and the release must hit the same rectangle to
	// count as a tap. With `eClickDown` the report comes during the press, before "A touch-end".
	// With `isTransmit` off, A gets no "touch-start", but the release still sends it
	// "touch-cancel".
	test.each([
		{ why: "a tap on A", from: A, to: A, type: eClickUpNoMove, expected: ["A touch-start", "A touch-end", "inside"] },
		{
			why: "pressed on A, released on B",
			from: A,
			to: B,
			type: eClickUpNoMove,
			expected: ["A touch-start", "A touch-cancel", "outside"],
		},
		{ why: "pressed outside, released on A", from: OUTSIDE, to: A, type: eClickUpNoMove, expected: ["outside"] },
		{
			why: "a tap on A, reported at the press",
			from: A,
			to: A,
			type: eClickDown,
			expected: ["A touch-start", "inside", "A touch-end"],
		},
		{
			why: "a tap on A while `isTransmit` is off",
			from: A,
			to: A,
			type: eClickDown,
			isTransmit: false,
			expected: ["outside", "A touch-cancel"],
		},
	])("$why: the calls are $expected", ({ from, to, type, isTransmit = true, expected }) => {
		const calls: string[] = [];
		const targets = [box("A", A.x, A.y), box("B", B.x, B.y)];
		for (const node of targets) {
			for (const kind of ["touch-start", "touch-end", "touch-cancel"] as const) {
				// Records the kind that the target sees. The filter changes it while it passes the
				// event on, so a release on B reaches A as "touch-cancel".
				node.on(kind, (event) => calls.push(`${node.name} ${event.kind}`));
			}
		}
		// The filter is added after the targets and covers them, so it gets the touches first.
		const filter = box("filter", 375, 667, 750, 1334).addComponent(RectTransmitTouch);
		Object.assign(filter, { triggerType: type, isTransmit });
		filter.ResetTransmitNodes(targets);
		filter.RegisterRectClickEvent(() => calls.push("inside"));
		filter.RegisterOtherClickEvent(() => calls.push("outside"));
		run.fingers.press(from);
		run.fingers.moveTo(to);
		run.fingers.release();
		expect(calls).toEqual(expected);
	});
});
