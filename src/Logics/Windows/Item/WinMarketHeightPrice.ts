/*
 * Shows the icon, quality frame and price factor of one kind of spoils and reports a tap with its
 * id. `Refresh` remembers the id, which serves both the tap and the check for unchanged data.
 */
import type { Button } from "@/Components/Button/Button";
import { EnumConfig, TItem, TQuality } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** Cell for spoils that sell for a higher price at the moment. */
export class WinMarketHeightPrice extends Component {
	@stored Sprite_QuireFrame!: Sprite;
	@stored Sprite_Spoils!: Sprite;
	@stored Button_Spoils!: Button;
	@stored Label_HightPriceMulti!: Label;

	private mSpoilsCb: ((spoilsTid: number) => void) | null = null;
	/**
	 * -1 is no id that can be shown, so even a first `Refresh(0)` counts as a change and fills the
	 * cell.
	 */
	private mSpoilsTid = -1;

	override onLoad(): void {
		this.Button_Spoils.on("click", () => this.mSpoilsCb?.(this.mSpoilsTid), this);
	}

	/** Shows the spoils with this id. Hides the cell if the id is below 0. */
	Refresh(spoilsTid: number): void {
		this.node.active = spoilsTid >= 0;
		// Hiding keeps the old id and pictures. After `Refresh(7)`, `Refresh(-1)` and
		// `Refresh(7)`, the last call only makes the cell visible again.
		if (spoilsTid < 0 || spoilsTid === this.mSpoilsTid) return;

		this.mSpoilsTid = spoilsTid;
		const { icon, quality } = TItem.row(spoilsTid);
		CommonHelper.SetSpriteFrame(this.Sprite_Spoils, icon);
		CommonHelper.SetSpriteFrame(this.Sprite_QuireFrame, TQuality.row(quality).icon);
		this.Label_HightPriceMulti.text = `${CommonHelper.GetTableConfig(EnumConfig.market_sale_coe)}倍!`;
	}

	RegisterSpoilsEvent(open: (spoilsTid: number) => void): void {
		this.mSpoilsCb = open;
	}
}
