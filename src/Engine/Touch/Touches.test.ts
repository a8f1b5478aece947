/*
 * Checks which nodes receive touches, how quick second taps are treated, and which path an event
 * takes through the tree. Each test builds boxes on the canvas of a new headless run and moves
 * simulated fingers over them. Listeners write a line for each event to the shared `heard` list,
 * and `take` returns and empties this list, so each expectation covers only what happened since
 * the one before. Boxes lie around the point (375, 667) unless they are moved, and a box that is
 * added later lies in front of its earlier siblings.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Node } from "../Scene/Node";
import type { NodeEvent } from "../Scene/NodeEvent";
import { toWorld } from "../Scene/Space";
import { InputBlocker } from "./InputBlocker";
import { ThumbArea } from "./ThumbArea";

let run: HeadlessRun;
let heard: string[];

beforeEach(() => {
	run = new HeadlessRun();
	heard = [];
});

/**
 * The default parent is looked up at each call, so it belongs to the run of the current test.
 * Passing `undefined` selects it too.
 */
function box(name: string, parent = run.engine.scene.canvas, size = 100): Node {
	const node = new Node(name);
	node.setSize(size, size);
	node.setParent(parent);
	return node;
}

/** Listens to the touch events of the node and adds each event to `heard`, with its phase. */
function listen(node: Node, capture = false): Node {
	// `slice(6)` removes "touch-", so a note reads like "top start target".
	const note = (event: NodeEvent) => heard.push(`${node.name} ${event.kind.slice(6)} ${event.phase}`);
	for (const kind of ["touch-start", "touch-move", "touch-end", "touch-cancel"] as const) {
		node.on(kind, note, undefined, capture);
	}
	return node;
}

function take(): string[] {
	return heard.splice(0);
}

describe("touches", () => {
	test('go to the topmost node, and also to the nodes behind it if a "touch-start" listener sets `swallow` to false', async () => {
		const [low, middle, top] = ["low", "middle", "top"].map((name) => listen(box(name)));
		// A transparent node still receives touches.
		top.opacity = 0;
		top.on("touch-start", () => {
			// This takes effect for the same touch, which goes on to `middle`. That node still
			// swallows touches, so `low` hears nothing.
			top.swallow = false;
		});
		run.fingers.tap(top);
		expect(take()).toEqual(["top start target", "middle start target", "top end target", "middle end target"]);

		low.order = 1;
		// After a whole second, the next tap no longer counts as a quick second tap at the same
		// place.
		await run.run(1);
		run.fingers.tap(top);
		expect(take()).toEqual(["low start target", "low end target"]);
		low.active = middle.active = top.active = false;
		// The node only supplies the position of the tap here. It is inactive itself.
		run.fingers.tap(top);
		expect(take()).toEqual([]);
	});

	test("beside a small node with a ThumbArea go to this node, even if it is scaled down", () => {
		const node = listen(box("node", run.engine.scene.canvas, 50));
		node.addComponent(ThumbArea);
		node.setScale(0.5);
		const { x, y } = toWorld(node, { x: 0, y: 0 });
		// The node is just 25 wide in the world, but the touch area is 88, so it reaches 44 from
		// the centre in each direction: 43 is inside, 45 is outside.
		run.fingers.tap({ x: x + 43, y: y - 43 });
		expect(take()).toEqual(["node start target", "node end target"]);
		run.fingers.tap({ x: x + 45, y });
		expect(take()).toEqual([]);
	});

	test("never go to a node that is scaled to 0", () => {
		const nodes = [listen(box("plain")), listen(box("for thumbs"))];
		nodes[1].addComponent(ThumbArea);
		// `ThumbArea` divides its smallest size by the scale, which would give an endless area at
		// 0. The tap far away from both nodes covers this case.
		for (const node of nodes) node.setScale(0);
		run.fingers.tap({ x: 300, y: 300 });
		run.fingers.tap(nodes[0]);
		expect(take()).toEqual([]);
	});

	test("stay with their node when the finger moves away, and are cancelled there; a deactivated node gets no more events", () => {
		const node = listen(box("node"));
		run.fingers.press(node);
		run.fingers.moveTo({ x: 0, y: 0 });
		run.fingers.release();
		expect(take()).toEqual(["node start target", "node move target", "node cancel target"]);

		run.fingers.press(node);
		// Activating the node again before the release does not give the touch back to it: no end
		// or cancel event follows.
		node.active = false;
		node.active = true;
		run.fingers.release();
		expect(take()).toEqual(["node start target"]);
	});

	test("get the lowest free number, starting at 0", () => {
		const ids: number[] = [];
		const node = box("node");
		node.on("touch-start", (event) => ids.push(event.id));
		// 71 to 73 identify the fingers, while the listener sees the numbers that the engine
		// assigns. Releasing finger 71 frees number 0 for finger 73.
		run.fingers.press(node, 71);
		run.fingers.press(node, 72);
		run.fingers.release(71);
		run.fingers.press(node, 73);
		expect(ids).toEqual([0, 1, 0]);
	});

	test("do not reach nodes outside a mask or behind an input blocker", () => {
		const window = box("window");
		window.clipsTouches = true;
		window.on("mouse-wheel", () => heard.push("wheel"));
		const wheel = () => run.engine.touches.wheel({ x: 375 + 40, y: 667 }, { x: 0, y: 10 });
		const row = listen(box("row", window));
		// The row now reaches from 30 to 130 right of the centre, but the window ends at 50. A tap
		// at 60 hits only the hidden part of the row, a tap at 40 hits the visible part.
		row.x = 80;
		run.fingers.tap({ x: 375 + 60, y: 667 });
		expect(take()).toEqual([]);

		run.fingers.tap({ x: 375 + 40, y: 667 });
		// The row is in front at this point but has no wheel listener. The event still reaches the
		// window.
		wheel();
		expect(take()).toEqual(["row start target", "row end target", "wheel"]);
		box("cover").addComponent(InputBlocker);
		run.fingers.tap({ x: 375 + 40, y: 667 });
		wheel();
		expect(take()).toEqual([]);
	});
});

