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

interface Deed {
	what: string;
	/** Does what completes the task. Missing if the town does this without the player. */
	act?(town: Town): unknown;
}

/** How a player completes each type of task. */
const DEEDS: Partial<Record<Kind, Deed>> = {
	[Kind.eUplevelBuild]: { what: "buys places in a store until it rises", act: buyPlaces },
	[Kind.eEntertainHero]: { what: "waits until a hero has had enough" },
	[Kind.eCollectGold]: { what: "waits until a hero pays" },
	[Kind.eKillMonster]: { what: "waits until a hero wins a fight" },
	[Kind.eDealWithMen]: { what: "sells the travelling trader what he wants", act: sellToTrader },
	[Kind.eDealWithPostStation]: { what: "loads a carriage and sends it off", act: sendCarriage },
	[Kind.eSellProp]: { what: "waits until a store sells something" },
	[Kind.eUnlockBuild]: { what: "opens a building", act: ({ buildings }) => buildings.UnlockBuild(STATUE) },
	[Kind.eProductCargo]: { what: "orders goods", act: orderGoods },
	[Kind.eRecruitHero]: { what: "calls heroes", act: callHeroes },
	[Kind.eUnlockHeroSlot]: { what: "buys a customer's seat", act: ({ stores }) => stores.UnlockHero(TAVERN, SEAT) },
	[Kind.eUnlockCargoSlot]: { what: "buys a place for goods", act: ({ stores }) => stores.UnlockCargo(TAVERN, SEAT) },
	[Kind.eUnlockStaffSlot]: { what: "buys a seat for staff", act: ({ stores }) => stores.UnlockStaff(TAVERN, 3) },
	[Kind.eAddStaffToSlot]: {
		what: "puts the first worker into a store",
		act: ({ stores }) => stores.AddStaff(CLINIC, SEAT, DOCTOR),
	},
	[Kind.eEmployStaff]: { what: "hires somebody", act: hire },
	[Kind.ePutInMonster]: { what: "puts a monster into the arena", act: putInMonster },
	[Kind.eCatchMonster]: { what: "orders monsters", act: ({ caves }) => caves.AddMonster(CAVE, SEAT, false) },
	[Kind.eColosseumExtension]: { what: "extends the arena", act: ({ guests }) => guests.ExtendMonsterCount(false) },
	[Kind.ePrestige]: { what: "gains fame with a purchase", act: ({ stores }) => stores.UnlockHero(ALCHEMIST, SEAT) },
	[Kind.eSetAutoProduct]: { what: "has goods ordered again and again", act: orderByItself },
	[Kind.eSellToMarket]: { what: "waits until a hero sells spoils at the market" },
};

/** Types of all tasks in the tables. */
const kinds = await kindsInTables();
let town: Town;
/** Tasks that are not complete before the tests begin. */
let open: TaskBase[];

/** Starts a game in which every task is one step away from complete. */
beforeAll(async () => {
	const { TNoviceTask, TPlayerLevelTask, TSevenTarget, TAchievementInfo } = await import("@/Datas/TableConfig");
	await TableTool.InitTable((await import("@/Datas/tablesFromDisk")).tablesFromDisk);
	const nearly = (table: typeof TNoviceTask | typeof TPlayerLevelTask | typeof TSevenTarget) => ({
		values: Object.values(table.GetTables()).map(({ target_num }) => target_num - 1),
	});
	const save = busySave();
	save.global = { playerLevel: 17, itemDict: { 1: 5000, 2: 1e9, 3: 20, 4: 50 } };
	const stores = save.buildStore?.stores ?? {};
	for (const id in stores) Object.assign(stores[id] ?? {}, { level: 10 });
	stores[CLINIC] = {};
	const goals = { values: Object.values(TAchievementInfo.GetTables()).map(({ task_args }) => task_args - 1) };
	save.task = {
		taskInfo: { 1: nearly(TSevenTarget), 3: nearly(TNoviceTask), 4: goals, 5: nearly(TPlayerLevelTask) },
	};
	town = await newTown({ save });
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const tasks = Get((await import("@/Logics/MVCS/Model/M_Task")).M_Task);
	await town.run(1, 0.1); // Tasks that are already fulfilled by the save data become complete here.
	open = SYSTEMS.flatMap((system) => [...tasks.GetTasks(system).values()]).filter(({ isComplete }) => !isComplete);
	await town.openGate(0.1);
});

