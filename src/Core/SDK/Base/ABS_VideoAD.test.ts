/*
 * Checks how a video ad slot rotates its ad units and passes the platform's events to the
 * callbacks of `ShowAd`. `TestSlot` stands in for a platform: it records the created ids and keeps
 * the handlers that the slot registers, and the tests fire them with `sendEvent`. The order is
 * always `CreateAd`, then `ShowAd`, then events, because handlers are registered only by `ShowAd`.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { ABS_VideoAD, EnumVideoADType } from "./ABS_VideoAD";
import type { PlatformVideoAd, VideoAdParam } from "./VideoAd";

type AdEvent = "Begin" | "Finish" | "Close" | "Error" | "Click" | "Skip";

/** Ad slot without a platform. The test itself sends the platform's events with `sendEvent`. */
class TestSlot extends ABS_VideoAD {
	readonly createdIds: string[] = [];
	private readonly handlers = new Map<AdEvent, (...details: unknown[]) => void>();

	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}

	sendEvent(event: AdEvent, ...details: unknown[]): void {
		// Does nothing if the slot has removed its handler.
		this.handlers.get(event)?.(...details);
	}

	protected override InnerCreatAd(id: string): PlatformVideoAd {
		this.createdIds.push(id);
		const events: AdEvent[] = ["Begin", "Finish", "Close", "Error", "Click", "Skip"];
		// Builds pairs such as `OnClose` and `OffClose`. All ads of a slot share one handler map.
		return Object.fromEntries(
			events.flatMap((event) => [
				[`On${event}`, (handler: () => void) => this.handlers.set(event, handler)],
				[`Off${event}`, () => this.handlers.delete(event)],
			]),
		);
	}

	protected override InnerShowAd(): void {}
}

let run: HeadlessRun;
let calls: string[];
let param: VideoAdParam;

beforeEach(() => {
	run = new HeadlessRun();
	calls = [];
	param = {
		Data: { adPosition: "", adPositionType: "" },
		FinishVideoAdEvent: () => calls.push("finish"),
		CloseVideoAdEvent: () => calls.push("close"),
		ErrorVideoAdEvent: (code, msg) => calls.push(`error ${code} ${msg}`),
		ClickVideoEvent: () => calls.push("click"),
	};
});

test("several ad units are used in turn; with a single ad unit, the slot keeps its ad", () => {
	for (const [ids, expected] of [
		[["a", "b", "c"], "abca"],
		[["a"], "a"],
	] as const) {
		// Creating uses "a"; each of the three endings then creates the next ad, giving b, c and a
		// again. A single id is never created twice.
		const slot = new TestSlot(ids);
		slot.CreateAd();
		for (const end of ["Close", "Error", "Close"] as const) {
			slot.ShowAd(param);
			slot.sendEvent(end);
		}
		expect(slot.createdIds.join("")).toBe(expected);
	}
});

test("each event calls its callback once; after a close or an error, later events are ignored", () => {
	const slot = new TestSlot(["a"]);
	slot.CreateAd();
	slot.ShowAd(param);
	// The second "Click" and "Finish" find no handler, and "Close" also removes the one for
	// "Error". `param` has no begin callback, so "Begin" records nothing.
	for (const event of ["Begin", "Click", "Click", "Finish", "Finish", "Close", "Error"] as const) slot.sendEvent(event);
	expect(calls.splice(0)).toEqual(["click", "finish", "close"]);

	slot.ShowAd(param);
	slot.sendEvent("Error", 7, "no video");
	slot.sendEvent("Close");
	expect(calls).toEqual(["error 7 no video"]);
});

test.each([[[]], [[""]]])("ad units %j: no ad is shown and no callback is called", (ids) => {
	const slot = new TestSlot(ids);
	slot.CreateAd();
	// `CreateAd` left no ad, so `ShowAd` returns before registering handlers and the "Close" below
	// reaches nobody.
	slot.ShowAd(param);
	slot.sendEvent("Close");
	expect(calls).toEqual([]);
	expect(run.console.texts("warn")).toEqual(["--------不存在AdUnitId，无法创建激励视频广告广告"]);
	expect(run.console.texts("error")).toEqual(["不存在激励视频广告广告"]);
});
