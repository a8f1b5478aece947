/*
 * Checks that the button of a task takes the player to a place where the task can be done.
 * `TaskButtons` starts a town, sends the event of a button and reports which window the game
 * wanted to open. `placesOf` works out from the task and the tables which windows are right. The
 * first group compares the two for the tasks of four tables; the second uses a town with empty
 * save data and checks that a closed building comes into view on the map.
 */
import { beforeAll, describe, expect, test, vi } from "vitest";
import { EnumTaskType as Kind, type TaskGoal } from "@/Datas/TableConfig";
import { boxInWorld } from "@/Engine/Scene/Space";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { busySave } from "./busySave";
import { newTown } from "./newTown";
import type { SavePart, Town } from "./Town";

/** Heights of the areas that the top bar and the bottom bar can cover, in design units. */
const BARS = { top: 130, bottom: 140 };
const IN_THE_TOWN = "the town";
const ARENA_LIST = "WinEnemyList";

interface Task extends TaskGoal {
	id: number;
	jump_to_building_id?: number;
}

/** Simulates taps on the buttons of tasks, and finds out which window each button opens. */
class TaskButtons {
	/**
	 * Set by `open`, which must have finished before the other methods are called.
	 */
	town!: Town;
	/**
	 * The arguments of each request for a window since the last tap.
	 */
	private opened: unknown[][] = [];

	async open(save: SavePart): Promise<void> {
		this.town = await newTown({ save });
		await this.town.startScene(0.1);
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		// Replaced only after the scene has started, so windows from the start are not recorded.
		// From here on no window really opens; the request is only noted.
		vi.spyOn(BFW.UIMgr, "Open").mockImplementation(async (...window) => void this.opened.push(window));
	}

	async tap(table: string, { id, jump_to_building_id = 0 }: Task): Promise<string> {
		const { BFW } = await import("@/Core/BaseFrameWork/BFW");
		this.opened = [];
		// Tasks of these two tables are sent by system and id. For other tables the result is
		// undefined, and the event carries only the building id, or 0 if the task has none.
		const system = { TNoviceTask: EnumTaskSystemType.eNovice, TPlayerLevelTask: EnumTaskSystemType.eLevel }[table];
		if (system) BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGotoBuildByTask, system, id);
		else BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eGotoBuild, jump_to_building_id);
		// Only the first window counts, and only if it was requested while the event was being
		// sent, since nothing is awaited in between. The defaults cover a tap that opens no
		// window.
		const [[key, data] = []] = this.opened as [string, { Data?: object }][];
		// The building is the first value in the window's data, which may be wrapped in `Data`.
		// The window "WinBuildStore" with `{ Data: { id: 3 } }` gives "WinBuildStore 3"; without
		// data the name stands alone.
		const [building] = Object.values(data?.Data ?? data ?? {});
		return key ? [key, building].filter(Boolean).join(" ") : IN_THE_TOWN;
	}

	/** Returns whether the middle of the building is on the screen, between the top bar and the bottom bar. */
	async isBuildingVisible(building: number): Promise<boolean> {
		const { TBuilding } = await import("@/Datas/TableConfig");
		const { engine } = await import("@/Engine/Running");
		// Gives the town one step to react to the tap before positions are measured.
		await this.town.step(0.1);
		const node = this.town.scene.BuildingContainerNode.children.find(
			({ name }) => name === TBuilding.row(building).name,
		);
		if (!node) return false;

		const screen = boxInWorld(engine.scene.canvas);
		const { x, y, width, height } = boxInWorld(node);
		// Measured from the lower left corner of the screen. On a screen 1000 units high, the
		// middle must lie above 140 and below 870.
		const [middleX, middleY] = [x + width / 2 - screen.x, y + height / 2 - screen.y];
		const isBetween = middleY > BARS.bottom && middleY < screen.height - BARS.top;
		return isBetween && middleX > 0 && middleX < screen.width;
	}
}

/** Tables whose tasks can contain a position on the map (`map_pos`). Tasks of the other tables only name a building. */
const WITH_PLACES = ["TNoviceTask", "TPlayerLevelTask"];

/**
 * Both groups use this object. Each one opens its own town before its tests, which replaces the
 * town of the group before.
 */
