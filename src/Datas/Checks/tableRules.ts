import type { TableClass } from "../TableBase";
import * as T from "../TableConfig";
import { growsAtItsEnd, has, mirrors, type Rule, range } from "./Rule";

const levels = () => Object.keys(T.TPlayerLevelConfig.GetTables());
const hasNoGap = (table: TableClass) => has(table, "has no gap", () => range(1, table.count));
const hasEveryLevel = (table: TableClass) => has(table, "has every player level", levels);
const hasNamedRows = (table: TableClass, ...keys: number[]) =>
	has(table, "has the rows that the code names", () => keys);

const HEROES_WALK_BETWEEN = [...range(0, 11), 16];
const CAVES = range(12, 15);

export const TABLE_RULES: Rule[] = [
	mirrors(T.TConfig, "key", T.EnumConfig),
	mirrors(T.THttpUrl, "enum", T.EnumHttpUrl),
	mirrors(T.TBroadcastUrl, "enum", T.EnumBroadcastUrl),
	mirrors(T.TBuilding, "key", T.EnumBuild),
	mirrors(T.TActivity, "key", T.EnumActivityType),
	mirrors(T.TReport, "enum", T.EnumReport),
	mirrors(T.TAdInfo, "enum", T.EnumAdType),
	mirrors(T.TSystem, "enum", T.EnumSystem),
	mirrors(T.TNoticeInfo, "key", T.EnumNotice),
	mirrors(T.TRoleScale, "enum", T.EnumWhereSpawn),

	hasNoGap(T.TPlayerLevelConfig),
	hasNoGap(T.TWorkerLevel),
	hasNoGap(T.TWorkerSkillLevel),
	hasNoGap(T.TAchievementLevelInfo),
	hasNoGap(T.TMarket),
	hasEveryLevel(T.THeroNeed),
	hasEveryLevel(T.TOfflineCoeConfig),
	hasEveryLevel(T.TBusiness),
	hasEveryLevel(T.TPostHorse),
	{
		table: T.TPlayerLevelTask,
		what: "has a task for every level but the last, or the player stays there",
		faults: () => {
			const withTasks = T.TPlayerLevelTask.Select(() => true).map(({ level }) => String(level));
			return levels().filter((level, i, all) => i < all.length - 1 && !withTasks.includes(level));
		},
	},

	hasNamedRows(T.TItem, ...range(1, 12), ...range(21, 24), 99, ...range(101, 132), ...range(1001, 1016)),
	hasNamedRows(T.TWorker, 1, 129),
	hasNamedRows(T.TTaskBoxInfo, 999),
	hasNamedRows(T.TActivityMonthCard, 1, 2),
	hasNamedRows(T.TActivityFirstRechangeBox, 1),
	hasNamedRows(T.TActivityTreasure, 1),
	hasNamedRows(T.TShopConfig, 4),
	hasNamedRows(T.TShopFree, 1),
	hasNamedRows(T.TShopAd, ...range(1, 6)),
	hasNamedRows(T.TShopDiamond, 1, 2, 3),
	hasNamedRows(T.TSubGuide, 501001, 504004, 507504, 507508, 509504, 509508, 510504, 510508, 511004, 511008),

	{
		table: T.TMonsterArena,
		what: "begins with free places",
		faults: () => (T.TMonsterArena.getConfig(1)?.cost.length === 0 ? [] : [1]),
	},
	{
		table: T.TMarket,
		what: "begins with the free grids",
		faults: () => {
			const costs = T.TMarket.Select(() => true).map(({ cost }) => cost[1]);
			return costs.flatMap((cost, i) => (cost === 0 && costs[i - 1] > 0 ? [i + 1] : []));
		},
	},
	{
		table: T.TDailyTaskListInfo,
		what: "has a day's tasks for a new player",
		faults: () => {
			const open = T.TDailyTaskListInfo.Select(({ user_level }) => user_level <= 1).length;
			return open < Number(T.TConfig.getConfig(T.EnumConfig.daily_task_num)?.args) ? [`only ${open}`] : [];
		},
	},
	{
		table: T.TTaskBoxInfo,
		what: "has tasks of user_level 1, from which all are drawn",
		faults: () => (T.TTaskBoxInfo.Select(({ user_level }) => user_level === 1).length ? [] : ["none"]),
	},
	{
		table: T.TPlayerLevelConfig,
		what: "gives the first cave's worker before the cave opens",
		faults: () => (T.TPlayerLevelConfig.getConfig(2)?.reward_item.some(([item]) => item === 3129) ? [] : [2]),
	},
	{
		table: T.TBuildingPath,
		what: "leads from every building to every other, and to each cave's door",
		faults: () => {
			const ways = new Set(T.TBuildingPath.Select(() => true).map((way) => `${way.start_id} to ${way.target_id}`));
			const between = HEROES_WALK_BETWEEN.flatMap((from) => HEROES_WALK_BETWEEN.map((to) => `${from} to ${to}`));
			return [...between, ...CAVES.map((cave) => `${cave} to ${cave}`)].filter((way) => !ways.has(way));
		},
	},

	// After adding rows at the end of a table, write the table's new last key and new number of rows here.
	growsAtItsEnd(T.TAchievementInfo, 84, 84),
	growsAtItsEnd(T.TNoviceTask, 2004, 114),
	growsAtItsEnd(T.TPlayerLevelTask, 168, 168),
	growsAtItsEnd(T.TSevenTarget, 117, 112),
];
