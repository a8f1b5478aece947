/*
 * Keeps one progress record for each task system in `Storage.task.taskInfo`. In a record, `ids`,
 * `values`, `totals` and `isCompletes` belong together by index. Requests for a single task go
 * through `change`, which finds that index; the chest task's own requests work on its whole
 * record. Creating chest or daily tasks replaces the record and its progress. These methods store
 * what the request says: they do not compare values with totals and give no rewards.
 */
import { EnumConfig, EnumHttpUrl, TDailyTaskListInfo, TTaskBoxInfo, TTaskBoxListInfo } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import type { ABS_Res } from "../NetReqResDataStucture";
import type * as Net from "../NetReqResDataTaskStucture";
import { newTasks } from "../newTasks";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

const { eTaskBox, eDaily } = EnumTaskSystemType;

/** Server logic that stores the progress of all tasks. Also creates new chest tasks and daily tasks. */
export class Server_Task extends ABS_ServerLogic {
	override OnSyncOver(): void {
		const chest = this.taskInfo[eTaskBox];
		// The limit is in seconds in the table. It comes from the saved `taskId`, and is 0 if the
		// table has no such task.
		const limit = TTaskBoxInfo.getConfig(this.Storage.taskBox.taskId ?? 0)?.limit_time ?? 0;
		// A chest task that is not started has no time to correct.
		if (chest?.timeStamp) chest.timeStamp = correctedEnd(chest.timeStamp, limit * 1000);
	}

	@OnUrl(EnumHttpUrl.eTaskGetInitData)
	GetInitData(): Net.Res_Task_GetInitData {
		this.Storage.task.isStart = true;
		return { IsSuccess: true, taskInfo: this.taskInfo };
	}

	// ---- the chest task

	/** Creates the chest task with this id. If there is no such task, creates a random task for player level 1. */
	@OnUrl(EnumHttpUrl.eTaskRefreshForTaskBox)
	@OnUrl(EnumHttpUrl.eTaskGiveUpForTaskBox)
	@OnUrl(EnumHttpUrl.eTaskCreateForTaskBox)
	CreateForTaskBox({ task_id }: Net.Req_Task_CreateTaskBox = {}): ABS_Res {
		const forFirstLevel = TTaskBoxInfo.Select(({ user_level }) => user_level === 1);
		const row = TTaskBoxInfo.getConfig(task_id ?? 0) ?? Util_Random.RangeArray(forFirstLevel);
		// Nothing has been changed up to here, so a refusal keeps the old chest task.
		if (!row) return { IsSuccess: false };

		const goals = row.task_list_id.map((id) => TTaskBoxListInfo.row(id));
		this.taskInfo[eTaskBox] = newTasks(goals);
		// This must follow `newTasks`, which creates the record. A task without goals does not
		// count as timed, even if its row has a limit.
		this.taskInfo[eTaskBox].isTimeTask = goals.length > 0 && row.limit_time !== 0;
		// Takes the id from the row, because the request may have no valid id. `OnSyncOver` later
		// finds the time limit by this id.
		this.Storage.taskBox.taskId = row.id;
		this.Storage.taskBox.isReport = false;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskResetForTaskBox)
	ResetForTaskBox({ initValue }: Net.Req_Task_ResetForTaskBox): ABS_Res {
		const chest = this.taskInfo[eTaskBox];
		if (!chest) return { IsSuccess: false };

		chest.values = initValue;
		chest.isCompletes.fill(false);
		// Without a time, `OnSyncOver` leaves the task alone until `StartForTaskBox` sets a new
		// one.
		chest.timeStamp = null;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskStartForTaskBox)
	StartForTaskBox({ timeStamp }: Net.Req_Task_StartForTaskBox): ABS_Res {
		const chest = this.taskInfo[eTaskBox];
		if (!chest) return { IsSuccess: false };

		chest.timeStamp = timeStamp;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskCompleteAllForTaskBox)
	CompleteAllForTaskBox(): ABS_Res {
		const chest = this.taskInfo[eTaskBox];
		if (!chest) return { IsSuccess: false };

		chest.isCompletes.fill(true);
		// The copy keeps the arrays separate. If both were the same array, a later
		// `UpdateTaskData` would also change the totals.
		chest.values = [...chest.totals];
		return { IsSuccess: true };
	}

	// ---- tasks of any system, and new daily tasks

	@OnUrl(EnumHttpUrl.eTaskCompleteTask)
	Complete({ eType, configId }: Net.Req_Task_CompleteTask): ABS_Res {
		return this.change(eType, configId, (tasks, index) => {
			tasks.isCompletes[index] = true;
			tasks.values[index] = tasks.totals[index];
		});
	}

	@OnUrl(EnumHttpUrl.eTaskUpdateTaskData)
	UpdateTaskData({ eType, configId, value, goal }: Net.Req_Task_UpdateTaskData): ABS_Res {
		return this.change(eType, configId, (tasks, index) => {
			// `goal`, if given, is used as the index instead of the task's own. The value replaces
			// the old one: 3 and then 5 gives 5, not 8. `isCompletes` stays as it is.
			tasks.values[goal ?? index] = value;
		});
	}

	@OnUrl(EnumHttpUrl.eTaskReset)
	ResetTask({ eType, configId }: Net.Req_Task_ResetTask): ABS_Res {
		return this.change(eType, configId, (tasks, index) => {
			tasks.isCompletes[index] = false;
			tasks.values[index] = 0;
		});
	}

	@OnUrl(EnumHttpUrl.eTaskInitDailyTask)
	InitDailyTask(): ABS_Res {
		const { playerLevel } = this.Storage.global;
		const remaining = TDailyTaskListInfo.Select(({ user_level }) => user_level <= playerLevel);
		// With a setting of 5 but only 3 suitable rows, 3 tasks are drawn. Without this limit, the
		// list would run empty and give undefined tasks.
		const count = Math.min(CommonHelper.GetTableConfig(EnumConfig.daily_task_num), remaining.length);
		// Each drawn row is removed, so no row is drawn twice. This needs an upper bound that
		// `RangeInt` never returns: with 3 rows left, the last index is 2. It also needs `Select`
		// to return a list of its own, because `splice` changes it.
		const drawn = Array.from(
			{ length: count },
			() => remaining.splice(Util_Random.RangeInt(0, remaining.length), 1)[0],
		);
		this.taskInfo[eDaily] = newTasks(drawn, NetData.TimeStamp);
		return { IsSuccess: true };
	}

	private get taskInfo(): Net.StorageData_Task["taskInfo"] {
		return this.Storage.task.taskInfo;
	}

	/**
	 * Runs the given change on one task. If the system has no record yet, or the record lacks this
	 * id, the request fails and the callback does not run.
	 */
	private change(
		system: EnumTaskSystemType,
		configId: number,
		change: (tasks: Net.StorageData_Task_Data, index: number) => void,
	): ABS_Res {
		const tasks = this.taskInfo[system];
		const index = tasks?.ids.indexOf(configId) ?? -1;
		if (!tasks || index < 0) return { IsSuccess: false };

		change(tasks, index);
		return { IsSuccess: true };
	}
}
