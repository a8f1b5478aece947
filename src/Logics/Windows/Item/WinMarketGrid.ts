/*
 * Draws one market cell from a `MarketGrid` and reports taps together with the cell's index.
 * `Refresh` picks one of three looks: spoils with a quality frame, the empty default frame, or the
 * default frame with a price. The window registers its callbacks separately, and a tap without a
 * registered callback does nothing.
 */
import type { Button } from "@/Components/Button/Button";
import { TQuality } from "@/Datas/TableConfig";
import type { Picture } from "@/Engine/Pictures/Picture";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { NumberColor } from "@/Logics/Components/NumberColor";
import { EnumMarketGridState, type MarketGrid } from "@/Logics/MVCS/Model/MarketGrid";

type GridCallback = (gridIndex: number) => void;

/** Cell of the market: holds spoils, is empty, or is for sale. */
export class WinMarketGrid extends Component {
	@stored Sprite_QuireFrame!: Sprite;
	/** Button that also contains the picture and the count of the spoils. */
	@stored Button_Spoils!: Button;
	@stored Sprite_Spoils!: Sprite;
	@stored Label_Count!: Label;
	@stored Node_CanLockContainer!: Node;
	@stored ADStateComponent_Unlock!: ADStateComponent;
	@stored Sprite_UnlockItem!: Sprite;
	@stored Label_UnlockPrice!: Label;
	@stored NumberColor_UnlockPrice!: NumberColor;

	private mDefaultGridFrame: Picture | null = null;
	private mUnlockCb: GridCallback | null = null;
	private mSpoilsCb: GridCallback | null = null;
	private mGridIndex = 0;

	override onLoad(): void {
		// Remembers the frame from the prefab before `Refresh` can replace it. A cell that loses
		// its spoils needs it to look empty again.
		this.mDefaultGridFrame = this.Sprite_QuireFrame.picture;
		// The callback and the index are read when the event happens. The handler can therefore be
		// set once, although both may change later.
		this.ADStateComponent_Unlock.adEndCallback = () => this.mUnlockCb?.(this.mGridIndex);
		this.Button_Spoils.on("click", () => this.mSpoilsCb?.(this.mGridIndex), this);
	}

	Refresh({ index, state, item, unlockCondition }: MarketGrid): void {
		const isForSale = state === EnumMarketGridState.eCanLock;
		// Being for sale takes precedence over an item. An item without table data also counts as
		// no spoils, so the cell looks empty.
		const spoils = isForSale ? null : item?.tableInfo;
		this.mGridIndex = index;
		this.Button_Spoils.node.active = Boolean(spoils);
		// A count of 0 gives an empty text. For a cell that is for sale the text doesn't matter,
		// because the label lies inside the button that was hidden above.
		this.Label_Count.text = item?.count ? String(item.count) : "";
		if (spoils) CommonHelper.SetSpriteFrame(this.Sprite_Spoils, spoils.icon);
		// The frame is chosen anew on each refresh, so a cell doesn't keep the quality frame of
		// spoils that are gone.
		const frame = spoils ? TQuality.row(spoils.quality).icon : this.mDefaultGridFrame;
		if (frame) CommonHelper.SetSpriteFrame(this.Sprite_QuireFrame, frame);
		if (isForSale) this.showPrice(unlockCondition);
		this.Node_CanLockContainer.active = isForSale;
	}

	/**
	 * Shows the price of the cell. Call this before the button appears. Otherwise the analytics would count the button as
	 * an ad button.
	 */
	private showPrice({ id, count, tableInfo }: Item): void {
		this.NumberColor_UnlockPrice.itemId = id;
		this.Label_UnlockPrice.text = String(count);
		CommonHelper.SetSpriteFrame(this.Sprite_UnlockItem, tableInfo?.icon ?? "");
		// The same id and count that are drawn above are passed on as the cost, so the label and
		// the button's cost agree.
		this.ADStateComponent_Unlock.SetCost([id, count]);
	}

	RegisterUnlockEvent(unlock: GridCallback): void {
		this.mUnlockCb = unlock;
	}

	RegisterSpoilsEvent(open: GridCallback): void {
		this.mSpoilsCb = open;
	}
}
