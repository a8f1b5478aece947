import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import type { NodeAttributes } from "./NodeAttributes";

interface ScrollListAttributes extends NodeAttributes {
	/**
	 * Node from which all rows are copied. Must be inside `template`. Example:
	 * `row={row} template={<Image ref={row} name="HeroListItem" … />}`.
	 */
	row: Node;
	template: NodeAttributes["children"];
	/** Space between two rows, or between two items of a horizontal list. */
	spacing?: number;
	/** Space between two columns. If given, the list is a grid with as many columns as fit. */
	columnSpacing?: number;
	/** True if the list scrolls horizontally. */
	isAcross?: boolean;
	/** Space at both ends of the list. */
	padding?: number;
	list?: ScrollViewLayout;
}

/**
 * Scrollable list of any length. `ResetData` of its `ScrollViewLayout` sets the entries.
 * Do not rename the nodes "view" and "content", because the guide finds the rows by their path.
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
