import { clone } from "@/Engine/Prefab/clone";
import type { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";

interface RowPlace<Row extends Component> {
	/** A component of the node that each row is a copy of. That node may be hidden, or be the first row itself. */
	template: Row;
	/** Holds nothing but the rows. */
	parent: Node;
	/** "staff" for "staff_0", "staff_1" and so on. */
	name: string;
}

/** One row for each item. Rows are made when they are first needed and stay: those that are over are hidden. */
export function showRows<Row extends Component, Item>(
	{ template, parent, name }: RowPlace<Row>,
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
