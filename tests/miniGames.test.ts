/*
 * Checks the SDK for mini-games against simulated platforms, without a real phone or network.
 * `start` builds a fresh platform, a headless run and the SDK, and stores the run and the SDK in
 * variables that the tests share. A test then calls the SDK, lets game time pass with `run`, and
 * compares what the phone or the callbacks have recorded. Faults come from a `Troubles` object,
 * which names the platform function that misbehaves and how.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import type { QVSDK } from "@/Core/SDK/Minis/QV/QVSDK";
import type { WXSDK } from "@/Core/SDK/Minis/WX/WXSDK";
import type { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { simulatedPemrick } from "../tools/Hosts/simulatedPemrick";
import { simulatedWeChat } from "../tools/Hosts/simulatedWeChat";
import { TestPhone } from "../tools/Hosts/TestPhone";
import type { Trouble, Troubles } from "../tools/Hosts/Trouble";

type PlatformName = "WeChat" | "Pemrick";
const BOTH: PlatformName[] = ["WeChat", "Pemrick"];

const ADS = { RewardVideoAdUnitIdList: ["video"], BannerVideoAdUnitIdList: ["banner 1", "banner 2"] };
const SETTINGS = { Mini: { WX: { AdSetting: { ...ADS, InterstitialAdUnitId: "page" } }, QV: { AdSetting: ADS } } };

let run: HeadlessRun;
let phone: TestPhone;
let SDK: typeof import("@/Core/SDK/SDK").SDK;

beforeEach(() => {
	// The clock is passed as a function, because `run` is set later, in `start`. A direct
	// `run.clock` would fail in the first test, and would be the clock of the previous test in the
	// others.
	phone = new TestPhone(() => run.clock);
});

/**
 * Starts the SDK on a simulated platform. Loads all modules again, because `SDK` cannot change its platform after the
 * start.
 */
async function start(name: PlatformName, troubles: Troubles = {}): Promise<WXSDK & QVSDK> {
	// The imports below must come after this reset. Otherwise the run, the SDK and the platform
	// classes could belong to different copies of the modules, and would not share their state.
	vi.resetModules();
	const { HeadlessRun } = await import("@/Engine/Headless/HeadlessRun");
	const [key, simulate] = name === "WeChat" ? (["wx", simulatedWeChat] as const) : (["qv", simulatedPemrick] as const);
	const api = simulate({ phone, troubles });
	// Just the chosen platform is offered: on WeChat, a request for "qv" gets undefined.
	run = new HeadlessRun({ scriptObject: (asked) => (asked === key ? api : undefined) });
	({ SDK } = await import("@/Core/SDK/SDK"));
	const { WXSDK } = await import("@/Core/SDK/Minis/WX/WXSDK");
	const { QVSDK } = await import("@/Core/SDK/Minis/QV/QVSDK");
	const sdk = name === "WeChat" ? new WXSDK() : new QVSDK();
	SDK.RegisterSDK(2, 2, sdk);
	await SDK.Init(2, 2, SETTINGS as never);
	SDK.LoadAd();
	return sdk as WXSDK & QVSDK;
}

/**
 * Runs the game for some seconds, and returns the result of the promise. Returns "no answer" if the promise has not
 * resolved by then.
 */
async function afterwards<Answer>(promise: Promise<Answer>, seconds = 2): Promise<Answer | "no answer"> {
	// The promise is not awaited directly, because one that never resolves would block the test.
	// Its value is noted when it comes, and the game runs meanwhile.
	let answer: Answer | "no answer" = "no answer";
	promise.then((value) => {
		answer = value;
	});
	await run.run(seconds, 0.1);
	return answer;
}

