/*
 * Drives the store window in a simulated town and compares its texts and visible nodes with the
 * save data, the store model and the gold. A tavern opened by `openTavern` supplies the window
 * together with functions that look up the visible rows and seats at the moment of the call. The
 * long test runs scripted player actions and checks after each step that `shownInWindow` and
 * `expectedFromSave` agree. The shorter tests tap buttons or call the store model directly, let
 * town time pass, and then look at the result. Animations and countdowns move on with `town.run`,
 * `town.step` and `town.until`, so the checks depend on the order of these calls.
 */
import { busySave } from "@tests/busySave";
import { heroWith } from "@tests/heroWith";
import { GOLD, SMITHY, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test, vi } from "vitest";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

const WINE = 101;
/** Id of 老曲, a worker for the first seat of the tavern. */
const QU = 5;

/**
 * Unlocks the tavern first if the save data has it locked. `gate` also starts the scene, which the
 * long test uses with its heroes. `rows` and `seats` are functions because purchases add rows and
 * seats while a test runs, so a stored list would become outdated.
 */
async function openTavern(save: SavePart, gate = false) {
	const town = await newTown({ save });
	if (gate) await town.startScene(0.1);
	if (!town.save.build.builds[TAVERN].unlocks) await town.buildings.UnlockBuild(TAVERN);
	const view = await town.open("WinBuildStore", { storeId: TAVERN });
	const { WinBuildStoreItem } = await import("../Item/BuildStore/WinBuildStoreItem");
	const { WinBuildStoreCargoItem } = await import("../Item/BuildStore/WinBuildStoreCargoItem");
	// Keeps only parts whose node is live, so that hidden rows and seats do not count in lengths
	// and indexes.
	const live = <Part extends { node: Node }>(parts: Part[]) => parts.filter(({ node }) => node.isLive);
	const rows = () => live(view.Node_List.getComponentsInChildren(WinBuildStoreItem));
	const seats = (row = 0) => live(rows()[row].node.getComponentsInChildren(WinBuildStoreCargoItem));
	// `items` is the item dictionary of the save data itself, not a copy, so a test reads the
	// current gold from it after each purchase.
	return { town, view, rows, seats, items: town.save.global.itemDict };
}

type Tavern = Awaited<ReturnType<typeof openTavern>>;

/** Returns values that the store window shows, for a comparison with `expectedFromSave`. */
function shownInWindow({ view, rows, seats }: Tavern) {
	// Gives one text per seat. A plus sign means an empty slot, a bare number is the price of a
	// locked slot, and everything else describes a batch. The order of the checks matters, because
	// the labels of a batch have a meaning only if neither button is visible.
	const goods = (row: number) =>
		seats(row).map((seat) => {
			if (seat.btnAdd.node.isLive) return "+";
			if (seat.btnLock.node.isLive) return seat.lbUnlockCost.text;
			const price = seat.ndSalePrice.isLive ? seat.lbSalePrice.text : "in the making";
			return `${seat.nodeRepeat.isLive ? "auto " : ""}${seat.lbLv.text} ${seat.lbCount.text} ${price}`;
		});
	// Sorts the customers from right to left, because the customer furthest to the right
	// corresponds to the first entry of the queue in the save data. The order of the child nodes
	// would not show this.
	const queue = (row: number) =>
		rows()
			[row].nodeHero.children.filter((hero) => hero.isLive && hero.name.startsWith("hero_build_"))
			.sort((a, b) => b.x - a.x)
			.map((hero) => hero.find("Body")?.children[0].name);
	// `seconds` is one flat list over all rows, apart from the texts, because the countdowns are
	// compared with a tolerance and the rest must match exactly. An empty countdown text becomes
	// 0.
	return {
		seconds: rows().flatMap((_, row) => seats(row).map(({ lbCountDown }) => Number(lbCountDown.text))),
		auto: view.Label_LbRepeat.text,
		staff: rows().map(({ staffSeat }) => (staffSeat.btnSpStaff.node.isLive ? staffSeat.lbName.text : "")),
		goods: rows().map((_, row) => goods(row)),
		queues: rows().map((_, row) => queue(row)),
	};
}

