import type { EnumTaskType } from "../Enums/EnumTaskType";

/** Goal of a task: the events that count, and the count that must be reached. */
export interface TaskGoal {
	/** Text of the goal. "%s" is replaced by `target_num`, or by the progress, such as "(3/8)". */
	desc: string;
	target_type: EnumTaskType;
	/**
	 * Kind of ids in `item_type_args`: 1 groups of goods, 2 groups of monsters, 3 buildings, 4 items. 0 if there are no
	 * ids.
	 */
	item_type: number;
	/**
	 * Ids of the groups, buildings or items that count for the goal. Empty if everything counts. Group 1 contains all
	 * goods, group 101 contains all monsters.
	 */
	item_type_args: number[];
	/** Count at which the goal is reached. */
	target_num: number;
}
