/*
 * Shows guide steps in a test town and checks which windows open, where the pointing hand is and
 * which touches end a step. One `GuideDisplay` serves all tests, and both table lookups return the
 * same object `row`, so a test describes its step by changing `row` before it calls `show`. The
 * display ends a step through the mock `ended`, which only records the call. The display's waits
 * elapse while the town runs, so the helpers advance the town after each call.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import type { TSubGuideRow } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";

/**
 * The table row and the manager both use this id. If they differed, `HandlerGuideStyleList` would
 * treat the step as over and open no window.
 */
const STEP = 502002;
const [LOCK, SIGN] = [1004001, 1001001];
const MIDDLE = { x: 375, y: 667 };
const [PLACE, ELSEWHERE] = [{ x: 200, y: 300 }, MIDDLE];

let town: Town;
let guide: typeof import("./GuideDisplay")["GuideDisplay"]["prototype"];
const ended = vi.fn(async () => {});
const row: Partial<TSubGuideRow> = {};

beforeAll(async () => {
	town = await newTown();
	await import("@/Logics/Logics");
	const { GuideDisplay } = await import("./GuideDisplay");
	const { Managers } = await import("../Managers");
	const { TSubGuide } = await import("@/Datas/TableConfig");
	// A step can end through the global manager or through the object given to the constructor.
	// Both use the same mock, so `ended` counts both ways.
	vi.spyOn(Managers.GuideMgr, "TriggerCurSubGuide").mockImplementation(ended);
	vi.spyOn(TSubGuide, "getConfig").mockImplementation(() => row as TSubGuideRow);
	vi.spyOn(TSubGuide, "row").mockImplementation(() => row as TSubGuideRow);
	guide = new GuideDisplay({ CurSubGuideId: STEP, TriggerCurSubGuide: ended });
});

beforeEach(async () => {
	// Closes what the previous test left open. The calls of `ended` are cleared afterwards, so
	// that closing cannot add to the count of the next test.
	await hide();
	ended.mockClear();
	const plain = { sub_id: STEP, delay_show_time: 0, is_need_mask: 1, mode_type: 1, operation: 2, style: [2] } as const;
	// `1004001|1` means the node with the key 1004001 and the flag 1, which makes it a node to
	// touch.
	Object.assign(row, { ...plain, node_key: `${LOCK}|1`, finger_offset_pos: [], content: "", tip_content: "" });
});

/** Creates a target of the guide, with its middle at this position in the world. */
async function target(key: number, { x, y } = PLACE): Promise<Node> {
	const { Node } = await import("@/Engine/Scene/Node");
	const { engine } = await import("@/Engine/Running");
	const { GuideComponent_RectPoint } = await import("./Component/GuideComponent_RectPoint");
	const node = new Node("target");
	node.setSize(100, 40);
	node.addComponent(GuideComponent_RectPoint, (point) => {
		point.GuideNodeKey = key;
	});
	node.setPosition(x - engine.scene.canvas.x, y - engine.scene.canvas.y);
	node.setParent(engine.scene.canvas, 0);
	return node;
}

async function show(seconds = 1): Promise<void> {
	// Not awaited, because the search for nodes needs the time that passes in the next line. One
	// second is enough even for a missing node: 5 searches, each followed by a wait of 0.1 s, take
	// about 0.5 s.
	guide.Show(STEP);
	await town.run(seconds, 0.1);
}

async function hide(): Promise<void> {
	guide.Hide();
	await town.run(0.3, 0.1);
}

async function windows(): Promise<string[]> {
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	return BFW.UIMgr.GetOpeningWindowKeyList();
}

