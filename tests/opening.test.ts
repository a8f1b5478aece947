/*
 * Plays the start of the game, from the launch window to the town, with normal, damaged and
 * failing surroundings. `open` loads fresh modules and returns an `Opening`, which notes the texts
 * that the player sees and can tap the start button. The variable `storage` outlives each call of
 * `open` within a test, so a second call acts as the next start on the same device. Tests replace
 * the storage, the platform or parts of the content before `open`, and stub the SDK or a model
 * right after it.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import type { Content } from "@/Engine/Assets/Content";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import type { HttpClient } from "@/Engine/Platform/HttpClient";
import type { Platform } from "@/Engine/Platform/Platform";
import { DESIGN_SIZE } from "@/Engine/Scene/VisibleSize";
import { busySave } from "./busySave";
import type { Opening } from "./Opening";
import { RETURNING, storedTexts } from "./storedTexts";

/** Launch settings of an Android app: first without a publisher, then for the publisher Kelvorant. */
const APP = { Environment: "3", Platform: "1", IsOnline: "true" };
const KELVORANT_APP = { ...APP, Platform: "2", IsOnline: "false" };

let storage: MemoryStorage;
/** Paths of the prefab and data files that the game has requested. */
let asked: Set<string>;

// Each test begins with an empty device. Environment values stubbed by an earlier test, such as
// the time server, must not reach the next one.
beforeEach(() => {
	storage = new MemoryStorage();
	asked = new Set();
	vi.unstubAllEnvs();
});

/** Starts the game. Loads all modules again, as on a new page. */
async function open(platform: Partial<Platform> = {}, { code, modules }: Partial<Content> = {}): Promise<Opening> {
	vi.resetModules();
	const { content } = await import("@/content");
	const { Opening } = await import("./Opening");
	// Replacements from the test come last, so they win over the real loaders.
	const files = Object.entries({ ...content.modules, ...modules });
	// `asked.add` returns the set, which is truthy, so `load` runs each time, even for a path that
	// is already noted.
	const noted = Object.fromEntries(files.map(([path, load]) => [path, () => asked.add(path) && load()]));
	// `platform` comes after `storage`, so a test can also replace the storage here.
	return new Opening({ storage, ...platform }, { ...content, code: { ...content.code, ...code }, modules: noted });
}

function configured(config: Record<string, string>): Partial<Platform> {
	return { scriptObject: (name) => (name === "LaunchConfig" ? config : undefined) };
}

/**
 * Replaces the login and the check of the real name with the given answers. Everything else works as in the browser.
 * Call this right after `open`.
 */
async function stubSDK({ login = async () => true, realNames = [] as boolean[] } = {}): Promise<void> {
	// `open` resets the modules. Before that call, this import would give a different SDK from the
	// one that the game uses, and the spies would have no effect.
	const { SDK } = await import("@/Core/SDK/SDK");
	const { EnumEnvironmentType, EnumWebPlatformType } = await import("@/mains/Scripts/Define_Launch");
	// Keeps the real function. Inside the mock, `SDK.Init` is the mock itself and would call
	// itself without end.
	const init = SDK.Init;
	vi.spyOn(SDK, "Init").mockImplementation((_environment, _platform, config) =>
		init(EnumEnvironmentType.Web, EnumWebPlatformType.Editor, config),
	);
	vi.spyOn(SDK, "Login").mockImplementation(async () => ({
		IsSuccess: await login(),
		Code: "",
		DeviceId: "",
		Data: null,
	}));
	// Each check takes the next answer from the list. With [false, true], the first check fails
	// and the second succeeds. When the list is empty, checks succeed.
	vi.spyOn(SDK, "CheckRealName").mockImplementation(async () => ({
		IsRealName: realNames.shift() ?? true,
		IsAdult: false,
	}));
}

test("a new player enters the town with a tap, and the next time without one", async () => {
	const first = await open();
	await first.untilSeen("[登入]");
	expect(first.seen).toContain("更新配置");
	first.tapStart();
	await first.untilInTown();
	expect([first.seen[0], first.seen.at(-1)]).toEqual(["检测实名认证", "进入游戏"]);

	// The storage now holds the save data of the first start, which makes this a returning player.
	const second = await open();
	await second.untilInTown();
	expect(second.seen).not.toContain("[登入]");
});

