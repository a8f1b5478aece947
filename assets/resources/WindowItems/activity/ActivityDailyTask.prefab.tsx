/*
 * Builds the page for daily tasks, with a point meter and its chests above a scrolling list of
 * tasks. `ActivityDailyTask` receives the page references, while the chest and the task row each
 * have a component and references of their own.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ActivityDailyPointBox } from "@/Logics/Windows/Item/Activity/ActivityDailyPointBox";
import { ActivityDailyTask } from "@/Logics/Windows/Item/Activity/ActivityDailyTask";
import { WinActivityDailyTaskItem } from "@/Logics/Windows/Item/Activity/WinActivityDailyTaskItem";
import { ActivityPage } from "@/Logics/Windows/Pieces/ActivityPage";
import { ActivityTaskRow } from "@/Logics/Windows/Pieces/ActivityTaskRow";

/**
 * Width of the point meter. The x of `nd_point_pos` is derived from it: -14 - 440 / 2 = -234, the
 * left end of the meter.
 */
const BAR = 440;
const page = partsOf(ActivityDailyTask);
/**
 * Node of the row template. `TaskRow` attaches it and `ScrollList` receives it, so both must use
 * this one reference.
 */
const row = ref(Node);

/**
 * Template for a chest on the meter. It starts inactive, and the page gets its component, not its
 * node, as `nd_point_box_template`.
 */
function PointBox() {
	const box = partsOf(ActivityDailyPointBox);
	return (
		<node name="point_box" width={90} height={110} active={false}>
			<ActivityDailyPointBox ref={page.nd_point_box_template} parts={box} />
			<Image name="light" ref={box.nd_light} path="Guide/rays" scale={0.4} y={8} />
			<node name="btn" ref={box.nd_btn} width={90} height={100} y={10}>
				<Button ref={box.btn} scale={PRESS} />
				{/* Placeholder that loads the texture with all chest pictures in advance. */}
				<Image name="box" sprite={box.sp_box} path="Images/Box/close_box_icon_13" scale={0.62} />
			</node>
			<BodyLabel name="point" label={box.lb_point} size={24} y={-66} />
			<RedPoint ref={box.nd_red_point} scale={1.15} x={36} y={46} />
		</node>
	);
}

/**
 * Translates the fields of `WinActivityDailyTaskItem` into the slots of the shared
 * `ActivityTaskRow`. A slot given the wrong field would still draw, but the component would change
 * the wrong piece.
 */
function TaskRow() {
	const task = partsOf(WinActivityDailyTaskItem);
	return (
		<ActivityTaskRow
			name="task"
			ref={row}
			row={{
				desc: task.lb_task_desc,
				rewards: task.nd_ly,
				cell: task.cell,
				progress: task.nd_progress,
				colour: task.ssf_progress,
				count: task.lb_progress,
				get: task.btn_get,
				red: task.nd_red_point,
				go: task.btn_go,
				got: task.sp_get_done,
			}}
		>
			<WinActivityDailyTaskItem parts={task} />
		</ActivityTaskRow>
	);
}

/**
 * The point area starts at 14 and is 196 high, so it ends at 210, and the list starts at 222. A
 * taller point area needs a larger `top` on the list.
 */
export default (
	<ActivityPage name="ActivityDailyTask">
		<ActivityDailyTask parts={page} />
		<node name="nd_activity_point" width={506} height={196}>
			<Widget top={14} horizontalCenter={0} />
			<BodyLabel name="lb_cur_point" label={page.lb_cur_point} size={28} anchorX={0} x={-236} y={74} />
			<Meter
				name="nd_point_progress"
				progress={page.nd_point_progress}
				colour="gold"
				width={BAR}
				height={30}
				x={-14}
				y={-38}
			/>
			<PointBox />
			<node name="nd_point_pos" ref={page.nd_point_pos} x={-14 - BAR / 2} y={-6} />
		</node>
		<ScrollList
			name="nd_list"
			list={page.svl_list}
			row={row}
			template={<TaskRow />}
			spacing={6}
			width={510}
			height={680}
		>
			<Widget top={222} bottom={14} horizontalCenter={0} />
		</ScrollList>
	</ActivityPage>
);
