/*
 * Buys building skills in a simulated town and checks what follows from a purchase: gold,
 * experience, bonuses, red points and monster levels. The tavern tests take their save from
 * `withTavern` and vary gold, store level and bought skills. Several tests hold on to an object
 * from before the purchase, so they also check that the model updates existing objects.
 */
import { ALCHEMIST, CATCHER, CAVE, GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

/** Id of a skill that allows one cargo slot to order new batches automatically. */
const AUTO = 51;

/**
 * The position in `skills` is the index of the skill in the building, and an id there marks it as
 * bought. An empty list means that nothing is bought yet.
 */
const withTavern = (gold: number, level = 1, skills: (number | null)[] = []) => ({
	global: { itemDict: { [GOLD]: gold } },
	build: { builds: { [TAVERN]: { unlocks: true } } },
	buildStore: { stores: { [TAVERN]: { level } } },
	buildSkill: { [TAVERN]: skills },
});

test("buying a skill costs gold, gives the building experience, and works immediately", async () => {
	const town = await newTown({ save: withTavern(300) });
	const { buildSkills, skills, save } = town;
	// `GetSkillInfo` keeps the objects it creates, so this `slot` is the one that `ActiveSkill`
	// later marks as active.
	const [slot] = buildSkills.GetSkillInfo(TAVERN);
	expect([slot.GetIsLock(), slot.CanActive(), slot.isActive]).toEqual([true, true, false]);

	expect((await buildSkills.ActiveSkill(TAVERN, 0)).IsSuccess).toBe(true);
	expect([save.global.itemDict[GOLD], slot.isActive, skills.GetAutoCount(TAVERN)]).toEqual([0, true, 1]);
	expect(save.buildStore.stores[TAVERN].exp).toBe(300);
	expect(buildSkills.GetSkillInfoStr(TAVERN)).toBe("1/20");

	// A refused purchase returns before `AddExp`, so the experience stays at 300.
	expect(await buildSkills.ActiveSkill(TAVERN, 0)).toEqual({ IsSuccess: false, error: "激活失败" });
	expect(save.buildStore.stores[TAVERN].exp).toBe(300);
});

test("a skill for the whole town counts once in every building, even after other skills are bought", async () => {
	const town = await newTown({ save: withTavern(800, 2, [AUTO]) });
	const { TBuildingSkill } = await import("@/Datas/TableConfig");
	// The bonuses were already summed when the town loaded, so the changed range takes effect only
	// with the recalculation below. `ActiveSkill` recalculates once more, and the global sums must
	// be cleared each time or the first skill would count again.
	Object.assign(TBuildingSkill.getConfig(AUTO) ?? {}, { range_id: 1 });
	town.buildSkills.UpdateBuildSkill();
	await town.buildSkills.ActiveSkill(TAVERN, 1);
	expect([TAVERN, ALCHEMIST, CAVE].map((id) => town.skills.GetAutoCount(id))).toEqual([2, 2, 2]);
});

// The price is 300, so 299 is one short. `isNext` ignores gold and depends on the level, while
// `points` needs both.
test.each([
	{ why: "is visible if the player can pay for the next skill", gold: 300, skills: [], isNext: true, points: 1 },
	{ why: "is hidden if there is too little gold", gold: 299, skills: [], isNext: true, points: 0 },
	{
		why: "is hidden if the next skill needs a higher store level",
		gold: 9999,
		skills: [AUTO],
		isNext: false,
		points: 0,
	},
])("the red point for skills $why", async ({ gold, skills, isNext, points }) => {
	const town = await newTown({ save: withTavern(gold, 1, skills) });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	expect(town.buildSkills.UpdateSkillRed(TAVERN)).toBe(isNext);
	expect(RedPointManager.GetRedPointValue("BuildRed.1.Skill")).toBe(points);
	// A building that is not unlocked returns false before its skills are looked at.
	expect(town.buildSkills.UpdateSkillRed(ALCHEMIST)).toBe(false);
});

test("a store's red point stays while the player can buy a skill, even after the last free staff seat is taken", async () => {
	const town = await newTown({ save: withTavern(300) });
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const storePoints = () => RedPointManager.GetRedPointValue("BuildRed.1");
	town.buildSkills.UpdateSkillRed(TAVERN);
	await town.stores.AddStaff(TAVERN, 0, 1);
	// The seat no longer adds a point, but the affordable skill still does. Buying it uses up the
	// 300 gold and clears the last one.
	expect(storePoints()).toBe(1);
	await town.buildSkills.ActiveSkill(TAVERN, 0);
	expect(storePoints()).toBe(0);
});

test("a skill that raises the level of monsters changes the level in the arena's list immediately", async () => {
	const town = await newTown({
		save: {
			global: { itemDict: { [GOLD]: 4000 } },
			build: { builds: { [CAVE]: { unlocks: true } } },
			buildCave: { caves: { [CAVE]: { level: 5, staffs: [CATCHER] } } },
		},
	});
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Game } = await import("./M_Game");
	const [monster] = Get(M_Game).CurMonsterList;
	expect(monster.Lv.lv).toBe(1);
	await town.buildSkills.ActiveSkill(CAVE, 4);
	await town.step();
	expect(monster.Lv.lv).toBe(2);
});
