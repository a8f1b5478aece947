/*
 * Starts the complete game against simulated hosts and checks what the player sees, earns and
 * hears, and which host calls are made. A test first starts the game through `openApp` or `open`,
 * which loads fresh modules and stores the running game in `start`; the phone, the replies of the
 * host and the helpers all read `start`, so they only work afterwards. Game time passes through
 * `start.play` and the `until` methods. Faults are given to a host as a `Troubles` object, with
 * the name of the call as key.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import type { Platform } from "@/Engine/Platform/Platform";
import { SimulatedApp } from "../tools/Hosts/SimulatedApp";
import { simulatedPemrick } from "../tools/Hosts/simulatedPemrick";
import { simulatedWeChat } from "../tools/Hosts/simulatedWeChat";
import { TestPhone } from "../tools/Hosts/TestPhone";
import type { Trouble, Troubles } from "../tools/Hosts/Trouble";
import { guidedSave } from "./guidedSave";
import { AD_CARD, GOLD } from "./ids";
import type { Opening } from "./Opening";
import { RETURNING, storedTexts } from "./storedTexts";

/** Launch settings for each platform. */
const ANDROID = { Environment: "3", Platform: "2", IsOnline: "true" };
/**
 * The settings build on each other, so a change to ANDROID reaches all of them. Tests and helpers
 * compare these objects by identity: pass the constants themselves, not copies.
 */
const IOS = { ...ANDROID, Environment: "4" };
const WECHAT = { ...ANDROID, Environment: "2" };
const PEMRICK = { ...WECHAT, Platform: "3" };
const MINI_GAME = { ...WECHAT, Platform: "1" };

/**
 * New for each test, so that a changed `patience` does not reach the next test.
 */
let phone: TestPhone;
/**
 * Set by `open`. Until then it is undefined, or still the game of the previous test.
 */
let start: Opening;

beforeEach(() => {
	// The clock is looked up through a function, because the game of this test does not exist yet.
	phone = new TestPhone(() => start.run.clock);
});

/** Save data of a returning player who has completed the first guides. */
const SAVE = { ...RETURNING, ...guidedSave };

/** Starts the game. Loads all modules again, as on a new page. */
async function open(config: typeof ANDROID, platform: Partial<Platform>): Promise<void> {
	// Must come before the imports below. They are dynamic for the same reason: a static import
	// would keep the module instances from before the reset.
	vi.resetModules();
	const { content } = await import("@/content");
	const { Opening } = await import("./Opening");
	const storage = new MemoryStorage(storedTexts(SAVE));
	// Answers the request for the launch settings itself and passes other names on to the
	// platform. It stands after `...platform` in the options, otherwise the platform's own
	// `scriptObject` would replace it.
	const scriptObject = (name: string) => (name === "LaunchConfig" ? config : platform.scriptObject?.(name));
	start = new Opening({ storage, ...platform, scriptObject }, content);
}

/**
 * Starts the game inside a simulated app. The app is created before the game, so `reply` only
 * looks up `start` when the app answers. The app keeps the `troubles` object, and a test can
 * change it later.
 */
async function openApp(config: typeof ANDROID, troubles: Troubles = {}): Promise<SimulatedApp> {
	const system = config === IOS ? "iOS" : "Android";
	const reply = (name: string, text?: string) => start.run.engine.nativeEvents.emit(name, text);
	const app = new SimulatedApp({ system, phone, troubles, reply });
	await open(config, { host: app });
	return app;
}

/**
 * Opens the window that offers gold for an ad. `tap` taps the button that starts the ad. `purse` returns the player's
 * gold and ad cards.
 */
