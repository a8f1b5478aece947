/*
 * Plays whole arena visits in a simulated town and checks what remains in the scene and in the
 * save. `openArena` prepares the save, scales the monster, starts the scene and hands back the
 * live save data. Each test then lets time run until enough heroes have turned away from the
 * arena, and reads the counts, wishes and figures only after that.
 */
import { heroWith } from "@tests/heroWith";
import { ARENA, FAME, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

/** Id of a monster, and id of the wish to fight this monster (`THeroTargetEvent`). */
const [MONSTER, FIGHT] = [1, 101];

/**
 * Starts a town with one monster and one or more heroes who want to fight it. `strength` multiplies the monster's
 * health and attack.
 */
async function openArena({ heroes = 1, strength = 1 }) {
	const wish = (uid: number) => ({
		id: uid,
		...heroWith([{ tid: FIGHT, needCount: 1 }], { uid, tid: 1, lv: 1, curTargetBuildingTid: ARENA }),
	});
	const uids = Array.from({ length: heroes }, (_, index) => index + 1);
	const town = await newTown({
		save: {
			monster: { monsterDic: { [MONSTER]: { tid: MONSTER, fieldCount: 1, freeCount: 0 } } },
			hero: { heroDic: Object.fromEntries(uids.map((uid) => [uid, wish(uid)])) },
		},
	});
	const { TMonster } = await import("@/Datas/TableConfig");
	const { attack, hp } = TMonster.row(MONSTER);
	// Changes the table row itself, before `startScene`, so that the scene starts with the scaled
	// monster. With `strength` 1 both values stay the same.
	Object.assign(TMonster.row(MONSTER), { attack: attack * strength, hp: hp * strength });
	await town.startScene();
	const { heroDic } = town.save.hero;
	/** Returns the uids of the heroes who have finished their visit to the arena. */
	const done = () => uids.filter((uid) => !heroDic[uid] || heroDic[uid].curTargetBuildingTid !== ARENA);
	return { town, heroDic, done, itemCounts: town.save.global.itemDict };
}

test("a hero defeats a monster: the player gets the reward, and the monster disappears", async () => {
	const { town, done, itemCounts } = await openArena({});
	const [gold, fame] = [itemCounts[GOLD], itemCounts[FAME] ?? 0];
	await town.until(() => done().length > 0);
	expect([itemCounts[GOLD] - gold, itemCounts[FAME] - fame]).toEqual([15, 18]);
	expect([town.scene.MonsterCount, town.save.monster.monsterDic]).toEqual([0, {}]);
	// The monster's figure may outlast its data for a moment, so the scene gets 3 more seconds
	// before the figures are checked.
	await town.run(3, 0.1);
	const figures = town.scene.MonsterContainerNode.children.map(({ name }) => name);
	expect(figures.filter((name) => name.startsWith("monster_"))).toEqual([]);
	expect(town.console.texts("error")).toEqual([]);
});

test("two heroes never fight the same monster; the hero without a monster gives up after a while", async () => {
	const { town, done, heroDic } = await openArena({ heroes: 2 });
	await town.until(() => done().length === 2);
	// Either hero can get the monster, so the counts are sorted: 1 for the winner, 0 for the hero
	// who gave up.
	const beaten = Object.values(heroDic).map(({ needTargetList }) => needTargetList[0].hasCount);
	expect(beaten.sort()).toEqual([0, 1]);
	expect(town.scene.MonsterCount).toBe(0);
});

test("a defeated hero recovers and leaves; the next hero can fight the same monster", async () => {
	const { town, heroDic, done } = await openArena({ heroes: 2, strength: 1000 });
	await town.until(() => done().length === 2);
	const tries = Object.values(heroDic).map(({ needTargetList }) => needTargetList[0]);
	// Both wishes are closed without a win. The monster is reserved for one hero at a time, so the
	// second fight has to wait until `AttackHero` calls `StopBattle`.
	expect(tries).toMatchObject([
		{ hasCount: 0, finishOrder: 1 },
		{ hasCount: 0, finishOrder: 1 },
	]);
	expect([town.scene.MonsterCount, town.save.monster.monsterDic[MONSTER].fieldCount]).toEqual([1, 1]);
	expect(town.console.texts("error")).toEqual([]);
});
