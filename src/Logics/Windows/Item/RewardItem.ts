/*
 * Copies the name, count, icon and quality picture of one item into a cell that keeps no data of
 * its own.
 */
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";

/** Cell for one item in the window that previews rewards. */
export class RewardItem extends Component {
	@stored labelName!: Label;
	@stored labelNum!: Label;
	@stored spIcon!: Sprite;
	@stored sp_quality!: Sprite;

	UpdateItem(item: Item): void {
		// An item without table data gets an empty name, and below an empty icon path, while its
		// count is still shown.
		this.labelName.text = item.tableInfo?.name ?? "";
		this.labelNum.text = `x${item.count}`;
		CommonHelper.SetSpriteFrame(this.spIcon, item.tableInfo?.icon ?? "");
		CommonHelper.SetSpriteFrame(this.sp_quality, item.QualityIcon);
	}
}
