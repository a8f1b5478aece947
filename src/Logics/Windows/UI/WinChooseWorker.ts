/*
 * Lists the workers for one staff seat, shows the details of the selected one and puts that worker
 * on the seat. The caller's parameters say which seat it is and who has it. `OnOpen` loads the
 * list and selects its first worker, and `ChooseWorker` then refreshes both the list and the
 * details. Item changes update just the experience, the level and the buttons. Confirming saves
 * the worker through `C_Worker`, closes the window and reports the id to the caller.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumWindowType, TWorkerLevel } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { C_Worker } from "@/Logics/MVCS/Control/C_Worker";
import type { WinChooseWorkerBehavior } from "../Behavior/WinChooseWorkerBehavior";
import { type WorkerChoice, WorkerListItem } from "../Item/worker/WorkerListItem";
import { askToResetWorker, canResetWorker } from "../resetWorker";

export interface ChooseWorkerParams {
	/** Id of the store or cave that has the staff seat. */
	buildId: EnumBuild;
	/** Index of the staff seat in the building, from 0. */
	buildIndex: number;
	/** Id of the worker who has the seat now. Undefined or 0 if the seat is free. */
	chooseId?: number;
	/** Called with the id of the chosen worker. The function must put the worker on the seat. */
	callBack: (workerId: number) => void;
}

const RESET_QUESTION = "技能点错了？没事儿我能免费帮你重置，所有消耗返还,谁叫你是我的上帝呢~";

/** Window for choosing the worker of a staff seat. The player can also hire new workers here. */
@BFW.Decorator.RegisterWindow
export class WinChooseWorker extends BFW_Window<WinChooseWorkerBehavior> implements WorkerChoice {
	protected override mKey: string = EnumWindowType.eChooseWorker;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	/**
	 * This is the caller's own object, not a copy. `OnComeInClick` writes the new `chooseId` into
	 * it.
	 */
	private mParms!: ChooseWorkerParams;
	private workerList: WorkerInfo[] = [];
	choosWorker: WorkerInfo | null = null;

	/**
	 * Id 0 stands for a free seat. The value is read from the parameters at each access, so it
	 * changes as soon as `chooseId` does.
	 */
	get currentId(): number {
		return this.mParms.chooseId ?? 0;
	}

	override OnLoad(): void {
		const { ScrollViewLayout_list, ProgressAnim_progress } = this.Behavior;
		const { Button_close, Button_reset, Button_comein } = this.Behavior;
		// The callback reads `workerList` when a row is drawn, so it sees the newest array after
		// `UpdateList` replaces it. Each row also gets this window as its `WorkerChoice`.
		ScrollViewLayout_list.RegisterUpdateItemCb(WorkerListItem, (row, index) => row.Show(this.workerList[index], this));
		ProgressAnim_progress.AnimCallBack = () => this.showLevelText();
		this.onTap(Button_close, this.close);
		this.onTap(Button_reset, this.OnResetClick);
		this.onTap(Button_comein, this.OnComeInClick);
	}

	override OnOpen(params: ChooseWorkerParams): void {
		this.mParms = params;
		this.UpdateList();
		this.Behavior.ScrollViewLayout_list.ScrollToIndex(0);
		const [first] = this.workerList;
		// With an empty list nobody is selected here, and the details are not refreshed.
		if (first) this.ChooseWorker(first);
		this.onEvent(EnumItemEvent.eItemChange, this.OnItemChange);
	}

	ChooseWorker(worker: WorkerInfo): void {
		this.choosWorker = worker;
		const { isLock, buildType, buildName, config } = worker;
		const isReached = CommonHelper.IsBuildingReachLevel(buildType, config.unlock_building_level);
		const { Label_lock_tip, WorkerBuyButton_BuyBtn } = this.Behavior;
		// `isLock` is true for a worker who can take the seat, whatever the name suggests:
		// `UpdateInfo` shows the button for that only if it is true. The tip is therefore for a
		// worker with `isLock` false whose building is still below the required level.
		Label_lock_tip.node.active = !isLock && !isReached;
		Label_lock_tip.text = `*${buildName} ${config.unlock_building_level} 级解锁该职员`;
		WorkerBuyButton_BuyBtn.UpdateUI(worker, () => {
			this.UpdateList();
			this.UpdateInfo();
		});
		this.UpdateList();
		this.UpdateInfo();
	}

	private UpdateList(): void {
		const { buildId, buildIndex } = this.mParms;
		// The new array must be stored before `ResetData`, because the row callback takes its
		// workers from the field.
		this.workerList = Get(C_Worker).GetAllWorkerByBuildId(buildId, this.currentId, buildIndex);
		this.Behavior.ScrollViewLayout_list.ResetData(this.workerList.length);
	}

	private UpdateInfo(): void {
		const worker = this.choosWorker;
		if (!worker) return;

		const { WinSkillLayout_skillList, Button_comein, Button_now, Button_reset, ProgressAnim_progress } = this.Behavior;
		const isCurrent = worker.id === this.currentId;
		WinSkillLayout_skillList.Update(worker);
		Button_comein.node.active = worker.isLock && !isCurrent;
		Button_now.node.active = worker.isLock && isCurrent;
		Button_reset.Interactable = canResetWorker(worker);
		const [exp, need] = expOf(worker);
		ProgressAnim_progress.UpdateUI(exp, need);
		this.showLevelText();
	}

	/**
	 * Refreshes what depends on the player's items, without rebuilding the list or the skills.
	 * Does nothing while no worker is selected.
	 */
	private OnItemChange(): void {
		const worker = this.choosWorker;
		if (!worker) return;

		this.Behavior.ProgressAnim_progress.SetVal(...expOf(worker));
		this.Behavior.Button_reset.Interactable = canResetWorker(worker);
		this.showLevelText();
		if (this.Behavior.Node_BuyBtn.active) this.Behavior.WorkerBuyButton_BuyBtn.UpdateBtn();
	}

	private showLevelText(): void {
		this.Behavior.Label_Lv.text = this.choosWorker?.LvStr || "Lv.1";
	}

	private async OnComeInClick(): Promise<void> {
		// `currentId` must be read before `chooseId` changes below, because its getter returns
		// that field. If worker 3 has the seat and the player picks 7, `SetBuildWorker` gets 7 as
		// the new id and 3 as the old one. A later read would give 7 for both.
		const { choosWorker, mParms, currentId } = this;
		if (!choosWorker || choosWorker.id === currentId) return;

		const { id } = choosWorker;
		mParms.chooseId = id; // Otherwise a second tap would choose the worker again.
		await Get(C_Worker).SetBuildWorker(mParms.buildId, id, currentId);
		this.close();
		// The local `mParms` still belongs to the opening in which the player tapped, even if the
		// field was replaced during the wait.
		mParms.callBack(id);
		BFW.AudioMgr.PlayEffect(EnumAudioUrl.echangeworker);
	}

	private OnResetClick(): void {
		if (this.choosWorker) askToResetWorker(this.choosWorker, RESET_QUESTION, () => this.UpdateInfo());
	}
}

/** Returns the worker's experience, and the experience that the next level needs. */
function expOf({ lv, quality }: WorkerInfo): [exp: number, need: number] {
	// A worker without `lv` has no experience yet and needs the amount for level 1. Qualities
	// count from 1 and the array from 0, so quality 3 reads index 2.
	return lv ? [lv.exp, lv.needUpgradeExp] : [0, TWorkerLevel.row(1).need_exp_arr[quality - 1]];
}
