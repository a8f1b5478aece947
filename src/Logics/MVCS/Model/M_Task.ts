import { M } from "@/Core/MVVM/MVCS/MVCS";
import type { EnumTaskType } from "@/Datas/TableConfig";

/** Every task that the player has. There are none yet. */
export class M_Task extends M {
	/** Something has happened that tasks may count; what exactly depends on the type. */
	UpdateTaskValue(_value: number, _type: EnumTaskType, _arg1?: number | null, _arg2?: number | null): void {}
}
