/*
 * Fills one cell with the player's stock of an item against the number asked for, and opens the
 * item's info on a tap. `Show` runs for each update and keeps the item id, which the tap handler
 * reads at the moment of the tap.
 */
import type { Button } from "@/Components/Button/Button";
import { TItem, TQuality } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { RichText } from "@/Engine/Text/RichText";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { StorageDate_BusinessSpoils } from "@/Logics/Managers/NetManager/NetDataStructure";

/** Cell for spoils that the trader asks for, with the number that the player has in the market. */
export class WinBusinessItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored rich_num!: RichText;
	@stored btn_info!: Button;
	private itemId = 0;

	override onLoad(): void {
		this.btn_info.on("click", () => CommonHelper.ShowFloating_ItemInfo(this.itemId, false), this);
	}

	Show({ itemId, needCount }: StorageDate_BusinessSpoils): void {
		const stock = CommonHelper.GetSpoilsCount(itemId);
		this.rich_num.text = `<color=${stock >= needCount ? "#3fff83" : "#ff3f68"}>${stock}</color>/${needCount}`;
		// The count is already written at this point, so a changed stock shows even for the same
		// item. Only a different item loads the two pictures again.
		if (itemId === this.itemId) return;

		this.itemId = itemId;
		const { icon, quality } = TItem.row(itemId);
		CommonHelper.SetSpriteFrame(this.sp_icon, icon);
		CommonHelper.SetSpriteFrame(this.sp_quality, TQuality.row(quality).icon);
	}
}
