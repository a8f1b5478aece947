/*
 * Starts a whole simulated town with the developer tools switched on, and checks the tools mostly
 * by tapping their buttons. The set-up before each test fills `town` and `canvas`, which the tests
 * share, and `at` finds nodes by their path below the canvas. The tests cover the panel with the
 * input boxes, the list of console commands and the sample window.
 */
import { busySave } from "@tests/busySave";
import { AD_CARD, DIAMOND, GOLD, POWER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeEach, expect, test, vi } from "vitest";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { EditBox } from "@/Engine/Controls/EditBox";
import type { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { WinGm } from "./WinGm";

let town: Town;
let canvas: Node;

beforeEach(async () => {
	// The menu step reads this variable while the town opens, so it must be set before
	// `town.enter()`.
	vi.stubEnv("VITE_DEV_TOOLS", "true");
	town = await newTown({ save: busySave(3) });
	const { engine } = await import("@/Engine/Running");
	canvas = engine.scene.canvas;
	await town.enter();
	// The menu step does not wait for `openTools()`. `openTools()` adds this node last, so the
	// command panel is ready too once the node exists.
	await town.until(() => canvas.find("WinGM") !== null);
	return () => vi.unstubAllEnvs();
});

const at = (path: string) => canvas.find(path) as Node;

test("items and level can be set in the running game; a text that is not a number changes nothing", async () => {
	const { WinGm } = await import("./WinGm");
	const win = at("WinGM").getComponent(WinGm) as WinGm;
	const fill = async (box: EditBox, button: Component, ...texts: string[]) => {
		for (const text of texts) {
			box.text = text;
			await town.tap(button.node);
		}
	};
	// The dictionary is changed in place by the taps below, so the old power must be copied out
	// first.
	const { itemDict } = town.save.global;
	const power = itemDict[POWER];
	await town.tap(win.btn_gm.node);
	// "many" becomes NaN and "Infinity" is not finite, so `numberIn` returns null for both and 50
	// stays.
	await fill(win.edit_diamond, win.btn_diamond, "50", "many", "Infinity");
	// Power is added, while the other boxes replace the value: 10 + 10 - 5 = 15.
	await fill(win.edit_power, win.btn_power, "10", "10", "-5");
	await fill(win.edit_ad, win.btn_ad, "9");
	// 101 is above the highest level of 100, so the level stays 12.
	await fill(win.edit_lv, win.btn_lv, "12", "101");
	expect(itemDict).toMatchObject({ [DIAMOND]: 50, [POWER]: power + 15, [AD_CARD]: 9 });
	expect([town.player.Lv.lv, town.save.global.playerLevel]).toEqual([12, 12]);
	win.edit_gold.text = "";
	win.OnGMGold();
	// Nothing waits between the call and this check, so it also proves that the change is stored
	// immediately.
	expect(JSON.parse(town.storage.get("qz__global") as string).itemDict[GOLD]).toBe(0);

	await town.tap(at("WinGM/nd_view/frame/btn_adcount"));
	expect(town.save.rechargCard.month_ad_count).toBe(100);
	await town.run(10, 0.1);
	expect(town.console.texts("error")).toEqual([]);
});

test("the list contains every command, and runs a command only if its parameters are filled in", async () => {
	const { EditBox } = await import("@/Engine/Controls/EditBox");
	const { Label } = await import("@/Engine/Text/Label");
	const [, ...rows] = at("GMPanel/BG/list/Content").children; // without the first child, from which the rows are copied
	const rowOf = (command: string) =>
		rows.find((row) => row.find("Label")?.getComponent(Label)?.text.startsWith(command)) as Node;
	const { GM } = await import("./GM");
	// Commands are the methods whose names begin with a Chinese character. One that is missing
	// from `PARAMETERS` has no row and shows up in the list below.
	const commands = Object.getOwnPropertyNames(GM.prototype).filter((name) => /^\p{Script=Han}/u.test(name));
	expect([commands.length, commands.filter((name) => !rowOf(name))]).toEqual([21, []]);

	await town.tap(at("Open"));
	const { HeroCount } = town.scene;
	const row = rowOf("直接添加英雄");
	// The box is still empty, which gives no numbers where the command needs one, so no hero is
	// added.
	await town.tap(row.find("Button") as Node);
	expect(town.scene.HeroCount).toBe(HeroCount);
	Object.assign(row.find("EditBox")?.getComponent(EditBox) as EditBox, { text: "3" });
	await town.tap(row.find("Button") as Node);
	expect(town.scene.HeroCount).toBe(HeroCount + 1);

	await town.tap(at("GMPanel/BG/Button_Close"));
	expect([at("GMPanel/BG").active, at("Open").active]).toEqual([false, true]);
});

test("sample window: the rows follow the model's list, and a tap on a row opens a panel with the car's id", async () => {
	const { Label } = await import("@/Engine/Text/Label");
	const { Button_AddCar, Button_ReduceCar, Node_Container } = await town.open(EnumWindowType.eTest);
	await town.run(0.5, 0.1);
	// Gives false for a hidden row, because surplus rows stay in the container and are only
	// switched off.
	const names = () => Node_Container.children.map((row) => row.active && row.find("Name")?.getComponent(Label)?.text);
	expect(names()).toEqual(["测试车1", "测试车2"]);
	await town.tap(Button_AddCar.node);
	expect(names()).toEqual(["测试车1", "测试车2", "测试添加车2"]);
	for (const _ of [1, 2]) await town.tap(Button_ReduceCar.node);
	expect(names()).toEqual(["测试车1", false, false]);
	await town.tap(Button_AddCar.node);
	await town.tap(Node_Container.children[1]);
	const panel = at("[FloatingMask]/Floating_Test");
	expect(panel.find("Label")?.getComponent(Label)?.text).toBe("1");
	await town.tap(panel.find("Button") as Node);
	expect(at("[FloatingMask]/Floating_propInfo").active).toBe(true);
});
