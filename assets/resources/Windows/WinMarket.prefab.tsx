/*
 * Lays out the market page: three cells for goods that sell at a high price for a limited time,
 * and below them a scrolling store of cells. A store cell has two faces in one template, the
 * stored goods and a locked face that can be opened by an ad or a price. The references in `grid`
 * link both faces to the one `WinMarketGrid` component. The high-price cells each carry their own
 * component and references.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { BUTTON_OUTLINES } from "@/Components/Pieces/colours";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinMarketGrid } from "@/Logics/Windows/Item/WinMarketGrid";
import { WinMarketHeightPrice } from "@/Logics/Windows/Item/WinMarketHeightPrice";

/** Width and height of a market cell, in design units. */
const CELL_SIZE = 122;

/**
 * `partsOf` runs on each call, so the three cells on the page have separate references. Sharing
 * one set would tie the three components to the same nodes.
 */
function DearSpoils() {
	const cell = partsOf(WinMarketHeightPrice);
	return (
		<ItemCell name="dear" sprite={cell.Sprite_QuireFrame} size={120} icon={{ sprite: cell.Sprite_Spoils }}>
			<WinMarketHeightPrice parts={cell} />
			<Button ref={cell.Button_Spoils} scale={PRESS} />
			<Image name="flag" path="Mark/flag" x={34} y={46} />
			<TitleLabel name="HightPriceMulti" label={cell.Label_HightPriceMulti} size={25} x={34} y={49} />
		</ItemCell>
	);
}

/**
 * `row` and `grid` serve the single template of the store list. `Grid` and `NextGrid` both fill
 * parts of `grid`, so `NextGrid` belongs inside `Grid`, and the template should be built once.
 */
const row = ref(Node);
const grid = partsOf(WinMarketGrid);

/**
 * Five cells of 122 with four gaps of 6 make 634, exactly the list's width, so a larger
 * `CELL_SIZE` no longer fits five in a line. The count has its anchor at the right, at x 51, so
 * longer numbers grow to the left and stay inside the cell's edge at 61. `NextGrid` comes last and
 * covers the goods when active.
 */
function Grid() {
	return (
		<Image
			ref={row}
			name="WinMarketGrid"
			path="Cell/empty"
			sliced
			width={CELL_SIZE}
			height={CELL_SIZE}
			sprite={grid.Sprite_QuireFrame}
		>
			<WinMarketGrid parts={grid} />
			<node name="Spoils" width={CELL_SIZE} height={CELL_SIZE}>
				<Button ref={grid.Button_Spoils} scale={PRESS} />
				<Image name="icon" sprite={grid.Sprite_Spoils} width={96} height={96} y={2} />
				<TitleLabel name="Count" label={grid.Label_Count} size={28} anchorX={1} x={51} y={-37} />
			</node>
			<NextGrid />
		</Image>
	);
}

/** Content of a market cell that is for sale. The whole cell is a button. */
function NextGrid() {
	// These three references stay local because they go to `ADStateComponent`, not to
	// `WinMarketGrid`. The component gets the button and both strips, `ad` and `price`. The strips
	// have the same size and position, so only one can be seen properly at a time.
	const button = ref(Button);
	const [price, ad] = [ref(Node), ref(Node)];
	return (
		<node name="CanLockContainer" ref={grid.Node_CanLockContainer} width={CELL_SIZE} height={CELL_SIZE} active={false}>
			<Image name="Unlock" path="Cell/shut" sliced width={CELL_SIZE} height={CELL_SIZE}>
				<Button ref={button} scale={PRESS} />
				<ADStateComponent
					ref={grid.ADStateComponent_Unlock}
					btn_ad={button}
					nd_ad={ad}
					nd_gold={price}
					ad_type={EnumAdType.eAd_markert}
				/>
				<Image name="lock" path="Mark/lock" scale={0.96} y={22} />
				<Image name="ad" ref={ad} path="Button/purple" sliced width={CELL_SIZE} height={60} y={-36}>
					<Image name="play" path="Mark/play" width={40} height={40} y={3} />
				</Image>
				<Image name="price" ref={price} path="Button/gold" sliced width={CELL_SIZE} height={60} y={-36}>
					<node name="cost" y={3}>
						<Layout resizes spacingX={2} />
						<Image name="UnlockItem" sprite={grid.Sprite_UnlockItem} width={28} height={28} />
						<TitleLabel name="UnlockPrice" label={grid.Label_UnlockPrice} size={20} outline={BUTTON_OUTLINES.gold}>
							<NumberColor ref={grid.NumberColor_UnlockPrice} color_red={0xffa08c} />
						</TitleLabel>
					</node>
				</Image>
			</Image>
		</node>
	);
}

/**
 * The offsets depend on each other. The upper plank runs from 52 to 264 below the page's top, and
 * its cells, which are siblings and not children of it, from 118 to 238. The store panel starts at
 * 276, and the list lies 3 inside it at both ends (279 against 276, 47 against 44). Move a panel
 * and its content together.
 */
export default (
	<node name="WinMarket">
		<WindowCommonAction />
		<PageFrame title={{ text: "战利品库", name: "Title", bind: true }} close="Close">
			<Panel name="dear" look="plank" width={656} height={212}>
				<Widget top={52} horizontalCenter={0} />
				<Image name="clock" path="Mark/clock" x={-184} y={76} />
				<TitleLabel name="HightPriceTimeLimit" bind text="限时高价回收  00:00:00" size={28} x={16} y={74} />
			</Panel>
			<node name="HightPriceContainer" bind height={120}>
				<Widget top={118} horizontalCenter={0} />
				<Layout resizes spacingX={56} />
				<DearSpoils />
				<DearSpoils />
				<DearSpoils />
			</node>
			<Panel name="store" look="well" width={656}>
				<Widget top={276} bottom={44} horizontalCenter={0} />
			</Panel>
			<ScrollList
				name="GridContainer"
				bind
				width={634}
				height={590}
				row={row}
				template={<Grid />}
				spacing={10}
				columnSpacing={6}
				padding={10}
			>
				<Widget top={279} bottom={47} horizontalCenter={0} />
			</ScrollList>
		</PageFrame>
	</node>
);