describe("two quick taps at the same place", () => {
	const ENDED = ["beneath start target", "beneath end target"];
	// A cancelled second tap still delivers its start event. Only the end is replaced, so code
	// that reacts to "touch-end" does not run.
	const CANCELLED = ["beneath start target", "beneath cancel target"];

	test.each<{ why: string; wait: number; frame?: number; aside?: number; heard: string[] }>([
		{ why: "is cancelled on a node that the first tap has uncovered", wait: 0.3, heard: CANCELLED },
		{ why: "counts if the player had enough time to see the new node", wait: 0.4, heard: ENDED },
		{ why: "is cancelled if a single long frame has shown the new node", wait: 0.6, frame: 0.6, heard: CANCELLED },
		{ why: "counts if it hits another place", wait: 0, aside: 60, heard: ENDED },
	])("the second tap $why", async ({ wait, frame, aside = 0, heard: expected }) => {
		// Both boxes reach 100 from the centre, so the tap that is 60 aside still hits `beneath`.
		// The window has no listener that writes to `heard`, so the first tap leaves no notes.
		listen(box("beneath", undefined, 200));
		const window = box("window", undefined, 200);
		window.on("touch-end", () => {
			window.active = false;
		});
		run.fingers.tap(window);
		// `wait` is in seconds. With `frame` equal to `wait`, the whole time passes in one frame,
		// so 0.6 seconds are not enough although 0.4 are with normal frames.
		await run.run(wait, frame);
		run.fingers.tap({ x: 375 + aside, y: 667 });
		expect(take()).toEqual(expected);
	});

	test("the second tap counts if the first tap has only hit an input blocker", () => {
		listen(box("beneath"));
		const cover = box("cover");
		cover.addComponent(InputBlocker);
		run.fingers.tap(cover);
		cover.active = false;
		run.fingers.tap(cover);
		// The notes of both taps are taken together, which also shows that the blocked tap reached
		// no listener.
		expect(take()).toEqual(ENDED);
	});

	test("the second tap becomes a drag: the drag ends normally", () => {
		listen(box("beneath", undefined, 200));
		const window = box("window");
		window.on("touch-end", () => window.destroy());
		run.fingers.tap(window);
		run.fingers.press({ x: 375, y: 667 });
		// The finger moves by 73 and stays within `beneath`, which reaches 100 from the centre.
		// The touch can therefore end there instead of being cancelled for leaving the node.
		run.fingers.moveTo({ x: 375, y: 740 });
		run.fingers.release();
		expect(take().at(-1)).toBe("beneath end target");
	});

	test("both taps count if the node stays, or if they hit two neighbouring nodes", () => {
		listen(box("left"));
		listen(box("right")).x = 100;
		// The boxes meet at x = 425, so the taps at 415 and 435 are only 20 apart but hit
		// different nodes. Neither node was uncovered by a tap, so all five taps count.
		for (const x of [375, 375, 415, 435, 415]) run.fingers.tap({ x, y: 667 });
		expect(take().filter((text) => text.includes("end"))).toEqual([
			...Array(3).fill("left end target"),
			"right end target",
			"left end target",
		]);
	});

	test("only the first tap counts if it changes what the button does", () => {
		const button = box("button");
		button.on("touch-end", () => {
			heard.push("pressed");
			// The button stays in place, so without this call the second tap would count as well.
			run.engine.touches.ignoreDoubleTap(button);
		});
		run.fingers.tap(button);
		run.fingers.tap(button);
		expect(take()).toEqual(["pressed"]);
	});
});

describe("the path of an event", () => {
	test("goes down to the target and up again, and ends at a node that stops the event", () => {
		// `outer` listens in both directions, so it hears the event before and after `inner`.
		const outer = listen(listen(box("outer")), true);
		const inner = listen(box("inner", outer));
		run.fingers.press(inner);
		expect(take()).toEqual(["outer start capture", "inner start target", "outer start bubble"]);

		// This listener is added after the one that takes notes, so the capture note is still
		// written. `inner` and the way back up get nothing.
		outer.on("touch-move", (event) => event.stop(), undefined, true);
		run.fingers.moveTo(inner);
		expect(take()).toEqual(["outer move capture"]);
	});

	test("leads through `dispatch` of the target: a replaced method gets all events and can drop some of them", () => {
		const outer = listen(box("outer"), true);
		const inner = listen(box("inner", outer));
		const other = listen(box("other", outer, 10));
		// The method is read before it is replaced, so the replacement can pass events on to it.
		// It needs `call` to keep `inner` as its `this`.
		const { dispatch } = inner;
		inner.dispatch = (event) => {
			if (event.kind !== "touch-end") dispatch.call(inner, event);
		};
		// Sends the event that is being delivered to a second target. The last note shows that
		// target and phase are those of `other` again afterwards, and that the "touch-end" was
		// dropped before it reached `outer`.
		other.on("touch-start", (event) => {
			event.kind = "touch-cancel";
			inner.dispatch(event);
			event.kind = "touch-end";
			inner.dispatch(event);
			heard.push(`then ${event.target?.name} ${event.phase}`);
		});
		run.fingers.press(other);
		expect(take()).toEqual([
			"outer start capture",
			"other start target",
			"outer cancel capture",
			"inner cancel target",
			"then other target",
		]);
	});
});
