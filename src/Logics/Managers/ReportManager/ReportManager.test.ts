/*
 * Checks which requests the report manager sends, using a fake HTTP client that records each
 * request and answers it at once. Before each test, a new headless run with empty storage, the
 * tables from disk and the two settings components are set up, and then a manager is created. The
 * account tests put an account into storage, or leave it empty, and look at the requests and the
 * saved result of `InitData`. The report tests start with a complete account, so that the recorded
 * requests are the reports alone.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { EnumReport, TableTool } from "@/Datas/TableConfig";
import { tablesFromDisk } from "@/Datas/tablesFromDisk";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { HttpClient, HttpRequest } from "@/Engine/Platform/HttpClient";
import { Node } from "@/Engine/Scene/Node";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import { ReportManager } from "./ReportManager";
import {
	ReportParams_Guide,
	type ReportParms,
	ReportParms_Business,
	ReportParms_LockStore,
	ReportParms_PlayerLevel,
	ReportParms_StoreLock_Worker,
} from "./ReportParms";

const SERVER = "https://report.example/Api/";
/**
 * `create_time` is in seconds. `Register` multiplies it by 1000, so the saved time stamp is
 * 1_700_000_000_000.
 */
const RESULT = { app_id: 77, token: "secret-token", create_time: 1_700_000_000 };
/**
 * Complete account of the current version. `InitData` sends nothing for it, because `app_id` and
 * `user_id` are set and `version` equals the manager's version.
 */
const ACCOUNT = { uid: "1", version: "V1.1.0", app_id: 77, user_id: "5", token: "secret-token" };

let run: HeadlessRun;
let reports: ReportManager;
let requests: HttpRequest[];
/**
 * Reply of the fake server. It is looked up again for each request, so a test can replace it after
 * the manager was created.
 */
let answer: (request: HttpRequest) => [status: number, text: string];

beforeEach(async () => {
	vi.stubEnv("VITE_REPORT_SERVER", SERVER);
	requests = [];
	answer = () => [200, JSON.stringify({ code: 200, msg: "success", result: RESULT })];
	const http: HttpClient = {
		send(request, notices) {
			// Recorded before `answer` runs, so a request is also counted if the answer throws.
			requests.push(request);
			notices.complete(...answer(request));
			return () => {};
		},
	};
	run = new HeadlessRun({ http });
	// Must come before the manager is used: `UpLoadConfig` and `Report` read their codes from the
	// tables.
	await TableTool.InitTable(tablesFromDisk);
	const start = new Node();
	start.addComponent(LaunchSetting);
	start.addComponent(GameSetting, (setting) => {
		setting.isOpenReport = true;
	});
	start.setParent(run.engine.scene.canvas);
	reports = new ReportManager();
});

/**
 * Empties the list as it reads it, so the next call returns only the requests sent since. Read
 * request bodies before calling this.
 */
const paths = () => requests.splice(0).map(({ address }) => address.replace(SERVER, ""));
const stored = () => JSON.parse(run.storage.get("Report_Info") ?? "null");
const store = (account: object) => run.storage.set("Report_Info", JSON.stringify(account));

describe("the account", () => {
	test("is created once, and its token is never logged", async () => {
		await reports.InitData();
		expect(JSON.parse(requests[0].body ?? "")).toMatchObject({ app_channel: "Web-Default", version_no: "V1.1.0" });
		expect(JSON.parse(requests[2].body ?? "").category[0]).toEqual({ 200000: "广告模块" });
		expect(paths()).toEqual(["User/activate", "User/register", "User/category"]);
		expect(stored()).toMatchObject({ app_id: 77, token: "secret-token", registerUserTimeStamp: 1_700_000_000_000 });

		// A second manager stands for the next start of the game. It finds the saved account in
		// the same storage.
		await new ReportManager().InitData();
		expect(paths()).toEqual([]);
		expect(run.console.texts().join()).not.toContain("secret");
	});

	// `JSON.stringify` drops the undefined `user_id`, so that account is stored without the field.
	// An account without `app_id` is replaced as a whole, which is why it goes through all three
	// requests of a first start.
	test.each([
		{ why: "of an older version is renewed", account: { ...ACCOUNT, version: "V1.0.0" }, asks: "reset_token category" },
		{ why: "without a user is registered", account: { ...ACCOUNT, user_id: undefined }, asks: "register" },
		{ why: "that is not active is created again", account: { uid: "1" }, asks: "activate register category" },
	])("$why, but only once", async ({ account, asks }) => {
		store(account);
		await reports.InitData();
		expect(paths()).toEqual(asks.split(" ").map((name) => `User/${name}`));
		await new ReportManager().InitData();
		expect(paths()).toEqual([]);
	});

	test("that is damaged is created again", async () => {
		run.storage.set("Report_Info", "{broken");
		await reports.InitData();
		expect(stored().app_id).toBe(77);
	});

	test("is also created on old phones without `URL.canParse`", async () => {
		vi.stubGlobal("URL", class {});
		// Restores the global `URL` even if `InitData` fails, so that later tests get the real
		// class.
		await reports.InitData().finally(vi.unstubAllGlobals);
		expect(stored().app_id).toBe(77);
	});

	test("is not requested if the build names no server", async () => {
		vi.stubEnv("VITE_REPORT_SERVER", "");
		await reports.InitData();
		expect(requests).toEqual([]);
	});

	// The refusal has HTTP status 200, code 200 and even a result. Only its `msg` differs from
	// that of a successful answer, and this alone must keep the account from being saved.
	test.each<[why: string, typeof answer]>([
		["a server error", () => [500, ""]],
		["a refusal", () => [200, '{"code":200,"msg":"no","result":{"app_id":1,"token":"x"}}']],
		["an answer that is not JSON", () => [200, "<html>"]],
		[
			"a blocked connection",
			() => {
				// Thrown inside `send` itself, not reported through the notices. `InitData` must
				// still finish without an error.
				throw new Error("blocked");
			},
		],
	])("is not saved after %s", async (_why, reply) => {
		answer = reply;
		await reports.InitData();
		// Storage stays empty, so the next start finds no account and begins again with the
		// activation.
		expect(stored()).toBeNull();
	});
});

