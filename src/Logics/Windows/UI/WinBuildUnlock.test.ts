import { newTown } from "@tests/newTown";
import { expect, test, vi } from "vitest";

vi.setConfig({ testTimeout: 30_000 });

const TAVERN = 1;

test("a building is paid for once, however fast the player taps", async () => {
	const town = await newTown();
	const { Label_title, Label_lb_cost, Label_lb_time, Button_btn_sure } = await town.open("WinBuildUnlock", {
		buildTid: TAVERN,
	});
	expect([Label_title.text, Label_lb_cost.text, Label_lb_time.text]).toEqual(["酒馆", "100", "2秒"]);

	town.tap(Button_btn_sure.node);
	await town.tap(Button_btn_sure.node);
	expect(town.save.build.builds[TAVERN].timeStamp).toBeGreaterThan(0);
	expect(town.save.global.itemDict[2]).toBe(100);
	expect(() => town.window("WinBuildUnlock")).toThrow("not open");
});
