/*
 * Plays scenes in a complete town and checks which sound effects are requested. `enter` prepares
 * the town and a spy on `PlayEffect`, and `hear` then returns the names played during one stretch
 * of time.
 */
import { heroWith } from "@tests/heroWith";
import { ARENA, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test, vi } from "vitest";

/** Id of a monster, and id of the wish to fight a monster of its group (`THeroTargetEvent`). */
const [MONSTER, FIGHT] = [1, 101];
const [ALCHEMY, STABLE] = [2, 5];

/** Opens a town. `hear` runs an action and returns the sounds of the next seconds. */
async function enter(save: SavePart) {
	const town = await newTown({ save });
	const { TMonster } = await import("@/Datas/TableConfig");
	Object.assign(TMonster.row(MONSTER), { hp: 1e6, attack: 0 }); // the fights last longer than the test
	await town.enter();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const play = vi.spyOn(BFW.AudioMgr, "PlayEffect");
	const hear = async (seconds: number, action?: () => unknown) => {
		// Forgets earlier sounds, so that the result covers only this action and the seconds after
		// it.
		play.mockClear();
		action?.();
		await town.run(seconds, 0.1);
		return play.mock.calls.map(([name]) => name);
	};
	return { town, hear };
}

test("a crowded arena plays a few sounds per second, and none while the player does not see the arena", async () => {
	// Twelve heroes already stand in the arena and wish to fight, matching the twelve monsters in
	// the save.
	const heroes = Array.from({ length: 12 }, (_, index) => {
		const hero = heroWith([{ tid: FIGHT }], { uid: index + 1, curTargetBuildingTid: ARENA, curBuildTid: ARENA });
		return [hero.uid, { id: hero.uid, ...hero }];
	});
	const { town, hear } = await enter({
		monster: { monsterDic: { [MONSTER]: { tid: MONSTER, fieldCount: 12, freeCount: 0 } } },
		hero: { heroDic: Object.fromEntries(heroes) },
	});
	const { default: GameContainer } = await import("@/Logics/Games/MainScene/Container/GameContainer");
	const lookAtArena = () => GameContainer.ScrollTo(170, 81);
	await town.run(10, 0.1); // until all heroes and monsters have met
	const fight = await hear(10, lookAtArena);
	expect([...new Set(fight)].sort()).toEqual(["strike_1", "strike_2", "strike_3"]);
	// A pause of 450 ms varies between 315 and 585 ms, which allows roughly 17 to 31 strikes in
	// ten seconds, however many heroes fight.
	expect(fight.length).toBeGreaterThan(10);
	expect(fight.length).toBeLessThan(40);

	expect(await hear(3, () => GameContainer.ScrollTo(3000, 3000)), "another part of the map is visible").toEqual([]);
	// Shows the arena again, so that only the window can be the reason for the silence that
	// follows.
	lookAtArena();
	await town.open("WinEnemyList");
	expect(await hear(3), "a window covers the town").toEqual([]);
	expect(town.console.texts("error")).toEqual([]);
});

test("a purchase plays its own sound, and a refused purchase plays a warning", async () => {
	const { town, hear } = await enter({ global: { playerLevel: 5, itemDict: { [GOLD]: 3000 } } });
	expect(await hear(1, () => town.buildings.StartUnlockBuild(ALCHEMY))).toEqual(["build"]);
	// Runs in the same town, after the first purchase. The refusal must be heard as "tip" and must
	// not log an error.
	expect(await hear(1, () => town.buildings.StartUnlockBuild(STABLE))).toEqual(["tip"]);
	expect(town.console.texts("error")).toEqual([]);
});
