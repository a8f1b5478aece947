/*
 * Draws one entry of a carriage's `spoils`, either as goods to load or as a reward, and loads the
 * goods on a tap. `Show` stores the carriage, the mode and the index, and `UpdateUI` reads the
 * entry through them each time, so a stock event can redraw the cell without new arguments. After
 * a successful load, `fill` sends the same event so that other cells show the reduced stock.
 */
import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, TItem, TQuality } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { RichText } from "@/Engine/Text/RichText";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Post } from "@/Logics/MVCS/Model/M_Post";
import type { PostCarriageInfo } from "@/Logics/MVCS/Model/PostCarriageInfo";
import { Util_String } from "@/Utils/Util_String";

/** Vertical position of the count in design units: for spoils to load, and for rewards. */
const COUNT_Y = { load: -1, reward: -25 };

/** Cell for spoils that the carriage needs, or for a reward that the carriage has brought. */
export class PostGoodsItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored lb_count!: RichText;
	@stored btn_add!: Button;
	@stored btn_info!: Button;
	@stored nd_loaded!: Node;

	private data: PostCarriageInfo | null = null;
	private index = 0;
	private isReward = false;
	private itemId = 0;

	override onLoad(): void {
		this.btn_add.on("click", this.fill, this);
		this.btn_info.on("click", () => CommonHelper.ShowFloating_ItemInfo(this.itemId, false), this);
	}

	/** Listens for changes of the market's stock, for example because another carriage is loaded. */
	override onEnable(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eRefreshMarketSpoilsGrid, this.UpdateUI, this);
		BFW.EventMgr.On(EnumBroadcastUrl.eRefreshMarketSpoilsGrid, this.UpdateUI, this);
	}

	/**
	 * A disabled cell misses stock events. `Show` draws from current data, so it brings the cell
	 * up to date.
	 */
	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
	}

	Show(carriage: PostCarriageInfo, isReward: boolean, index: number): void {
		this.data = carriage;
		this.isReward = isReward;
		this.index = index;
		this.UpdateUI();
	}

	private UpdateUI(): void {
		// The carriage may be unset or have fewer entries than there are cells. The cell then
		// keeps its last look.
		const entry = this.data?.spoils[this.index];
		if (!entry) return;

		const { itemId, needCount, hasCount } = entry;
		// For a need of 5 with 0 loaded and a stock of 3, the cell shows a red 3/5 and the add
		// button. Once 5 are loaded, the count and the button give way to the loaded mark. A
		// reward never counts as loaded and shows `needCount` as its amount.
		const isLoaded = !this.isReward && hasCount >= needCount;
		const stock = CommonHelper.GetSpoilsCount(itemId);
		const colour = stock < needCount ? "#ff3f68" : "#00F919";
		this.lb_count.text = this.isReward
			? Util_String.TransformNumber(needCount)
			: `<color=${colour}>${stock}</color>/${needCount}`;
		this.lb_count.node.active = !isLoaded;
		this.lb_count.node.y = this.isReward ? COUNT_Y.reward : COUNT_Y.load;
		this.btn_add.node.active = !this.isReward && !isLoaded;
		this.nd_loaded.active = isLoaded;
		// The pictures depend on the item alone, so a mere change of stock stops here.
		if (itemId === this.itemId) return;

		this.itemId = itemId;
		const { icon, quality } = TItem.row(itemId);
		CommonHelper.SetSpriteFrame(this.sp_icon, icon);
		CommonHelper.SetSpriteFrame(this.sp_quality, TQuality.row(quality).icon);
	}

	private async fill(): Promise<void> {
		const entry = this.data?.spoils[this.index];
		if (!this.data || !entry || entry.hasCount >= entry.needCount) return;
		// The stock must cover the whole need, since there is no partial load: 3 of 5 gives only
		// the message.
		if (!CommonHelper.IsEnoughSpoils(entry.itemId, entry.needCount)) {
			Managers.FlutterMsgMgr.ShowOneInCenter("道具不足填充啦~");
			return;
		}
		await Get(M_Post).AddSpoils(this.data.carriageId, this.index);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshMarketSpoilsGrid);
		// The event reaches this cell only while it is enabled. The direct call redraws it even if
		// it was disabled during the wait.
		this.UpdateUI();
	}
}
