/*
 * Checks two components that change how a node looks: one chooses a picture by state name, the
 * other starts the next clip when a clip ends. Each test uses a new node on the canvas of a new
 * headless run.
 */
import { beforeEach, expect, test } from "vitest";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { Node } from "@/Engine/Scene/Node";
import { AnimationSequencePlay } from "./AnimationSequencePlay";
import { StateSpriteFrame } from "./StateSpriteFrame";

let run: HeadlessRun;
let node: Node;

beforeEach(() => {
	run = new HeadlessRun();
	node = new Node("node");
	node.setParent(run.engine.scene.canvas);
});

test("a sprite shows the picture of its state, or no picture if the state has none", () => {
	const [shut, open] = [new Picture(new Texture()), new Picture(new Texture())];
	const chest = node.addComponent(StateSpriteFrame, (one) => {
		// There are three names but only two pictures, so "empty" is a known state whose index 2
		// has no picture. This logs an error and clears the sprite.
		one.arr_name = ["shut", "open", "empty"];
		one.arr_frame = [shut, open];
	});
	const sprite = node.getComponent(Sprite);
	chest.state = "open";
	expect(sprite?.picture).toBe(open);
	chest.state = "empty";
	expect(sprite?.picture).toBeNull();
	expect(run.console.texts("error")).toEqual(["StateSpriteFrame不存在图片名: empty"]);
});

test("clips play one after another, then again from the first clip", async () => {
	const { Animation: player } = node.addComponent(AnimationSequencePlay);
	player.clips = ["a", "b", "c"].map((name) => new Clip(name, { seconds: 1, tracks: [] }));
	player.play("b");
	const played: (string | undefined)[] = [];
	for (let clip = 0; clip < 4; clip++) {
		played.push(player.currentClip?.name);
		// Each clip lasts 1 second, so 1.1 seconds go just past one end. The names are read at 0,
		// 1.1, 2.2 and 3.3 seconds, which gives b, c, a, b.
		await run.run(1.1, 0.1);
	}
	expect(played.join("")).toBe("bcab");
	// The test never adds an `Animation` itself: `needs` must have added exactly one.
	expect(node.getComponents(Animation)).toHaveLength(1);
});
