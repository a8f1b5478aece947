import { M } from "@/Core/MVVM/MVCS/MVCS";
import type { BuildBase } from "@/Logics/Games/Build/BuildBase";

/** The monster caves. Nothing lives in them yet. */
export class M_BuildCave extends M {
	GetCave(_caveId: number): BuildBase | undefined {
		return undefined;
	}

	/** Puts the first worker on an open seat. */
	async AddStaff(_caveId: number, _staffIndex: number, _workerId: number): Promise<void> {}

	UpdateRedPoint(_caveId: number): void {}
}
