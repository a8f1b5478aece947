/*
 * Checks dragging and dropping with simulated fingers, first with a plain `Drag` and `Drop`, then
 * with `DragDrop` slots that exchange items. Before each test, a new run starts and gets a `home`
 * node, in which the first group puts its item. Results are compared as parent name and position
 * relative to that parent.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { Drag } from "./Drag";
import { DragDrop, DragDropItem } from "./DragDrop";
import { Drop } from "./Drop";

let run: HeadlessRun;
let home: Node;

/** Positions in world coordinates. */
const [HOME, TARGET, NOWHERE]: Point[] = [
	{ x: 100, y: 100 },
	{ x: 400, y: 400 },
	{ x: 650, y: 900 },
];

beforeEach(() => {
	run = new HeadlessRun();
	home = nodeAt(HOME, "home");
});

afterEach(() => run.stop());

/**
 * The default parent is evaluated at each call, so it belongs to the run that `beforeEach` has
 * just started.
 */
function nodeAt({ x, y }: Point, name = "", parent = run.engine.scene.root): Node {
	const node = new Node(name);
	node.setSize(100, 100);
	node.setPosition(x, y);
	node.setParent(parent);
	return node;
}

function dragTo(place: Point, from: Point = HOME, finger = 0): void {
	run.fingers.press(from, finger);
	run.fingers.moveTo(place, finger);
	run.fingers.release(finger);
}

describe("a node that can be dragged", () => {
	let item: Drag;
	let target: Drop;
	let calls: string[];

	const placeOf = ({ node }: Drag) => `${node.parent?.name} ${node.x},${node.y}`;

	beforeEach(() => {
		item = nodeAt({ x: 0, y: 0 }, "item", home).addComponent(Drag);
		target = nodeAt(TARGET, "target").addComponent(Drop);
		calls = [];
		item.RegisterAfterDragEndEvent(() => calls.push("dragged"));
		target.RegisterDropEvent(() => calls.push("dropped"));
	});

	test("follows the finger and stays where it is dropped", () => {
		run.fingers.press({ x: HOME.x + 30, y: HOME.y });
		// The node jumps to the finger and keeps no grab offset. The canvas has its origin at
		// 375,667, so a press at 130,100 gives -245,-567.
		expect(placeOf(item)).toBe("Canvas -245,-567");
		run.fingers.moveTo({ x: TARGET.x + 10, y: TARGET.y });
		run.fingers.release();
		// `DragControl` tells the target about the drop before it tells the item, hence the order
		// of the two calls.
		expect([placeOf(item), ...calls]).toEqual(["target 10,0", "dropped", "dragged"]);
	});

	test.each([
		{ why: "there is no target", to: NOWHERE },
		{ why: "the item refuses the target", refuse: () => item.RegisterBeforeDragEndEvent(() => false) },
		{ why: "the target refuses the item", refuse: () => target.RegisterBeforeDropEvent(() => false) },
		{ why: "the item refuses the drag", refuse: () => item.RegisterDragStartEvent(() => false) },
		{ why: "the target is switched off", refuse: () => (target.enabled = false) },
	])("goes back if $why", ({ to = TARGET, refuse }) => {
		refuse?.();
		dragTo(to);
		expect([placeOf(item), ...calls]).toEqual(["home 0,0"]);
	});

	test("goes back after an interrupted drag, and other items can be dragged then", () => {
		const other = nodeAt(NOWHERE, "other").addComponent(Drag);
		run.fingers.press(HOME);
		run.fingers.cancel();
		expect(placeOf(item)).toBe("home 0,0");
		run.fingers.press(HOME);
		// Switching the item off during the drag puts it back and ends the drag, so the release
		// below moves nothing.
		item.enabled = false;
		expect(placeOf(item)).toBe("home 0,0");
		run.fingers.release();

		item.enabled = true;
		run.fingers.press(HOME);
		item.node.destroy();
		// Finger 0 is still down, so another finger drags the other item. This works only if
		// destroying the first item has ended its drag.
		dragTo(TARGET, NOWHERE, 1);
		expect(placeOf(other)).toBe("target 0,0");
	});

	test("follows only the first finger, and a second finger cannot drag another item", () => {
		const other = nodeAt(NOWHERE, "other").addComponent(Drag);
		run.fingers.press(HOME);
		dragTo(TARGET, NOWHERE, 1);
		expect(placeOf(other)).toBe("Scene 650,900");
		run.fingers.moveTo(TARGET);
		run.fingers.release();
		expect(placeOf(item)).toBe("target 0,0");
	});

	// A tie goes to the target added first, as with 3 and 3. With 0 and -1 the search ends at 0
	// and does not reach -1.
	test.each([
		{ priorities: [2, 1], winner: 1 },
		{ priorities: [1, 2], winner: 0 },
		{ priorities: [3, 3], winner: 0 },
		{ priorities: [0, -1], winner: 0 },
		{ priorities: [-1, 0], winner: 0 },
	])(
		"dropped on targets with the priorities $priorities: goes to the target with index $winner",
		({ priorities, winner }) => {
			// This target lies in the same place, was added first and has priority 0, so it would
			// win each case.
			target.enabled = false;
			const targets = priorities.map((mPriority) =>
				nodeAt(TARGET).addComponent(Drop, (drop) => Object.assign(drop, { mPriority })),
			);
			dragTo(TARGET);
			expect(item.node.parent).toBe(targets[winner].node);
		},
	);
});

