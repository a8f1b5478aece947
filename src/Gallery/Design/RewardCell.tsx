/*
 * Draws one reward as an item cell with its count inside and its name underneath. The measures
 * inside the cell follow from `size`, so callers scale it with that one number.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";

export interface Reward {
	item: number;
	quality: number;
	name: string;
	count: string;
}

interface RewardCellAttributes extends NodeAttributes {
	reward: Reward;
	/**
	 * At 112 the count gets text size 24 (23.52 rounded) and 98 of width, and the whole node is
	 * 120 by 148.
	 */
	size?: number;
	/** Its name lies on the dark town, not on paper. */
	onDark?: boolean;
}

/** An item with its name below; a tap tells more of it. */
export function RewardCell({ reward, size = 112, onDark = false, ...node }: RewardCellAttributes) {
	const { item, quality, name, count } = reward;
	// Picks the label component itself, so both grounds share the same markup below.
	const Words = onDark ? TitleLabel : BodyLabel;
	return (
		<node name="itemprefab" width={size + 8} height={size + 36} {...node}>
			<ItemCell
				name="quality"
				quality={quality}
				size={size}
				icon={`Images/CommonIcon/Item/item_icon_${item}`}
				count={{
					text: count,
					size: Math.round(size * 0.21),
					y: size * -0.31,
					width: size - 14,
					fit: "shrink",
					align: "right",
				}}
				y={18}
			>
				<Button scale={PRESS} />
			</ItemCell>
			<Words name="name" text={name} size={23} y={-size / 2 - 2} />
		</node>
	);
}
