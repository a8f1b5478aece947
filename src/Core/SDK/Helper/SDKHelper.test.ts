/*
 * Checks that a node's rectangle converts to screen units and back, once with equal scales on both
 * axes and once with different ones.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { Box } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { SDKHelper } from "./SDKHelper";

// In the second case x scales by 750 / 750 = 1 but y by 1000 / 1334 ≈ 0.7496, so the height 100
// becomes 74.96.
test.each([
	{ screen: { width: 375, height: 667 }, frame: { x: 137.5, y: 308.5, width: 100, height: 50 } },
	{ screen: { width: 750, height: 1000 }, frame: { x: 275, y: 462.52, width: 200, height: 74.96 } },
])(
	"a screen of $screen.width × $screen.height: a node's rectangle is converted to screen coordinates and back",
	({ screen, frame }) => {
		const device = { screen, pixelRatio: 2, safeArea: { top: 0, bottom: 0, left: 0, right: 0 } };
		const { scene } = new HeadlessRun({ device: { ...device, system: "other", isBrowser: true } }).engine;
		scene.resize({ width: 750, height: 1334 });
		const node = new Node("more games");
		node.setSize(200, 100);
		node.setParent(scene.canvas);

		const found = SDKHelper.ToFrameRectLeftTop(node);
		expect(rounded(found)).toEqual(frame);
		// The `y` of 717 is the upper edge measured from the bottom: the middle at 667 plus half
		// the height, 50.
		expect(rounded(SDKHelper.FrameRectLeftTopToWorldRect(found))).toEqual({ x: 275, y: 717, width: 200, height: 100 });
	},
);

function rounded(box: Box): Box {
	return Object.fromEntries(Object.entries(box).map(([side, value]) => [side, Number(value.toFixed(2))])) as never;
}
