/*
 * Writes the id to a label as text and keeps no state, so each call fully replaces the last one.
 */
import { stored } from "@/Engine/Prefab/stored";
import type { Label } from "@/Engine/Text/Label";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

/** Sample panel that only shows an id. */
export class Floating_Test2 extends ABS_Floating<{ id: number }> {
	@stored Label!: Label;

	override OnShowBeforeAction({ id }: { id: number }): void {
		this.Label.text = String(id);
	}
}
