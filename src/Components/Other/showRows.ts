import { clone } from "@/Engine/Prefab/clone";
import type { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";

interface RowList<Row extends Component> {
	/** Component of the template from which new rows are copied. The template can itself be the first row. */
	template: Row;
	/** Node that contains only the rows. */
	parent: Node;
	/** Beginning of the names of new rows. The row's index is added, as in "staff_1". */
	name: string;
}

/** Shows one row for each item, and returns the visible rows. Creates missing rows and hides surplus rows. */
export function showRows<Row extends Component, Item>(
	{ template, parent, name }: RowList<Row>,
	items: readonly Item[],
	show: (row: Row, item: Item, index: number) => void,
): Row[] {
	const type = template.constructor as new () => Row;
	while (parent.children.length < items.length) {
		const node = clone(template.node);
		node.name = `${name}_${parent.children.length}`;
		node.setParent(parent);
	}
	const rows = parent.children.map((node) => node.getComponent(type) as Row);
	rows.forEach((row, index) => {
		row.node.active = index < items.length;
		if (row.node.active) show(row, items[index], index);
	});
	return rows.slice(0, items.length);
}
