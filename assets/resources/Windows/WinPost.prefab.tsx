/*
 * Lays out the post station page, a scrolling list with a row for each carriage. The row template
 * holds two alternatives, one for an owned carriage and one for a carriage on sale, both over a
 * moving landscape. Several functions build parts of this one template and fill the shared
 * `carriage` references, through which `WinPostItem` controls the row. The goods cell and the
 * moving carriage have components of their own, which `WinPostItem` reaches through its
 * references.
 */
import { Button } from "@/Components/Button/Button";
import { Caption, ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RichWords } from "@/Components/Pieces/RichWords";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { TapArea } from "@/Components/Pieces/TapArea";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset, partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { HorserCarAnim } from "@/Logics/Windows/Item/post/HorserCarAnim";
import { PostGoodsItem } from "@/Logics/Windows/Item/post/PostGoodsItem";
import { WinPostItem } from "@/Logics/Windows/Item/post/WinPostItem";

/**
 * Size of a row. The masked view is 4 smaller each way, so the picture edge drawn over it covers
 * the cut by 2 on each side.
 */
const WIDTH = 656;
const HEIGHT = 248;
/** Width of the landscape picture, in design units. */
const LANDSCAPE_WIDTH = 720;

/**
 * `row` is the template's root, read by the list. `carriage` is filled by `CarriageRow` and by the
 * functions it uses, so those belong inside that row, and a second template would need its own
 * set.
 */
const row = ref(Node);
const carriage = partsOf(WinPostItem);

/** Cell for one kind of goods that the carriage needs or has brought. */
function Goods() {
	// The goods cell has its own references, while the whole `PostGoodsItem` goes into
	// `carriage.prefab_goods`. The tap area is 80 high but its blue picture only 60, so taps
	// slightly above or below the picture still count.
	const goods = partsOf(PostGoodsItem);
	return (
		<node name="goods" width={112} height={136}>
			<PostGoodsItem ref={carriage.prefab_goods} parts={goods} />
			<ItemCell name="btn_info" sprite={goods.sp_quality} size={112} icon={{ sprite: goods.sp_icon, y: 16 }} y={10}>
				<Button ref={goods.btn_info} scale={PRESS} />
				<Image name="loaded" ref={goods.nd_loaded} path="Mark/tick" x={30} y={-32} />
			</ItemCell>
			<RichWords name="lb_count" rich={goods.lb_count} size={26} width={108} fit="shrink" y={-1} align="center" />
			<TapArea name="btn_add" button={goods.btn_add} width={112} height={80} y={-48}>
				<Image name="ground" path="Button/blue" sliced width={112} height={60} />
				<Caption colour="blue" name="caption" text="填充" size={25} />
			</TapArea>
		</node>
	);
}

/** Carriage in a row. `anim_run` changes the picture of the carriage, and `anim_move` changes its position. */
function Carriage() {
	// The two animations sit on the same node with separate references, so the carriage can change
	// its picture and its position independently. `clips` turns a short name into an asset: `run`
	// becomes `Games/Post/run`. `Figure` has no size because its sprite takes the size of the
	// current picture.
	const cart = partsOf(HorserCarAnim);
	const clips = (names: string[]) => names.map((name) => asset(Clip, `Games/Post/${name}`));
	return (
		<node name="nd_anim" ref={carriage.nd_anim} scale={1.15} x={-176} y={-16}>
			<node name="HorserCarAnim">
				<HorserCarAnim ref={carriage.anim} parts={cart} />
				<Animation ref={cart.anim_move} clips={clips(["run_to_left_0", "run_to_left_1", "run_to_right"])} />
				<Animation ref={cart.anim_run} clips={clips(["idle", "idle_xiehuo", "run"])} />
				<node name="Figure">
					<Sprite takesPictureSize />
				</node>
			</node>
		</node>
	);
}

