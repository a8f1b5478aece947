/*
 * Runs lists without a screen and checks which entry each row node shows, where the nodes lie and
 * when the callback runs. `newList` builds a list whose callback notes the entry in the row and in
 * `calls`. `ResetData` only prepares the list, so a test must await a frame before it looks at the
 * rows. The expected numbers follow from the item size, spacing, padding and view size.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Component } from "@/Engine/Scene/Component";
import type { Size } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { ScrollView } from "./ScrollView";
import { ScrollViewLayout } from "./ScrollViewLayout";

class Row extends Component {
	/**
	 * -1 marks a row that the callback has not filled yet, since 0 is a real entry.
	 */
	shows = -1;
}

let run: HeadlessRun;
let calls: number[];

beforeEach(() => {
	run = new HeadlessRun();
	calls = [];
});

function newList(view: Size, item: Size, settings: Partial<ScrollViewLayout>): ScrollViewLayout {
	const node = new Node("list");
	node.setSize(view.width, view.height);
	const content = new Node("content");
	content.setSize(view.width, view.height);
	// With the anchor at the top edge, rows further down have a more negative y, and a longer
	// content grows downwards.
	content.anchorY = 1;
	content.setParent(node);
	const template = new Node("row");
	template.setSize(item.width, item.height);
	template.addComponent(Row);
	template.setParent(content);
	node.addComponent(ScrollView).content = content;
	const list = node.addComponent(ScrollViewLayout);
	Object.assign(list, { isPrefabItem: false, nodeItem: template, ...settings });
	// The list joins the scene last, when its content, template and settings are in place.
	node.setParent(run.engine.scene.canvas);
	list.RegisterUpdateItemCb(Row, (row, index) => {
		row.shows = index;
		calls.push(index);
	});
	return list;
}

const contentOf = (list: ScrollViewLayout) => list.node.getComponent(ScrollView)?.content as Node;
/**
 * Lists the entries in the order of the nodes, which differs from the order on the screen once
 * nodes are reused.
 */
const shown = (list: ScrollViewLayout) => contentOf(list).children.map((row) => row.getComponent(Row)?.shows);
const offsetOf = (list: ScrollViewLayout) => list.node.getComponent(ScrollView)?.offset.y;

describe("a column of 12 entries", () => {
	let list: ScrollViewLayout;

	beforeEach(async () => {
		const settings = { LayoutType: "vertical", PaddingTop: 5, PaddingBottom: 5, SpacingY: 10 } as const;
		list = newList({ width: 200, height: 300 }, { width: 200, height: 50 }, settings);
		list.ResetData(12);
		expect(calls, "the callback does not run during ResetData").toEqual([]);
		await run.step();
		// Forgets the first filling, so that each test sees only the calls it causes itself.
		calls = [];
	});

	test("only visible entries have nodes, and scrolling reuses these nodes", async () => {
		// A row and its spacing take 60 units. Filling 300 units takes 6 rows, plus one for a
		// partly hidden first row. The height is 12 * 60 - 10 + 5 + 5 = 720.
		expect([shown(list), contentOf(list).height]).toEqual([[0, 1, 2, 3, 4, 5, 6], 720]);
		expect(
			contentOf(list)
				.children.map(({ name, x, y }) => [name, x, y])
				.slice(0, 2),
		).toEqual([
			["row_0", 0, -30],
			["row_1", 0, -90],
		]);
		// At 60 the first row has left the view, so its node moves to the end and shows entry 7.
		// At 420 the first row with a node is 5, not 7, because the last 7 rows are 5 to 11. Nodes
		// 0 to 4 then show 7 to 11, and nodes 5 and 6 keep their entries.
		for (const { to, called } of [
			{ to: 59, called: [] },
			{ to: 60, called: [7] },
			{ to: 100, called: [] },
			{ to: 420, called: [8, 9, 10, 11] },
		]) {
			calls = [];
			list.ScrollToOffset({ x: 0, y: to });
			await run.step();
			expect(
				calls.toSorted((a, b) => a - b),
				`scrolled to ${to}`,
			).toEqual(called);
		}
		expect(shown(list)).toEqual([7, 8, 9, 10, 11, 5, 6]);
	});

	// Entry 5 begins 5 * 60 = 300 units down, after the padding. Centred, its middle at 330 lies
	// 150 below the upper edge, which gives 180. Entry 11 would need 660, but the content ends at
	// 720 - 300 = 420. Entry 12 does not exist, and the list goes to the start.
	test.each([
		{ index: 5, isCenter: false, offset: 300 },
		{ index: 5, isCenter: true, offset: 180 },
		{ index: 11, isCenter: false, offset: 420 },
		{ index: 12, isCenter: false, offset: 0 },
	])("scrolls to entry $index, centred: $isCenter; the offset is $offset", ({ index, isCenter, offset }) => {
		// An offset that no case expects, so that a call without effect would fail.
		list.ScrollToOffset({ x: 0, y: 77 });
		list.ScrollToIndex(index, isCenter);
		expect(offsetOf(list)).toBe(offset);
	});

	test("fewer or more entries: the list reuses its nodes and fills all of them again", async () => {
		const nodes = [...contentOf(list).children];
		list.ResetData(3);
		await run.step();
		expect([calls, shown(list)]).toEqual([
			[0, 1, 2],
			[0, 1, 2],
		]);
		list.ResetData(0);
		list.ScrollToIndex(0);
		await run.step();
		expect([shown(list), offsetOf(list)]).toEqual([[], 0]);
		list.ResetData(12);
		await run.step();
		// Compared as sets, because the pool returns the nodes in another order than before.
		expect(new Set(contentOf(list).children)).toEqual(new Set(nodes));
		expect(shown(list)).toEqual([0, 1, 2, 3, 4, 5, 6]);
	});

	test("a larger view shows more rows, and the first row stays the same", async () => {
		list.ScrollToIndex(2);
		list.node.height = 420;
		await run.step();
		// A height of 420 needs 8 rows and one extra. The offset stays at 2 * 60.
		expect([shown(list).length, offsetOf(list)]).toEqual([9, 120]);
	});

	test("after most entries are removed, there is no gap at the end", async () => {
		list.ScrollToIndex(11);
		list.ResetData(6);
		await run.step();
		// Six entries are 360 units high, so the old offset of 420 would lie beyond the end.
		expect(offsetOf(list)).toBe(360 - 300);
	});

	test("a fast glide shows no gap", async () => {
		list.ResetData(1000);
		const place = { x: 375, y: 667 };
		run.fingers.press(place);
		for (let step = 1; step <= 5; step++) {
			run.fingers.moveTo({ x: 375, y: 667 + step * 40 });
			await run.step();
		}
		// Released without a pause, so that the list glides on.
		run.fingers.release();
		for (let frame = 0; frame < 60; frame++) {
			await run.step();
			const top = offsetOf(list) as number;
			// The y of a row is its middle. Half the row height of 50 leads to its upper edge.
			const tops = contentOf(list).children.map(({ y }) => -y - 25);
			// Up to 10 units may be empty at either edge, because the spacing between two rows can
			// lie there.
			expect(Math.min(...tops)).toBeLessThanOrEqual(top + 10);
			expect(Math.max(...tops) + 50).toBeGreaterThanOrEqual(top + 300 - 10);
		}
		// The finger moved only 200 units, so this proves that the glide passed many rows.
		expect(offsetOf(list)).toBeGreaterThan(600);
	});
});

