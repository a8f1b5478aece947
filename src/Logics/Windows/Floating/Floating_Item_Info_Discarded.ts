import type { Button } from "@/Components/Button/Button";
import { stored } from "@/Engine/Prefab/stored";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { ABS_Floating } from "@/Logics/Managers/FloatingManager/ABS_Floating";

export class Floating_Item_Info_Discarded_Param {
	constructor(
		readonly itemId = 0,
		readonly funDelete: (() => void) | null = null,
	) {}
}

/** Floating menu for spoils in the market. Shows details or deletes the spoils. */
export class Floating_Item_Info_Discarded extends ABS_Floating<Floating_Item_Info_Discarded_Param> {
	@stored Button_Detail!: Button;
	@stored Button_Delete!: Button;

	private mParam: Floating_Item_Info_Discarded_Param | null = null;

	override onEnable(): void {
		this.Button_Detail.on("click", this.OnDetailClick, this);
		this.Button_Delete.on("click", this.OnDeleteClick, this);
	}

	override onDisable(): void {
		super.onDisable();
		this.Button_Detail.targetOff(this);
		this.Button_Delete.targetOff(this);
	}

	override OnShowBeforeAction(param: Floating_Item_Info_Discarded_Param): void {
		this.mParam = param;
	}

	private OnDetailClick(): void {
		if (this.mParam) CommonHelper.ShowFloating_ItemInfo(this.mParam.itemId, false);
	}

	/** Deletes the spoils. Ignores a second tap, because it could delete other spoils. */
	private OnDeleteClick(): void {
		const param = this.mParam;
		this.mParam = null;
		param?.funDelete?.();
	}
}
