/*
 * Tests the achievements of the hero statue in a complete town, once through the window and once
 * through the model. `playerWith` prepares the save and returns helpers that unlock the statue and
 * read its red point. Both tests record task progress, claim rewards and then check what changed.
 */
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumBuild, EnumTaskType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";

const { eDiamond, eAchiveExp } = EnumItemType;
const [RICE_WINE, WHEAT_BEER] = [101, 102];
const WINE_MAKER = 1;

/**
 * The badges go into the item count and into the achievement experience, so that both values in
 * the save agree.
 */
async function playerWith(badges: number) {
	const town = await newTown({
		save: {
			global: { playerLevel: 13, itemDict: { [eDiamond]: 0, [eAchiveExp]: badges } },
			achievement: { exp: badges },
		},
	});
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const openStatue = async () => {
		await town.buildings.UnlockBuild(EnumBuild.eYingXiongDiaoXiang);
		await town.run(0.2, 0.1);
	};
	return { town, openStatue, hasRedPoint: () => RedPointManager.GetRedPointValue("BuildRed.9") === 1 };
}

test("claiming an achievement: one reward, a higher price of the goods, and a new statue level", async () => {
	const { town, openStatue, hasRedPoint } = await playerWith(170);
	// Takes the town as an argument, because the price is read again from a second town at the
	// end.
	const priceOf = ({ workers }: typeof town) => workers.ownWorkers[WINE_MAKER].Product?.Price;
	town.tasks.UpdateTaskValue(2000, EnumTaskType.eSellProp, RICE_WINE);
	expect(hasRedPoint(), "the statue is still locked").toBe(false);
	await openStatue();
	expect(hasRedPoint()).toBe(true);

	const { Label_lv, Label_exp, Label_task, Node_build, Node_list, Node_SpineLevel } = await town.open("WinAchive");
	expect([Label_lv.text, Label_exp.text, Label_task.text]).toEqual([
		"英雄雕像Lv.1",
		"170/180",
		"青铜雕像成就任务(1/21)",
	]);
	const button = Node_list.find("view/content")?.children[0].find("btn_get") as Node;
	const before = priceOf(town);
	// The first tap is not awaited, so the second one comes while the claim may still be running.
	// The 10 diamonds below prove that the reward is paid once.
	town.tap(button);
	await town.tap(button);
	expect(Node_SpineLevel.active, "the animation of the new level plays").toBe(true);
	await town.run(2, 0.1);
	expect(Node_SpineLevel.active).toBe(false);
	const { itemDict } = town.save.global;
	// The badges end at 0: the claim adds 10 to the 170, and level 2 uses up all 180.
	expect([itemDict[eDiamond], itemDict[eAchiveExp]]).toEqual([10, 0]);
	expect([before, priceOf(town)], "price of rice wine").toEqual([20, 22]);
	expect([Label_lv.text, Label_exp.text]).toEqual(["英雄雕像Lv.2", "0/360"]);
	expect(hasRedPoint()).toBe(false);

	// The first tab, bronze, is skipped. At level 2 the silver tab opens, while a tap on the
	// golden one leaves the bronze list in place.
	const [, silver, gold] = Node_build.children;
	await town.tap(gold);
	expect(Label_task.text, "the tab of the golden statue is still locked").toContain("青铜雕像");
	await town.tap(silver);
	expect(Label_task.text).toBe("白银雕像成就任务(0/21)");

	// A new town on the same storage shows that the price and the level were saved.
	const again = await newTown({ storage: town.storage });
	expect(priceOf(again)).toBe(22);
	expect((await again.open("WinAchive")).Label_lv.text).toBe("英雄雕像Lv.2");
});

// The last two cases differ by a single hero, 499 against 500, which tests the exact limit.
test.each([
	{ why: "the statue has level 1", badges: 0, heroes: 500, isLit: false },
	{ why: "the last achievement of level 1 is not complete", badges: 170, heroes: 499, isLit: false },
	{ why: "both conditions are met", badges: 170, heroes: 500, isLit: true },
])("red point for an achievement of level 2, if $why: $isLit", async ({ badges, heroes, isLit }) => {
	const { town, openStatue, hasRedPoint } = await playerWith(badges);
	await openStatue();
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Achievement } = await import("@/Logics/MVCS/Model/M_Achievement");
	for (const goods of [RICE_WINE, WHEAT_BEER]) town.tasks.UpdateTaskValue(2000, EnumTaskType.eSellProp, goods);
	town.tasks.UpdateTaskValue(heroes, EnumTaskType.eEntertainHero);
	// Claiming 1 lifts a player with 170 badges to level 2. Achievement 21 is the last one of
	// level 1 and needs the 500 heroes.
	for (const id of [1, 21]) await Get(M_Achievement).GetReward(id);
	expect(hasRedPoint()).toBe(isLit);
	// Claiming 22 turns a lit red point off, and must not light it in the other cases.
	await Get(M_Achievement).GetReward(22);
	expect(hasRedPoint()).toBe(false);
});
