/*
 * Checks how long an absence is paid, what the window shows, and that one absence is paid once
 * despite fast taps, restarts, a crash or a second tab. A test usually builds a save whose last
 * login lies before `NOON`, starts a town on it, and compares the money before and after the
 * claim. Passing the storage of an earlier start to a later one continues from what the earlier
 * game saved, which is how restarts are played.
 */
import { AD_CARD, FAME, GOLD } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town, TownOptions } from "@tests/Town";
import { HOUR, SECOND } from "@tests/times";
import { describe, expect, test, vi } from "vitest";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";

/**
 * Months count from 0 in `Date.UTC`, so this is 1 January 2027, 12:00 UTC.
 */
const NOON = Date.UTC(2027, 0, 1, 12);

/** Starts the game, and checks whether the game offers offline earnings. */
async function start(options: TownOptions) {
	const town = await newTown(options);
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_Offline } = await import("./M_Offline");
	const offline = Get(M_Offline);
	// `IsShowOfflineWin` also sends the request that saves the offer, so a start changes the save
	// data whenever it offers something.
	return { town, offline, isOffered: offline.IsShowOfflineWin() };
}

function player(level: number, lastLoginTime: number, cards = {}) {
	return { global: { playerLevel: level, lastLoginTime }, rechargCard: cards };
}

function moneyOf(town: Town) {
	const { itemDict } = town.save.global;
	return { gold: itemDict[GOLD], fame: itemDict[FAME] };
}

describe("the time for which offline earnings are paid", () => {
	// `away` is in milliseconds, `seconds` in seconds. In the first row `away` equals `NOON`, so
	// the last login becomes 0, which `OfflineTime` takes as no earlier login.
	test.each([
		{ why: "a new player: none", away: NOON, level: 3, seconds: 0 },
		{ why: "less than three minutes away: none", away: 179 * SECOND, level: 3, seconds: 0 },
		{ why: "three minutes away: three minutes", away: 180 * SECOND, level: 3, seconds: 180 },
		{ why: "a night away at player level 3: two hours", away: 8 * HOUR, level: 3, seconds: 7200 },
		{ why: "a week away at player level 14: six hours", away: 168 * HOUR, level: 14, seconds: 21_600 },
		{
			why: "a year away at player level 3, with both cards: eight hours",
			away: 8760 * HOUR,
			level: 3,
			cards: true,
			seconds: 28_800,
		},
		{ why: "the device clock was set back: none", away: -5 * HOUR, level: 3, seconds: 0 },
		{ why: "the feature is still locked: none", away: 8 * HOUR, level: 2, seconds: 0 },
	])("$why", async ({ away, level, cards, seconds }) => {
		// A card counts as active when its time is not 0. At level 3 the limit is 7200 s, and both
		// cards together raise it by 21,600 s to 28,800 s.
		const running = cards ? { monthCardDay: 1, monthCardTime: NOON, weekCardDay: 1, weekCardTime: NOON } : {};
		const { offline, isOffered, town } = await start({ save: player(level, NOON - away, running), now: NOON });
		// `IsShowOfflineWin` does not wait for its request, so the game needs a step before the
		// saved time is read.
		await town.step();
		expect([isOffered, town.save.global.offfilneTimeNum]).toEqual([seconds > 0, seconds]);
		// Without an offer `OfflineTime` need not be 0: after 179 s away it is 179, although
		// nothing is saved.
		if (seconds > 0) expect(offline.OfflineTime).toBe(seconds);
	});
});

test("the window shows the offline earnings, and pays them only once after fast taps", async () => {
	const { town } = await start({ save: player(3, NOON - 5 * HOUR), now: NOON });
	const before = moneyOf(town);
	const { Label_offlineTime, Label_hint, Label_finish, Node_rewardList, Button_get } = await town.open("WinOffline");
	expect(Label_offlineTime.text).toBe("（离线时长02:00:00）");
	expect(Label_hint.text).toContain("上限2小时");
	// 7200 s bring 120 heroes. The random factor from 1.02 to 1.1 gives 122 to 132 monsters, hence
	// the pattern.
	expect(Label_finish.text).toMatch(/^累积招待 120 英雄，击杀 1[23]\d 怪物/);
	expect(Node_rewardList.children).toHaveLength(2);

	// Not awaited, so that the second tap comes while the first claim may still be running.
	town.tap(Button_get.node);
	await town.tap(Button_get.node);
	expect(moneyOf(town)).toEqual({ gold: before.gold + 4800, fame: before.fame + 1200 });
	expect(() => town.window("WinOffline")).toThrow("not open");
});

