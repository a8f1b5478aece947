import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TSevenTarget } from "@/Datas/TableConfig";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { M_SevenDayGoal } from "@/Logics/MVCS/Model/M_SevenDayGoal";
import { GoalTask } from "./GoalTask";

/** Task from the seven-day goals. Each of these tasks belongs to one of the seven days. */
export class TaskSevenDay extends GoalTask {
	get type(): EnumTaskSystemType {
		return EnumTaskSystemType.eSevenDay;
	}

	protected rowOf(configId: number) {
		return TSevenTarget.row(configId);
	}

	protected tellProgress(): void {
		Get(M_SevenDayGoal).UpdateInfo();
	}

	protected tellCompletion(): void {
		this.tellProgress();
		Managers.SDKReportMgr.ReportFinish7Task(this.configId);
	}
}
