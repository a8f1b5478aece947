/*
 * Shows a row that scrolls sideways and a list that scrolls vertically with a bar. In both, a
 * masked node of fixed size holds a ScrollArea and a content node, whose Layout makes it as large
 * as its cells. References tell the ScrollArea which node is its content and which bar belongs to
 * it.
 */
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { ScrollBar } from "@/Engine/Controls/ScrollBar";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * The first two are the content nodes inside the masked frames, not the frames, although the names
 * are the same. The third is the part of the bar that shows the position.
 */
const [row, list, handle] = [ref(Node), ref(Node), ref(Node)];
/**
 * Joins the list's ScrollArea to the bar, which stands beside the content so that it does not
 * scroll away with it.
 */
const bar = ref(ScrollBar);
/**
 * Counts from zero: numbers(3) gives 0, 1 and 2, and numbers(0) gives an empty array.
 */
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Each content is anchored at the edge where reading starts: the row at its left, at -320 of a
 * width of 640, and the list at its top, at 400 of a height of 800. Growth then goes right or
 * down, and the first cell stays in view. Twenty panels of 120 with gaps of 10 need 2590, far more
 * than the 800 visible. Qualities repeat after six, so index 7 has quality 1.
 */
export default (
	<node name="Scrolling">
		<WindowFrame title="商城">
			<node name="row" width={640} height={130} y={400}>
				<Mask />
				<ScrollArea content={row} horizontal vertical={false} />
				<node ref={row} anchorX={0} x={-320} height={130}>
					<Layout resizes spacingX={14} />
					{numbers(16).map((index) => (
						<ItemCell
							quality={index % 6}
							icon={`Images/CommonIcon/Item/item_icon_${3001 + index}`}
							count={`${index + 1}`}
						/>
					))}
				</node>
			</node>
			<node name="list" width={640} height={800} y={-90}>
				<Mask />
				<ScrollArea content={list} verticalBar={bar} />
				<node ref={list} anchorY={1} y={400} width={640}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={10} />
					{numbers(20).map((index) => (
						<Panel width={620} height={120}>
							<ItemCell
								size={84}
								quality={index % 6}
								icon={`Images/CommonIcon/Item/item_icon_${4001 + index}`}
								x={-250}
							/>
							<BodyLabel text={`等级 ${index + 1}`} x={-120} />
							<PriceButton price={`${(index + 1) * 100}`} x={200} />
						</Panel>
					))}
				</node>
				<node name="bar" width={8} height={780} x={317}>
					<ScrollBar ref={bar} handle={handle} />
					<Panel look="shade" ref={handle} width={8} height={100} />
				</node>
			</node>
		</WindowFrame>
	</node>
);