/** Parts of the row for a carriage that the player owns, despite the name `nd_lock`. */
function OwnedCarriage() {
	// The parts here are alternatives for the states of a trip. `btn_go` and `btn_reward` have the
	// same size and place, and the time plank (43 to 109) lies over the upper part of the goods
	// (down to -26, up to 110). `WinPostItem` holds a reference to each, so their visibility can
	// be switched one by one.
	return (
		<node name="nd_lock" ref={carriage.nd_lock}>
			<Carriage />
			<node name="nd_layout" ref={carriage.nd_layout} x={132} y={42}>
				<Layout resizes spacingX={10} />
				<Goods />
			</node>
			<Panel name="nd_time" ref={carriage.nd_time} look="plank" width={456} height={66} y={76}>
				<Image name="clock" path="Mark/clock" scale={0.9} x={-196} y={4} />
				<TitleLabel name="lb_time" label={carriage.lb_time} size={27} x={-114} y={4} />
				<TitleLabel name="lb_city" label={carriage.lb_city} size={24} x={80} y={4} />
			</Panel>
			<ColourButton
				name="btn_go"
				button={carriage.btn_go}
				text={{ text: "出发采购", size: 30 }}
				width={270}
				height={76}
				x={132}
				y={-76}
			/>
			<ColourButton
				name="btn_reward"
				button={carriage.btn_reward}
				text={{ text: "领取奖励", size: 30 }}
				width={270}
				height={76}
				x={132}
				y={-76}
			/>
		</node>
	);
}

/**
 * The counterpart of `OwnedCarriage`, with the names the other way round from what one expects:
 * `nd_unlock` is the face for a carriage still to be bought. Check this before switching either
 * node.
 */
function ForSale() {
	// The waiting cart uses the scale and position of `nd_anim` (1.15, -176, -16), so the carriage
	// stays in place when the row changes from one face to the other.
	return (
		<node name="nd_unlock" ref={carriage.nd_unlock}>
			<Image name="cart" path="Games/Post/waiting" color={0x8a6f5c} scale={1.15} x={-176} y={-16} />
			<Image name="lock" path="Mark/lock" scale={1.5} x={-206} y={-14} />
			<PriceButton
				name="btn_lock"
				button={carriage.btn_lock}
				icon={{ sprite: carriage.sp_cost_icon }}
				price={{ label: carriage.lb_cost, size: 33 }}
				width={270}
				height={88}
				x={132}
				y={-10}
			/>
		</node>
	);
}

/** Row that shows a carriage in front of a landscape. The landscape moves to the left when `nd_move.x` increases. */
function CarriageRow() {
	// `country` is mirrored, so pictures at x 0, -720 and -1440 appear to the right of each other.
	// At `nd_move.x` 720 the second picture stands exactly where the first began, so a jump back
	// to 0 cannot be seen. The view is 652 wide and the three pictures cover it from 0 up to 1440;
	// well beyond that a gap would open at the right. Keep `LANDSCAPE_WIDTH` equal to the
	// picture's real width, or seams appear.
	return (
		<node ref={row} name="WinPostItem" width={WIDTH} height={HEIGHT}>
			<WinPostItem parts={carriage} />
			<node name="view" width={WIDTH - 4} height={HEIGHT - 4}>
				<Mask />
				<node name="country" scaleX={-1} scaleY={1}>
					<node name="nd_move" ref={carriage.nd_move}>
						{[0, -1, -2].map((index) => (
							<Image name="landscape" path="Games/Post/landscape" x={index * LANDSCAPE_WIDTH} />
						))}
					</node>
				</node>
				<OwnedCarriage />
				<ForSale />
			</node>
			<Image name="edge" path="Window/picture_cut" sliced width={WIDTH} height={HEIGHT} />
		</node>
	);
}

/**
 * At the full height of 942, the list's offsets of 122 and 30 leave 790, its given height. The
 * hint ends at 118, just above the list.
 */
export default (
	<node name="WinPost">
		<WindowCommonAction />
		<PageFrame title="驿站" close="close" maxHeight={942}>
			<node name="words" width={640} height={70}>
				<Widget top={48} horizontalCenter={0} />
				<BodyLabel name="hint" text={"可以把多余的材料交给车夫，\n他会游遍天涯海角帮你换一些好东西回来！"} size={24} />
			</node>
			<ScrollList
				name="list"
				bind
				row={row}
				template={<CarriageRow />}
				spacing={8}
				padding={6}
				width={WIDTH}
				height={790}
			>
				<Widget top={122} bottom={30} horizontalCenter={0} />
			</ScrollList>
		</PageFrame>
	</node>
);
