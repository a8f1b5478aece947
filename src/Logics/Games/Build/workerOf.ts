import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";

/** Returns the worker for an id from the saved staff seats. Returns null if the seat is free. */
export function workerOf(id: number | null | undefined): WorkerInfo | null {
	return Get(M_Worker).ownWorkers[id ?? 0] ?? null;
}
