/*
 * Checks the settings, language and customer service windows against three places: the labels on
 * the screen, the live values of the audio manager, and the text in the town's storage. All tests
 * share one town, and afterEach removes stubs and spies and closes every open window. Changes to
 * the settings carry over from one test to the next.
 */
import { Town } from "@tests/Town";
import { afterEach, beforeAll, describe, expect, test, vi } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { Managers } from "@/Logics/Managers/Managers";

let town: Town;
beforeAll(async () => {
	town = await Town.open({ save: { setting: { music: 0.5, sound: 0.8, isPushPower: false } } });
});

afterEach(async () => {
	vi.unstubAllEnvs();
	vi.restoreAllMocks();
	for (const key of BFW.UIMgr.GetOpeningWindowKeyList()) BFW.UIMgr.Close(key);
	// Gives the closing windows time to finish before the next test opens one.
	await town.run(0.5, 0.1);
});

/**
 * Reads what has really been written to storage, not the values in memory; an empty object if
 * nothing has been saved yet.
 */
const stored = () => JSON.parse(town.storage.get("qz__setting") ?? "{}");

describe("settings", () => {
	test("volumes change immediately and are saved with the next request", async () => {
		const settings = await town.open("WinSetting");
		const { Node_sound_bar, Label_music_num, Label_sound_num, Label_power_state, Button_power } = settings;
		expect([Label_music_num.text, Label_sound_num.text, Label_power_state.text]).toEqual(["50%", "80%", "关闭"]);

		town.fingers.press(Node_sound_bar);
		// Dragging to the far left sets the sound to 0%, while the music must keep its 0.5.
		town.fingers.moveTo({ x: 0, y: 0 });
		town.fingers.release();
		expect([Label_sound_num.text, BFW.AudioMgr.Volume_Effect, BFW.AudioMgr.Volume_Music]).toEqual(["0%", 0, 0.5]);
		await town.tap(Button_power.node);
		expect(Label_power_state.text).toBe("打开");

		await town.tap(settings.Node_close);
		// Closing the window writes nothing: the old 0.8 stays in storage until the request below.
		expect(stored().sound).toBe(0.8);
		await town.request(EnumHttpUrl.eSetting);
		expect(stored()).toMatchObject({ music: 0.5, sound: 0, isPushPower: true });
		expect((await town.open("WinSetting")).Label_sound_num.text).toBe("0%");
	});

	test("a web page opens with the number of the operating system; a missing page shows a toast", async () => {
		const open = vi.spyOn(engine.platform.pages, "open");
		const toast = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter");
		const { Button_Sdk, Button_quanxian, Button_yinsi, Node_web, Button_close_web } = await town.open("WinSetting");
		// Not the address of a web page, so its button must show a toast and open nothing. Three
		// taps give three toasts.
		vi.stubEnv("VITE_PERMISSION_PAGE", "javascript:alert(1)");
		for (const button of [Button_Sdk, Button_quanxian, Button_yinsi]) await town.tap(button.node);
		expect([open.mock.calls.length, toast.mock.calls.length, Node_web.active]).toEqual([0, 3, false]);

		vi.stubEnv("VITE_SDK_LIST_PAGE", "https://pages.example/sdk?lang=zh");
		await town.tap(Button_Sdk.node);
		// The address already has a query, so the number is appended with "&" and not with "?".
		expect(open).toHaveBeenCalledExactlyOnceWith("https://pages.example/sdk?lang=zh&os=1");
		await town.tap(Button_close_web.node);
		expect(Node_web.active).toBe(false);
	});

	test("the game ends only after the player has confirmed", async () => {
		const exit = vi.fn();
		engine.platform.exit = exit;
		const { Button_quit } = await town.open("WinSetting");
		await town.tap(Button_quit.node);
		// Cancelling must leave the game running and still allow the question to be asked again.
		await town.tap(town.window("WinTip").Node_cancel);
		expect(exit).not.toHaveBeenCalled();
		await town.tap(Button_quit.node);
		await town.tap(town.window("WinTip").Node_sure);
		expect(exit).toHaveBeenCalledOnce();
	});
});

test("choosing another language saves it once; choosing the current language saves nothing", async () => {
	const request = vi.spyOn(Managers.NetMgr, "Request");
	const { Node_tgl } = await town.open("WinLanguage");
	const [simplified, , english] = Node_tgl.children;
	await town.tap(simplified);
	expect(request).not.toHaveBeenCalled();
	await town.tap(english);
	// English is the current language by now, so the second tap must not send a second request.
	await town.tap(english);
	expect(request).toHaveBeenCalledExactlyOnceWith(EnumHttpUrl.eSetting);
	expect(stored().language).toBe(2);
});

test("the customer service window shows the accounts from the build settings", async () => {
	vi.stubEnv("VITE_SERVICE_QQ", "12345,67890");
	const { Label_qq1, Label_qq2, Label_weix1 } = await town.open("WinKefu");
	// Two accounts are split at the comma. The last label has no stubbed account and shows its
	// fallback text.
	expect([Label_qq1.text, Label_qq2.text, Label_weix1.text]).toEqual([
		"客服1：12345",
		"客服2：67890",
		"客服1：暂未开通",
	]);
});
