/*
 * Holds the rules for the content of single tables: matching enums, keys without gaps, rows that
 * the code needs, and numbers that the game's progress depends on. Most come from the helpers in
 * `Rule`, the others are written out as objects. Their checks are functions because this list is
 * built on import, when the tables need not be loaded yet.
 */
import type { TableClass } from "../TableBase";
import * as T from "../TableConfig";
import { CAVES, enumRule, growthRule, type Rule, range, rowRule } from "./Rule";

const levels = () => Object.keys(T.TPlayerLevelConfig.GetTables());
/**
 * With the keys 1, 2 and 4 the count is 3, so key 3 is reported as missing.
 */
const hasNoGap = (table: TableClass) => rowRule(table, "the keys must have no gaps", () => range(1, table.count));
const hasEveryLevel = (table: TableClass) => rowRule(table, "must have a row for every player level", levels);
const hasUsedRows = (table: TableClass, ...keys: number[]) =>
	rowRule(table, "must have the rows that the code uses", () => keys);

const VISITED_BUILDINGS = [...range(0, 11), 16];

/**
 * The growth rules at the end take the last key and the number of rows separately, because keys
 * may have gaps: `TSevenTarget` has 112 rows up to key 117. A new row 118 is reported until both
 * numbers are updated.
 */
export const TABLE_RULES: Rule[] = [
	enumRule(T.TConfig, "key", T.EnumConfig),
	enumRule(T.THttpUrl, "enum", T.EnumHttpUrl),
	enumRule(T.TBroadcastUrl, "enum", T.EnumBroadcastUrl),
	enumRule(T.TBuilding, "key", T.EnumBuild),
	enumRule(T.TActivity, "key", T.EnumActivityType),
	enumRule(T.TReport, "enum", T.EnumReport),
	enumRule(T.TAdInfo, "enum", T.EnumAdType),
	enumRule(T.TSystem, "enum", T.EnumSystem),
	enumRule(T.TNoticeInfo, "key", T.EnumNotice),
	enumRule(T.TRoleScale, "enum", T.EnumWhereSpawn),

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
		description: "must have a task for every level except the last, or the player cannot reach the next level",
		faults: () => {
			const withTasks = T.TPlayerLevelTask.rows().map(({ level }) => String(level));
			// Levels are compared as strings, because they are object keys. With levels 1 to 3 and
			// tasks only for level 1, this reports level 2.
			return levels().filter((level, i, all) => i < all.length - 1 && !withTasks.includes(level));
		},
	},

	hasUsedRows(T.TItem, ...range(1, 12), ...range(21, 24), 99, ...range(101, 132), ...range(1001, 1016)),
	hasUsedRows(T.TWorker, 1, 129),
	hasUsedRows(T.TTaskBoxInfo, 999),
	hasUsedRows(T.TActivityMonthCard, 1, 2),
	hasUsedRows(T.TActivityFirstRechangeBox, 1),
	hasUsedRows(T.TActivityTreasure, 1),
	hasUsedRows(T.TShopConfig, 4),
	hasUsedRows(T.TShopFree, 1),
	hasUsedRows(T.TShopAd, ...range(1, 6)),
	hasUsedRows(T.TShopDiamond, 1, 2, 3),
	hasUsedRows(T.TSubGuide, 501001, 504004, 507504, 507508, 509504, 509508, 510504, 510508, 511004, 511008),

	{
		table: T.TMonsterArena,
		description: "the first place must be free",
		// A missing first row is also a fault, since undefined is not 0.
		faults: () => (T.TMonsterArena.getConfig(1)?.cost.length === 0 ? [] : [1]),
	},
	{
		table: T.TMarket,
		description: "free cells must come before paid cells",
		faults: () => {
			const costs = T.TMarket.rows().map(({ cost }) => cost[1]);
			// Reports a free cell directly after a paid one: the costs 0, 50, 0, 0 give only cell
			// 3. The index plus one is the key, because the keys of this table must have no gaps.
			return costs.flatMap((cost, i) => (cost === 0 && costs[i - 1] > 0 ? [i + 1] : []));
		},
	},
	{
		table: T.TDailyTaskListInfo,
		description: "must have enough daily tasks for player level 1",
		faults: () => {
			const open = T.TDailyTaskListInfo.Select(({ user_level }) => user_level <= 1).length;
			// If the setting is missing, the comparison with NaN is false and nothing is reported
			// here. The enum rule for `TConfig` reports the missing row.
			return open < Number(T.TConfig.getConfig(T.EnumConfig.daily_task_num)?.args) ? [`only ${open}`] : [];
		},
	},
	{
		table: T.TTaskBoxInfo,
		description: "must have tasks with user_level 1, because only these are drawn",
		faults: () => (T.TTaskBoxInfo.Select(({ user_level }) => user_level === 1).length ? [] : ["none"]),
	},
	{
		table: T.TPlayerLevelConfig,
		description: "reward_item of level 2 must hold the worker of the first cave, which opens later",
		// Compares only the first value of each reward. A missing row for level 2 is a fault too.
		faults: () => (T.TPlayerLevelConfig.getConfig(2)?.reward_item.some(([item]) => item === 3129) ? [] : [2]),
	},
	{
		table: T.TBuildingPath,
		description: "must have a way between all buildings, and the door of every cave",
		faults: () => {
			const ways = new Set(T.TBuildingPath.rows().map((way) => `${way.start_id} to ${way.target_id}`));
			// Ways have a direction, so "1 to 2" and "2 to 1" each need a row, and so does "1 to
			// 1". The 13 buildings give 169 ways, and the four caves add one each.
			const between = VISITED_BUILDINGS.flatMap((from) => VISITED_BUILDINGS.map((to) => `${from} to ${to}`));
			return [...between, ...CAVES.map((cave) => `${cave} to ${cave}`)].filter((way) => !ways.has(way));
		},
	},

	// If you add rows to one of these tables, write the new last key and the new number of rows here.
	growthRule(T.TAchievementInfo, 84, 84),
	growthRule(T.TNoviceTask, 2004, 114),
	growthRule(T.TPlayerLevelTask, 168, 168),
	growthRule(T.TSevenTarget, 117, 112),
];