describe.each(BOTH)("rewarded videos on %s", (name) => {
	// `trouble` affects the first video, and `pays`, `says` and `videos` are the rewards, the
	// message and the videos expected from it. A row without `says` expects no message at all. If
	// a row leaves out `patience` or `videos`, the values 30 and 1 apply.
	test.each<{ why: string; trouble?: Trouble; patience?: number; pays: number; says?: string; videos?: number }>([
		{ why: "a video gives the reward", pays: 1 },
		{ why: "a video that is closed early gives no reward", patience: 3, pays: 0, says: "广告未看完，无法获得奖励" },
		{ why: "a video that reports its end twice gives one reward", trouble: "twice", pays: 1 },
		{
			why: "a video that does not report whether it was watched gives no reward",
			trouble: "garbled",
			pays: 0,
			says: "广告未看完，无法获得奖励",
		},
		{ why: "a platform that never answers gives no reward", trouble: "silent", pays: 0, videos: 0 },
		{ why: "a video that starts late gives the reward", trouble: "late", pays: 1 },
		{
			why: "a platform without a video gives no reward",
			trouble: "refuses",
			pays: 0,
			says: "[1004]广告获取失败:没有合适的广告",
			videos: 0,
		},
		{ why: "a platform that throws an error gives the reward without a video", trouble: "throws", pays: 1, videos: 0 },
	])("$why, and the next video gives the reward", async ({ trouble, patience = 30, pays, says, videos = 1 }) => {
		// The simulated platform keeps this same object, so clearing `show` further down ends the
		// trouble without a new start.
		const troubles: Troubles = { show: trouble };
		await start(name, troubles);
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		const { ADManager } = await import("@/Logics/Managers/ADManager/ADManager");
		BFW.Create();
		const ads = new ADManager();
		const said: string[] = [];
		const paid = vi.fn();
		ads.RegisterMsgFunc((text) => said.push(text));
		ads.RegisterResetTimeStampFunc(async () => true);
		ads.RegisterUploadADFunc(async () => "card");

		phone.patience = patience;
		ads.WatchAd({ adId: 1, onResultCallbackEvent: paid });
		// 70 seconds leave time for a late video, and for the manager to give up on a platform
		// that stays silent.
		await run.run(70, 0.1);
		expect([paid.mock.calls.length, said, phone.videos]).toEqual([pays, says ? [says] : [], videos]);
		// Whatever happened to the ad, the music must be audible again.
		expect(BFW.AudioMgr.Mute_Music).toBe(false);

		troubles.show = undefined;
		phone.patience = 30;
		ads.WatchAd({ adId: 1, onResultCallbackEvent: paid });
		await run.run(70, 0.1);
		// The count includes the first video. After a video that was closed early it is 0 + 1 = 1,
		// so a late reward for the first video would also fail here.
		expect(paid).toHaveBeenCalledTimes(pays + 1);
	});
});

describe("accounts", () => {
	test.each([
		["WeChat", "wechat-code", null],
		["Pemrick", "pemrick-code", { anonymousCode: "nobody" }],
	] as const)(
		"%s: the login and the user's name, or default values if the platform refuses",
		async (name, Code, Data) => {
			const troubles: Troubles = { login: "refuses" };
			await start(name, troubles);
			expect(await afterwards(SDK.Login())).toMatchObject({ IsSuccess: false, Code: "" });

			// The platform now reports the login twice, which must still give one normal answer.
			troubles.login = "twice";
			expect(await afterwards(SDK.Login())).toEqual({ IsSuccess: true, Code, DeviceId: "", Data });
			const user = { Code, Name: "掌柜", HeadUrl: "https://example.com/head.png", Gender: 1 };
			// The user's data contains the code of the login before, so the order of these calls
			// matters. The code also survives when the platform refuses the name below.
			expect(await afterwards(SDK.GetUserInfo())).toEqual(user);
			troubles.getUserInfo = "refuses";
			expect(await afterwards(SDK.GetUserInfo())).toMatchObject({ Code, Name: "神秘用户" });
			expect(phone.shown).toEqual(name === "WeChat" ? ["no user-info button"] : []);
		},
	);
});

test.each(BOTH)(
	"%s: the SDK returns how the player entered the game, and counts a share only if it takes two seconds",
	async (name) => {
		await start(name);
		expect(SDK.GetEnterOptions()).toMatchObject({ query: { from: "friend" }, referrerInfo: { appId: "neighbour" } });
		const seen = vi.fn();
		SDK.RegisterShowEvent(seen);
		phone.comeBack();
		// `toBe` compares identity: the event passes on the same object that `GetEnterOptions`
		// returns from now on. The referrer of the first entry must be gone.
		expect(seen.mock.calls[0][0]).toBe(SDK.GetEnterOptions());
		expect(SDK.GetEnterOptions()?.referrerInfo?.appId).toBeUndefined();

		const answers: [string, boolean][] = [];
		// The times are in milliseconds and lie on both sides of the limit: 1999 fails, and
		// exactly 2000 counts.
		for (const [away, title] of [
			[1999, "too short"],
			[2000, "long enough"],
		] as const) {
			const Callback = (isShared: boolean) => answers.push([title, isShared]);
			SDK.Share({ Title: title, ImageUrl: "", ImageUrlId: "", Query: "", Callback });
			await run.hide(away);
			run.show();
			// The second return must not report the share again, otherwise `answers` would have
			// more than two entries.
			run.show();
		}
		expect(answers).toEqual([
			["too short", false],
			["long enough", true],
		]);
	},
);

