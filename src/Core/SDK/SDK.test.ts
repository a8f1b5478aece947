/*
 * Tests the `SDK` module in a headless engine, with `EditorSDK` as the platform. The tests cover
 * how a platform is registered, chosen and loaded, and which answers and log lines come back when
 * a part is missing or fails. Each test starts with fresh modules and must register its own
 * platform.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import type { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { ABS_SDK } from "./Base/ABS_SDK";

const CONFIG = {} as never;
let run: HeadlessRun;
let SDK: typeof import("./SDK").SDK;
let EditorSDK: new () => ABS_SDK;

/** Loads all modules again before each test, because `SDK` keeps its chosen platform. */
beforeEach(async () => {
	// Must come before the imports below, which would otherwise return the cached modules with the
	// platform of an earlier test.
	vi.resetModules();
	const { HeadlessRun } = await import("@/Engine/Headless/HeadlessRun");
	run = new HeadlessRun();
	({ SDK } = await import("./SDK"));
	({ EditorSDK } = await import("./Webs/Editor/EditorSDK"));
});

test("only a registered platform can be chosen, and only once; a second registration replaces the first", async () => {
	const [first, second] = [new EditorSDK(), new EditorSDK()];
	SDK.RegisterSDK(1, 0, first);
	SDK.RegisterSDK(1, 0, second);
	// The spy is on the second SDK, so its one call proves that the later registration won.
	const chosen = vi.spyOn(second, "Init");
	for (const [environment, platform] of [
		[1, 5],
		[2, 0],
	]) {
		// The first pair has a known environment but an unknown platform, the second an unknown
		// environment. Neither failure uses up the single choice, because the next `Init`
		// succeeds.
		await expect(SDK.Init(environment, platform, CONFIG)).rejects.toBeUndefined();
	}
	await SDK.Init(1, 0, CONFIG);
	await expect(SDK.Init(1, 0, CONFIG)).rejects.toBeUndefined();

	expect(chosen).toHaveBeenCalledOnce();
	expect(first.Login).toBeNull();
	expect(SDK.DeviceId).toBe("");
	expect(run.console.texts("error")).toEqual([
		"不存在环境<1>的平台<5>",
		"不存在环境<2>的平台<0>",
		"不存在环境<1>的平台<0>",
	]);
});

test("SDKs registered by a load function: only the chosen SDK is loaded", async () => {
	const load = vi.fn(async () => new EditorSDK());
	const notChosen = vi.fn();
	SDK.RegisterSDK(3, 1, load);
	SDK.RegisterSDK(3, 2, notChosen);
	await SDK.Init(3, 1, CONFIG);
	// The counts 1 and 0 show that the load function of the other platform was not even called.
	expect([load.mock.calls.length, notChosen.mock.calls.length]).toEqual([1, 0]);
	expect(await SDK.Login()).toMatchObject({ IsSuccess: true });
});

describe("a part of the platform is missing or fails, and the game continues", () => {
	// Shows whether a callback runs. Analytics, privacy pages and permissions log only the missing
	// part, so they never call it; for own methods its error is logged.
	const fail = () => {
		throw new Error("broken");
	};

	// Each row holds a name, the call, the expected answer and the only log line, written as
	// `level: text`.
	test.each<[string, () => unknown, unknown, string]>([
		[
			"real names",
			() => SDK.CheckRealName(),
			{ IsRealName: false, IsAdult: false },
			"error: Error: 当前平台不存在实名认证",
		],
		["ranking", () => SDK.Submit(1, 100), undefined, "error: Error: 当前平台不存在排行榜"],
		["sharing", () => SDK.Share({} as never), undefined, "warn: 当前平台不存在分享方法"],
		["analytics", () => SDK.Report(fail), undefined, "warn: 当前平台不存在数据上报方法"],
		["privacy pages", () => SDK.PrivacyPolicy(fail), undefined, "warn: 当前平台不存在隐私政策方法"],
		["permissions", () => SDK.Permissions(fail), undefined, "warn: 当前平台不存在跳转权限设置方法"],
		["own methods", () => SDK.RunExtendMethod(fail), undefined, "error: 运行SDK扩展方法方法错误:Error: broken"],
		["device model", () => SDK.GetDeviceModel(), "", "warn: Web环境获取手机型号没有重写"],
		["login", () => SDK.Login(), { IsSuccess: true, Code: "", DeviceId: "", Data: null }, "error: Web平台登入"],
		["ads", () => SDK.ShowRewardVideoAd({} as never), undefined, "error: 不存在激励视频广告广告"],
	])("%s: a default answer, and one line in the log", async (_name, ask, answer, line) => {
		SDK.RegisterSDK(1, 0, new EditorSDK());
		await SDK.Init(1, 0, CONFIG);
		// `await` also accepts plain values, so synchronous functions such as `GetDeviceModel`
		// share this check.
		expect(await ask()).toEqual(answer);
		// Compares the whole log, so an additional line fails the test too.
		expect(run.console.lines.map(({ level, text }) => `${level}: ${text}`)).toEqual([line]);
	});

	test("no platform was chosen: most functions return default answers", async () => {
		expect(SDK.GetDeviceModel()).toBe("无");
		expect(await SDK.GetUserInfo()).toMatchObject({ Name: "神秘用户" });
		await expect(SDK.GetRankData(1)).rejects.toThrow();
		// This function throws at once instead of returning a rejected promise, so the call is
		// wrapped in a function.
		expect(() => SDK.RegisterBeforeShowEvent(fail)).toThrow();
	});
});
