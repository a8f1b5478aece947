/*
 * Runs `Report` with both reporters, reading the console lines of a headless engine and replacing
 * `SDK.Report` with a mock that fills `sent`. The test sends the same seven reports twice, before
 * and after a successful `Init`, and compares what arrives.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SDK } from "@/Core/SDK/SDK";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { SDK_DataReport } from "./All/SDK_DataReport";
import { Simulation_DataReport } from "./All/Simulation_DataReport";
import { Report } from "./Report";

let run: HeadlessRun;
/** Reports that have reached the publisher. */
let sent: unknown[];

beforeEach(() => {
	run = new HeadlessRun();
	sent = [];
	// Answers any method name with a function that records the name and its arguments, so that no
	// publisher method has to be listed here.
	const publisher = new Proxy({} as never, {
		get:
			(_, name) =>
			(...args: unknown[]) =>
				sent.push([name, ...args]),
	});
	vi.spyOn(SDK, "Report").mockImplementation((tell) => tell(publisher));
});

afterEach(() => {
	vi.restoreAllMocks();
});

function reportAll(): void {
	Report.ReportProgressLaunch();
	Report.ReportProgressEnterMainScene();
	Report.ReportLogin({ openId: "player-7", timeStamp: 5000 });
	Report.ReportLogout({ timeStamp: 64_999 });
	Report.ReportCustom({ event: "quorin_game_show", data: { b: 1, a: 2 } });
	Report.ReportCustom({ event: "quorin_game_show", data: null });
	// The empty event name must leave no trace in either destination.
	Report.ReportCustom({ event: "", data: {} });
}

test("reports turned off: all reports are ignored; turned on: they go to the console and the publisher", () => {
	// The null entry shows that gaps in the list are skipped.
	const reporters = () => [new Simulation_DataReport(), null, new SDK_DataReport()];
	Report.Init("", reporters());
	// This `Init` ran while reports were off, so the list is still empty. Turning reports on now
	// is not enough to send anything.
	Report.IsOpen = true;
	reportAll();
	expect([...run.console.lines, ...sent]).toEqual([]);

	Report.Init("", reporters());
	reportAll();
	expect(run.console.texts("log").map((line) => line.trim())).toEqual([
		'模拟流程上报打点：{"initid":1,"initname":"启动APP"}',
		'模拟流程上报打点：{"initid":6,"initname":"进入主场景"}',
		"模拟登入上报打点",
		'模拟登出上报打点：{"onlinetime":59}',
		'模拟自定义上报打点：<事件：quorin_game_show>, <参数：{"b":1,"a":2}>',
		"模拟自定义上报打点：<事件：quorin_game_show>",
	]);
	expect(sent).toEqual([
		["ReportGameProgress", { initid: 1, initname: "启动APP" }],
		["ReportGameProgress", { initid: 6, initname: "进入主场景" }],
		["ReportUserLogin", "player-7", 5000],
		["ReportUserLogout", 64_999],
		["ReportCustomEvent", "quorin_game_show", { b: 1, a: 2 }],
		["ReportCustomEvent", "quorin_game_show", null],
	]);
});
