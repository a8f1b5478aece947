/*
 * These tests start tweens on a node, let a headless run play frames of a chosen length, and then
 * compare the node's fields and the promise from `start()`. Each test gets its own run and node
 * from `beforeEach`, and the expected numbers count on a node whose x and y begin at 0. A tween
 * first moves in the frame after its start, so the number of frames decides how far it gets.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Node } from "../Scene/Node";
import { quadOut, tween } from "./Tween";

let run: HeadlessRun;
let node: Node;

beforeEach(() => {
	run = new HeadlessRun();
	node = new Node("node");
});

test("a tween runs its steps in order, reads start values when a step begins, and ends at the exact values", async () => {
	const calls: string[] = [];
	// The first 0.1 s frame uses up the delay and sets the scale. The second takes `to` to a third
	// of its time, so x is 30 / 3 = 10. The parallel `by` reads x only when it begins, at 30, and
	// therefore ends at 0.
	const end = tween(node)
		.delay(0.1)
		.set({ scale: 0.2 })
		.to(0.3, { x: 30, scale: 1 })
		.call(() => calls.push(`at ${node.x}`))
		.parallel(tween(node).to(0.1, { opacity: 55 }, quadOut), tween(node).by(0.2, { x: -30 }))
		.start();
	await run.run(0.2, 0.1);
	expect([node.x, node.scaleX]).toEqual([expect.closeTo(10), expect.closeTo(0.2 + 0.8 / 3)]);
	await run.run(0.5, 0.1);
	expect([node.x, node.scaleY, node.opacity, calls]).toEqual([0, 1, 55, ["at 30"]]);
	expect(await end).toBe(true);
});

test("relative turns that cancel each other out lead back to the exact start angle, after many repetitions too", async () => {
	node.angle = 10;
	// A round takes 0.13 + 0.17 = 0.3 s, so 20 rounds end after 6 s, within the 7 s of the run.
	// The turns begin and end inside frames, so this also covers the time that one step passes on
	// to the next.
	tween(node).by(0.13, { angle: 7.3 }).by(0.17, { angle: -7.3 }).repeat(20).start();
	await run.run(7);
	expect(node.angle).toBeCloseTo(10, 10);
});

test("colours change gradually, and a jump ends exactly at its target", async () => {
	node.color = 0xff0000;
	tween(node).to(0.2, { color: 0x00ff00 }).start();
	tween(node).jump(0.2, { dx: 10, dy: 4, height: 50, jumps: 1 }).start();
	// Halfway, red and green are both 127.5, which rounds to 128 or 0x80. The jump is at its
	// highest point there: y = 4 * 0.5 + 50 = 52.
	await run.step(0.1);
	expect(node.color).toBe(0x808000);
	expect([node.x, node.y]).toEqual([5, 52]);
	await run.step(0.1);
	expect([node.color, node.x, node.y]).toEqual([0x00ff00, 10, 4]);
});

describe("a tween that ends early", () => {
	test.each([
		{ why: "is stopped", end: (running: ReturnType<typeof start>) => running.stop() },
		{ why: "loses its node", end: () => node.destroy() },
	])("$why: no later step runs, the values stay, and the promise resolves with false", async ({ end }) => {
		let called = false;
		const running = start(() => {
			called = true;
		});
		const finished = running.start();
		await run.step(0.1);
		end(running);
		await run.run(1);
		expect([await finished, called, node.x]).toEqual([false, false, 5]);
	});

	test("is stopped by its own callback", async () => {
		// `to` returns the same tween, so the callback stops the whole chain, and the step to 99
		// never begins.
		const running = start(() => running.stop()).to(0.1, { x: 99 });
		const finished = running.start();
		await run.run(1);
		expect([await finished, node.x]).toEqual([false, 10]);
	});

	test("is stopped by one of two parallel steps: the other step does not run", async () => {
		// The inner tweens are never started themselves, they only supply their steps. The stop in
		// the first one must keep the second from destroying the node in the same frame.
		const both = tween(node).parallel(
			tween(node).call(() => both.stop()),
			tween(node).call(() => node.destroy()),
		);
		const finished = both.start();
		await run.run(1);
		expect([await finished, node.isValid]).toEqual([false, true]);
	});

	function start(callback: () => void) {
		return tween(node).to(0.2, { x: 10 }).call(callback);
	}
});

test("an endless repetition that takes no time runs once per frame, and an error ends only its own tween", async () => {
	let rounds = 0;
	tween(node)
		.call(() => rounds++)
		.repeat()
		.start();
	const failed = tween(node)
		.call(() => {
			throw new Error("no call");
		})
		.start();
	// Three frames give three rounds, although the other tween throws in the first of them.
	await run.run(0.3, 0.1);
	expect(rounds).toBe(3);
	expect(await failed).toBe(false);
	expect(run.console.texts("error")).toEqual(['[Engine] a tween of "node" failed: no call']);
});
