/*
 * Lays out one cargo slot and wires it to its `WinBuildStoreCargoItem`. A single set of references
 * goes both to that component as `parts` and to the nodes, buttons and labels below it. The
 * background holds the goods, level, count and timer, and three touch layers lie over it for
 * operating, adding and unlocking. These layers start inactive, so the tree alone shows a slot
 * that can't be tapped.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { PriceTag } from "@/Components/Pieces/PriceTag";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WinBuildStoreCargoItem } from "@/Logics/Windows/Item/BuildStore/WinBuildStoreCargoItem";

/**
 * Edge of the square in design units. The root is 116 by 140, the goods are 78 wide and the shade
 * 86. Several offsets, such as the price at y -44, are fixed numbers and don't follow a change
 * here.
 */
const SIDE = 100;
/**
 * State names of the background, paired by index with the frames made from them. `Number("shut")`
 * is NaN, so the path stays `Cell/shut`, while "3" becomes `Cell/quality_3`. A "0" would count as
 * false and give `Cell/0`.
 */
const LOOKS = ["shut", "empty", "1", "2", "3", "4", "5"];

/** Cargo slot in the store window. Has room for one batch of goods. */
export function CargoSlot({ item, ...node }: NodeAttributes & { item: WinBuildStoreCargoItem }) {
	// References to the component's fields. `btnLock` and `ndUnlockCost` are each used twice,
	// since the `ADStateComponent` needs the same button and price node that the slot shows.
	const slot = partsOf(WinBuildStoreCargoItem);
	// Order is depth: the finger comes last to stay in front. `nodeOp` has no picture, so its
	// button names `ndBg` as transition target.
	return (
		<node width={SIDE + 16} height={SIDE + 40} {...node}>
			<WinBuildStoreCargoItem ref={item} parts={slot} />
			<Image name="ndBg" ref={slot.ndBg} path="Cell/empty" sliced width={SIDE} height={SIDE} y={14}>
				<StateSpriteFrame
					ref={slot.ssf_bg}
					arr_name={LOOKS}
					arr_frame={LOOKS.map((look) => picture(`Cell/${Number(look) ? `quality_${look}` : look}`))}
				/>
				<Image name="spCargo" sprite={slot.spCargo} width={SIDE * 0.78} height={SIDE * 0.78} y={2} />
				<Image
					name="nodeBlock"
					ref={slot.nodeBlock}
					path="Window/shade"
					sliced
					width={SIDE - 14}
					height={SIDE - 14}
					opacity={165}
					y={2}
				/>
				<TitleLabel
					name="lbLv"
					label={slot.lbLv}
					size={20}
					width={66}
					fit="shrink"
					align="left"
					anchorX={0}
					x={8 - SIDE / 2}
					y={SIDE / 2 - 14}
				/>
				<TitleLabel name="lbCount" label={slot.lbCount} size={26} anchorX={1} x={SIDE / 2 - 5} y={-30} />
				<TitleLabel name="lbCountDown" label={slot.lbCountDown} size={40} y={5} />
				<Image
					name="nodeRepeat"
					ref={slot.nodeRepeat}
					path="Mark/repeat"
					scale={0.94}
					x={SIDE / 2 - 7}
					y={SIDE / 2 - 7}
				/>
			</Image>
			<node name="nodeOp" ref={slot.nodeOp} width={SIDE} height={SIDE} y={14} active={false}>
				<Button ref={slot.btnOp} scale={PRESS} mTransitionTarget={slot.ndBg} />
			</node>
			<TapArea name="btnAdd" button={slot.btnAdd} width={SIDE} height={SIDE} y={15} active={false}>
				<Image name="sign" path="Button/add" scale={1.15} />
			</TapArea>
			<Image name="ndSalePrice" ref={slot.ndSalePrice} path="Store/price" sliced height={38} y={-44}>
				<Layout resizes paddingLeft={7} paddingRight={9} spacingX={3} />
				<Image name="coin" path="Icon/coin" width={26} height={26} y={2} />
				<BodyLabel name="lbSalePrice" label={slot.lbSalePrice} size={22} y={2} />
			</Image>
			<TapArea name="btnLock" button={slot.btnLock} width={SIDE} height={SIDE + 34} active={false}>
				<ADStateComponent ref={slot.adcpt} btn_ad={slot.btnLock} nd_gold={slot.ndUnlockCost} />
				<Image name="ssf_lock" path="Mark/lock" y={22}>
					<StateSpriteFrame ref={slot.ssf_lock} arr_frame={[picture("Mark/lock"), picture("Mark/lock_open")]} />
				</Image>
				<PriceTag
					name="ndUnlockCost"
					ref={slot.ndUnlockCost}
					price={slot.lbUnlockCost}
					number={<NumberColor color_red={0xffa08c} />}
					y={-40}
				/>
			</TapArea>
			<PointingHand ref={slot.ndfinger} x={22} y={10} />
		</node>
	);
}
