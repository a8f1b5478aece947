/*
 * Checks how the market stores, pays for, removes and discards spoils, how cells are bought, and
 * when the high prices change. The tests before the last one start from `openMarket`, which builds
 * a town from a given list of cells and returns readers for the gold, the cells and the totals.
 * Some call the static methods directly, others send requests through the town. Cells and totals
 * are separate data that must agree, so several tests compare both. The last test moves the town
 * through time instead.
 */
import { AD_CARD, CAVE, CLAW, DROP, GOLD, SCALE } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { DAY } from "@tests/times";
import { describe, expect, test } from "vitest";
import { EnumBroadcastUrl, EnumHttpUrl } from "@/Datas/TableConfig";

type Grids = [spoils: number, count: number][];

/** Starts a town whose player has no gold. The market pays a high price for the spoils in `dear`. */
async function openMarket(grids: Grids, { dear = [] as number[], cards = 0 } = {}) {
	const gridList = grids.map(([spoilsTid, spoilsCount]) => ({ spoilsTid, spoilsCount }));
	// The end must lie ahead of the town's clock. Otherwise the sync at the start would choose new
	// spoils and replace `dear`.
	const highPrice = { highPriceSpoilsTidList: dear, highPriceFinishTimeStamp: Date.UTC(2027, 0, 1, 13) };
	const global = { playerLevel: 9, itemDict: { [GOLD]: 0, [AD_CARD]: cards } };
	const town = await newTown({ save: { global, market: { gridList, highPrice } } });
	const { Server_Market } = await import("./Server_Market");
	const { NetData } = await import("../NetData");
	const { TItem } = await import("@/Datas/TableConfig");
	return {
		town,
		Server_Market,
		priceOf: (id: number) => TItem.row(id).price,
		gold: () => town.save.global.itemDict[GOLD],
		cells: () => town.save.market.gridList.map(({ spoilsTid, spoilsCount }) => [spoilsTid, spoilsCount]),
		total: (id: number) => NetData.RunData.spoilsDic[id] ?? 0,
	};
}

const EMPTY: Grids[number] = [0, 0];

describe("spoils that heroes sell", () => {
	// `paid` counts prices, not units: two units at a high price count as 4. The cases also show
	// that a cell holds five units, because seven scales become 5 and 2.
	test.each<{ why: string; grids: Grids; sold: Grids[number]; after: Grids; paid: number; dear?: number[] }>([
		{
			why: "fill one cell after the other",
			grids: [EMPTY, EMPTY, EMPTY],
			sold: [SCALE, 7],
			after: [[SCALE, 5], [SCALE, 2], EMPTY],
			paid: 7,
		},
		{
			why: "bring twice the gold at a high price",
			grids: [[SCALE, 4], EMPTY],
			sold: [SCALE, 2],
			after: [
				[SCALE, 5],
				[SCALE, 1],
			],
			paid: 4,
			dear: [SCALE],
		},
		{
			why: "bring no gold if there is no room",
			grids: [[DROP, 1]],
			sold: [SCALE, 1],
			after: [[DROP, 1]],
			paid: 0,
		},
		{
			why: "bring gold only for units with room",
			grids: [[SCALE, 3]],
			sold: [SCALE, 4],
			after: [[SCALE, 5]],
			paid: 2,
		},
	])("$why", async ({ grids, sold: [id, count], after, paid, dear }) => {
		const { town, Server_Market, cells, gold, total, priceOf } = await openMarket(grids, { dear });
		const broadcasts = town.recordEvents(EnumBroadcastUrl.eRefreshMarketSpoilsGrid);
		const [payment] = Server_Market.AddSpoils(id, count);
		expect(cells()).toEqual(after);
		// The player starts with no gold, so the returned payment and the stored gold must be the
		// same amount.
		expect([payment.count, gold()]).toEqual([paid * priceOf(id), paid * priceOf(id)]);
		expect(total(id)).toBe(after.filter(([one]) => one === id).reduce((sum, [, held]) => sum + held, 0));
		// One broadcast is expected even where nothing fits into the market.
		expect(broadcasts).toHaveLength(1);
	});
});

