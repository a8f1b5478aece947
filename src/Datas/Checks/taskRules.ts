import type { TableClass } from "../TableBase";
import * as T from "../TableConfig";
import { type Rule, range, rule } from "./Rule";

const { EnumTaskType: Event } = T;
const STORES = range(1, 8);
const CAVES = range(12, 15);
const MONSTERS = range(1, 64);
const GOODS = range(101, 132);

/** Ids that each task event can report. Events that are missing here never happen. */
const NAMED: Partial<Record<T.EnumTaskType, number[]>> = {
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
const WITH_A_HERO = [Event.eEntertainHero, Event.eCollectGold, Event.eKillMonster, Event.eSellProp, Event.eRecruitHero];
/**
 * Events that can happen only a limited number of times. Tasks must count them from the start of the game: a player who
 * has already unlocked every seat could never complete a task that starts to count later.
 */
const RUN_OUT = [
	Event.eUnlockBuild,
	Event.eUnlockHeroSlot,
	Event.eUnlockCargoSlot,
	Event.eUnlockStaffSlot,
	Event.eAddStaffToSlot,
	Event.eSetAutoProduct,
];

/**
 * Returns the ids that count for the task. Returns an empty list if every id counts. The list contains undefined if the
 * task's filter is wrong.
 */
function asked({ item_type, item_type_args: args }: T.TaskGoal): (number | undefined)[] {
	if (!args.length || String(args) === { 1: "1", 2: "101" }[item_type]) return [];
	if (item_type === 3 || item_type === 4) return args;
	if (item_type !== 1 && item_type !== 2) return [undefined];
	const wishes = args.flatMap((group) => T.TTaskBoxBuildItemTypeInfo.getConfig(group)?.event_id);
	const named = wishes.map((wish) => wish && T.THeroTargetEvent.getConfig(wish)?.event_type_args);
	return item_type === 1 ? named : named.flatMap((type) => type && T.TMonsterType.getConfig(type)?.monster_id);
}

function ofGoals<Row extends T.TaskGoal & { hero_type: number | number[] }>(table: TableClass<Row>): Rule[] {
	return [
		rule(table, "asks for what is reported", (row) => NAMED[row.target_type] !== undefined),
		rule(table, "asks for what its event names", (row) =>
			asked(row).every((id) => id !== undefined && NAMED[row.target_type]?.includes(id)),
		),
		rule(table, "asks for heroes where its event has one", ({ hero_type, target_type }) => {
			const groups = [hero_type].flat();
			const anyHero = groups.length === 1 && groups[0] <= 1;
			const known = groups.length > 0 && groups.every((group) => T.TTaskBoxHeroTypeInfo.getConfig(group));
			return anyHero || (known && WITH_A_HERO.includes(target_type));
		}),
		rule(table, "tells the count once", ({ desc }) => desc.split("%s").length === 2),
		rule(table, "can be done", ({ target_num }) => target_num > 0),
	];
}

/**
 * Buildings that each window can show. A task names the building in `open_param`, as the first number in
 * "storeId|1||staffIndex|0".
 */
const BUILDINGS_OF_WINDOWS: Record<string, number[]> = {
	[T.EnumWindowType.eBuildStore]: STORES,
	[T.EnumWindowType.eBuildCave]: CAVES,
};

function ofChains<Row extends T.TNoviceTaskRow | T.TPlayerLevelTaskRow>(table: TableClass<Row>): Rule[] {
	return [
		...ofGoals<Row>(table),
		rule(table, "opens a store's or a cave's window with one", ({ go_window, open_param }) => {
			const buildings = BUILDINGS_OF_WINDOWS[go_window];
			return !buildings || buildings.includes(Number(open_param.split("|")[1]));
		}),
		rule(
			table,
			"never stops the player for good",
			({ task_type, target_type }) => task_type === 2 || !RUN_OUT.includes(target_type),
		),
	];
}

export const TASK_RULES: Rule[] = [
	...ofChains(T.TNoviceTask),
	...ofChains(T.TPlayerLevelTask),
	...ofGoals(T.TDailyTaskListInfo),
	...ofGoals(T.TSevenTarget),
	rule(
		T.TSevenTarget,
		"leads into the town for a new building, which has no window yet",
		({ target_type, jump_to_building_id }) => target_type !== Event.eUnlockBuild || jump_to_building_id === 0,
	),
	...ofGoals(T.TTaskBoxListInfo),
	rule(
		T.TAchievementInfo,
		"asks for what is reported",
		({ target_type, item_type_args }) =>
			NAMED[target_type] !== undefined && (item_type_args === 0 || NAMED[target_type].includes(item_type_args)),
	),
	rule(T.TAchievementInfo, "tells the count once", ({ desc }) => desc.split("%s").length === 2),
];
