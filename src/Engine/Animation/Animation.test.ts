/*
 * Tests the playback of clips and skeletons in a headless run, whose time the tests advance
 * themselves. Before each test, a new node gets a child and two clips, and an empty list then
 * records in order what the clips call and what the node emits. The tests compare this list and
 * the animated properties with values that follow from the clip records.
 */
import { beforeEach, describe, expect, test } from "vitest";
import type { ClipRecord } from "../Assets/Manifest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { clone } from "../Prefab/clone";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";
import { Animation } from "./Animation";
import { Clip } from "./Clip";
import { Skeleton } from "./Skeleton";
import { SkeletonPlayer } from "./SkeletonPlayer";

let run: HeadlessRun;
let node: Node;
let player: Animation;
let heard: string[];

/**
 * Clips look up these methods by name on the components of their own node, so the names must match
 * those in `events` below.
 */
class Fighter extends Component {
	OnAttack() {
		heard.push(`attack at ${node.x}`);
	}
	OnStep() {
		heard.push("step");
	}
}

const ATTACK: ClipRecord = {
	seconds: 0.6,
	tracks: [
		{
			path: "",
			field: "x",
			keys: [
				[0, 0],
				[0.4, 40],
				[0.6, 0],
			],
		},
		{
			path: "hand",
			field: "color",
			keys: [
				[0, "#ff0000"],
				[0.3, "#00ff00"],
			],
		},
	],
	events: [[0.4, "OnAttack"]],
};
const WALK: ClipRecord = {
	seconds: 0.2,
	loop: true,
	tracks: [],
	events: [
		[0, "OnStep"],
		[0.1, "OnStep"],
	],
};

beforeEach(() => {
	run = new HeadlessRun();
	heard = [];
	node = new Node("fighter");
	new Node("hand").setParent(node);
	node.setParent(run.engine.scene.canvas);
	node.addComponent(Fighter);
	player = node.addComponent(Animation, (one) => {
		one.clips = [new Clip("attack", ATTACK), new Clip("walk", WALK)];
	});
	node.on("clip-finished", () => heard.push("finished"));
	node.on("clip-stopped", () => heard.push("stopped"));
});

/**
 * Returns the entries so far and empties the list, so that the next check sees only new ones.
 */
const take = () => heard.splice(0);

describe("a clip", () => {
	test("moves its nodes, calls its events at their times and then ends once", async () => {
		player.play("attack");
		// At 0.2 s, `x` is halfway to its key at 0.4 s: 40 * 0.2 / 0.4 = 20. The color is not
		// blended and stays red until its key at 0.3 s.
		await run.run(0.2, 0.1);
		expect([node.x, node.find("hand")?.color]).toEqual([20, 0xff0000]);
		await run.run(1, 0.1);
		expect(take()).toEqual(["attack at 40", "finished", "stopped"]);
		expect([node.x, node.find("hand")?.color]).toEqual([0, 0x00ff00]);
	});

	test("emits nothing when another clip replaces it, and pauses while its node is inactive", async () => {
		player.play("attack");
		await run.run(0.3, 0.1);
		player.play("walk");
		await run.step(0.05);
		expect(take()).toEqual(["step"]);
		node.active = false;
		await run.run(1);
		node.active = true;
		// The clip continues from 0.05 s and reaches its event at 0.1 s, so the inactive second
		// adds no steps.
		await run.step(0.05);
		expect(take()).toEqual(["step"]);
		player.stop();
		player.stop();
		expect(take()).toEqual(["stopped"]);
	});

	test("calls all its events in order, even if a single long frame contains many of them", async () => {
		player.play("walk");
		await run.step(0.01);
		take();
		// The frame leads from 0.01 s to 0.41 s: one event in the first round, two in the second,
		// and the one at 0 in the third.
		await run.step(0.4);
		expect(take()).toEqual(["step", "step", "step", "step"]);
		// 3600 / 0.2 = 18,000 rounds with two events each.
		await run.step(3600);
		expect(take()).toHaveLength(36_000);
	});

	test("logs an error if one of its nodes is missing, and moves the other nodes", async () => {
		node.children[0].destroy();
		player.play("attack");
		// An unknown name leaves the current clip running, so `x` still reaches 20.
		player.play("nothing");
		await run.run(0.2, 0.1);
		expect(node.x).toBe(20);
		expect(run.console.texts("error")).toEqual([
			'[Engine] clip "attack" on "Scene/Canvas/fighter" failed: there is no node "hand" below this node',
			'[Engine] playing "nothing" on "Scene/Canvas/fighter" failed: there is no such clip',
		]);
	});
});

test("a skeleton builds its parts, plays an animation by name and calls back at its end", async () => {
	const figure = node.addComponent(SkeletonPlayer);
	figure.skeleton = new Skeleton("chest", {
		parts: [
			{ name: "box", x: 0, y: 0 },
			{ name: "lid", parent: "box", x: 0, y: 30 },
		],
		animations: {
			open: {
				seconds: 0.2,
				tracks: [
					{
						path: "box/lid",
						field: "angle",
						keys: [
							[0, 0],
							[0.2, 90],
						],
					},
				],
			},
		},
	});
	figure.play("open", false, () => heard.push("open"));
	await run.run(0.1, 0.1);
	expect(node.find("[Skeleton]/box/lid")).toMatchObject({ y: 30, angle: 45 });
	await run.run(0.5, 0.1);
	expect(node.find("[Skeleton]/box/lid")?.angle).toBe(90);
	expect(take()).toEqual(["open"]);

	const copy = clone(node);
	copy.setParent(run.engine.scene.canvas);
	// A copied "[Skeleton]" node beside a newly built one would make this number too high.
	expect(copy.children, "the copy has exactly one skeleton of its own").toHaveLength(node.children.length);
});
