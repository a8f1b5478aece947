/*
 * Builds towns from chosen save data, lets game time pass or changes the stock, and then compares
 * events, red points and rewards with the expected ones. The carriage test starts a second town
 * from the storage of the first, which stands for closing and reopening the game. The shop test
 * counts its opening times from `NOW`, so its towns must start at that time too.
 */
import { CLAW, DROP, GOLD, SCALE } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { MINUTE } from "@tests/times";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

/** Five seconds before midnight. */
const NOW = new Date(2027, 4, 1, 23, 59, 55).getTime();
const { eUpdatePost, eUpdateMarketFullState } = EnumGlobalEvent;

/** Returns the saved record of a carriage that comes back `seconds` after `NOW`. */
function carriage(carriageTid: number, seconds: number) {
	const needSpoils = [{ itemId: GOLD, needCount: 2000, hasCount: 0 }];
	return { carriageTid, isLock: true, cityId: 1, finishTime: NOW + seconds * 1000, needSpoils };
}

async function postIn(town: Town) {
	const { M_Post } = await import("./Model/M_Post");
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const heard = town.recordEvents(eUpdatePost);
	return {
		post: Get(M_Post),
		// Empties the record, so each call returns only the events since the previous call.
		heard: () => heard.splice(0),
		red: () => RedPointManager.GetRedPointValue("BuildRed.11"),
	};
}

test("a returned carriage is announced once per game start and pays once, also after midnight", async () => {
	// The carriages are due at 23:59:58 and 00:00:15.
	const postCarriageList = { 1: carriage(1, 3), 2: carriage(2, 20) };
	const evening = await newTown({ now: NOW, save: { postInfo: { postCarriageList } } });
	const before = await postIn(evening);
	await evening.run(2.5, 0.1);
	expect([...before.heard(), before.red()]).toEqual([[eUpdatePost, false], [eUpdatePost, false], 0]);
	// The clock now stands 9.5 s after `NOW`, past midnight. Carriage 1 is back, carriage 2 is
	// not.
	await evening.run(7, 0.1);
	expect([...before.heard(), before.red()]).toEqual([[eUpdatePost, true], 1]);

	// At 00:00:55 both carriages are back. There is still only one event, and the red point is 1,
	// not 2, because it does not count carriages.
	const night = await newTown({ storage: evening.storage, now: NOW + MINUTE });
	const { post, heard, red } = await postIn(night);
	await night.run(2.5, 0.1);
	expect([...heard(), red()]).toEqual([[eUpdatePost, true], 1]);
	const { itemDict } = night.save.global;
	const gold = itemDict[GOLD];
	expect((await post.GetReward(1)).IsSuccess).toBe(true);
	// Carriage 2 is still unpaid, so the red point stays.
	expect([post.hasReward, red()]).toEqual([true, 1]);
	expect((await post.GetReward(1)).IsSuccess).toBe(false);
	await post.GetReward(2);
	const { TPostCity } = await import("@/Datas/TableConfig");
	const [[, payment]] = TPostCity.row(1).reward;
	// Two payments for three claims: the repeated claim for carriage 1 added no gold.
	expect([post.hasReward, red(), itemDict[GOLD] - gold]).toEqual([false, 0, 2 * payment]);
});

test("the market is full if every cell holds spoils, even if the cells have room for more", async () => {
	const gridList = [SCALE, DROP, 0].map((spoilsTid) => ({ spoilsTid, spoilsCount: spoilsTid ? 1 : 0 }));
	const town = await newTown({ save: { global: { playerLevel: 9 }, market: { gridList } } });
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Market } = await import("./Model/M_Market");
	const { Server_Market } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_Market");
	const market = Get(M_Market);
	const heard = town.recordEvents(eUpdateMarketFullState);
	// The save holds three cells, which show state 2. The fourth shows state 1 and does not count
	// when the market is checked for being full.
	const look = () => market.showGridList.Value.map(({ item, state }) => [state, item?.id]);
	expect(look()).toEqual([
		[2, SCALE],
		[2, DROP],
		[2, undefined],
		[1, undefined],
	]);

	// The first claw fills the last empty cell. The second must not announce a full market again,
	// so one event is expected for both.
	Server_Market.AddSpoils(CLAW, 1);
	await town.step();
	Server_Market.AddSpoils(CLAW, 1);
	await town.step();
	expect(heard.splice(0)).toEqual([[eUpdateMarketFullState, true]]);
	await town.request(EnumHttpUrl.eDelectMarketGridSpoils, { gridIndex: 0 });
	await town.step();
	expect(heard).toEqual([[eUpdateMarketFullState, false]]);
	// The later spoils have moved up, so the empty cell is behind them and the indexes have
	// changed.
	expect(look()).toEqual([
		[2, DROP],
		[2, CLAW],
		[2, undefined],
		[1, undefined],
	]);
});

const READY = { id: 1, openTime: 0 };
/**
 * A watched ad is marked by -1, not by a time. `READY` in an ad chest is not enough for a red
 * point: the row with `IN_TWO_SECONDS` has it and starts at 0.
 */
const WATCHED = { id: 1, openTime: -1 };
const IN_TWO_SECONDS = { id: 1, openTime: NOW + 2000 };
const LATER = { id: 1, openTime: NOW + MINUTE };

test.each([
	{ why: "is visible if the free chest is ready", level: 5, freeChest: READY, ad: READY, red: [1, 1] },
	{ why: "is hidden while the shop is locked", level: 4, freeChest: READY, ad: WATCHED, red: [0, 0] },
	{ why: "is visible if the ad for a chest was watched", level: 5, freeChest: LATER, ad: WATCHED, red: [1, 1] },
	{ why: "appears when the free chest becomes ready", level: 5, freeChest: IN_TWO_SECONDS, ad: READY, red: [0, 1] },
	{ why: "is hidden if no chest can be opened", level: 5, freeChest: LATER, ad: LATER, red: [0, 0] },
])("the shop's red point $why", async ({ level, freeChest, ad, red }) => {
	const save = { global: { playerLevel: level }, shopInfo: { freeChest, adChest: [ad] } };
	const town = await newTown({ now: NOW, save });
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { C_Shop } = await import("./Control/C_Shop");
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const look = () => RedPointManager.GetRedPointValue("Worker_shop");
	// Called only once. A later change of the red point must come from the running game.
	Get(C_Shop).CheckRed();
	const before = look();
	// Four seconds are enough for `IN_TWO_SECONDS`, but not for `LATER`, which is a minute away.
	await town.run(4, 0.1);
	expect([before, look()]).toEqual(red);
});