/** Returns the same values as `shownInWindow`, but calculated from the save data. */
async function expectedFromSave({ town }: Tavern): Promise<ReturnType<typeof shownInWindow>> {
	const { TBuilding, TWorker } = await import("@/Datas/TableConfig");
	const { staffs, cargoCounts, cargoTimeStamps, isAutos, heros } = town.save.buildStore.stores[TAVERN];
	const { item_post_unlock_cost, worker_pos_cost } = TBuilding.row(TAVERN);
	const { NetData } = await import("@/Logics/Managers/NetManager/NetData");
	const now = NetData.TimeStamp;
	const seconds: number[] = [];
	// Builds the texts for one row and adds that row's countdowns to `seconds` on the way. A row
	// without a worker has no product, and so adds neither texts nor countdowns.
	const goods = (row: number) => {
		const product = staffs[row] ? town.workers.ownWorkers[staffs[row]].Product : null;
		if (!product) return [];

		const open = cargoCounts[row].map((count, index) => {
			const end = cargoTimeStamps[row][index] ?? 0;
			// Only the first unfinished batch of a row counts down; the batches behind it show
			// their full production time. With a `Cd` of 10 and batches that end 4500 ms and 14500
			// ms from now, the expected countdowns are 4 and 10.
			const isFirst = !cargoTimeStamps[row].slice(0, index).some((other) => (other ?? 0) > now);
			seconds.push(end > now ? (isFirst ? Math.floor((end - now) / 1000) : product.Cd) : 0);
			if (!count) return "+";
			const price = end > now ? "in the making" : product.Price;
			return `${isAutos[row][index] ? "auto " : ""}${product.lv.LvStr} X${count} ${price}`;
		});
		// The price list is indexed by slot, so the number of open slots is the index of the next
		// slot for sale. Past the end of the list there is nothing left to sell. The locked slot
		// adds a 0 to keep `seconds` aligned with the seats in the window.
		const next = item_post_unlock_cost[row][open.length];
		if (next !== undefined) seconds.push(0);
		return next === undefined ? open : [...open, String(next)];
	};
	// The window shows the staffed seats and one more that is for sale, up to the end of the price
	// list: one owned seat gives two rows.
	const seats = worker_pos_cost.slice(0, staffs.length + 1).map((_, row) => row);
	// Must go through the rows from top to bottom, because this call fills `seconds` in the order
	// in which `shownInWindow` reads the countdowns.
	const goodsOfAll = seats.map(goods);
	return {
		seconds,
		auto: `${isAutos.flat().filter(Boolean).length} / ${town.skills.GetAutoCount(TAVERN)}`,
		staff: seats.map((row) => (staffs[row] ? TWorker.row(staffs[row]).name : "")),
		goods: goodsOfAll,
		queues: seats.map((row) => (heros[row] ?? []).filter(Boolean).map((hero) => `hero_${hero}`)),
	};
}

/** Actions of a busy player, by the test step in which they happen. The list repeats every 50 steps. */
const PLAYER_ACTIONS: Record<number, (tavern: Tavern) => unknown> = {
	3: ({ town, seats }) =>
		tapFirst(
			town,
			seats(0).map(({ btnAdd }) => btnAdd),
		),
	5: ({ town, seats }) =>
		tapFirst(
			town,
			seats(1).map(({ btnAdd }) => btnAdd),
		),
	11: ({ town }) => town.stores.ChangeAutoSign(TAVERN, 0, 0, town.stores.GetStore(TAVERN).cargos[0][0].isAuto),
	17: ({ town }) => town.stores.DelCargo(TAVERN, 1, 0),
	23: ({ town, seats }) =>
		tapFirst(
			town,
			seats(2).map(({ btnLock }) => btnLock),
		),
	// Alternates between workers 1 and 2, so that each call really changes the worker. It calls
	// the store model directly and does not go through the window for choosing a worker.
	31: ({ town }) => town.stores.ReplaceStaff(TAVERN, 0, town.save.buildStore.stores[TAVERN].staffs[0] === 1 ? 2 : 1),
	37: ({ town, rows }) => tapFirst(town, [rows()[1].btnUnlockHero]),
	// Lets the store work for seven seconds while its window is closed. The reopened window must
	// then show everything that has changed in the meantime.
	43: async ({ town, view }) => {
		await town.tap(view.Button_Close.node);
		await town.run(7, 0.1);
		await town.open("WinBuildStore", { storeId: TAVERN, staffIndex: 1 });
	},
};

/**
 * Does nothing if no button is visible, for example when all slots are already in use, so an
 * action can come at any state of the store.
 */
async function tapFirst(town: Tavern["town"], buttons: { node: Node }[]): Promise<void> {
	const button = buttons.find(({ node }) => node.isLive);
	if (button) await town.tap(button.node);
}

