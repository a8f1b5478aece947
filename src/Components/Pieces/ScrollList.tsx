import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import type { NodeAttributes } from "./NodeAttributes";

interface ScrollListAttributes extends NodeAttributes {
	/** What every row is a copy of, under its name: `row={row} template={<Image ref={row} name="HeroListItem" … />}`. */
	row: Node;
	template: NodeAttributes["children"];
	/** From row to row. */
	spacing?: number;
	/** A grid with as many columns as there is room for, so far apart. */
	columnSpacing?: number;
	/** One row to the right of the other. */
	isAcross?: boolean;
	/** Before the first row and behind the last. */
	padding?: number;
	list?: ScrollViewLayout;
}

/**
 * A list of any length, of which only the rows in view exist: `ResetData` of its `ScrollViewLayout` fills it.
 * The guide finds them at "view/content/" and their name with its number.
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
