import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { BatchSlot } from "./BatchSlot";

/** Cage for one batch of monsters. */
export class CaveMonsterSlot extends BatchSlot {
	/** Id of the monsters' `TMonster` row. */
	monsterId = 0;

	get caveId(): number {
		return this.buildId;
	}

	/** Prepares the cage for a batch. Call `InitNew` or `InitOld` next, to add the monsters. */
	CreateMonster(staff: WorkerInfo, caveId: number, staffIndex: number, index: number, isAuto: boolean): this {
		this.CreateEmpty(staff, caveId, staffIndex, index, isAuto);
		const product = staff.Product as BaseWorkerItem;
		this.monsterId = product.id;
		this.productTime = Math.trunc(product.Cd);
		return this;
	}

	protected override CalcStart(): number {
		return Get(M_BuildCave).CalcMonsterTimeStampStart(this.caveId, this.staffIndex, this.index);
	}

	protected override SaveReady(): void {
		Get(M_BuildCave).ProductMonsterEnd(this.caveId, this.staffIndex, this.index);
	}
}
