import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";

const TABS = [
	{ icon: 7, name: "每日任务", hasNews: true, isChosen: true },
	{ icon: 6, name: "七日目标", hasNews: true },
	{ icon: 1, name: "月卡周卡" },
	{ icon: 4, name: "成长基金" },
];

function ActivityTab({
	icon,
	name,
	hasNews = false,
	isChosen = false,
	...node
}: NodeAttributes & (typeof TABS)[number]) {
	return (
		<Image name="BtnTemplate" path="Toggle/side_off" sliced width={140} height={136} {...node}>
			<Button scale={PRESS} />
			<Image name="sp_chose" path="Toggle/side_on" sliced width={140} height={136} active={isChosen} />
			<Image name="sp_icon" path={`Images/ActivityIcon/activity_icon_${icon}`} scale={1.06} x={2} y={16} />
			<TitleLabel name="caption" text={name} size={24} x={4} y={-42} />
			<RedPoint scale={1.2} x={-52} y={56} active={hasNews} />
		</Image>
	);
}

const CHESTS = [
	{ id: 13, need: 30, state: "empty" },
	{ id: 14, need: 60, state: "open" },
	{ id: 15, need: 100, state: "close" },
];

const BAR = 440;

/** Stands along the bar where its points are reached. */
function PointBox({ id, need, state }: (typeof CHESTS)[number]) {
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

interface Task extends NodeAttributes {
	text: string;
	done: number;
	total: number;
	rewards: [item: number, quality: number, count: number][];
	isGet?: boolean;
}

function TaskRow({ text, done, total, rewards, isGet = false, ...node }: Task) {
	const isComplete = done >= total;
	return (
		<Panel name="row" width={506} height={138} {...node}>
			<BodyLabel name="task_desc" text={text} size={25} anchorX={0} x={-234} y={42} />
			<node name="ly" x={-198} y={-18}>
				{rewards.map(([item, quality, count], place) => (
					<ItemCell
						quality={quality}
						size={74}
						icon={`Images/CommonIcon/Item/item_icon_${item}`}
						count={{ text: `${count}`, size: 21, x: 32, y: -22 }}
						x={82 * place}
					/>
				))}
			</node>
			<Meter
				name="progress"
				colour={isComplete ? "green" : "gold"}
				fill={done / total}
				text={{ text: `${done}/${total}`, name: "lb_progress", size: 21 }}
				width={146}
				height={30}
				x={22}
				y={-20}
			/>
			{isGet && <Image name="get_done" path="Mark/got" scale={0.92} x={176} y={-12} />}
			{isComplete && !isGet && (
				<ColourButton name="btn_get" text={{ text: "领取", size: 28 }} width={124} height={76} x={176} y={-12}>
					<RedPoint scale={1.15} x={56} y={32} />
				</ColourButton>
			)}
			{!isComplete && (
				<ColourButton
					name="btn_go"
					colour="blue"
					text={{ text: "前往", size: 28 }}
					width={124}
					height={76}
					x={176}
					y={-12}
				/>
			)}
		</Panel>
	);
}

export default (
	<node name="WinActivity">
		<PageFrame>
			<node name="ScrollBtn" bind width={140} height={800}>
				<Widget top={56} left={30} />
				{TABS.map((tab, place) => (
					<ActivityTab {...tab} y={332 - 144 * place} />
				))}
			</node>
			<Panel name="page" width={524}>
				<Widget top={34} bottom={44} left={164} />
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
			</Panel>
		</PageFrame>
	</node>
);
