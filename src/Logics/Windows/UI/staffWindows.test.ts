/*
 * Hires, trains and places workers through their windows, then follows the list of heroes, and
 * compares the screen with the save. One town serves all tests, and its state builds up: a worker
 * hired in one test is still there in later ones, so the order of the tests matters. Only diamonds
 * and ad cards are reset before each test. The helpers find rows by the text they show, open a
 * worker's window from the list, and close the window that presents a new worker.
 */
import { busySave } from "@tests/busySave";
import { AD_CARD, DIAMOND, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, describe, expect, test } from "vitest";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";

const GREEN_JADE = 21;
/** Ids of two workers. The first costs diamonds, the second costs lucky bags. */
const [QU, LING] = [5, 6];
/**
 * Fragments for hiring worker 7, who appears in the list as 满仓. Thirty of them pay for one hire.
 */
const FRAGMENT_OF_7 = 4007;

let town: Town;
/**
 * The very object inside the save, so an assignment here changes what the player owns at once.
 */
let items: Record<number, number>;

beforeAll(async () => {
	town = await newTown({ save: busySave() });
	items = town.save.global.itemDict;
	town.save.buildStore.stores[TAVERN].level = 7;
});

beforeEach(() => {
	items[DIAMOND] = 500;
	items[AD_CARD] = 0;
});

const rowsOf = ({ node }: ScrollViewLayout) => node.find("view/content")?.children ?? [];
/**
 * Collects the texts of the node and everything below it; components without a text give an empty
 * string.
 */
const textsOf = (node: Node): string[] =>
	[...node.subtree()].flatMap(({ components }) => components.map((one) => (one as Label).text ?? ""));
/**
 * Despite the cast, the result is undefined if no row shows the name. Tests use this to check that
 * a worker is not listed.
 */
const rowOf = (list: ScrollViewLayout, name: string) => rowsOf(list).find((row) => textsOf(row).includes(name)) as Node;
const isOpen = (key: "WinCoinAd" | "WinDebrisAd" | "WinGotWorker" | "WinWorkerInfo") => {
	try {
		// town.window throws an error if the window is not open, which becomes false below.
		return town.window(key) !== null;
	} catch {
		return false;
	}
};

async function openWorkerList() {
	// An earlier test may have left a worker's window open, so it is closed first.
	if (isOpen("WinWorkerInfo")) await town.tap(town.window("WinWorkerInfo").Button_close.node);
	return town.open("WinWorker");
}

async function openForHire(name: string) {
	const window = await openWorkerList();
	await town.tap(window.Toggle_all.node);
	await town.tap(rowOf(window.ScrollViewLayout_list, name));
	return town.window("WinWorkerInfo");
}

/**
 * The first tap comes during the animation and must do nothing; after 1.5 seconds the same tap
 * closes the window.
 */
async function closeNewWorker() {
	const { Button_close } = town.window("WinGotWorker");
	await town.tap(Button_close.node);
	expect(isOpen("WinGotWorker"), "the window cannot be closed during its animation").toBe(true);
	await town.run(1.5, 0.1);
	await town.tap(Button_close.node);
	expect(isOpen("WinGotWorker")).toBe(false);
}

test("quick taps hire a worker once, and the worker appears in the list", async () => {
	const info = await openForHire("老曲");
	const hire = info.Node_BuyBtn.find("btn_buy_left_gold") as Node;
	expect(textsOf(hire)).toContain("40");
	// Not awaited, so the next tap arrives while the first hire is still running.
	town.tap(hire);
	await town.tap(hire);
	expect(town.console.texts("error")).toEqual([]);
	expect(town.save.workersInfo.workers[QU]).toMatchObject({ lv: 1, hasReward: false });
	// One hire costs 40 diamonds and brings 4 back: 500 - 40 + 4 = 464. A second hire would change
	// this sum.
	expect(items[DIAMOND]).toBe(500 - 40 + 4);
	await closeNewWorker();
	expect([info.Node_BuyBtn.active, info.Label_Lv.text]).toEqual([false, "Lv.1"]);

	await town.tap(info.Button_close.node);
	const { ScrollViewLayout_list, Toggle_has } = town.window("WinWorker");
	// The list still shows workers for hire, so the new worker is gone from it and appears only
	// after the switch to Toggle_has.
	expect(rowOf(ScrollViewLayout_list, "老曲")).toBeUndefined();
	await town.tap(Toggle_has.node);
	expect(textsOf(rowOf(ScrollViewLayout_list, "老曲"))).toContain("暂未入驻");
});