test("a new player has a slow phone: the launch window closes as soon as the story covers it", async () => {
	const start = await open();
	start.frame = 0.25;
	await start.untilSeen("[登入]");
	start.tapStart();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await start.until(() => BFW.UIMgr.IsShowing("WinGameCG"));
	// Half a second is just two frames of 0.25 seconds, so the window has to close almost at once.
	await start.play(0.5);
	expect(BFW.UIMgr.IsOpening("WinLaunch")).toBe(false);
});

test("a player returns after a night: the offline earnings are offered", async () => {
	const { global, ...rest } = busySave();
	const save = { ...rest, global: { ...global, lastLoginTime: Date.UTC(2027, 0, 1, 4) } };
	// The storage has to be replaced before `open`, which hands it to the game.
	storage = new MemoryStorage(storedTexts({ ...RETURNING, ...save }));
	const start = await open();
	await start.untilInTown();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await start.until(() => BFW.UIMgr.IsOpening("WinOffline"));
});

test("all files for a full town are requested before the player taps the start button", async () => {
	// `isNewPlayer` makes the game wait at the start button although the town is full. That gives
	// a moment at which the requests can be compared.
	storage = new MemoryStorage(storedTexts({ gameOptions: { uid: "", isNewPlayer: true }, ...busySave() }));
	const start = await open();
	await start.untilSeen("[登入]");
	// A copy, because `asked` goes on growing after the tap.
	const before = [...asked];
	start.tapStart();
	await start.untilInTown();
	expect([...asked]).toEqual(before);
});

test("save data with damaged records: the town opens without errors", async () => {
	const { hero, ...rest } = busySave();
	// Two kinds of damage: a hero without a record, and an object where the guide expects a list.
	const damaged = { hero: { heroDic: { ...hero?.heroDic, 99: null } }, guide: { curRecordMainGuideIdList: {} } };
	storage = new MemoryStorage(storedTexts({ ...RETURNING, ...rest, ...damaged }));
	const start = await open();
	await start.untilInTown();
	expect(start.run.console.texts("error")).toEqual([]);
});

describe("a start that fails because of damaged save data", () => {
	const save = busySave();
	const validTexts = storedTexts({ ...RETURNING, ...save });
	const first = save.workersInfo?.workers?.[1];
	// Returns the text of the workers' section, with the given workers replaced or added.
	const workers = (change: object) => JSON.stringify({ workers: { ...save.workersInfo?.workers, ...change } });
	const HIRED = { 5: { storeId: 0, lv: 5 } };
	const POST = '{"postCarriageList":{"1":7}}';

	// `damaged` holds the texts that are put into the storage, and `becomes` the texts expected
	// after the repair. In the first row, worker 1 gets his old skills back, but the change to
	// worker 5 since the last start must survive. This shows that the repair works on single
	// values where it can.
	test.each<{ why: string; damaged: Record<string, string>; becomes: Record<string, string>; isFull?: boolean }>([
		{
			why: "a damaged value is replaced by its value from the last start",
			damaged: { qz__workersInfo: workers({ ...HIRED, 1: { ...first, skillLvs: [7] } }) },
			becomes: { qz__workersInfo: workers(HIRED) },
		},
		{
			why: "a damaged section is replaced by its copy from the last start, even if the device is full",
			damaged: { qz__achievement: '{"level":-3}' },
			becomes: { qz__achievement: '{"level":2}' },
			isFull: true,
		},
		{
			why: "a section with a damaged copy becomes the same as for a new player; other sections use their copies",
			damaged: { qz__postInfo: POST, qz__postInfo_start: POST, qz__achievement: '{"level":-3}' },
			becomes: { qz__postInfo: "", qz__achievement: '{"level":2}' },
		},
	])("$why, and the next start works", async ({ damaged, becomes, isFull }) => {
		// Keys that end in `_start` are the copies from the last start. `damaged` is spread last,
		// so a row can damage a copy too, as the one with `qz__postInfo_start` does.
		const lastStart = { qz__workersInfo_start: validTexts.qz__workersInfo, qz__achievement_start: '{"level":2}' };
		storage = new MemoryStorage({ ...validTexts, ...lastStart, ...damaged });
		// Must come after the storage has its texts, because their number becomes the limit.
		if (isFull) fill(storage);
		const restart = vi.fn();
		const failing = await open({ restart });
		await failing.until(() => restart.mock.calls.length > 0);
		expect(Object.fromEntries(storage.texts)).toMatchObject(becomes);
		// The damaged texts must be kept unchanged under a second key, including a damaged copy.
		// Without the ending, the keys and texts are the same as in `damaged`.
		const keptKeys = storage.keys().filter((key) => key.endsWith("_unreadable"));
		expect(Object.fromEntries(keptKeys.map((key) => [key.replace("_unreadable", ""), storage.get(key)]))).toEqual(
			damaged,
		);

		// Uses the repaired storage. `restart` is still counted once afterwards, so this start has
		// not failed.
		const next = await open({ restart });
		await next.untilInTown();
		expect(restart).toHaveBeenCalledOnce();
	});

	test("after a second failure in a row, the game restarts only if the player taps", async () => {
		// The mark `qz_wentBack` says that the start before has already gone back to the copies,
		// so this failure counts as the second in a row.
		storage = new MemoryStorage({ ...validTexts, qz__postInfo: POST, qz_wentBack: "1" });
		const restart = vi.fn();
		const failing = await open({ restart });
		await failing.untilSeen("[登入]");
		expect(restart).not.toHaveBeenCalled();
		await (await open()).untilInTown();
		// Reaching the town removes the mark, so a later failure counts as a first one again.
		expect(storage.get("qz_wentBack")).toBeNull();
	});

	test("a start that fails for another reason does not change the save data", async () => {
		storage = new MemoryStorage(validTexts);
		const start = await open();
		const { M_Post } = await import("@/Logics/MVCS/Model/M_Post");
		// The save data is valid here, and the error comes from elsewhere. Going back to older
		// copies would lose progress without solving anything.
		vi.spyOn(M_Post.prototype, "OnInitData").mockRejectedValue(new Error("no file"));
		await start.untilSeen("[登入]");
		expect(storage.keys().filter((key) => /_unreadable|_start|wentBack/.test(key))).toEqual([]);
		expect(storage.get("qz__workersInfo")).toBe(validTexts.qz__workersInfo);
	});
});

