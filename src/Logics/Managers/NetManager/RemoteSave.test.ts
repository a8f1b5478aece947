/*
 * Checks how `RemoteSave` turns the replies of the report server into save data, and that the
 * setting can switch the traffic off. A fake `send` notes each request and answers it at once with
 * the current `answer`, so a test must set `answer` before it loads.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { HttpCallbacks, HttpRequest } from "@/Engine/Platform/HttpClient";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { RemoteSave } from "./RemoteSave";

// Vitest moves this call above the imports, so `RemoteSave` gets the fake manager too. The factory
// must create its values itself, because variables of this file are not ready by then.
vi.mock("@/Logics/Managers/Managers", () => {
	const ReportMgr = { Url: "https://report.example/Api/", AccountInfo: { token: "secret" } };
	return { Managers: { ReportMgr } };
});

let run: HeadlessRun;
let requests: HttpRequest[];
let answer: (callbacks: HttpCallbacks) => void;

beforeEach(() => {
	// Without a new list, `requests[0]` could be a request of an earlier test.
	requests = [];
	const send = (request: HttpRequest, callbacks: HttpCallbacks) => {
		requests.push(request);
		// `answer` is read only when a request is sent, so a test can still set it after this
		// setup.
		answer(callbacks);
		return () => {};
	};
	run = new HeadlessRun({ http: { send } });
});

function switchOn(IsRequestSaveData: boolean): void {
	vi.spyOn(GameSetting, "Instance", "get").mockReturnValue({ IsRequestSaveData } as GameSetting);
}

test.each<[why: string, answer: typeof answer, data: object]>([
	[
		"a reply with the saved copy",
		(callbacks) => callbacks.complete(200, '{"code":200,"result":{"user_data":{"qz__test":1}}}'),
		{ qz__test: 1 },
	],
	["a reply without a copy, for a new player", (callbacks) => callbacks.complete(200, '{"code":200}'), {}],
	["a reply with an error", (callbacks) => callbacks.complete(200, '{"code":401,"msg":"请登录"}'), {}],
	["no reply", (callbacks) => callbacks.error("away"), {}],
])("$0 from the report server: the loaded data is $2, and the token is not in the log", async (_why, reply, data) => {
	switchOn(true);
	answer = reply;
	expect(await RemoteSave.RemoteLoadUserData()).toEqual(data);
	expect(requests[0].address).toBe("https://report.example/Api/Game/get_data");
	expect(requests[0].headers).toContainEqual(["Authorization", "Bearer secret"]);
	// The reply with code 401 makes `RemoteCompanyPost` write to the console, so there this check
	// has a real message to search.
	expect(run.console.texts().join()).not.toMatch(/secret|Authorization/);
});

test("remote saving is switched off: no request is sent", async () => {
	switchOn(false);
	RemoteSave.RemoteSaveUserData(() => ({}));
	expect(await RemoteSave.RemoteLoadUserData()).toEqual({});
	expect(requests).toEqual([]);
});
