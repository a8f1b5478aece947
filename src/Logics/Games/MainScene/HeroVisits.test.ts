/*
 * Plays whole visits in a simulated town and checks who gets a seat, who queues and who goes home.
 * `townWith` puts heroes at one door, then each test lets time pass with `run` or `until` and
 * reads the save data, the seats and the recorded events. Recording starts before the time in
 * which the events are expected.
 */
import { heroWith } from "@tests/heroWith";
import { ALCHEMIST, ARENA, GATE, GOLD, MARKET, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { expect, test } from "vitest";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

/** Wishes of heroes, as ids of `THeroTargetEvent`. */
const [WINE, BEER, FIGHT, SELL_SCALES] = [1, 2, 101, 201];
const WINE_GOODS = 101;

/**
 * Starts a town with one hero for each wish, all at the door of one building. The tavern has two free customer seats
 * and a worker who makes wine.
 */
async function townWith(building: number, ...wishes: number[]): Promise<Town> {
	// Uids start at 1, because 0 marks an empty seat in `customersIn`.
	const heroes = wishes.map((wish, i) =>
		heroWith([wish], { uid: i + 1, lastTargetBuildingTid: building, curTargetBuildingTid: building }),
	);
	const heroDic = Object.fromEntries(heroes.map((hero) => [hero.uid, hero]));
	const town = await newTown({ save: { hero: { heroDic } } });
	await town.buildings.UnlockBuild(TAVERN);
	await town.startScene();
	return town;
}

const heroesIn = (town: Town) => Object.keys(town.save.hero.heroDic).map(Number);

const customersIn = (town: Town) => town.stores.GetStore(TAVERN).heros[0].map(({ uuid }) => uuid);

test("a full store: the first hero in the queue gets the next free seat, the last hero gives up", async () => {
	const town = await townWith(TAVERN, WINE, WINE, WINE, WINE);
	const crowded = town.recordEvents(EnumGlobalEvent.eUpdateBuildingCrowedState);
	await town.run(0.5, 0.1);
	expect(customersIn(town)).toEqual([1, 2, 0]);
	expect(crowded[0]).toEqual([EnumGlobalEvent.eUpdateBuildingCrowedState, [WINE_GOODS]]);

	await town.until(() => customersIn(town).includes(3));
	// Keeps the record itself, because `heroDic` loses the entry once the hero has left the town.
	const last = town.save.hero.heroDic[4];
	await town.until(() => last.curTargetBuildingTid === GATE, 5);
	expect(customersIn(town)).not.toContain(4);
	await town.until(() => heroesIn(town).length === 0);
	expect(town.console.texts("error")).toEqual([]);
});

test("two stores get a free seat in the same frame: the hero in the queue still gets a seat", async () => {
	const town = await townWith(TAVERN, WINE, WINE, WINE);
	town.save.global.itemDict[GOLD] = 1000;
	await town.run(0.5, 0.1);
	await town.stores.UnlockHero(TAVERN, 0);
	const [seats] = town.stores.GetStore(TAVERN).heros;
	// There is no `await` between these two calls, so the game cannot run a frame between them.
	town.stores.AfterUnlockHero(TAVERN, 0, seats[2]);
	town.stores.AfterUnlockHero(ALCHEMIST, 0, seats[2]);
	await town.run(0.3, 0.1);
	expect(customersIn(town)).toContain(3);
});

test.each([
	{ why: "goods that no worker makes", wish: BEER, building: TAVERN, seconds: 5 },
	{ why: "a fight while there is no monster", wish: FIGHT, building: ARENA, seconds: 5 },
	{ why: "to sell spoils", wish: SELL_SCALES, building: MARKET, seconds: 3 },
])("a hero who wants $why stays $seconds seconds and goes home", async ({ wish, building, seconds }) => {
	const town = await townWith(building, wish);
	const crowded = town.recordEvents(EnumGlobalEvent.eUpdateBuildingCrowedState);
	const [hero] = Object.values(town.save.hero.heroDic);
	// Checks both sides of the limit: for 5 seconds, the hero is still there after 4.8 and on the
	// way home after 5.4.
	await town.run(seconds - 0.2, 0.1);
	expect(hero.curTargetBuildingTid).toBe(building);
	await town.run(0.6, 0.1);
	expect(hero.curTargetBuildingTid).toBe(GATE);

	await town.until(() => heroesIn(town).length === 0);
	const { GameMgr } = await import("./GameMgr");
	expect(GameMgr.Instance.HeroCount).toBe(0);
	// Wishes count as crowded only if the store sells the goods but has no free seat for them.
	expect(crowded).toEqual([]);
});

test("a hero whom the server refuses gives the seat back and goes home", async () => {
	const town = await townWith(TAVERN, WINE);
	// Changed only after the scene has started, so that the hero still asks for a seat while the
	// save data already says that the hero is inside.
	Object.assign(town.save.hero.heroDic[1], { curBuildTid: TAVERN, curTargetIndex: 0 });
	const seated = town.recordEvents(EnumGlobalEvent.eBuildStoreHeroEnter);
	// Without this wait, the last check would also pass if the hero had never been given a seat.
	await town.until(() => seated.length > 0, 1);
	await town.until(() => heroesIn(town).length === 0, 60);
	expect(customersIn(town)).toEqual([0, 0, 0]);
});
