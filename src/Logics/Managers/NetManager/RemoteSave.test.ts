import { beforeEach, expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { HttpNotices, HttpRequest } from "@/Engine/Platform/HttpClient";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { RemoteSave } from "./RemoteSave";

vi.mock("@/Logics/Managers/Managers", () => {
	const ReportMgr = { Url: "https://report.example/Api/", AccountInfo: { token: "secret" } };
	return { Managers: { ReportMgr } };
});

let run: HeadlessRun;
let asked: HttpRequest[];
let answer: (notices: HttpNotices) => void;

beforeEach(() => {
	asked = [];
	const send = (request: HttpRequest, notices: HttpNotices) => {
		asked.push(request);
		answer(notices);
		return () => {};
	};
	run = new HeadlessRun({ http: { send } });
});

function switchOn(IsRequestSaveData: boolean): void {
	vi.spyOn(GameSetting, "Instance", "get").mockReturnValue({ IsRequestSaveData } as GameSetting);
}

test.each<[why: string, answer: typeof answer, data: object]>([
	[
		"the copy",
		(notices) => notices.complete(200, '{"code":200,"result":{"user_data":{"qz__test":1}}}'),
		{ qz__test: 1 },
	],
	["nothing for a new player", (notices) => notices.complete(200, '{"code":200}'), {}],
	["nothing when it refuses", (notices) => notices.complete(200, '{"code":401,"msg":"请登录"}'), {}],
	["nothing when it is away", (notices) => notices.error("away"), {}],
])("the report server gives %s, and nobody reads the token in a log", async (_why, reply, data) => {
	switchOn(true);
	answer = reply;
	expect(await RemoteSave.RemoteLoadUserData()).toEqual(data);
	expect(asked[0].address).toBe("https://report.example/Api/Game/get_data");
	expect(asked[0].headers).toContainEqual(["Authorization", "Bearer secret"]);
	expect(run.console.texts().join()).not.toMatch(/secret|Authorization/);
});

test("without the switch nothing leaves the device", async () => {
	switchOn(false);
	RemoteSave.RemoteSaveUserData(() => ({}));
	expect(await RemoteSave.RemoteLoadUserData()).toEqual({});
	expect(asked).toEqual([]);
});
