/*
 * Checks how heroes arrive, move between buildings, and gain or finish wishes. `open` builds a
 * town from save data and returns `heroes`, the live record that the server logic changes, so a
 * test can send a request and then read the same object again. `Server_Hero` is called directly
 * where a test needs many random heroes or single purchases. In `needTargetList`, a `finishOrder`
 * of 0 marks an open wish, and new wishes go to the end.
 */
import { heroWith } from "@tests/heroWith";
import { ALCHEMIST, ARENA, GATE, GOLD, MARKET, POWER, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import type { StorageData_Hero_Info } from "../NetDataStructure";

/** Ids of wishes in `THeroTargetEvent`. */
const [WINE, BEER, PILL, FIGHT, OTHER_FIGHT, ANY_FIGHT, SELL_SCALES] = [1, 2, 5, 101, 102, 121, 201];
const WINE_GOODS = 101;
/** Id of goods in `TBuildingItem`. A hero who buys these goods can get the wish `ANY_FIGHT`. */
const STRONG_WINE = 114;
/** Id of a monster in `TMonster`. Killing this monster fulfils the wish `FIGHT`. */
const DRAKE = 1;

/** Starts a town in which all buildings are open. */
async function open(hero?: StorageData_Hero_Info, global: SavePart["global"] = { playerLevel: 20 }) {
	const builds = Object.fromEntries([...Array(18).keys()].map((id) => [id, { unlocks: true }]));
	const town = await newTown({ save: { global, build: { builds }, hero: { heroDic: hero ? { 1: hero } : {} } } });
	const { Server_Hero } = await import("./Server_Hero");
	return { town, heroes: town.save.hero.heroDic, Server_Hero };
}

describe("heroes come", () => {
	test("after a search: the player selects three of six heroes for one point of power", async () => {
		const { town, heroes } = await open();
		const { FindHeroList = [] } = await town.request(EnumHttpUrl.eFindHero);
		const uids = FindHeroList.map(({ uid }) => uid);
		expect(uids).toEqual([1, 2, 3, 4, 5, 6]);
		expect(heroes).toEqual({});

		// The list is cut to three uids before unknown ones are dropped, so 99 uses up a place,
		// and 3 and 4 are ignored. The result follows the order of the search, not of the
		// selection: 2, then 6.
		const { NewHeroList } = await town.request(EnumHttpUrl.eSelectHero, { selectHeroUidList: [6, 99, 2, 3, 4] });
		expect(NewHeroList?.map(({ uid }) => uid)).toEqual([2, 6]);
		expect(Object.keys(heroes)).toEqual(["2", "6"]);
		// The first selection has emptied the search result, so nobody is added now. The request
		// still spends a point, which makes two points in all.
		await town.request(EnumHttpUrl.eSelectHero, { selectHeroUidList: uids });
		expect(Object.keys(heroes)).toEqual(["2", "6"]);
		expect(town.save.global.itemDict[POWER]).toBe(18);
	});

	test("by themselves without power, but not after a search", async () => {
		const { town, heroes } = await open();
		town.save.global.itemDict[POWER] = 0;
		expect(await town.request(EnumHttpUrl.eFindHero)).toEqual({ IsSuccess: false });
		expect(await town.request(EnumHttpUrl.eFindHeroByAllPower)).toEqual({ IsSuccess: false });
		expect(await town.request(EnumHttpUrl.eCreateHero)).toMatchObject({ IsSuccess: true, NewHeroList: [heroes[1]] });
	});

	test("with higher uids than all saved heroes and wishes after a restart", async () => {
		// The hero is stored under key 1, but the numbering continues from the field `uid`, so the
		// next hero is 10. The saved wish has uid 1, so new wishes start at 2.
		const { town, heroes } = await open(heroWith([WINE], { uid: 9 }));
		await town.request(EnumHttpUrl.eCreateHero);
		expect(Math.min(...heroes[10].needTargetList.map(({ uid }) => uid))).toBe(2);
	});

	/** The test creates many heroes, so that the smallest and largest numbers occur. */
	test.each([
		{ level: 1, heroLevels: [1, 4], most: 2 },
		{ level: 20, heroLevels: [17, 23], most: 6 },
	])("with wishes that a town of level $level can serve", async ({ level, heroLevels, most }) => {
		const { Server_Hero } = await open(undefined, { playerLevel: level });
		// `GetHero` can be passed without its class because it uses `Server_Hero` instead of
		// `this`. At player level 1, the range is -2 to 4, and everything below 1 becomes 1. At
		// level 20, it is 17 to 23.
		const many = Array.from({ length: 300 }, Server_Hero.GetHero);
		const levels = many.map(({ lv }) => lv);
		expect([Math.min(...levels), Math.max(...levels)]).toEqual(heroLevels);

		const wishes = many.flatMap(({ needTargetList }) => needTargetList);
		const counts = wishes.map(({ needCount }) => needCount);
		expect([Math.min(...counts), Math.max(...counts)]).toEqual([1, most]);
		// The tavern has level 1, but beer needs level 3. The arena opens at player level 3.
		expect(wishes.filter(({ tid }) => tid === BEER)).toEqual([]);
		expect(wishes.some(({ tid }) => tid === ANY_FIGHT)).toBe(level >= 3);
	});
});

describe("after a wish, the hero", () => {
	test.each([
		{
			why: "leaves the store and queues there again",
			wishes: [WINE, PILL, BEER],
			to: TAVERN,
			last: GATE,
		},
		{ why: "goes to the next building", wishes: [WINE, PILL], to: ALCHEMIST, last: TAVERN },
		{ why: "leaves the town if no wish is open", wishes: [WINE], to: GATE, last: TAVERN },
	])("$why", async ({ wishes, to, last }) => {
		const { town, heroes } = await open(heroWith(wishes, { curTargetBuildingTid: TAVERN }));
		const enter = { heroUid: 1, curTargetIndex: 0 };
		expect((await town.request(EnumHttpUrl.eHeroEnterBuilding, enter)).CurHero).toMatchObject({ curBuildTid: TAVERN });
		expect(await town.request(EnumHttpUrl.eHeroEnterBuilding, enter)).toEqual({ IsSuccess: false });

		// Nothing was bought, so `hasCount` is 0 and the strong wine brings no new wish. The wish
		// still counts as done.
		const exit = await town.request(EnumHttpUrl.eHeroExitBuilding, { heroUid: 1, saleBuildingItemId: STRONG_WINE });
		expect(exit).toMatchObject({ CurHero: heroes[1], CurTargetIndexList: [0] });
		// With wine, pill and beer, the pill is the first open wish, but the beer keeps the hero
		// at the tavern. The target does not change, so `lastTargetBuildingTid` keeps its old
		// value. Without an open wish, the target is 0, the gate.
		expect(heroes[1]).toMatchObject({ curTargetBuildingTid: to, lastTargetBuildingTid: last, curBuildTid: 0 });
		expect(heroes[1].needTargetList.map(({ finishOrder }) => finishOrder)).toEqual([
			1,
			...wishes.slice(1).map(() => 0),
		]);
	});

	test("stays in the arena while another fight is wanted", async () => {
		const inArena = { curTargetBuildingTid: ARENA, curBuildTid: ARENA };
		const { town, heroes } = await open(heroWith([WINE, OTHER_FIGHT, FIGHT], inArena));
		// The wine comes first in the list, but the choice of the next building prefers the one in
		// which the hero is.
		await town.request(EnumHttpUrl.eHeroKillMonster, { heroUid: 1, monsterTid: DRAKE });
		expect(heroes[1]).toMatchObject(inArena);
		// The kill can add random wishes at the end, so only the first three are compared.
		expect(heroes[1].needTargetList.map(({ finishOrder }) => finishOrder).slice(0, 3)).toEqual([0, 0, 1]);
	});

	test("goes to the next building after skipping all wishes for this building", async () => {
		const { town, heroes } = await open(heroWith([BEER, PILL, WINE], { curTargetBuildingTid: TAVERN }));
		const skip = await town.request(EnumHttpUrl.eHeroSkipBuildingTarget, { heroUid: 1 });
		// The hero is still on the way, so the target building decides what is skipped. The pill
		// belongs to another building and stays open.
		expect(skip.CurTargetIndexList).toEqual([0, 2]);
		expect(heroes[1].needTargetList.map(({ finishOrder }) => finishOrder)).toEqual([1, 0, 2]);
		expect(heroes[1].curTargetBuildingTid).toBe(ALCHEMIST);
	});

	test("goes to the next building after selling all spoils", async () => {
		const { town, heroes } = await open(heroWith([SELL_SCALES, WINE, SELL_SCALES], { curTargetBuildingTid: MARKET }));
		// Both sales are picked before the first one is finished. This matters because the target
		// is already the tavern after the first sale.
		await town.request(EnumHttpUrl.eHeroSaleSpoils, { heroUid: 1 });
		expect(heroes[1].needTargetList.map(({ hasCount }) => hasCount)).toEqual([1, 0, 1]);
		expect(heroes[1].curTargetBuildingTid).toBe(TAVERN);
	});

	test("sells spoils only once, although the game is closed during the sale", async () => {
		const { town } = await open(heroWith([SELL_SCALES, SELL_SCALES], { curTargetBuildingTid: MARKET }));
		const { storage } = town;
		const set = storage.set.bind(storage);
		const copies: Record<string, string>[] = [];
		// Copies the whole storage after each write of the market part, as if the game were closed
		// at that moment. The wrapper calls the bound original, because calling `storage.set` here
		// would never end.
		storage.set = (key, text) => {
			set(key, text);
			if (key === "qz__market") copies.push(town.storageTexts);
		};
		await town.request(EnumHttpUrl.eHeroSaleSpoils, { heroUid: 1 });
		const gold = town.save.global.itemDict[GOLD];
		// There is one copy for each sale. Without this check, the loop below could pass without
		// testing anything.
		expect(copies).toHaveLength(2);

		for (const copy of copies) {
			const restarted = await newTown({ storage: new MemoryStorage(copy) });
			// In the first copy one sale is left, in the second none. If a sold wish were still
			// open in a copy, the restarted game would pay for it twice and end with more gold.
			await restarted.request(EnumHttpUrl.eHeroSaleSpoils, { heroUid: 1 });
			expect(restarted.save.global.itemDict[GOLD]).toBe(gold);
		}
	});

	test("is outside after losing the seat, and is deleted after leaving the town", async () => {
		const { town, heroes } = await open(heroWith([WINE], { curBuildTid: TAVERN, curTargetIndex: 0 }));
		await town.request(EnumHttpUrl.eHeroEvictBuilding, { heroUidList: [1] });
		expect(heroes[1]).toMatchObject({ curBuildTid: 0, curTargetIndex: -1 });
		await town.request(EnumHttpUrl.eHeroLeaveRestore, { heroUid: 1 });
		expect(heroes).toEqual({});
	});
});

test("a customer without a hero record is refused, and other customers can still leave", async () => {
	const { town, heroes } = await open(heroWith([WINE], { curBuildTid: TAVERN, curTargetIndex: 0 }));
	const exit = await town.request(EnumHttpUrl.eHeroExitBuilding, { heroUid: 99, saleBuildingItemId: STRONG_WINE });
	expect(exit).toEqual({ IsSuccess: false });
	const { CurHeroList } = await town.request(EnumHttpUrl.eHeroEvictBuilding, { heroUidList: [99, 1] });
	expect(CurHeroList).toEqual([heroes[1]]);
	expect(heroes[1].curBuildTid).toBe(0);
	// The eviction has set `curTargetIndex` to -1, so no wish is found at that index.
	const again = await town.request(EnumHttpUrl.eHeroExitBuilding, { heroUid: 1, saleBuildingItemId: STRONG_WINE });
	expect(again, "the hero has already left the store").toEqual({ IsSuccess: false });
});

describe("new wishes of a hero", () => {
	test.each([
		{ why: "a fight after buying strong wine", wish: { hasCount: 1 }, more: [ANY_FIGHT] },
		{ why: "none if the wish for wine failed", wish: { hasCount: 0 }, more: [] },
		{ why: "none if wine was itself a new wish", wish: { hasCount: 1, isAdditional: 1 }, more: [] },
	])("$why", async ({ wish, more }) => {
		const inTavern = { curTargetBuildingTid: TAVERN, curBuildTid: TAVERN, curTargetIndex: 0 };
		const { town, heroes } = await open(heroWith([{ tid: WINE, ...wish }], inTavern));
		await town.request(EnumHttpUrl.eHeroExitBuilding, { heroUid: 1, saleBuildingItemId: STRONG_WINE });
		// The array lengths must match too, so an empty `more` proves that no wish was added.
		expect(heroes[1].needTargetList.slice(1)).toMatchObject(more.map((tid) => ({ tid, isAdditional: 1 })));
		expect(heroes[1].curTargetBuildingTid).toBe(more.length > 0 ? ARENA : GATE);
	});

	test("wine to buy and spoils to sell after a wanted kill", async () => {
		const { town, heroes } = await open(heroWith([FIGHT], { curTargetBuildingTid: ARENA, curBuildTid: ARENA }));
		const { TMonster } = await import("@/Datas/TableConfig");
		// A rate of 100 percent makes both new wishes certain, so the test does not depend on
		// chance.
		Object.assign(TMonster.getConfig(DRAKE) ?? {}, { event_rate: 100, event_rate_2: 100 });
		const kill = () => town.request(EnumHttpUrl.eHeroKillMonster, { heroUid: 1, monsterTid: DRAKE });
		expect((await kill()).RewardList).toMatchObject([{ id: 1001, count: 1 }]);
		expect((await kill()).RewardList).toEqual([]);
		expect(heroes[1].needTargetList.slice(1)).toMatchObject([{ tid: WINE }, { tid: SELL_SCALES }]);
		expect(town.save.global.itemDict).not.toHaveProperty("1001");
	});
});

test("a hero counts only the goods of the current wish", async () => {
	const { heroes, Server_Hero } = await open(heroWith([{ tid: WINE, needCount: 2 }], { curTargetIndex: 0 }));
	const buy = (hero: number, goods: number) => Server_Hero.AddHeroTargetItem(hero, goods);
	// In order: hero 7 does not exist, goods 102 are not wanted, the first unit makes 1 of 2, and
	// the second makes 2 of 2.
	expect([buy(7, WINE_GOODS), buy(1, 102), buy(1, WINE_GOODS), buy(1, WINE_GOODS)]).toEqual([
		false,
		false,
		false,
		true,
	]);
	expect(heroes[1].needTargetList[0].hasCount).toBe(2);
});
