import { AD_CARD, DIAMOND, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart, Town } from "@tests/Town";
import { MINUTE } from "@tests/times";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { EnumActivityType as Activity, EnumWindowType } from "@/Datas/TableConfig";
import { JsonAsset } from "@/Engine/Assets/JsonAsset";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

const MIDNIGHT = new Date(2026, 5, 2).getTime();
const PLAYER: SavePart = { global: { playerLevel: 6, itemDict: { [DIAMOND]: 0, [GOLD]: 0, [AD_CARD]: 0 } } };

/** Opens a page of the activity window, and returns the page's root node. */
async function openPage(town: Town, activity: Activity): Promise<Node> {
	const { Node_ScrollBtn } = await town.open(EnumWindowType.eActivity, { DefaultType: activity });
	await town.run(0.5, 0.1);
	const { ActivityChild } = await import("../Item/Activity/ActivityChild");
	const pages = Node_ScrollBtn.parent?.parent?.getComponentsInChildren(ActivityChild) ?? [];
	return pages.find(({ node }) => node.isLive)?.node as Node;
}

/** Returns all visible texts on the page. */
async function visibleText(page: Node): Promise<string> {
	const { TextView } = await import("@/Engine/Text/TextView");
	const texts = page.getComponentsInChildren(TextView).filter(({ node }) => node.isLive);
	return texts.map(({ text }) => text).join(" ");
}

async function redPointOf(activity: Activity): Promise<number> {
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	return RedPointManager.GetRedPointValue(`eActivity_Red.${activity}`);
}

const part = (page: Node, path: string) => page.find(path) as Node;

describe("the seven-day goals", () => {
	test("each goal pays once, the day's reward pays once, and then the red point disappears", async () => {
		const town = await newTown({ save: PLAYER });
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		const { M_SevenDayGoal } = await import("@/Logics/MVCS/Model/M_SevenDayGoal");
		const page = await openPage(town, Activity.eSevenDayGoal);
		expect(await visibleText(page)).toContain("第一天 第二天");
		const goals = Get(M_SevenDayGoal);
		await town.tap(part(page, "top/btn_top_get"));
		expect(town.save.sevenDayGoal.isGetDayAwards[0], "no goal is reached").toBe(false);

		goals.DoneAllTask();
		await town.run(0.5, 0.1);
		expect(await redPointOf(Activity.eSevenDayGoal)).toBe(1);
		const count = goals.GetItemInfoByDay(0).length;
		const first = () => part(page, "list/view/content").children[0];
		for (let goal = 0; goal < count; goal++) {
			// Claims one goal through the model. The tap below claims the next goal.
			goals.GetTaskReward(0, goals.GetItemInfoByDay(0).find(({ isGet }) => !isGet)?.configId ?? 0);
			await town.run(0.2, 0.1);
			if (part(first(), "btn_get").active) await town.tap(part(first(), "btn_get"));
		}
		expect(town.save.global.itemDict[GOLD]).toBe(800 * count);
		await town.tap(part(page, "top/btn_top_get"));
		expect([part(page, "top/sp_top_get").active, await redPointOf(Activity.eSevenDayGoal)]).toEqual([true, 0]);
	});
});

describe("at midnight, with the window open,", () => {
	test("the goals of the next day are unlocked", async () => {
		const town = await newTown({ save: PLAYER, now: MIDNIGHT - MINUTE });
		const page = await openPage(town, Activity.eSevenDayGoal);
		await town.tap(part(page, "scene/ly_btns/btn_1"));
		expect(await visibleText(page)).toMatch(/00:00:5\d 后解锁/);
		await town.run(70, 0.5);
		expect([part(page, "lock").active, part(page, "list").active]).toEqual([false, true]);
	});

	test("new daily tasks replace the old tasks", async () => {
		const town = await newTown({ save: PLAYER, now: MIDNIGHT - MINUTE });
		const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
		const { M_DailyTask } = await import("@/Logics/MVCS/Model/M_DailyTask");
		const page = await openPage(town, Activity.eDailyTask);
		Get(M_DailyTask).DoneAllTask();
		await town.run(0.5, 0.1);
		await town.tap(part(page, "nd_list/view/content").children[0].find("btn_get") as Node);
		expect([await visibleText(page), await redPointOf(Activity.eDailyTask)]).toEqual([
			expect.stringContaining("活跃度：5"),
			1,
		]);
		await town.run(70, 0.5);
		expect([await visibleText(page), await redPointOf(Activity.eDailyTask)]).toEqual([
			expect.stringContaining("活跃度：0"),
			0,
		]);
		expect(await visibleText(page)).not.toContain("领取");
	});
});

