/*
 * Drives `BuildMgr` in a simulated town, through global events and through actions that change
 * gold, levels or locks. The first test replaces the window manager's `Open` and the toast method
 * by spies, so it can read which window or message a request leads to. The others let time run in
 * small steps and then look at a sign's height or at a store's red point.
 */
import { ALCHEMIST, CAVE, GOLD, SMITHY, STATUE, TAVERN, TRADER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { expect, test, vi } from "vitest";
import type { ArgumentsOf } from "@/Core/BaseFrameWork/Event/BFW_Event";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";

const { eGotoBuild, eGotoBuildByTask } = EnumGlobalEvent;
/**
 * Id of the novice task that asks the player to unlock the alchemist's building.
 */
const BUILD_ALCHEMIST = 201;

test("going to a building opens its window, or tells the player why the window stays closed", async () => {
	const town = await newTown();
	for (const building of [TAVERN, CAVE, STATUE, TRADER]) await town.buildings.UnlockBuild(building);
	await town.startScene();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { Managers } = await import("@/Logics/Managers/Managers");
	const { TNoviceTask } = await import("@/Datas/TableConfig");
	const { GameMgr } = await import("./GameMgr");
	const opened = vi.spyOn(BFW.UIMgr, "Open").mockResolvedValue();
	const toasts = vi.spyOn(Managers.FlutterMsgMgr, "ShowOneInCenter").mockReturnValue();
	// Emits the event and returns the arguments of the windows opened and the toasts shown by it,
	// in one flat list. An expected window therefore also proves that no toast appeared. The
	// handlers must run at once, hence `EmitInCurFrame`.
	const go = <Event extends EnumGlobalEvent>(event: Event, ...args: ArgumentsOf<Event>) => {
		opened.mockClear();
		toasts.mockClear();
		BFW.EventMgr.EmitInCurFrame(event, ...args);
		return [...opened.mock.calls.flat(), ...toasts.mock.calls.flat()];
	};

	expect(go(eGotoBuild, TAVERN)).toEqual(["WinBuildStore", { storeId: TAVERN }]);
	expect(go(eGotoBuild, CAVE)).toEqual(["WinBuildCave", { caveId: CAVE }]);
	expect(go(eGotoBuild, STATUE)).toEqual(["WinAchive", undefined]);
	expect(go(eGotoBuild, TRADER)).toEqual(["WinBusiness", undefined]);
	// The place itself stays unlocked, so the request passes the lock check and `openBuilding`
	// shows its own message.
	town.save.business.comeInTime = 0; // The trader has left.
	expect(go(eGotoBuild, TRADER)).toEqual(["神秘商人暂未出现"]);
	expect(go(eGotoBuild, ALCHEMIST)).toEqual(["炼丹室尚未解锁，请先解锁"]);
	expect(GameMgr.Instance.OffsetPos, "the map does not scroll").toEqual({ x: 0, y: 0 });

	const taskIn = (store: number) =>
		TNoviceTask.Select(({ open_param }) => open_param.startsWith(`storeId|${store}`))[0];
	expect(go(eGotoBuildByTask, EnumTaskSystemType.eNovice, taskIn(TAVERN).id)[0]).toBe("WinBuildStore");
	expect(go(eGotoBuildByTask, EnumTaskSystemType.eNovice, taskIn(ALCHEMIST).id)).toEqual(["炼丹室尚未解锁，请先解锁"]);

	// A task without a window scrolls the map instead. The map moves against the position, so x =
	// 429 gives the offset -429.
	const [onMap] = TNoviceTask.Select(({ go_window, map_pos }) => !go_window && map_pos[0] === 429);
	expect(go(eGotoBuildByTask, EnumTaskSystemType.eNovice, onMap.id)).toEqual([]);
	expect(GameMgr.Instance.OffsetPos).toEqual({ x: -429, y: 380 });
	go(eGotoBuild);
	expect(GameMgr.Instance.OffsetPos).toEqual({ x: 0, y: 0 });
});

test("a building that a task asks for hops and returns to its place, even after a second request", async () => {
	const town = await newTown();
	await town.startScene();
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	const { engine } = await import("@/Engine/Running");
	const { GameBuildItem } = await import("@/Logics/Windows/Item/Game/GameBuildItem");
	const signs = engine.scene.canvas.getComponentsInChildren(GameBuildItem);
	const [{ nd_level_lock: sign }] = signs.filter(({ node }) => node.name === "炼丹室");
	const { y } = sign;
	const heights = [];
	// The first reading, after 0.6 seconds, finds the sign about 26 above its place. The second
	// request thus arrives in the middle of a hop. If that hop took the raised height as its
	// start, the sign would not come back to 0.
	for (const wait of [0.6, 2]) {
		BFW.EventMgr.EmitInCurFrame(eGotoBuildByTask, EnumTaskSystemType.eNovice, BUILD_ALCHEMIST);
		await town.run(wait, 0.1);
		heights.push(sign.y - y);
	}
	expect(heights).toEqual([expect.closeTo(26), 0]);
});

test.each([
	{
		what: "appears when the store is bought",
		store: ALCHEMIST,
		tavern: { level: 2, staffs: [1] },
		gold: 2500,
		act: ({ buildings }: Town) => buildings.StartUnlockBuild(ALCHEMIST),
		lit: [false, true],
	},
	{
		what: "appears when a new level offers a staff seat",
		store: TAVERN,
		tavern: { level: 2, staffs: [1] },
		gold: 500,
		act: ({ stores }: Town) => stores.GetStore(TAVERN).AddExp(1600),
		lit: [false, true],
	},
	{
		what: "disappears when the gold for the next skill is spent elsewhere",
		store: TAVERN,
		tavern: { level: 3, staffs: [1, 2] },
		gold: 3000,
		// The gold goes to another building, so the tavern's point goes out only if a change of
		// gold updates all open buildings.
		act: ({ buildings }: Town) => buildings.StartUnlockBuild(SMITHY),
		lit: [true, false],
	},
])("a store's red point on the map $what", async ({ store, tavern, gold, act, lit }) => {
	const town = await newTown({
		save: {
			global: { playerLevel: 10, itemDict: { [GOLD]: gold } },
			build: { builds: { [TAVERN]: { unlocks: true } } },
			buildStore: { stores: { [TAVERN]: tavern } },
			buildSkill: { [TAVERN]: [51, 51] },
		},
	});
	await town.startScene();
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const isLit = () => RedPointManager.GetRedPointValue(`BuildRed.${store}`) > 0;
	const before = isLit();
	await act(town);
	// Gives the events that follow from the action time to reach the red points.
	await town.run(6, 0.1);
	expect([before, isLit()]).toEqual(lit);
});
