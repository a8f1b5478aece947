import { newTown } from "@tests/newTown";
import type { SavePart } from "@tests/Town";
import { expect, test, vi } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";

const GUIDE = { curMainGuideId: 42, curRecordMainGuideIdList: [41, 42] };
const NEW_PLAYER = { global: { playerLevel: 1, itemDict: { 1: 20, 2: 200 } } };

interface Damage {
	why: string;
	text: string;
	/** Section with the damaged text. "global" if not given. */
	section?: "market" | "gameOptions" | "workersInfo";
	/** Save data that the game must have after the start. A new player's data if not given. */
	found?: SavePart;
	/** True if nothing in the text is lost. The game then keeps no copy of the text. */
	isWhole?: boolean;
}

test.each<Damage>([
	{ why: "cut off", text: '{"playerLevel":7,"itemDict":{"1":20,"2":5' },
	{ why: "empty", text: "", isWhole: true },
	{ why: "null", text: "null", isWhole: true },
	{ why: "no record", text: "5" },
	{
		why: "holding another kind in its fields",
		text: '{"playerLevel":"7","itemDict":{"1":[],"2":900},"powerAdCount":3}',
		found: { global: { playerLevel: 1, itemDict: { 1: 20, 2: 900 }, powerAdCount: 3 } },
	},
	{
		why: "holding nulls",
		text: '{"playerLevel":null,"itemDict":{"1":null,"2":900,"101":null}}',
		found: { global: { playerLevel: 1, itemDict: { 1: 20, 2: 900 } } },
		isWhole: true,
	},
	{
		why: "reaching into the program",
		text: '{"__lpk__":"hero","__proto__":{"isOpen":1},"constructor":{"name":1},"itemDict":{"__proto__":{"isOpen":1},"2":900}}',
		found: { global: { itemDict: { 2: 900 } } },
	},
	{
		why: "a list without an end",
		section: "market",
		text: '{"gridList":{"0":{"spoilsTid":1001,"spoilsCount":3},"length":4294967295,"4000000000":1}}',
		found: { market: { gridList: [{ spoilsTid: 1001, spoilsCount: 3 }] } },
	},
	{
		why: "leading on without end",
		text: `{"deep":${"[".repeat(20_000)}${"]".repeat(20_000)},"itemDict":{"2":900}}`,
		found: { global: { itemDict: { 2: 900 } } },
	},
	{
		why: "with a level that there isn't",
		section: "workersInfo",
		text: '{"workers":{"1":{"lv":1,"skillLvs":[[0.5,0]]}}}',
		found: { workersInfo: { workers: { 1: { skillLvs: [[0.5, 0]] } } } },
		isWhole: true,
	},
	{ why: "of another user", section: "gameOptions", text: '{"uid":"7","registerTimeStamp":1}' },
	{ why: "without its time", section: "gameOptions", text: '{"uid":"","registerTimeStamp":"x"}' },
])("a section that is $why costs nothing else", async (damage) => {
	const { text, section = "global", found = NEW_PLAYER, isWhole = false } = damage;
	const key = `qz__${section}`;
	const storage = new MemoryStorage({ qz__guide: JSON.stringify(GUIDE), [key]: text });
	const town = await newTown({ storage });
	expect(town.save).toMatchObject({ guide: GUIDE, ...found });
	expect(town.save.task.taskInfo[3]?.timeStamp).toBe(town.clock.now());
	expect({}).not.toHaveProperty("isOpen");

	await town.request(EnumHttpUrl.eUpdateOfflineTime, 7);
	const later = await newTown({ storage });
	expect(later.save).toMatchObject({ guide: GUIDE, ...found });
	expect(later.save.global.offfilneTimeNum).toBe(7);
	expect(storage.get(`${key}_unreadable`)).toBe(isWhole ? null : text);
});

test("a section that can't be read is as it was when the game last started", async () => {
	const town = await newTown();
	await town.request(EnumHttpUrl.eAdGold, 50);
	await newTown({ storage: town.storage });
	town.storage.set("qz__global", '{"playerLevel":7,"itemDict":{"2":5');
	expect((await newTown({ storage: town.storage })).save.global.itemDict[2]).toBe(250);
});

