/*
 * Shows that each type of task in the tables can be completed by something that a player does or
 * waits for. The types are read while the tests are collected, and `ACTIONS` gives the matching
 * action for a type. One busy town is prepared in which the tasks stand one step before their
 * goal. Each test then acts on this town, if that is still needed, and lets it run until the tasks
 * of its type count as complete.
 */
import { beforeAll, expect, test } from "vitest";
import { EnumHttpUrl, EnumTaskType as Kind, TableTool } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { TaskBase } from "@/Logics/Games/Task/TaskBase";
import { busySave } from "./busySave";
import { ALCHEMIST, CAVE, CLINIC, STATUE, TAVERN } from "./ids";
import { newTown } from "./newTown";
import type { Town } from "./Town";

const SEAT = 0;
const DOCTOR = 81;
const SYSTEMS = [
	EnumTaskSystemType.eSevenDay,
	EnumTaskSystemType.eNovice,
	EnumTaskSystemType.eLevel,
	EnumTaskSystemType.eAchievement,
];

interface Action {
	/**
	 * Continues the test name after "the player".
	 */
	what: string;
	/** Completes the task. Missing if the player only has to wait. */
	act?(town: Town): unknown;
}

/** How a player completes each type of task. */
const ACTIONS: Partial<Record<Kind, Action>> = {
	[Kind.eUplevelBuild]: {
		what: "buys seats and cargo slots until the store reaches the next level",
		act: buySeatsAndSlots,
	},
	[Kind.eEntertainHero]: { what: "waits until a hero goes home" },
	[Kind.eCollectGold]: { what: "waits until a hero pays" },
	[Kind.eKillMonster]: { what: "waits until a hero wins a fight" },
	[Kind.eDealWithMen]: { what: "sells spoils to the travelling trader", act: sellToTrader },
	[Kind.eDealWithPostStation]: { what: "loads a carriage and sends it away", act: sendCarriage },
	[Kind.eSellProp]: { what: "waits until a store sells something" },
	[Kind.eUnlockBuild]: { what: "opens a building", act: ({ buildings }) => buildings.UnlockBuild(STATUE) },
	[Kind.eProductCargo]: { what: "orders goods", act: orderGoods },
	[Kind.eRecruitHero]: { what: "calls heroes", act: callHeroes },
	[Kind.eUnlockHeroSlot]: { what: "buys a customer seat", act: ({ stores }) => stores.UnlockHero(TAVERN, SEAT) },
	[Kind.eUnlockCargoSlot]: { what: "buys a cargo slot", act: ({ stores }) => stores.UnlockCargo(TAVERN, SEAT) },
	[Kind.eUnlockStaffSlot]: { what: "buys a staff seat", act: ({ stores }) => stores.UnlockStaff(TAVERN, 3) },
	[Kind.eAddStaffToSlot]: {
		what: "employs the first worker of a store",
		// The seat is free because `beforeAll` replaces the clinic's save data with an empty
		// record.
		act: ({ stores }) => stores.AddStaff(CLINIC, SEAT, DOCTOR),
	},
	[Kind.eEmployStaff]: { what: "hires a worker", act: hireWorker },
	[Kind.ePutInMonster]: { what: "puts a monster into the arena", act: putInMonster },
	[Kind.eCatchMonster]: { what: "orders monsters", act: ({ caves }) => caves.AddMonster(CAVE, SEAT, false) },
	[Kind.eColosseumExtension]: {
		what: "extends the arena",
		act: ({ gameControl }) => gameControl.ExtendMonsterCount(false),
	},
	[Kind.ePrestige]: { what: "gains fame with a purchase", act: ({ stores }) => stores.UnlockHero(ALCHEMIST, SEAT) },
	[Kind.eSetAutoProduct]: { what: "turns on automatic orders", act: turnOnAutomaticOrders },
	[Kind.eSellToMarket]: { what: "waits until a hero sells spoils at the market" },
};

/** Types of all tasks in the tables. */
const kinds = await kindsInTables();
/**
 * All tests share this town, so what one test buys, sells or opens is still so in the tests after
 * it.
 */
