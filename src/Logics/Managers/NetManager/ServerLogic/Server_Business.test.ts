/*
 * Tests the travelling trader by loading a save at a chosen time, sending requests by URL and
 * comparing the save afterwards. The sale tests expect goods, payment and ad card to change
 * together, or nothing at all. The other tests cover who is in town when the game starts, and the
 * limits of the random wishes.
 */
import { AD_CARD, DROP, GOLD, SCALE } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { SECOND } from "@tests/times";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

const NOW = Date.UTC(2027, 4, 1, 12);

/** Starts a town with a trader. By default, the trader wants five scales at twice the normal price. */
async function openTrader({ scales = 7, needSpoils = [{ itemId: SCALE, needCount: 5, rate: 2 }] } = {}) {
	const gridList = [
		{ spoilsTid: SCALE, spoilsCount: 5 },
		{ spoilsTid: SCALE, spoilsCount: scales - 5 },
	];
	// The trader came 60 seconds ago, which is within the stay time. After a longer stay, the
	// start of the game would send the trader away and clear these wishes.
	const town = await newTown({
		now: NOW,
		save: {
			global: { playerLevel: 10, itemDict: { [GOLD]: 0, [AD_CARD]: 1 } },
			market: { gridList },
			business: { comeInTime: NOW - 60 * SECOND, needSpoils },
		},
	});
	const { TItem } = await import("@/Datas/TableConfig");
	return { town, price: TItem.row(SCALE).price };
}

// Five scales at rate 2 bring 5 × 2 = 10 times the price. With an ad, the expected payment is 20
// times as much.
test.each([
	{ how: "without an ad", withAd: 0 as const, factor: 10, cards: 1 },
	{ how: "with an ad", withAd: 1 as const, factor: 200, cards: 0 },
])("a sale $how: the trader pays once, and then leaves", async ({ withAd, factor, cards }) => {
	const { town, price } = await openTrader();
	const sale = await town.request(EnumHttpUrl.eBusinessSell, withAd);
	const gold = factor * price;
	expect(sale).toMatchObject({ IsSuccess: true, RewardList: [{ id: GOLD, count: gold }] });
	// The first sale cleared the wishes and set the leave time, so a repeat is refused. The checks
	// below run after it, so they also show that the repeat paid nothing.
	expect((await town.request(EnumHttpUrl.eBusinessSell, withAd)).IsSuccess).toBe(false);
	expect(town.save.global.itemDict).toMatchObject({ [GOLD]: gold, [AD_CARD]: cards });
	expect(town.save.market.gridList[0]).toEqual({ spoilsTid: SCALE, spoilsCount: 2 });
	expect(town.save.business).toEqual({ comeInTime: 0, leaveTime: NOW, needSpoils: [] });
});

test("the trader buys all wanted spoils, or none", async () => {
	const needSpoils = [
		{ itemId: SCALE, needCount: 5, rate: 2 },
		{ itemId: DROP, needCount: 1, rate: 1 },
	];
	// The market has enough scales but no drop, so one missing kind must block the whole sale.
	const { town } = await openTrader({ needSpoils });
	const before = JSON.stringify(town.save);
	expect((await town.request(EnumHttpUrl.eBusinessSell, 0)).IsSuccess).toBe(false);
	expect(JSON.stringify(town.save)).toBe(before);
});

// A future time is first cut to the present. The trader's stay or absence then starts again at
// `NOW`, so neither limit has passed.
test.each([
	{ was: "never in the town", times: {}, comes: true },
	{ was: "in the town for a little too long", times: { comeInTime: NOW - 1801 * SECOND }, comes: false },
	{ was: "away for a little too long", times: { leaveTime: NOW - 61 * SECOND }, comes: true },
	{ was: "in the town since a time in the future", times: { comeInTime: NOW + 1e9 }, comes: true },
	{ was: "away since a time in the future", times: { leaveTime: NOW + 1e9 }, comes: false },
])("the trader was $was: at the start, the trader is in the town: $comes", async ({ times, comes }) => {
	const { business } = (await newTown({ now: NOW, save: { business: times } })).save;
	expect([business.comeInTime, business.leaveTime]).toEqual(comes ? [NOW, 0] : [0, NOW]);
});

test("the trader wants spoils for the player's level", async () => {
	const town = await newTown();
	const { business } = town.save;
	const [wish] = business.needSpoils;
	expect(business.needSpoils).toHaveLength(1);
	expect(wish.itemId).toBe(SCALE);

	const { TBusiness } = await import("@/Datas/TableConfig");
	const row = TBusiness.row(60);
	town.save.global.playerLevel = 60;
	const seen = { kinds: new Set<number>(), counts: new Set<number>(), rates: new Set<number>() };
	// The bounds are compared for equality below, so the draws must reach both ends of each range,
	// not just stay inside it.
	for (let draw = 0; draw < 300; draw++) {
		await town.request(EnumHttpUrl.eBusinessUpdate);
		const items = business.needSpoils.map(({ itemId }) => itemId);
		expect(new Set(items).size).toBe(items.length);
		expect(row.random_item_id).toEqual(expect.arrayContaining(items));
		seen.kinds.add(items.length);
		// `Set.add` returns the set, which is truthy, so the part after `&&` also runs for each
		// wish.
		for (const { needCount, rate } of business.needSpoils) seen.counts.add(needCount) && seen.rates.add(rate);
	}
	const bounds = (numbers: Set<number>) => [Math.min(...numbers), Math.max(...numbers)];
	expect(bounds(seen.kinds)).toEqual(row.min_max_type);
	expect(bounds(seen.counts)).toEqual(row.min_max_num);
	expect(bounds(seen.rates)).toEqual(row.min_max_sale_rate);
});
