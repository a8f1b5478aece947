import { StorageData_Task_Data } from "./NetReqResDataTaskStucture";

/** Task or goal to create. `value` is the progress at the start, normally 0. */
interface NewTask {
	id: number;
	target_num: number;
	value?: number;
}

export function newTasks(tasks: readonly NewTask[], timeStamp: number | null = null): StorageData_Task_Data {
	const data = new StorageData_Task_Data();
	data.ids = tasks.map(({ id }) => id);
	data.isCompletes = tasks.map(() => false);
	data.values = tasks.map(({ value = 0 }) => value);
	data.totals = tasks.map(({ target_num }) => target_num);
	data.timeStamp = timeStamp;
	return data;
}
