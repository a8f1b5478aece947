/*
 * Checks how the server core routes requests, orders hooks and delivers messages, using two small
 * logics. The core keeps logics and url handlers in static maps, so the logics are created once
 * for both tests. The logics and listeners write to `heard`, whose order the second test compares.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { EnumBroadcastUrl, EnumHttpUrl } from "@/Datas/TableConfig";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { ABS_ServerLogic } from "./ServerLogic/ABS_ServerLogic";
import { EnumServerMsg } from "./ServerLogic/EnumServerMsg";
import { SimulationServerCore } from "./SimulationServerCore";

let run: HeadlessRun;
let heard: string[];

class Inn extends ABS_ServerLogic {
	override OnInit(): void {
		heard.push("Inn OnInit");
		this.ListerFromServer(EnumServerMsg.ePlayerUpgrade, (level) => heard.push(`Inn hears of level ${level}`));
		// Thrown after the listener is added: the core logs the error, `Smith` still starts, and
		// `Inn` still hears level 7 later.
		throw new Error("must not stop the other logics");
	}

	override OnSyncOver(): void {
		heard.push("Inn OnSyncOver");
	}

	@OnUrl(EnumHttpUrl.eLockPost)
	@OnUrl(EnumHttpUrl.ePostRecivedReward)
	Buy(id: number) {
		return { IsSuccess: id > 1, by: this.constructor.name };
	}
}

class Smith extends ABS_ServerLogic {
	override OnInit(): void {
		heard.push("Smith OnInit");
	}

	override OnSyncOver(): void {
		// Both messages are sent before the last push, so the expected order shows that listeners
		// run during the call.
		this.BroadcastToServer(EnumServerMsg.ePlayerUpgrade, 7);
		this.BroadcastToClient(EnumBroadcastUrl.ePlayerUpgrade);
		heard.push("Smith OnSyncOver");
	}

	@OnUrl(EnumHttpUrl.eLockPost)
	Sell() {
		return { IsSuccess: false };
	}
}

beforeAll(() => {
	run = new HeadlessRun();
	// The second `Inn` returns the existing instance, so `Inn` has id 0, `Smith` has id 1, and
	// only one duplicate is logged.
	for (const logic of [Inn, Smith, Inn]) SimulationServerCore.CreateServer(logic);
});

beforeEach(() => {
	heard = [];
});

test("two logics answer the same request: the logic that was created first is used", () => {
	const urls = [EnumHttpUrl.eLockPost, EnumHttpUrl.ePostRecivedReward, EnumHttpUrl.eSyncTimeStamp];
	const answers = urls.map((url) => SimulationServerCore.EmitUrl(url, 2));
	const byInn = { IsSuccess: true, by: "Inn" };
	expect(answers).toEqual([byInn, byInn, { IsSuccess: false, Data: null }]);
	// The first error was already logged in `beforeAll`, when `Smith` was created.
	expect(run.console.texts("error")).toEqual(["<0>的<Buy>和<1>的<Sell>重复监听<1104>", "服务器逻辑还未监听<1>"]);
});

test("each hook runs for all logics before the next hook, and messages arrive immediately", () => {
	// Starting the logics clears earlier listeners, so this one is never called.
	SimulationServerCore.ListenFromServer(EnumServerMsg.ePlayerUpgrade, () => heard.push("too early"), new Smith());
	// No client callback is registered yet, so this message is dropped.
	SimulationServerCore.BroadcastToClient(EnumBroadcastUrl.ePlayerUpgrade);
	SimulationServerCore.RegisterBroadcastCallBack((key) => heard.push(`client hears ${key}`));
	SimulationServerCore.RunServerLogicSyncOver();
	const starts = ["Inn OnInit", "Smith OnInit", "Inn OnSyncOver"];
	expect(heard).toEqual([...starts, "Inn hears of level 7", "client hears PlayerUpgrade", "Smith OnSyncOver"]);
});