/** Returns save data with 20 heroes who only want goods from the tavern. */
function saveWithTavernGuests(): SavePart {
	// The wishes rotate through three goods: the first hero wants 1, 2, 3, 1 and the second wants
	// 2, 3, 1, 2. `uid` is unique, but `tid` repeats after 17 heroes, so the 18th hero has `tid` 1
	// again.
	const heroes = Array.from({ length: 20 }, (_, index) => {
		const wishes = [0, 1, 2, 3].map((turn) => ({ tid: 1 + ((index + turn) % 3), needCount: 12 }));
		return heroWith(wishes, { uid: index + 1, tid: 1 + (index % 17), curTargetBuildingTid: TAVERN });
	});
	// `hero` comes after the spread, so these heroes replace any heroes from `busySave`.
	return { ...busySave(), hero: { heroDic: Object.fromEntries(heroes.map((hero) => [hero.uid, hero])) } };
}

test("ten busy minutes: the window always shows the same values as the save data", async () => {
	const tavern = await openTavern(saveWithTavernGuests(), true);
	const { town } = tavern;
	let customers = 0;
	for (let second = 0; second < 600; second++) {
		// Steps without an entry in the list do nothing. `second` counts steps, not exact time:
		// the action at 43 happens 12 times in 600 steps and adds 7 seconds each time.
		await PLAYER_ACTIONS[second % 50]?.(tavern);
		await town.run(1, 0.1);
		const [{ seconds, ...seen }, { seconds: left, ...kept }] = [shownInWindow(tavern), await expectedFromSave(tavern)];
		expect(seen, `after ${second} s`).toEqual(kept);
		customers += seen.queues.flat().length;
		// If the window shows a countdown that has no counterpart in the save data, the difference
		// is `NaN`, and the check below fails.
		const late = seconds.map((shownLeft, index) => Math.abs(shownLeft - left[index]));
		expect(
			Math.max(...late),
			`largest error after ${second} s; the window shows the countdowns ${seconds}, the save data has ${left}`,
		).toBeLessThanOrEqual(1);
	}
	// Makes sure that the comparison did not run on an empty store. More than 600 over 600 steps
	// means more than one customer per step on average.
	expect(customers, "seconds that the customers spent in the store").toBeGreaterThan(600);
	// After a new level, the texts for level and experience change only when the animation has ended.
	await town.run(4, 0.1);
	const { lv, ExpNumberStr } = town.stores.GetStore(TAVERN).lvInfo;
	const { Label_LbInfoLv, Label_LbInfoProgress } = tavern.view;
	expect([Label_LbInfoLv.text, Label_LbInfoProgress.text]).toEqual([`酒馆Lv.${lv}`, ExpNumberStr]);
	expect(town.console.texts("error")).toEqual([]);
});

test("buying seats and slots: paid once and gives experience; without gold, only a toast appears", async () => {
	const { town, view, rows, seats, items } = await openTavern({ global: { itemDict: { [GOLD]: 250 } } });
	expect(rows().map(({ staffSeat }) => staffSeat.lbTip.text)).toEqual(["", "当酒馆达到3可解锁！"]);
	// Two slots are open at the start, so index 2 is the locked one. After the purchase, a new
	// locked slot follows at index 3.
	const lock = seats()[2].btnLock.node;
	// The first tap is not awaited, so the second one arrives while the first is still being
	// handled. One payment of 100 leaves 150 of the 250 gold; a second would leave less.
	town.tap(lock);
	await town.tap(lock);
	expect([items[GOLD], seats().length, view.Label_LbInfoProgress.text]).toEqual([150, 4, "100/800"]);

	town.tap(rows()[0].btnUnlockHero.node);
	await town.tap(rows()[0].btnUnlockHero.node);
	expect([items[GOLD], rows()[0].lbHeroUnlockCost.text]).toEqual([0, "400"]);

	// A snapshot as text, because the save data is changed in place. A refused purchase must leave
	// the store exactly as it was.
	const before = JSON.stringify(town.save.buildStore);
	const { Managers } = await import("@/Logics/Managers/Managers");
	const toasts = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter");
	for (const button of [rows()[0].btnUnlockHero, seats()[3].btnLock]) await town.tap(button.node);
	expect(toasts.mock.calls).toEqual([["金币不足"], ["金币不足"]]);
	expect(JSON.stringify(town.save.buildStore)).toBe(before);
});

