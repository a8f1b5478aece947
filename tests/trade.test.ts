/*
 * Plays one trade loop from start to end in a simulated town. The saved state puts heroes at the
 * arena and a carriage in the post. The scene then runs until two scales are sold, and the
 * recorded events prove the payments. After that the test works through the post window: it loads
 * the carriage, sends it off, waits for its return and collects the reward. Each stage needs the
 * state that the stage before it left behind.
 */
import { expect, test } from "vitest";
import { EnumBroadcastUrl } from "@/Datas/TableConfig";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { heroWith } from "./heroWith";
import { ARENA, CAVE, GOLD, MARKET, POST, SCALE } from "./ids";
import { newTown } from "./newTown";

/**
 * Small dragon, from which heroes can win scales. `wish` is the id of the wish to fight this dragon. `tid` is its
 * monster id.
 */
const DRAGON = { wish: 101, tid: 1 };
/**
 * Also used as the dragon's `fieldCount`, so both numbers stay equal.
 */
const HEROES = 8;

/** Opens a town in which all heroes are on their way to the arena, and a carriage waits for two scales. */
async function openArena() {
	const heroes = Array.from({ length: HEROES }, (_, index) =>
		heroWith([DRAGON.wish], { uid: index + 1, lv: 9, curTargetBuildingTid: ARENA }),
	);
	const needSpoils = [{ itemId: SCALE, needCount: 2, hasCount: 0 }];
	// A `cityId` of 0 means that the carriage is not travelling. The test checks this value again
	// after the reward.
	const carriage = { carriageTid: 1, isLock: true, cityId: 0, finishTime: 0, needSpoils };
	return newTown({
		save: {
			global: { playerLevel: 12, itemDict: { [GOLD]: 0 } },
			build: { builds: Object.fromEntries([MARKET, POST, CAVE, ARENA].map((id) => [id, { unlocks: true }])) },
			hero: { heroDic: Object.fromEntries(heroes.map((hero) => [hero.uid, hero])) },
			monster: { monsterDic: { [DRAGON.tid]: { tid: DRAGON.tid, fieldCount: HEROES, freeCount: 0 } } },
			postInfo: { postCarriageList: { 1: carriage } },
		},
	});
}

test("heroes win spoils in the arena and sell them at the market; a carriage takes them away and brings a reward", async () => {
	const town = await openArena();
	const { TItem, TPostCity } = await import("@/Datas/TableConfig");
	const { market, global, postInfo } = town.save;
	// Recording must start before the scene does, or early sales would be missed.
	const heard = town.recordEvents(EnumBroadcastUrl.eRefreshMarketSpoilsGrid, EnumItemEvent.eItemChange + GOLD);
	await town.startScene();
	await town.until(() => market.gridList[0].spoilsCount >= 2);
	const factor = market.highPrice.highPriceSpoilsTidList.includes(SCALE) ? 2 : 1;
	// Both sales must report this same number, so it is the gold gained by one sale and not the
	// growing balance.
	const payment = [EnumItemEvent.eItemChange + GOLD, false, TItem.row(SCALE).price * factor];
	const isGrid = (event?: unknown[]) => event?.[0] === EnumBroadcastUrl.eRefreshMarketSpoilsGrid;
	// A gold event counts as a payment only if it comes directly after a refresh of the market
	// grid.
	const payments = () => heard.filter((event, index) => !isGrid(event) && isGrid(heard[index - 1]));
	expect(payments()).toEqual([payment, payment]);

	const { ScrollViewLayout_list } = await town.open("WinPost");
	// Each town loads its own copy of the classes, so the search by class needs the import made
	// after the town was opened.
	const { WinPostItem } = await import("@/Logics/Windows/Item/post/WinPostItem");
	const [row] = ScrollViewLayout_list.node.getComponentsInChildren(WinPostItem);
	const [carriage] = Object.values(postInfo.postCarriageList);
	await town.tap(row.btn_go.node);
	expect(carriage.cityId, "the carriage waits until it is loaded").toBe(0);
	await town.tap(row.prefab_goods.btn_add.node);
	// Each payment stands for one scale sold, and two scales went into the carriage. After three
	// payments, for example, one scale is left.
	expect(market.gridList[0].spoilsCount).toBe(payments().length - 2);
	await town.tap(row.btn_go.node);
	const { city_name, cost_time, reward } = TPostCity.row(carriage.cityId);
	expect([row.lb_city.text, row.btn_go.node.isLive]).toEqual([`正在前往${city_name}采购`, false]);

	await town.run(cost_time + 4, 0.5);
	const before = { ...global.itemDict };
	// The first tap is not awaited, so that the second one follows at once. The reward must still
	// be given only once.
	town.tap(row.btn_reward.node);
	await town.tap(row.btn_reward.node);
	expect(reward.map(([id]) => global.itemDict[id] - (before[id] ?? 0))).toEqual(reward.map(([, count]) => count));
	expect(carriage).toMatchObject({ cityId: 0, finishTime: 0 });
	expect(town.console.texts("error")).toEqual([]);
});
