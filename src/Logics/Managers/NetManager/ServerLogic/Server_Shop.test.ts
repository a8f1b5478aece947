/*
 * Sends shop requests to one town that all tests share, and checks the answers together with the
 * saved state. Before each test, the shop data and the two item counts are reset, so a test sets
 * only the chest times and items it needs. Times are compared exactly with `now`, so the town's
 * clock must stand still during the tests.
 */
import { AD_CARD, DIAMOND } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { HOUR, MINUTE } from "@tests/times";
import { beforeAll, beforeEach, expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import { StorageData_Shop } from "../NetDataStructure";

const { eFree, eDiamond, eAd } = EnumShopChestType;
const TEN_MINUTES = 10 * MINUTE;
const WATCHED = -1;

let town: Town;
let items: Record<number, number>;
let now: number;

beforeAll(async () => {
	town = await newTown();
	items = town.save.global.itemDict;
	const { NetData } = await import("../NetData");
	now = NetData.TimeStamp;
});

beforeEach(() => {
	// This keeps the `shopInfo` object but replaces the chests inside it. A test must therefore
	// read `freeChest` or `adChest` after this reset, not keep them from an earlier test.
	Object.assign(town.save.shopInfo, new StorageData_Shop());
	Object.assign(items, { [DIAMOND]: 0, [AD_CARD]: 0 });
});

const open = (type: EnumShopChestType, id: number, index = 0) =>
	town.request(EnumHttpUrl.eGetShopChest, { type, id, index });

// The ad counts are not part of the reset. The expected 1 holds because no other test here sends
// `eWatchAd`.
test("a watched ad gives a card, and counts for the week and the month card", async () => {
	await town.request(EnumHttpUrl.eWatchAd);
	const { week_ad_count, month_ad_count } = town.save.rechargCard;
	expect([items[AD_CARD], week_ad_count, month_ad_count]).toEqual([1, 1, 1]);
});

test("the first purchase of diamonds brings extra diamonds", async () => {
	// These are balances, not payments: the first purchase brings 120 diamonds, the second 186 -
	// 120 = 66.
	for (const diamonds of [120, 186]) {
		await town.request(EnumHttpUrl.eRecharge, 1);
		expect(items[DIAMOND]).toBe(diamonds);
	}
	expect(await town.request(EnumHttpUrl.eRecharge, 99)).toMatchObject({ IsSuccess: false });
});

test("the free chest opens when its waiting time is over, and the next chest an hour later", async () => {
	const { freeChest } = town.save.shopInfo;
	// One millisecond too early is refused; the exact end of the waiting time is enough.
	freeChest.openTime = now + 1;
	expect(await open(eFree, 1)).toMatchObject({ IsSuccess: false });

	freeChest.openTime = now;
	expect(await open(eFree, 1)).toMatchObject({ IsSuccess: true, openTime: now + HOUR });
	expect(freeChest.openTime).toBe(now + HOUR);
});

test("a bought diamond chest is replaced by a chest that was not on offer", async () => {
	expect(await open(eDiamond, 1)).toMatchObject({ IsSuccess: false });
	items[DIAMOND] = 10_000;
	// Chest 3 is refused although there are enough diamonds, because only 1 and 2 are on offer.
	expect(await open(eDiamond, 3)).toMatchObject({ IsSuccess: false });

	const { id, IsSuccess } = await open(eDiamond, 1);
	expect(IsSuccess).toBe(true);
	// The draw is random, but 1 and 2 are still on offer while it runs, so only 3 or 4 can follow.
	expect([3, 4]).toContain(id);
	expect(town.save.shopInfo.diamondChest).toEqual([2, id]);
	expect(items[DIAMOND]).toBeLessThan(10_000);
});

test("an ad chest opens after its ad; the next ad is refused during the waiting time", async () => {
	const [, chest] = town.save.shopInfo.adChest;
	items[AD_CARD] = 2;
	// Two ad cards do not help here: without `eShopAd` first, the chest stays closed.
	expect(await open(eAd, 2, 1)).toMatchObject({ IsSuccess: false });

	chest.openTime = now + 1;
	expect(await town.request(EnumHttpUrl.eShopAd, 1)).toMatchObject({ IsSuccess: false });
	chest.openTime = now;
	expect(await town.request(EnumHttpUrl.eShopAd, 1)).toMatchObject({ IsSuccess: true });
	// One card is left of two, so the refused request took none.
	expect([chest.openTime, items[AD_CARD]]).toEqual([WATCHED, 1]);

	expect(await open(eAd, 2, 1)).toMatchObject({ IsSuccess: true, openTime: now + TEN_MINUTES });
	// There is no seat 9, and in the next line no chest type 9. Both must give a refusal, not an
	// exception.
	expect(await open(eAd, 2, 9)).toMatchObject({ IsSuccess: false });
	expect(await open(9 as never, 1)).toMatchObject({ IsSuccess: false });
});
