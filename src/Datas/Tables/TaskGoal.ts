import type { EnumTaskType } from "../Enums/EnumTaskType";

/** What every task asks for. */
export interface TaskGoal {
	/** "%s" stands for the count. */
	desc: string;
	target_type: EnumTaskType;
	/** How `item_type_args` is read: 1 groups of goods, 2 groups of monsters, 3 and 4 plain ids. */
	item_type: number;
	/** Empty: anything counts; [1] any goods, [101] any monster. */
	item_type_args: number[];
	/** The count that completes the task. */
	target_num: number;
}
