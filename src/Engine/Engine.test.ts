/*
 * Runs a real engine without a screen and checks the order in which it calls hooks, timers, waits
 * and error logging. Before each test, a new run and an empty `calls` list are set up. Components
 * and callbacks append lines to `calls`, and `take` returns these lines and empties the list, so
 * an expectation sees only what was recorded since the previous `take`. Time moves only when a
 * test calls `step`, `run` or `hide`, which makes the recorded order repeatable.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "./Headless/HeadlessRun";
import { Component } from "./Scene/Component";
import { Node } from "./Scene/Node";

let run: HeadlessRun;
let calls: string[];

beforeEach(() => {
	run = new HeadlessRun();
	calls = [];
});

class Recorder extends Component {
	override onLoad() {
		calls.push(`load ${this.node.name}`);
	}
	override onEnable() {
		calls.push(`enable ${this.node.name}`);
	}
	override start() {
		calls.push(`start ${this.node.name}`);
	}
	override update() {
		calls.push(`update ${this.node.name}`);
	}
	override onDisable() {
		calls.push(`disable ${this.node.name}`);
	}
	override onDestroy() {
		calls.push(`destroy ${this.node.name}`);
	}
}

/**
 * A lower `executionOrder` goes first, so this recorder runs before a plain `Recorder`, even one
 * on a parent node.
 */
class EarlyRecorder extends Recorder {
	static executionOrder = -1000;
}

function take(): string[] {
	return calls.splice(0);
}

describe("waiting", () => {
	test("for the next frame ends before the updates of that frame, in the order of the calls", async () => {
		const { waits, scene } = run.engine;
		// The second `nextFrame` is requested while the promise callbacks of a frame run, after
		// that frame has resolved its waits. It must therefore end one frame later, not in the
		// same frame.
		const wait = async (name: string) => {
			await waits.nextFrame();
			calls.push(name);
			await waits.nextFrame();
			calls.push(`${name} again`);
		};
		scene.canvas.addComponent(Recorder);
		await run.step();
		// Drops the lines for loading, enabling, starting and the first update.
		take();
		// Not awaited: each call runs up to its first `nextFrame` and stays pending until the test
		// steps a frame.
		wait("first");
		wait("second");

		expect(take()).toEqual([]);
		await run.step();
		expect(take()).toEqual(["first", "second", "update Canvas"]);
		await run.step();
		expect(take()).toEqual(["first again", "second again", "update Canvas"]);
	});

	test("for seconds adds up the frame times and tolerates their rounding errors", async () => {
		let isOver = false;
		run.engine.waits.wait(0.3).then(() => {
			isOver = true;
		});
		await run.run(0.2, 0.1);
		expect(isOver).toBe(false);
		// In floating point, 0.1 + 0.1 + 0.1 gives 0.30000000000000004, so the wait must not
		// depend on hitting 0.3 exactly.
		await run.step(0.1);
		expect(isOver).toBe(true);
	});

	// Comparisons with NaN are false, so a plain check of the remaining time could leave such a
	// wait pending forever.
	test("for NaN seconds ends in the next frame", async () => {
		let isOver = false;
		run.engine.waits.wait(Number.NaN).then(() => {
			isOver = true;
		});
		await run.step();
		expect(isOver).toBe(true);
	});
});