describe("hiring a worker without enough", () => {
	test("diamonds: offers an ad", async () => {
		items[DIAMOND] = 10;
		const info = await openForHire("杜三碗");
		await town.tap(info.Node_BuyBtn.find("btn_buy_center_gold") as Node);
		expect([isOpen("WinCoinAd"), items[DIAMOND]]).toEqual([true, 10]);
		await town.tap(town.window("WinCoinAd").Button_close.node);
	});

	test("fragments: an ad gives more fragments", async () => {
		const info = await openForHire("满仓");
		await town.tap(info.Node_BuyBtn.find("nd_point/btn_hecheng") as Node);
		const { Label_count, Button_sure } = town.window("WinDebrisAd");
		const offered = Number(Label_count.text);
		await town.tap(Button_sure.node); // the ad must give as many fragments as the window has promised
		expect([offered, items[FRAGMENT_OF_7], items[AD_CARD]]).toEqual([15, 15, 0]);
		// The 15 fragments are only half of the price, so the worker is not hired yet.
		expect([isOpen("WinDebrisAd"), town.save.workersInfo.workers[7]]).toEqual([false, undefined]);
	});

	test("lucky bags: shows only a message", async () => {
		const info = await openForHire("银铃");
		await town.tap(info.Node_BuyBtn.find("btn_buy_left_gold") as Node);
		const { engine } = await import("@/Engine/Running");
		// The message is no window of its own, so its text (不足, "not enough") is searched in the
		// whole canvas.
		expect(textsOf(engine.scene.canvas).join()).toContain("不足");
		expect(town.save.workersInfo.workers[LING]).toBeUndefined();
	});
});

test("a worker can be hired with fragments", async () => {
	// Replaces whatever earlier tests have left, so that exactly one hire can be paid and 0
	// remains.
	items[FRAGMENT_OF_7] = 30;
	const info = await openForHire("满仓");
	await town.tap(info.Node_BuyBtn.find("nd_point/btn_hecheng") as Node);
	expect([items[FRAGMENT_OF_7], town.save.workersInfo.workers[7]?.lv]).toEqual([0, 1]);
	await closeNewWorker();
});

test("a worker hired while the worker's window closes disappears from the list", async () => {
	const { WorkerBuyButton_BuyBtn } = await openForHire("杜三碗");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	// The button was fetched before the window closes, and the tap follows without a pause, so the
	// hire happens while the window is going away.
	BFW.UIMgr.Close("WinWorkerInfo");
	await town.tap(WorkerBuyButton_BuyBtn.btn_buy_center_gold.node);
	await closeNewWorker();
	// Either outcome is fine: the row no longer exists, or it exists but is not live.
	expect(rowOf(town.window("WinWorker").ScrollViewLayout_list, "杜三碗")?.isLive).toBeFalsy();
});

