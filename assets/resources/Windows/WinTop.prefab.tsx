/*
 * Lays out the bar at the top of the screen, with the player's level on the left, and gold,
 * diamonds and the settings button on the right. Two blocks start inactive: a compact display of
 * the level, which shares the top left corner with the full one, and a row of jade tokens. Each
 * `ExpValueComponent` is joined to its labels and bar through a parts object: the component takes
 * the whole object, and the nodes take single members of it.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { CountPill } from "@/Components/Pieces/CountPill";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { TapArea } from "@/Components/Pieces/TapArea";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { ExpValueComponent } from "@/Logics/Components/ExpValueComponent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { ItemPill } from "@/Logics/Windows/Pieces/ItemPill";

/** Button with a plus sign. Opens a window that offers a reward for an ad. */
function AdPlus({ name }: { name: string }) {
	// The offset suits the pills that hold this button. They are 166 wide, so their right half
	// ends at 83, and the button's centre lies 15 before that.
	return <SymbolButton name={name} bind symbol="add_ad" scale={0.8} x={68} />;
}

/**
 * Makes a tappable counter whose label is named after it, so "hero" gives "herocount"; renaming a
 * counter renames its label too. The remaining attributes are spread after `width`, so a caller
 * that passes a width replaces the default of 130.
 */
function Counter({ name, icon, ...node }: NodeAttributes & { icon: string }) {
	return (
		<TapArea name={name} bind width={130} {...node}>
			<CountPill
				name="pill"
				width={122}
				icon={{ path: icon, width: 50, height: 50, x: -44 }}
				count={{ name: `${name}count`, bind: true, size: 24, width: 82, fit: "shrink", x: 16 }}
			/>
		</TapArea>
	);
}

/** Item ids of the jade tokens, which the player needs to improve the skills of workers. */
const JADE_TOKENS = [21, 22, 23, 24];

/**
 * References for the full display. Each member used below must go to the node that shows that
 * value.
 */
const head = partsOf(ExpValueComponent);
/**
 * The compact display needs its own references, because its labels and bar are other nodes than
 * those of `head`. It attaches only `lb_lv`, `lb_bar` and `sp_bar`; no node here takes `lb_zhiji`.
 */
const compact = partsOf(ExpValueComponent);

/**
 * The tokens at the end are centred by `160 * index - 240`, which gives -240, -80, 80 and 240 for
 * the four ids. Pills of 140 leave gaps of 20. The offset of 240 is half of three steps, so it
 * must change if the number of ids changes. Each id also picks the picture, so 21 needs
 * `item_icon_21`.
 */
export default (
	<node name="WinTop">
		<node name="head" bind width={262} height={112}>
			<Widget top={8} left={8} />
			<ExpValueComponent parts={head} />
			<node name="level" bind width={262} height={104}>
				<Button scale={PRESS} />
				<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinTop_RestoreLevel} />
				<Image name="plate" path="Hud/plate" sliced width={224} height={76} x={28} y={2} />
				<BodyLabel
					name="Lv"
					bind
					label={head.lb_lv}
					size={25}
					width={76}
					fit="shrink"
					align="left"
					anchorX={0}
					x={-33}
					y={19}
				/>
				<BodyLabel name="zhiji" label={head.lb_zhiji} size={20} anchorX={1} x={126} y={18} />
				<Meter
					colour="blue"
					width={154}
					height={28}
					x={46}
					y={-13}
					text={{ name: "exp", bind: true, label: head.lb_bar, size: 20 }}
					bar={{ name: "bar", bind: true, sprite: head.sp_bar }}
				/>
				<Image name="sky" path="Hud/head_ground" x={-82} y={2} />
				<Image name="ring" path="Hud/head_ring" x={-82} y={2} />
				<Image name="headicon" bind path="Hud/player" x={-82} y={6} />
				<RedPoint x={-50} y={36} scale={1.2}>
					<RedPointComponent Key={EnumRedPointKey.eLevelTask_red} />
				</RedPoint>
			</node>
			<node name="info" bind width={290} height={64}>
				<Widget top={82} left={0} />
				<Counter name="hero" icon="Hud/heroes" x={-70} />
				<Counter name="enemy" icon="Hud/monsters" x={66} />
			</node>
		</node>

		<node name="item" bind width={470} height={76}>
			<Widget top={8} right={0} />
			<ItemPill
				name="goldpill"
				item={EnumItemType.eGold}
				icon="Icon/coin"
				count={{ name: "gold", bind: true, size: 25, width: 92, fit: "shrink", x: -4 }}
				width={166}
				x={-140}
			>
				<AdPlus name="goldad" />
			</ItemPill>
			<ItemPill
				name="diamondpill"
				item={EnumItemType.eDiamond}
				icon="Icon/diamond"
				count={{ name: "diamond", bind: true, size: 25, width: 92, fit: "shrink", x: -4 }}
				width={166}
				x={57}
			>
				<TapArea name="add_diamond" bind width={120} x={-20} />
				<AdPlus name="diamonad" />
			</ItemPill>
		</node>
		<TapArea name="setting" bind>
			<Widget top={8} right={2} />
			<Image name="ground" path="Hud/round_small" scale={0.9}>
				<Image name="icon" path="Icon/setting" width={42} height={42} y={2} />
			</Image>
		</TapArea>
		<node name="movenode" bind active={false} width={270} height={76}>
			<Widget top={8} left={8} />
			<ExpValueComponent parts={compact} />
			<Image name="move" bind path="Hud/plate" sliced width={256} height={68}>
				<Button scale={PRESS} />
				<BodyLabel name="moveLv" bind label={compact.lb_lv} size={26} width={84} fit="shrink" x={-73} y={5} />
				<Meter
					colour="blue"
					width={132}
					height={30}
					x={48}
					y={5}
					text={{ name: "moveexp", bind: true, label: compact.lb_bar, size: 21 }}
					bar={{ sprite: compact.sp_bar }}
				/>
			</Image>
		</node>
		<node name="yupai" bind active={false} width={640} height={48}>
			<Widget top={82} horizontalCenter={0} />
			<Image name="ground" path="Hud/pill" sliced width={736} height={64} />
			{JADE_TOKENS.map((item, index) => (
				<ItemPill
					name={`token_${item}`}
					item={item}
					icon={{ path: `Images/CommonIcon/Item/item_icon_${item}`, width: 46, height: 46 }}
					count={{ size: 24, width: 98, fit: "shrink", x: 13 }}
					width={140}
					x={160 * index - 240}
				/>
			))}
		</node>
	</node>
);
