/*
 * Supplies `BatchQueue` with the cages of one staff seat in a cave. The base class asks for empty,
 * locked or filled cages, and each one is given the cave's id, the seat and its place in the row.
 */
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { BatchQueue } from "./BatchQueue";
import type { BuildCave } from "./BuildCave";
import { CaveMonsterSlot } from "./CaveMonsterSlot";

/** Cages of one staff seat. */
export class CaveMonsterQueue extends BatchQueue<CaveMonsterSlot> {
	constructor(
		private readonly cave: BuildCave,
		private readonly staffIndex: number,
	) {
		// `this.cave` is not set until `super` returns, so the base constructor must not create
		// cages.
		super(cave.buildConfig.item_post_unlock_cost[staffIndex]);
	}

	protected override newEmpty(index: number): CaveMonsterSlot {
		return new CaveMonsterSlot().CreateEmpty(this.staff, this.cave.id, this.staffIndex, index, false);
	}

	protected override newLock(index: number, price: number): CaveMonsterSlot {
		return new CaveMonsterSlot().CreateLock(this.staff, this.cave.id, this.staffIndex, index, price);
	}

	protected override newBatch(staff: WorkerInfo, index: number, isAuto: boolean): CaveMonsterSlot {
		// Fills the cage that is already at this place, so `slots[index]` must exist.
		return this.slots[index].CreateMonster(staff, this.cave.id, this.staffIndex, index, isAuto);
	}

	protected override orderAgain(): void {
		Get(M_BuildCave).AddMonster(this.cave.id, this.staffIndex, true);
	}
}
