/*
 * Starts the town from stored texts that are damaged, outdated or impossible to write, and checks
 * which progress survives. The usual path is to start a town on a `MemoryStorage`, change
 * something with a request, start a second town on the same storage and compare its save data. The
 * storage is what carries progress from one start to the next. Each section lies under its own
 * key, `qz__` plus its name, and `_unreadable` and `_start` mark extra copies of a section. Gold
 * is item 2, and the expected sums start from a new player's 200.
 */
import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test, vi } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";

/**
 * An intact section that lies beside the damaged one. Losing it would mean that the damage had
 * spread.
 */
const GUIDE = { curMainGuideId: 42, curRecordMainGuideIdList: [41, 42] };
/**
 * What a section falls back to when nothing in it can be used. The gold sums below start from the
 * 200 of item 2.
 */
const NEW_PLAYER = { global: { playerLevel: 1, itemDict: { 1: 20, 2: 200 } } };

interface Damage {
	why: string;
	/**
	 * Goes into the storage exactly as it is, so it need not be valid JSON.
	 */
	text: string;
	/** Section with the damaged text. "global" if not given. */
	section?: "market" | "gameOptions" | "workersInfo";
	/** Save data that the game must have after the start. A new player's data if not given. */
	found?: SavePart;
	/** True if nothing in the text is lost. The game then keeps no copy of the text. */
	isComplete?: boolean;
}

// A case without `found` expects a new player's data, while a case with `found` expects the usable
// values to survive beside the bad ones. In "values of the wrong type", item 1 is a list and falls
// back to 20, but item 2 keeps its 900. Null values count as nothing lost, so that case is marked
// complete.
test.each<Damage>([
	{ why: "cut off", text: '{"playerLevel":7,"itemDict":{"1":20,"2":5' },
	{ why: "empty", text: "", isComplete: true },
	{ why: "null", text: "null", isComplete: true },
	{ why: "a number instead of an object", text: "5" },
	{
		why: "values of the wrong type",
		text: '{"playerLevel":"7","itemDict":{"1":[],"2":900},"powerAdCount":3}',
		found: { global: { playerLevel: 1, itemDict: { 1: 20, 2: 900 }, powerAdCount: 3 } },
	},
	{
		why: "null values",
		text: '{"playerLevel":null,"itemDict":{"1":null,"2":900,"101":null}}',
		found: { global: { playerLevel: 1, itemDict: { 1: 20, 2: 900 } } },
		isComplete: true,
	},
	{
		why: "keys such as __proto__",
		text: '{"__lpk__":"hero","__proto__":{"isOpen":1},"constructor":{"name":1},"itemDict":{"__proto__":{"isOpen":1},"2":900}}',
		found: { global: { itemDict: { 2: 900 } } },
	},
	{
		why: "a list with a huge length",
		section: "market",
		text: '{"gridList":{"0":{"spoilsTid":1001,"spoilsCount":3},"length":4294967295,"4000000000":1}}',
		found: { market: { gridList: [{ spoilsTid: 1001, spoilsCount: 3 }] } },
	},
	{
		why: "thousands of nested lists",
		text: `{"deep":${"[".repeat(20_000)}${"]".repeat(20_000)},"itemDict":{"2":900}}`,
		found: { global: { itemDict: { 2: 900 } } },
	},
	{
		why: "a skill level that does not exist",
		section: "workersInfo",
		text: '{"workers":{"1":{"lv":1,"skillLvs":[[0.5,0]]}}}',
		found: { workersInfo: { workers: { 1: { skillLvs: [[0.5, 0]] } } } },
		isComplete: true,
	},
	{ why: "the record of another user", section: "gameOptions", text: '{"uid":"7","registerTimeStamp":1}' },
	{ why: "no valid time of registration", section: "gameOptions", text: '{"uid":"","registerTimeStamp":"x"}' },
])("a damaged section does not change the other sections: $why", async (damage) => {
	const { text, section = "global", found = NEW_PLAYER, isComplete = false } = damage;
	const key = `qz__${section}`;
	const storage = new MemoryStorage({ qz__guide: JSON.stringify(GUIDE), [key]: text });
	const town = await newTown({ storage });
	// `toMatchObject` compares just the fields listed here, so the save data may hold more than
	// these.
	expect(town.save).toMatchObject({ guide: GUIDE, ...found });
	// The start must also get past loading: a task record carries the current time of the town's
	// clock.
	expect(town.save.task.taskInfo[3]?.timeStamp).toBe(town.clock.now());
	// Fails if the text with `__proto__` has reached `Object.prototype`, because then even a new
	// empty object would have `isOpen`.
	expect({}).not.toHaveProperty("isOpen");

	// Makes the game store its data again, so that the second start reads what the first one
	// wrote. The 7 shows that new progress is stored too.
	await town.request(EnumHttpUrl.eUpdateOfflineTime, 7);
	const later = await newTown({ storage });
	expect(later.save).toMatchObject({ guide: GUIDE, ...found });
	expect(later.save.global.offfilneTimeNum).toBe(7);
	// The copy must equal the damaged text character for character. `get` returns null for a key
	// that is not there.
	expect(storage.get(`${key}_unreadable`)).toBe(isComplete ? null : text);
});

test("an unreadable section is replaced by the copy from the last start", async () => {
	const town = await newTown();
	await town.request(EnumHttpUrl.eAdGold, 50);
	// The copy is made at a start, so this start has to come after the gold was stored and before
	// the text is damaged.
	await newTown({ storage: town.storage });
	town.storage.set("qz__global", '{"playerLevel":7,"itemDict":{"2":5');
	// 200 + 50 = 250 comes from the copy. A new player's data would give 200.
	expect((await newTown({ storage: town.storage })).save.global.itemDict[2]).toBe(250);
});

