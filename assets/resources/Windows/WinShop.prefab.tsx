/*
 * Lays out the shop as a scrolling column of sections, each with a heading and a grid for cards.
 * Section works out its height from the number of card rows, and the vertical Layout stacks the
 * results. The scroll view and the stacked node are joined by one shared reference.
 */
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";

/** Space between the cards, in design units. */
const GAP = { spacingX: 12, spacingY: 8 };
/**
 * Enters only the height sum in Section, so it has to agree with the cards that are put into the
 * grids.
 */
const CARD_HEIGHT = 252;

interface SectionAttributes extends NodeAttributes {
	/**
	 * Heading above the cards.
	 */
	text: string;
	/** Name of the node that holds the cards. */
	list: string;
	/**
	 * Rows to reserve, at least 1, as 0 would give a height of -8. The grid's Layout is not told
	 * to resize, so extra cards run past the section.
	 */
	lines: number;
}

/** Heading with cards below, three in a row. */
function Section({ text, list, lines, children, ...node }: SectionAttributes) {
	// Gaps lie only between rows: two lines give 2 * 252 + 8 = 512.
	const height = lines * CARD_HEIGHT + (lines - 1) * GAP.spacingY;
	// Upper edge of the section, with 54 added for the heading: (512 + 54) / 2 = 283.
	const top = (height + 54) / 2;
	// The grid is moved down by 27, half of the heading's 54, so its lower edge meets that of the
	// section.
	return (
		<node bind width={660} height={height + 54} {...node}>
			<Heading text={text} size={32} y={top - 22} width={480} />
			{children}
			<node name={list} bind width={648} height={height} y={-27}>
				<Layout kind={LayoutKind.grid} columns={3} {...GAP} />
			</node>
		</node>
	);
}

/**
 * Made outside the tree because ScrollView names its content before that node appears.
 */
const content = ref(Node);

/**
 * The content is anchored at its top, so it grows downwards as its Layout resizes it.
 */
export default (
	<node name="WinShop">
		<WindowCommonAction />
		<PageFrame maxHeight={992}>
			<node name="list" width={660} height={900}>
				<Widget top={86} bottom={18} horizontalCenter={0} />
				<ScrollView content={content} />
				<Mask />
				<node name="content" ref={content} width={660} height={900} anchorY={1}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={2} />
					<Section name="top" text="购买元宝" list="diamondlist" lines={2} active={false}>
						<BodyLabel name="hint" text="（每档首充翻倍，限定一次!）" size={22} y={252} />
					</Section>
					<Section name="center" text="特惠宝箱" list="centerlist" lines={1} />
					<Section name="free" text="免费宝箱" list="freelist" lines={2} />
				</node>
			</node>
			<Image name="awning" path="Window/awning" scale={1.02}>
				<Widget top={-8} horizontalCenter={0} />
			</Image>
		</PageFrame>
	</node>
);
