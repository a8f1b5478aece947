import { busySave } from "@tests/busySave";
import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import type { ServerStorageData } from "./NetDataStructure";

/** What this version doesn't have. */
const [BUILDING, WORKER, MONSTER] = [18, 193, 999];

/** The player was a version further, and an older one runs again, maybe from the browser's cache. */
test("a town of a newer version goes on, and keeps what this one doesn't know", async () => {
	const newer = busySave();
	const { buildStore, buildSkill, hero, monster } = newer as ServerStorageData;
	buildStore.stores[TAVERN].staffs.push(null, WORKER);
	buildStore.stores[BUILDING] = buildStore.stores[TAVERN];
	buildSkill[BUILDING] = [51];
	hero.heroDic[1].curTargetBuildingTid = BUILDING;
	hero.heroDic[2].lastTargetBuildingTid = BUILDING;
	monster.monsterDic[MONSTER] = { tid: MONSTER, fieldCount: 2, freeCount: 1 };

	const town = await newTown({ save: newer });
	await town.openGate(0.1);
	const gold = town.save.global.itemDict[GOLD];
	await town.until(() => town.save.global.itemDict[GOLD] > gold);
	expect(town.console.texts("error")).toEqual([]);

	const { save } = await newTown({ storage: town.storage });
	expect(save.buildStore.stores[TAVERN].staffs).toEqual(buildStore.stores[TAVERN].staffs);
	expect(save.buildStore.stores[BUILDING]).toMatchObject(buildStore.stores[BUILDING]);
	expect(save.buildSkill[BUILDING]).toEqual([51]);
	expect(save.hero.heroDic).toMatchObject({ 1: hero.heroDic[1], 2: hero.heroDic[2] });
	expect(save.monster.monsterDic[MONSTER]).toEqual(monster.monsterDic[MONSTER]);
});
