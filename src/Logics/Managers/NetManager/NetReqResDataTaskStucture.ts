import type { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { ABS_Res } from "./NetReqResDataStucture";

/** The progress of all tasks, by task system. */
export class StorageData_Task {
	taskInfo: Partial<Record<EnumTaskSystemType, StorageData_Task_Data>> = {};
	isStart = false;
}

/** The tasks of one system: one entry a task in each list. */
export class StorageData_Task_Data {
	ids: number[] = [];
	isCompletes: boolean[] = [];
	values: number[] = [];
	totals: number[] = [];
	/** When the list was made; for a chest task the end of its time, or null. */
	timeStamp: number | null = null;
	/** A chest task with a time limit. */
	isTimeTask = false;
}

export interface Res_Task_GetInitData extends ABS_Res {
	/** The live records. */
	taskInfo?: StorageData_Task["taskInfo"];
}

export interface Req_Task_CreateTaskBox {
	/** The `TTaskBoxInfo`; none: any of user_level 1. */
	task_id?: number;
}

export interface Req_Task_StartForTaskBox {
	/** When its time is up. */
	timeStamp: number;
}

export interface Req_Task_ResetForTaskBox {
	/** The new progress of each goal; the save data keeps this list. */
	initValue: number[];
}

export interface Req_Task_CompleteTask {
	eType: EnumTaskSystemType;
	configId: number;
}

export type Req_Task_ResetTask = Req_Task_CompleteTask;

export interface Req_Task_UpdateTaskData extends Req_Task_CompleteTask {
	value: number;
	/** Which goal of the chest task, from 0. */
	goal?: number;
}
