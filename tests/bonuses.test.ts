/*
 * Compares the figures of a town before and after a bonus, to prove that the bonus changes what
 * its text promises and leaves the other figures alone. The first group activates one building
 * skill in each test and reads the figures again in a second town that starts from the same
 * storage. The last test collects all achievements one after the other in a single town, so their
 * bonuses add up.
 */
import { describe, expect, test } from "vitest";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { CATCHER, CAVE, GOLD, TAVERN } from "./ids";
import { newTown } from "./newTown";
import type { Town } from "./Town";

/** Id of the worker who makes wine in the tavern. */
const WINE_MAKER = 1;

/** Returns what a worker produces, and the reward for a monster that the worker has caught. */
async function figuresOf(town: Town, building: number) {
	const { killReward } = await import("@/Logics/Managers/NetManager/ServerLogic/killReward");
	const isStore = building === TAVERN;
	const { Product } = town.workers.ownWorkers[isStore ? WINE_MAKER : CATCHER];
	if (!Product) throw new Error("The worker produces nothing.");

	const { Price: price, BuyTime: buyTime, Count: units, Cd: seconds } = Product;
	// The rewards are read by position: gold first, then fame. For the tavern both stay undefined,
	// because its worker catches no monsters.
	const [gold, fame] = isStore ? [] : killReward(Product.id).map(({ count }) => count);
	return { price, buyTime, units, seconds, gold, fame, autoSlots: town.skills.GetAutoCount(building) };
}

describe("a skill of a building changes only what its text promises, also after a restart:", () => {
	test.each([
		{ promise: "goods are made 20 % faster", building: TAVERN, skill: 2, change: { seconds: 8 } },
		{ promise: "one more unit in each batch", building: TAVERN, skill: 3, change: { units: 6 } },
		{ promise: "a price that is 10 % higher", building: TAVERN, skill: 4, change: { price: 22 } },
		{ promise: "customers buy faster", building: TAVERN, skill: 5, change: { buyTime: 2 } },
		{ promise: "two automatic slots", building: TAVERN, skill: 52, change: { autoSlots: 2 } },
		{ promise: "monsters are caught 20 % faster", building: CAVE, skill: 2, change: { seconds: 25 } },
		{ promise: "monsters of a higher level", building: CAVE, skill: 6, change: { gold: 30, fame: 36 } },
		{ promise: "10 % more gold for monsters", building: CAVE, skill: 7, change: { gold: 16 } },
		{ promise: "10 % more fame for monsters", building: CAVE, skill: 8, change: { fame: 19 } },
	])("$promise", async ({ building, skill, change }) => {
		const workerIn = (storeId: number) => ({ lv: 1, storeId, skillLvs: [[1, 0]] as [number, number][] });
		const town = await newTown({
			save: {
				global: { itemDict: { [GOLD]: 1_000_000 } },
				build: { builds: { [TAVERN]: { unlocks: true }, [CAVE]: { unlocks: true } } },
				buildStore: { stores: { [TAVERN]: { level: 20, staffs: [WINE_MAKER] } } },
				buildCave: { caves: { [CAVE]: { level: 20, staffs: [CATCHER] } } },
				workersInfo: { workers: { [WINE_MAKER]: workerIn(TAVERN), [CATCHER]: workerIn(CAVE) } },
			},
		});
		// Must be read before the skill is activated. Figures that `change` does not name keep
		// their old value here, so a side effect of the skill fails the test.
		const expected = { ...(await figuresOf(town, building)), ...change };
		// `ActiveSkill` takes the position in the building's list, not the skill id. An unknown id
		// would give -1.
		const index = town.buildSkills.GetSkillInfo(building).findIndex(({ skillId }) => skillId === skill);
		await town.buildSkills.ActiveSkill(building, index);
		expect(await figuresOf(town, building)).toEqual(expected);

		// Starts from the stored data at the same game time, which shows that the skill was saved
		// and is applied again on loading.
		const again = await newTown({ storage: town.storage, now: town.clock.now() });
		expect(await figuresOf(again, building)).toEqual(expected);
	});
});

test("each achievement raises what its text names, by the percentage in the text, and nothing else", async () => {
	const town = await newTown();
	const { TBuilding, TItem } = await import("@/Datas/TableConfig");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Achievement } = await import("@/Logics/MVCS/Model/M_Achievement");
	const { skills } = town;
	// One figure for each pair of building and item. Three kinds of achievement can raise it: one
	// for the item, one for the building and one for the whole town.
	const prices = TBuilding.rows().flatMap(({ id, name, output_item }) =>
		output_item.map((item) => ({
			names: [`${TItem.row(item).name}售价`, `${name}商品售价`, "全镇商品售价"],
			read: () => skills.GetItemPrice(item, id),
		})),
	);
	const figures = [
		...prices,
		{ names: ["英雄移动速度"], read: () => skills.HeroSpeed },
		{ names: ["驿站马车速度"], read: () => skills.GetPostSpeed() },
		{ names: ["神秘商人出价"], read: () => skills.GetBusinessGold() },
	];
	// Turns factors into whole percentages, so that rounding errors do not matter: 100 * 1.1 is
	// 110.00000000000001 and becomes 110.
	const readAll = () => figures.map(({ read }) => Math.round(100 * read()));

	const tasks = [...town.tasks.GetTasks(EnumTaskSystemType.eAchievement).values()];
	const achievements = [1, 2, 3, 4].flatMap((level) => Get(M_Achievement).GetItemInfoByLevel(level));
	// If an achievement had a level outside 1 to 4, the loop below would miss it. The equal counts
	// guard against that.
	expect(achievements).toHaveLength(tasks.length);
	for (const { configId, skillDesc } of achievements) {
		// Read again in each round, because the rewards of earlier rounds stay in effect.
		const before = readAll();
		tasks.find((task) => task.configId === configId)?.Fill();
		await town.step();
		await Get(M_Achievement).GetReward(configId);
		// A text of the form "name+5%" gives the name and "5"; the empty rest after the percent
		// sign is ignored.
		const [name, percent] = skillDesc.split(/[+%]/);
		const expected = figures.map(({ names }, i) => before[i] + (names.includes(name) ? Number(percent) : 0));
		expect(readAll(), skillDesc).toEqual(expected);
		// Without this check, a name that matches no figure would go unnoticed, because nothing
		// would be expected to change.
		expect(expected, skillDesc).not.toEqual(before);
	}
});
