/*
 * Checks the values that goods and monsters compute from table rows, skill bonuses and a price
 * factor. Bonuses go into the town's skill sums first, and the products read them again at each
 * access. The last test instead changes the levels of a skill and of its building, and watches the
 * price.
 */
import { CATCHER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { describe, expect, test, vi } from "vitest";
import { EnumWorkerSkillType } from "@/Datas/TableConfig";
import type { BaseWorkerItem } from "./BaseWorkerItem";

const { eItemPrice, eCreateSpeed, eBuySpeed, eItemCount, eGoldUp } = EnumWorkerSkillType;
/** Id of a worker who makes 5 units of wine in 10 seconds. A customer buys one unit in 3 seconds, for 20 gold. */
const WINE_MAKER = 1;

/** Returns the product of a worker. The bonuses are in percent; for `eItemCount` they are units. */
async function productOf(id: number, bonuses: Partial<Record<EnumWorkerSkillType, number>> = {}) {
	// Each call asks for a new town, so that bonuses added for one case do not count in the next.
	const { workers, skills } = await newTown();
	for (const [type, value] of Object.entries(bonuses)) skills.workSkill.global.Add(Number(type), value);
	// A worker who is not hired also has a product, because the skills are created from the table
	// row.
	const worker = workers.ownWorkers[id] ?? workers.unLockWorkerInfo[id];
	return worker.Product as BaseWorkerItem;
}

/** All values are rounded down, and every time is at least one second. */
test.each([
	{
		why: "without bonuses have the values from the table",
		bonuses: {},
		factor: 1,
		made: { Price: 20, Cd: 10, BuyTime: 3, Count: 5 },
	},
	{
		why: "with a price bonus and a price factor have a price that is rounded down",
		bonuses: { [eItemPrice]: 25 },
		factor: 1.5,
		made: { Price: 37 },
	},
	{
		why: "with bonuses for speed and count need less time and have more units",
		bonuses: { [eCreateSpeed]: 20, [eBuySpeed]: 5, [eItemCount]: 2 },
		factor: 1,
		made: { Cd: 8, BuyTime: 2, Count: 7 },
	},
	{
		why: "with huge speed bonuses still need one second",
		bonuses: { [eCreateSpeed]: 2000, [eBuySpeed]: 300 },
		factor: 1,
		made: { Cd: 1, BuyTime: 1 },
	},
])("goods $why", async ({ bonuses, factor, made }) => {
	const wine = await productOf(WINE_MAKER, bonuses);
	// The setter rounds before the bonus applies: 20 * 1.5 gives 30, then 30 * 1.25 = 37.5 gives
	// 37.
	wine.Price = factor;
	expect(wine).toMatchObject(made);
});

describe("monsters", () => {
	test("the catching time is not rounded, and the price is 0", async () => {
		const monster = await productOf(CATCHER, { [eCreateSpeed]: 60, [eGoldUp]: 50 });
		const { catch_time, reward } = monster.config as unknown as { catch_time: number; reward: [number, number][] };
		monster.Price = 2;
		// The factor 2 and the bonus of 50 % together give three times the reward.
		expect(monster).toMatchObject({ Cd: catch_time / 1.6, Gold: reward[0][1] * 3, Price: 0, Count: 2 });
	});

	test("the guide waits for a monster: a batch takes one second", async () => {
		const monster = await productOf(CATCHER);
		const { Managers } = await import("@/Logics/Managers/Managers");
		// The product already exists here, but `Cd` asks the guide at each access.
		vi.spyOn(Managers.GuideMgr, "CurMainGuideId", "get").mockReturnValue(510000);
		expect(monster.Cd).toBe(1);
	});
});

test("skills of the building raise the product's level, but not above the last level", async () => {
	const { workers, skills } = await newTown();
	const [skill] = workers.ownWorkers[WINE_MAKER].skills;
	const made = (level: number, bonus: number) => {
		// Without this, the bonus of 2 from the second call would still count in the third.
		skills.buildSkills.global.Clear();
		skills.buildSkills.global.Add(EnumWorkerSkillType.eItem, bonus);
		skill.UpdateSkill([level, 0]);
		return skill.item?.Price;
	};
	// Each level adds 15 % to the price.
	expect([made(1, 0), made(1, 2), made(3, 0)]).toEqual([20, 26, 26]);
	// 98 + 5 would be 103, so equal prices show the limit at 100.
	expect(made(98, 5)).toBe(made(100, 0));
	expect(skill.getDes(2)).toBe("拿手好货：米酒\n售价加成：15%");
});
