/*
 * Checks the numbers that the skill model computes from the bonuses of workers, achievements and
 * buildings. Each row gets a new town, adds its bonuses through `from` if it has one, reads one
 * number through `get` and compares it with `value`. Bonuses go in as percentages and come out as
 * factors or counts.
 */
import { ALCHEMIST, CAVE, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumWorkerSkillType } from "@/Datas/TableConfig";
import type { M_Skill } from "./M_Skill";

const { eCreateSpeed, eItemCount, eItemPrice, eBuySpeed, eItem, eMonster, eHeroSpeed, eAutoOutput } =
	EnumWorkerSkillType;
const WINE = 101;

/** Bonuses for prices and speeds are percentages. */
test.each<{ why: string; from?: (skills: M_Skill) => void; get: (skills: M_Skill) => number; value: number }>([
	{ why: "price factor without bonuses", get: (s) => s.GetItemPrice(WINE, TAVERN), value: 1 },
	{ why: "extra units without bonuses", get: (s) => s.GetWorkerSkillVal(eItemCount, TAVERN), value: 0 },
	{
		why: "price factor with all bonuses except those of caves",
		// Different powers of two show which sources count: 1 + 2 + 4 + 8 + 16 gives 31 %, and the
		// 32 of `buildCanverSkills` must be missing.
		from: ({ workSkill, achieveSkill, buildSkills, buildCanverSkills }) => {
			workSkill.global.Add(eItemPrice, 1);
			achieveSkill.UpdateGlobal(eItemPrice, 2);
			achieveSkill.UpdateBuild(TAVERN, 4);
			achieveSkill.UpdateItems(WINE, 8);
			buildSkills.global.Add(eItemPrice, 16);
			buildCanverSkills.global.Add(eItemPrice, 32);
		},
		get: (s) => s.GetItemPrice(WINE, TAVERN),
		value: 1.31,
	},
	{
		why: "speed factor if only another building has a bonus",
		from: ({ workSkill }) => {
			workSkill.ClearBuildSkill(ALCHEMIST);
			workSkill.build[ALCHEMIST].Add(eBuySpeed, 50);
		},
		get: (s) => s.GetWorkerSkillVal(eBuySpeed, TAVERN),
		value: 1,
	},
	{
		why: "speed factor with the bonuses of two workers and the store",
		from: ({ workSkill, buildSkills }) => {
			workSkill.global.Add(eCreateSpeed, 10);
			workSkill.global.Add(eCreateSpeed, 15);
			// The workers give 10 + 15, so this list must supply the other 20 of the 45 %.
			buildSkills.UpdateBuild(TAVERN, [null, 2, 0]);
		},
		get: (s) => s.GetWorkerSkillVal(eCreateSpeed, TAVERN),
		value: 1.45,
	},
	{
		why: "automatic slots from 0.01 + 0.06, which is slightly less than 0.07",
		// `GetAutoCount` truncates 100 times the sum, so a value just below 7 gives 6. Rounding
		// would give 7.
		from: ({ buildSkills, buildCanverSkills }) => {
			buildSkills.UpdateBuild(TAVERN, [51]);
			buildCanverSkills.global.Add(eAutoOutput, 6);
		},
		get: (s) => s.GetAutoCount(TAVERN),
		value: 6,
	},
	{
		why: "extra monster levels from skills of caves",
		from: ({ buildSkills, buildCanverSkills }) => {
			// Both 5s are in the set from which `GetBuildSkillItemLv` does not read that type, so
			// only the 3 counts.
			buildSkills.global.Add(eMonster, 5);
			buildCanverSkills.global.Add(eItem, 5);
			buildCanverSkills.global.Add(eMonster, 3);
		},
		get: (s) => s.GetBuildSkillItemLv(CAVE),
		value: 3,
	},
	{
		why: "walking speed factor with an achievement",
		from: ({ achieveSkill }) => achieveSkill.UpdateGlobal(eHeroSpeed, 25),
		get: (s) => s.HeroSpeed,
		value: 1.25,
	},
])("$why: $value", async ({ from, get, value }) => {
	const town = await newTown();
	from?.(town.skills);
	expect(get(town.skills)).toBeCloseTo(value, 12);
});