test("a forgotten tab begins anew when it is used, and doesn't write over what was played in another one", async () => {
	const forgotten = await newTown();
	const { engine } = await import("@/Engine/Running");
	const { platform } = engine;
	platform.restart = vi.fn();
	let use = () => {};
	platform.whenUsed = (callback) => {
		use = callback;
	};
	await forgotten.request(EnumHttpUrl.eAdGold, 1);
	const other = await newTown({ storage: forgotten.storage });
	await other.request(EnumHttpUrl.eAdGold, 50);

	forgotten.save.setting.music = 0.5;
	for (const gold of [2, 3]) await forgotten.request(EnumHttpUrl.eAdGold, gold);
	expect(platform.restart).not.toHaveBeenCalled();
	use();
	expect(platform.restart).toHaveBeenCalledOnce();
	const { global, setting } = (await newTown({ storage: forgotten.storage })).save;
	expect([global.itemDict[2], setting.music]).toEqual([251, 1]);
});

test("whoever clears the browser's data while the game is open still has all of it", async () => {
	const storage = new MemoryStorage({ qz__guide: JSON.stringify(GUIDE) });
	const town = await newTown({ storage });
	await town.request(EnumHttpUrl.eAdGold, 50);
	const full = vi.spyOn(storage, "set").mockImplementation(() => {
		throw new Error("the quota has been exceeded");
	});
	await town.request(EnumHttpUrl.eAdGold, 50);
	full.mockRestore();
	storage.clear();
	town.save.setting.music = 0.5;
	await town.request(EnumHttpUrl.eSetting);
	const found = { guide: GUIDE, setting: { music: 0.5 }, global: { itemDict: { 2: 300 } } };
	expect((await newTown({ storage })).save).toMatchObject(found);
});

test("what a full device could not store is stored with the next change", async () => {
	const town = await newTown();
	const { set } = town.storage;
	town.storage.set = (key, text) => {
		if (key === "qz__global") throw new Error("the quota has been exceeded");
		set.call(town.storage, key, text);
	};
	expect(await town.request(EnumHttpUrl.eAdGold, 50)).toMatchObject({ IsSuccess: true });
	expect((await newTown({ storage: town.storage })).save).toMatchObject(NEW_PLAYER);

	town.storage.set = set;
	town.save.setting.music = 0.5;
	await town.request(EnumHttpUrl.eSetting);
	expect((await newTown({ storage: town.storage })).save.global.itemDict[2]).toBe(250);
});

test("a full device rather gives up what the last start has kept than what is new", async () => {
	const { storage, request } = await newTown();
	await request(EnumHttpUrl.eAdGold, 50);
	const town = await newTown({ storage });
	const set = vi.spyOn(storage, "set").mockImplementation((key, text) => {
		if (storage.get("qz__global_start") !== null) throw new Error("the quota has been exceeded");
		MemoryStorage.prototype.set.call(storage, key, text);
	});
	await town.request(EnumHttpUrl.eAdGold, 50);
	set.mockRestore();
	expect((await newTown({ storage })).save.global.itemDict[2]).toBe(300);
});

test("a page that is closed between two writes leaves each section as it was written last", async () => {
	const town = await newTown();
	await town.request(EnumHttpUrl.eSetting);
	const { set } = town.storage;
	town.storage.set = (key, text) => {
		set.call(town.storage, key, text);
		town.storage.set = () => {};
	};
	town.save.setting.music = 0.5;
	await town.request(EnumHttpUrl.eAdGold, 50);

	town.storage.set = set;
	const { global, setting } = (await newTown({ storage: town.storage })).save;
	expect([global.itemDict[2], setting.music]).toEqual([250, 1]);
});

test("no save is made while a table is missing", async () => {
	const town = await newTown();
	const { Managers } = await import("@/Logics/Managers/Managers");
	const { TBuilding } = await import("@/Datas/TableConfig");
	TBuilding.init({});
	const { save } = town;
	await expect(Managers.NetMgr.Sync()).rejects.toThrow("TBuilding");
	expect(town.save).toBe(save);
});
