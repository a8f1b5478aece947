import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { TimerManager } from "./TimerManager";

const NOON = 1_800_000_000_000;

let run: HeadlessRun;
let timers: TimerManager;
let heard: unknown[];

beforeEach(() => {
	run = new HeadlessRun();
	timers = new TimerManager();
	timers.OnInit();
	heard = [];
});

const hear = (...what: unknown[]) => heard.push(...what);
const take = () => heard.splice(0);

describe("game time", () => {
	test("a long frame is made up for, one call a frame", () => {
		timers.SetIntervalInGame_ms(hear, 1000, "tick");
		const calls = [3.5, 0.01, 0.01, 0.01, 0.5].map((dt) => {
			timers.OnUpdate(dt, NOON);
			return take().length;
		});
		expect(calls).toEqual([1, 1, 1, 0, 1]);
	});

	test("a wait ends in the first frame that reaches it, and gives its timer's id", async () => {
		const waits = [timers.Wait(3), timers.Wait(0)];
		for (const wait of waits) wait.then(hear);
		timers.OnUpdate(2.9, NOON);
		await run.step();
		expect(take()).toEqual([2]);
		timers.OnUpdate(0.1, NOON);
		await run.step();
		expect(take()).toEqual([1]);
	});

	test("timers may end each other, and one that fails is over and stops nobody", () => {
		timers.SetTimeOutInGame_s(() => timers.ClearInterval(last), 1);
		timers.SetTimeOutInGame_s(() => {
			throw new Error("no work today");
		}, 1);
		timers.SetTimeOutInGame_s(hear, 1, "third");
		const last = timers.SetIntervalInGame_s(hear, 1, "ended before its turn");
		timers.OnUpdate(1, NOON);
		timers.OnUpdate(1, NOON);
		expect(take()).toEqual(["third"]);
		expect(run.console.texts("error")).toEqual([expect.stringContaining("no work today")]);
	});
});

test("a moment of the game clock is met within a frame", () => {
	timers.SetTiming(hear, NOON + 2500, "now");
	let time = 0;
	for (; heard.length === 0; time += 10) timers.OnUpdate(0.01, NOON + time);
	expect(time).toBeGreaterThanOrEqual(2500);
	expect(time).toBeLessThan(2540);
});

test("the wall clock needs no frames, takes any delay, and is silent after the end", async () => {
	timers.SetIntervalInApp_s(hear, 1, "second");
	timers.SetTimeOutInApp_s(hear, 9999 * 86400, "in thirty years");
	timers.ClearTimeOut(timers.SetTimeOutInApp_ms(hear, 10, "cancelled"));
	await run.hide(2500);
	expect(take()).toEqual(["second", "second"]);
	timers.OnDispose();
	await run.hide(2500);
	expect(take()).toEqual([]);
});
