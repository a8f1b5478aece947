/*
 * Lays out the seven-day goal page: a picture with day tabs, a top reward with its button, a list
 * of goals, and a panel for a locked day. The page component gets its elements through the shared
 * parts object. Lantern and GoalRow are patterns for repeated elements and have parts objects of
 * their own, made anew on each call.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { ChangingButton } from "@/Components/Pieces/ChangingButton";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { ActivitySevenDayGoal } from "@/Logics/Windows/Item/Activity/ActivitySevenDayGoal";
import { SevenDayGoalItem } from "@/Logics/Windows/Item/Activity/SevenDayGoalItem";
import { SevenDayTab } from "@/Logics/Windows/Item/Activity/SevenDayTab";
import { ActivityPage } from "@/Logics/Windows/Pieces/ActivityPage";
import { ActivityTaskRow } from "@/Logics/Windows/Pieces/ActivityTaskRow";
import { SmallReward } from "@/Logics/Windows/Pieces/SmallReward";

const page = partsOf(ActivitySevenDayGoal);
/**
 * Joins two places: GoalRow sets this reference on its root node, and ScrollList receives the same
 * reference next to the template. Without it the list would not know which node is the row.
 */
const row = ref(Node);
/**
 * Indexed by state: 0 is the idle picture and 1 the active one. The idle picture is also the one
 * that Lantern starts with.
 */
const LANTERNS = [picture("Images/Scene/day_idle"), picture("Images/Scene/day_active")];

/**
 * Pattern for a day tab. It is inactive and lies beside ly_btns, not inside it, so the pattern
 * itself takes no place in the row of tabs.
 */
function Lantern() {
	const tab = partsOf(SevenDayTab);
	return (
		<node name="btn_temp" width={70} height={110} active={false}>
			<SevenDayTab ref={page.nd_btn_temp} parts={tab} />
			<Button ref={tab.btn} scale={PRESS} />
			<Image name="state" path="Images/Scene/day_idle">
				<StateSpriteFrame ref={tab.ssf_state} arr_frame={LANTERNS} />
			</Image>
			<TitleLabel name="day" label={tab.lb_day} size={20} y={-6} />
			<RedPoint x={24} y={24} scale={1.1}>
				<RedPointComponent ref={tab.redPoint} />
			</RedPoint>
		</node>
	);
}

/**
 * Translates the names of SevenDayGoalItem's parts into the slots of the shared task row, for
 * example sp_get_done into got. A part left out here would have no element behind it.
 */
function GoalRow() {
	const goal = partsOf(SevenDayGoalItem);
	return (
		<ActivityTaskRow
			name="goal"
			ref={row}
			row={{
				desc: goal.lb_desc,
				rewards: goal.nd_ly,
				cell: goal.pb_item,
				progress: goal.progress,
				colour: goal.ssf_progress,
				count: goal.lb_progress,
				get: goal.btn_get,
				go: goal.btn_go,
				got: goal.sp_get_done,
			}}
		>
			<SevenDayGoalItem parts={goal} />
		</ActivityTaskRow>
	);
}

/**
 * The lock panel and the list cover nearly the same area, both down to 14 from the bottom, so they
 * are meant to be shown in turn. In the top block the three rewards take 3 * 94 + 2 * 12 = 306;
 * centred at x -90 they end at 63, clear of the button, whose left edge is at 166 - 70 = 96. The
 * mark sp_top_get has the same position as that button.
 */
export default (
	<ActivityPage name="ActivitySevenDayGoal">
		<ActivitySevenDayGoal parts={page} />
		<Image name="scene" path="Images/Scene/week">
			<Widget top={9} horizontalCenter={0} />
			<Lantern />
			<node name="ly_btns" ref={page.ly_btns} width={490} height={96} y={18} />
		</Image>
		<node name="top" width={506} height={150}>
			<Widget top={190} horizontalCenter={0} />
			<RichWords name="rt_top_desc" rich={page.rt_top_desc} onPaper size={23} align="center" y={54} />
			<node name="nd_top_rewards" ref={page.nd_top_rewards} x={-90} y={-18}>
				<Layout resizes spacingX={12} />
				{[0, 1, 2].map(() => (
					<SmallReward size={94} count={{ size: 23 }} />
				))}
			</node>
			<ChangingButton
				name="btn_top_get"
				button={page.btn_top_get}
				look={page.look_top_get}
				colours={["wood", "green"]}
				text={{ text: "未完成", size: 28 }}
				width={140}
				height={76}
				x={166}
				y={-18}
			>
				<RedPoint name="sp_red" ref={page.sp_red} scale={1.15} x={64} y={32} />
			</ChangingButton>
			<Image name="sp_top_get" ref={page.sp_top_get} path="Mark/got" x={166} y={-18} />
		</node>
		<node name="lock" ref={page.nd_lock} width={506} height={420}>
			<Widget top={380} bottom={14} horizontalCenter={0} />
			<Image name="sleeper" path="Images/Scene/asleep" scale={1.2} y={40} />
			<BodyLabel name="lb_unlock_time" label={page.lb_unlock_time} size={38} y={-150} />
		</node>
		<ScrollList
			name="list"
			list={page.ScrollViewLayout_list}
			row={row}
			template={<GoalRow />}
			spacing={6}
			width={510}
			height={560}
		>
			<Widget top={350} bottom={14} horizontalCenter={0} />
		</ScrollList>
	</ActivityPage>
);
