/*
 * Checks what the setters of a sprite do to its node's size and to unusual fill values, using
 * nodes without a parent.
 */
import { expect, test } from "vitest";
import { Node } from "../Scene/Node";
import { Picture } from "./Picture";
import { ProgressBar } from "./ProgressBar";
import { Sprite } from "./Sprite";
import { Texture } from "./Texture";

/**
 * At 1.5 pixels per design unit, 60 by 30 pixels give a picture of 40 by 20.
 */
const picture = new Picture(new Texture(60, 30, null, 1.5));

test("a sprite changes its node's size only if `takesPictureSize` is true", () => {
	const node = new Node();
	node.setSize(7, 7);
	const sprite = node.addComponent(Sprite);
	sprite.picture = picture;
	expect([node.width, node.height]).toEqual([7, 7]);
	sprite.takesPictureSize = true;
	expect([node.width, node.height]).toEqual([40, 20]);
});

test.each([
	[0.25, 0.25],
	[2, 1],
	[-1, 0],
	[Number.NaN, 0],
	[Number.POSITIVE_INFINITY, 0],
])("a progress bar at %d fills its sprite to %d", (fill, shown) => {
	const node = new Node();
	const sprite = node.addComponent(Sprite);
	// The sprite must already be on the node, because the setter looks it up at once.
	node.addComponent(ProgressBar).fill = fill;
	expect(sprite.fill).toBe(shown);
});
