import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { VideoAdParam } from "../Base/VideoAd";
import { WebVideoAD } from "./Common/WebVideoAD";
import { InternalTestWebSDK } from "./InternalTestWeb/InternalTestWebSDK";

let run: HeadlessRun;
let heard: string[];
let param: VideoAdParam;

beforeEach(() => {
	run = new HeadlessRun();
	heard = [];
	param = {
		Data: { adPosition: "gold", adPositionType: "" },
		BeginVideoAdEvent: () => heard.push("begin"),
		FinishVideoAdEvent: () => heard.push("finish"),
		CloseVideoAdEvent: () => heard.push("close"),
		ClickVideoEvent: () => heard.push("click"),
	};
});

test("an ad without a picture is over before the call returns", () => {
	const slot = new WebVideoAD(["web"]);
	slot.CreateAd();
	slot.ShowAd(param);
	expect(heard).toEqual(["begin", "finish", "close"]);
});

test("the simulated ad runs two seconds, stays until it is closed, and can be shown again", async () => {
	const sdk = new InternalTestWebSDK();
	await sdk.Init();
	sdk.LoadAd();
	const show = () => sdk.RewardVideoAD?.ShowAd(param);
	const part = (name: string) => {
		const node = run.engine.scene.canvas.find(name);
		if (!node) throw new Error(`the overlay has no ${name}`);
		return node;
	};

	show();
	expect(heard.splice(0)).toEqual(["begin"]);
	await run.run(1);
	run.fingers.tap(part("AD"));
	run.fingers.tap(part("AD"));
	run.fingers.tap(part("AD/Close"));
	expect(heard.splice(0)).toEqual(["click", "close"]);
	expect(part("AD").active).toBe(false);

	show();
	await run.run(1.9);
	expect(heard.splice(0)).toEqual(["begin"]);
	await run.step(3);
	await run.run(5);
	expect(heard.splice(0)).toEqual(["finish"]);
	run.fingers.tap(part("AD/Close"));
	expect(heard).toEqual(["close"]);
	const clicks = run.console.texts().filter((line) => line === "SDK模拟广告点击");
	expect(clicks, "closing is no click").toHaveLength(2);
});