/** Makes the storage full. From now on, a text with a new key can only be saved after another text has been deleted. */
function fill({ texts }: MemoryStorage): void {
	// The number of texts at this moment is the limit. With 20 texts, a new key needs one of them
	// to be deleted first, while a known key can be overwritten with a text of any length.
	const { size } = texts;
	storage.set = (key, text) => {
		if (!texts.has(key) && texts.size >= size) throw new Error("the quota has been exceeded");
		texts.set(key, text);
	};
}

test("the time server does not answer: the game tries again every three seconds, and tells the player", async () => {
	vi.stubEnv("VITE_TIME_SOURCE", "https://time.example/");
	let failures = 2;
	const times: number[] = [];
	const http: HttpClient = {
		send(_request, notices) {
			// `start` is declared further down. This works because the first request is sent after
			// `open` has returned.
			times.push(start.run.clock.now() / 1000);
			// With 2 failures, the first two requests fail and the third is answered. The counter
			// then falls below zero, so later requests succeed as well.
			if (failures-- > 0) notices.error("offline");
			else notices.complete(200, JSON.stringify({ data: { t: "1800000000000" } }));
			return () => {};
		},
	};
	const device = {
		screen: DESIGN_SIZE,
		pixelRatio: 2,
		safeArea: NO_BARS,
		system: "Android",
		isBrowser: false,
	} as const;
	const start = await open({ http, device, ...configured(APP) });
	await stubSDK();
	await start.untilSeen("同步用户信息失败，3秒后重试");
	await start.untilSeen("[登入]");
	// Times are relative to the first request, and rounded because a request can only be sent in a
	// frame.
	expect(times.map((time) => Math.round(time - times[0]))).toEqual([0, 3, 6]);

	// The game asks for the time again after the tap. One more failure there leads to a different
	// message, and the start still goes on.
	failures = 1;
	start.tapStart();
	await start.untilInTown();
	expect(start.seen).toContain("同步数据失败，3秒后重试");
});

/**
 * Can stand below the test that uses it, because tests run after the whole module has been
 * evaluated.
 */
const NO_BARS = { top: 0, bottom: 0, left: 0, right: 0 };