describe("spoils that are taken", () => {
	// Holds 5 + 3 = 8 scales in two cells, with drops between them.
	const grids: Grids = [[SCALE, 5], [DROP, 2], [SCALE, 3], EMPTY];
	// Taking 6 empties the rear cell with 3 scales first and then takes 3 from the front cell,
	// which leaves 2.
	test.each([
		{ count: 6, after: [[SCALE, 2], [DROP, 2], EMPTY, EMPTY], why: "come from the last cells first" },
		{ count: 8, after: [[DROP, 2], EMPTY, EMPTY, EMPTY], why: "leave no gap" },
		{ count: 9, after: grids, why: "stay if there are too few" },
	])("$why", async ({ count, after }) => {
		const { town, Server_Market, cells, total } = await openMarket(grids);
		Server_Market.ReduceSpoils(SCALE, count);
		expect(cells()).toEqual(after);
		expect(total(SCALE)).toBe(count > 8 ? 8 : 8 - count);
		const complaint = expect.stringContaining(`战利品<${SCALE}>数量不足`);
		if (count > 8) expect(town.console.texts("error")).toContainEqual(complaint);
	});
});

test("throwing away the spoils of one cell moves the following spoils up", async () => {
	const { town, cells, total } = await openMarket([
		[SCALE, 5],
		[DROP, 2],
		[CLAW, 1],
	]);
	const discard = (gridIndex: number) => town.request(EnumHttpUrl.eDelectMarketGridSpoils, { gridIndex });
	await discard(0);
	expect(cells()).toEqual([[DROP, 2], [CLAW, 1], EMPTY]);
	// The market has three cells, so index 7 hits none and the request must change nothing.
	expect((await discard(7)).IsSuccess).toBe(false);
	expect([SCALE, DROP, CLAW].map(total)).toEqual([0, 2, 1]);
});

test("cells are bought one by one, for gold or an ad card, until there are no more", async () => {
	const { town, cells } = await openMarket([EMPTY, EMPTY, EMPTY], { cards: 1 });
	const unlock = async () => (await town.request(EnumHttpUrl.eUnlockMarketGrid)).IsSuccess;
	const { itemDict } = town.save.global;
	// The player has an ad card but no gold, so this also shows that the card does not pay for the
	// fourth cell.
	expect(await unlock()).toBe(false);
	itemDict[GOLD] = 8500;
	for (let grid = 4; grid <= 7; grid++) expect(await unlock()).toBe(true);
	expect(await unlock()).toBe(true);
	// The 8500 gold and the one card pay for exactly five more cells, with nothing left over.
	expect([cells().length, itemDict[GOLD], itemDict[AD_CARD]]).toEqual([8, 0, 0]);

	// Fills the list up to 50 cells, so that the refusal below comes from the end of the table and
	// not from a lack of gold.
	while (town.save.market.gridList.length < 50) town.save.market.gridList.push({ spoilsTid: 0, spoilsCount: 0 });
	itemDict[GOLD] = 1e9;
	expect(await unlock()).toBe(false);
});

test("the market opens at its player level, and chooses new spoils with a high price every two hours", async () => {
	const save = { global: { playerLevel: 8 }, build: { builds: { [CAVE]: { unlocks: true } } } };
	const town = await newTown({ save });
	const { market } = town.save;
	expect(market).toEqual({ gridList: [], highPrice: { highPriceSpoilsTidList: [], highPriceFinishTimeStamp: 0 } });

	await town.player.LevelUp();
	expect(market.gridList).toHaveLength(3);
	expect(market.highPrice.highPriceSpoilsTidList).toEqual([SCALE]);
	const end = market.highPrice.highPriceFinishTimeStamp;
	expect(end - town.clock.now()).toBe(7200_000);

	// A higher cave level makes more kinds of spoils eligible, so the next choice can have three
	// instead of one.
	town.save.buildCave.caves[CAVE].level = 10;
	const broadcasts = town.recordEvents(EnumBroadcastUrl.eChangeMarketHightPrice);
	// Stops one second before the end of the period of 7200 seconds, when the old choice must
	// still hold.
	await town.run(7199, 1);
	expect(broadcasts).toHaveLength(0);
	await town.run(2, 1);
	expect(broadcasts).toHaveLength(1);
	expect(market.highPrice.highPriceSpoilsTidList).toHaveLength(3);

	// Loads the same save with a clock 30 days earlier. The stored end would then be 30 days and
	// two hours away, and must be cut to two hours.
	const later = await newTown({ storage: town.storage, now: town.clock.now() - 30 * DAY });
	expect(later.save.market.highPrice.highPriceFinishTimeStamp - later.clock.now()).toBe(7200_000);
});
