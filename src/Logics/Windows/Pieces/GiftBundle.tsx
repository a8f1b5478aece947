import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { GiftItems } from "../Item/Activity/GiftItems";
import { SmallReward } from "./SmallReward";

/** Row of cells with the contents of a gift. Call `Show` of the `GiftItems` to fill the cells. */
export function GiftBundle({ items, children, ...node }: NodeAttributes & { items: GiftItems }) {
	const parts = partsOf(GiftItems);
	return (
		<node name="nd_ly_props" {...node}>
			<GiftItems ref={items} parts={parts} />
			<SmallReward item={parts.cell} size={110} active={false} />
			<node name="ly_props" ref={parts.ly_props}>
				<Layout resizes spacingX={12} />
			</node>
			{children}
		</node>
	);
}
