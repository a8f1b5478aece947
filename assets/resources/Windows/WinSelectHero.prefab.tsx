/*
 * Lays out the window where the player picks three heroes. The cards belong in the HeroContainer
 * grid, while the single Hero node described here starts inactive beside that grid. Two reference
 * sets tie the drawn nodes to their components: one for the hero card, one for the small target
 * cell nested in it. The card's own component also holds a reference to the target component, so
 * control can pass from hero to target.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { WindowSelectHeroAction } from "@/Logics/Components/WindowSelectHeroAction";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { WinSelectHero_Hero } from "@/Logics/Windows/Item/WinSelectHero_Hero";
import { WinSelectHero_HeroTarget } from "@/Logics/Windows/Item/WinSelectHero_HeroTarget";

/**
 * Links WinSelectHero_Hero to the nodes of its card. Besides sprites and labels it holds the
 * Button, the Layout of the targets and the target component, so those refs must sit on components
 * and not on plain nodes.
 */
const hero = partsOf(WinSelectHero_Hero);
/**
 * Kept apart from the hero's set because the target cell has its own component, with its own icon
 * and count.
 */
const target = partsOf(WinSelectHero_HeroTarget);
/**
 * Node that shrinks while the player presses the card. The node `Hero` cannot do this, because the window's opening
 * animation already scales it.
 */
const card = ref(Node);

/**
 * Three cards fill the container exactly: 3 * 226 + 2 * 20 = 718. Two rows take 2 * 470 + 26 = 966
 * of its 980, so a change to the card size or spacing has to be checked against both. The Button
 * sits on Hero but scales card, and the Select overlay is a child of card, so the chosen mark
 * shrinks together with the picture. The target cell stays inactive and outside Targets, whose
 * Layout arranges three columns.
 */
export default (
	<node name="WinSelectHero">
		<WindowSelectHeroAction />
		<node name="ribbon" width={500} height={108}>
			<Widget top={104} horizontalCenter={0} />
			<Image name="ground" path="Window/ribbon" scale={1.1}>
				<TitleLabel name="Title" bind text="请选择3位英雄" size={38} y={4} />
			</Image>
		</node>
		<node name="frame">
			<node name="HeroContainer" bind width={718} height={980} y={-76}>
				<Layout kind={LayoutKind.grid} columns={3} spacingX={20} spacingY={26} />
			</node>
		</node>

		<node name="Hero" bind width={226} height={470} active={false}>
			<WinSelectHero_Hero parts={hero} />
			<Button ref={hero.Button_Hero} mTransitionTarget={card} scale={PRESS} />
			<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinSelectHero_Hero} />
			<Image ref={card} name="card" path="Images/UI/Card/hero">
				<Image name="BodyIcon" sprite={hero.Sprite_BodyIcon} y={106} />
				<TitleLabel name="Lv" label={hero.Label_Lv} size={25} anchorX={0} x={-92} y={198} />
				<Image name="FiveElement" sprite={hero.Sprite_FiveElement} width={50} height={50} x={72} y={192} />
				<TitleLabel name="FiveElementContent" label={hero.Label_FiveElementContent} size={22} x={90} y={172} />
				<Image name="plate" path="Tip/name_plate" sliced width={168} height={46} y={-16}>
					<TitleLabel name="School" label={hero.Label_School} size={25} y={3} />
				</Image>
				<node ref={hero.Node_Targets} name="Targets">
					<Layout ref={hero.layout} kind={LayoutKind.grid} resizes columns={3} spacingY={2} />
				</node>
				<BodyLabel name="CostTip" text="可消费" size={22} y={-152} />
				<node name="cost" y={-190}>
					<Layout resizes spacingX={6} />
					<Image name="coin" path="Icon/coin" width={42} height={42} />
					<BodyLabel name="CostNum" label={hero.Label_CostNum} size={34} />
				</node>
				<Image ref={hero.Node_Select} name="Select" path="Images/UI/Card/hero_chosen" active={false}>
					<Image name="tick" path="Mark/tick" scale={1.7} x={66} y={46} />
				</Image>
			</Image>
			<Image name="target" path="Cell/empty" sliced width={62} height={62} active={false}>
				<WinSelectHero_HeroTarget ref={hero.target} parts={target} />
				<Image name="Icon" sprite={target.Sprite_Icon} width={56} height={56} y={2} />
				<TitleLabel name="NeedCount" label={target.Label_NeedCount} size={28} x={18} y={-18} />
			</Image>
		</node>
	</node>
);
