/*
 * Places all the ways to hire a worker on top of one another and connects them to a
 * `WorkerBuyButton` through shared references. There is a centre pair and a side pair, each with a
 * gold and an ad button, and a group with a fragment count, a bar and a button for combining.
 * `HirePrice` builds the gold buttons, and `AdRewardButton` the ad buttons.
 */
import { Caption, ColourButton, type ColourButtonAttributes } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { partsOf } from "@/Engine/Prefab/references";
import type { Label } from "@/Engine/Text/Label";
import { NumberColor } from "@/Logics/Components/NumberColor";
import { WorkerBuyButton } from "../Item/worker/WorkerBuyButton";
import { AdRewardButton } from "./AdRewardButton";

/**
 * At x -164 and 164 the side buttons span -314 to -14 and 14 to 314, which leaves a gap of 28. The
 * combining button overrides the width with 210 at x 209, so it also ends at 314.
 */
const SIDE_BUTTON = { width: 300, height: 88 };
/**
 * Spans -190 to 190 and so overlaps both side buttons; the centre and side layouts can't be shown
 * together.
 */
const CENTER_BUTTON = { width: 380, height: 88 };

/** Buttons for hiring a worker. `UpdateUI` of the `WorkerBuyButton` shows the right buttons for a worker. */
export function HireButtons(node: NodeAttributes) {
	// The ad buttons store their `ADStateComponent` here, whereas the gold buttons store the
	// button itself.
	const parts = partsOf(WorkerBuyButton);
	// Shared by both ad buttons, which therefore start inactive. Neither gets a `button` or
	// `price`, so `AdRewardButton` makes its own button reference and passes no price node on.
	const ad = { type: EnumAdType.eAd_lockworker, text: { text: "快速雇佣", size: 32 }, active: false };
	// The gold buttons and the `nd_point` group set no `active`, unlike the ad buttons.
	return (
		<node name="BuyBtn" bind {...node}>
			<WorkerBuyButton parts={parts} />
			<HirePrice
				name="btn_buy_center_gold"
				button={parts.btn_buy_center_gold}
				words="雇佣费用："
				icon={parts.sp_cost1}
				cost={parts.lb_cost1}
				number={parts.lb_color_center}
				{...CENTER_BUTTON}
			/>
			<AdRewardButton name="btn_buy_center_ad" ad={parts.btn_buy_center_ad} {...ad} {...CENTER_BUTTON} />
			<HirePrice
				name="btn_buy_left_gold"
				button={parts.btn_buy_left_gold}
				words="雇佣："
				icon={parts.sp_cost2}
				cost={parts.lb_cost2}
				number={parts.lb_color_left}
				{...SIDE_BUTTON}
				x={-164}
			/>
			<AdRewardButton name="btn_but_right_ad" ad={parts.btn_but_right_ad} {...ad} {...SIDE_BUTTON} x={164} />
			<node name="nd_point" ref={parts.nd_point}>
				<Image name="sp_point" sprite={parts.sp_point} width={84} height={84} x={-272} />
				<BodyLabel name="hint" text="持有碎片数：" size={25} anchorX={0} x={-220} y={20} />
				<Meter
					name="bar"
					colour="orange"
					bar={{ sprite: parts.sp_point_bar }}
					text={{ name: "lb_point", label: parts.lb_point, size: 22 }}
					width={300}
					height={34}
					x={-70}
					y={-18}
				/>
				<ColourButton
					name="btn_hecheng"
					button={parts.btn_hecheng}
					text={{ text: "合成", size: 34 }}
					{...SIDE_BUTTON}
					width={210}
					x={209}
				>
					<RedPoint name="red" ref={parts.nd_red} scale={1.2} x={98} y={38} />
				</ColourButton>
			</node>
		</node>
	);
}

/**
 * Whatever isn't listed here, such as `button`, position and size, goes on to the `ColourButton`.
 */
interface HirePriceAttributes extends ColourButtonAttributes {
	words: string;
	/**
	 * Sprite reference for the cost's icon. No path is given, so the picture must be set through
	 * it.
	 */
	icon: Sprite;
	cost: Label;
	/**
	 * Reference to the `NumberColor` that sits on the cost label.
	 */
	number: NumberColor;
}

/**
 * Lines up words, icon and cost with a `Layout`, so that the group adapts to the length of the
 * cost.
 */
function HirePrice({ words, icon, cost, number, ...button }: HirePriceAttributes) {
	// A caller can override the button's colour, but the captions stay gold.
	return (
		<ColourButton colour="gold" {...button}>
			<node name="price" y={3}>
				<Layout resizes spacingX={4} />
				<Caption colour="gold" name="word" text={words} size={30} y={0} />
				<Image name="icon" sprite={icon} width={42} height={42} />
				<Caption colour="gold" name="cost" label={cost} size={34} y={0}>
					<NumberColor ref={number} />
				</Caption>
			</node>
		</ColourButton>
	);
}
