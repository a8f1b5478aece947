import { C } from "@/Core/MVVM/MVCS/MVCS";

/** The post station's carriages. They don't drive yet. */
export class M_Post extends C {
	CheckRed(): void {}
}
