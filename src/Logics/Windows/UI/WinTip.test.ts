/*
 * Tests the dialog with its answers, its default texts and its layout with one button. Mock
 * functions count how often each answer is called, and the counts add up over the whole test.
 */
import { newTown } from "@tests/newTown";
import { expect, test, vi } from "vitest";
import { WinTipParams } from "./WinTip";

test("only the first tap on an answer counts; closing the window calls neither function", async () => {
	const town = await newTown();
	const [sure, cancel] = [vi.fn(), vi.fn()];
	const question = () => new WinTipParams("确认退出游戏?", sure, "", "", true, cancel, "", "不能撤销");
	const texts = ["title", "tip", "errtip", "suretip", "canceltip"] as const;

	const dialog = await town.open("WinTip", question());
	expect(texts.map((name) => dialog[`Label_${name}`].text)).toEqual([
		"提示",
		"确认退出游戏?",
		"不能撤销",
		"确认",
		"取消",
	]);
	// The second tap comes before the first has been fully handled, and must not call `sure`
	// again.
	town.tap(dialog.Node_sure);
	await town.tap(dialog.Node_sure);
	expect([sure.mock.calls.length, cancel.mock.calls.length]).toEqual([1, 0]);

	await town.open("WinTip", question());
	await town.tap(dialog.Node_cancel);
	expect([sure.mock.calls.length, cancel.mock.calls.length]).toEqual([1, 1]);

	await town.open("WinTip", question());
	await town.tap(dialog.Node_close);
	expect([sure.mock.calls.length, cancel.mock.calls.length]).toEqual([1, 1]);
	expect(() => town.window("WinTip")).toThrow("not open");

	// Without a second button, the confirm button is centred at 0. The red text of the previous
	// question must be gone.
	await town.open("WinTip", new WinTipParams("明天再来！"));
	expect([dialog.Node_sure.x, dialog.Node_cancel.active, dialog.Node_sure_Icon.active]).toEqual([0, false, false]);
	expect(dialog.Label_errtip.text).toBe("");
});
