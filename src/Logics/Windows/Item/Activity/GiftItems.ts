/*
 * Draws one cell for each item and shrinks the row when there are many.
 */
import { showRows } from "@/Components/Other/showRows";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Item } from "@/Logics/Commons/Item";
import type { ItemComponent } from "../ItemComponent";

/** Row of cells that shows all items of a gift. */
export class GiftItems extends Component {
	@stored cell!: ItemComponent;
	@stored ly_props!: Node;

	Show(items: readonly Item[]): void {
		const list = { template: this.cell, parent: this.ly_props, name: "item" };
		showRows(list, items, (cell, item) => cell.Show(item, false));
		// Set at each call, so a short gift after a long one returns to full size. Four items keep
		// 1, five get 0.82.
		this.ly_props.setScale(items.length > 4 ? 0.82 : 1);
	}
}
