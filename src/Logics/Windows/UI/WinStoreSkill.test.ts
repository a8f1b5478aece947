/*
 * Tests the purchase of building skills through the skill window in a simulated town. `openSkills`
 * prepares the save, opens the window and returns helpers that read the visible rows, so the tests
 * can check what the player sees and pays. They cover a double tap, a purchase while the window is
 * opening, and a level gained while the store window is open too.
 */
import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

/**
 * Skill that the save already contains. The list therefore scrolls past it, and the first row is
 * the next skill, for 800 gold.
 */
const AUTO = 51;

async function openSkills(gold: number) {
	const town = await newTown({
		save: {
			global: { itemDict: { [GOLD]: gold } },
			build: { builds: { [TAVERN]: { unlocks: true } } },
			buildStore: { stores: { [TAVERN]: { level: 3, exp: 7500 } } },
			buildSkill: { [TAVERN]: [AUTO] },
		},
	});
	const view = await town.open("WinStoreSkill", TAVERN);
	await town.run(0.2, 0.1);
	const { WinStoreSkillListItem } = await import("../Item/BuildStore/WinStoreSkillListItem");
	// Sorted from top to bottom, because a larger `y` is higher on the screen.
	const rows = () =>
		view.Node_List.getComponentsInChildren(WinStoreSkillListItem)
			.filter(({ node }) => node.isLive)
			.sort((a, b) => b.node.y - a.node.y);
	/** Returns what the first four rows show: "active", the price, the required level, or "locked". */
	const rowStates = () =>
		rows()
			.slice(0, 4)
			.map((row) => {
				if (row.nd_active.active) return "active";
				return row.btn_active.node.active ? row.lb_cost.text : row.lb_unlock.text || "locked";
			});
	return { town, view, rows, rowStates };
}

test("a skill is paid for once, and its experience can unlock the next skills", async () => {
	const { town, rows, rowStates } = await openSkills(1000);
	expect(rowStates()).toEqual(["800", "1500", "酒馆达到Lv.4\n解锁", "locked"]);
	const button = rows()[0].btn_active.node;
	// Not awaited, so that the second tap comes before the first has been fully handled. 1000 -
	// 800 = 200 proves a single payment.
	town.tap(button);
	await town.tap(button);
	expect(town.save.global.itemDict[GOLD]).toBe(200);
	expect(rowStates()).toEqual(["1500", "2500", "酒馆达到Lv.5\n解锁", "locked"]); // the list has scrolled to the next skill

	await town.tap(rows()[0].btn_active.node); // costs 1500 gold, but the player has only 200
	expect([town.save.global.itemDict[GOLD], town.save.buildSkill[TAVERN].length]).toEqual([200, 2]);
});

test("a skill bought while the window opens is shown as bought", async () => {
	const { town, view, rows, rowStates } = await openSkills(1000);
	await town.tap(view.Button_close.node);
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	// Not awaited either: the purchase follows as soon as a row exists.
	BFW.UIMgr.Open("WinStoreSkill", TAVERN);
	await town.until(() => rows().length > 0);
	await town.tap(rows()[0].btn_active.node);
	expect([town.save.global.itemDict[GOLD], rowStates()[0]]).toEqual([200, "1500"]);
});

test("a level gained through a skill: the animation plays after the skill window closes", async () => {
	const { town, view, rows } = await openSkills(1000);
	const store = await town.open("WinBuildStore", { storeId: TAVERN });
	await town.open("WinStoreSkill", TAVERN);
	await town.tap(rows()[0].btn_active.node);
	await town.run(5, 0.1);
	// The purchase has earned the level, but the store window must still show the old one.
	expect([store.Label_LbInfoLv.text, store.Node_SpineLevel.active]).toEqual(["酒馆Lv.3", false]);
	await town.tap(view.Button_close.node);
	await town.until(() => store.Node_SpineLevel.active, 3);
	await town.until(() => store.Label_LbInfoLv.text === "酒馆Lv.4", 3);
});
