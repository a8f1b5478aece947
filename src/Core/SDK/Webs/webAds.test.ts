/*
 * Checks which ad events reach the callbacks, and in which order, for the slot without an ad and
 * for the simulated one. The callbacks write into the shared list `calls`, which is renewed before
 * each test.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { VideoAdParam } from "../Base/VideoAd";
import { WebVideoAD } from "./Common/WebVideoAD";
import { InternalTestWebSDK } from "./InternalTestWeb/InternalTestWebSDK";

let run: HeadlessRun;
let calls: string[];
let param: VideoAdParam;

beforeEach(() => {
	run = new HeadlessRun();
	calls = [];
	param = {
		Data: { adPosition: "gold", adPositionType: "" },
		BeginVideoAdEvent: () => calls.push("begin"),
		FinishVideoAdEvent: () => calls.push("finish"),
		CloseVideoAdEvent: () => calls.push("close"),
		ClickVideoEvent: () => calls.push("click"),
	};
});

test("the web ad reports its end before `ShowAd` returns", () => {
	const slot = new WebVideoAD(["web"]);
	slot.CreateAd();
	slot.ShowAd(param);
	expect(calls).toEqual(["begin", "finish", "close"]);
});

test("the simulated ad runs for two seconds, stays open until the player closes it, and can be shown again", async () => {
	const sdk = new InternalTestWebSDK();
	// `Init` creates the ad slots and `LoadAd` then creates their ads, so this order is needed
	// before the first `ShowAd`.
	await sdk.Init();
	sdk.LoadAd();
	const show = () => sdk.RewardVideoAD?.ShowAd(param);
	const part = (name: string) => {
		const node = run.engine.scene.canvas.find(name);
		if (!node) throw new Error(`the overlay has no ${name}`);
		return node;
	};

	show();
	// `splice(0)` empties the list while reading it, so each check sees only the events since the
	// check before.
	expect(calls.splice(0)).toEqual(["begin"]);
	await run.run(1);
	run.fingers.tap(part("AD"));
	run.fingers.tap(part("AD"));
	run.fingers.tap(part("AD/Close"));
	// The ad was closed after one second of its two, so there is no "finish".
	expect(calls.splice(0)).toEqual(["click", "close"]);
	expect(part("AD").active).toBe(false);

	show();
	await run.run(1.9);
	expect(calls.splice(0)).toEqual(["begin"]);
	await run.step(3);
	await run.run(5);
	expect(calls.splice(0)).toEqual(["finish"]);
	run.fingers.tap(part("AD/Close"));
	expect(calls).toEqual(["close"]);
	// Counts over both showings: two taps on the ad, and two on its close button, which is a child
	// of the ad node.
	const clicks = run.console.texts().filter((line) => line === "SDK模拟广告点击");
	expect(clicks, "closing the ad must not count as a click").toHaveLength(2);
});
