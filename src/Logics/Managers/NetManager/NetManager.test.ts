/*
 * Checks when `NetMgr` writes changed save data to the device and when it tells its listeners.
 * Each test starts with a new town. It sends requests or changes `town.save` directly, then
 * compares two records: `written()` lists the storage keys that were set, and `heard` has one text
 * per listener call, with the amount of item 2 before and after the change.
 */
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import type { ServerStorageData } from "./NetDataStructure";

let town: Town;
let heard: string[];

beforeEach(async () => {
	town = await newTown();
	// Saves all changes from the start of the game, so that each test sees only its own changes.
	await town.request(EnumHttpUrl.eSetting);
	heard = [];
	const { Managers } = await import("@/Logics/Managers/Managers");
	const onChange = (url: unknown, before: ServerStorageData, after: ServerStorageData) =>
		heard.push(`${url}: ${before.global.itemDict[2]} to ${after.global.itemDict[2]}`);
	Managers.NetMgr.RegisterChangeDataCallback(onChange, null);
	vi.spyOn(town.storage, "set");
});

/**
 * The spy is installed after the first save in `beforeEach`, so the list starts empty for each
 * test.
 */
const written = () => vi.mocked(town.storage.set).mock.calls.map(([key]) => key);

describe("a request", () => {
	test("saves only the changed section, and returns and reports this section", async () => {
		const result = await town.request(EnumHttpUrl.eAdGold, 50);
		expect(result).toEqual({ IsSuccess: true, Data: { global: town.save.global } });
		// The returned section equals the live one but is a different object.
		expect(result.Data?.global).not.toBe(town.save.global);
		expect(written()).toEqual(["qz__global"]);
		expect(town.storage.get("qz__global")).toBe(JSON.stringify(town.save.global));
		expect(heard).toEqual(["2301: 200 to 250"]);
	});

	test("that changes nothing saves nothing and calls no listener", async () => {
		expect(await town.request(EnumHttpUrl.eSetting)).toEqual({ IsSuccess: true });
		expect([written(), heard]).toEqual([[], []]);
	});

	test("that is refused saves nothing; the next request saves the waiting changes", async () => {
		// This change bypasses the requests and therefore waits. The refused request leaves it
		// waiting, and the next successful one saves and returns it, although that request changes
		// nothing itself.
		town.save.setting.music = 0.5;
		const unknownWorker = 99_999;
		expect(await town.request(EnumHttpUrl.eWorkerGetReward, unknownWorker)).toMatchObject({ IsSuccess: false });
		expect(written()).toEqual([]);
		expect((await town.request(EnumHttpUrl.eSetting)).Data).toEqual({ setting: town.save.setting });
		expect(written()).toEqual(["qz__setting"]);
	});

	test("saves the changes of all requests that were sent together", async () => {
		const results = await Promise.all([1, 2].map((gold) => town.request(EnumHttpUrl.eAdGold, gold)));
		// Both requests run before the one save: 200 + 1 + 2 = 203. The first result carries the
		// combined change, and the second has no data left to return.
		expect(results.map(({ Data }) => Data?.global?.itemDict?.[2])).toEqual([203, undefined]);
		expect(heard).toEqual(["2301: 200 to 203"]);
	});
});

test("RequestSavedLater: changes are saved with the next request, or after a second", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	const earn = () => Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eAdGold, 1);
	await Promise.all([earn(), earn()]);
	// The save data in memory already has both coins, but nothing is written yet.
	expect([town.save.global.itemDict[2], written()]).toEqual([202, []]);
	await town.request(EnumHttpUrl.eSetting);
	expect(written()).toEqual(["qz__global"]);
	await earn();
	await town.run(1.1, 0.1);
	expect(town.storage.get("qz__global")).toBe(JSON.stringify(town.save.global));
	// The first two changes are reported under the number of the request that saved them, 1601.
	// The third is saved by the timer and keeps its own number, 2301.
	expect(heard).toEqual(["1601: 200 to 202", "2301: 202 to 203"]);
});

test("RequestPaid: listeners hear of the payment immediately, and all changes are saved later", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	town.save.setting.music = 0.5;
	await Managers.NetMgr.RequestPaid(EnumHttpUrl.eAdGold, 1);
	expect([heard, written()]).toEqual([["2301: 200 to 201"], []]);
	await town.run(1.1, 0.1);
	expect(written().sort()).toEqual(["qz__global", "qz__setting"]);
	expect(town.storage.get("qz__global")).toBe(JSON.stringify(town.save.global));
	// The later save also covers the changed setting, so listeners are called again. The amounts
	// 201 to 201 show that the payment is not reported a second time.
	expect(heard).toEqual(["2301: 200 to 201", "2301: 201 to 201"]);
});

test("a broadcast reaches the client first; then all changes are saved and reported under its name", async () => {
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	BFW.EventMgr.On("PlayerUpgrade", () => heard.push(`level ${town.save.global.playerLevel}`));
	const { Data, RewardList } = await town.request(EnumHttpUrl.ePlayerlevel);
	expect(RewardList?.[0]).toMatchObject({ id: 2, count: 500 });
	expect(Data).toBeUndefined();
	// The event handler runs before the change listener and already sees the new level. The
	// listener then gets the event's name instead of a request number, with the reward included:
	// 200 + 500 = 700.
	expect(heard).toEqual(["level 2", "PlayerUpgrade: 200 to 700"]);
});

test("a listener that throws an error: the other listeners still run, and no change is reported twice", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	const fail = () => {
		throw new Error("no");
	};
	// The failing listener sits between the one from `beforeEach` and the one that adds "last", so
	// both sides of the failure are covered. The second request must add nothing to `heard`.
	Managers.NetMgr.RegisterChangeDataCallback(fail, null);
	Managers.NetMgr.RegisterChangeDataCallback(() => heard.push("last"), null);
	await town.request(EnumHttpUrl.eAdGold, 1);
	await town.request(EnumHttpUrl.eSetting);
	expect(heard).toEqual(["2301: 200 to 201", "last"]);
});

test("Save writes one section, or every section inside an object", async () => {
	const { Managers } = await import("@/Logics/Managers/Managers");
	// The number and null write nothing. The hero section writes one key, and the whole save data
	// then writes every section in the order of its fields, including hero again.
	for (const data of [5, null, town.save.hero, town.save]) Managers.NetMgr.Save(data);
	expect(written()).toEqual(["hero", ...Object.keys(town.save)].map((name) => `qz__${name}`));
});