describe("which touches end a step", () => {
	const [THROUGH, THROUGH_WEAK, SHUT, SHUT_WEAK, ENDLESS] = [1, 2, 3, 4, 5] as const;

	test.each([
		{
			why: "mode 1, a tap on the target: the target gets the tap, and the step ends",
			mode: THROUGH,
			at: PLACE,
			reaches: true,
			ends: true,
		},
		{
			why: "mode 1, a tap beside the target: nothing happens",
			mode: THROUGH,
			at: ELSEWHERE,
			reaches: false,
			ends: false,
		},
		{
			why: "mode 2, a tap beside the target: the step ends",
			mode: THROUGH_WEAK,
			at: ELSEWHERE,
			reaches: false,
			ends: true,
		},
		{ why: "mode 3, a tap on the target: nothing happens", mode: SHUT, at: PLACE, reaches: false, ends: false },
		{
			why: "mode 4, a tap on the target: the step ends, but the target gets no tap",
			mode: SHUT_WEAK,
			at: PLACE,
			reaches: false,
			ends: true,
		},
		{
			why: "mode 5, a tap on the target: the target gets the tap, but the step continues",
			mode: ENDLESS,
			at: PLACE,
			reaches: true,
			ends: false,
		},
	])("$why", async ({ mode, at, reaches, ends }) => {
		row.mode_type = mode;
		const node = await target(LOCK);
		const tapped = vi.fn();
		node.on("touch-end", tapped);
		await show();
		town.fingers.tap(at);
		expect([tapped.mock.calls.length > 0, ended.mock.calls.length > 0]).toEqual([reaches, ends]);
		// Takes the target out of the static registry. Otherwise a later test would find it under
		// the same key.
		node.destroy();
	});

	test("the target has disappeared: any touch ends the step", async () => {
		const node = await target(LOCK);
		await show();
		// In mode 1, a tap beside a visible target does nothing, so only the disappearance can
		// explain why the step ends here.
		node.active = false;
		await town.step();
		town.fingers.tap(ELSEWHERE);
		expect(ended).toHaveBeenCalledOnce();
		node.destroy();
	});
});

test("a moving target: the pointing hand and the hole follow, and the dialogue does not cover the target", async () => {
	row.style = [2, 3];
	Object.assign(row, { role_id: 1, content_pos_y: 260 });
	const node = await target(LOCK);
	await show();
	const { boxInWorld, toWorld } = await import("@/Engine/Scene/Space");
	const hand = () => toWorld(town.window("WinGuidePoint").Node_Finger, { x: 0, y: 0 });
	expect(hand()).toEqual(PLACE);
	const words = boxInWorld(town.window("WinGuideDialog").Node_DialogContent);
	// The target is 40 high, so around y = 300 it covers 280 to 320. The dialogue must lie
	// completely above or below this range.
	expect(words.y > PLACE.y + 20 || words.y + words.height < PLACE.y - 20).toBe(true);

	node.x += 150;
	await town.step();
	expect(hand()).toEqual({ x: PLACE.x + 150, y: PLACE.y });
	// The moved target covers x from 300 to 400. This tap at 390 misses the old range of 150 to
	// 250, so it ends the step only if the hole has moved too.
	town.fingers.tap({ x: PLACE.x + 190, y: PLACE.y });
	expect(ended).toHaveBeenCalledOnce();
	node.destroy();
});

test("a red point on the target is not darkened while it is visible", async () => {
	const { Node } = await import("@/Engine/Scene/Node");
	const { Sprite } = await import("@/Engine/Pictures/Sprite");
	const { Picture } = await import("@/Engine/Pictures/Picture");
	const { Texture } = await import("@/Engine/Pictures/Texture");
	const { HollowOutRectMask } = await import("@/Components/Other/HollowOutRectMask");
	const cut = vi.spyOn(HollowOutRectMask.prototype, "DrawRect");
	const place = await target(LOCK);
	const point = new Node("point");
	point.addComponent(Sprite).picture = new Picture(new Texture(4, 4), undefined, "Images/UI/Mark/red_point");
	point.setParent(place);
	// Shows the step once and returns whether a hole was cut for the target and for the red point.
	// The spy still runs the real `DrawRect`.
	const litNodes = async () => {
		cut.mockClear();
		await show();
		const nodes = new Set(cut.mock.calls.map(([{ Node }]) => Node));
		await hide();
		return [nodes.has(place), nodes.has(point)];
	};
	expect(await litNodes()).toEqual([true, true]);
	point.active = false;
	expect(await litNodes()).toEqual([true, false]);
	place.destroy();
});

