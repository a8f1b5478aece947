/*
 * Builds the seven-day page inside the shared activity frame, with its own tab lit. `day` lights a
 * lantern and names the day in the caption, while `isShut` decides what fills the lower part: a
 * sleeper with the waiting time, or the masked list of goals. The rewards at the top depend on
 * `isShut` as well, not on the day.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";
import { ActivityHub } from "./ActivityHub";
import { TaskRow } from "./TaskRow";

/**
 * Indexed by `day`, which therefore runs from 0 to 6: day 0 reads 第一天. `SAG` needs an entry for
 * each of these too.
 */
const DAYS = ["一", "二", "三", "四", "五", "六", "七"];
/** How far the rope hangs down where each lantern is tied to it. */
const SAG = [0, 5, 9, 10, 9, 5, 0];

/**
 * The first set is for an open day, the second for a shut one. Each entry is item, quality and
 * count, in that order.
 */
const REWARDS = [
	[
		[3009, 3, 1],
		[1, 4, 60],
		[22, 2, 15],
	],
	[
		[1, 4, 70],
		[2, 3, 25000],
		[22, 2, 20],
	],
];

/** Seven lanterns over the town: a tap lights one of the days. */
function Lanterns({ day }: { day: number }) {
	// Lanterns are 69 apart around the fourth, from -207 to 207. The sag is subtracted, so the
	// middle one hangs 10 lower than the outer two. The red points are fixed to the first and
	// third day, whichever is lit.
	return (
		<node name="ly_btns" width={490} height={96} y={18}>
			{DAYS.map((numeral, place) => (
				<node name={`btn_${place}`} width={70} height={110} x={69 * (place - 3)} y={-SAG[place]}>
					<Button scale={PRESS} />
					<Image name="state" path={`Images/Scene/day_${place === day ? "active" : "idle"}`} />
					<TitleLabel name="day" text={`第${numeral}天`} size={20} y={-6} />
					<RedPoint x={24} y={24} scale={1.1} active={place === 0 || place === 2} />
				</node>
			))}
		</node>
	);
}

/** The goals of one day, or how long it stays shut. */
export function sevenDays({ day, isShut = false }: { day: number; isShut?: boolean }) {
	const caption = `<color=#4f2b1c>完成</c><color=#ff3f68>第${DAYS[day]}天</c><color=#4f2b1c>所有目标能获得以下奖励哦~</c>`;
	// Rows in the list start at y 214 and go down by 144, so four end at -218 - 69 = -287, just
	// inside the content's lower edge at -290. A fifth goal needs a higher content node, and then
	// a new first y as well.
	return (
		<node name="WinActivity">
			<ActivityHub chosen={1}>
				<Image name="scene" path="Images/Scene/week">
					<Widget top={9} horizontalCenter={0} />
					<Lanterns day={day} />
				</Image>
				<node name="top" width={506} height={150}>
					<Widget top={190} horizontalCenter={0} />
					<RichWords name="rt_top_desc" onPaper text={caption} size={23} align="center" y={54} />
					<node name="nd_top_rewards" x={-90} y={-18}>
						<Layout resizes spacingX={12} />
						{REWARDS[isShut ? 1 : 0].map(([item, quality, count]) => (
							<ItemCell
								quality={quality}
								size={94}
								icon={`Images/CommonIcon/Item/item_icon_${item}`}
								count={{ text: `${count}`, size: 23 }}
							/>
						))}
					</node>
					<ColourButton
						name="btn_top_get"
						colour="wood"
						text={{ text: "未完成", size: 28 }}
						width={140}
						height={76}
						x={166}
						y={-18}
					/>
				</node>
				{isShut ? (
					<node name="shut" width={506} height={420}>
						<Widget top={380} bottom={14} horizontalCenter={0} />
						<Image name="sleeper" path="Images/Scene/asleep" scale={1.2} y={40} />
						<BodyLabel name="lb_unlock_time" text="09:42:18 后解锁" size={38} y={-150} />
					</node>
				) : (
					<node name="list" width={510} height={560}>
						<Widget top={350} bottom={14} horizontalCenter={0} />
						<Mask />
						<node name="content" width={510} height={580}>
							<Widget top={0} />
							{GOALS.map((goal, place) => (
								<TaskRow {...goal} y={214 - 144 * place} />
							))}
						</node>
					</node>
				)}
			</ActivityHub>
		</node>
	);
}

/**
 * Stands below its use, which works because `sevenDays` reads it only when called; a call while
 * this module is still loading would throw. The type is taken from `TaskRow`, whose attributes
 * interface isn't exported. The first goal is complete and offers its reward, the other three show
 * the button to go there.
 */
const GOALS: Parameters<typeof TaskRow>[0][] = [
	{
		text: "新开1间店铺：杂货铺",
		done: 1,
		total: 1,
		rewards: [
			[2, 3, 2500],
			[3, 2, 4],
		],
	},
	{
		text: "和神秘商人成交2次",
		done: 1,
		total: 2,
		rewards: [
			[2, 3, 2500],
			[1, 4, 7],
		],
	},
	{
		text: "英雄到市场出售40次战利品",
		done: 26,
		total: 40,
		rewards: [
			[2, 3, 2500],
			[21, 1, 7],
		],
	},
	{
		text: "招待360位英雄",
		done: 214,
		total: 360,
		rewards: [
			[2, 3, 2500],
			[3, 2, 4],
		],
	},
];