test("another tab has newer progress: the old tab saves nothing, and restarts when it is used", async () => {
	const oldTab = await newTown();
	const { engine } = await import("@/Engine/Running");
	const { platform } = engine;
	platform.restart = vi.fn();
	let use = () => {};
	// Keeps the callback instead of running it, so that the test decides when the page is used.
	platform.whenPageIsUsed = (callback) => {
		use = callback;
	};
	await oldTab.request(EnumHttpUrl.eAdGold, 1);
	const other = await newTown({ storage: oldTab.storage });
	await other.request(EnumHttpUrl.eAdGold, 50);

	oldTab.save.setting.music = 0.5;
	// Two requests, to show that repeated attempts neither store anything nor restart the page
	// before it is used.
	for (const gold of [2, 3]) await oldTab.request(EnumHttpUrl.eAdGold, gold);
	expect(platform.restart).not.toHaveBeenCalled();
	use();
	expect(platform.restart).toHaveBeenCalledOnce();
	const { global, setting } = (await newTown({ storage: oldTab.storage })).save;
	// 200 + 1 + 50 = 251. The old tab's later 2 and 3 gold are missing, and so is its music volume
	// of 0.5.
	expect([global.itemDict[2], setting.music]).toEqual([251, 1]);
});

test("the browser's data is cleared during play: the next change stores all sections again", async () => {
	const storage = new MemoryStorage({ qz__guide: JSON.stringify(GUIDE) });
	const town = await newTown({ storage });
	await town.request(EnumHttpUrl.eAdGold, 50);
	// The second 50 gold stay in memory only: the storage still says 250 when it is cleared, while
	// the town has 300.
	const full = vi.spyOn(storage, "set").mockImplementation(() => {
		throw new Error("the quota has been exceeded");
	});
	await town.request(EnumHttpUrl.eAdGold, 50);
	full.mockRestore();
	storage.clear();
	town.save.setting.music = 0.5;
	await town.request(EnumHttpUrl.eSetting);
	// The guide was not changed during play, so finding it again shows that unchanged sections are
	// written as well.
	const found = { guide: GUIDE, setting: { music: 0.5 }, global: { itemDict: { 2: 300 } } };
	expect((await newTown({ storage })).save).toMatchObject(found);
});

test("a full device: a change that could not be stored is stored with the next change", async () => {
	const town = await newTown();
	const { set } = town.storage;
	town.storage.set = (key, text) => {
		// Only this one section fails. The request must still succeed, because the progress is
		// kept in memory.
		if (key === "qz__global") throw new Error("the quota has been exceeded");
		set.call(town.storage, key, text);
	};
	expect(await town.request(EnumHttpUrl.eAdGold, 50)).toMatchObject({ IsSuccess: true });
	expect((await newTown({ storage: town.storage })).save).toMatchObject(NEW_PLAYER);

	town.storage.set = set;
	town.save.setting.music = 0.5;
	// This request is about the settings, yet it must also store the 50 gold left over from the
	// failed write.
	await town.request(EnumHttpUrl.eSetting);
	expect((await newTown({ storage: town.storage })).save.global.itemDict[2]).toBe(250);
});

test("a full device: the last start's copies are deleted before new progress is lost", async () => {
	const { storage, request } = await newTown();
	await request(EnumHttpUrl.eAdGold, 50);
	// The second start creates `qz__global_start`, the copy that takes up the room in this test.
	const town = await newTown({ storage });
	const set = vi.spyOn(storage, "set").mockImplementation((key, text) => {
		// Acts like a device that has room again only once the copy is gone.
		if (storage.get("qz__global_start") !== null) throw new Error("the quota has been exceeded");
		// `storage.set` is the mock itself here, so the real method has to come from the
		// prototype. Otherwise the call would never end.
		MemoryStorage.prototype.set.call(storage, key, text);
	});
	await town.request(EnumHttpUrl.eAdGold, 50);
	set.mockRestore();
	expect((await newTown({ storage })).save.global.itemDict[2]).toBe(300);
});

test("a page that is closed between two writes: each section keeps the text that was stored last", async () => {
	const town = await newTown();
	// Stores the settings once, so that there is an earlier text to fall back on.
	await town.request(EnumHttpUrl.eSetting);
	const { set } = town.storage;
	town.storage.set = (key, text) => {
		set.call(town.storage, key, text);
		// Lets the first write through and drops the later ones, as if the page had been closed in
		// between.
		town.storage.set = () => {};
	};
	town.save.setting.music = 0.5;
	await town.request(EnumHttpUrl.eAdGold, 50);

	town.storage.set = set;
	const { global, setting } = (await newTown({ storage: town.storage })).save;
	// The gold was written first and arrives. The volume of 0.5 is lost, but the section stays
	// readable with its earlier value 1.
	expect([global.itemDict[2], setting.music]).toEqual([250, 1]);
});

test("a missing table: the start fails, and the save data stays", async () => {
	const town = await newTown();
	const { Managers } = await import("@/Logics/Managers/Managers");
	const { TBuilding } = await import("@/Datas/TableConfig");
	TBuilding.init({});
	const { save } = town;
	// The error has to name the empty table.
	await expect(Managers.NetMgr.Sync()).rejects.toThrow("TBuilding");
	// `toBe` compares identity: the failed start must not even replace the save object with an
	// equal one.
	expect(town.save).toBe(save);
});