describe("wall-clock timers", () => {
	test("are called in the order of their due times, and the clock then shows the due time", async () => {
		const { timers, platform } = run.engine;
		const start = platform.clock.now();
		// Reads the clock when the timer fires, so the number is the time that the callback itself
		// sees.
		const note = (name: string) => () => calls.push(`${name} ${platform.clock.now() - start}`);
		timers.setTimeout(note("late"), 80);
		timers.setInterval(note("every"), 30);
		const cleared = timers.setTimeout(note("never"), 50);
		timers.clear(cleared);
		timers.clear(0);
		await run.step(0.1);
		// The step covers 100 ms: the interval is due at 30, 60 and 90, the timeout at 80 falls
		// between them, and the one at 50 was cleared.
		expect(take()).toEqual(["every 30", "every 60", "late 80", "every 90"]);
	});

	test("can wait for thousands of days, and an interval of 0 is called once per frame", async () => {
		const { timers } = run.engine;
		// 9999 days are 863,913,600,000 ms, far above the 2,147,483,647 ms that the platform's own
		// `setTimeout` can hold.
		timers.setTimeout(() => calls.push("the far day"), 9999 * 86_400_000);
		timers.setInterval(() => calls.push("tick"), 0);
		await run.run(0.5, 0.1);
		expect(take()).toEqual(Array(5).fill("tick"));
		// Without this, the interval would keep ticking through the hidden days below.
		timers.clearAll();

		timers.setTimeout(() => calls.push("the far day"), 9999 * 86_400_000);
		await run.hide(9998 * 86_400_000);
		expect(take()).toEqual([]);
		await run.hide(86_400_000);
		expect(take()).toEqual(["the far day"]);
	});
});

describe("the life of components", () => {
	test("adding a node to the scene immediately loads and enables its components, by execution order and parents first; they start in the next frame", async () => {
		const parent = new Node("parent");
		const child = new Node("child");
		child.setParent(parent);
		parent.addComponent(Recorder);
		child.addComponent(Recorder);
		child.addComponent(EarlyRecorder);
		expect(take()).toEqual([]);

		parent.setParent(run.engine.scene.canvas);
		// Every load comes before the first enable. The first "child" line is from
		// `EarlyRecorder`, the last from the child's `Recorder`, which follows its parent.
		expect(take()).toEqual([
			"load child",
			"load parent",
			"load child",
			"enable child",
			"enable parent",
			"enable child",
		]);
		await run.step();
		expect(take()).toEqual([
			"start child",
			"start parent",
			"start child",
			"update child",
			"update parent",
			"update child",
		]);
	});

	test("a component is enabled and disabled together with its node and ancestors, but loads only once", async () => {
		const node = new Node("node");
		const recorder = node.addComponent(Recorder);
		node.setParent(run.engine.scene.canvas);
		take();
		recorder.enabled = false;
		recorder.enabled = false;
		run.engine.scene.canvas.active = false;
		// Has no visible effect yet, because the canvas is still inactive. The repeated `false`
		// above adds no second "disable" either.
		recorder.enabled = true;
		expect(take()).toEqual(["disable node"]);

		run.engine.scene.canvas.active = true;
		node.detach();
		node.setParent(run.engine.scene.canvas);
		expect(take()).toEqual(["enable node", "disable node", "enable node"]);
	});

	test("a node that an earlier hook has deactivated is skipped", () => {
		class Gate extends Component {
			override onLoad() {
				// Parents load first, so this runs before the child's recorder has loaded, and the
				// child then gets neither `onLoad` nor `onEnable`.
				this.node.children[0].active = false;
			}
		}
		const gate = new Node("gate");
		const child = new Node("child");
		child.setParent(gate);
		child.addComponent(Recorder);
		gate.addComponent(Gate);
		gate.setParent(run.engine.scene.canvas);
		expect(take()).toEqual([]);
	});

	test("a component destroys its node during a frame: the other components still get their updates", async () => {
		class Leaver extends Recorder {
			override update() {
				super.update();
				this.node.destroy();
			}
		}
		// Two nodes follow the leaver, so the test notices if removing a node during the loop
		// makes the engine skip the next one.
		for (const [name, type] of Object.entries({ first: Recorder, leaver: Leaver, next: Recorder, last: Recorder })) {
			const node = new Node(name);
			node.addComponent(type);
			node.setParent(run.engine.scene.canvas);
		}
		await run.step();
		const updates = () => take().filter((call) => call.startsWith("update"));
		expect(updates()).toEqual(["update first", "update leaver", "update next", "update last"]);
		await run.step();
		expect(updates()).toEqual(["update first", "update next", "update last"]);
	});

	test("destroying a node immediately ends its whole subtree, and later calls on the destroyed nodes do nothing", async () => {
		const node = new Node("node");
		const child = new Node("child");
		child.setParent(node);
		node.addComponent(Recorder);
		child.addComponent(Recorder);
		node.setParent(run.engine.scene.canvas);
		take();

		node.destroy();
		node.destroy();
		// The whole subtree is disabled before the first `onDestroy`, and the second `destroy`
		// adds nothing.
		expect(take()).toEqual(["disable node", "disable child", "destroy node", "destroy child"]);
		expect([node.isValid, child.isValid]).toEqual([false, false]);
		child.active = false;
		node.setParent(run.engine.scene.canvas);
		node.addComponent(Recorder);
		await run.step();
		expect(take()).toEqual([]);
		expect(run.engine.scene.canvas.children).toEqual([]);
	});

	test("an error is logged with the name of its component, and the rest of the frame continues", async () => {
		class Faulty extends Component {
			override onLoad() {
				throw new Error("no load");
			}
			override update() {
				throw new Error("no update");
			}
		}
		const { scene, timers } = run.engine;
		scene.canvas.addComponent(Faulty);
		scene.canvas.addComponent(Recorder);
		scene.canvas.on("scale-changed", () => {
			throw new Error("no scale");
		});
		scene.canvas.setScale(2);
		timers.setTimeout(() => {
			throw new Error("no timer");
		});
		await run.step();
		expect(take()).toEqual(["load Canvas", "enable Canvas", "start Canvas", "update Canvas"]);
		// The errors appear in the order of their causes: `onLoad` fails in `addComponent`, the
		// listener in `setScale`, the timer while the step advances the clock, and `update` last.
		// A failed `onLoad` does not keep a component from being updated.
		expect(run.console.texts("error")).toEqual([
			'[Engine] onLoad of Faulty on "Scene/Canvas" failed: no load',
			'[Engine] a "scale-changed" listener of "Scene/Canvas" failed: no scale',
			"[Engine] a timer failed: no timer",
			'[Engine] update of Faulty on "Scene/Canvas" failed: no update',
		]);
	});

	test("a rejected promise without a handler is logged too", async () => {
		class Forgetful extends Recorder {
			override async start() {
				throw new Error("no start");
			}
		}
		// The test runner's own listeners would report the rejection as a failure, so they are
		// detached for this one step. The engine's logger is recognized by its function name and
		// stays.
		const testRunner = process.listeners("unhandledRejection").filter((one) => one.name !== "logUnhandledRejection");
		for (const listener of testRunner) process.off("unhandledRejection", listener);
		run.engine.scene.canvas.addComponent(Forgetful);
		await run.step();
		for (const listener of testRunner) process.on("unhandledRejection", listener);
		// "start Canvas" is absent because the override replaces the recording `start`.
		expect(take()).toEqual(["load Canvas", "enable Canvas", "update Canvas"]);
		expect(run.console.texts("error")).toEqual(["[Engine] a promise without a handler failed: no start"]);
	});
});

