import type { TableClass } from "../TableBase";
import * as T from "../TableConfig";
import { CAVES, type Rule, range, rule, STORES } from "./Rule";

const { EnumTaskType: Event } = T;
const MONSTERS = range(1, 64);
const GOODS = range(101, 132);

/** Ids of items, buildings and monsters that each event can report. Events without an entry never happen. */
const REPORTED_IDS: Partial<Record<T.EnumTaskType, number[]>> = {
	[Event.eUplevelBuild]: STORES,
	[Event.eEntertainHero]: [],
	[Event.eCollectGold]: [2],
	[Event.eKillMonster]: MONSTERS,
	[Event.eDealWithMen]: [],
	[Event.eDealWithPostStation]: [],
	[Event.eSellProp]: GOODS,
	[Event.eUnlockBuild]: [...range(1, 15), T.EnumBuild.eShenMiShangRen],
	[Event.eProductCargo]: GOODS,
	[Event.eRecruitHero]: [],
	[Event.eUnlockHeroSlot]: STORES,
	[Event.eUnlockCargoSlot]: STORES,
	[Event.eUnlockStaffSlot]: STORES,
	[Event.eAddStaffToSlot]: STORES,
	[Event.eEmployStaff]: [],
	[Event.ePutInMonster]: [T.EnumBuild.eDouShouChang],
	[Event.eCatchMonster]: MONSTERS,
	[Event.eColosseumExtension]: [T.EnumBuild.eDouShouChang],
	[Event.ePrestige]: [5],
	[Event.eSetAutoProduct]: [...STORES, ...CAVES],
	[Event.eSellToMarket]: [],
};
const EVENTS_WITH_HERO = [
	Event.eEntertainHero,
	Event.eCollectGold,
	Event.eKillMonster,
	Event.eSellProp,
	Event.eRecruitHero,
];
/**
 * Events that can happen only a limited number of times, such as unlocking a seat. Tasks must count these events from
 * the start of the game. Otherwise a player who already has all seats could never complete the task.
 */
const LIMITED_EVENTS = [
	Event.eUnlockBuild,
	Event.eUnlockHeroSlot,
	Event.eUnlockCargoSlot,
	Event.eUnlockStaffSlot,
	Event.eAddStaffToSlot,
	Event.eSetAutoProduct,
];

/**
 * Returns the ids that count for the task. Returns an empty list if every id counts. An undefined entry stands for a
 * mistake in the task's row.
 */
function countingIds({ item_type, item_type_args: args }: T.TaskGoal): (number | undefined)[] {
	if (!args.length || String(args) === { 1: "1", 2: "101" }[item_type]) return [];
	if (item_type === 3 || item_type === 4) return args;
	if (item_type !== 1 && item_type !== 2) return [undefined];
	const wishes = args.flatMap((group) => T.TTaskBoxBuildItemTypeInfo.getConfig(group)?.event_id);
	const ids = wishes.map((wish) => wish && T.THeroTargetEvent.getConfig(wish)?.event_type_args);
	return item_type === 1 ? ids : ids.flatMap((type) => type && T.TMonsterType.getConfig(type)?.monster_id);
}

function goalRules<Row extends T.TaskGoal & { hero_type: number | number[] }>(table: TableClass<Row>): Rule[] {
	return [
		rule(table, "target_type must be an event that can happen", (row) => REPORTED_IDS[row.target_type] !== undefined),
		rule(table, "item_type_args must fit the ids that the event reports", (row) =>
			countingIds(row).every((id) => id !== undefined && REPORTED_IDS[row.target_type]?.includes(id)),
		),
		rule(
			table,
			"hero_type must hold existing groups, and only if the event reports a hero",
			({ hero_type, target_type }) => {
				const groups = [hero_type].flat();
				const anyHero = groups.length === 1 && groups[0] <= 1;
				const known = groups.length > 0 && groups.every((group) => T.TTaskBoxHeroTypeInfo.getConfig(group));
				return anyHero || (known && EVENTS_WITH_HERO.includes(target_type));
			},
		),
		rule(table, 'desc must contain "%s" once', ({ desc }) => desc.split("%s").length === 2),
		rule(table, "target_num must be above 0", ({ target_num }) => target_num > 0),
	];
}

/** Buildings that `open_param` may name, by window. For other windows, `open_param` must not name a building. */
const BUILDINGS_OF_WINDOWS: Record<string, number[]> = {
	[T.EnumWindowType.eBuildStore]: STORES,
	[T.EnumWindowType.eBuildCave]: CAVES,
};

function chainRules<Row extends T.TNoviceTaskRow | T.TPlayerLevelTaskRow>(table: TableClass<Row>): Rule[] {
	return [
		...goalRules<Row>(table),
		rule(table, "open_param must name a building that go_window can show, and nothing for other windows", (row) =>
			(BUILDINGS_OF_WINDOWS[row.go_window] ?? [0]).includes(T.buildingOfTask(row)),
		),
		rule(
			table,
			"task_type must be 2 if the event can happen only a limited number of times",
			({ task_type, target_type }) => task_type === 2 || !LIMITED_EVENTS.includes(target_type),
		),
	];
}

export const TASK_RULES: Rule[] = [
	...chainRules(T.TNoviceTask),
	...chainRules(T.TPlayerLevelTask),
	...goalRules(T.TDailyTaskListInfo),
	...goalRules(T.TSevenTarget),
	rule(
		T.TSevenTarget,
		"jump_to_building_id must be 0 if the task is to unlock a building, because it has no window yet",
		({ target_type, jump_to_building_id }) => target_type !== Event.eUnlockBuild || jump_to_building_id === 0,
	),
	...goalRules(T.TTaskBoxListInfo),
	rule(
		T.TAchievementInfo,
		"target_type must be an event that can happen, and report item_type_args",
		({ target_type, item_type_args }) =>
			REPORTED_IDS[target_type] !== undefined &&
			(item_type_args === 0 || REPORTED_IDS[target_type].includes(item_type_args)),
	),
	rule(T.TAchievementInfo, 'desc must contain "%s" once', ({ desc }) => desc.split("%s").length === 2),
];
