/*
 * Checks which changes made during a node's inactive time leave `Change.Content` set once the node
 * is active again.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Sprite } from "../Pictures/Sprite";
import { Change } from "./Changes";
import { Node } from "./Node";

test.each([
	{ why: "a node that was inactive for some time is not painted again", isPainted: true, meanwhile: () => {} },
	{
		why: "a node whose sprite was disabled in the meantime is painted again",
		isPainted: false,
		meanwhile: (sprite: Sprite) => {
			sprite.enabled = false;
		},
	},
])("$why", ({ isPainted, meanwhile }) => {
	const { engine } = new HeadlessRun();
	const node = new Node("picture");
	const sprite = node.addComponent(Sprite);
	node.setParent(engine.scene.canvas);
	// `mark` only adds flags, so without this reset the flags from the setup would hide what the
	// later steps do.
	node.changed = 0; // Simulates that the renderer has drawn the node.
	node.active = false;
	meanwhile(sprite);
	node.active = true;
	// Tests the content flag alone, because other flags may be set without a need to paint again.
	expect((node.changed & Change.Content) === 0).toBe(isPainted);
});
