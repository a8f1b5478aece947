/*
 * Checks at chosen moments what three components show while they change a label, a bar or the
 * opacity of a node over time. A new engine, node and label before each test keep elapsed time and
 * components apart. A test adds its component, sets a target if there is one, and lets the engine
 * run before it reads the result.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { FlashItemComponent } from "./FlashItemComponent";
import { ProgressAnim } from "./ProgressAnim";
import { StoreProfitComponent } from "./StoreProfitComponent";

let run: HeadlessRun;
let node: Node;
let label: Label;

beforeEach(() => {
	run = new HeadlessRun();
	node = new Node("node");
	node.setParent(run.engine.scene.canvas);
	label = node.addComponent(Label);
});

test.each([
	{
		why: "rises steadily to a higher value",
		from: [10, 100],
		to: [30, 100],
		half: ["20/ 100", 0],
		end: ["30/ 100", 1],
	},
	{
		why: "is first filled if a new level is reached, and then shows the rest",
		from: [80, 100],
		to: [5, 120],
		half: ["92/ 100", 0],
		end: ["5/ 120", 2],
	},
	{
		why: "is first filled if a new level is reached exactly, and is then empty",
		from: [80, 100],
		to: [0, 120],
		half: ["90/ 100", 0],
		end: ["0/ 120", 2],
	},
	{ why: "shows a lower value immediately", from: [80, 100], to: [5, 100], half: ["5/ 100", 1], end: ["5/ 100", 1] },
])("a bar $why", async ({ from, to, half, end }) => {
	const bar = node.addComponent(ProgressAnim, (one) => {
		one.bar = node.addComponent(Sprite);
		one.lb_val = label;
	});
	let calls = 0;
	bar.AnimCallBack = () => calls++;
	await run.step();
	bar.Init(from[0], from[1]);
	bar.SetVal(to[0], to[1]);
	// This is half of the way. From 80 of 100 to 5 of 120 the bar covers 20 + 5 = 25 units, so
	// 12.5 are done and the label reads 92.
	await run.run(0.25);
	expect([label.text, calls]).toEqual(half);
	await run.run(1);
	expect([label.text, calls]).toEqual(end);
	expect(bar.bar.fill).toBeCloseTo(to[0] / to[1]);
});

test("a profit counts up steadily, and a second change adds its own time", async () => {
	const profit = node.addComponent(StoreProfitComponent, (one) => {
		one.lb_profit = label;
	});
	await run.step();
	profit.SetTargetValue(100);
	await run.run(0.5, 0.05);
	// A precision of -1 accepts a difference below 5.
	expect(Number(label.text)).toBeCloseTo(50, -1);
	profit.SetTargetValue(200);
	// The first count has half a second left and the second change adds one second, so 200 is due
	// after 1.5 seconds: not yet at 1.4, but at 1.6.
	await run.run(1.4, 0.05);
	expect(Number(label.text)).toBeLessThan(200);
	await run.run(0.2, 0.05);
	expect(label.text).toBe("200");
	profit.SetTargetValue(0);
	expect(label.text).toBe("0");
});

test("a blinking node disappears and appears again within two seconds", async () => {
	node.addComponent(FlashItemComponent);
	await run.run(1);
	expect(node.opacity).toBeLessThan(10);
	await run.run(1);
	expect(node.opacity).toBeGreaterThan(245);
});