test("the general SDK for mini-games: each share succeeds immediately, and is reported once", async () => {
	// This SDK is not registered. The start is needed for `run`, which the test uses below.
	await start("WeChat");
	const { MiniSDK } = await import("@/Core/SDK/Minis/Common/MiniSDK");
	const sdk = new MiniSDK();
	await sdk.Init();
	const Callback = vi.fn();
	sdk.Share?.Share({ Title: "", ImageUrl: "", ImageUrlId: "", Query: "", Callback });
	// The callback has already been called by now, and coming back must not call it a second time.
	run.show();
	expect(Callback.mock.calls).toEqual([[true]]);
});

// The Pemrick banner is centred on a width of 375: 37.5 + 300 + 37.5.
test.each([
	["WeChat", { left: 0, top: 587, width: 375 }],
	["Pemrick", { left: 37.5, top: 498.25, width: 300 }],
] as const)("%s: banners alternate, and an old banner is replaced when it is hidden", async (name, style) => {
	const sdk = await start(name);
	// The spy still calls the real method. It is set after `SDK.LoadAd`, so it records just the
	// banners that are made as replacements.
	const made = vi.spyOn(sdk.BannerAD as unknown as { CreatBannerAd(id: string): { style: object } }, "CreatBannerAd");
	SDK.HideBannerAd();
	SDK.ShowBannerAd();
	expect(made).not.toHaveBeenCalled();

	// Three minutes in the background make the banner old enough to be replaced. The second call
	// to hide it then finds a new banner, and must not make another.
	await run.hide(180_000);
	SDK.HideBannerAd();
	SDK.HideBannerAd();
	expect(made.mock.calls).toEqual([["banner 2"]]);
	const banner = made.mock.results[0].value;
	expect(banner.style).toEqual(style);
	await run.run(1);
	// On both platforms the banner has moved by now, from a top of 587 or 498.25 to 567.
	expect(banner.style.top).toBe(567);
});

test("WeChat: ranking requests reach the platform, and full-page ads can be shown again", async () => {
	const { InterstitialAD } = await start("WeChat");
	SDK.Submit("gold", 12);
	// A ticket asks for the ranking of a group, and an empty ticket for the general one.
	await SDK.GetRankData("gold", "ticket");
	await SDK.GetRankData("gold", "");
	expect(phone.shown).toEqual(["gold", "goldGroupRank", "goldRank"]);

	// Each round has its own list, so the second ad must report its begin and its end itself.
	for (let time = 0; time < 2; time++) {
		const heard: string[] = [];
		InterstitialAD?.ShowAd({
			BeginInterstitialEvent: () => heard.push("begin"),
			CloseInterstitialEvent: () => heard.push("close"),
		});
		await run.run(20, 0.1);
		expect(heard).toEqual(["begin", "close"]);
	}
});

test("Pemrick: the screen is recorded, and the shortened video is shared", async () => {
	const { RecordVideo, MoreGameButton, FavoriteGuide } = await start("Pemrick");
	const heard: string[] = [];
	RecordVideo?.RecordStart({
		Duration: 15,
		OnPauseRecordEvent: () => heard.push("pause"),
		OnResumeRecordEvent: () => heard.push("resume"),
		OnStopRecordEvent: () => heard.push("stop"),
	});
	RecordVideo?.RecordPause();
	RecordVideo?.RecordResume();
	RecordVideo?.RecordStop();
	// The recorder's events arrive while the game runs, so they are checked after these short
	// runs.
	await run.run(0.1);
	RecordVideo?.ClipVideo();
	await run.run(0.1);
	expect(heard).toEqual(["pause", "resume", "stop"]);

	const share = { Title: "我的小镇", ImageUrl: "", ImageUrlId: "", Query: "" };
	const isShared = new Promise((Callback) => RecordVideo?.ShareRecordVideo({ ...share, Callback }));
	expect(await afterwards(isShared)).toBe(true);
	// The prefix shows that the clipped file has replaced the full recording.
	expect((RecordVideo as unknown as { mRecordVideoPath: string }).mRecordVideoPath).toBe("short-recorded.mp4");

	// Removes what the recording and the share have noted, so that the last check sees just the
	// calls below.
	phone.shown.length = 0;
	// `Show` is called before and after `Create`, but the button may leave one entry in total.
	MoreGameButton?.Show();
	MoreGameButton?.Create();
	MoreGameButton?.Show();
	FavoriteGuide?.ShowFavoriteGuide();
	expect(phone.shown).toEqual(["more games", "一键添加到我的小程序"]);
});
