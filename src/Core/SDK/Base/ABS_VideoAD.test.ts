import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { ABS_VideoAD, EnumVideoADType } from "./ABS_VideoAD";
import type { PlatformVideoAd, VideoAdParam } from "./VideoAd";

type AdEvent = "Begin" | "Finish" | "Close" | "Error" | "Click" | "Skip";

/** Ad slot without a platform. The test itself sends the platform's events with `tell`. */
class TestSlot extends ABS_VideoAD {
	readonly made: string[] = [];
	private readonly hooked = new Map<AdEvent, (...told: unknown[]) => void>();

	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}

	tell(event: AdEvent, ...told: unknown[]): void {
		this.hooked.get(event)?.(...told);
	}

	protected override InnerCreatAd(id: string): PlatformVideoAd {
		this.made.push(id);
		const events: AdEvent[] = ["Begin", "Finish", "Close", "Error", "Click", "Skip"];
		return Object.fromEntries(
			events.flatMap((event) => [
				[`On${event}`, (handler: () => void) => this.hooked.set(event, handler)],
				[`Off${event}`, () => this.hooked.delete(event)],
			]),
		);
	}

	protected override InnerShowAd(): void {}
}

let run: HeadlessRun;
let heard: string[];
let param: VideoAdParam;

beforeEach(() => {
	run = new HeadlessRun();
	heard = [];
	param = {
		Data: { adPosition: "", adPositionType: "" },
		FinishVideoAdEvent: () => heard.push("finish"),
		CloseVideoAdEvent: () => heard.push("close"),
		ErrorVideoAdEvent: (code, msg) => heard.push(`error ${code} ${msg}`),
		ClickVideoEvent: () => heard.push("click"),
	};
});

test("several ad units take turns, a single one keeps its ad", () => {
	for (const [ids, made] of [
		[["a", "b", "c"], "abca"],
		[["a"], "a"],
	] as const) {
		const slot = new TestSlot(ids);
		slot.CreateAd();
		for (const end of ["Close", "Error", "Close"] as const) {
			slot.ShowAd(param);
			slot.tell(end);
		}
		expect(slot.made.join("")).toBe(made);
	}
});

test("each event reaches the caller once, and only the first of close and error", () => {
	const slot = new TestSlot(["a"]);
	slot.CreateAd();
	slot.ShowAd(param);
	for (const event of ["Begin", "Click", "Click", "Finish", "Finish", "Close", "Error"] as const) slot.tell(event);
	expect(heard.splice(0)).toEqual(["click", "finish", "close"]);

	slot.ShowAd(param);
	slot.tell("Error", 7, "no video");
	slot.tell("Close");
	expect(heard).toEqual(["error 7 no video"]);
});

test.each([[[]], [[""]]])("without a usable ad unit %j nothing is shown and nobody is told", (ids) => {
	const slot = new TestSlot(ids);
	slot.CreateAd();
	slot.ShowAd(param);
	slot.tell("Close");
	expect(heard).toEqual([]);
	expect(run.console.texts("warn")).toEqual(["--------不存在AdUnitId，无法创建激励视频广告广告"]);
	expect(run.console.texts("error")).toEqual(["不存在激励视频广告广告"]);
});
