/*
 * Plays notices on the HUD of one town that all tests share. Notices come in through global events
 * or straight through `NoticeMgr`, `town.run` moves the time on, and the text in the HUD is
 * compared. Because the town is shared, each test starts by clearing the notices left by the one
 * before. The running times depend on the animations: 0.5 s to appear and 0.3 s to disappear.
 */
import { SMITHY, STATUE, TAVERN } from "@tests/ids";
import { Town } from "@tests/Town";
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { BehaviorOf } from "@/Core/BaseFrameWork/UI/Windows";
import { EnumNotice } from "@/Datas/TableConfig";
import { RichText } from "@/Engine/Text/RichText";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "../Managers";

const WINE = 101;
const { eUpdateMarketFullState, eNotEnoughMonsterCount, eUpdateSponsors } = EnumGlobalEvent;
const [FULL, FEW, SPONSOR] = ["市场爆仓了！", "怪物紧缺！", "赞助商出现！"];

let town: Town;
let hud: BehaviorOf<"WinHud">;

beforeAll(async () => {
	const unlocked = { unlocks: true };
	town = await Town.open({
		save: { global: { playerLevel: 5 }, build: { builds: { [TAVERN]: unlocked, [SMITHY]: unlocked } } },
	});
	hud = await town.open("WinHud");
});

beforeEach(async () => {
	Managers.NoticeMgr.SearchRemoveNoticeList(() => true);
	// 0.5 s is longer than the closing animation of 0.3 s, so the bubble is really hidden before
	// the test begins.
	await town.run(0.5, 0.1);
	expect(shownText()).toBe("");
});

/** Returns the text of the notice that is shown now. Returns an empty text if there is none. */
function shownText(): string | undefined {
	return hud.Node_notice.active ? hud.Node_notice.getComponentInChildren(RichText)?.text : "";
}

/** Returns the texts of the notices that are shown one after the other. */
async function shownTexts(rounds: number): Promise<unknown[]> {
	const heard: unknown[] = [];
	for (let i = 0; i < rounds; i++) {
		// One round takes 0.3 + 2.3 = 2.6 s, and the text is read near its beginning. The round
		// has to fit the time that one notice stays, or the readings drift and a notice is skipped
		// or read twice.
		await town.run(0.3, 0.1);
		heard.push(shownText());
		await town.run(2.3, 0.1);
	}
	return heard;
}

test("new notices are shown once, the most urgent first, and then repeated in turn until they are removed", async () => {
	const { EventMgr } = BFW;
	// The second event must not add a second notice: the expected list has `FULL` once per turn.
	for (const _ of [1, 2]) EventMgr.EmitInCurFrame(eUpdateMarketFullState, true);
	EventMgr.EmitInCurFrame(eUpdateSponsors, true);
	EventMgr.EmitInCurFrame(eNotEnoughMonsterCount, true);
	// The sponsor event came before the monster event, but the queue is sorted by weight, so `FEW`
	// overtakes `SPONSOR`. From the fourth text on, the old notices repeat in the same order.
	expect(await shownTexts(7)).toEqual([FULL, FEW, SPONSOR, FULL, FEW, SPONSOR, FULL]);

	EventMgr.EmitInCurFrame(eNotEnoughMonsterCount, false);
	expect(await shownTexts(2)).not.toContain(FEW);
	EventMgr.EmitInCurFrame(eUpdateSponsors, false);
	// The event with `false` would not remove this notice, so it is removed directly.
	Managers.NoticeMgr.RemoveNotice(EnumNotice.eMarketFull);
	await town.run(0.4, 0.1);
	expect(shownText()).toBe("");
});

test("a notice that is added during the closing animation is still shown", async () => {
	const { NoticeMgr } = Managers;
	NoticeMgr.AddNotice({ noticeId: EnumNotice.eMarketFull });
	await town.run(0.3, 0.1);
	NoticeMgr.RemoveNotice(EnumNotice.eMarketFull);
	await town.run(0.1, 0.1);
	// The closing animation has run for 0.1 of its 0.3 s. The manager still counts as playing, so
	// the notice waits in the queue until the end of the animation starts it.
	NoticeMgr.AddNotice({ noticeId: EnumNotice.ePostBack });
	await town.run(0.5, 0.1);
	expect(shownText()).toBe("马车回来了哦~");

	NoticeMgr.RemoveNotice(EnumNotice.ePostBack);
	expect(NoticeMgr.CheckRepeat(EnumNotice.ePostBack)).toBe(false);
});

test("missing goods: the notice stays until the store has goods again", async () => {
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eHeroCantBuyItemList, [WINE]);
	// The undefined entry must be skipped without an error.
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eUpdateBuildingCrowedState, [WINE, undefined]);
	expect(await shownTexts(3)).toEqual(["商品紧缺！", "排队拥挤了！", "商品紧缺！"]);

	// `true` means that the store has enough goods, despite the method's name.
	vi.spyOn(town.stores, "CheckStoreStillLackCargo").mockReturnValue(true);
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eeBuildAddItemUpdate, WINE);
	expect(await shownTexts(2)).toEqual(["排队拥挤了！", "排队拥挤了！"]);
	// 111 is the id of a building item, not of a store. The listener finds the store and the goods
	// from it, and both must match the notice.
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildSeatUpdate, 111);
	await town.run(0.4, 0.1);
	expect(shownText()).toBe("");
});

test("a tap on a notice leads to the right window or building", async () => {
	// Replaces the real method, so the taps only record which window would open.
	const open = vi.spyOn(BFW.UIMgr, "Open").mockResolvedValue();
	const gone = town.recordEvents(EnumGlobalEvent.eGotoBuild);
	const tapOn = async (noticeId: EnumNotice, param?: { storeId: number; itemId?: number }) => {
		Managers.NoticeMgr.AddNotice({ noticeId, param });
		// 0.8 s is past the 0.5 s of the appearing animation, so the tap hits a notice that is
		// fully shown.
		await town.run(0.8, 0.1);
		await town.tap(hud.Node_notice);
		Managers.NoticeMgr.RemoveNotice(noticeId);
		await town.run(0.5, 0.1);
	};

	await tapOn(EnumNotice.eLackItem, { storeId: TAVERN, itemId: WINE });
	expect(open).toHaveBeenLastCalledWith("WinBuildStore", { storeId: TAVERN, itemId: WINE, staffIndex: 0 });
	await tapOn(EnumNotice.ePostBack);
	expect(open).toHaveBeenLastCalledWith("WinPost", undefined);

	// Forgets the earlier calls, so that the last check counts only the tap about the finished
	// building.
	open.mockClear();
	await tapOn(EnumNotice.eBuildStoreFinish, { storeId: SMITHY });
	expect(gone).toEqual([[EnumGlobalEvent.eGotoBuild, SMITHY]]);
	expect(open).not.toHaveBeenCalled();
	// The next tests open real windows and need the real method again.
	open.mockRestore();
});

test.each([
	{ what: "store", storeId: TAVERN, visit: () => town.open("WinBuildStore", { storeId: TAVERN }) },
	{ what: "hero statue", storeId: STATUE, visit: () => town.open("WinAchive") },
])("a visit to the new $what removes the notice about it", async ({ storeId, visit }) => {
	Managers.NoticeMgr.AddNotice({ noticeId: EnumNotice.eBuildStoreFinish, param: { storeId } });
	await visit();
	// Without a parameter, `CheckRepeat` looks for a finished notice about any building.
	expect(Managers.NoticeMgr.CheckRepeat(EnumNotice.eBuildStoreFinish)).toBe(false);
});
