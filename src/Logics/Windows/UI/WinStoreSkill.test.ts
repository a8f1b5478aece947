import { GOLD, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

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
	const rows = () =>
		view.Node_List.getComponentsInChildren(WinStoreSkillListItem)
			.filter(({ node }) => node.isLive)
			.sort((a, b) => b.node.y - a.node.y);
	/** Returns the state of the first four rows: "active", the price, or the reason why the skill is locked. */
	const look = () =>
		rows()
			.slice(0, 4)
			.map((row) => {
				if (row.nd_active.active) return "active";
				return row.btn_active.node.active ? row.lb_cost.text : row.lb_unlock.text || "locked";
			});
	return { town, view, rows, look };
}

test("a skill is paid for once, and what it costs can bring the next ones within reach", async () => {
	const { town, rows, look } = await openSkills(1000);
	expect(look()).toEqual(["800", "1500", "酒馆达到Lv.4\n解锁", "locked"]);
	const button = rows()[0].btn_active.node;
	town.tap(button);
	await town.tap(button);
	expect(town.save.global.itemDict[GOLD]).toBe(200);
	expect(look()).toEqual(["1500", "2500", "酒馆达到Lv.5\n解锁", "locked"]); // the list has scrolled to the next skill

	await town.tap(rows()[0].btn_active.node); // costs 1500 gold, but the player has only 200
	expect([town.save.global.itemDict[GOLD], town.save.buildSkill[TAVERN].length]).toEqual([200, 2]);
});

test("who buys a skill while the window still opens sees that it is bought", async () => {
	const { town, view, rows, look } = await openSkills(1000);
	await town.tap(view.Button_close.node);
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	BFW.UIMgr.Open("WinStoreSkill", TAVERN);
	await town.until(() => rows().length > 0);
	await town.tap(rows()[0].btn_active.node);
	expect([town.save.global.itemDict[GOLD], look()[0]]).toEqual([200, "1500"]);
});

test("the level that a skill has brought is cheered when the player looks at the store again", async () => {
	const { town, view, rows } = await openSkills(1000);
	const store = await town.open("WinBuildStore", { storeId: TAVERN });
	await town.open("WinStoreSkill", TAVERN);
	await town.tap(rows()[0].btn_active.node);
	await town.run(5, 0.1);
	expect([store.Label_LbInfoLv.text, store.Node_SpineLevel.active]).toEqual(["酒馆Lv.3", false]);
	await town.tap(view.Button_close.node);
	await town.until(() => store.Node_SpineLevel.active, 3);
	await town.until(() => store.Label_LbInfoLv.text === "酒馆Lv.4", 3);
});
