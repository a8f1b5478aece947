import { M } from "@/Core/MVVM/MVCS/MVCS";

/** Achievements, with the hero statue as their home. There are none yet. */
export class M_Achievement extends M {
	UpdateRedPoint(): void {}
}
