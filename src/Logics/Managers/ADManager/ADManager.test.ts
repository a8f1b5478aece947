/*
 * Drives `ADManager` without a real video: a spy collects the requests to the platform, and the
 * tests call their callbacks by hand, in the order that a player would cause. Functions registered
 * in `beforeEach` record reports, rewards and messages. Because closing a video continues
 * asynchronously, the tests let the run advance before they read the results.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { VideoAdParam } from "@/Core/SDK/Base/VideoAd";
import { SDK } from "@/Core/SDK/SDK";
import { EnumAdType } from "@/Datas/TableConfig";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { ADManager } from "./ADManager";
import { EnumAdState } from "./EnumAdState";

const { eAd_power, eAd_sponsor } = EnumAdType;

let run: HeadlessRun;
let ads: ADManager;
/** Videos that the platform was asked to show. */
let videos: VideoAdParam[];
let toasts: string[];
/** Rewards and reports, in the order in which they happened. */
let reported: string[];
/** Results of the next corrections of the game clock. If the list is empty, a correction succeeds. */
let clockAnswers: (() => Promise<boolean>)[];

beforeEach(() => {
	run = new HeadlessRun();
	BFW.Create();
	[videos, toasts, reported, clockAnswers] = [[], [], [], []];
	vi.spyOn(SDK, "ShowRewardVideoAd").mockImplementation((video) => void videos.push(video));
	ads = new ADManager();
	ads.RegisterMsgFunc((text) => toasts.push(text));
	// Looks up the name of the state, so 0 is recorded as `eStart`.
	ads.RegisterReportDataFunc((id, state) => reported.push(`${id} ${EnumAdState[state]}`));
	ads.RegisterUploadADFunc(async () => "card");
	ads.RegisterResetTimeStampFunc(() => clockAnswers.shift()?.() ?? Promise.resolve(true));
});

function watch(adId = eAd_power): void {
	ads.WatchAd({ adId, onResultCallbackEvent: (result) => reported.push(`${adId} gets ${result}`) });
}

const begin = (video: VideoAdParam) => video.BeginVideoAdEvent?.();
const finish = (video: VideoAdParam) => video.FinishVideoAdEvent?.();
const skip = (video: VideoAdParam) => video.SkipVideoEvent?.();
const close = (video: VideoAdParam) => video.CloseVideoAdEvent?.();
const fail = (video: VideoAdParam) => video.ErrorVideoAdEvent?.(7, "no video");

describe("a video", () => {
	test.each([
		{
			why: "watched to its end gives the reward",
			events: [begin, finish, close],
			ends: ["1 eStart", "1 eFinish", "1 eCloseAdFinish", "1 gets card"],
		},
		{
			why: "closed early gives no reward",
			events: [begin, skip, close],
			ends: ["1 eStart", "1 eSkip", "1 eCloseAdUnFinish"],
			says: "广告未看完，无法获得奖励",
		},
		{
			why: "with an error gives no reward",
			events: [begin, fail],
			ends: ["1 eStart", "1 eError"],
			says: "[7]广告获取失败:no video",
		},
		{
			why: "with an early error gives no reward",
			events: [fail],
			ends: ["1 eError"],
			says: "[7]广告获取失败:no video",
		},
		{
			why: "watched while the correct time is unknown gives no reward",
			events: [begin, finish, close],
			ends: ["1 eStart", "1 eFinish"],
			clock: () => Promise.resolve(false),
			says: "[0]请求奖励失败，稍后再试：time",
		},
		{
			why: "watched while the time server does not answer gives no reward",
			events: [begin, finish, close],
			ends: ["1 eStart", "1 eFinish"],
			// `ADManager` catches the rejection and treats it like the answer false, so both cases
			// expect the same message.
			clock: () => Promise.reject(new Error("no network")),
			says: "[0]请求奖励失败，稍后再试：time",
		},
	])("$why, and the music setting is restored", async ({ events, ends, clock, says }) => {
		// The pass with muted music would fail if the manager simply turned the music on after
		// each video.
		for (const wasMuted of [false, true]) {
			BFW.AudioMgr.Mute_Music = wasMuted;
			if (clock) clockAnswers.push(clock);
			// Waits longer than 300 ms. Otherwise the tap of the second pass would be refused.
			await run.run(0.4);
			watch();
			for (const event of events) {
				event(videos[0]);
				if (event === begin) expect(BFW.AudioMgr.Mute_Music).toBe(true);
			}
			await run.step();
			// After an early error, `begin` has never run, so there is nothing to restore and the
			// setting must be untouched.
			expect(BFW.AudioMgr.Mute_Music).toBe(wasMuted);
			expect(reported.splice(0)).toEqual(ends);
			expect(toasts.splice(0)).toEqual(says ? [says] : []);
			// Makes room for the next pass, which again expects its video at index 0.
			videos.shift();
		}
	});

	test("counts as watched while ads are turned off", async () => {
		ads.IsOpenAD = false;
		watch();
		// `videos` stays empty because the manager calls its own begin, finish and close steps
		// without the platform.
		await run.step();
		expect(reported).toEqual(["1 eStart", "1 eFinish", "1 eCloseAdFinish", "1 gets card"]);
		expect([videos, BFW.AudioMgr.Mute_Music]).toEqual([[], false]);
	});
});

describe("a second tap", () => {
	test("within 300 ms is refused, and the first video still gives its reward", async () => {
		// The taps come at 0, 200, 299 and 300 ms. The middle two are refused. The last is
		// accepted because a refused tap does not restart the 300 ms.
		for (const [wait, adId] of [
			[0, eAd_power],
			[200, eAd_sponsor],
			[99, eAd_sponsor],
			[1, eAd_sponsor],
		]) {
			await run.clock.advance(wait, async () => {});
			watch(adId);
		}
		expect(toasts).toEqual(Array(2).fill("点击广告过于频繁，稍候再试"));
		expect(videos).toHaveLength(2);

		finish(videos[0]);
		close(videos[0]);
		await run.step();
		expect(reported.at(-1)).toBe("1 gets card");
	});

	test("before the first reward has arrived: each video gives one reward, and the music returns after the second video", async () => {
		// Replaced at once, because a promise runs its executor immediately. Calling `answer`
		// later completes the clock correction.
		let answer = (_isRight: boolean) => {};
		const reply = new Promise<boolean>((resolve) => {
			answer = resolve;
		});
		// Holds back only the first video's correction. The second finds the list empty and
		// succeeds.
		clockAnswers.push(() => reply);
		watch(eAd_power);
		for (const event of [begin, finish, close]) event(videos[0]);
		await run.run(1);
		watch(eAd_sponsor);
		begin(videos[1]);
		// The first video now ends while the second is playing. Its number, 1, is below the muting
		// number, 2, so it must leave the music muted.
		answer(true);
		await run.step();
		expect(BFW.AudioMgr.Mute_Music).toBe(true);

		finish(videos[1]);
		close(videos[1]);
		await run.step();
		expect(reported.filter((text) => text.includes("gets"))).toEqual(["1 gets card", "10 gets card"]);
		// The setting remembered is the one from before the first video. Had the second `begin`
		// saved it again, the music would stay muted.
		expect(BFW.AudioMgr.Mute_Music).toBe(false);
	});
});