test("a new store level: an animation plays, and a new staff seat is for sale", async () => {
	const { town, view, rows, items } = await openTavern({ global: { itemDict: { [GOLD]: 9000 } } });
	// Enough experience for two levels at once. Shortly afterwards the bar is full but the text
	// still shows level 1; level 3 appears only after the animation.
	await town.stores.GetStore(TAVERN).AddExp(2400);
	await town.run(0.7, 0.1);
	expect([view.ProgressBar_InfoProgress.fill, view.Label_LbInfoLv.text]).toEqual([1, "酒馆Lv.1"]);
	await town.run(3, 0.1);
	expect(view.Label_LbInfoLv.text).toBe("酒馆Lv.3");

	const { btnUnlockStaff, lbStaffUnlockCost } = rows()[1].staffSeat;
	expect(lbStaffUnlockCost.text).toBe("500");
	town.tap(btnUnlockStaff.node);
	await town.tap(btnUnlockStaff.node);
	expect([items[GOLD], rows().length, rows()[1].staffSeat.btnAddStaff.node.isLive]).toEqual([8500, 3, true]);

	await town.stores.GetStore(TAVERN).AddExp(10_000_000);
	await town.run(4, 0.1);
	expect(
		[view.Label_LbInfoProgress.text, view.Node_LbTip.active],
		"no hint about experience at the highest level",
	).toEqual(["已满级", false]);
});

test("replacing a worker: possible only once in five seconds per store", async () => {
	// The cast is needed because TypeScript would infer `number[][]` for the literal instead of a
	// list of pairs.
	const idle = { storeId: 0, hasReward: false, lv: 1, exp: 0, skillLvs: [[1, 0]] as [number, number][] };
	const { town, rows, seats } = await openTavern({ workersInfo: { workers: { 1: idle, [QU]: idle } } });
	const [{ staffSeat }] = rows();
	await town.tap(seats()[0].btnAdd.node);
	await town.tap(staffSeat.btnSpStaff.node);
	const { ScrollViewLayout_list, Button_comein } = town.window("WinChooseWorker");
	const { WorkerListItem } = await import("../Item/worker/WorkerListItem");
	await town.tap(ScrollViewLayout_list.node.getComponentsInChildren(WorkerListItem)[1].sp_icon.node);
	await town.tap(Button_comein.node);
	expect(staffSeat.lbName.text).toBe("老曲");
	expect(seats()[0].btnAdd.node.isLive, "the goods of the previous worker are gone").toBe(true);
	await town.run(1, 0.1);
	expect(staffSeat.spStaff.picture?.name).toContain(`${3000 + QU}`);

	const { Managers } = await import("@/Logics/Managers/Managers");
	const toasts = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter");
	await town.tap(staffSeat.btnSpStaff.node);
	// One second of the five has passed since the change, so four are left.
	expect(toasts).toHaveBeenCalledWith("更换过于频繁，请等待4秒");
	expect(() => town.window("WinChooseWorker")).toThrow("not open");

	await town.open("WinBuildStore", { storeId: SMITHY });
	await town.tap(rows()[0].staffSeat.lbTip.node); // The text is inside the touch area of the plus sign.
	town.window("WinChooseWorker"); // No waiting time here, because the worker was changed in another store.
});

test("all guide targets in the store window exist", async () => {
	const { town } = await openTavern({});
	const { engine } = await import("@/Engine/Running");
	const { TGuideNode } = await import("@/Datas/TableConfig");
	// The filter below keeps the places that are not found in the scene, so a failure lists the
	// missing paths. The check on the length prevents a pass with an empty selection.
	const places = TGuideNode.Select(({ node_path }) => node_path.includes("/WinBuildStore/"));
	expect(places.filter(({ node_path }) => !engine.scene.root.find(node_path))).toEqual([]);
	expect([places.length > 5, town.console.texts("error")]).toEqual([true, []]);
});

test("sold goods fly to the customer, and the customer smiles", async () => {
	const { town, rows, seats } = await openTavern({});
	await town.tap(seats()[0].btnAdd.node);
	await town.run(10, 0.1);
	await town.stores.HeroEnter(TAVERN, 1, WINE, 2, 7);
	const [{ ndFlyCargo, ndFlyAim, nodeHero }] = rows();
	await town.until(() => ndFlyCargo.node.isLive, 20);
	await town.until(() => !ndFlyCargo.node.isLive, 3);
	expect([ndFlyCargo.node.x, ndFlyCargo.node.y]).toEqual([ndFlyAim.x, ndFlyAim.y]);
	const { HeroBehavior } = await import("@/Logics/Games/MainScene/Role/Hero/HeroBehavior");
	const [customer] = nodeHero.getComponentsInChildren(HeroBehavior);
	expect(customer.Sprite_Target.picture?.name).toContain("emoji");
	await town.until(() => seats()[0].lbCount.text === "X4", 3);
	await town.until(() => !customer.Sprite_Target.picture?.name.includes("emoji"), 2);

	// Waits for the next sale, so that the other store opens in the middle of a flight. The same
	// window and rows then serve the smithy and must not show the tavern's goods.
	await town.until(() => ndFlyCargo.node.isLive, 20);
	await town.open("WinBuildStore", { storeId: SMITHY });
	expect(ndFlyCargo.node.isLive, "after another store has opened").toBe(false);
});

