import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumBuild, EnumTaskType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";

const { eDiamond, eAchiveExp } = EnumItemType;
const [RICE_WINE, WHEAT_BEER] = [101, 102];
const WINE_MAKER = 1;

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
	return { town, openStatue, isMarked: () => RedPointManager.GetRedPointValue("BuildRed.9") === 1 };
}

test("an achievement pays once, makes the town earn more, and its badges lift the statue", async () => {
	const { town, openStatue, isMarked } = await playerWith(170);
	const priceOf = ({ workers }: typeof town) => workers.ownWorkers[WINE_MAKER].Product?.Price;
	town.tasks.UpdateTaskValue(2000, EnumTaskType.eSellProp, RICE_WINE);
	expect(isMarked(), "there is no statue yet").toBe(false);
	await openStatue();
	expect(isMarked()).toBe(true);

	const { Label_lv, Label_exp, Label_task, Node_build, Node_list, Node_SpineLevel } = await town.open("WinAchive");
	expect([Label_lv.text, Label_exp.text, Label_task.text]).toEqual([
		"英雄雕像Lv.1",
		"170/180",
		"青铜雕像成就任务(1/21)",
	]);
	const button = Node_list.find("view/content")?.children[0].find("btn_get") as Node;
	const before = priceOf(town);
	town.tap(button);
	await town.tap(button);
	expect(Node_SpineLevel.active, "the new level is cheered").toBe(true);
	await town.run(2, 0.1);
	expect(Node_SpineLevel.active).toBe(false);
	const { itemDict } = town.save.global;
	expect([itemDict[eDiamond], itemDict[eAchiveExp]]).toEqual([10, 0]);
	expect([before, priceOf(town)], "rice wine brings more").toEqual([20, 22]);
	expect([Label_lv.text, Label_exp.text]).toEqual(["英雄雕像Lv.2", "0/360"]);
	expect(isMarked()).toBe(false);

	const [, silver, gold] = Node_build.children;
	await town.tap(gold);
	expect(Label_task.text, "the statue isn't golden yet").toContain("青铜雕像");
	await town.tap(silver);
	expect(Label_task.text).toBe("白银雕像成就任务(0/21)");

	const again = await newTown({ storage: town.storage });
	expect(priceOf(again)).toBe(22);
	expect((await again.open("WinAchive")).Label_lv.text).toBe("英雄雕像Lv.2");
});

test("what belongs to a later statue is marked once the last goal before it is done", async () => {
	const { town, openStatue, isMarked } = await playerWith(0);
	await openStatue();
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Achievement } = await import("@/Logics/MVCS/Model/M_Achievement");
	town.tasks.UpdateTaskValue(2000, EnumTaskType.eSellProp, WHEAT_BEER);
	expect(isMarked()).toBe(false);
	town.tasks.UpdateTaskValue(500, EnumTaskType.eEntertainHero);
	await Get(M_Achievement).GetReward(21);
	expect(isMarked()).toBe(true);
	await Get(M_Achievement).GetReward(22);
	expect(isMarked()).toBe(false);
});
