/*
 * Lays out the activity page inside `ActivityHub`: a bar of points with chests along it, and a
 * masked list of tasks below. The 65 points are written both in the label and as the fill of the
 * bar. The states of the chests are sample data too and are not computed from the points.
 */
import { Button } from "@/Components/Button/Button";
import { PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";
import { ActivityHub } from "@/Gallery/Design/ActivityHub";
import { TaskRow } from "@/Gallery/Design/TaskRow";

/**
 * `need` is the number of points out of 100. `state` is also the first part of the picture's name,
 * as in `open_box_icon_14`, so a new state needs a picture for each chest that uses it.
 */
const CHESTS = [
	{ id: 13, need: 30, state: "empty" },
	{ id: 14, need: 60, state: "open" },
	{ id: 15, need: 100, state: "close" },
];

/**
 * Length of the bar for 100 points. `point_pos` starts at the left end of the bar, at -14 - 220 =
 * -234, and the chests count from there.
 */
const BAR = 440;

/** Stands along the bar where its points are reached. */
function PointBox({ id, need, state }: (typeof CHESTS)[number]) {
	// For 60 points, x = 0.6 * 440 - 10 = 254. Only an open chest gets rays, a tilt and a visible
	// red point.
	return (
		<node name="point" x={(need / 100) * BAR - 10} width={90} height={110}>
			{state === "open" && <Image name="light" path="Guide/rays" scale={0.4} y={8} />}
			<Image
				name="btn"
				path={`Images/Box/${state}_box_icon_${id}`}
				scale={0.62}
				y={10}
				angle={state === "open" ? -8 : 0}
			>
				<Button scale={PRESS} />
			</Image>
			<BodyLabel name="words" text={`${need}`} size={24} y={-66} />
			<RedPoint name="red_point" scale={1.15} x={36} y={46} active={state === "open"} />
		</node>
	);
}

/**
 * The tasks stand 144 apart, from 262 down to -314, so a further one belongs at -458.
 */
export default (
	<node name="WinActivity">
		<ActivityHub chosen={0}>
			<node name="activity_point" width={506} height={196}>
				<Widget top={14} horizontalCenter={0} />
				<BodyLabel name="cur_point" text="当前活跃度：65" size={28} anchorX={0} x={-236} y={74} />
				<Meter name="point_progress" colour="gold" fill={0.65} width={BAR} height={30} x={-14} y={-38} />
				<node name="point_pos" x={-14 - BAR / 2} y={-6}>
					{CHESTS.map(PointBox)}
				</node>
			</node>
			<node name="list" width={510} height={680}>
				<Widget top={230} bottom={14} horizontalCenter={0} />
				<Mask />
				<TaskRow
					text="英雄到市场出售40次战利品"
					done={40}
					total={40}
					rewards={[
						[7, 1, 5],
						[2, 3, 3800],
					]}
					y={262}
				/>
				<TaskRow
					text="卖出20面盾牌"
					done={12}
					total={20}
					rewards={[
						[7, 1, 5],
						[2, 3, 3500],
					]}
					y={118}
				/>
				<TaskRow
					text="英雄打败60只怪物"
					done={31}
					total={60}
					rewards={[
						[7, 1, 5],
						[2, 3, 3800],
					]}
					y={-26}
				/>
				<TaskRow
					text="防具商店卖出30件货物"
					done={30}
					total={30}
					rewards={[
						[7, 1, 5],
						[2, 3, 3500],
					]}
					isGet
					y={-170}
				/>
				<TaskRow
					text="灵溪剑门英雄在镇上花掉1200金币"
					done={1200}
					total={1200}
					rewards={[
						[7, 1, 5],
						[2, 3, 2600],
					]}
					isGet
					y={-314}
				/>
			</node>
		</ActivityHub>
	</node>
);
