import { TItem, type TItemRow, TQuality } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";

/** Item id with a count. */
export class Item {
	/** Table row of the item. Undefined if the table has no such item. */
	readonly tableInfo: TItemRow | undefined;

	constructor(
		public id: number,
		public count = 0,
	) {
		this.tableInfo = TItem.getConfig(id);
		if (!this.tableInfo) engine.platform.console.warn("道具表找不到id:", id);
	}

	/** Path of the frame picture for the item's quality. Empty if there is no such picture. */
	get QualityIcon(): string {
		return TQuality.getConfig(this.tableInfo?.quality ?? 0)?.icon ?? "";
	}

	/** Rich text with the item's picture and count. */
	get RewardInfo(): string {
		return `<img src="${this.tableInfo?.icon.split("/").pop()}"/> X ${this.count}`;
	}
}
