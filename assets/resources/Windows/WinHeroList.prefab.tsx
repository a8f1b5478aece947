/*
 * Lays out the window that lists heroes with their money and their wishes. It holds one list
 * inside another: the outer list creates a HeroRow for each hero, and each row has its own
 * sideways list of NeedCell templates. The headings and the rows take their positions from the
 * same columns.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout } from "@/Engine/Layout/Layout";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { HeroListItem } from "@/Logics/Windows/Item/HeroListItem";
import { HeroNeedItem } from "@/Logics/Windows/Item/HeroNeedItem";

/** Horizontal middle of each column, in design units. */
const COLUMNS = { hero: -244, state: -110, needs: 140 };

/** Cell for one wish of a hero. */
function NeedCell({ root }: { root: Node }) {
	// The parts belong to this cell, while the root comes from the caller, because the list needs
	// it too.
	const cell = partsOf(HeroNeedItem);
	return (
		<Image name="HeroNeedItem" ref={root} sprite={cell.sp_quality} path="Cell/empty" sliced width={80} height={80}>
			<HeroNeedItem parts={cell} />
			<Image name="icon" sprite={cell.sp_icon} width={62} height={62} y={3} />
			<TitleLabel name="count" label={cell.lb_count} size={23} anchorX={1} x={36} y={-24} />
			<Image name="miss" ref={cell.nd_miss} path="Mark/missed" scale={0.9} x={21} y={28} />
		</Image>
	);
}

/**
 * Template for one hero. The caller passes the root, which it also gives to the outer list as its
 * row.
 */
function HeroRow({ root }: { root: Node }) {
	// The field list is filled by the inner ScrollList, through which HeroListItem can reach the
	// wishes.
	const row = partsOf(HeroListItem);
	// Joins the inner list to its cell template. It is made inside the row, unlike the reference
	// for the outer list, because it belongs to this row's template.
	const need = ref(Node);
	// Four cells fill the inner list exactly: 4 × 80 + 3 × 8 = 344. A fifth wish needs scrolling.
	return (
		<Panel name="HeroListItem" ref={root} width={650} height={122}>
			<HeroListItem parts={row} />
			<ItemCell
				name="quality"
				sprite={row.sp_quality}
				quality={2}
				size={92}
				icon={{ sprite: row.sp_icon }}
				x={COLUMNS.hero}
				y={9}
			>
				<Image name="element" sprite={row.sp_element} width={42} height={42} x={-44} y={28} />
			</ItemCell>
			<Image name="plate" path="Tip/name_plate" sliced width={126} height={40} x={COLUMNS.hero} y={-36}>
				<TitleLabel name="school" label={row.lb_school} size={23} y={3} />
			</Image>
			<node name="gold" x={COLUMNS.state} y={3}>
				<BodyLabel name="hint" text="可消费" size={23} y={24} />
				<node name="sum" y={-16}>
					<Layout resizes spacingX={4} />
					<Image name="coin" path="Icon/coin" width={32} height={32} />
					<BodyLabel name="lb_gold" label={row.lb_gold} size={26} />
				</node>
			</node>
			<ScrollList
				name="list"
				list={row.list}
				row={need}
				template={<NeedCell root={need} />}
				isAcross
				spacing={8}
				width={344}
				height={100}
				x={COLUMNS.needs}
				y={3}
			/>
		</Panel>
	);
}

/**
 * Shared by the outer list and the root of its row template.
 */
const hero = ref(Node);

/**
 * The bar with the headings is as wide as a row, 650, and both are centred, so equal x values line
 * up. The list ends at y 366, 4 units below the bar.
 */
export default (
	<node name="WinHeroList">
		<WindowCommonAction />
		<CloseArea name="close" />
		<WindowFrame title="英雄列表" close="" width={710} height={990} y={-24}>
			<Panel name="heads" look="plank" width={650} height={60} y={400}>
				<TitleLabel name="hero" text="英雄" size={26} x={COLUMNS.hero} y={4} />
				<TitleLabel name="state" text="状态" size={26} x={COLUMNS.state} y={4} />
				<TitleLabel name="needs" text="消费需求" size={26} x={COLUMNS.needs} y={4} />
			</Panel>
			<ScrollList
				name="List"
				bind
				row={hero}
				template={<HeroRow root={hero} />}
				spacing={12}
				width={660}
				height={816}
				y={-42}
			/>
		</WindowFrame>
	</node>
);
