/*
 * Runs the hero and monster control together with its model in a town that each test builds from
 * its own save data. The tests act through the control or set up a saved state, let the town run
 * where heroes or monsters need time to appear, and then read the model, the scene or the recorded
 * toasts. Prices and counts are compared as finished strings, so their format is tested too.
 */
import { heroWith } from "@tests/heroWith";
import { CATCHER, CAVE } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test, vi } from "vitest";

/** Id of the monster that `CATCHER` catches. */
const DRAGON = 1;
/** Save data in which a worker catches monsters in the first cave. */
const SAVE_WITH_CATCHER: SavePart = {
	build: { builds: { [CAVE]: { unlocks: true } } },
	buildCave: { caves: { [CAVE]: { staffs: [CATCHER] } } },
	workersInfo: { workers: { [CATCHER]: { storeId: CAVE, lv: 1, exp: 0, skillLvs: [[1, 0]], hasReward: false } } },
};

async function openTown(save: SavePart = {}) {
	const town = await newTown({ save });
	// These modules are imported only after `newTown` has finished, so the control and the model
	// are fetched when the town and its save data already exist.
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { Managers } = await import("@/Logics/Managers/Managers");
	const { C_Game } = await import("./C_Game");
	const { M_Game } = await import("../Model/M_Game");
	const toasts = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter").mockReturnValue(undefined as never);
	return { town, control: Get(C_Game), model: Get(M_Game), toasts };
}

test("a search finds six heroes; the power is spent when the three selected heroes come", async () => {
	const { town, control, model, toasts } = await openTown();
	await town.startScene();
	expect(await control.FindHero()).toBe(true);
	const uids = model.findHeroList.map(({ Uid }) => Uid);
	// The search only lists heroes: power is still 20 here, because the point is spent later, by
	// `CreateFindHero`.
	expect([uids.length, town.player.Power]).toEqual([6, 20]);

	// The second tap on `uids[3]` removes it again and returns false. Heroes 0, 5 and 1 stay
	// selected, which uses up all three places.
	expect([uids[3], uids[0], uids[3], uids[5], uids[1]].map((uid) => control.SelectHero(uid))).toEqual([
		true,
		true,
		false,
		true,
		true,
	]);
	expect(model.CanSelectHeroCount).toBe(0);
	await control.CreateFindHero();
	await control.FindHeroByAllPower(); // calls a second group in the same frame
	await town.run(0.003, 0.001); // a short time, because heroes leave soon if no building can fulfil their wishes
	expect(model.CurHeroList.map(({ Uid }) => Uid)).toEqual(expect.arrayContaining([uids[0], uids[1], uids[5]]));
	// The limit is checked before a group is called, not for each hero, so a group can pass it: 9
	// heroes with a limit of 8. The three places are free again because `CreateFindHero` clears
	// the selection.
	expect([model.HeroCountProgressStr, model.CanSelectHeroCount]).toEqual(["9/8", 3]);

	expect(await control.FindHero()).toBe(false);
	expect(toasts).toHaveBeenLastCalledWith("已经达到英雄限制了");
});

test("without power the search fails, and a message tells the player why", async () => {
	const { town, control, toasts } = await openTown();
	town.save.global.itemDict[3] = 0;
	expect(await control.FindHero()).toBe(false);
	expect(toasts).toHaveBeenCalledWith("召集令不足");
});

test("a hero's wishes: missed wishes come before open wishes, and only open wishes count for the money", async () => {
	// Wish 1 is open. Wishes 2 and 4 have a `finishOrder` but too few items, so they are missed.
	// Wish 3 has 1 of 1 and is not listed. The texts show the needed number, so wish 2 gives "x3"
	// although one item was received.
	const wishes = [
		{ tid: 1, needCount: 2 },
		{ tid: 2, needCount: 3, hasCount: 1, finishOrder: 1 },
		{ tid: 3, needCount: 1, hasCount: 1, finishOrder: 2 },
		{ tid: 4, needCount: 2, finishOrder: 3 },
	];
	const { model } = await openTown({ hero: { heroDic: { 7: heroWith(wishes, { uid: 7 }) } } });
	const [hero] = model.CurHeroList;
	expect(hero.ShowTargetList.map(({ eventId, countStr }) => [eventId, countStr])).toEqual([
		[2, "x3"],
		[4, "x2"],
		[1, "x2"],
	]);
	expect(hero.MoneyStr).toBe("40");
});

test.each([{}, SAVE_WITH_CATCHER])("a fight has the same price with and without a worker in the cave", async (save) => {
	const FIGHT = 101;
	const { model } = await openTown({ ...save, hero: { heroDic: { 7: heroWith([FIGHT], { uid: 7 }) } } });
	expect(model.CurHeroList[0].MoneyStr).toBe("15");
});

test("two fast taps send only one monster to the arena", async () => {
	const { town, control, model } = await openTown({ global: { playerLevel: 3 }, ...SAVE_WITH_CATCHER });
	await town.startScene();
	const { M_BuildCave } = await import("../Model/M_BuildCave");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	await Get(M_BuildCave).AddMonster(CAVE, 0, false);
	// At least two monsters must be waiting. With only one, the second tap could fail for lack of
	// a monster, and the test would not prove that the control blocks it.
	await town.until(() => model.curMonsterDic[DRAGON]?.InFreeCount > 1);

	const before = town.scene.MonsterCount;
	// Both calls start before either request ends. The first sets the control's busy flag before
	// it waits, so the second returns early.
	await Promise.all([control.PutInMonster(DRAGON), control.PutInMonster(DRAGON)]);
	await town.run(0.2, 0.1);
	expect(town.scene.MonsterCount).toBe(before + 1);
	expect(model.curMonsterDic[DRAGON].InFieldCount).toBe(before + 1);
});
