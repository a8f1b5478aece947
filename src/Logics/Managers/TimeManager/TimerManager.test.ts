/*
 * Checks the three kinds of timers: game time, the game clock and real time. The tests call
 * `OnUpdate` themselves with chosen frame lengths, so game time moves only as far as they say,
 * while `run` moves real time.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { TimerManager } from "./TimerManager";

const NOON = 1_800_000_000_000;

let run: HeadlessRun;
let timers: TimerManager;
let heard: unknown[];

// `OnInit` restarts the ids, so the first timer of each test has id 1. The test of `Wait` relies
// on this.
beforeEach(() => {
	run = new HeadlessRun();
	timers = new TimerManager();
	timers.OnInit();
	heard = [];
});

const hear = (...what: unknown[]) => heard.push(...what);
const take = () => heard.splice(0);

describe("game time", () => {
	test("after a long frame, the missed calls follow, one per frame", () => {
		// The first frame brings 3500 ms: one call, 2500 left. The next two frames leave 1510 and
		// 520, the fourth reaches only 530, and the last reaches 1030 and fires again.
		timers.SetIntervalInGame_ms(hear, 1000, "tick");
		const calls = [3.5, 0.01, 0.01, 0.01, 0.5].map((dt) => {
			timers.OnUpdate(dt, NOON);
			return take().length;
		});
		expect(calls).toEqual([1, 1, 1, 0, 1]);
	});

	test("a wait ends in the first frame after its time, and resolves with the id of its timer", async () => {
		const waits = [timers.Wait(3), timers.Wait(0)];
		for (const wait of waits) wait.then(hear);
		timers.OnUpdate(2.9, NOON);
		await run.step();
		expect(take()).toEqual([2]);
		timers.OnUpdate(0.1, NOON);
		await run.step();
		expect(take()).toEqual([1]);
	});

	test("a timer can stop another timer, and a timer that throws an error does not stop the others", () => {
		// `last` is assigned further down, but the callback reads it only during `OnUpdate`.
		timers.SetTimeOutInGame_s(() => timers.ClearInterval(last), 1);
		timers.SetTimeOutInGame_s(() => {
			throw new Error("broken timer");
		}, 1);
		timers.SetTimeOutInGame_s(hear, 1, "third");
		const last = timers.SetIntervalInGame_s(hear, 1, "ended before its turn");
		timers.OnUpdate(1, NOON);
		timers.OnUpdate(1, NOON);
		expect(take()).toEqual(["third"]);
		expect(run.console.texts("error")).toEqual([expect.stringContaining("broken timer")]);
	});
});

test("`SetTiming` calls back when the game clock reaches the time stamp, at most a few frames late", () => {
	timers.SetTiming(hear, NOON + 2500, "now");
	let time = 0;
	// The clock is checked at 990, 1990, 2250, 2370 and 2500 ms, because the checks get closer
	// near the end. The loop then adds another 10.
	for (; heard.length === 0; time += 10) timers.OnUpdate(0.01, NOON + time);
	expect(time).toBeGreaterThanOrEqual(2500);
	expect(time).toBeLessThan(2540);
});

test("real-time timers run without frames, accept very long delays, and stop with the manager", async () => {
	timers.SetIntervalInApp_s(hear, 1, "second");
	// This delay is far above the roughly 24.8 days that a browser's `setTimeout` can hold, where
	// it would fire at once.
	timers.SetTimeOutInApp_s(hear, 9999 * 86400, "in thirty years");
	timers.ClearTimeOut(timers.SetTimeOutInApp_ms(hear, 10, "cancelled"));
	await run.hide(2500);
	expect(take()).toEqual(["second", "second"]);
	timers.OnDispose();
	await run.hide(2500);
	expect(take()).toEqual([]);
});
