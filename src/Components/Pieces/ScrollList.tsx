import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import type { NodeAttributes } from "./NodeAttributes";

interface ScrollListAttributes extends NodeAttributes {
	/**
	 * Node of which every row is a copy. Must be inside `template`. Example:
	 * `row={row} template={<Image ref={row} name="HeroListItem" … />}`.
	 */
	row: Node;
	template: NodeAttributes["children"];
	/** Space between two rows. */
	spacing?: number;
	/** Space between two columns. If given, the list is a grid with as many columns as fit. */
	columnSpacing?: number;
	/** True if the list scrolls horizontally. */
	isAcross?: boolean;
	/** Space before the first row and after the last row. */
	padding?: number;
	list?: ScrollViewLayout;
}

/**
 * List of any length. Only the visible rows exist as nodes. `ResetData` of the list's `ScrollViewLayout` fills the
 * rows. The guide finds the rows by path, such as "view/content/HeroListItem_0".
 */
export function ScrollList({
	row,
	template,
	spacing = 0,
	columnSpacing,
	isAcross = false,
	padding = 0,
	list,
	children,
	...node
}: ScrollListAttributes) {
	const content = ref(Node);
	const { width, height, anchorX, anchorY } = node;
	const isGrid = columnSpacing !== undefined;
	const ends = isAcross
		? { PaddingLeft: padding, PaddingRight: padding }
		: { PaddingTop: padding, PaddingBottom: padding };
	return (
		<node {...node}>
			{children}
			<ScrollView content={content} horizontal={isAcross} vertical={!isAcross} />
			<ScrollViewLayout
				ref={list}
				isPrefabItem={false}
				nodeItem={row}
				LayoutType={isGrid ? "grid" : isAcross ? "horizontal" : "vertical"}
				SpacingX={isGrid ? columnSpacing : spacing}
				SpacingY={spacing}
				{...ends}
			/>
			<node name="view" width={width} height={height} anchorX={anchorX} anchorY={anchorY}>
				<Widget top={0} bottom={0} left={0} right={0} />
				<Mask />
				<node
					name="content"
					ref={content}
					width={width}
					height={height}
					anchorX={isAcross ? 0 : 0.5}
					anchorY={isAcross ? 0.5 : 1}
				>
					{template}
				</node>
			</node>
		</node>
	);
}
