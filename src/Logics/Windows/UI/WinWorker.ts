import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { C_Worker } from "@/Logics/MVCS/Control/C_Worker";
import type { WinWorkerBehavior } from "../Behavior/WinWorkerBehavior";
import { EnumWorkerTab, WinWorkerListItem } from "../Item/worker/WinWorkerListItem";

/** Window with two lists: the hired workers, and the workers that the player can hire. */
@BFW.Decorator.RegisterWindow
export class WinWorker extends BFW_Window<WinWorkerBehavior> {
	protected override mKey: string = EnumWindowType.eWorker;
	private state = EnumWorkerTab.eHas;
	private workerList: WorkerInfo[] = [];

	override OnLoad(): void {
		const { ScrollViewLayout_list, Toggle_has, Toggle_all } = this.Behavior;
		ScrollViewLayout_list.RegisterUpdateItemCb(WinWorkerListItem, (row, index) =>
			row.Show(this.workerList[index], this.state),
		);
		Toggle_has.node.on("toggle", () => this.ShowTab(EnumWorkerTab.eHas));
		Toggle_all.node.on("toggle", () => this.ShowTab(EnumWorkerTab.eCanHire));
	}

	override OnOpen(): void {
		this.Behavior.Toggle_has.isOn = true;
		Get(C_Worker).CheckHasReward();
		this.ShowTab(EnumWorkerTab.eHas, true);
	}

	/**
	 * Updates the list when a worker's window begins to close, and again when it has closed. The player can still change
	 * the worker in between.
	 */
	override OnRegisterEvent(): void {
		const { UIMgr } = BFW;
		UIMgr.RegisterBeforeCloseWindowEvent(this.OnWindowClose, this);
		UIMgr.RegisterAfterCloseWindowEvent(this.OnWindowClose, this);
		this.runOnClose(() => UIMgr.UnregisterBeforeCloseWindowEvent(this.OnWindowClose, this));
		this.runOnClose(() => UIMgr.UnregisterAfterCloseWindowEvent(this.OnWindowClose, this));
	}

	/** Shows a tab. With `force`, also updates the current tab and keeps the scroll position. */
	private ShowTab(tab: EnumWorkerTab, force = false): void {
		if (tab === this.state && !force) return;

		this.state = tab;
		const control = Get(C_Worker);
		this.workerList = tab === EnumWorkerTab.eHas ? control.GetHasWorker() : control.GetNotWorker();
		const { ScrollViewLayout_list } = this.Behavior;
		ScrollViewLayout_list.ResetData(this.workerList.length);
		if (!force) ScrollViewLayout_list.ScrollToIndex(0);
	}

	/** Updates the list when the window of a single worker closes. */
	private OnWindowClose(key: string): void {
		if (key !== EnumWindowType.eWorkerInfo) return;

		Get(C_Worker).CheckHasReward();
		this.ShowTab(this.state, true);
	}
}
