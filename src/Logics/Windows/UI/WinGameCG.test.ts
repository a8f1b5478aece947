/*
 * Plays the opening cartoon in a simulated town, once without taps and once with them. Progress is
 * measured by counting the console lines that the window writes for each panel. Both tests share
 * one town, so the log is emptied before each.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeAll, beforeEach, expect, test, vi } from "vitest";

let town: Town;
let ended: ReturnType<typeof vi.fn>;

beforeAll(async () => {
	town = await newTown();
});

beforeEach(async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	ended = vi.fn(async () => {});
	// The replacement records the calls and keeps the real guide from starting when the cartoon
	// ends.
	vi.spyOn(Managers.GuideMgr, "TriggerSubGuide").mockImplementation(ended as never);
	town.console.lines.length = 0;
});

const panels = () => town.console.texts("log").filter((text) => text.startsWith("当前播放:")).length;

async function isOpen(): Promise<boolean> {
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	return BFW.UIMgr.IsOpening("WinGameCG");
}

test("without taps: all panels appear, the page changes after four panels, and the window closes", async () => {
	const { Node_GameCG } = await town.open("WinGameCG");
	await town.until(() => panels() === 4);
	expect(Node_GameCG.children[0].active).toBe(true);
	// The fifth panel opens the second page, so the first page must be hidden by now.
	await town.until(() => panels() === 5);
	expect(Node_GameCG.children[0].active).toBe(false);
	await town.until(() => ended.mock.calls.length > 0, 40);
	await town.run(1, 0.1);
	expect([panels(), ended.mock.calls, await isOpen()]).toEqual([9, [[501001]], false]);
});

test("a tap shows the next panel after the current panel has ended; the skip button closes the window", async () => {
	const { Node_next, Node_jump } = await town.open("WinGameCG");
	town.fingers.tap(Node_next);
	// The second panel must not appear yet, because the first clip is still running.
	expect(panels()).toBe(1);
	await town.run(1, 0.1);
	town.fingers.tap(Node_next);
	expect(panels()).toBe(2);
	await town.tap(Node_jump);
	await town.run(10, 0.1);
	// The count stays at 2 during the extra time, which shows that no panel follows after the
	// skip.
	expect([panels(), ended.mock.calls.length, await isOpen()]).toEqual([2, 1, false]);
});
