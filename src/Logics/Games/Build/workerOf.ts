import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";

/** Who sits on a seat, as the save data has it. */
export function workerOf(id: number | null | undefined): WorkerInfo | null {
	return Get(M_Worker).ownWorkers[id ?? 0] ?? null;
}
