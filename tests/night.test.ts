/*
 * Checks what the game does after hours of absence. The first test starts timers on three
 * different clocks and lets a night pass in two ways. The second test follows the order of two
 * windows, which must not be open together.
 */
import { expect, test } from "vitest";
import { guidedSave } from "./guidedSave";
import { newTown } from "./newTown";
import type { Town } from "./Town";
import { HOUR } from "./times";

// `sendToBackground` takes milliseconds and `step` takes seconds, so the second case is a single
// step of 28,800 seconds.
test.each([
	{ why: "the game is in the background for a night", pass: (town: Town) => town.sendToBackground(8 * HOUR) },
	{ why: "the device sleeps for a night with the game open", pass: (town: Town) => town.step((8 * HOUR) / 1000) },
])("$why: each timer fires once", async ({ pass }) => {
	const town = await newTown();
	const { Managers } = await import("@/Logics/Managers/Managers");
	const { TimerMgr, NetMgr } = Managers;
	const fired: string[] = [];
	const fire = (name: string) => fired.push(name);
	TimerMgr.SetTimeOutInGame_s(fire, 5, "game time");
	TimerMgr.SetTimeOutInApp_s(fire, 3600, "wall clock");
	TimerMgr.SetTiming(fire, town.clock.now() + 2 * HOUR, "game clock");

	await pass(town);
	await NetMgr.RemoteSyncTimeStamp();
	// Game time may stand still during the night, so these ten seconds let the timer of five
	// seconds end.
	await town.run(10, 1);
	// The order is not checked, but a timer that fires twice would add an entry.
	expect(fired.sort()).toEqual(["game clock", "game time", "wall clock"]);
});

test("a player returns while a guide waits: first the guide is shown, and then the offline earnings", async () => {
	const now = new Date(2027, 3, 5, 8).getTime();
	const global = { playerLevel: 3, lastLoginTime: now - 8 * HOUR };
	const build = { builds: { 1: { unlocks: true } } };
	const town = await newTown({ isGuided: true, now, save: { ...guidedSave, global, build } });
	await town.enter();
	await town.run(2, 0.1);
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const open = () => ["WinGuideDialog", "WinOffline"].filter((key) => BFW.UIMgr.IsOpening(key));
	expect(open()).toEqual(["WinGuideDialog"]);

	const { Follower } = await import("./Guide/Follower");
	// The offline earnings may open once the follower has brought the guide to its end.
	await new Follower(town).follow(2);
	expect(open()).toEqual(["WinOffline"]);

	// The start of a guide closes all windows. The game must then open the offline earnings again.
	(await import("@/Logics/Commons/CommonHelper")).CommonHelper.CloseAllWindow();
	await town.run(2, 0.1);
	await town.tap(town.window("WinOffline").Button_get.node);
	await town.run(2, 0.1);
	expect(open()).toEqual([]);
});
