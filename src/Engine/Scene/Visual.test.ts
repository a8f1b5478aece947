import { expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Sprite } from "../Pictures/Sprite";
import { Change } from "./Changes";
import { Node } from "./Node";

test.each([
	{ what: "only goes and comes back stays painted", isPainted: true, meanwhile: () => {} },
	{
		what: "is switched off meanwhile is painted anew",
		isPainted: false,
		meanwhile: (sprite: Sprite) => {
			sprite.enabled = false;
		},
	},
])("what $what", ({ isPainted, meanwhile }) => {
	const { engine } = new HeadlessRun();
	const node = new Node("picture");
	const sprite = node.addComponent(Sprite);
	node.setParent(engine.scene.canvas);
	node.changed = 0; // as if the renderer had drawn the node
	node.active = false;
	meanwhile(sprite);
	node.active = true;
	expect((node.changed & Change.Content) === 0).toBe(isPainted);
});
