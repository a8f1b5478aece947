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

function box(name: string, parent = run.engine.scene.canvas, size = 100): Node {
	const node = new Node(name);
	node.setSize(size, size);
	node.setParent(parent);
	return node;
}

/** Adds every touch event of the node to `heard`, with its phase. */
function listen(node: Node, capture = false): Node {
	const note = (event: NodeEvent) => heard.push(`${node.name} ${event.kind.slice(6)} ${event.phase}`);
	for (const kind of ["touch-start", "touch-move", "touch-end", "touch-cancel"] as const) {
		node.on(kind, note, undefined, capture);
	}
	return node;
}

function take(): string[] {
	return heard.splice(0);
}

describe("who gets a touch", () => {
	test("the topmost, and those beneath for as long as nobody swallows it in his start handler", async () => {
		const [low, middle, top] = ["low", "middle", "top"].map((name) => listen(box(name)));
		top.opacity = 0;
		top.on("touch-start", () => {
			top.swallow = false;
		});
		run.fingers.tap(top);
		expect(take()).toEqual(["top start target", "middle start target", "top end target", "middle end target"]);

		low.order = 1;
		await run.run(1);
		run.fingers.tap(top);
		expect(take()).toEqual(["low start target", "low end target"]);
		low.active = middle.active = top.active = false;
		run.fingers.tap(top);
		expect(take()).toEqual([]);
	});

	test("a small node with an area for the thumb, also beside it, however small it is drawn", () => {
		const node = listen(box("node", run.engine.scene.canvas, 50));
		node.addComponent(ThumbArea);
		node.setScale(0.5);
		const { x, y } = toWorld(node, { x: 0, y: 0 });
		run.fingers.tap({ x: x + 43, y: y - 43 });
		expect(take()).toEqual(["node start target", "node end target"]);
		run.fingers.tap({ x: x + 45, y });
		expect(take()).toEqual([]);
	});

	test("nobody who is flattened to nothing", () => {
		const nodes = [listen(box("plain")), listen(box("for thumbs"))];
		nodes[1].addComponent(ThumbArea);
		for (const node of nodes) node.setScale(0);
		run.fingers.tap({ x: 300, y: 300 });
		run.fingers.tap(nodes[0]);
		expect(take()).toEqual([]);
	});

	test("moves follow it, lifted elsewhere it is a cancel, and a node that has gone hears no more", () => {
		const node = listen(box("node"));
		run.fingers.press(node);
		run.fingers.moveTo({ x: 0, y: 0 });
		run.fingers.release();
		expect(take()).toEqual(["node start target", "node move target", "node cancel target"]);

		run.fingers.press(node);
		node.active = false;
		node.active = true;
		run.fingers.release();
		expect(take()).toEqual(["node start target"]);
	});

	test("fingers are numbered from 0, the lowest free number first", () => {
		const ids: number[] = [];
		const node = box("node");
		node.on("touch-start", (event) => ids.push(event.id));
		run.fingers.press(node, 71);
		run.fingers.press(node, 72);
		run.fingers.release(71);
		run.fingers.press(node, 73);
		expect(ids).toEqual([0, 1, 0]);
	});

	test("not who lies outside a mask, and an input blocker takes what comes over it", () => {
		const window = box("window");
		window.clipsTouches = true;
		window.on("mouse-wheel", () => heard.push("wheel"));
		const wheel = () => run.engine.touches.wheel({ x: 375 + 40, y: 667 }, { x: 0, y: 10 });
		const row = listen(box("row", window));
		row.x = 80;
		run.fingers.tap({ x: 375 + 60, y: 667 });
		expect(take()).toEqual([]);

		run.fingers.tap({ x: 375 + 40, y: 667 });
		wheel();
		expect(take()).toEqual(["row start target", "row end target", "wheel"]);
		box("cover").addComponent(InputBlocker);
		run.fingers.tap({ x: 375 + 40, y: 667 });
		wheel();
		expect(take()).toEqual([]);
	});
});

describe("of two quick taps at one place", () => {
	const ENDED = ["beneath start target", "beneath end target"];
	const CANCELLED = ["beneath start target", "beneath cancel target"];

	test.each<{ why: string; wait: number; frame?: number; aside?: number; heard: string[] }>([
		{ why: "presses nothing that the first has uncovered", wait: 0.3, heard: CANCELLED },
		{ why: "counts when the player can have seen what is there", wait: 0.4, heard: ENDED },
		{ why: "presses nothing that a long frame has only just shown", wait: 0.6, frame: 0.6, heard: CANCELLED },
		{ why: "counts at another place", wait: 0, aside: 60, heard: ENDED },
	])("the second $why", async ({ wait, frame, aside = 0, heard: expected }) => {
		listen(box("beneath", undefined, 200));
		const window = box("window", undefined, 200);
		window.on("touch-end", () => {
			window.active = false;
		});
		run.fingers.tap(window);
		await run.run(wait, frame);
		run.fingers.tap({ x: 375 + aside, y: 667 });
		expect(take()).toEqual(expected);
	});

	test("the second counts when the first has only met what was still in the way", () => {
		listen(box("beneath"));
		const cover = box("cover");
		cover.addComponent(InputBlocker);
		run.fingers.tap(cover);
		cover.active = false;
		run.fingers.tap(cover);
		expect(take()).toEqual(ENDED);
	});

	test("the second may become a drag, which ends as any other", () => {
		listen(box("beneath", undefined, 200));
		const window = box("window");
		window.on("touch-end", () => window.destroy());
		run.fingers.tap(window);
		run.fingers.press({ x: 375, y: 667 });
		run.fingers.moveTo({ x: 375, y: 740 });
		run.fingers.release();
		expect(take().at(-1)).toBe("beneath end target");
	});

	test("both count for what stays, and for two that lie side by side", () => {
		listen(box("left"));
		listen(box("right")).x = 100;
		for (const x of [375, 375, 415, 435, 415]) run.fingers.tap({ x, y: 667 });
		expect(take().filter((text) => text.includes("end"))).toEqual([
			...Array(3).fill("left end target"),
			"right end target",
			"left end target",
		]);
	});

	test("one counts when the first has given the button another meaning", () => {
		const button = box("button");
		button.on("touch-end", () => {
			heard.push("pressed");
			run.engine.touches.renew(button);
		});
		run.fingers.tap(button);
		run.fingers.tap(button);
		expect(take()).toEqual(["pressed"]);
	});
});

describe("the way of an event", () => {
	test("down to the target, up again, and no further than a stop", () => {
		const outer = listen(listen(box("outer")), true);
		const inner = listen(box("inner", outer));
		run.fingers.press(inner);
		expect(take()).toEqual(["outer start capture", "inner start target", "outer start bubble"]);

		outer.on("touch-move", (event) => event.stop(), undefined, true);
		run.fingers.moveTo(inner);
		expect(take()).toEqual(["outer move capture"]);
	});

	test("a replaced dispatch entry sees everything for its node, and what it drops reaches nobody", () => {
		const outer = listen(box("outer"), true);
		const inner = listen(box("inner", outer));
		const other = listen(box("other", outer, 10));
		const { dispatch } = inner;
		inner.dispatch = (event) => {
			if (event.kind !== "touch-end") dispatch.call(inner, event);
		};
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
