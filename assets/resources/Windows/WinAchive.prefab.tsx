/*
 * Lays out the achievement window: the statue with its level, a row of statue tabs, and the list
 * of achievements. StatueTab and AchievementRow tie their elements to item components through
 * parts objects, while the window's own elements are marked with bind and a name. The statue's
 * experience is shown by an ItemValueComponent that shares two references with the meter.
 * ScrollList uses AchievementRow as its template.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { GreyButton } from "@/Components/Pieces/GreyButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Toggle } from "@/Engine/Controls/Toggle";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { EnumItemValueType } from "@/Logics/Components/EnumItemValueType";
import { ItemValueComponent } from "@/Logics/Components/ItemValueComponent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { AchiveBuildItem } from "@/Logics/Windows/Item/achive/AchiveBuildItem";
import { AchiveListItem } from "@/Logics/Windows/Item/achive/AchiveListItem";
import { LevelUpAnimation } from "@/Logics/Windows/Pieces/LevelMeter";

/**
 * Size of a tab and of its selected picture, which must cover the normal one completely. The
 * height also sets that of the tab row.
 */
const TAB = { width: 156, height: 118 };
/**
 * Size of the progress bar in a row. The green picture for a full bar is 6 smaller both ways, 264
 * by 24, which leaves a rim of 3 on every side.
 */
const BAR = { width: 270, height: 30 };
/**
 * Place shared by the claim button and its grey counterpart. The mark for a claimed reward has the
 * same x and y.
 */
const BUTTON = { width: 140, height: 76, x: 204, y: -22 };

/**
 * Set on the root of AchievementRow and handed to ScrollList, so the list knows the row node of
 * its template.
 */
const row = ref(Node);
/**
 * Links between the meter in Statue, which puts them on its label and bar, and the
 * ItemValueComponent, which receives them to show the value.
 */
const [exp, expBar] = [ref(Label), ref(Sprite)];

/**
 * Order matters here: the selected picture comes after the background and hides it, while the icon
 * and the lock come later still and stay visible on both.
 */
function StatueTab() {
	const tab = partsOf(AchiveBuildItem);
	return (
		<Image name="buildItem" bind sprite={tab.sp_quality} path="Toggle/tab_off" sliced {...TAB}>
			<AchiveBuildItem parts={tab} />
			<Button ref={tab.btn_chooose} scale={PRESS} />
			<Image name="choose" ref={tab.nd_choose} path="Toggle/tab_on" sliced {...TAB} />
			<Image name="icon" sprite={tab.sp_icon} scale={0.57} y={4} />
			<Image name="lock" ref={tab.nd_lock} path="Mark/lock" scale={0.9} x={42} y={-24} />
		</Image>
	);
}

/**
 * The tick reference is local and connects the Toggle with the picture it switches. The rewards
 * start with the diamond and achievement experience icons, whose paths are built from the item
 * type. Claim button, grey button and claimed mark overlap, so the item component has to keep one
 * visible. The description shrinks to stay within its 280 by 32 box.
 */
