/*
 * Plays the life of caught monsters against a real town: they wait in a cave's cages, move to the
 * arena, and give a reward when they are killed. `open` builds a save with one busy cave, the
 * tests send requests or call `Server_Monster` directly, and then they compare the save data. Two
 * places must agree throughout: the batches in `buildCave`, and the `freeCount` and `fieldCount`
 * of the monster in `monster`.
 */
import { AD_CARD, CATCHER, CAVE, FAME, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { SECOND } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

const NOW = Date.UTC(2027, 4, 1, 12);
/** Id of the monster that `CATCHER` catches. */
const MONSTER = 1;

/**
 * Each level of `SavePart` is optional, so each step down needs its own `NonNullable`.
 */
type Cave = NonNullable<NonNullable<NonNullable<SavePart["buildCave"]>["caves"]>[number]>;

interface Options {
	cave?: Cave;
	monster?: SavePart["monster"];
	/** Level of the player. */
	level?: number;
	/** Level of the worker's first skill. */
	skill?: number;
	/** Ids of the skills that the player has bought for the cave. */
	bought?: number[];
}

/**
 * Starts a town with a cave. By default, the first cage holds three monsters. The second cage gets four monsters in ten
 * seconds.
 */
async function open({ cave = {}, monster, level = 1, skill = 1, bought = [] }: Options = {}) {
	// The first index of each list is the staff seat, the second the cage. `cave` replaces whole
	// lists and does not merge their entries, so a test that changes the number of cages must pass
	// all four lists, as `empty` does.
	const busy = {
		staffs: [CATCHER],
		monsterCounts: [[3, 4, null]],
		monsterTimeStamps: [[null, NOW + 10 * SECOND, null]],
		monsterIds: [[MONSTER, MONSTER, null]],
		isAutos: [[true, false, false]],
		...cave,
	};
	// The three free monsters are those of the first cage. The four in the second cage are not
	// caught yet, so `freeCount` does not include them.
	const town = await newTown({
		now: NOW,
		save: {
			global: { playerLevel: level, itemDict: { [GOLD]: 10_000, [AD_CARD]: 1 } },
			workersInfo: { workers: { [CATCHER]: { lv: 1, storeId: CAVE, skillLvs: [[skill, 0]] } } },
			buildCave: { caves: { [CAVE]: busy } },
			buildSkill: { [CAVE]: bought },
			monster: monster ?? { monsterDic: { [MONSTER]: { tid: MONSTER, fieldCount: 0, freeCount: 3 } } },
		},
	});
	// The entry of a monster disappears when none is left, which counts as 0 here.
	const free = () => town.save.monster.monsterDic[MONSTER]?.freeCount ?? 0;
	const cage = { caveId: CAVE, staffIndex: 0, monsterId: MONSTER };
	return { town, cave: town.save.buildCave.caves[CAVE], free, cage, items: town.save.global.itemDict };
}

test("monsters that were caught while the game was closed wait for the arena", async () => {
	// The second batch ends exactly at the start time, which counts as ready. Its four monsters
	// join the three free ones, which gives 7, while the counts in the cages stay the same.
	const { cave, free } = await open({ cave: { monsterTimeStamps: [[null, NOW]] } });
	expect([cave.monsterCounts, cave.monsterTimeStamps, free()]).toEqual([[[3, 4, null]], [[null, null, null]], 7]);
});

describe("monsters in cages", () => {
	test.each([
		{
			why: "are lost if their batch is removed",
			index: 0,
			isDel: true,
			left: 0,
			counts: [4, null, null],
		},
		{
			why: "stay if another batch is removed before it is caught",
			index: 1,
			isDel: false,
			left: 3,
			counts: [3, null, null],
		},
	])("$why", async ({ index, isDel, left, counts }) => {
		const { town, cave, free, cage } = await open();
		await town.request(EnumHttpUrl.eCaveDelMonster, { ...cage, index, product_time: 10 * SECOND, isDel });
		// The batches behind the removed one move up, together with their auto flags. Only the
		// first batch has the flag set, so the flag survives just when the second batch is
		// removed.
		expect([free(), cave.monsterCounts, cave.isAutos]).toEqual([left, [counts], [[!isDel, false, false]]]);
	});

	test("are removed when their worker is replaced; the cages stay", async () => {
		const { town, cave, free } = await open();
		const seat = { caveId: CAVE, index: 0, id: 133, monsterId: MONSTER };
		await town.request(EnumHttpUrl.eCaveReplaceStaff, seat);
		// The cages hold 3 + 4 = 7 monsters, but only three are free. The request removes all
		// seven, and the free count must end at 0, not at -4.
		expect([free(), cave.staffs, cave.monsterCounts]).toEqual([0, [133], [[null, null, null]]]);
	});

	test("get one more cage, in every list of the save data", async () => {
		const { town, cave, items } = await open({ cave: { ...empty(3) } });
		await town.request(EnumHttpUrl.eCaveUnlockMonster, { caveId: CAVE, staffIndex: 0 });
		// The fourth cage costs 500 of the 10,000 gold.
		expect(items[GOLD]).toBe(9500);
		expect(cave).toMatchObject({ ...empty(4) });
	});
});

/** The arena's field has room for five monsters. */
describe("a monster that is sent to the arena", () => {
	test.each([
		{ why: "takes the last free place", onField: 4, index: 0, answer: true },
		{ why: "stays in its cage if the field is full", onField: 5, index: 0, answer: false },
		{ why: "is refused if the cage is empty", onField: 0, index: 5, answer: false },
	])("$why", async ({ onField, index, answer }) => {
		const monster = { monsterDic: { [MONSTER]: { tid: MONSTER, fieldCount: onField, freeCount: 3 } } };
		const { town, cave, cage } = await open({ monster });
		const { IsSuccess } = await town.request(EnumHttpUrl.eCaveSellMonster, { ...cage, index });
		// A monster that moves leaves its cage and the free count, and joins the field, so the
		// three numbers change by one together. After a refusal, none of them may change.
		const moved = answer ? 1 : 0;
		expect([IsSuccess, cave.monsterCounts[0][0]]).toEqual([answer, 3 - moved]);
		expect(town.save.monster.monsterDic[MONSTER]).toMatchObject({ fieldCount: onField + moved, freeCount: 3 - moved });
	});
});

describe("a killed monster", () => {
	test("is removed, and gives a reward that grows with the worker's skill and the player's level", async () => {
		const monster = { monsterDic: { [MONSTER]: { tid: MONSTER, fieldCount: 1, freeCount: 0 } } };
		const { town, items } = await open({ monster, level: 2, skill: 5, cave: { ...empty(3) } });
		const { TMonster, TPlayerLevelConfig } = await import("@/Datas/TableConfig");
		// Fixed table values keep the expected numbers below independent of the game's balance.
		Object.assign(TMonster.row(MONSTER), {
			reward: [
				[GOLD, 15],
				[FAME, 18],
			],
		});
		Object.assign(TPlayerLevelConfig.row(2), { quality_coe_1: 3.32 });
		const { Server_Monster } = await import("./Server_Monster");

		const rewards = [Server_Monster.KillMonster(MONSTER), Server_Monster.KillMonster(MONSTER)];
		// The reward is 15 × 3.32 × 5 = 249 gold, and 18 × 3.32 × 5 = 298.8 fame, rounded down to
		// 298. The second kill finds no monster on the field and gives nothing.
		expect(rewards.map((list) => list.map(({ count }) => count))).toEqual([[249, 298], []]);
		expect([items[GOLD], town.save.monster.monsterDic]).toEqual([10_249, {}]);
	});

	const [BETTER_MONSTERS, MORE_GOLD, MORE_FAME] = [6, 7, 8];
	// One level is worth 15 gold and 18 fame, so level 3 gives 45 and 54. With 10 % more, these
	// become 49.5 and 59.4, which are rounded down.
	test.each([
		{ why: "no bonus", bought: [], level: 3, gold: 45, fame: 54 },
		{ why: "one more level", bought: [BETTER_MONSTERS], level: 4, gold: 60, fame: 72 },
		{ why: "10 % more gold and fame", bought: [MORE_GOLD, MORE_FAME], level: 3, gold: 49, fame: 59 },
	])(
		"gives the reward that the arena's list shows, with $why from the cave's skills",
		async ({ bought, level, gold, fame }) => {
			const { town } = await open({ skill: 3, bought });
			const { Node_List } = await town.open("WinEnemyList");
			const { EnemyListItem } = await import("@/Logics/Windows/Item/EnemyListItem");
			const [row] = Node_List.getComponentsInChildren(EnemyListItem);
			const shown = [row.lb_lv, row.lb_coin_num, row.lb_exp_num].map(({ text }) => text);
			expect(shown).toEqual([`Lv.${level}`, `X${gold}`, `X${fame}`]);

			const { Server_Monster } = await import("./Server_Monster");
			// Only a monster on the field gives a reward, so one of the three free monsters is
			// sent there first.
			Server_Monster.PutInMonster(MONSTER);
			expect(Server_Monster.KillMonster(MONSTER).map(({ count }) => count)).toEqual([gold, fame]);
		},
	);
});

describe("one more place in the arena", () => {
	test.each([
		{ why: "costs gold, which gives fame", limit: 5, isAd: false, spent: [200, 0], fame: 200 },
		{ why: "costs an ad card after an ad", limit: 8, isAd: true, spent: [0, 1], fame: 0 },
		{ why: "costs an ad card if the table sets this price", limit: 16, isAd: false, spent: [0, 1], fame: 0 },
		{ why: "is refused at the largest size", limit: 28, isAd: false, spent: [0, 0], fame: 0 },
	])("$why", async ({ limit, isAd, spent, fame }) => {
		const { town, items } = await open({ monster: { monsterLimitCount: limit }, cave: { ...empty(3) } });
		const { IsSuccess } = await town.request(EnumHttpUrl.eExtendMonsterCount, isAd);
		expect(IsSuccess).toBe(limit < 28);
		// At the largest size of 28, the limit stays the same and nothing is paid.
		expect(town.save.monster.monsterLimitCount).toBe(Math.min(limit + 1, 28));
		// The town starts with 10,000 gold and one ad card, so the differences are the price. Fame
		// has no entry until the player gets some.
		expect([10_000 - items[GOLD], 1 - items[AD_CARD], items[FAME] ?? 0]).toEqual([...spent, fame]);
	});
});

function empty(cages: number) {
	// The three lists are one and the same array, so changing one of them in place would change
	// the others too.
	const free = [Array(cages).fill(null)];
	return { monsterCounts: free, monsterTimeStamps: free, monsterIds: free, isAutos: [Array(cages).fill(false)] };
}