describe("a slot", () => {
	function slotAt(place: Point, name?: string): DragDrop {
		const node = nodeAt(place, `slot of ${name}`);
		// The item remembers 0,5 as its place, so the tests expect 0,5 in whichever slot holds it.
		const dragItem = name ? nodeAt({ x: 0, y: 5 }, name, node) : null;
		return node.addComponent(DragDrop, (slot) => Object.assign(slot, { dragItem }));
	}

	// Also checks that the node tree and `DragChild` agree. An empty slot gives undefined for
	// both.
	const held = (...slots: DragDrop[]) =>
		slots.map(({ node, DragChild }) => {
			const [child] = node.children;
			expect(child).toBe(DragChild?.node);
			return child && `${child.name} ${child.x},${child.y}`;
		});

	test("exchanges its item with another slot, and the items keep their callbacks", () => {
		const [left, right] = [slotAt(HOME, "bread"), slotAt(TARGET, "cake")];
		let ends = 0;
		left.RegisterAfterDragEndEvent(() => ends++);
		dragTo({ x: TARGET.x + 30, y: TARGET.y });
		// The drop first places the bread at 30,0 in the right slot. Then the cake moves to the
		// left slot, and the bread returns to its remembered 0,5.
		expect(held(left, right)).toEqual(["cake 0,5", "bread 0,5"]);
		dragTo(NOWHERE, TARGET);
		// A drop on the item's own slot also counts as a completed drag, so `ends` reaches 2. The
		// failed drag before it adds nothing.
		dragTo({ x: TARGET.x + 10, y: TARGET.y }, TARGET);
		expect(held(left, right)).toEqual(["cake 0,5", "bread 0,5"]);
		expect(ends).toBe(2);
	});

	test("takes an item if it is empty, and the item's old slot is then empty", () => {
		const [left, right] = [slotAt(HOME, "bread"), slotAt(TARGET)];
		dragTo(TARGET);
		expect(held(left, right)).toEqual([undefined, "bread 0,5"]);
	});

	test("accepts only items from other slots, and its item can only move to another slot", () => {
		const slot = slotAt(HOME, "bread");
		const guest = nodeAt(TARGET, "guest").addComponent(Drag);
		// The guest is a plain `Drag` and not a `DragDropItem`, so the slot refuses it.
		dragTo(HOME, TARGET);
		expect(guest.node.parent?.name).toBe("Scene");
		nodeAt(NOWHERE).addComponent(Drop);
		dragTo(NOWHERE);
		expect(held(slot)).toEqual(["bread 0,5"]);
		expect(slot.DragChild).toBeInstanceOf(DragDropItem);
	});
});