function AchievementRow() {
	const item = partsOf(AchiveListItem);
	const tick = ref(Node);
	return (
		<Panel name="AchiveListItem" ref={row} sprite={item.sp_quality} width={636} height={142}>
			<AchiveListItem parts={item} />
			<Image name="icon" sprite={item.sp_icon} scale={1.2} x={-262} y={6} />
			<node name="compelte" x={-231} y={-20}>
				<Toggle ref={item.tgl_compelte} tick={tick} />
				<Image name="tick" ref={tick} path="Mark/tick" scale={0.74} />
			</node>
			<BodyLabel
				name="lb_info"
				label={item.lb_info}
				size={26}
				align="left"
				width={280}
				height={32}
				fit="shrink"
				anchorX={0}
				x={-204}
				y={42}
			/>
			<BodyLabel name="lb_skill" label={item.lb_skill} size={23} color={0x2f8f3f} anchorX={0} x={-204} y={8} />
			<Meter name="bar" colour="gold" bar={{ sprite: item.sp_bar }} {...BAR} x={-70} y={-30}>
				<Image
					name="full"
					ref={item.nd_bar_full}
					path="Bar/green"
					sliced
					width={BAR.width - 6}
					height={BAR.height - 6}
				/>
				<TitleLabel name="lb_exp" label={item.lb_exp} size={21} />
			</Meter>
			<node name="rewards" x={198} y={44}>
				<BodyLabel name="head" text="成就奖励" size={20} color={0xa0622c} x={-74} />
				<Image
					name="reward1"
					sprite={item.sp_reward1}
					path={`Images/CommonIcon/Item/item_icon_${EnumItemType.eDiamond}`}
					width={36}
					height={36}
					x={-14}
				/>
				<BodyLabel name="lb_reward1" label={item.lb_reward1} size={24} x={18} />
				<Image
					name="reward2"
					sprite={item.sp_reward2}
					path={`Images/CommonIcon/Item/item_icon_${EnumItemType.eAchiveExp}`}
					width={36}
					height={36}
					x={54}
				/>
				<BodyLabel name="lb_reward2" label={item.lb_reward2} size={24} x={86} />
			</node>
			<Image name="get" ref={item.nd_get} path="Mark/got" x={204} y={-22} />
			<ColourButton name="btn_get" button={item.btn_get} text={{ text: "领取", size: 29 }} {...BUTTON}>
				<RedPoint name="red_point" ref={item.nd_red_point} x={64} y={32} scale={1.15} />
			</ColourButton>
			<GreyButton name="wait" ref={item.nd_wait} text={{ text: "领取", size: 29 }} {...BUTTON} />
		</Panel>
	);
}

/** Picture of the hero statue on the town square, with the progress to the next level. */
function Statue() {
	// Made before the picture because it is passed as a child of the meter's label. With the
	// progress type it needs both the label and the bar.
	const badges = (
		<ItemValueComponent
			key={EnumItemType.eAchiveExp}
			type={EnumItemValueType.progress}
			isAnim
			label={exp}
			progress={expBar}
		/>
	);
	// The rays come before the icon so that they shine from behind the statue. The icon has no
	// picture path here; it is marked with bind.
	return (
		<Image name="scene" path="Images/Scene/plaza">
			<Widget top={34} horizontalCenter={0} />
			<Image name="rays" path="Guide/rays" scale={0.84} />
			<Image name="icon" bind scale={1.36} y={6} />
			<Panel name="now" look="plank" width={214} height={118} x={-200} y={-66}>
				<node name="lines" y={3}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={8} />
					<TitleLabel name="head" text="当前雕像" size={26} />
					<Meter
						name="level"
						colour="blue"
						text={{ name: "exp", bind: true, size: 22, label: exp, children: badges }}
						bar={{ name: "bar", bind: true, sprite: expBar }}
						width={180}
						height={34}
					/>
				</node>
			</Panel>
			<Panel name="hint" look="plank" width={214} height={92} x={200} y={-78}>
				<TitleLabel name="words" text="完成成就任务可获得更多经验！" size={22} width={160} fit="wrap" y={3} />
			</Panel>
		</Image>
	);
}

/**
 * The tab row is 633 wide, exactly four tabs of 156 with three gaps of 3, though it holds a single
 * StatueTab here. It ends at 338 + 118 = 456, 6 below the top of the sheet; the sheet comes later
 * and so covers the lower edge of the tabs. The list ends 10 above the sheet's bottom.
 * LevelUpAnimation stands after the frame, so it appears above the whole page.
 */
export default (
	<node name="WinAchive">
		<WindowCommonAction />
		<PageFrame title={{ name: "lv", bind: true }} close="Close">
			<Statue />
			<node name="build" bind width={633} height={TAB.height}>
				<Widget top={338} horizontalCenter={0} />
				<Layout spacingX={3} />
				<StatueTab />
			</node>
			<Panel name="sheet" width={656}>
				<Widget top={450} bottom={36} horizontalCenter={0} />
			</Panel>
			<node name="title" width={600} height={44}>
				<Widget top={462} horizontalCenter={0} />
				<Heading name="task" bind size={28} width={600} />
			</node>
			<ScrollList name="list" bind row={row} template={<AchievementRow />} spacing={6} width={640} height={400}>
				<Widget top={510} bottom={46} horizontalCenter={0} />
			</ScrollList>
		</PageFrame>
		<LevelUpAnimation />
	</node>
);
