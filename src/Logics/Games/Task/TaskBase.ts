import {
	type Amount,
	type EnumTaskType,
	THeroTargetEvent,
	TMonsterType,
	TTaskBoxBuildItemTypeInfo,
	TTaskBoxHeroTypeInfo,
} from "@/Datas/TableConfig";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import type { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { TaskDetail } from "./TaskDetail";

export { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
export { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";

/** Kinds of ids that a goal's `item_type_args` can hold. */
enum ItemType {
	eGoods = 1,
	eMonsters = 2,
	eBuildings = 3,
	eItems = 4,
}

/** Id of the group that contains all goods. */
const ANY_GOODS = 1;
/** Id of the group that contains all monsters. */
const ANY_MONSTER = 101;
/** Ids of hero categories that stand for all heroes. */
const ANY_HERO = [0, 1];

type MaybeId = number | null | undefined;

/** Functions of `M_Task` that the tasks call. */
export interface TaskRegistry {
	SendUpdateTaskData(system: EnumTaskSystemType, uuid: number, value: number): Promise<boolean>;
	SendCompleteTask(system: EnumTaskSystemType, uuid: number): Promise<boolean>;
	/**
	 * Calls `tell` after all tasks have counted the current event, or immediately if no event is being counted. During
	 * one event, only the last `tell` of each task system is called.
	 */
	CallAfterCounting(system: EnumTaskSystemType, tell: () => void): void;
}

/** Task of the player. Counts events in the town. */
export abstract class TaskBase {
	/** Set by `M_Task` before the first task is created. */
	static Registry: TaskRegistry;

	private mState = EnumTaskState.eWaitTimeOpen;
	details: TaskDetail[] = [];
	reward: Amount[] = [];

	abstract readonly type: EnumTaskSystemType;

	constructor(
		readonly uuid: number,
		readonly configId: number,
		/** True if the task is saved as done. Not kept up to date in chest tasks. */
		public isComplete = false,
	) {}

	get state(): EnumTaskState {
		return this.mState;
	}

	set state(state: EnumTaskState) {
		this.mState = state;
	}

	StartTask(): void {
		for (const detail of this.details) {
			detail.SetFunComplete(() => this.CompleteTask());
			detail.SetFunUpdate(() => this.UpdateTaskEnd());
		}
		this.state = EnumTaskState.eUncomplete;
	}

	/** Marks the task as not done, so that events count again. */
	ResetTask(): void {
		this.isComplete = false;
		this.state = EnumTaskState.eUncomplete;
	}

	/** Completes all goals of the task. Only for developer commands. */
	Fill(): void {
		for (const detail of this.details) detail.UpdateValue(detail.total);
	}

	/**
	 * Counts an event. Subclasses override this function. `_itemId` is the id of an item, a building or a monster.
	 * `_heroId` is a key of `THero`.
	 */
	UpdateTask(_count: number, _type: EnumTaskType, _itemId?: MaybeId, _heroId?: MaybeId): void {}

	CompleteTask(): void {}

	/** Called after new progress of a task that is not complete yet. */
	UpdateTaskEnd(): void {}

	IsAllComplete(): boolean {
		return this.details.every((detail) => detail.IsComplete());
	}

	/** Returns whether the hero belongs to any of these categories. */
	static CheckHeroLimitPass(categories: readonly number[], heroId: MaybeId): boolean {
		if (categories.length === 1 && ANY_HERO.includes(categories[0])) return true;
		return categories.some((category) => {
			const heroes = TTaskBoxHeroTypeInfo.getConfig(category)?.unlock_cost;
			return heroes?.includes(heroId as number) ?? false;
		});
	}

	/** Returns whether the item, building or monster counts for the goal. */
	static CheckItemLimitPass(itemType: number, args: readonly number[], itemId: MaybeId): boolean {
		if (args.length === 0) return true;

		const id = itemId as number;
		switch (itemType) {
			case ItemType.eBuildings:
			case ItemType.eItems:
				return args.includes(id);
			case ItemType.eGoods:
				return isOnly(args, ANY_GOODS) || goodsOrMonsterTypesOf(args).includes(id);
			case ItemType.eMonsters:
				return (
					isOnly(args, ANY_MONSTER) ||
					goodsOrMonsterTypesOf(args).some((type) => TMonsterType.getConfig(type)?.monster_id.includes(id))
				);
			default:
				return false;
		}
	}
}

function isOnly(args: readonly number[], id: number): boolean {
	return args.length === 1 && args[0] === id;
}

/** Earlier results of `goodsOrMonsterTypesOf`, by the argument `groups`. */
const sIdsOfGroups = new WeakMap<readonly number[], readonly number[]>();

/** Returns the ids of the goods or monster types in these groups (keys of `TTaskBoxBuildItemTypeInfo`). */
export function goodsOrMonsterTypesOf(groups: readonly number[]): readonly number[] {
	const known = sIdsOfGroups.get(groups);
	if (known) return known;

	const events = groups.flatMap((group) => TTaskBoxBuildItemTypeInfo.getConfig(group)?.event_id ?? []);
	const ids = events.flatMap((event) => THeroTargetEvent.getConfig(event)?.event_type_args ?? []);
	sIdsOfGroups.set(groups, ids);
	return ids;
}
