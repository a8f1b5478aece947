/*
 * Lays out the window of a trader who buys materials. A row of item cells shows the wanted goods,
 * and two buttons below sell them, the right one for a higher price after an ad. References made
 * at the top tie the components to their nodes: the same reference goes to the node that fills it
 * and to the component that uses it.
 */
import { Button } from "@/Components/Button/Button";
import { Caption, ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { VisitorWindow } from "@/Components/Pieces/VisitorWindow";
import { EnumAdType, TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { WinBusinessItem } from "@/Logics/Windows/Item/business/WinBusinessItem";

/**
 * WinBusinessItem receives this set as its parts, while the cell, its button and its rich text
 * each fill one field. A field that no node takes would leave the component without that part.
 */
const wish = partsOf(WinBusinessItem);
/**
 * Filled by the purple button and read by ADStateComponent inside it.
 */
const sale = ref(Button);
/**
 * The two pictures share one row before the caption. The card starts inactive, so the row opens
 * with the play mark.
 */
const icons = { ad: ref(Node), card: ref(Node) };

/** Price that the trader pays. Stands above the caption of the button. */
function Price({ name, text }: { name: string; text: string }) {
	// The layout fits its width to the coin and the number, so a longer price keeps the pair
	// centred.
	return (
		<node name="price" y={24}>
			<Layout resizes spacingX={6} />
			<Image name="coin" path="Icon/coin" width={42} height={42} />
			<TitleLabel name={name} bind text={text} size={34} />
		</node>
	);
}

interface DealAttributes extends NodeAttributes {
	/**
	 * The caption inside does not inherit this colour. Pass the same value to Caption as well.
	 */
	colour: "green" | "purple";
	/**
	 * Reference for the button component, handed on to ColourButton with the other attributes.
	 */
	button?: Button;
}

/**
 * Gives both offers the same size. The other attributes are spread last, so a caller can replace
 * the width or height. At x -164 and 164, buttons 308 wide leave 20 units between them and
 * together span 636, the width of the panel above.
 */
function Deal({ colour, children, ...node }: DealAttributes) {
	return (
		<ColourButton colour={colour} width={308} height={116} {...node}>
			{children}
		</ColourButton>
	);
}

/**
 * The texts are samples that agree with each other: 5020 times the 20 of the caption makes 100400.
 * The cell named prefab stands inside the layout, so cells added beside it line up 18 units apart.
 */
export default (
	<VisitorWindow
		name="WinBusiness"
		title="神秘商人"
		height={730}
		speaker={3}
		scene="market_night"
		time={{ text: "00:21:47", name: "time", bind: true }}
		words={
			<BodyLabel
				name="words"
				text={"俺急需以下材料炼金，\n如果你有的话赶紧卖给我吧！\n我高价回收！！"}
				size={24}
				y={4}
			/>
		}
	>
		<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBusiness_Win} />
		<Panel name="carpet" look="well" width={636} height={176} y={-64}>
			<node name="Layout" bind>
				<Layout resizes spacingX={18} />
				<ItemCell name="prefab" bind sprite={wish.sp_quality} size={132} icon={{ sprite: wish.sp_icon, y: 12 }}>
					<WinBusinessItem parts={wish} />
					<Button ref={wish.btn_info} scale={PRESS} />
					<RichWords name="rich_num" rich={wish.rich_num} size={29} align="center" y={-42} />
				</ItemCell>
			</node>
		</Panel>
		<Deal name="sell" bind colour="green" x={-164} y={-236}>
			<Price name="price1" text="+5020" />
			<Caption colour="green" name="caption" text="出售" size={30} y={-26} />
		</Deal>
		<Deal name="ad" bind colour="purple" button={sale} x={164} y={-236}>
			<ADStateComponent btn_ad={sale} nd_ad={icons.ad} nd_item={icons.card} ad_type={EnumAdType.eAd_business} />
			<Price name="price2" text="+100400" />
			<node name="words" y={-26}>
				<Layout resizes spacingX={8} />
				<Image name="play" ref={icons.ad} path="Mark/play" width={42} height={42} />
				<Image
					name="card"
					ref={icons.card}
					path="Images/CommonIcon/Item/item_icon_4"
					width={48}
					height={48}
					active={false}
				/>
				<Caption colour="purple" name="rate" bind text="收益X20" size={30} y={0} />
			</node>
		</Deal>
	</VisitorWindow>
);
