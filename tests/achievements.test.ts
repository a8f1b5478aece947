import { expect, test } from "vitest";
import { EnumTaskType } from "@/Datas/TableConfig";
import { newTown } from "./newTown";

const { eUnlockHeroSlot, eUnlockCargoSlot, eUnlockStaffSlot } = EnumTaskType;

test("a player who has bought all seats and cargo slots has completed all achievements for them", async () => {
	const town = await newTown({ save: { global: { playerLevel: 30 } } });
	const { TAchievementInfo, TBuilding } = await import("@/Datas/TableConfig");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Achievement } = await import("@/Logics/MVCS/Model/M_Achievement");
	for (const { id } of TBuilding.rows()) await town.buildings.UnlockBuild(id);
	await new (await import("./Climb/Player")).Player(town).buyAll();

	const forSlots = TAchievementInfo.Select(({ target_type }) =>
		[eUnlockHeroSlot, eUnlockCargoSlot, eUnlockStaffSlot].includes(target_type),
	).map(({ id }) => id);
	const all = [1, 2, 3, 4].flatMap((level) => Get(M_Achievement).GetItemInfoByLevel(level));
	const open = all.filter(({ configId, isComplete }) => forSlots.includes(configId) && !isComplete);
	expect(forSlots.length).toBeGreaterThan(0);
	expect(open.map(({ taskDesc, taskValue }) => `${taskDesc}: ${taskValue}`)).toEqual([]);
});
