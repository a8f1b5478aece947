/*
 * Draws one monster of the arena list and connects it to an `EnemyListItem` through shared
 * references. `Value` builds the repeated pairs of icon and number, which stand in two columns on
 * the lines for fighting values and rewards; the drop has its own line. The two buttons on the
 * right share one rectangle, and a slightly larger frame lies behind them.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image, type ImageOrPath, imageOf } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { partsOf } from "@/Engine/Prefab/references";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { EnemyListItem } from "@/Logics/Windows/Item/EnemyListItem";
import { qualityFrames } from "./qualityFrames";

/**
 * Shared by both buttons and the frame, so they move together. The frame overrides the size after
 * the spread: 166 + 18 = 184 by 76 + 18 = 94, which leaves a border of 9 units on each side.
 */
const BUTTON = { width: 166, height: 76, x: 226, y: -16 };
/** Vertical positions of the lines with values, in design units. */
const [FIGHT, REWARD, SPOILS] = [17, -19, -56];
/**
 * Horizontal positions of the two columns. They apply to the centre of the icon; the number starts
 * 22 units further right.
 */
const [LEFT, MIDDLE] = [-146, -4];

/**
 * The inherited attributes, such as `name`, `x` and `y`, go to the outer node and so move icon and
 * number together.
 */
interface ValueAttributes extends NodeAttributes {
	/**
	 * Either a path for a fixed picture, or image attributes such as `{ sprite }`, which let the
	 * component reach the picture.
	 */
	icon: ImageOrPath;
	label: Label;
	/**
	 * Edge of the icon only; the text keeps its size and place. At 40 the icon ends at x 20, just
	 * before the number at 22, so above 44 the two would overlap.
	 */
	size?: number;
}

/** Icon with a number to its right. */
function Value({ icon, label, size = 34, ...node }: ValueAttributes) {
	// `imageOf` is spread after the width and height, so a size among the icon's own attributes
	// takes precedence over `size`.
	return (
		<node {...node}>
			<Image name="icon" width={size} height={size} {...imageOf(icon)} />
			<BodyLabel name="value" label={label} size={23} anchorX={0} x={22} />
		</node>
	);
}

/** Row for one kind of monster in the arena's list. */
export function EnemyRow({ root }: { root: Node }) {
	// The sprites, labels and buttons below are handed to the component through this object.
	const row = partsOf(EnemyListItem);
	// The name is fixed and `root` is the only input, so a caller gets the row through that
	// reference and can't move or resize it here.
	return (
		<Panel name="EnemyListItem" ref={root} width={650} height={174}>
			<EnemyListItem parts={row} />
			<ItemCell
				name="quality"
				sprite={row.sp_quality}
				size={132}
				icon={{ sprite: row.sp_icon }}
				count={{ label: row.lb_count, size: 30, y: -42 }}
				x={-244}
				y={6}
			>
				<TitleLabel name="lv" label={row.lb_lv} size={24} anchorX={0} x={-56} y={48} />
			</ItemCell>
			<BodyLabel name="name" label={row.lb_name} size={30} anchorX={0} x={-162} y={58} />
			<Panel name="band" look="band_1" width={96} height={38} x={14} y={58}>
				<StateSpriteFrame ref={row.ssf_band} {...qualityFrames((quality) => `Window/band_${quality}`)} />
				<BodyLabel name="skill" label={row.lb_skill} size={22} />
			</Panel>
			<Value name="attack" icon="Icon/arena" label={row.lb_attack} x={LEFT} y={FIGHT} />
			<Value name="hp" icon="Icon/health" label={row.lb_hp} x={MIDDLE} y={FIGHT} />
			<Value name="coin_num" icon="Icon/coin" label={row.lb_coin_num} x={LEFT} y={REWARD} />
			<Value name="exp_num" icon="Images/CommonIcon/Item/item_icon_5" label={row.lb_exp_num} x={MIDDLE} y={REWARD} />
			<BodyLabel name="drop" text="掉落：" size={22} anchorX={0} x={-162} y={SPOILS} />
			<Value
				name="special_item_num"
				icon={{ sprite: row.sp_special_item_icon }}
				label={row.lb_special_item_num}
				size={40}
				x={-80}
				y={SPOILS}
			/>
			<BodyLabel name="state" label={row.lb_state} size={24} x={BUTTON.x} y={50} />
			<Image
				name="nd_light_put"
				ref={row.nd_light_put}
				path="Guide/frame"
				sliced
				{...BUTTON}
				width={BUTTON.width + 18}
				height={BUTTON.height + 18}
			/>
			<ColourButton name="btn_put" button={row.btn_put} text={{ text: "投放怪物", size: 27 }} {...BUTTON} />
			<ColourButton
				name="btn_get"
				button={row.btn_get}
				colour="blue"
				text={{ text: "前往捕捉>>", size: 25 }}
				{...BUTTON}
			/>
		</Panel>
	);
}