test.each(kinds.map((kind) => ({ kind, name: Kind[kind], deed: DEEDS[kind]?.what ?? "nobody knows how" })))(
	"$name: the player $deed",
	async ({ kind }) => {
		const ofKind = open.filter(({ details }) => details[0].type === kind);
		const isAchievement = ({ type }: TaskBase) => type === EnumTaskSystemType.eAchievement;
		const groups = [ofKind.filter((task) => !isAchievement(task)), ofKind.filter(isAchievement)];
		const isDone = () => groups.every((tasks) => tasks.length === 0 || tasks.some(({ isComplete }) => isComplete));
		expect(ofKind.length, "tasks to do").toBeGreaterThan(0);
		if (!isDone()) await DEEDS[kind]?.act?.(town);
		await town.until(isDone, 300);
	},
);

async function kindsInTables(): Promise<Kind[]> {
	const tables = await import("@/Datas/TableConfig");
	await TableTool.InitTable((await import("@/Datas/tablesFromDisk")).tablesFromDisk);
	const { TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget, TTaskBoxListInfo, TAchievementInfo } =
		tables;
	const all = [TNoviceTask, TPlayerLevelTask, TDailyTaskListInfo, TSevenTarget, TTaskBoxListInfo, TAchievementInfo];
	const types = all.flatMap((table) => Object.values(table.GetTables()).map(({ target_type }) => target_type));
	return [...new Set(types)].sort((a, b) => a - b);
}

async function buyPlaces({ stores }: Town): Promise<void> {
	const store = stores.GetStore(ALCHEMIST);
	const { lv } = store.lvInfo;
	for (const seat of [0, 1, 2]) {
		while (store.lvInfo.lv === lv && !store.IsHeroAllUnlock(seat)) await stores.UnlockHero(ALCHEMIST, seat);
		while (store.lvInfo.lv === lv && !store.IsCargoAllUnlock(seat)) await stores.UnlockCargo(ALCHEMIST, seat);
	}
}

async function sellToTrader(town: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const trader = Get((await import("@/Logics/MVCS/Model/M_Business")).M_Business);
	await town.until(() => trader.IsComeIn && trader.Spoils.length > 0);
	await stock(trader.Spoils);
	await trader.Sell(0);
}

async function sendCarriage(town: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const post = Get((await import("@/Logics/MVCS/Model/M_Post")).M_Post);
	const [id, carriage] = Object.entries(town.save.postInfo.postCarriageList)[0];
	await stock(carriage.needSpoils);
	for (const index of carriage.needSpoils.keys()) await post.AddSpoils(Number(id), index);
	await post.GotoCity(Number(id));
}

/** Empties the market and fills it with the wanted spoils, as if heroes had sold them. */
async function stock(wanted: readonly { itemId: number; needCount: number }[]): Promise<void> {
	const { Server_Market } = await import("@/Logics/Managers/NetManager/ServerLogic/Server_Market");
	for (const gridIndex of town.save.market.gridList.map(() => 0)) {
		await town.request(EnumHttpUrl.eDelectMarketGridSpoils, { gridIndex });
	}
	for (const { itemId, needCount } of wanted) Server_Market.AddSpoils(itemId, needCount);
}

async function orderGoods({ stores }: Town): Promise<void> {
	await stores.DelCargo(TAVERN, SEAT, 0);
	await stores.AddCargo(TAVERN, SEAT, false);
}

async function callHeroes({ guests }: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const game = Get((await import("@/Logics/MVCS/Model/M_Game")).M_Game);
	expect(await guests.FindHero()).toBe(true);
	for (const { Uid } of game.findHeroList.slice(0, 3)) guests.SelectHero(Uid);
	await guests.CreateFindHero();
}

async function hire({ workers }: Town): Promise<void> {
	const [id] = Object.keys(workers.unLockWorkerInfo);
	await workers.BuyWorker(Number(id), true);
}

async function orderByItself({ stores }: Town): Promise<void> {
	await stores.ChangeAutoSign(TAVERN, SEAT, 0, true);
	await stores.ChangeAutoSign(TAVERN, SEAT, 0, false);
}

async function putInMonster({ guests, save }: Town): Promise<void> {
	await guests.ExtendMonsterCount(false);
	const waiting = Object.values(save.monster.monsterDic).find(({ freeCount }) => freeCount > 0);
	await guests.PutInMonster(waiting?.tid ?? 0);
}
