/*
 * Opens the chest windows and the floating item panel in a simulated town and compares texts,
 * positions and active nodes with expected values. One town, opened in beforeAll, serves the whole
 * file, so the tests finish by closing their windows and tapping panels away. The helper openChest
 * plays a complete opening, from the closed picture to the closed window, and hands the pictures
 * and visible cells to its caller. The panel tests read the canvas afresh through panels and
 * textOf, because a panel loads asynchronously and a touch can remove it.
 */
import { DIAMOND, GOLD } from "@tests/ids";
import { Town } from "@tests/Town";
import { beforeAll, describe, expect, test, vi } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumReport } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { Item } from "@/Logics/Commons/Item";
import { Managers } from "@/Logics/Managers/Managers";
import { RewardItem } from "../Item/RewardItem";
import { WinOpenChestParms } from "./WinOpenChest";

const WINE = 101;
/**
 * An id without an item: the windows leave it out, and the preview logs an error for it.
 */
const UNKNOWN = 999_999;

let town: Town;
beforeAll(async () => {
	town = await Town.open({});
});

/**
 * The amounts count up from 1, so items(3) holds 1, 2 and 3 pieces of the same item.
 */
function items(count: number, id = GOLD): Item[] {
	return Array.from({ length: count }, (_, index) => new Item(id, index + 1));
}

test("the preview shows the contents of the chest, and no items of the previous chest", async () => {
	const { Node_RewardList, Node_Close } = await town.open("WinRewardPreview", items(5));
	await town.open("WinRewardPreview", [new Item(GOLD, 2000), new Item(UNKNOWN, 1), new Item(DIAMOND, 5)]);
	// Rows of the first opening may remain as inactive children, so only active rows count: five
	// before, two now, because the unknown item gets no row.
	const rows = Node_RewardList.children.filter((row) => row.active).map((row) => row.getComponent(RewardItem));
	expect(rows.map((row) => [row?.labelName.text, row?.labelNum.text])).toEqual([
		["金币", "x2000"],
		["元宝", "x5"],
	]);
	expect(town.console.texts("error").join()).toContain("道具不存在id:");
	await town.tap(Node_Close);
});

describe("opening a chest", () => {
	async function openChest(rewards: Item[]) {
		const behavior = await town.open("WinOpenChest", new WinOpenChestParms(0, rewards));
		const { Node_chest, Node_close, Node_reward, Sprite_chest } = behavior;
		const picture = Sprite_chest.picture?.path;
		expect(Node_close.active).toBe(rewards.length === 0);
		expect(Node_reward.children.some(({ active }) => active)).toBe(false);

		const play = vi.spyOn(BFW.AudioMgr, "PlayEffect");
		town.fingers.tap({ x: 60, y: 900 }); // a tap beside the chest also opens the chest
		await town.tap(Node_chest);
		await town.run(0.5);
		// Two taps have hit the window, so exactly one sound proves that the second tap did not
		// open the chest again. The spy still calls the real PlayEffect.
		expect(play.mock.calls.filter(([name]) => name === "openbox")).toHaveLength(1);
		play.mockRestore();

		const pictures = [picture, Sprite_chest.picture?.path];
		const cells = Node_reward.children.filter(({ active }) => active);
		await town.tap(Node_close); // throws an error if the button is not visible
		expect(() => town.window("WinOpenChest")).toThrow("not open");
		return { pictures, cells };
	}

	test("rewards fly out and form centred rows of four", async () => {
		const { pictures, cells } = await openChest(items(9));
		expect(pictures).toEqual(["Images/Box/close_box_icon_5", "Images/Box/open_box_icon_5"]);
		const [first, second, , fourth] = cells;
		const pitch = second.x - first.x;
		expect(pitch).toBe(first.width + 50);
		// Four centred cells lie at -1.5, -0.5, 0.5 and 1.5 pitches. The ninth cell is alone in
		// the third row and therefore lies at 0.
		expect([fourth.x, cells[8].x]).toEqual([1.5 * pitch, 0]);
		expect(cells.every(({ opacity }) => opacity === 255)).toBe(true);
	});

	// The order matters: the last case needs the nine cells that the test above has left in this
	// shared town.
	test.each([
		{ why: "an empty chest", rewards: () => [], shown: 0 },
		{ why: "a chest with unknown items", rewards: () => items(2, UNKNOWN), shown: 0 },
		{ why: "a smaller chest after a larger chest", rewards: () => items(2), shown: 2 },
	])("the window can be closed after $why", async ({ rewards, shown }) => {
		expect((await openChest(rewards())).cells).toHaveLength(shown);
	});

	test("a chest with diamonds is reported if the chest has a report id", async () => {
		const report = vi.spyOn(Managers.ReportMgr, "Report").mockReturnValue();
		// Object.values of a numeric enum also contains the names of its members, so the search
		// takes the first number.
		const kind = Object.values(EnumReport).find((value) => typeof value === "number") as EnumReport;
		await town.open("WinOpenChest", new WinOpenChestParms(1, items(1), undefined, kind));
		expect(report).not.toHaveBeenCalled();
		await town.open("WinOpenChest", new WinOpenChestParms(1, items(1, DIAMOND), undefined, kind));
		expect(report).toHaveBeenCalledWith(kind, null);
		BFW.UIMgr.Close("WinOpenChest");
		await town.run(0.5, 0.1);
	});
});

