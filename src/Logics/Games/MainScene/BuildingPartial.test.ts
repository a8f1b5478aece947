/*
 * Moves a part from an unscaled node into a layer of half height, then rescales the building and
 * records the part's scale after each `FollowScale` call.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { BuildingPartial } from "./BuildingPartial";

test("a part of a building keeps its visible size in a layer with another scale, and scales with the building", async () => {
	const run = new HeadlessRun();
	const [sign, layer, part, building] = ["sign", "layer", "part", "building"].map((name) => new Node(name));
	layer.setScale(1, 0.5);
	part.setParent(sign);
	for (const node of [sign, layer, building]) node.setParent(run.engine.scene.canvas);
	const partial = part.addComponent(BuildingPartial, (one) => {
		one.FollowNode = layer;
	});
	const sizes: number[][] = [];
	const scaleBuilding = (scale: number) => {
		building.setScale(scale);
		partial.FollowScale(building);
		sizes.push([part.scaleX, part.scaleY]);
	};

	partial.Show({ x: 30, y: 40 });
	// The layer halves heights, so `Show` compensates: 1 * 1 / 0.5 = 2.
	expect([part.parent, part.x, part.y, part.scaleX, part.scaleY]).toEqual([layer, 30, 40, 1, 2]);
	scaleBuilding(1);
	scaleBuilding(0.8);
	scaleBuilding(0.9);
	// Longer than `REST_MS`, so the stored ratio is dropped. The next call derives 1 / 0.5 = 2 and
	// 2 / 0.5 = 4, which gives 1 by 2 again.
	await run.run(0.6);
	// After a pause, the part first gets its normal size, whatever the size of the building is.
	scaleBuilding(0.5);
	expect(sizes).toEqual([
		[1, 2],
		[0.8, 1.6],
		[0.9, 1.8],
		[1, 2],
	]);
	run.stop();
});