test("a grid with an incomplete last row: the surplus node shows an earlier entry outside the view", async () => {
	const settings = { LayoutType: "grid", PaddingLeft: 10, PaddingRight: 10, SpacingX: 20, SpacingY: 20 } as const;
	const list = newList({ width: 600, height: 700 }, { width: 180, height: 180 }, settings);
	list.ResetData(29);
	list.ScrollTo({ x: 0, y: 0 });
	await run.step();
	// Three columns and five rows make 15 nodes for entries 15 to 29, but entry 29 does not exist.
	// The last node shows 29 - 15 = 14 instead, in a row above the view.
	expect(shown(list)).toEqual([15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 14]);
});

test("a list with more than 20 nodes creates the others in later frames and fills them", async () => {
	const settings = { LayoutType: "grid" } as const;
	const list = newList({ width: 600, height: 600 }, { width: 100, height: 100 }, settings);
	// Six columns and seven rows need 42 nodes, which are created in groups of 20, 20 and 2. That
	// is why the test waits several frames.
	list.ResetData(100);
	await run.step();
	await run.step();
	await run.step();
	expect(shown(list)).toEqual(Array.from({ length: 42 }, (_, index) => index));
});

test("a list from right to left: only the latest callback is called, with each row and its entry", async () => {
	const settings = { LayoutType: "horizontal", SpacingX: 10, HorizontalDirection: "rightToLeft" } as const;
	const list = newList({ width: 300, height: 90 }, { width: 90, height: 90 }, settings);
	list.ResetData(["wine", "bread"]);
	const filled: unknown[] = [];
	// Replaces the callback from `newList` before the first frame. The content is 190 wide, so the
	// first entry's middle lies 95 - 45 = 50 right of the centre, and the next one 100 further
	// left.
	list.RegisterUpdateItemCb(String, Row, (row, goods, index) => filled.push(goods, index, row.node.x));
	await run.step();
	expect(filled).toEqual(["wine", 0, 50, "bread", 1, -50]);
	expect(calls).toEqual([]);
});

test("an endless list begins again after its last entry", async () => {
	const list = newList({ width: 100, height: 200 }, { width: 100, height: 50 }, { LayoutType: "vertical" });
	list.isLoop = true;
	list.ResetData(6);
	list.ScrollToOffset({ x: 0, y: 250 });
	await run.step();
	expect(shown(list)).toEqual([5, 0, 1, 2, 3]);
});

test("wrong data or settings: the list shows nothing and logs the reason", () => {
	const [view, item] = [
		{ width: 100, height: 100 },
		{ width: 100, height: 50 },
	];
	const list = newList(view, item, { LayoutType: "vertical" });
	list.ScrollToIndex(1);
	list.ResetData(-1);
	list.ResetData(Number.NaN);
	newList(view, item, {}).ResetData(3);
	newList(view, item, { LayoutType: "vertical", nodeItem: null }).ResetData(3);
	// One message for each wrong call, in order: scrolling before a reset, a negative count, a
	// count that is not a number, no layout type, and no template.
	expect(run.console.texts("error")).toEqual([
		"必须先重置完才能滑动",
		"数据数量不能为负数",
		"传入的数据列表错误",
		"设置的是不需要排布，则不进行排布",
		"无法获取Item, 初始化失败",
	]);
	expect(calls).toEqual([]);
});