test("an ad doubles the offline earnings and costs one ad card", async () => {
	const { town } = await start({ save: player(3, NOON - 5 * HOUR), now: NOON });
	town.save.global.itemDict[AD_CARD] = 3;
	const before = moneyOf(town);
	const { Button_doubleGet } = await town.open("WinOffline");
	await town.tap(Button_doubleGet.node);
	expect(moneyOf(town).gold - before.gold).toBe(9600);
	expect(town.save.global.itemDict[AD_CARD]).toBe(2);
});

describe("offline earnings are paid only once", () => {
	test("if the game restarts before and after the player takes them", async () => {
		const first = await start({ save: player(3, NOON - 8 * HOUR), now: NOON });
		// An hour has passed since the first start, but the saved 7200 s take precedence over the
		// time since the last login.
		const left = await start({ storage: first.town.storage, now: NOON + HOUR });
		// The player has not taken the first offer.
		expect([left.isOffered, left.offline.OfflineTime]).toEqual([true, 7200]);

		await left.offline.GetReaward(false);
		const { gold } = moneyOf(left.town);
		expect(await left.offline.GetReaward(true)).toBeUndefined();
		// 60 s are below the minimum of three minutes, so an offer here could only come from the
		// absence already paid.
		const crashed = await start({ storage: left.town.storage, now: NOON + HOUR + 60 * SECOND });
		expect([crashed.isOffered, moneyOf(crashed.town).gold]).toEqual([false, gold]);
	});

	test("if the game is closed at any moment while the player takes them", async () => {
		const storage = new MemoryStorage();
		const { town, offline } = await start({ save: player(3, NOON - 8 * HOUR), storage, now: NOON });
		await town.step();
		const before = moneyOf(town).gold;
		const moments = [Object.fromEntries(storage.texts)];
		// Records a full copy of the storage after each write, which is what would remain if the
		// game closed at that point.
		vi.spyOn(storage, "set").mockImplementation((key, text) => {
			storage.texts.set(key, text);
			moments.push(Object.fromEntries(storage.texts));
		});
		await offline.GetReaward(false);
		// Without a write during the claim, the loop would test only the state before it.
		expect(moments.length).toBeGreaterThan(1);

		for (const texts of moments) {
			const { town: again, isOffered } = await start({ storage: new MemoryStorage(texts), now: NOON + SECOND });
			const isPaid = moneyOf(again).gold > before;
			// Payment and removal of the offer must reach the storage in the same write. Otherwise
			// some copy would be paid twice or not at all.
			expect(isOffered).toBe(!isPaid);
		}
	});

	test("if the game is open in two tabs", async () => {
		const { town, offline } = await start({ save: player(3, NOON - 8 * HOUR), now: NOON });
		await town.step();
		const { engine } = await import("@/Engine/Running");
		// The mock records the call without restarting anything.
		engine.platform.restart = vi.fn();
		const other = await start({ storage: town.storage, now: NOON + SECOND });
		await other.offline.GetReaward(false);
		const { gold } = moneyOf(other.town);
		// `mIsTaken` of this tab is still false, because the other tab claimed through its own
		// model, so the flag does not stop this claim.
		await offline.GetReaward(false);
		expect(engine.platform.restart).toHaveBeenCalled();
		const next = await start({ storage: town.storage, now: NOON + 2 * SECOND });
		expect([next.isOffered, moneyOf(next.town).gold]).toEqual([false, gold]);
	});
});

test("going to the background saves the time of leaving", async () => {
	const { town } = await start({ now: NOON });
	await town.sendToBackground(HOUR);
	await town.step();
	// The hide event registered in `OnInitData` stores the login time, so the value must be the
	// moment of leaving, not an hour later.
	expect(town.save.global.lastLoginTime).toBe(NOON);
});
