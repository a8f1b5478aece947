import { showRows } from "@/Components/Other/showRows";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Item } from "@/Logics/Commons/Item";
import type { ItemComponent } from "../ItemComponent";

/** All that a gift holds, side by side. */
export class GiftItems extends Component {
	@stored cell!: ItemComponent;
	@stored row!: Node;

	Show(items: readonly Item[]): void {
		showRows({ template: this.cell, parent: this.row, name: "item" }, items, (cell, item) => cell.Show(item, false));
		this.row.setScale(items.length > 4 ? 0.82 : 1);
	}
}
