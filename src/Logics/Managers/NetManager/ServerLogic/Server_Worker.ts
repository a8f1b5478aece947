import type { TWorkerRow } from "@/Datas/TableConfig";
import { StorageData_Worker } from "../NetDataStructure";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** The workers whom the player has hired. */
export class Server_Worker extends ABS_ServerLogic {
	/** Makes the record of a new worker; the caller stores it. */
	static AddWorker({ worker_skill_id }: TWorkerRow): StorageData_Worker {
		const worker = new StorageData_Worker();
		worker.lv = 1;
		worker.skillLvs = worker_skill_id.map(() => [1, 0]);
		return worker;
	}
}