async function openOffer() {
	// Imported here and not at the top, so that these are the instances that the running game
	// uses.
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { NetData } = await import("@/Logics/Managers/NetManager/NetData");
	// The flag lets `start.until` check for the window while the game goes on.
	let isOpen = false;
	BFW.UIMgr.Open("WinAdGold", 50).then(() => {
		isOpen = true;
	});
	await start.until(() => isOpen);
	const { itemDict } = NetData.StorageData.global;
	return {
		tap: () => start.run.fingers.tap(BFW.UIMgr.GetWindowBehavior("WinAdGold")?.Node_sure as never),
		// Reads the dictionary anew at each call, so the same offer can be asked before and after
		// the ad. A player without an entry for ad cards has 0.
		purse: () => [itemDict[GOLD], itemDict[AD_CARD] ?? 0],
		isSilent: () => BFW.AudioMgr.Mute_Music,
	};
}

describe("the released app", () => {
	test.each([
		["Android", ANDROID],
		["iOS", IOS],
	])("%s: login, real name, town, an ad, a switch to another app, and the end", async (_system, config) => {
		const app = await openApp(config);
		await start.untilInTown();
		// Reports are left out, so the expected list only fixes the order of the other calls.
		const names = () => app.calls.map(([name]) => name).filter((name) => !name.startsWith("Report"));
		expect(names()).toEqual(["Init", "Login", "CheckRealName", "RegisterExitEvent", "CreateRewardVideoAd"]);

		const offer = await openOffer();
		const [gold] = offer.purse();
		offer.tap();
		// After 5 seconds the ad is still running: no gold yet, and the music is muted. After 20
		// seconds in total the reward is there and the music is back.
		await start.play(5);
		expect([offer.purse(), offer.isSilent()]).toEqual([[gold, 0], true]);
		await start.play(15);
		expect([offer.purse(), offer.isSilent()]).toEqual([[gold + 3600, 0], false]);

		// Empties the array in place, because the app goes on writing to the same one.
		app.calls.length = 0;
		await start.run.hide(60_000);
		// Read before `show`, because `play` moves the clock on and the login report must contain
		// the moment of the return.
		const back = start.run.clock.now();
		start.run.show();
		await start.play(1);
		expect(app.calls).toEqual([
			["ReportLogout", expect.stringMatching(/^\d+$/)],
			["ReportLogin", "", String(back)],
		]);

		app.calls.length = 0;
		// The second exit must not send another logout report.
		app.exit();
		app.exit();
		expect(app.calls.map(([name]) => name)).toEqual(["ReportLogout"]);
	});
});

