import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { ActivityHub } from "./ActivityHub";

interface Gift {
	icon: number;
	name: string;
	scene: string;
	hasNews?: boolean;
	/** On the picture. */
	show: NodeAttributes["children"];
	/** Below it. */
	children: NodeAttributes["children"];
}

/** A page that offers a bundle: a large picture, what is in it, and one button. */
export function GiftPage({ icon, name, scene, hasNews, show, children }: Gift) {
	return (
		<node name="WinActivity">
			<ActivityHub chosen={4} more={[{ icon, name, hasNews }]}>
				<Image name="scene" path={`Images/Scene/${scene}`}>
					<Widget top={9} horizontalCenter={0} />
					{show}
				</Image>
				<node name="offer" width={506} height={424}>
					<Widget top={482} bottom={8} horizontalCenter={0} />
					{children}
				</node>
			</ActivityHub>
		</node>
	);
}

/** All that the bundle holds, side by side. */
export function Bundle({
	items,
	...node
}: NodeAttributes & { items: [item: number, quality: number, count: string][] }) {
	return (
		<node name="nd_ly_props" {...node}>
			<Layout resizes spacingX={12} />
			{items.map(([item, quality, count]) => (
				<ItemCell
					quality={quality}
					size={items.length > 4 ? 90 : 110}
					icon={`Images/CommonIcon/Item/item_icon_${item}`}
					count={count}
				/>
			))}
		</node>
	);
}
