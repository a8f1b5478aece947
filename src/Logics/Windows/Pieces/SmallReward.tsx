/*
 * Builds an `ItemCell` whose pictures and count label are the parts of an `ItemComponent`, which
 * sits inside the cell as a child.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, type LabelAttributes } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { partsOf } from "@/Engine/Prefab/references";
import { ItemComponent } from "../Item/ItemComponent";

interface SmallRewardAttributes extends NodeAttributes {
	/**
	 * Size of the `ItemCell`, 74 by default.
	 */
	size?: number;
	/**
	 * Spread after `parts.lb_count`, so a `label` in here would replace the component's own count
	 * label.
	 */
	count?: LabelAttributes;
	/**
	 * Reference that receives the cell's `ItemComponent`.
	 */
	item?: ItemComponent;
}

/** Cell that shows an item without its name. Call `Show` of its `ItemComponent` to fill the cell. */
export function SmallReward({ size = 74, count, item, children, ...node }: SmallRewardAttributes) {
	const parts = partsOf(ItemComponent);
	// The name label is inactive but still present, so that `parts.lb_name` refers to a label.
	return (
		<ItemCell
			name="reward"
			sprite={parts.sp_quality}
			size={size}
			icon={{ sprite: parts.sp_icon }}
			count={{ label: parts.lb_count, ...count }}
			{...node}
		>
			<ItemComponent ref={item} parts={parts} />
			<Button ref={parts.btn_click} scale={PRESS} />
			<BodyLabel name="name" label={parts.lb_name} active={false} />
			{children}
		</ItemCell>
	);
}