test("several targets: the pointing hand shows a target that was not tapped yet", async () => {
	// In mode 5 a tap on a target does not end the step, so the hand can move on to the other
	// target.
	Object.assign(row, { mode_type: 5, is_need_mask: 0 });
	// Nodes with the same key are returned newest first, so the hand starts at the second target,
	// at x = 500.
	const nodes = [await target(LOCK), await target(LOCK, { x: 500, y: 300 })];
	await show();
	const { toWorld } = await import("@/Engine/Scene/Space");
	const hand = () => toWorld(town.window("WinGuidePoint").Node_Finger, { x: 0, y: 0 }).x;
	expect(hand()).toBe(500);

	town.fingers.tap({ x: 500, y: 300 });
	await town.step();
	expect(hand()).toBe(PLACE.x);
	for (const node of nodes) node.destroy();
});

test("a target that appears a quarter of a second late is still found", async () => {
	guide.Show(STEP);
	// The searches run at about 0, 0.1, 0.2, 0.3 and 0.4 s. The first three fail, and the fourth
	// finds the node that is created after 0.25 s.
	await town.run(0.25, 0.05);
	const node = await target(LOCK);
	await town.run(0.5, 0.05);
	expect(await windows()).toContain("WinGuidePoint");
	town.fingers.tap(ELSEWHERE);
	expect(ended).not.toHaveBeenCalled();
	node.destroy();
});

test("a missing target: the step ends, and nothing is shown", async () => {
	row.style = [3, 4];
	await show();
	expect([await windows(), ended.mock.calls.length]).toEqual([[], 1]);
});

test("a target that is only shown: a tap anywhere ends the step", async () => {
	// With the flag 0, the node is shown but does not go into `touchNodeList`. The empty list does
	// not end the step here, because no node was to be touched.
	row.node_key = `${LOCK}|0`;
	const node = await target(LOCK);
	await show();
	expect(ended).not.toHaveBeenCalled();
	town.fingers.tap(ELSEWHERE);
	expect(ended).toHaveBeenCalledOnce();
	node.destroy();
});

test("a changed key: the target is found only by its new key", async () => {
	const { GuideComponent_RectPoint } = await import("./Component/GuideComponent_RectPoint");
	const node = await target(SIGN - 1);
	const point = node.getComponent(GuideComponent_RectPoint) as InstanceType<typeof GuideComponent_RectPoint>;
	// The key 1001000 with the index 1 becomes 1001001, and the point must also leave the list of
	// its old key.
	point.GuideNodeIndex = 1;
	const found = (key: number) => guide.FindGuideNodeListByNodeKey(key).map(({ Node }) => Node === node);
	expect([found(SIGN - 1), found(SIGN)]).toEqual([[], [true]]);
	node.destroy();
	expect(found(SIGN)).toEqual([]);
});

test.each([
	{ why: "style 0: the step ends immediately, without a window", style: [0], opened: [], ends: true },
	{
		why: "style 0 together with another style: the step ends immediately, without a window",
		style: [0, 2],
		opened: [],
		ends: true,
	},
	{
		why: "the styles for a dialogue and a highlight: two windows open",
		style: [3, 4],
		opened: ["WinGuideDialog", "WinGuidePoint"],
		ends: false,
	},
	{ why: "no style: no window opens, and the step continues", style: [], opened: [], ends: false },
])("$why", async ({ style, opened, ends }) => {
	// Style 3 opens the dialogue window. Style 4 opens the same window as the pointing hand of
	// style 2.
	row.style = style;
	row.node_key = "";
	await show();
	expect([await windows(), ended.mock.calls.length > 0]).toEqual([opened, ends]);
});
