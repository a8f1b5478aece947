/*
 * Follows one purchase in the tavern through three views that must agree: the save data, the live
 * store and the events. `firstCustomer` brings a town to the moment when a hero sits down. The
 * first test then moves time in small steps, while the next one hands only the storage and the
 * clock to a new town, as a restart does. The last test restarts a busy town and compares heroes
 * with seats.
 */
import { expect, test } from "vitest";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { busySave } from "./busySave";
import { GOLD, TAVERN } from "./ids";
import { newTown } from "./newTown";

const WINE = 111;
/**
 * Each item has its own change event, whose key is the base key plus the item's id.
 */
const GOLD_CHANGE = EnumItemEvent.eItemChange + GOLD;
const { eBuildStoreHeroEnter, eBuildStoreSellCargo, eBuildStoreHeroExitBuilding } = EnumGlobalEvent;

/** Opens a town whose tavern has five cups of wine. Waits until the first hero sits down there to buy two cups. */
async function firstCustomer() {
	const town = await newTown();
	await town.buildings.UnlockBuild(TAVERN);
	await town.stores.AddCargo(TAVERN, 0, false);
	await town.startScene();
	// Recording starts after the setup, so that unlocking and stocking the tavern leave no events
	// in the list.
	const heard = town.recordEvents(eBuildStoreHeroEnter, eBuildStoreSellCargo, GOLD_CHANGE, eBuildStoreHeroExitBuilding);
	await town.until(() => heard.length > 0);
	return { town, heard };
}

/** The countdown for each cup takes 3.2 seconds. The hero pays 20 gold one second later. */
test("a hero buys two cups of wine, and goes home", async () => {
	const { town, heard } = await firstCustomer();

	const [hero] = Object.values(town.save.hero.heroDic);
	const saved = town.save.buildStore.stores[TAVERN];
	const { cargos, heros } = town.stores.GetStore(TAVERN);
	// Reads the current values at each call. The seat is cleared differently in the two views:
	// `null` in the save data, 0 in the live store.
	const look = () => ({
		gold: town.save.global.itemDict[GOLD],
		saved: [saved.cargoCounts[0][0], saved.heroTargetCounts[0][0], saved.heroUuids[0][0]],
		alive: [cargos[0][0].leftCount, heros[0][0].targetCount, heros[0][0].uuid],
		hero: [hero.curBuildTid, hero.needTargetList[0].hasCount],
	});
	const { uid } = hero;
	expect(look()).toEqual({ gold: 200, saved: [5, 2, uid], alive: [5, 2, uid], hero: [TAVERN, 0] });
	// The first payment is due after 3.2 + 1 = 4.2 seconds: at 4.0 the gold is still 200, at 4.4
	// it is 220. The second is due at 8.4 at the latest, and the last look is at 8.6.
	await town.run(4, 0.1);
	expect(look().gold).toBe(200);
	await town.run(0.4, 0.1);
	expect(look()).toEqual({ gold: 220, saved: [4, 1, uid], alive: [4, 1, uid], hero: [TAVERN, 1] });
	await town.run(4.2, 0.1);
	expect(look()).toEqual({ gold: 240, saved: [3, null, null], alive: [3, 0, 0], hero: [0, 2] });

	const flies = [eBuildStoreSellCargo, TAVERN, 0, 0];
	const pays = [GOLD_CHANGE, false, 20];
	const leaves = [eBuildStoreHeroExitBuilding, uid, TAVERN, WINE];
	// Leaves out the events that only make the labels show the current gold. Their first argument is true.
	const happened = heard.filter(([key, isShown]) => key !== GOLD_CHANGE || !isShown);
	// The hero leaves before the second payment arrives, because the gold comes a second after the
	// cup is sold.
	expect(happened).toEqual([[eBuildStoreHeroEnter, TAVERN, 0, 0], flies, pays, flies, leaves, pays]);
	await town.until(() => !town.save.hero.heroDic[uid]);
	expect(town.console.texts("error")).toEqual([]);
});

test.each([
	{ why: "continues to buy", seconds: 0 },
	{ why: "whose purchase ends before the scene starts goes home", seconds: 10 },
])("after a restart a customer $why", async ({ seconds }) => {
	const { storage, clock } = (await firstCustomer()).town;
	const town = await newTown({ storage, now: clock.now() });
	// Time passes without a scene. Ten seconds are more than the 8.4 that two cups need.
	await town.run(seconds, 0.1);
	await town.startScene();
	await town.until(() => Object.keys(town.save.hero.heroDic).length === 0);
	// Two cups at 20 gold on top of 200: no cup is lost or paid twice by the restart.
	expect(town.save.global.itemDict[GOLD]).toBe(240);
	expect(town.console.texts("error")).toEqual([]);
});

test("after a restart of a busy town, every customer in a store has a seat there", async () => {
	const evening = await newTown({ save: busySave() });
	await evening.startScene();
	await evening.run(30, 0.1);
	const { storage, clock } = evening;
	const town = await newTown({ storage, now: clock.now() });
	await town.startScene(0.2);
	// `curBuildTid` is 0 for a hero who is in no building.
	const customers = Object.values(town.save.hero.heroDic).filter(({ curBuildTid }) => curBuildTid > 0);
	for (const { uid, curBuildTid } of customers) {
		const { heros } = town.stores.GetStore(curBuildTid);
		expect(heros.flat().map(({ uuid }) => uuid)).toContain(uid);
	}
	expect(town.console.texts("error")).toEqual([]);
});
