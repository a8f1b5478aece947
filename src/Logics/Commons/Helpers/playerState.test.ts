/*
 * Checks the helpers that depend on the player's save: item checks with ads, building levels and
 * opening windows. Each test changes the save of a new town directly and then calls the helpers.
 * `CommonHelper` is imported as a type only at the top and loaded after the town has been created.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeEach, expect, test, vi } from "vitest";
import { EnumBuild } from "@/Datas/TableConfig";
import type { CommonHelper as Helper } from "../CommonHelper";

const { eJiuGuan: TAVERN, eTieJiangPu: CLOSED_SMITHY, eYingXiongDiaoXiang: STATUE } = EnumBuild;

let town: Town;
let CommonHelper: typeof Helper;
let opened: unknown[][];

/** Starts each test with a player of level 1 and 200 gold. */
beforeEach(async () => {
	town = await newTown({ save: { global: { itemDict: { 2: 200 } } } });
	({ CommonHelper } = await import("../CommonHelper"));
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	opened = [];
	// Records the arguments instead of opening a window, so tests can compare key and data.
	vi.spyOn(BFW.UIMgr, "Open").mockImplementation(async (...window) => {
		opened.push(window);
	});
});

test("missing gold: an ad is offered if the player's level is high enough", async () => {
	const { Item } = await import("../Item");
	expect(CommonHelper.CheckIsEnoughItem(2, 200, true)).toBe(true);
	expect(CommonHelper.CheckIsEnoughItem(new Item(2, 500), true)).toBe(false);
	// `splice(0)` also empties the record, so the last check sees only later calls.
	expect(opened.splice(0), "the player's level is too low for ads").toEqual([]);
	town.save.global.playerLevel = 2;
	expect(CommonHelper.CheckIsEnoughItem(new Item(2, 500), true)).toBe(false);
	// Item 77 is not in the save, so the list fails. List checks offer no ad and add nothing to
	// `opened`.
	expect(CommonHelper.CheckIsEnoughItemList([new Item(2, 100), new Item(77, 1)])).toBe(false);
	// 500 needed minus 200 held gives 300.
	expect(opened).toEqual([["WinAdGold", 300]]);
});

test("a closed building has level 0", () => {
	town.save.buildStore.stores[TAVERN].level = 4;
	for (const id of [TAVERN, STATUE]) town.save.build.builds[id].unlocks = true;
	// The statue is neither a store nor a cave, so its level comes from here.
	town.save.achievement.level = 7;
	const ids = [TAVERN, CLOSED_SMITHY, STATUE];
	expect(ids.map(CommonHelper.GetBuildingLevel)).toEqual([4, 0, 7]);
	// The tavern has 4 of 5 levels, the smithy is closed, and the statue has 7.
	expect(ids.map((id) => CommonHelper.IsBuildingReachLevel(id, 5))).toEqual([false, false, true]);
});

test("a window opens with the parameter from the tables; opening the HUD opens no window", async () => {
	await CommonHelper.OpenWindow("WinBuildCave", "caveId|12");
	await CommonHelper.OpenWindow("WinHud", "");
	expect(opened).toEqual([["WinBuildCave", { caveId: 12 }]]);
});
