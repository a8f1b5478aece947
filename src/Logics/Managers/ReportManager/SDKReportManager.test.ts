/*
 * Calls the methods of `SDKReportManager` on real tables and compares the events that arrive at
 * `Report.ReportCustom`. The table of cases pairs a call with the event name and data it must
 * produce, and a case without an event expects silence. The setup has to fill the tables and the
 * player's level first, because the reports read both. The chest tasks have a separate test, which
 * compares only their results.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { EnumAdType, TableTool } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Report } from "@/Report/Report";
import { NetData } from "../NetManager/NetData";
import { SDKReportManager } from "./SDKReportManager";

const { eAd_power } = EnumAdType;

beforeAll(async () => {
	new HeadlessRun();
	await TableTool.InitTable(tablesFromDisk);
	// `sendTask` reads the level from here, so the expected task events contain `level: 7`. The
	// cast allows a save that has only this field.
	NetData.StorageData = { global: { playerLevel: 7 } } as never;
});

/**
 * The description of the `eAd_power` row in `TAdInfo`. `sendAd` copies it into two fields, so both
 * are expected to be equal.
 */
const PLACE = "体力（点击广告）";
const AD = { ad_type: "激励广告", ad_position: PLACE, ad_position_type: PLACE, rit_id: "" };

/**
 * `taskid` is text and `level` is a number, as in the sent data. The comparison as JSON tells "3"
 * from 3.
 */
function task(tasktype: string, taskid: string, taskname: string, taskresult: string) {
	return ["quorin_game_task", { tasktype, taskid, taskname, taskresult, level: 7 }];
}

/** Also compares the order of the fields, because the order must not change. */
test.each<[what: string, send: (reports: SDKReportManager) => void, ...event: unknown[]]>([
	[
		"a new player level is reported",
		(to) => to.ReportPlayerUpgrade(3, 4),
		"quorin_game_levelup",
		{ beflevel: 3, aflevel: 4 },
	],
	[
		"a change of money is reported",
		(to) => to.ReportMoneyChange(2, -50, 10, "升级"),
		"quorin_game_moneyflow",
		{ moneytype: 2, addorreduce: 0, mchange: -50, moneyleft: 10, reason: "升级" },
	],
	[
		"a guide step without a description is reported",
		(to) => to.ReportGuideComplete(-1),
		"quorin_game_guide",
		{ guideid: -1, guidedesc: "" },
	],
	["an ad button that appears is reported", (to) => to.ReportAdButtonShow(eAd_power), "quorin_game_button_show", AD],
	["a tap on an ad button is reported", (to) => to.ReportAdButtonClick(eAd_power), "quorin_game_button_click", AD],
	[
		"the start of a video is reported",
		(to) => to.ReportAdShow(eAd_power),
		"quorin_game_show",
		{ ...AD, rit_scene: "0", rit_scene_describe: PLACE },
	],
	[
		"a skipped video is reported as skipped",
		(to) => to.ReportAdShowEnd(eAd_power, true, true),
		"quorin_game_show_end",
		{ ...AD, result: "跳过" },
	],
	[
		"a completely watched video is reported as a success",
		(to) => to.ReportAdShowEnd(eAd_power, false, true),
		"quorin_game_show_end",
		{ ...AD, result: "成功" },
	],
	[
		"a video that was closed early is reported as a failure",
		(to) => to.ReportAdShowEnd(eAd_power, false, false),
		"quorin_game_show_end",
		{ ...AD, result: "失败" },
	],
	["a video at an unknown place is not reported", (to) => to.ReportAdShow(0 as never)],
	[
		"a completed novice task is reported",
		(to) => to.ReportFinishNewPlayerTask(3),
		...task("新手任务", "3", "3", "完成"),
	],
	["a completed daily task is reported", (to) => to.ReportFinishDayTask(3), ...task("每日任务", "3", "3", "完成")],
	["a week card is reported", (to) => to.ReportFinishVipCar(1), ...task("VIP卡", "1", "周卡", "完成")],
	[
		"a completed seven-day goal is reported",
		(to) => to.ReportFinish7Task(1),
		...task("7日活动", "1", "第1天目标", "完成"),
	],
	[
		"an unlocked building is reported",
		(to) => to.ReportUnlockBuild(1),
		"quorin_game_unlock",
		{ unlockname: "解锁酒馆" },
	],
	["an unknown building is not reported", (to) => to.ReportUnlockBuild(-1)],
])("%s", (_what, send, ...event) => {
	// Spying again on a method that is already watched returns the same spy, so the calls of the
	// previous case must be cleared.
	const sent = vi.spyOn(Report, "ReportCustom").mockClear();
	send(new SDKReportManager());
	const events = sent.mock.calls.map(([{ event, data }]) => [event, data]);
	// `toEqual` on the objects would ignore the order of the fields, but their JSON text differs
	// when the order does. `event` holds the name and the data, or is empty if nothing may be
	// sent.
	expect(JSON.stringify(events)).toBe(JSON.stringify(event.length > 0 ? [event] : []));
});

// The three calls differ only in the flags that they pass on to `ReportBoxTask`, so the order of
// the results shows that each call chooses its own.
test("a chest task is reported when it starts, succeeds and fails", () => {
	const sent = vi.spyOn(Report, "ReportCustom").mockClear();
	const reports = new SDKReportManager();
	reports.ReportStartBoxTask(1);
	reports.ReportFinishBoxTask(1);
	reports.ReportUnFinishBoxTask(1);
	expect(sent.mock.calls.map(([{ data }]) => (data as { taskresult: string }).taskresult)).toEqual([
		"参与",
		"完成",
		"失败",
	]);
});