describe("the panel with an item's description", () => {
	const panels = () => engine.scene.canvas.find("[FloatingMask]")?.children ?? [];
	// Gives one entry per component of the node, or undefined if there is no panel or no such
	// node.
	const textOf = (name: string) =>
		panels()[0]
			?.find(name)
			?.components.map((part) => (part as { text?: string }).text);

	test("stays inside the screen; the next touch closes it, and reaches the nodes below if it is beside the panel", async () => {
		const { Node_RewardList, Node_Close } = await town.open("WinRewardPreview", items(1));
		const below = vi.fn();
		Node_RewardList.on("touch-end", below);
		const { x, y, width } = engine.scene.canvas;
		const show = async (id: number, place: Point) => {
			Managers.FloatingMgr.Show("WindowFloatings/Floating_propInfo", new Item(id).tableInfo, place);
			await town.run(0.5);
			return panels()[0];
		};

		// The wanted place is too far to the right, so the panel must be pushed back until its
		// right edge lies at half the canvas width.
		const atTheEdge = await show(WINE, { x: x + width, y });
		expect(atTheEdge.x + atTheEdge.width / 2).toBe(width / 2);
		expect([textOf("lblName"), textOf("texts/nodeCost/lblCost")]).toEqual([["米酒"], ["20"]]);
		// This tap hits the panel itself: it closes the panel, but the list below gets no touch.
		// The same tap further down misses the panel, which is then 500 higher, and reaches the
		// list.
		town.fingers.tap({ x, y });
		await town.run(0.5);
		expect([below.mock.calls.length, panels().length]).toEqual([0, 0]);

		const above = await show(GOLD, { x, y: y + 500 });
		expect(above.find("texts/nodeCost")?.active).toBe(false);
		town.fingers.tap({ x, y });
		await town.run(0.5);
		expect([below.mock.calls.length, panels().length]).toEqual([1, 0]);
		await town.tap(Node_Close);
	});

	test("a touch while the panel is loading: the panel appears only if the player has touched another item", async () => {
		const show = (id: number) => Managers.FloatingMgr.Show("WindowFloatings/Floating_propInfo", new Item(id).tableInfo);
		// Not awaited, so that the tap comes before the panel has loaded and cancels it.
		show(WINE);
		town.fingers.tap({ x: 50, y: 50 });
		await town.run(0.5);
		expect(panels()).toHaveLength(0);

		show(WINE);
		town.fingers.tap({ x: 50, y: 50 });
		// The tap cancels only the request before it. This later request survives, so the one
		// panel shows gold.
		show(GOLD);
		await town.run(0.5);
		expect([panels().length, textOf("lblName")]).toEqual([1, ["金币"]]);
		town.fingers.tap({ x: 50, y: 50 });
		await town.run(0.5);
	});

	test("a tap on a reward opens the panel", async () => {
		const { Node_reward, Node_chest, Node_close } = await town.open("WinOpenChest", new WinOpenChestParms(0, items(1)));
		await town.tap(Node_chest);
		await town.run(0.5);
		await town.tap(Node_reward.children[0]);
		expect(textOf("lblName")).toEqual(["金币"]);
		await town.tap(Node_close);
		expect(panels()).toHaveLength(0);
	});

	// The first text has 17 characters and is split after its first full stop into 7 and 10. The
	// second stays whole despite its comma, and the third has no mark except at its end.
	test.each([
		{ desc: "小青蛟留下的。亮晶晶，能当小镜子。", shown: "小青蛟留下的。<br/>亮晶晶，能当小镜子。" },
		{ desc: "一口暖到脚底板，再一口。", shown: "一口暖到脚底板，再一口。" },
		{ desc: "没有停顿的话谁也不知道在哪里换行才好。", shown: "没有停顿的话谁也不知道在哪里换行才好。" },
	])("breaks a long line at a punctuation mark if both parts fit: $shown", async ({ desc, shown }) => {
		// The spread builds a new object, so the changed desc does not get into the item's own
		// table row.
		Managers.FloatingMgr.Show("WindowFloatings/Floating_propInfo", { ...new Item(WINE).tableInfo, desc });
		await town.run(0.5);
		expect(textOf("texts/words/richContent")).toEqual([shown]);
		town.fingers.tap({ x: 50, y: 50 });
		await town.run(0.5);
	});

	test("a new panel replaces the old panel, and a missing prefab blocks nothing", async () => {
		const row = new Item(WINE, 1).tableInfo;
		await Managers.FloatingMgr.Show("WindowFloatings/Missing", row);
		Managers.FloatingMgr.Show("WindowFloatings/Floating_propInfo", row);
		await town.run(0.2);
		Managers.FloatingMgr.Show("WindowFloatings/Floating_propInfo", row);
		await town.run(0.5);
		expect(panels()).toHaveLength(1);
		// The finger stays down while the panel is checked: pressing and moving must be enough to
		// close it. The release afterwards keeps the finger from staying pressed.
		town.fingers.press({ x: 50, y: 50 });
		town.fingers.moveTo({ x: 80, y: 50 });
		await town.run(0.5);
		expect(panels()).toHaveLength(0);
		town.fingers.release();
	});
});
