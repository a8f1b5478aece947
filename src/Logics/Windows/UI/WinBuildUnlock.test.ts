/*
 * Checks the windows for starting a building and for finishing it with an ad, each in a fresh
 * town. The tests tap the real buttons and then read the save data, where item 2 pays for
 * buildings and item 4 is the ad card.
 */
import { SMITHY, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumBuild } from "@/Datas/TableConfig";

// The first tap is not awaited, so the second comes before the purchase is done. One payment of
// 100 leaves 100; two would leave nothing.
test("quick taps on the button: the building is paid for once", async () => {
	const town = await newTown();
	const { Label_title, Label_lb_cost, Label_lb_time, Button_btn_sure } = await town.open("WinBuildUnlock", {
		buildTid: TAVERN,
	});
	expect([Label_title.text, Label_lb_cost.text, Label_lb_time.text]).toEqual(["酒馆", "100", "2秒"]);

	town.tap(Button_btn_sure.node);
	await town.tap(Button_btn_sure.node);
	expect(town.save.build.builds[TAVERN].timeStamp).toBeGreaterThan(0);
	expect(town.save.global.itemDict[2]).toBe(100);
	expect(() => town.window("WinBuildUnlock")).toThrow("not open");
});

test("a price is red if the player cannot pay", async () => {
	const town = await newTown({ save: { global: { playerLevel: 5, itemDict: { 2: 2999 } } } });
	// Opens the window again for each building, so a red price must not remain from the opening
	// before.
	const shownCost = async (buildTid: number) => {
		const { Label_lb_cost } = await town.open("WinBuildUnlock", { buildTid });
		return [Label_lb_cost.text, Label_lb_cost.node.color === 0xff3f68];
	};
	expect(await shownCost(SMITHY)).toEqual(["3000", true]);
	// The level text replaces the price and is not red, although the player cannot build yet.
	expect(await shownCost(EnumBuild.eGuWanDian)).toEqual(["16级解锁", false]);
	town.save.global.itemDict[2] = 3000;
	expect(await shownCost(SMITHY)).toEqual(["3000", false]);
});

test.each([
	{ why: "finishes the building", isReady: false, cards: 0 },
	{ why: "costs no card if already finished", isReady: true, cards: 1 },
])("an ad for a building: $why", async ({ isReady, cards }) => {
	const town = await newTown({ save: { global: { playerLevel: 5, itemDict: { 2: 99_999, 4: 1 } } } });
	await town.buildings.StartUnlockBuild(SMITHY);
	const { Label_desc, Label_count_down, Button_sure } = await town.open("WinBuildAd", SMITHY);
	expect(Label_desc.text).toBe("广告之后，立马修建好【铁匠铺】！");
	expect(Label_count_down.text).toMatch(/^00:\d\d:\d\d$/);

	// Changes the save data without an event, so the window does not learn of it. That is why the
	// last check covers only the other case.
	if (isReady) town.save.build.builds[SMITHY].unlocks = true;
	await town.tap(Button_sure.node);
	await town.run(0.5, 0.1);
	expect([town.save.build.builds[SMITHY].unlocks, town.save.global.itemDict[4]]).toEqual([true, cards]);
	if (!isReady) expect(() => town.window("WinBuildAd")).toThrow("not open");
});
