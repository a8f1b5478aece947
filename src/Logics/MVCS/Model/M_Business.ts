import { C } from "@/Core/MVVM/MVCS/MVCS";

/** The travelling trader. He doesn't come to town yet. */
export class M_Business extends C {
	/** Despite its name true when his place is open. */
	readonly isLock: boolean = false;
	readonly IsComeIn: boolean = false;
}
