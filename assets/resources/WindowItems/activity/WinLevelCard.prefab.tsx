/*
 * Lays out the growth fund page: a picture with a state label, a hint, column heads and a list of
 * level steps. The page component gets the state label and the list through one parts object,
 * while FundRow makes another for the WinLevelCardItem inside the row. ScrollList takes FundRow as
 * its template and the shared row reference as the row's root node.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { WinLevelCardItem } from "@/Logics/Windows/Item/Activity/WinLevelCardItem";
import { WinlevelCard } from "@/Logics/Windows/Item/Activity/WinlevelCard";
import { ActivityPage } from "@/Logics/Windows/Pieces/ActivityPage";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";
import { SmallReward } from "@/Logics/Windows/Pieces/SmallReward";

const page = partsOf(WinlevelCard);
const row = ref(Node);
/**
 * Backgrounds of a row by state index: 0 is the light paper and 1 the dark one.
 */
const SHEETS = [picture("Window/paper"), picture("Window/paper_dark")];

/**
 * The inactive SmallReward is the pattern for a reward, and nd_reward is the empty row with a gap
 * of 20 where rewards belong. The mark nd_get, the button btn_get and the words nd_no lie at
 * almost the same place on the right, so one of them should show at a time; the button starts
 * hidden. A Layout holds the level number and the word after it, so that the word follows the
 * width of the number.
 */
function FundRow() {
	const step = partsOf(WinLevelCardItem);
	return (
		<Panel name="WinLevelCardItem" ref={row} width={506} height={112}>
			<WinLevelCardItem parts={step} />
			<StateSpriteFrame ref={step.sp_state} arr_frame={SHEETS} />
			<node name="level" x={-184} y={4}>
				<BodyLabel name="before" text="角色达到" size={21} y={24} />
				<node name="words" y={-10}>
					<Layout resizes spacingX={4} />
					<BodyLabel name="lb_lv" label={step.lb_lv} size={36} color={0xd8432e} />
					<BodyLabel name="after" text="级" size={24} />
				</node>
			</node>
			<SmallReward item={step.prefab} size={86} count={{ size: 21, x: 44, y: -27 }} active={false} />
			<node name="nd_reward" ref={step.nd_reward} x={-30} y={4}>
				<Layout resizes spacingX={20} />
			</node>
			<Image name="nd_get" ref={step.nd_get} path="Mark/got" x={168} y={4} />
			<AdRewardButton
				name="btn_get"
				type={EnumAdType.eAd_HudGold}
				button={step.btn_get}
				ad={step.adcpt}
				text={{ text: "领取", size: 28 }}
				width={150}
				height={76}
				x={164}
				y={4}
				active={false}
			>
				<RedPoint x={70} y={32} scale={1.15} />
			</AdRewardButton>
			<BodyLabel name="nd_no" ref={step.nd_no} text="未达成" size={28} color={0xa0622c} x={166} y={4} />
		</Panel>
	);
}

/**
 * The column heads use x -184 and -30, the same as the level and the rewards in FundRow, and the
 * head panel is as wide as a row. Move both together or the columns no longer line up. The heads
 * end at 272 + 52 = 324, 6 above the list.
 */
export default (
	<ActivityPage name="WinLevelCard">
		<WinlevelCard parts={page} />
		<Image name="scene" path="Images/Scene/fund">
			<Widget top={9} horizontalCenter={0} />
			<Panel name="state" look="plank" width={124} height={50} x={178} y={76}>
				<TitleLabel name="lb_state" label={page.lb_state} size={25} y={4} />
			</Panel>
		</Image>
		<BodyLabel name="hint" text="奖励超级丰厚的成长基金！ 不要错过哦！" size={25}>
			<Widget top={234} horizontalCenter={0} />
		</BodyLabel>
		<Panel name="heads" look="plank" width={506} height={52}>
			<Widget top={272} horizontalCenter={0} />
			<TitleLabel name="level" text="等级条件" size={24} x={-184} y={4} />
			<TitleLabel name="reward" text="成长基金奖励" size={24} x={-30} y={4} />
		</Panel>
		<ScrollList name="list" list={page.list} row={row} template={<FundRow />} spacing={6} width={510} height={520}>
			<Widget top={330} bottom={14} horizontalCenter={0} />
		</ScrollList>
	</ActivityPage>
);