const taskButtons = new TaskButtons();

async function tasks(): Promise<[table: string, tasks: Task[]][]> {
	const { TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget } = await import("@/Datas/TableConfig");
	const tables = { TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget };
	return Object.entries(tables).map(([name, table]) => [name, table.rows()]);
}

describe("all buildings are open", () => {
	beforeAll(() => taskButtons.open(busySave(20)));

	test("the button of a task leads to a place where the task can be done", async () => {
		// Collects all failures, so that one run lists every wrong button and not just the first.
		const wrong: string[] = [];
		for (const [table, rows] of await tasks()) {
			for (const task of rows) {
				const places = await placesOf(task);
				const place = await taskButtons.tap(table, task);
				if (!places.includes(place)) wrong.push(`${table} ${task.id} ${task.desc}: ${place}, not ${places}`);
			}
		}
		expect(wrong).toEqual([]);
	});
});

describe("a building is closed", () => {
	beforeAll(() => taskButtons.open({}));

	test("the button of the task to open the building shows the building on the map", async () => {
		const wrong: string[] = [];
		for (const [table, rows] of (await tasks()).filter(([name]) => WITH_PLACES.includes(name))) {
			for (const task of rows.filter(({ target_type }) => target_type === Kind.eUnlockBuild)) {
				await taskButtons.tap(table, task);
				// For a task of this type, the first argument is the id of the building to open.
				if (!(await taskButtons.isBuildingVisible(task.item_type_args[0])))
					wrong.push(`${table} ${task.id} ${task.desc}`);
			}
		}
		expect(wrong).toEqual([]);
	});
});

/**
 * Returns the windows in which the task can be done. The task's button may open any of these windows. `IN_THE_TOWN`
 * means that no window is needed.
 */
async function placesOf({ target_type, item_type, item_type_args }: Task): Promise<string[]> {
	const { THeroTargetEvent, TMonster, TWorker } = await import("@/Datas/TableConfig");
	const { TaskBase } = await import("@/Logics/Games/Task/TaskBase");
	// Uses the game's own check, so a row counts here exactly when it would count for the task.
	const isAsked = (id: number) => TaskBase.CheckItemLimitPass(item_type, item_type_args, id);
	switch (target_type) {
		case Kind.eSellProp:
		case Kind.eProductCargo: {
			const goods = THeroTargetEvent.Select(({ event_type_args }) => isAsked(event_type_args));
			return goods.map(({ building_id }) => `WinBuildStore ${building_id}`);
		}
		case Kind.eCatchMonster: {
			const monsters = TMonster.rows().filter(({ id }) => isAsked(id));
			// The way from a monster to its window goes through the worker who catches it, whose
			// row names the cave.
			return monsters.map(({ worker_id }) => `WinBuildCave ${TWorker.row(worker_id).building_id}`);
		}
		case Kind.eKillMonster:
		case Kind.ePutInMonster:
		case Kind.eColosseumExtension:
			return [ARENA_LIST];
		case Kind.eSellToMarket:
			return ["WinMarket"];
		case Kind.eDealWithPostStation:
			return ["WinPost"];
		case Kind.eDealWithMen:
			return ["WinBusiness"];
		case Kind.eEmployStaff:
			return ["WinWorker", IN_THE_TOWN];
		case Kind.eUnlockBuild:
			// The building's own window, the achievements window and the map are all accepted.
			return [...windowsOf(item_type_args), "WinAchive", IN_THE_TOWN];
		case Kind.eSetAutoProduct:
		case Kind.eUplevelBuild:
		case Kind.eUnlockHeroSlot:
		case Kind.eUnlockCargoSlot:
		case Kind.eUnlockStaffSlot:
		case Kind.eAddStaffToSlot:
			// A task that names no building is expected to lead to building 1.
			return windowsOf(item_type_args.length ? item_type_args : [1]);
		default:
			return [IN_THE_TOWN];
	}
}

function windowsOf(ids: readonly number[]): string[] {
	// Gives both names for each id, so the caller need not know whether it is a store or a cave: 1
	// gives "WinBuildStore 1" and "WinBuildCave 1".
	return ids.flatMap((id) => [`WinBuildStore ${id}`, `WinBuildCave ${id}`]);
}