describe("on the platform of a publisher", () => {
	test.each([
		{ why: "a refused login: the player gets a message, and does not enter the town", login: async () => false },
		{
			why: "a login that throws an error: the player gets a message, and does not enter the town",
			// The promise is created inside the function, so it is rejected when the game logs in
			// and not while the table is built.
			login: () => Promise.reject(new Error("no host")),
		},
	])("$why", async ({ login }) => {
		const start = await open(configured(KELVORANT_APP));
		await stubSDK({ login });
		await start.untilSeen("登入失败");
		// From here on, just new texts count. In ten seconds without a tap, one more login and its
		// failure appear, and nothing about entering the town.
		start.seen.length = 0;
		await start.play(10);
		expect(start.seen).toEqual(["进行登入", "登入失败"]);
	});

	test("a failed check of the real name can be repeated with each tap", async () => {
		const start = await open(configured(KELVORANT_APP));
		await stubSDK({ realNames: [false, true] });
		await start.untilSeen("[登入]");
		start.tapStart();
		await start.untilSeen("未进行实名认证");
		// The start button has to come back after the failed check, otherwise the player could not
		// try again.
		await start.untilSeen("[登入]");
		start.tapStart();
		await start.untilInTown();
	});
});

test("a report server that never answers does not stop the start", async () => {
	// Hides the set of the same name above: this list holds the addresses of the reports, in their
	// order.
	const asked: string[] = [];
	vi.stubEnv("VITE_REPORT_SERVER", "https://report.example/Api/");
	const start = await open({
		http: {
			send({ address, timeout }, notices) {
				asked.push(address);
				// The one answer is a timeout, after the time that the request itself allows. The
				// engine's timer makes this wait pass in game time.
				start.run.engine.timers.setTimeout(() => notices.timeout(), timeout);
				return () => {};
			},
		},
	});
	const { GameSetting } = await import("@/mains/Scripts/GameSetting");
	// Reports are switched on explicitly, so that the game sends requests to the server at all.
	GameSetting.Instance.isOpenReport = true;
	await start.untilSeen("[登入]");
	start.tapStart();
	await start.untilInTown();
	// Compares just the part after "/Api/", and also the order of the three reports.
	expect(asked.map((address) => address.split("/Api/")[1])).toEqual(["User/activate", "User/register", "User/login"]);
});

test("the progress bar jumps to the end of the last stage, and then moves for a second", async () => {
	// The game's code stays in loading forever, so the real start cannot move the bar on during
	// the test.
	const start = await open({}, { code: { Logics: () => new Promise(() => {}) } });
	await start.untilSeen("更新配置");
	// Longer than the one second of movement, so the bar has come to rest.
	await start.play(1.2);
	expect(start.progress).toBe(0.1);

	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { EnumLaunchProgressInfo, LAUNCH_PROGRESS_EVENT } = await import("@/mains/Scripts/Define_Launch");
	BFW.EventMgr.Emit(LAUNCH_PROGRESS_EVENT, EnumLaunchProgressInfo.eProgressInfo_GetServerInfo);
	await start.play(0.5);
	// The bar has jumped to 0.3 and is halfway to 0.4, at about 0.35. A steady movement from 0.1
	// would have reached just 0.25.
	expect(start.progress).toBeGreaterThan(0.3);
	expect(start.progress).toBeLessThan(0.36);
	await start.play(0.7);
	expect(start.progress).toBe(0.4);
});

/**
 * A loader that fails when it is called, as without a network.
 */
const offline = () => Promise.reject(new Error("offline"));

test.each<{ why: string; platform?: Partial<Platform>; content?: Partial<Content> }>([
	{
		why: "the game's code cannot be loaded: the start button restarts the game",
		content: { code: { Logics: offline } },
	},
	{
		why: "the town's map cannot be loaded: the start button restarts the game",
		content: { modules: { "/assets/resources/Games/Container/GameContainer.prefab.tsx": offline } },
	},
	{
		why: "the platform is unknown: the start button restarts the game",
		platform: configured({ ...APP, Platform: "7" }),
	},
])("$why", async ({ platform, content }) => {
	// A returning player normally enters the town without the start button, so here the button is
	// a sign of the failed start.
	storage = new MemoryStorage(storedTexts(RETURNING));
	const restart = vi.fn();
	const start = await open({ restart, ...platform }, content);
	await start.untilSeen("[登入]");
	start.tapStart();
	// No game time passes after the tap: the restart has to happen within the tap itself.
	expect(restart).toHaveBeenCalledOnce();
});