let town: Town;
/** Tasks that are not complete before the tests begin. */
let open: TaskBase[];

/** Starts a game in which the tasks are nearly complete. */
beforeAll(async () => {
	const { TNoviceTask, TPlayerLevelTask, TSevenTarget, TAchievementInfo } = await import("@/Datas/TableConfig");
	await TableTool.InitTable((await import("@/Datas/tablesFromDisk")).tablesFromDisk);
	// Sets each task one below its goal, in the order of the table rows: a goal of 5 starts at 4,
	// and a goal of 1 starts at 0. One more success is then enough.
	const nearly = (table: typeof TNoviceTask | typeof TPlayerLevelTask | typeof TSevenTarget) => ({
		values: table.rows().map(({ target_num }) => target_num - 1),
	});
	const save = busySave();
	// Replaces the whole `global` part. `busySave()` has opened only buildings up to unlock level
	// 12, so those for levels 13 to 17 are still closed although the player has level 17.
	save.global = { playerLevel: 17, itemDict: { 1: 5000, 2: 1e9, 3: 20, 4: 50 } };
	const stores = save.buildStore?.stores ?? {};
	for (const id in stores) Object.assign(stores[id] ?? {}, { level: 10 });
	stores[CLINIC] = {};
	const goals = { values: TAchievementInfo.rows().map(({ task_args }) => task_args - 1) };
	save.task = {
		taskInfo: { 1: nearly(TSevenTarget), 3: nearly(TNoviceTask), 4: goals, 5: nearly(TPlayerLevelTask) },
	};
	town = await newTown({ save });
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const tasks = Get((await import("@/Logics/MVCS/Model/M_Task")).M_Task);
	await town.run(1, 0.1); // Tasks that are already fulfilled by the save data become complete here.
	// The list is made before the scene starts. A task that the scene completes by itself
	// therefore still belongs to it, and its test can pass by waiting.
	open = SYSTEMS.flatMap((system) => [...tasks.GetTasks(system).values()]).filter(({ isComplete }) => !isComplete);
	await town.startScene(0.1);
});

// Vitest builds this list before `beforeAll` runs, so `kinds` has to come from a top-level `await`
// that loads the tables itself. A type without an entry in `ACTIONS` still gets a test, which then
// only waits.
test.each(
	kinds.map((kind) => ({
		kind,
		name: Kind[kind],
		action: ACTIONS[kind]?.what ?? "has no known way to complete the task",
	})),
)("a task of the type $name is completed: the player $action", async ({ kind }) => {
	const ofKind = open.filter(({ details }) => details[0].type === kind);
	const isAchievement = ({ type }: TaskBase) => type === EnumTaskSystemType.eAchievement;
	// Achievements form their own group. Otherwise a completed ordinary task could hide an
	// achievement of the same type that does not count the action.
	const groups = [ofKind.filter((task) => !isAchievement(task)), ofKind.filter(isAchievement)];
	// One complete task in each group is enough, since goals may differ. An empty group counts as
	// done, so the check for open tasks below is needed: with two empty groups the test would
	// prove nothing.
	const isDone = () => groups.every((tasks) => tasks.length === 0 || tasks.some(({ isComplete }) => isComplete));
	expect(ofKind.length, "number of open tasks").toBeGreaterThan(0);
	// Skipped if the running scene or an earlier test has already completed the tasks.
	if (!isDone()) await ACTIONS[kind]?.act?.(town);
	await town.until(isDone, 300);
});

async function kindsInTables(): Promise<Kind[]> {
	const tables = await import("@/Datas/TableConfig");
	await TableTool.InitTable((await import("@/Datas/tablesFromDisk")).tablesFromDisk);
	const { TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget, TTaskBoxListInfo, TAchievementInfo } =
		tables;
	const all = [TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget, TTaskBoxListInfo, TAchievementInfo];
	const types = all.flatMap((table) => table.rows().map(({ target_type }) => target_type));
	// Removes duplicates and sorts by number. Without the comparison function, 10 would come
	// before 2.
	return [...new Set(types)].sort((a, b) => a - b);
}