test("the window closes while a customer smiles: at the next opening, the customer shows the next purchase", async () => {
	const { town, view, rows, seats } = await openTavern({});
	await town.tap(seats()[0].btnAdd.node);
	await town.run(10, 0.1);
	await town.stores.HeroEnter(TAVERN, 1, WINE, 3, 7);
	await town.run(1, 0.1);
	const { HeroBehavior } = await import("@/Logics/Games/MainScene/Role/Hero/HeroBehavior");
	const [customer] = rows()[0].nodeHero.getComponentsInChildren(HeroBehavior);
	await town.until(() => customer.Sprite_Target.picture?.name.includes("emoji") ?? false, 20);
	await town.tap(view.Button_Close.node);
	await town.run(1, 0.1);
	await town.open("WinBuildStore", { storeId: TAVERN });
	expect([customer.Sprite_Target.picture?.name.includes("emoji"), customer.CD.isLive]).toEqual([false, true]);
});

test("a hero enters in the frame in which another customer has left: the new customer is visible", async () => {
	const { town, rows } = await openTavern({});
	const { engine } = await import("@/Engine/Running");
	const [row] = rows();
	const store = town.stores.GetStore(TAVERN);
	await town.stores.HeroEnter(TAVERN, 1, WINE, 2, 7);
	await town.run(1, 0.1);
	// The node of the customer who is about to leave. The test expects the new customer to appear
	// in this same node.
	const view = row.nodeHero.children.find(({ isLive }) => isLive) as Node;
	town.stores.HeroOut(TAVERN, 0, 0);

	const { animate } = engine.life;
	// Wraps the animation step to act at an exact moment: directly after the step in which the old
	// customer has become fully transparent. The original function is saved before the spy
	// replaces it; otherwise the call would end in the mock itself.
	vi.spyOn(engine.life, "animate").mockImplementation(function (this: typeof engine.life, dt) {
		animate.call(this, dt);
		// The second condition makes the new hero enter only once, since the place is occupied
		// afterwards.
		if (view.opacity > 0 || store.heros[0][0].id) return;
		store.HeroEnter(0, 0, 1, WINE, 2, 8);
		row.ShowHero(true);
	});
	await town.run(2, 0.05);
	expect([store.heros[0][0].uuid, view.isLive, view.opacity]).toEqual([8, true, 255]);
});

test("throwing a batch away: one tap in the menu also closes the menu", async () => {
	const { town, seats } = await openTavern({});
	const { engine } = await import("@/Engine/Running");
	const { Floating_ItemOp } = await import("../Floating/Floating_ItemOp");
	await town.tap(seats()[0].btnAdd.node);
	await town.tap(seats()[0].btnOp.node);
	const [menu] = engine.scene.canvas.getComponentsInChildren(Floating_ItemOp);
	expect([menu.node.isLive, menu.lb_repeat.text]).toEqual([true, "自动生产"]);

	const { Managers } = await import("@/Logics/Managers/Managers");
	const toasts = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter");
	await town.tap(menu.btn_repeat.node);
	expect([menu.node.isLive, seats()[0].nodeRepeat.isLive]).toEqual([false, false]);
	expect(toasts.mock.calls).toEqual([["建筑技能还未解锁"]]);
	await town.tap(seats()[0].btnOp.node);
	await town.tap(menu.btn_del.node);
	expect([menu.node.isLive, seats()[0].btnAdd.node.isLive]).toEqual([false, true]);

	await town.tap(seats()[0].btnAdd.node);
	await town.tap(seats()[0].btnOp.node);
	// The tap is not awaited, so the event below arrives only 0.05 seconds after the tap began.
	// The menu must close, but the details must still open.
	town.fingers.tap(menu.btn_detail.node);
	await town.step(0.05);
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreSellCargoEnd, TAVERN, 0, 0);
	await town.run(0.5, 0.1);
	const { Floating_propInfo } = await import("../Floating/Floating_propInfo");
	const [details] = engine.scene.canvas.getComponentsInChildren(Floating_propInfo);
	expect([menu.node.isLive, details?.node.isLive], "another batch has sold out in the meantime").toEqual([false, true]);
});
