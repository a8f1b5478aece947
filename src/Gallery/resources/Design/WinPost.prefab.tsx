/*
 * Builds the post station, where three carriages show three stages: one being loaded, one on its
 * way and one still locked. Road draws the landscape and the frame for each of them and takes the
 * stage's own content as children. GoodsCell draws one item of the first carriage's load and
 * switches between loaded and still to fill. The stages are written out by hand, not derived from
 * a common state.
 */
import { Button } from "@/Components/Button/Button";
import { Caption, ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * Width of the list and of each road; the masked view is taken from it as well.
 */
const WIDTH = 656;
/**
 * The roads stand 256 apart (262, 6, -250), so this height leaves 8 between them. A larger value
 * needs new y values below.
 */
const HEIGHT = 248;

interface Goods {
	item: number;
	quality: number;
	/**
	 * Printed after the slash, as the amount the carriage asks for.
	 */
	need: number;
	/**
	 * Printed before the slash, as the amount at hand. It may exceed need, as in 14/8.
	 */
	stock: number;
	/**
	 * Takes precedence over the numbers: a loaded cell shows the tick and neither count nor fill
	 * button, whatever stock says.
	 */
	isLoaded?: boolean;
}

/** What the carriage is to take along. The finger finds the whole lower half. */
function GoodsCell({ item, quality, need, stock, isLoaded = false }: Goods) {
	// Having exactly enough counts as enough: 8/8 would be green, like 14/8, and 1/4 is red. The
	// colour goes into the rich text, so a loaded cell makes no use of it.
	const colour = stock < need ? "#ff3f68" : "#00F919";
	// Until the goods are loaded, the icon sits 10 higher to leave room for the count and the
	// button. The tap area is 80 high around a ground of 60, so taps slightly beside the button
	// still land on it.
	return (
		<node name="goods" width={112} height={136}>
			<ItemCell
				name="btn_info"
				quality={quality}
				size={112}
				icon={{ path: `Images/CommonIcon/Item/item_icon_${item}`, y: isLoaded ? 2 : 12 }}
				y={10}
			>
				<Button scale={PRESS} />
				{isLoaded && <Image name="loaded" path="Mark/tick" x={30} y={-32} />}
			</ItemCell>
			{!isLoaded && (
				<RichWords name="lb_count" text={`<color=${colour}>${stock}</color>/${need}`} size={26} y={-8} align="center" />
			)}
			{!isLoaded && (
				<TapArea name="btn_add" width={112} height={80} y={-48}>
					<Image name="ground" path="Button/blue" sliced width={112} height={60} />
					<Caption colour="blue" name="caption" text="填充" size={25} />
				</TapArea>
			)}
		</node>
	);
}

/** A road through the country, seen from the side. */
function Road({ children, ...node }: NodeAttributes) {
	// The mask belongs to the inner view, so it cuts the landscape but not the children, which may
	// stick out. The view is 4 smaller than the road both ways, which keeps its border 2 inside
	// the frame. The edge comes after the children, so it lies over carriage and landscape alike.
	// The spread stands last, which lets a caller replace the default name or size.
	return (
		<node name="carriage" width={WIDTH} height={HEIGHT} {...node}>
			<node name="view" width={WIDTH - 4} height={HEIGHT - 4}>
				<Mask />
				<Image name="move" path="Games/Post/landscape" />
			</node>
			{children}
			<Image name="edge" path="Window/picture_cut" sliced width={WIDTH} height={HEIGHT} />
		</node>
	);
}

/**
 * Three goods of 112 with gaps of 10 are 356 wide; centred on 132 they reach 310, inside the
 * road's half width of 328. The locked road uses the same waiting picture as the first one,
 * darkened by a colour.
 */
export default (
	<node name="WinPost">
		<PageFrame title="驿站" close="close">
			<node name="words" width={640} height={70}>
				<Widget top={48} horizontalCenter={0} />
				<BodyLabel
					name="hint"
					text="可以把多余的材料交给车夫，他会游遍天涯海角帮你换一些好东西回来！"
					size={24}
					width={530}
					fit="wrap"
				/>
			</node>
			<node name="list" bind width={WIDTH} height={790}>
				<Widget top={122} horizontalCenter={0} />
				<Road y={262}>
					<Image name="anim" path="Games/Post/waiting" scale={1.12} x={-176} y={-16} />
					<node name="layout" x={132} y={42}>
						<Layout resizes spacingX={10} />
						<GoodsCell item={1003} quality={3} need={6} stock={6} isLoaded />
						<GoodsCell item={1006} quality={2} need={8} stock={14} />
						<GoodsCell item={1010} quality={2} need={4} stock={1} />
					</node>
					<ColourButton name="btn_go" text={{ text: "出发采购", size: 30 }} width={270} height={76} x={132} y={-76} />
				</Road>
				<Road y={6}>
					<Image name="anim" path="Games/Post/run_2" scale={1.25} x={-30} y={-24} />
					<Panel name="time" look="plank" width={456} height={66} y={76}>
						<Image name="clock" path="Mark/clock" scale={0.9} x={-196} y={4} />
						<TitleLabel name="lb_time" text="00:14:32" size={27} x={-114} y={4} />
						<TitleLabel name="lb_city" text="正在前往桂花巷采购" size={24} x={80} y={4} />
					</Panel>
				</Road>
				<Road y={-250}>
					<Image name="cart" path="Games/Post/waiting" color={0x8a6f5c} scale={1.12} x={-176} y={-16} />
					<Image name="lock" path="Mark/lock" scale={1.5} x={-206} y={-14} />
					<PriceButton
						name="btn_lock"
						icon="Icon/diamond"
						price={{ text: "200解锁", size: 33 }}
						width={270}
						height={88}
						x={132}
						y={-10}
					/>
				</Road>
			</node>
		</PageFrame>
	</node>
);
