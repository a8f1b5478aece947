import { TItem, type TItemRow, TQuality } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";

/** An item and how much of it. */
export class Item {
	/** The item's row, shared with the table. */
	readonly tableInfo: TItemRow | undefined;

	constructor(
		public id: number,
		public count = 0,
	) {
		this.tableInfo = TItem.getConfig(id);
		if (!this.tableInfo) engine.platform.console.warn("道具表找不到id:", id);
	}

	/** The frame of its grade. */
	get QualityIcon(): string {
		return TQuality.getConfig(this.tableInfo?.quality ?? 0)?.icon ?? "";
	}

	/** Rich text of its picture and count. */
	get RewardInfo(): string {
		return `<img src="${this.tableInfo?.icon.split("/").pop()}"/> X ${this.count}`;
	}
}
