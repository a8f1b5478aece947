/*
 * Builds the spoils store: a plank of goods wanted at a higher price for a limited time, and below
 * it a grid of stored spoils. Both are mapped from tables of item numbers, with SPOILS supplying
 * the front of the icon path. NextGrid closes the grid with the place that can be bought next.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { BUTTON_EDGES } from "@/Components/Pieces/colours";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";

/**
 * The item number is appended directly, so the trailing underscore has to stay.
 */
const SPOILS = "Images/CommonIcon/Item/item_icon_";

/**
 * These items also lie in GRIDS with the same quality; the two tables are not linked, so change
 * them together.
 */
const DEAR: [item: number, quality: number][] = [
	[1004, 4],
	[1009, 1],
	[1007, 3],
];

/**
 * An item of 0 marks a free place: the cell takes the quality "empty", gets no icon path and shows
 * no count. The 19 entries and NextGrid fill exactly four rows of five.
 */
const GRIDS: [item: number, quality: number, count: number][] = [
	[1001, 1, 5],
	[1001, 1, 3],
	[1002, 2, 5],
	[1003, 3, 5],
	[1004, 4, 2],
	[1005, 1, 5],
	[1006, 2, 4],
	[1007, 3, 1],
	[1009, 1, 5],
	[1010, 2, 5],
	[1011, 3, 2],
	[1008, 4, 1],
	[1012, 4, 5],
	[1013, 1, 5],
	[1013, 1, 4],
	[1016, 4, 1],
	[1014, 2, 3],
	[0, 0, 0],
	[0, 0, 0],
];

/**
 * Shared by the stored cells and NextGrid, so that the grid stays even. Five of 122 with four gaps
 * of 6 and the padding of 3 make 637 of the 640 available.
 */
const SIZE = 122;

/** The next place for spoils, and what it costs. All of it is the button. */
function NextGrid() {
	// Named grid like the cells before it, but the tap area covers the full square, so a tap on
	// the lock counts as much as one on the price.
	return (
		<Image name="grid" path="Cell/shut" sliced width={SIZE} height={SIZE}>
			<TapArea name="Unlock" width={SIZE} height={SIZE}>
				<Image name="lock" path="Mark/lock" scale={0.96} y={22} />
				<Image name="ground" path="Button/gold" sliced width={SIZE} height={60} y={-36} />
				<Image name="UnlockItem" path="Icon/coin_on_gold" width={32} height={32} x={-42} y={-33} />
				<TitleLabel name="UnlockPrice" text="30000" size={22} edge={BUTTON_EDGES.gold} x={14} y={-33} />
			</TapArea>
		</Image>
	);
}

/**
 * The upper plank ends at 52 + 212 = 264, 12 above the well at 276. The well has no height of its
 * own and takes it from its top and bottom distances. Four rows need 518 of the container's 590; a
 * fifth would need 650.
 */
export default (
	<node name="WinMarket">
		<PageFrame title={{ text: "战利品库", name: "Title", bind: true }} close="Close">
			<Panel name="dear" look="plank" width={656} height={212}>
				<Widget top={52} horizontalCenter={0} />
				<Image name="clock" path="Mark/clock" x={-184} y={76} />
				<TitleLabel name="HightPriceTimeLimit" bind text="限时高价回收  01:23:45" size={28} x={16} y={74} />
				<node name="HightPriceContainer" bind y={-20}>
					<Layout resizes spacingX={56} />
					{DEAR.map(([item, quality]) => (
						<ItemCell name="dear" quality={quality} size={120} icon={`${SPOILS}${item}`}>
							<Button scale={PRESS} />
							<Image name="flag" path="Mark/flag" x={34} y={46} />
							<TitleLabel name="HightPriceMulti" text="2倍!" size={25} x={34} y={49} />
						</ItemCell>
					))}
				</node>
			</Panel>
			<Panel name="store" look="well" width={656}>
				<Widget top={276} bottom={44} horizontalCenter={0} />
				<node name="GridContainer" bind width={640} height={590}>
					<Widget top={12} horizontalCenter={0} />
					<Layout kind={LayoutKind.grid} columns={5} spacingX={6} spacingY={10} paddingLeft={3} />
					{GRIDS.map(([item, quality, count]) => (
						<ItemCell
							name="grid"
							quality={item ? quality : "empty"}
							size={SIZE}
							icon={item ? `${SPOILS}${item}` : {}}
							count={{ text: count ? `${count}` : "", size: 28 }}
						>
							<Button scale={PRESS} />
						</ItemCell>
					))}
					<NextGrid />
				</node>
			</Panel>
		</PageFrame>
	</node>
);
