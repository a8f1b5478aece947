import type { Button } from "@/Components/Button/Button";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";

/** Cell for one item, for example in a list of rewards. A tap opens the item's description. */
export class ItemComponent extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored lb_name!: Label;
	@stored lb_count!: Label;
	@stored btn_click!: Button;
	private itemId = 0;

	override onEnable(): void {
		this.btn_click.on("click", this.onClick, this);
	}

	override onDisable(): void {
		this.btn_click.targetOff(this);
	}

	Show(item: Item, showName = true, countPrefix = ""): void {
		this.itemId = item.id;
		this.lb_name.text = showName ? (item.tableInfo?.name ?? "") : "";
		this.lb_count.text = `${countPrefix}${item.count}`;
		CommonHelper.SetSpriteFrame(this.sp_icon, item.tableInfo?.icon ?? "");
		CommonHelper.SetSpriteFrame(this.sp_quality, item.QualityIcon);
	}

	/** Opens the item's description. Does nothing while the cell is still empty. */
	private onClick(): void {
		if (this.itemId) CommonHelper.ShowFloating_ItemInfo(this.itemId, false);
	}
}
