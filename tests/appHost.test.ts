/*
 * Starts the SDK in a simulated Android or iOS host and checks which calls reach that host and
 * what comes back. Each test begins with `start`, which returns the SDK together with the host,
 * the phone and the run that drives the clock. Calls go from the SDK to `app.calls`, and the pages
 * that they open go to `phone.shown`, so the tests compare these lists and the log of the run with
 * fixed values.
 */
import { expect, test, vi } from "vitest";
import type { NativeExtend } from "@/Core/SDK/Natives/Common/NativeExtend";
import { SimulatedApp } from "../tools/Hosts/SimulatedApp";
import { TestPhone } from "../tools/Hosts/TestPhone";
import type { Troubles } from "../tools/Hosts/Trouble";

/**
 * Starts the SDK in a simulated host app. Loads all modules again, because `SDK` cannot change its platform after the
 * start.
 */
async function start(system: "Android" | "iOS", troubles: Troubles = {}) {
	vi.resetModules();
	// All imports of SDK modules come after the reset, so that they share one fresh set of
	// instances. A static import at the top would hold the instances from before the reset.
	const { HeadlessRun } = await import("@/Engine/Headless/HeadlessRun");
	// `run` is declared only further down. The arrow functions read it when they are called, so
	// neither of them may be called before `run` has its value.
	const phone = new TestPhone(() => run.clock);
	const reply = (name: string, text?: string) => run.engine.nativeEvents.emit(name, text);
	const app = new SimulatedApp({ system, phone, troubles, reply });
	const run = new HeadlessRun({ host: app });
	const { SDK } = await import("@/Core/SDK/SDK");
	const { AndroidSDK } = await import("@/Core/SDK/Natives/Android/Common/AndroidSDK");
	const { IOSSDK } = await import("@/Core/SDK/Natives/IOS/Common/IOSSDK");
	const { SDKConfig } = await import("@/mains/Scripts/SDKConfig");
	const { LaunchSetting } = await import("@/mains/Scripts/LaunchSetting");
	vi.spyOn(LaunchSetting, "Instance", "get").mockReturnValue({} as never);
	SDK.RegisterSDK(3, 1, system === "iOS" ? new IOSSDK() : new AndroidSDK());
	// The promise is not awaited at once. The run goes on first, so that a start that needs its
	// clock can finish.
	const ready = SDK.Init(3, 1, new SDKConfig());
	await run.run(1);
	await ready;
	// Empties the list in place, so that a test sees only the calls that it makes itself.
	app.calls.length = 0;
	return { SDK, app, phone, run };
}

const PERMISSIONS = ["Date", "Camera", "AddressBook", "Location", "Microphone", "Phone", "LocalStore", "PhotoAlbum"];
const PAGES = [
	...["User", "Privacy", "Identify"].map((page) => `Open${page}Protocol` as const),
	...PERMISSIONS.map((page) => `JumpTo${page}Setting` as const),
];

test.each(["Android", "iOS"] as const)("%s: the host app accepts every call of the SDK", async (system) => {
	const { SDK, app, phone, run } = await start(system);
	for (const page of PAGES) {
		// The page name is also the name of the method: "OpenUserProtocol" is called on the
		// privacy policy, "JumpToCameraSetting" on the permissions. The casts only satisfy the
		// type checker.
		if (page.startsWith("Open")) SDK.PrivacyPolicy((policy) => policy[page as "OpenUserProtocol"]());
		else SDK.Permissions((permissions) => permissions[page as "JumpToDateSetting"]());
	}
	expect(phone.shown).toEqual(PAGES);

	app.calls.length = 0;
	SDK.LoadAd();
	SDK.VibrateShort();
	SDK.VibrateLong();
	SDK.CopyTextToClipboard("灯火镇");
	const model = SDK.GetDeviceModel();
	const user = await SDK.GetUserInfo();
	SDK.Report((reports) => {
		reports.ReportUserRegister("me");
		reports.ReportUserLogin("me", 1_800_000_000_000);
		reports.ReportUserLogout(1_800_000_000_000);
		reports.ReportGameProgress({ initid: 1, initname: "启动APP" });
		reports.ReportCustomEvent("event", null);
	});
	const ownMethods = SDK.RunExtendMethod((extend) => {
		const app = extend as NativeExtend;
		app.RequestIDFA();
		return [app.GetDeviceID(), app.SetPersonalAdsSwitch(false), app.GetPersonalAdsSwitch()];
	});
	const isAndroid = system === "Android";
	expect([model, user.Name, ownMethods]).toEqual([
		isAndroid ? "Android phone" : "",
		"掌柜",
		[`${system} phone`, false, false],
	]);
	// The order counts as well. Times reach the host as text and the progress object as JSON,
	// while `null` and `false` arrive unchanged. On iOS, the clipboard and the device model cause
	// no host call; on Android, `RequestIDFA` causes none.
	expect(app.calls).toEqual([
		["CreateRewardVideoAd", "900000001"],
		["CreateFullScreenVideoAd", "900000002"],
		["ShortVibration"],
		["LongVibration"],
		...(isAndroid ? [["CopyTextToClipboard", "灯火镇"], ["GetDeviceModel"]] : []),
		["GetUserInfo"],
		["ReportRegister", "me"],
		["ReportLogin", "me", "1800000000000"],
		["ReportLogout", "1800000000000"],
		["ReportGameProgress", '{"initid":1,"initname":"启动APP"}'],
		["ReportCustomEvent", "event", null],
		...(isAndroid ? [] : [["RequestIDFA"]]),
		["GetDeviceID"],
		["SetPersonalAdsSwitch", false],
		["GetPersonalAdsSwitch"],
	]);
	expect(run.console.texts("error")).toEqual([]);
});

test("the login returns the id of the device; this id and the account are not in the log", async () => {
	const { SDK, run } = await start("Android");
	const login = SDK.Login();
	await run.run(1);
	expect(await login).toEqual({ IsSuccess: true, Code: "player-1", DeviceId: "", Data: null });
	expect(SDK.DeviceId).toBe("phone-1");
	expect(run.console.texts().join()).not.toMatch(/player-1|phone-1/);
});

test("a host call that fails or is missing: the SDK returns a default value", async () => {
	const { SDK } = await start("Android", { GetDeviceModel: "throws", GetUserInfo: "missing" });
	expect(SDK.GetDeviceModel()).toBe("无");
	expect(await SDK.GetUserInfo()).toMatchObject({ Name: "神秘用户" });
});
