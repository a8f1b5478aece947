import { C } from "@/Core/MVVM/MVCS/MVCS";

/** The sponsor who visits the town now and then. He doesn't come yet. */
export class C_Sponsor extends C {
	IsComeIn(): boolean {
		return false;
	}
}
