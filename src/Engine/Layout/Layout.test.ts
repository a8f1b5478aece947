/*
 * Checks `Layout` and `Widget` on nodes below the canvas of a headless run. Adding a component to
 * these live nodes arranges them at once, so the first expectations need no frame. Later changes
 * take effect only when the run advances, which is why a step stands between each change and its
 * check.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Node } from "../Scene/Node";
import { Layout, LayoutKind } from "./Layout";
import { Widget } from "./Widget";

let run: HeadlessRun;
let container: Node;

beforeEach(() => {
	run = new HeadlessRun();
	container = new Node("container");
	container.setSize(100, 100);
	container.setParent(run.engine.scene.canvas);
});

function addChildren(count: number, parent = container): Node[] {
	return Array.from({ length: count }, () => {
		const child = new Node("child");
		child.setSize(20, 10);
		child.setParent(parent);
		return child;
	});
}

const places = (nodes: Node[]) => nodes.map(({ x, y }) => [x, y]);

test.each([
	{
		name: "horizontal",
		kind: LayoutKind.horizontal,
		size: [80, 100],
		expected: [
			[-25, 0],
			[0, 0],
			[25, 0],
		],
	},
	{
		name: "vertical",
		kind: LayoutKind.vertical,
		size: [100, 50],
		expected: [
			[0, 15],
			[0, 0],
			[0, -15],
		],
	},
	{
		name: "grid",
		kind: LayoutKind.grid,
		size: [100, 35],
		expected: [
			[-35, 7.5],
			[-10, 7.5],
			[-35, -7.5],
		],
	},
])("a layout of the kind $name arranges its children and takes the size that they need", ({ kind, size, expected }) => {
	const children = addChildren(3);
	container.addComponent(Layout, (layout) => {
		Object.assign(layout, {
			kind,
			resizes: true,
			spacingX: 5,
			spacingY: 5,
			paddingLeft: 5,
			paddingRight: 5,
			paddingTop: 5,
			paddingBottom: 5,
			columns: 2,
		});
	});
	// In the grid, two rows need 5 + 5 + 2 * 10 + 5 = 35. The first child's centre is then at x =
	// -50 + 5 + 10 = -35 and y = 17.5 - 5 - 5 = 7.5.
	expect([container.width, container.height]).toEqual(size);
	expect(places(children)).toEqual(expected);
});

test("a layout arranges its active children again after each change, but moves nothing while it is disabled", async () => {
	const children = addChildren(3);
	const layout = container.addComponent(Layout);
	children[0].active = false;
	await run.run(0.05);
	// The inactive first child takes no room, so the second one starts at the left edge: -50 + 10
	// = -40.
	expect(children[1].x).toBe(-40);

	children[1].x = 77;
	await run.step();
	expect(children[1].x, "the layout ignores a moved child").toBe(77);
	layout.spacingX = 1;
	await run.step();
	// Spacing does not affect the first place in the row. Leaving 77 therefore proves that the
	// whole row was arranged again.
	expect(children[1].x).toBe(-40);
	layout.enabled = false;
	children[1].width = 50;
	await run.step();
	// An enabled layout would move the centre of the wider child to -50 + 25 = -25.
	expect(children[1].x).toBe(-40);
});

test("two nested layouts that appear and change in the same frame are correct at the end of that frame", async () => {
	const [inner, last] = addChildren(2);
	const [hidden] = addChildren(2, inner);
	run.engine.waits.nextFrame().then(() => {
		for (const node of [container, inner]) {
			node.addComponent(Layout, (layout) => {
				layout.resizes = true;
			});
		}
		// The inner layout has just widened `inner` to 40 for two children. Hiding one makes both
		// layouts outdated within the same frame.
		hidden.active = false;
	});
	await run.step();
	expect([inner.width, container.width, last.x]).toEqual([20, 40, 10]);
});

test("a widget aligns its node when the target's size changes; other code can move the node in the meantime", async () => {
	const [child] = addChildren(1);
	child.anchorX = 0;
	child.addComponent(Widget, (widget) => Object.assign(widget, { left: 10, right: 20, top: 5 }));
	// The width is 100 - 10 - 20 = 70. With its anchor at the left edge, x is -50 + 10 = -40, and
	// y is 50 - 5 - 5 = 40.
	expect([child.width, child.x, child.y]).toEqual([70, -40, 40]);

	await run.run(0.05);
	child.x = 0;
	await run.step();
	expect(child.x).toBe(0);
	container.anchorX = 0;
	container.width = 200;
	await run.step();
	// The container now reaches from 0 to 200, so the child starts at 10 and is 200 - 30 = 170
	// wide.
	expect([child.width, child.x]).toEqual([170, 10]);
});

test("a widget with a largest height: its node grows up to this height and stays at the top", async () => {
	const [child] = addChildren(1);
	child.addComponent(Widget, (widget) => Object.assign(widget, { top: 10, bottom: 20, maxHeight: 90 }));
	expect([child.height, child.y]).toEqual([70, 5]);

	container.height = 200;
	await run.step();
	// The edges alone would give 200 - 30 = 170. The limit makes it 90, and the centre lies at 100
	// - 10 - 45 = 45.
	expect([child.height, child.y]).toEqual([90, 45]);
});
