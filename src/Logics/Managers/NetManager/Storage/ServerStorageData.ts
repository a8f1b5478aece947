/*
 * Builds the save data of a new player from the config tables. The field initialisers first create
 * the sections, then the constructor fills those that depend on tables: monster limit, buildings,
 * stores, caves, tasks and achievements. The tables must be loaded before that. Staff seats, cargo
 * slots, customer seats and cages get an entry only if they are free at the start. Lists about the
 * same seat, slot or task are parallel, so one index must mean the same thing in each of them.
 */
import {
	EnumBuild,
	isCave,
	isStore,
	TAchievementInfo,
	TBuilding,
	type TBuildingRow,
	TMonsterArena,
	TNoviceTask,
	TPlayerLevelTask,
	TSevenTarget,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { StorageData_Achievement } from "../NetReqResDataAchievementStucture";
import {
	StorageData_Activity,
	StorageData_ActivityFirstCharge,
	StorageData_ActivityLimitTimeGift,
} from "../NetReqResDataActivityStucture";
import { BuildStruct, StorageData_Build } from "../NetReqResDataBuildStucture";
import { StorageData_BuildCave, StorageData_BuildCave_Data } from "../NetReqResDataCaveStucture";
import { StorageData_DailyTask } from "../NetReqResDataDailyTaskStucture";
import { StorageData_LevelTask } from "../NetReqResDataLevelTaskStucture";
import { StorageData_NoviceTask } from "../NetReqResDataNoviceTaskStucture";
import { StorageData_SevenDayTask } from "../NetReqResDataSevenDayTaskStucture";
import { StorageData_BuildStore, StorageData_BuildStore_Data } from "../NetReqResDataStoreStucture";
import { StorageData_TaskBox } from "../NetReqResDataTaskBoxStucture";
import { StorageData_Task } from "../NetReqResDataTaskStucture";
import { newTasks } from "../newTasks";
import { freeSlots } from "../ServerLogic/savedSlots";
import { StorageData_BuildSkill } from "./StorageData_BuildSkill";
import { StorageData_Business } from "./StorageData_Business";
import { StorageData_Global } from "./StorageData_Global";
import { StorageData_Guide } from "./StorageData_Guide";
import { StorageData_Hero } from "./StorageData_Hero";
import { StorageData_Market } from "./StorageData_Market";
import { StorageData_Monster } from "./StorageData_Monster";
import { StorageData_Post } from "./StorageData_Post";
import { StorageData_RechargeCard } from "./StorageData_RechargeCard";
import { StorageData_Setting } from "./StorageData_Setting";
import { StorageData_Shop } from "./StorageData_Shop";
import { StorageData_Test } from "./StorageData_Test";
import { StorageData_WorkersInfo } from "./StorageData_WorkersInfo";

/**
 * Save data of a player. Each section is saved under its own name. The constructor creates the data of a new player.
 * The game then copies stored data into this new data.
 */
export class ServerStorageData {
	/**
	 * Initialisers run before the constructor body, so each `Init` method finds its section in
	 * place. The property names are also the keys of the saved JSON.
	 */
	test = new StorageData_Test();
	global = new StorageData_Global();
	task = new StorageData_Task();
	achievement = new StorageData_Achievement();
	taskBox = new StorageData_TaskBox();
	dailyTask = new StorageData_DailyTask();
	noviceTask = new StorageData_NoviceTask();
	levelTask = new StorageData_LevelTask();
	hero = new StorageData_Hero();
	monster = new StorageData_Monster();
	build = new StorageData_Build();
	buildStore = new StorageData_BuildStore();
	buildCave = new StorageData_BuildCave();
	workersInfo = new StorageData_WorkersInfo();
	shopInfo = new StorageData_Shop();
	postInfo = new StorageData_Post();
	activity = new StorageData_Activity();
	firstCharge = new StorageData_ActivityFirstCharge();
	limitTimeGift = new StorageData_ActivityLimitTimeGift();
	sevenDayGoal = new StorageData_SevenDayTask();
	market = new StorageData_Market();
	business = new StorageData_Business();
	buildSkill = new StorageData_BuildSkill();
	/**
	 * The spelling is part of the save format; under another name, stored card data would no
	 * longer match this section.
	 */
	rechargCard = new StorageData_RechargeCard();
	setting = new StorageData_Setting();
	guide = new StorageData_Guide();

	/**
	 * The steps fill separate sections, and none reads the result of another. Only buildings and
	 * tasks use the registration time.
	 */
	constructor(registerTimeStamp: number) {
		engine.platform.console.warn(`注册账号时间戳：${registerTimeStamp}`);
		this.InitLimitMonsterCount();
		this.InitBuild(registerTimeStamp);
		this.InitBuildStoreData();
		this.InitBuildCaveData();
		this.InitTaskData(registerTimeStamp);
		this.InitAchievement();
	}

	/**
	 * Sets the monster limit of a new player. Row N of `TMonsterArena` contains the price for raising the limit from N to
	 * N + 1.
	 */
	private InitLimitMonsterCount(): void {
		// A row with an empty `cost` list is free.
		const free = TMonsterArena.Select(({ cost }) => !cost.length).map(({ id }) => id);
		// With free rows up to 4, the limit is 5. At least one row must be free, because
		// `Math.max()` without arguments is -Infinity.
		this.monster.monsterLimitCount = Math.max(...free) + 1;
	}

	/**
	 * Locked buildings get a record too, so each id in `TBuilding` can be looked up in `builds`.
	 */
	private InitBuild(registerTimeStamp: number): void {
		for (const { id, unlock_level, unlock_cost } of TBuilding.rows()) {
			const build = new BuildStruct();
			build.buildTids = id;
			// A new player has level 1, so a building that needs level 1 or less and has no cost
			// is open. The arena is open whatever its row says.
			build.unlocks = (unlock_level <= 1 && unlock_cost[1] <= 0) || id === EnumBuild.eDouShouChang;
			// 0 marks a building that has not been unlocked yet.
			build.timeStamp = build.unlocks ? registerTimeStamp : 0;
			this.build.builds[id] = build;
		}
	}

	private InitBuildStoreData(): void {
		for (const building of TBuilding.Select(isStore)) {
			const store = new StorageData_BuildStore_Data();
			this.InitBuildStoreStaffData(store, building);
			// The key is the building id, not the position among the stores.
			this.buildStore.stores[building.id] = store;
		}
	}

	private InitBuildStoreStaffData(store: StorageData_BuildStore_Data, building: TBuildingRow): void {
		for (const seat of freeStaffSeats(building)) {
			// `push` uses the next position, while the cargo and customer lists are written at
			// `seat`. Both agree as long as the free seats run from 0 without a gap.
			store.staffs.push(null);
			this.InitBuildStoreCargoData(store, building, seat);
			this.InitBuildStoreHeroData(store, building, seat);
		}
	}

	/**
	 * Costs of [0, 0, 100] give [null, null]: paid slots are left out, not marked. A slot's index
	 * therefore matches its index in the table only if the free slots come first. Each list needs
	 * its own `freeSlots` call, because a shared array would show a change of one list in the
	 * others.
	 */
	private InitBuildStoreCargoData(store: StorageData_BuildStore_Data, building: TBuildingRow, seat: number): void {
		const costs = building.item_post_unlock_cost[seat];
		store.cargoCounts[seat] = freeSlots(costs);
		store.cargoTimeStamps[seat] = freeSlots(costs);
		store.isAutos[seat] = freeSlots(costs);
	}

	/**
	 * Works like the cargo lists, but with the prices of the customer seats. The four lists
	 * describe the same customer at the same index, so they must keep equal lengths.
	 */
	private InitBuildStoreHeroData(store: StorageData_BuildStore_Data, building: TBuildingRow, seat: number): void {
		const costs = building.customer_pos_cost[seat];
		store.heros[seat] = freeSlots(costs);
		store.heroTargetIds[seat] = freeSlots(costs);
		store.heroTargetCounts[seat] = freeSlots(costs);
		store.heroUuids[seat] = freeSlots(costs);
	}

	private InitBuildCaveData(): void {
		for (const building of TBuilding.Select(isCave)) {
			const cave = new StorageData_BuildCave_Data();
			this.InitBuildCaveStaffData(cave, building);
			this.buildCave.caves[building.id] = cave;
		}
	}

	/**
	 * Follows the same seat rule as the stores, but caves have no customer lists.
	 */
	private InitBuildCaveStaffData(cave: StorageData_BuildCave_Data, building: TBuildingRow): void {
		for (const seat of freeStaffSeats(building)) {
			cave.staffs.push(null);
			this.InitBuildCaveMonsterData(cave, building, seat);
		}
	}

	private InitBuildCaveMonsterData(cave: StorageData_BuildCave_Data, building: TBuildingRow, seat: number): void {
		const costs = building.item_post_unlock_cost[seat];
		cave.monsterCounts[seat] = freeSlots(costs);
		cave.monsterTimeStamps[seat] = freeSlots(costs);
		cave.monsterIds[seat] = freeSlots(costs);
		// `freeSlots` only supplies the number of cages here. Costs of [0, 0, 0] give [false,
		// false, false], whereas the same list of a store starts with nulls.
		cave.isAutos[seat] = freeSlots(costs).map(() => false);
	}

	private InitTaskData(registerTimeStamp: number): void {
		this.InitTaskAchievement(registerTimeStamp);
		this.InitTaskNovice(registerTimeStamp);
		this.InitTaskSevenDay(registerTimeStamp);
		this.InitTaskLevel(registerTimeStamp);
	}

	private InitTaskAchievement(registerTimeStamp: number): void {
		// The target comes from `task_args`, renamed to the field that `newTasks` takes. No
		// starting value is passed.
		const tasks = TAchievementInfo.rows().map(({ id, task_args: target_num }) => ({ id, target_num }));
		this.task.taskInfo[EnumTaskSystemType.eAchievement] = newTasks(tasks, registerTimeStamp);
	}

	private InitTaskNovice(registerTimeStamp: number): void {
		// `init_progress` becomes the starting value, so a task can begin with progress already
		// made.
		const tasks = TNoviceTask.rows().map(({ id, target_num, init_progress: value }) => ({ id, target_num, value }));
		this.task.taskInfo[EnumTaskSystemType.eNovice] = newTasks(tasks, registerTimeStamp);
	}

	private InitTaskSevenDay(registerTimeStamp: number): void {
		// The rows are passed as they are, so the column names of `TSevenTarget` must fit what
		// `newTasks` reads.
		this.task.taskInfo[EnumTaskSystemType.eSevenDay] = newTasks(TSevenTarget.rows(), registerTimeStamp);
	}

	private InitTaskLevel(registerTimeStamp: number): void {
		const tasks = TPlayerLevelTask.rows().map(({ id, target_num, progress: value }) => ({ id, target_num, value }));
		this.task.taskInfo[EnumTaskSystemType.eLevel] = newTasks(tasks, registerTimeStamp);
		// Both lists come from the same `tasks` array as the task info, so index i is the same
		// task in all of them.
		this.levelTask.ids = tasks.map(({ id }) => id);
		this.levelTask.isGetAward = tasks.map(() => false);
	}

	private InitAchievement(): void {
		// Goes through the rows in the same order as `InitTaskAchievement`, so an achievement has
		// the same index here and in the task info.
		for (const { id } of TAchievementInfo.rows()) {
			this.achievement.ids.push(id);
			this.achievement.isGetAward.push(false);
			this.achievement.level = 1;
		}
	}
}

/**
 * Returns the indexes of the staff seats that need neither a level nor a payment. Unlock levels
 * [0, 0, 5] with costs [0, 100, 0] give [0]: seat 1 costs something and seat 2 needs a level. A
 * seat without a cost entry is not free, because undefined is not 0.
 */
function freeStaffSeats({ worker_pos_unlock_level, worker_pos_cost }: TBuildingRow): number[] {
	return [...worker_pos_unlock_level.keys()].filter(
		(seat) => worker_pos_unlock_level[seat] === 0 && worker_pos_cost[seat] === 0,
	);
}
