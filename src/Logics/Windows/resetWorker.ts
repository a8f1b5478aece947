import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { WinTipParams } from "./UI/WinTip";

/** Returns whether the worker is hired and has gained experience or a higher level. */
export function canResetWorker({ isLock, lv }: WorkerInfo): boolean {
	return isLock && lv !== null && (lv.lv > 1 || lv.exp > 0);
}

/** Resets the worker's level and skills if the player confirms. Then calls `onReset`. */
export function askToResetWorker(worker: WorkerInfo, question: string, onReset: () => void): void {
	if (!canResetWorker(worker)) return;

	const reset = async () => {
		const { id, storeId } = worker;
		const { IsSuccess, RewardList } = await Get(M_Worker).WorkerReset(id);
		if (!IsSuccess) return;

		// The reset ends the worker's employment, but not the work on the staff seat. Without a new employment, the
		// worker's skills would have no effect.
		if (storeId) await Get(M_Worker).WorkerWork(storeId, id);
		onReset();
		Get(C_Global).UpdateMoney();
		if (RewardList) Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
	};
	BFW.UIMgr.Open(EnumWindowType.eTip, new WinTipParams(question, reset, "重置", "重置技能点"));
}
