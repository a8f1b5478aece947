import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumTaskState } from "@/Logics/Defines/EnumTaskState";
import type { TaskBox } from "@/Logics/Games/Task/TaskBox";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";
import { Util_Time } from "@/Utils/Util_Time";

/** Width of the task's text in design units: beside the remaining time, beside the "done" mark, or alone. */
const TEXT_WIDTH = { timed: 276, done: 308, alone: 366 };
/** Smallest height of the background, in design units. */
const MIN_HEIGHT = 54;

/** Chest task in the HUD. A tap opens the window of the chest task. */
export class ChestTaskItem extends Component {
	@stored lb_info!: RichText;
	@stored lb_time!: Label;
	@stored btn_info!: Button;
	/** Red point that is shown when the task is done. */
	@stored nd_red!: Node;
	@stored nd_compelte!: Node;
	@stored nd_pill!: Node;

	override onLoad(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eRefreshWinTaskBox, this.UpdateTask, this);
		this.btn_info.on("click", () => BFW.UIMgr.Open(EnumWindowType.eTaskBox), this);
	}

	override onDestroy(): void {
		BFW.EventMgr.OffTarget(this);
	}

	/** Updates the text and marks of the chest task. Does nothing if there is no task. */
	UpdateTask(): void {
		const { Task } = this;
		if (!Task) return;

		const isDone = Task.state === EnumTaskState.eWaitGet;
		this.nd_red.active = isDone;
		this.nd_compelte.active = isDone;
		this.lb_time.node.active = Task.finishTimeStamp !== 0 && !isDone;
		const rows = Task.details.map(({ desc, sProgeress }) => `${desc}<color=#3fff83>(${sProgeress})</color>`);
		this.lb_info.text = rows.join("<br/>");
		this.showTime(Task);
		this.layOut();
	}

	override update(): void {
		if (this.Task && this.lb_time.node.active) this.showTime(this.Task);
	}

	private get Task(): TaskBox | null {
		return Get(M_TaskBox).taskbox;
	}

	private layOut(): void {
		const { nd_pill, lb_info, lb_time, nd_compelte } = this;
		const kind = lb_time.node.active ? "timed" : nd_compelte.active ? "done" : "alone";
		lb_info.node.width = TEXT_WIDTH[kind];
		nd_pill.height = Math.max(MIN_HEIGHT, lb_info.node.height + 10);
		lb_info.node.y = (MIN_HEIGHT - nd_pill.height) / 2;
	}

	private showTime(task: TaskBox): void {
		if (task.state === EnumTaskState.eOverTime) this.lb_time.text = "已超时";
		else if (task.state === EnumTaskState.eWaitTimeOpen) {
			this.lb_time.text = Util_Time.SecondsToFormatTimeStr_Min(task.finishTimeStamp);
		} else this.lb_time.text = task.CountDown_Min;
	}
}