async function buySeatsAndSlots({ stores }: Town): Promise<void> {
	const store = stores.GetStore(ALCHEMIST);
	// Keeps the level from before the purchases. The loops read the store's current level each
	// time, so buying stops with the purchase that raises it.
	const { lv } = store.lvInfo;
	for (const seat of [0, 1, 2]) {
		while (store.lvInfo.lv === lv && !store.IsHeroAllUnlock(seat)) await stores.UnlockHero(ALCHEMIST, seat);
		while (store.lvInfo.lv === lv && !store.IsCargoAllUnlock(seat)) await stores.UnlockCargo(ALCHEMIST, seat);
	}
}

async function sellToTrader(town: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const trader = Get((await import("@/Logics/MVCS/Model/M_Business")).M_Business);
	// What the trader wants is known only after he has come in, so the market can be filled only
	// then.
	await town.until(() => trader.IsComeIn && trader.Spoils.length > 0);
	await fillMarket(trader.Spoils);
	await trader.Sell(0);
}

async function sendCarriage(town: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const post = Get((await import("@/Logics/MVCS/Model/M_Post")).M_Post);
	// Takes the first carriage in the save data. Object keys are text, which is why the id is
	// turned back into a number below.
	const [id, carriage] = Object.entries(town.save.postInfo.postCarriageList)[0];
	await fillMarket(carriage.needSpoils);
	// Loads the wanted spoils one position at a time. This has to follow the filling of the market
	// and come before the departure.
	for (const index of carriage.needSpoils.keys()) await post.AddSpoils(Number(id), index);
	await post.GotoCity(Number(id));
}

/** Empties the market and fills it with the wanted spoils, as if heroes had sold them. */
async function fillMarket(wanted: readonly { itemId: number; needCount: number }[]): Promise<void> {
	const { Server_Market } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_Market");
	// Sends one request per cell, each for cell 0, and so relies on the later cells moving up. The
	// list of zeros is made before the first request, so the number of requests stays fixed even
	// if `gridList` changes.
	for (const gridIndex of town.save.market.gridList.map(() => 0)) {
		await town.request(EnumHttpUrl.eDelectMarketGridSpoils, { gridIndex });
	}
	for (const { itemId, needCount } of wanted) Server_Market.AddSpoils(itemId, needCount);
}

async function orderGoods({ stores }: Town): Promise<void> {
	// `busySave` puts goods into each cargo slot, so the first slot is cleared to make room for
	// the order.
	await stores.DelCargo(TAVERN, SEAT, 0);
	await stores.AddCargo(TAVERN, SEAT, false);
}

async function callHeroes({ gameControl }: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const game = Get((await import("@/Logics/MVCS/Model/M_Game")).M_Game);
	// The search has to succeed first, because the heroes to select are taken from its result.
	expect(await gameControl.FindHero()).toBe(true);
	for (const { Uid } of game.findHeroList.slice(0, 3)) gameControl.SelectHero(Uid);
	await gameControl.CreateFindHero();
}

async function hireWorker({ workers }: Town): Promise<void> {
	// Takes the first worker in the list of those who can be hired.
	const [id] = Object.keys(workers.unLockWorkerInfo);
	await workers.BuyWorker(Number(id), true);
}

async function turnOnAutomaticOrders({ stores }: Town): Promise<void> {
	await stores.ChangeAutoSign(TAVERN, SEAT, 0, true);
	await stores.ChangeAutoSign(TAVERN, SEAT, 0, false);
}

async function putInMonster({ gameControl, save }: Town): Promise<void> {
	// `busySave` fills the arena exactly up to its limit, so without one more place there would be
	// no room for the monster.
	await gameControl.ExtendMonsterCount(false);
	const waiting = Object.values(save.monster.monsterDic).find(({ freeCount }) => freeCount > 0);
	await gameControl.PutInMonster(waiting?.tid ?? 0);
}
