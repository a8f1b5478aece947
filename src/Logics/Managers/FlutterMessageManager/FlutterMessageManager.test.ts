/*
 * Runs the toast manager with the real prefabs in a headless engine and checks the toasts while
 * time advances in small amounts. All tests share one engine run, one small manifest and two
 * tables, but each gets a new manager and so an empty root node. The checked moments lie close to
 * state changes, so they depend on the durations in the toast classes.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { SimpleAssets } from "@/Components/Assets/SimpleAssets";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { TableTool } from "@/Datas/TableConfig";
import type { Manifest } from "@/Engine/Assets/Manifest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { RichText } from "@/Engine/Text/RichText";
import { Item } from "../../Commons/Item";
import { EnumPrefabUrl } from "../../Defines/EnumPrefabUrl";
import { FlutterMessageManager } from "./FlutterMessageManager";

const prefabs = import.meta.glob("/assets/resources/Prefabs/FlutterMsg/*.prefab.tsx", { eager: true });
const modules = Object.fromEntries(Object.entries(prefabs).map(([path, module]) => [path, async () => module]));
const picture = { texture: 0, frame: [0, 0, 72, 72], width: 72, height: 72 };
const manifest = {
	textures: [{ file: "items.webp", scale: 1, width: 72, height: 72 }],
	pictures: {
		"Images/CommonIcon/Item/item_icon_2": picture,
		"Images/CommonIcon/Item/item_icon_4001": picture,
		"Images/Box/box_2": picture,
	},
	atlases: {},
	clips: {},
	skeletons: { "Games/UI/chest_news": { parts: [], animations: { animation: { seconds: 1.8, tracks: [] } } } },
	sounds: {},
	fonts: {},
} as unknown as Manifest;

let run: HeadlessRun;
let toasts: FlutterMessageManager;

beforeAll(() => {
	const files = { readJson: async () => manifest as never };
	run = new HeadlessRun({ files }, { art: ["resources"], code: {}, modules });
	BFW.Create();
	// Toasts read the shared atlas from `SimpleAssets.Instance`. While there is none, the picture
	// loader returns without loading anything.
	run.engine.scene.canvas.addComponent(SimpleAssets);
	TableTool.InitJson({
		TItem: Object.fromEntries([2, 4001].map((id) => [id, { id, icon: `Images/CommonIcon/Item/item_icon_${id}` }])),
		TTaskBoxChestInfo: { 2: { box_icon: "Images/Box/box_2" } },
	});
});

// The prefab for `ShowOneInPos` stays unset, which the last test relies on.
beforeEach(() => {
	toasts = new FlutterMessageManager();
	toasts.SetCenterMsgPrefabUrl(EnumPrefabUrl.eCenterFlutterMsg);
});

const shown = () => toasts.FlutterRoot.children;
const textOf = (toast: Node) => toast.getComponentInChildren(RichText)?.text;

describe("a toast in the middle of the screen", () => {
	test("fades in, stays, disappears within 1.3 seconds, and its node is used again", async () => {
		toasts.ShowOneInCenter("英雄数量已满");
		await run.run(0.4);
		const [toast] = shown();
		const ground = toast.find("Back") as Node;
		expect([toast.x, toast.y, Math.round(toast.opacity)]).toEqual([0, 0, 255]);
		expect(ground.width).toBeGreaterThan(toast.find("Back/Context")?.width ?? 0);

		// Now 1.05 seconds in: 0.3 fading in, 0.5 idle, and about half of the fade-out, so opacity
		// is near 128 and the height near 50.
		await run.run(0.65);
		expect(toast.opacity).toBeLessThan(200);
		expect(toast.y).toBeGreaterThan(20);
		await run.run(0.35);
		expect(shown()).toEqual([]);

		toasts.ShowOneInCenter("元宝不足");
		await run.step();
		expect(shown()).toEqual([toast]);
		for (const seconds of [5, 5, 5]) await run.step(seconds); // a toast changes its state at most once per frame
		// The long steps end fade-in, idle and fade-out. Only the next frame runs the final state,
		// which resolves `Show` and lets the manager recycle the node.
		expect(shown()).toHaveLength(1);
		await run.step();
		expect(shown()).toEqual([]);
	});

	test("rises early when the next toast appears", async () => {
		toasts.ShowOneInCenter("一");
		await run.run(0.1);
		toasts.ShowOneInCenter("二");
		await run.run(0.4);
		// `Hide` sent the first toast straight into its fade-out, so it has risen about 80 units.
		// Otherwise it would still be idle at height 0.
		expect(shown().map((toast) => [textOf(toast), toast.y > 50])).toEqual([
			["一", true],
			["二", false],
		]);
		await run.run(0.3);
		expect(shown().map(textOf)).toEqual(["二"]);
	});
});

test("toasts for rewards appear one above the other, each with its picture and a sound", async () => {
	const play = vi.spyOn(BFW.AudioMgr, "PlayEffect").mockReturnValue(1);
	// An empty list plays no sound, so the three sounds expected below all come from the next
	// call.
	await toasts.ShowSequenceRewardItem([]);
	await toasts.ShowSequenceRewardItem([new Item(2, 10), new Item(2, 20), new Item(4001, 3)]);
	await run.run(0.1);
	// Heights are 50 * (index + 1 - 3). These toasts have world positions, so none of them makes
	// the previous one fade out early.
	expect(shown().map((toast) => [textOf(toast), Math.round(toast.y)])).toEqual([
		['<img src="item_icon_2"/> X 10', -100],
		['<img src="item_icon_2"/> X 20', -50],
		['<img src="item_icon_4001"/> X 3', 0],
	]);
	expect(play.mock.calls).toEqual([["get_money"], ["get_money"], ["get_money"]]);
	expect(SimpleAssets.Instance.SpriteAtlas.getSpriteFrame("item_icon_4001")?.width).toBe(72);
});

test("a toast at a world position appears there, even if its parent is moved and scaled", async () => {
	const shop = new Node("shop");
	shop.setPosition(100, 200);
	shop.setScale(2);
	shop.setParent(run.engine.scene.canvas);
	const { x, y } = run.engine.scene.canvas;
	const done = vi.fn();
	toasts.ShowOneInCustom("- 5", { x: x + 120, y: y + 240 }, EnumPrefabUrl.eReduceTip, shop).then(done);
	await run.step();
	const [toast] = shop.children;
	// The parent's offset and scale are undone: (120 - 100) / 2 = 10 and (240 - 200) / 2 = 20.
	expect([toast.x, toast.y]).toEqual([10, 20]);
	await run.run(0.7);
	expect(done).not.toHaveBeenCalled();
	await run.run(0.2);
	expect(done).toHaveBeenCalled();
	expect(shop.children).toEqual([]);
});

test("a toast about a chest shows its picture and text, and lasts as long as its animation", async () => {
	toasts.ShowOneInCenter("2,宝箱已刷新！,多余", EnumPrefabUrl.eBoxTaskDoneTip);
	await run.run(0.6);
	const [toast] = shown();
	expect([toast.y, toast.find("content")?.opacity]).toEqual([150, 255]);
	expect(toast.find("content/box")?.getComponent(Sprite)?.picture?.path).toBe("Images/Box/box_2");
	expect(toast.getComponentInChildren(Label)?.text).toBe("宝箱已刷新！");
	// This reaches 1.75 seconds, just short of the 1.8 seconds of the animation in the manifest.
	// The next 0.1 seconds pass its end.
	await run.run(1.15);
	expect(shown()).toHaveLength(1);
	await run.run(0.1);
	expect(shown()).toEqual([]);
});

test("a missing prefab: no toast appears, and the promise still resolves", async () => {
	// The URL is empty here, so the manager logs the error and returns early. The next call has a
	// URL and gets past that check, but finds no toast to show.
	toasts.ShowOneInPos("谁也看不见", { x: 0, y: 0 });
	await toasts.ShowOneInCustom("谁也看不见", null, "Prefabs/FlutterMsg/Missing");
	expect(shown()).toEqual([]);
	expect(run.console.texts("error")).toContain("未设置飘字的预设Url");
});