describe("faults of the host app", () => {
	const town = () => start.untilInTown();
	// Builds a check that the login stops: 25 seconds after the message, the last text seen must
	// not be the one for entering the game.
	const refusal = (text: string) => async () => {
		await start.untilSeen(text);
		await start.play(25);
		expect(start.seen.at(-1)).not.toBe("进入游戏");
	};
	// Builds a check that nothing happens for a minute: the text must still be the last one seen.
	const waits = (text: string) => async () => {
		await start.untilSeen(text);
		await start.play(60);
		expect(start.seen.at(-1)).toBe(text);
	};
	const nameAgain = async () => {
		await start.untilSeen("未进行实名认证");
		await start.untilSeen("[登入]");
	};

	test.each<[call: string, trouble: Trouble, what: string, check: () => Promise<void>]>([
		["Init", "silent", "the game waits", waits("加载SDK")],
		["Init", "late", "the game waits, and then starts", town],
		["Init", "twice", "the second answer is ignored", town],
		["Init", "garbled", "the answer is ignored", town],
		["Init", "missing", "the login fails", refusal("登入失败")],
		["Login", "silent", "the game waits", waits("进行登入")],
		["Login", "late", "the game waits, and then starts", town],
		["Login", "twice", "the first answer counts", town],
		["Login", "garbled", "the login fails", refusal("登入失败")],
		["Login", "refuses", "the login fails", refusal("登入失败")],
		["Login", "throws", "the login fails", refusal("登入失败")],
		["CheckRealName", "twice", "the first answer counts", town],
		["CheckRealName", "garbled", "the player can try again", nameAgain],
		["CheckRealName", "refuses", "the player can try again", nameAgain],
		["CheckRealName", "throws", "the player can try again", nameAgain],
		["RegisterExitEvent", "missing", "only the last report is lost", town],
		["ReportGameProgress", "throws", "only the reports are lost", town],
		["CreateRewardVideoAd", "missing", "there are no ads", town],
	])("%s with the fault '%s': %s", async (call, trouble, _what, check) => {
		// The fault is set before the start, so it already applies to the first call.
		await openApp(ANDROID, { [call]: trouble });
		await check();
	});

	test("an ad with any fault gives one reward or none, errors are shown, and the next ad works", async () => {
		const troubles: Troubles = {};
		const app = await openApp(ANDROID, troubles);
		await start.untilInTown();
		// One app goes through all cases in this order. The last case has no fault and shows that
		// ads still work after all the others.
		const cases: { trouble?: Trouble; patience?: number; gold: number; says?: string }[] = [
			{ trouble: "twice", gold: 3600 },
			{ trouble: "late", gold: 3600 },
			{ trouble: "silent", gold: 0 },
			{ trouble: "throws", gold: 0 },
			{ trouble: "refuses", gold: 0, says: "[20001]广告获取失败:没有合适的广告" },
			{ trouble: "garbled", gold: 0, says: "[-1]广告获取失败:网络不可用" },
			{ patience: 3, gold: 0, says: "广告未看完，无法获得奖励" },
			{ gold: 3600 },
		];
		for (const { trouble, patience = 30, gold, says } of cases) {
			const offer = await openOffer();
			const [before] = offer.purse();
			// A case without a fault writes `undefined` here, which removes the fault of the case
			// before.
			Object.assign(troubles, { ShowRewardVideoAd: trouble });
			phone.patience = patience;
			// Otherwise messages of earlier cases would count for this one.
			start.seen.length = 0;
			offer.tap();
			// Longer than the default patience of 30 seconds, so a late answer has time to arrive.
			await start.play(40);
			const why = trouble ?? `watched for ${patience} s`;
			expect([offer.purse(), offer.isSilent()], why).toEqual([[before + gold, 0], false]);
			expect(
				start.seen.filter((text) => text.includes("广告")),
				why,
			).toEqual(says ? [says] : []);
		}
		const shows = app.calls.filter(([name]) => name === "ShowRewardVideoAd");
		// Eight cases must leave seven recorded calls.
		expect(shows).toHaveLength(cases.length - 1);
	});
});

describe("mini-games", () => {
	test("a mini-game without a publisher has no ads: the reward comes immediately", async () => {
		await open(MINI_GAME, {});
		await start.untilInTown();
		const offer = await openOffer();
		const [gold] = offer.purse();
		offer.tap();
		// One second is enough here, while the app needs the length of an ad.
		await start.play(1);
		expect(offer.purse()).toEqual([gold + 3600, 0]);
	});

	/** The game has no login for these platforms. */
	test.each([
		["WeChat", WECHAT, {}],
		["WeChat with missing functions", WECHAT, { showShareMenu: "missing", getOpenDataContext: "missing" }],
		["Pemrick", PEMRICK, {}],
		["Pemrick with missing functions", PEMRICK, { onShareAppMessage: "missing", getGameRecorderManager: "missing" }],
	] as [string, typeof ANDROID, Troubles][])(
		"%s: the game starts, and stops at the login",
		async (_name, config, troubles) => {
			// The name is the one under which the game asks for the platform's script object.
			// Other names get `undefined`.
			const [name, simulate] = config === WECHAT ? ["wx", simulatedWeChat] : ["qv", simulatedPemrick];
			const api = simulate({ phone, troubles });
			await open(config, { scriptObject: (asked) => (asked === name ? api : undefined) });
			await start.untilSeen("登入失败");
		},
	);
});