test("the week card is unlocked with ads and pays once a day", async () => {
	const save = { ...PLAYER, rechargCard: { week_ad_count: 38 } };
	const town = await newTown({ save, now: MIDNIGHT - MINUTE });
	const page = await openPage(town, Activity.eCycleCard);
	const { week_card, month_card } = {
		week_card: part(page, "cards/week_card"),
		month_card: part(page, "cards/month_card"),
	};
	expect(await visibleText(page)).toContain("广告解锁(0/98)");
	await town.tap(part(month_card, "lower/btn_buy"));
	expect(town.window(EnumWindowType.eCoinAd), "too few ads were watched").toBeDefined();
	await town.tap(town.window(EnumWindowType.eCoinAd).Button_close.node);

	const paid: number[] = [];
	await town.tap(part(week_card, "lower/btn_buy"));
	for (const wait of [0, 0, 70]) {
		await town.run(wait, 0.5);
		await town.tap(part(week_card, "lower/btn_get"));
		paid.push(town.save.global.itemDict[DIAMOND], town.save.rechargCard.weekCardDay);
	}
	expect(paid).toEqual([130, 6, 130, 6, 160, 5]);
	expect(await visibleText(week_card)).toContain("剩余5天");
});

test("the growth fund pays for each reached level after an ad", async () => {
	const town = await newTown({ save: { ...PLAYER, rechargCard: { levelIndex: [null, 1, 1, 1, 1] } } });
	const page = await openPage(town, Activity.eGrowthFund);
	const { Label } = await import("@/Engine/Text/Label");
	const levelOf = (row: Node) => part(row, "level/words/lb_lv").getComponent(Label)?.text;
	const step = (level: number) =>
		part(page, "list/view/content").children.find((row) => levelOf(row) === String(level));
	expect(await redPointOf(Activity.eGrowthFund)).toBe(1);
	for (const level of [5, 6]) await town.tap(part(step(level) as Node, "btn_get"));
	expect(town.save.rechargCard.levelIndex).toEqual([null, 1, 1, 1, 1, 1, 1]);
	expect(town.save.global.itemDict).toMatchObject({ [DIAMOND]: 40 + 45, [GOLD]: 11_000, [AD_CARD]: 0 });
	expect([await redPointOf(Activity.eGrowthFund), part(step(7) as Node, "nd_no").active]).toEqual([0, true]);

	town.save.global.playerLevel = 7;
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerLevelChange, 7);
	await town.run(0.2, 0.1);
	expect(await redPointOf(Activity.eGrowthFund), "red point for the next level").toBe(1);
});

describe("gifts, which need real payments", () => {
	test("have no tabs", async () => {
		const town = await newTown({ save: PLAYER });
		const page = await openPage(town, Activity.eFirstChargeGift);
		expect(page.name).toBe("ActivityDailyTask");
		expect(page.parent && (await visibleText(page.parent))).not.toMatch(/礼包|宝藏/);
	});

	describe("with tables in which their tabs are open", () => {
		let town: Town;

		beforeEach(async () => {
			vi.doMock("@/Datas/tablesFromDisk", async (load) => {
				const { tablesFromDisk, ...others } = await load<typeof import("@/Datas/tablesFromDisk")>();
				const openTabs = async (file: string) => {
					const text = JSON.stringify((await tablesFromDisk(file, JsonAsset))?.json ?? null);
					return new JsonAsset(file, JSON.parse(text.replaceAll('"start_time":9999', '"start_time":0')));
				};
				return { ...others, tablesFromDisk: openTabs };
			});
			town = await newTown({ save: PLAYER });
		});

		afterEach(() => {
			vi.doUnmock("@/Datas/tablesFromDisk");
		});

		test("the gift for the first payment can be claimed once, and only after a payment", async () => {
			const { Server_FirstCharge } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_FirstCharge");
			const page = await openPage(town, Activity.eFirstChargeGift);
			const seen: unknown[] = [];
			const note = async () =>
				seen.push([await visibleText(part(page, "offer/btn_goto")), town.save.global.itemDict[DIAMOND]]);
			await town.tap(part(page, "offer/btn_goto"));
			await note();
			Server_FirstCharge.FirstCharge();
			await town.run(0.2, 0.1);
			await note();
			for (let tap = 0; tap < 2; tap++) {
				await town.tap(part(page, "offer/btn_goto"));
				await note();
			}
			expect(seen).toEqual([
				["前往充值", 0],
				["领取", 0],
				["已领取", 180],
				["已领取", 180],
			]);
			const { closeTime } = town.save.activity.list[Activity.eFirstChargeGift];
			expect(new Date(closeTime).getHours(), "the gift ends at midnight").toBe(0);
		});

		test("the limited gift opens as a chest, and the next gift is offered", async () => {
			const page = await openPage(town, Activity.eLimitTimeGift);
			expect(await visibleText(page)).toMatch(/^玄武礼包.* 11:59:\d\d .*60 30000 60 1 .*￥6$/);
			await town.tap(part(page, "offer/btn_goto"));
			expect(town.window(EnumWindowType.eOpenChest)).toBeDefined();
			expect(await visibleText(await openPage(town, Activity.eLimitTimeGift))).toMatch(/^青龙礼包.*￥12$/);
		});

		test("the treasure can be bought once; its button then opens the chest tasks", async () => {
			const page = await openPage(town, Activity.eTreasure);
			await town.tap(part(page, "offer/btn_buy"));
			expect([await visibleText(part(page, "offer/btn_buy")), town.save.taskBox.goblinCount]).toEqual([
				"前往开启宝箱",
				2,
			]);
			await town.tap(part(page, "offer/btn_buy"));
			expect(town.window(EnumWindowType.eTaskBox)).toBeDefined();
		});
	});
});