describe("the scene", () => {
	test("refuses to move a node below itself", () => {
		const [outer, inner] = [new Node("outer"), new Node("inner")];
		inner.setParent(outer);
		// Would close a circle of parents, so both nodes must keep the parents they had.
		outer.setParent(inner);
		expect([outer.parent, inner.parent]).toEqual([null, outer]);
		expect(run.console.texts("error")).toEqual(['[Engine] moving "outer" failed: a node cannot be moved below itself']);
	});

	test("keeps persistent nodes when the scene changes, also below the canvas, and calls none of their hooks", () => {
		const { scene } = run.engine;
		const [onRoot, onCanvas, passing] = ["root", "canvas", "passing"].map((name) => new Node(name));
		// One node is made persistent before it joins the scene and the other afterwards; both
		// orders must work.
		scene.persist(onRoot);
		onRoot.setParent(scene.root);
		onCanvas.setParent(scene.canvas);
		scene.persist(onCanvas);
		passing.setParent(scene.canvas);
		onCanvas.addComponent(Recorder);
		take();

		scene.change({ width: 750, height: 1334 });
		expect(take()).toEqual([]);
		expect(onRoot.parent).toBe(scene.root);
		expect(onCanvas.parent).toBe(scene.canvas);
		expect(passing.isValid).toBe(false);
	});
});
