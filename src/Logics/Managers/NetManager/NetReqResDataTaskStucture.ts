import type { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { ABS_Res } from "./NetReqResDataStucture";

/** Progress of all tasks, by task system. */
export class StorageData_Task {
	taskInfo: Partial<Record<EnumTaskSystemType, StorageData_Task_Data>> = {};
	isStart = false;
}

/** Tasks of one task system. The lists have an entry for each task, or for each goal of the chest task. */
export class StorageData_Task_Data {
	ids: number[] = [];
	isCompletes: boolean[] = [];
	values: number[] = [];
	totals: number[] = [];
	/**
	 * Time in milliseconds. Chest task: end of the time limit, or null if no time limit is running. Daily tasks: time at
	 * which they were chosen. Other tasks: time of the player's registration.
	 */
	timeStamp: number | null = null;
	/** True for a chest task with a time limit. */
	isTimeTask = false;
}

export interface Res_Task_GetInitData extends ABS_Res {
	/** The records of the save data themselves, not copies. */
	taskInfo?: StorageData_Task["taskInfo"];
}

export interface Req_Task_CreateTaskBox {
	/** Id of the new task in `TTaskBoxInfo`. If the id is missing, the server chooses a random task. */
	task_id?: number;
}

export interface Req_Task_StartForTaskBox {
	/** Time at which the task's time limit ends, in milliseconds. */
	timeStamp: number;
}

export interface Req_Task_ResetForTaskBox {
	/** New progress of each goal. The save data uses this list itself, not a copy. */
	initValue: number[];
}

export interface Req_Task_CompleteTask {
	eType: EnumTaskSystemType;
	configId: number;
}

export type Req_Task_ResetTask = Req_Task_CompleteTask;

export interface Req_Task_UpdateTaskData extends Req_Task_CompleteTask {
	value: number;
	/** Index of the goal, from 0. Only used for the chest task. */
	goal?: number;
}
