/*
 * Simulates frames and taps for two pause handlers with different times, and compares the order of
 * all calls through one shared list.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { InputCheck } from "./InputCheck";

test("a pause without touches: each handler is called once after its own time, and nodes behind still get touches", async () => {
	const run = new HeadlessRun();
	const { canvas } = run.engine.scene;
	const calls: string[] = [];
	const [button, watcher] = ["button", "watcher"].map((name) => {
		const node = new Node(name);
		node.setSize(100, 100);
		node.setParent(canvas);
		return node;
	});
	button.on("touch-end", () => calls.push("click"));
	watcher.addComponent(InputCheck);
	InputCheck.ListenInput(() => calls.push("hand"), 3);
	await run.run(2, 0.1);
	run.fingers.tap(watcher);
	// With a time of 0, this handler is called in the next frame. The tap has set the first
	// handler back to 0, so 2.8 more seconds do not reach its 3, although 4.8 have passed since it
	// was added.
	InputCheck.ListenInput(() => calls.push("hide"));
	await run.run(2.8, 0.1);
	expect(calls.splice(0)).toEqual(["click", "hide"]);
	await run.run(5, 0.1);
	expect(calls.splice(0)).toEqual(["hand"]);
	run.fingers.tap(watcher);
	await run.step();
	expect(calls).toEqual(["click", "hide"]);
});
