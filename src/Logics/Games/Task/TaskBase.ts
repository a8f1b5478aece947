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

/** How a goal's `item_type_args` are read. */
enum ItemType {
	eGoods = 1,
	eMonsters = 2,
	eBuildings = 3,
	eItems = 4,
}

/** The groups that stand for everything of their kind. */
const ANY_GOODS = 1;
const ANY_MONSTER = 101;
/** Categories of heroes that leave nobody out. */
const ANY_HERO = [0, 1];

type MaybeId = number | null | undefined;

/** Keeps the progress of all tasks. */
export interface TaskRegistry {
	SendUpdateTaskData(system: EnumTaskSystemType, uuid: number, value: number): Promise<boolean>;
	SendCompleteTask(system: EnumTaskSystemType, uuid: number): Promise<boolean>;
	/** One sale can bring dozens of tasks on. Their model reads all of them, so it is told once for all. */
	TellOnce(system: EnumTaskSystemType, tell: () => void): void;
}

/** A task of the player. It counts what happens in the town; its model hands out the reward. */
export abstract class TaskBase {
	/** The model that makes the tasks sets it before the first one. */
	static Registry: TaskRegistry;

	private mState = EnumTaskState.eWaitTimeOpen;
	details: TaskDetail[] = [];
	reward: Amount[] = [];

	abstract readonly type: EnumTaskSystemType;

	constructor(
		readonly uuid: number,
		readonly configId: number,
		/** The server knows that it is done. */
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

	/** Counts from the beginning again. */
	ResetTask(): void {
		this.isComplete = false;
		this.state = EnumTaskState.eUncomplete;
	}

	/** For developers: all that it asks for is done. */
	Fill(): void {
		for (const detail of this.details) detail.UpdateValue(detail.total);
	}

	/** Something has happened so many times, with this item, building or monster, and this hero. */
	UpdateTask(_count: number, _type: EnumTaskType, _itemId?: MaybeId, _heroId?: MaybeId): void {}

	CompleteTask(): void {}

	/** A count has changed, but isn't full. */
	UpdateTaskEnd(): void {}

	IsAllComplete(): boolean {
		return this.details.every((detail) => detail.IsComplete());
	}

	/** Whether the hero is of one of these categories. */
	static CheckHeroLimitPass(categories: readonly number[], heroId: MaybeId): boolean {
		if (categories.length === 1 && ANY_HERO.includes(categories[0])) return true;
		return categories.some((category) => {
			const heroes = TTaskBoxHeroTypeInfo.getConfig(category)?.unlock_cost;
			return heroes?.includes(heroId as number) ?? false;
		});
	}

	/** Whether the item, building or monster is one that the goal asks for. */
	static CheckItemLimitPass(itemType: number, args: readonly number[], itemId: MaybeId): boolean {
		if (args.length === 0) return true;

		const id = itemId as number;
		switch (itemType) {
			case ItemType.eBuildings:
			case ItemType.eItems:
				return args.includes(id);
			case ItemType.eGoods:
				return isOnly(args, ANY_GOODS) || wishesOf(args).includes(id);
			case ItemType.eMonsters:
				return (
					isOnly(args, ANY_MONSTER) ||
					wishesOf(args).some((kind) => TMonsterType.getConfig(kind)?.monster_id.includes(id))
				);
			default:
				return false;
		}
	}
}

function isOnly(args: readonly number[], id: number): boolean {
	return args.length === 1 && args[0] === id;
}

/** By the list of a task's row: every sale asks for them, and rows never change. */
const WISHES = new WeakMap<readonly number[], readonly number[]>();

/** The goods, or the kinds of monsters, that heroes of these groups wish for. */
export function wishesOf(groups: readonly number[]): readonly number[] {
	const known = WISHES.get(groups);
	if (known) return known;

	const events = groups.flatMap((group) => TTaskBoxBuildItemTypeInfo.getConfig(group)?.event_id ?? []);
	const wishes = events.flatMap((event) => THeroTargetEvent.getConfig(event)?.event_type_args ?? []);
	WISHES.set(groups, wishes);
	return wishes;
}
