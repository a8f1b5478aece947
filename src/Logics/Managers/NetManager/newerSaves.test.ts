/*
 * Loads save data with ids that the tables of this version lack, and checks two different
 * outcomes. Buildings, workers, heroes and monsters must survive a start, some play and a second
 * start, although the town cannot use them. Offers in shops and windows are replaced instead,
 * because the player has to be able to use them.
 */
import { busySave } from "@tests/busySave";
import { CAVE, GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import type { ServerStorageData } from "./NetDataStructure";

/** Ids that only a newer version of the game has. `STATUE_LEVEL` is a level, not an id. */
const [BUILDING, WORKER, MONSTER, CHEST, SPOILS, STATUE_LEVEL] = [18, 193, 999, 99, 1999, 9];

/** After an update, the browser's cache can start the older version of the game again. */
test("save data from a newer version: the town runs, and unknown data is kept", async () => {
	const newer = busySave();
	const { buildStore, buildCave, buildSkill, hero, monster, workersInfo } = newer as ServerStorageData;
	// The null is an empty place, so the list has both a gap and an unknown worker.
	buildStore.stores[TAVERN].staffs.push(null, WORKER);
	buildCave.caves[CAVE].staffs[0] = WORKER;
	workersInfo.workers[WORKER] = { ...workersInfo.workers[1], storeId: CAVE };
	buildStore.stores[BUILDING] = buildStore.stores[TAVERN];
	buildSkill[BUILDING] = [51];
	// One hero is going to the unknown building and the other comes from it. `knownHeroesOf`
	// checks both fields, so it leaves out both heroes.
	hero.heroDic[1].curTargetBuildingTid = BUILDING;
	hero.heroDic[2].lastTargetBuildingTid = BUILDING;
	monster.monsterDic[MONSTER] = { tid: MONSTER, fieldCount: 2, freeCount: 1 };

	const town = await newTown({ save: newer });
	await town.startScene(0.1);
	const gold = town.save.global.itemDict[GOLD];
	// Waits for the gold to rise, which shows that the town still earns with the unknown records
	// in its data.
	await town.until(() => town.save.global.itemDict[GOLD] > gold);
	// This version does not know which monster the worker catches.
	expect(town.console.texts("error")).toEqual([`职员<${WORKER}>生产怪物失败`]);

	// The second start reads what the first town stored, so this covers writing as well as
	// loading.
	const { save } = await newTown({ storage: town.storage });
	expect(save.buildStore.stores[TAVERN].staffs).toEqual(buildStore.stores[TAVERN].staffs);
	expect(save.workersInfo.workers[WORKER]).toEqual(workersInfo.workers[WORKER]);
	expect(save.buildStore.stores[BUILDING]).toMatchObject(buildStore.stores[BUILDING]);
	expect(save.buildSkill[BUILDING]).toEqual([51]);
	expect(save.hero.heroDic).toMatchObject({ 1: hero.heroDic[1], 2: hero.heroDic[2] });
	expect(save.monster.monsterDic[MONSTER]).toEqual(monster.monsterDic[MONSTER]);
});

test("offers that only a newer version knows are replaced by known offers", async () => {
	const wish = { itemId: SPOILS, needCount: 2, hasCount: 0, rate: 1 };
	const town = await newTown({
		save: {
			...busySave(),
			achievement: { level: STATUE_LEVEL },
			business: { comeInTime: Date.UTC(2027, 0, 1, 12), needSpoils: [wish] },
			market: { highPrice: { highPriceSpoilsTidList: [SPOILS], highPriceFinishTimeStamp: Date.UTC(2027, 0, 1, 13) } },
			postInfo: { postCarriageList: { 1: { isLock: true, needSpoils: [wish] } } },
			shopInfo: {
				freeChest: { id: CHEST, openTime: 0 },
				diamondChest: [CHEST, CHEST],
				adChest: [{ id: CHEST, openTime: 0 }],
			},
		},
	});
	await town.enter();
	// Opening the windows makes each of them draw its offers. An unknown id that was still there
	// could show up as a logged error.
	for (const key of ["WinShop", "WinPost", "WinBusiness", "WinMarket", "WinAchive"] as const) await town.open(key);
	expect(town.console.texts("error")).toEqual([]);
	// Both places held the same unknown chest. The replacements must differ from each other, so
	// the set has two entries.
	expect(new Set(town.save.shopInfo.diamondChest).size).toBe(2);
	// A level is progress and not an offer, so it stays at 9.
	expect(town.save.achievement.level).toBe(STATUE_LEVEL);
});
