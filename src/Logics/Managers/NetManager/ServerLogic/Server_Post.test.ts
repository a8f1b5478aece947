/*
 * Follows post carriages through loading, the trip, the reward and the purchase. `openPost` starts
 * a town with a fixed time, a stocked market and a known load, and returns short helpers that send
 * the requests. Most of the checks depend on the order of the requests, because a successful one
 * changes what the next one may do.
 */
import { DIAMOND, DROP, GOLD, SCALE } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { HOUR } from "@tests/times";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

const NOW = Date.UTC(2027, 4, 1, 12);

/**
 * Starts a town with five scales and five drops in the market. The first carriage needs three scales and two drops,
 * unless it is on a trip.
 */
async function openPost(save: SavePart = {}) {
	const town = await newTown({
		now: NOW,
		save: {
			global: { playerLevel: 12, itemDict: { [DIAMOND]: 0, [GOLD]: 0 } },
			market: {
				gridList: [
					{ spoilsTid: SCALE, spoilsCount: 5 },
					{ spoilsTid: DROP, spoilsCount: 5 },
				],
			},
			...save,
		},
	});
	const { StorageData_PostSpoils } = await import("../NetDataStructure");
	const [carriage, second] = Object.values(town.save.postInfo.postCarriageList);
	// The server draws loads at random, so a fixed load is set here to make the results
	// predictable. A carriage on a trip keeps its data.
	if (!carriage.finishTime) {
		carriage.needSpoils = [new StorageData_PostSpoils(SCALE, 3), new StorageData_PostSpoils(DROP, 2)];
	}
	const load = async (index: number, carriageId = 1) =>
		(await town.request(EnumHttpUrl.ePostAddItem, { carriageId, index })).IsSuccess;
	const go = async (carriageId = 1, percent = 0) =>
		(await town.request(EnumHttpUrl.ePostGoToCity, { carriageId, percent })).IsSuccess;
	return { town, carriage, second, load, go };
}

test("a new player has one carriage, which needs three kinds of spoils for the post station's first level", async () => {
	const town = await newTown();
	const carriages = Object.values(town.save.postInfo.postCarriageList);
	// `isLock` is true for a carriage that the player can use, so a new player has just the first
	// one.
	expect(carriages.map(({ carriageTid, isLock }) => [carriageTid, isLock])).toEqual([
		[1, true],
		[2, false],
		[3, false],
	]);
	const [{ needSpoils }, second] = carriages;
	expect(new Set(needSpoils.map(({ itemId }) => itemId)).size).toBe(3);
	// The draw is random, so only the possible kinds and the range of 3 to 10 units can be
	// checked.
	const isMeant = ({ itemId, needCount }: (typeof needSpoils)[0]) =>
		[1001, 1002, 1003, 1005, 1009].includes(itemId) && needCount >= 3 && needCount <= 10;
	expect(needSpoils.filter((spoils) => !isMeant(spoils))).toEqual([]);
	expect(second.needSpoils).toEqual([]);
});

test("a carriage leaves only with its whole load, and its reward is paid once, after the return", async () => {
	const { town, carriage, load, go } = await openPost();
	expect(await load(0)).toBe(true);
	// Three refusals: the scales are already loaded, there is no entry 5, and the drops are still
	// missing.
	expect([await load(0), await load(5), await go()]).toEqual([false, false, false]);
	expect(await load(1)).toBe(true);
	// The market had 5 of each kind, and the load took 3 scales and 2 drops.
	expect(town.save.market.gridList.map(({ spoilsCount }) => spoilsCount)).toEqual([2, 3]);

	expect([await go(1, 0.25), await go()]).toEqual([true, false]);
	const { TPostCity, TPostHorse } = await import("@/Datas/TableConfig");
	const { cost_time, reward } = TPostCity.row(carriage.cityId);
	// A percent of 0.25 leaves three quarters of the trip: each second of `cost_time` counts as
	// 750 milliseconds.
	expect(carriage.finishTime - NOW).toBe(cost_time * 750);
	// During the trip, `needSpoils` shows the reward instead of the load.
	expect(carriage.needSpoils.map(({ itemId, needCount }) => [itemId, needCount])).toEqual(reward);

	const take = () => town.request(EnumHttpUrl.ePostRecivedReward, 1);
	// Stops one second before the return, when the reward must still be refused.
	await town.run(cost_time * 0.75 - 1, 1);
	expect((await take()).IsSuccess).toBe(false);
	await town.run(1, 1);
	const { RewardList = [] } = await take();
	expect(RewardList.map(({ id, count }) => [id, count])).toEqual(reward);
	expect((await take()).IsSuccess).toBe(false);
	expect(town.save.global.itemDict[GOLD]).toBe(reward[0][1]);
	// The carriage is home again, with a new load for player level 12.
	expect([carriage.cityId, carriage.finishTime, carriage.needSpoils.length]).toEqual([
		0,
		0,
		TPostHorse.row(12).type_num,
	]);
});

test("a carriage can be bought only once, and cannot travel before that", async () => {
	const { town, second, load, go } = await openPost();
	const buy = async (id: number) => (await town.request(EnumHttpUrl.eLockPost, id)).IsSuccess;
	const { itemDict } = town.save.global;
	itemDict[DIAMOND] = 99;
	// 99 diamonds are one too few for the price of 100, and a carriage that is not bought cannot
	// leave.
	expect([await buy(2), await go(2)]).toEqual([false, false]);
	itemDict[DIAMOND] = 250;
	// Only the first purchase succeeds: then carriage 2 is already bought, carriage 1 belongs to
	// the player from the start, and carriage 9 does not exist.
	expect([await buy(2), await buy(2), await buy(1), await buy(9)]).toEqual([true, false, false, false]);
	const { TPostHorse } = await import("@/Datas/TableConfig");
	const wishes = TPostHorse.row(12).type_num;
	expect([itemDict[DIAMOND], second.isLock, second.needSpoils.length]).toEqual([150, true, wishes]);
	expect([await load(0, 9), await go(9)]).toEqual([false, false]);
});

test("a return time far in the future is corrected to the normal time of the trip", async () => {
	// The stored return is 900 hours away, although the trip to this city takes two hours.
	const carriage = { isLock: true, carriageTid: 1, cityId: 25, finishTime: NOW + 900 * HOUR };
	const { town } = await openPost({ postInfo: { postCarriageList: { 1: carriage } } });
	expect(town.save.postInfo.postCarriageList[1].finishTime).toBe(NOW + 2 * HOUR);
});