describe("a report", () => {
	beforeEach(async () => {
		// Runs after the outer setup, which has just created an empty storage and an empty request
		// list.
		store(ACCOUNT);
		await reports.InitData();
	});

	// Without values, the last code becomes the value: 200000, 201000, 200001 turn into
	// {"200000":{"201000":200001}}. Custom reports also lose their outer type code. For
	// `ReportParms_Business(0)`, the 0 is left out, so the data is {700000: 714000}. Removing the
	// type leaves the bare number 714000, which is sent as {"714000":{}}.
	test.each<[report: EnumReport, parms: ReportParms | null, path: string, body: string]>([
		[EnumReport.eAdc_power, null, "Advert/report_ad", '{"200000":{"201000":200001}}'],
		[EnumReport.es升级, new ReportParms_PlayerLevel(5), "Game/games_report", '{"400000":{"400001":5}}'],
		[EnumReport.ej加钱_充值1, null, "Game/games_report", '{"600000":{"601000":601001}}'],
		[EnumReport.es收购商店, new ReportParms_LockStore(3), "Game/custom_report", '{"704000":{"704001":3}}'],
		// Fields that are 0 are not sent, such as the index of the first staff seat.
		[
			EnumReport.es商店职员位解锁,
			new ReportParms_StoreLock_Worker(3, 0),
			"Game/custom_report",
			'{"706000":{"704001":3}}',
		],
		[EnumReport.es神秘人交易, new ReportParms_Business(0), "Game/custom_report", '{"714000":{}}'],
	])("%s is sent with its codes", (report, parms, path, body) => {
		reports.Report(report, parms);
		// There is no await before this check, so the request must have been sent by the time
		// `Report` returns.
		expect(requests).toMatchObject([
			{ address: SERVER + path, body, headers: [["Authorization", "Bearer secret-token"]], timeout: 2000 },
		]);
	});

	test("of the guide contains the description of its steps", () => {
		// Must come before the parameters are created, because their constructor reads the
		// descriptions. Step 501 has no row here, so its description is undefined and
		// `JSON.stringify` leaves it out of the body.
		TableTool.InitJson({ TGuideReport: { 500: { id: 500, desc: "开店" } } });
		reports.Report(EnumReport.ey引导, new ReportParams_Guide(500, 501));
		expect(requests[0].body).toBe('{"500000":{"500":"开店"}}');
	});

	test("of rewards is sent only if the rewards contain diamonds", () => {
		// In a list, only the first element is compared as the id, so the 1 in [3, 1] does not
		// count as diamonds.
		reports.Report_Reward(EnumReport.ej加钱_升级奖励, [{ id: 2 }, [3, 1]]);
		reports.Report_Reward(EnumReport.ej加钱_升级奖励, [{ id: 1 }, [1, 5]]);
		expect(requests).toHaveLength(1);
	});

	test("is not sent while reports are turned off, or without an account", () => {
		// This manager never ran `InitData`, so it has no account. The next call uses a manager
		// with an account and depends on the switch alone, which is read again for each report.
		new ReportManager().Report(EnumReport.es升级);
		GameSetting.Instance.isOpenReport = false;
		reports.Report(EnumReport.es升级);
		expect(requests).toEqual([]);
	});
});

test("address parameters are sorted by name", () => {
	// The array is written as the JSON text [1] and then encoded. The "&" inside a value is
	// encoded too, so it cannot be taken for the start of another parameter.
	expect(reports.parseParams({ b: [1], a: "x&y" })).toBe("a=x%26y&b=%5B1%5D");
});
