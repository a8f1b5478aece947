/*
 * Writes the given id to a label and keeps it for the button, whose click passes it on to an item
 * panel.
 */
import type { Button } from "@/Components/Button/Button";
import { stored } from "@/Engine/Prefab/stored";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

/** Sample panel that shows an id. Its button describes the item with this id. */
export class Floating_Test extends ABS_Floating<number> {
	@stored Label!: Label;
	@stored Button!: Button;
	private mId = 0;

	override onEnable(): void {
		// Reads `mId` at the moment of the click, so one listener serves each id shown later.
		this.Button.on("click", () => CommonHelper.ShowFloating_ItemInfo(this.mId, false), this);
	}

	override onDisable(): void {
		super.onDisable();
		this.Button.targetOff(this);
	}

	override OnShowBeforeAction(id: number): void {
		this.mId = id;
		this.Label.text = String(id);
	}
}
