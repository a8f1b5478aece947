import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { partsOf } from "@/Engine/Prefab/references";
import { ItemComponent } from "../Item/ItemComponent";

interface RewardCellAttributes extends NodeAttributes {
	/** Width and height of the item's background, in design units. */
	size?: number;
	/** True if the cell is on a dark background. The name is then white. */
	onDark?: boolean;
}

/** Cell that shows an item and its name. `Show` of the `ItemComponent` sets the item. */
export function RewardCell({ size = 112, onDark = false, children, ...node }: RewardCellAttributes) {
	const parts = partsOf(ItemComponent);
	const Words = onDark ? TitleLabel : BodyLabel;
	return (
		<node name="itemprefab" width={size + 8} height={size + 36} {...node}>
			<ItemComponent parts={parts} />
			<Button ref={parts.btn_click} scale={PRESS} />
			<ItemCell
				name="quality"
				sprite={parts.sp_quality}
				size={size}
				icon={{ sprite: parts.sp_icon }}
				count={{
					label: parts.lb_count,
					text: "X99",
					size: Math.round(size * 0.21),
					y: size * -0.31,
					width: size - 14,
					fit: "shrink",
					align: "right",
				}}
				y={18}
			/>
			<Words name="name" label={parts.lb_name} text="道具名字" size={23} y={-size / 2 - 2} />
			{children}
		</node>
	);
}