test("raising a skill costs jade tokens and raises the worker's level; a reset refunds the tokens", async () => {
	const window = await openWorkerList();
	await town.tap(rowOf(window.ScrollViewLayout_list, "阿福"));
	const info = town.window("WinWorkerInfo");
	const raiseSkill = info.Node_skillList.find("rows/skill_0/btn/lvup") as Node;
	items[GREEN_JADE] = 11;
	await town.tap(raiseSkill);
	// Eleven tokens are too few for the first step: an ad is offered and no token is taken.
	expect([isOpen("WinCoinAd"), items[GREEN_JADE]]).toEqual([true, 11]);
	await town.tap(town.window("WinCoinAd").Button_close.node);

	// Exactly enough for two steps, which take the skill to Lv.3 and leave 0 tokens. The reset
	// must later return all 28.
	items[GREEN_JADE] = 28;
	await town.tap(raiseSkill);
	await town.tap(raiseSkill);
	expect([items[GREEN_JADE], textsOf(info.Node_skillList).includes("Lv.3")]).toEqual([0, true]);
	await closeNewWorker();
	expect([info.Label_Lv.text, info.Sprite_buildicon.material]).toEqual(["Lv.2", "sprite-normal"]);

	await town.tap(info.Button_reset.node);
	await town.tap(town.window("WinTip").Button_sure.node);
	expect([items[GREEN_JADE], info.Label_Lv.text, info.Button_reset.node.active]).toEqual([28, "Lv.1", false]);
	expect(info.Sprite_buildicon.material, "the worker is still employed").toBe("sprite-normal");
});

test("quick taps replace the worker of a staff seat once", async () => {
	const placed: number[] = [];
	// Each confirmed choice is added to placed, so a second entry would reveal that a quick tap
	// was counted twice.
	const data = { buildId: TAVERN, buildIndex: 0, chooseId: 1, callBack: (id: number) => placed.push(id) };
	const { ScrollViewLayout_list, Button_now, Button_comein, Label_lock_tip } = await town.open("WinChooseWorker", data);
	expect([Button_now.node.active, Button_comein.node.active]).toEqual([true, false]);
	expect(rowsOf(ScrollViewLayout_list).map((row) => textsOf(row).find(Boolean))).toHaveLength(4);

	await town.tap(rowOf(ScrollViewLayout_list, "老曲"));
	expect([Button_now.node.active, Label_lock_tip.node.active]).toEqual([false, false]);
	town.tap(Button_comein.node);
	await town.tap(Button_comein.node);
	const { workers } = town.save.workersInfo;
	// The old worker's seat is cleared to 0, and 老曲, hired in the first test, now belongs to the
	// tavern.
	expect([placed, workers[1].storeId, workers[QU].storeId]).toEqual([[QU], 0, TAVERN]);
});

test("the list of heroes marks missed wishes and removes heroes who have left", async () => {
	const [{ Get }, { M_Game }, { BFW }, { EnumGlobalEvent }] = await Promise.all([
		import("@/Core/MVVM/MVCS/MVCS"),
		import("@/Logics/MVCS/Model/M_Game"),
		import("@/Core/BaseFrameWork/BFW"),
		import("@/Logics/Defines/EnumGlobalEvent"),
	]);
	const game = Get(M_Game);
	const [first, second] = game.CurHeroList;
	const { ScrollViewLayout_List } = await town.open("WinHeroList");
	const missed = () =>
		rowsOf(ScrollViewLayout_List)[0]
			.find("list/view/content")
			?.children.map((wish) => wish.find("miss")?.active);
	expect(missed()).toEqual([false, false, false]);

	// A deep copy, so the change below reaches the save only through RefreshHero.
	const record = structuredClone(town.save.hero.heroDic[first.Uid]);
	// With the third wish finished, the first wish shown counts as missed, while the other two
	// stay unmarked.
	record.needTargetList[2].finishOrder = 1;
	game.RefreshHero(record);
	BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinHeroList);
	await town.run(0.3, 0.1);
	expect(missed()).toEqual([true, false, false]);

	game.ReduceHero(first.Uid);
	BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinHeroList);
	await town.run(0.3, 0.1);
	// With the first hero gone, the top row must now show the money of the second hero.
	expect(textsOf(rowsOf(ScrollViewLayout_List)[0])).toContain(second.MoneyStr);
});
