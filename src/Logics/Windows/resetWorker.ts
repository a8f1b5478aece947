import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { WinTipParams } from "./UI/WinTip";

/** He has learned something that can be taken back. */
export function canResetWorker({ isLock, lv }: WorkerInfo): boolean {
	return isLock && lv !== null && (lv.lv > 1 || lv.exp > 0);
}

/** Takes all skills back if the player says so; what they have cost is his again. */
export function askToResetWorker(worker: WorkerInfo, words: string, done: () => void): void {
	if (!canResetWorker(worker)) return;

	const reset = async () => {
		const { IsSuccess, RewardList } = await Get(M_Worker).WorkerReset(worker.id);
		if (!IsSuccess) return;

		done();
		Get(C_Global).UpdateMoney();
		if (RewardList) Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
	};
	BFW.UIMgr.Open(EnumWindowType.eTip, { Data: new WinTipParams(words, reset, "重置", "重置技能点") });
}
