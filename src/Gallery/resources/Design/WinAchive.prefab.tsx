/*
 * Lays out the achievement page with sample data: the current statue with its experience, a tab
 * for each statue, and a masked list of achievements. `StatueTab` derives its look from `LEVEL`,
 * and `AchievementRow` derives its look from its progress and `isGet`. The other numbers, such as
 * the 0.56 beside "200/360", are written by hand and must be kept in step.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";
import { GreyButton } from "@/Gallery/Design/GreyButton";

/**
 * Level of the chosen tab. The page title and the large statue picture contain their own 2, so
 * they must change together with this.
 */
const LEVEL = 2;
/**
 * Shared by both tab pictures, so that the chosen one covers the other exactly.
 */
const TAB = { width: 156, height: 118 };

/** A tab for each material that the statue can be cast in. */
function StatueTab({ level, ...node }: NodeAttributes & { level: number }) {
	// Tabs above the current level get a lock and a dark tint, while 0xffffff keeps the colours of
	// the picture. With `LEVEL` 2, tab 1 is plain, tab 2 is chosen, and tabs 3 and 4 are shut.
	const isShut = level > LEVEL;
	return (
		<Image name="buildItem" path="Toggle/tab_off" sliced {...TAB} {...node}>
			<Button scale={PRESS} />
			<Image name="choose" path="Toggle/tab_on" sliced {...TAB} active={level === LEVEL} />
			<Image
				name="icon"
				path={`Images/Achievement/statue_icon_${level}`}
				color={isShut ? 0x9a7a66 : 0xffffff}
				scale={0.57}
				y={4}
			/>
			<Image name="lock" path="Mark/lock" scale={0.9} x={42} y={-24} active={isShut} />
		</Image>
	);
}

/**
 * Shared by the coloured and the grey button, so that the button stays in place when an
 * achievement is completed. The picture `get` uses the same x and y.
 */
const BUTTON = { width: 140, height: 76, x: 204, y: -22 };

interface Achievement extends NodeAttributes {
	/**
	 * Number in the name of the achievement picture.
	 */
	icon: number;
	text: string;
	skill: string;
	done: number;
	/**
	 * Must be above zero, because the bar is filled to `done / total`.
	 */
	total: number;
	/**
	 * Whether the reward has been taken. Set it only on a completed row: otherwise the mark and
	 * the grey button would both appear in the same place.
	 */
	isGet?: boolean;
}

/**
 * One achievement in one of three states: unfinished with a grey button, complete with a button
 * and red point, or complete with the mark for a taken reward. For example, 1840 of 3000 fills the
 * bar to about 0.61 in gold and shows the grey button.
 */
function AchievementRow({ icon, text, skill, done, total, isGet = false, ...node }: Achievement) {
	// Reaching the total exactly is enough: 2000 of 2000 is complete.
	const isComplete = done >= total;
	return (
		<Panel name="row" width={636} height={142} {...node}>
			<Image name="icon" path={`Images/Achievement/achievement_icon_${icon}`} scale={1.2} x={-262} y={6}>
				<Image name="compelte" path="Mark/tick" scale={0.62} x={26} y={-22} active={isComplete} />
			</Image>
			<BodyLabel name="lb_info" text={text} size={26} anchorX={0} x={-204} y={42} />
			<BodyLabel name="lb_skill" text={skill} size={23} color={0x2f8f3f} anchorX={0} x={-204} y={8} />
			<Meter
				name="bar"
				colour={isComplete ? "green" : "gold"}
				fill={done / total}
				text={{ text: `${done}/${total}`, name: "lb_exp", size: 21 }}
				width={270}
				height={30}
				x={-70}
				y={-30}
			/>
			<node name="rewards" x={198} y={44}>
				<BodyLabel name="head" text="成就奖励" size={20} color={0xa0622c} x={-74} />
				<Image name="reward1" path="Images/CommonIcon/Item/item_icon_1" width={36} height={36} x={-14} />
				<BodyLabel name="lb_reward1" text="20" size={24} x={18} />
				<Image name="reward2" path="Images/CommonIcon/Item/item_icon_6" width={36} height={36} x={54} />
				<BodyLabel name="lb_reward2" text="20" size={24} x={86} />
			</node>
			{isGet && <Image name="get" path="Mark/got" x={204} y={-22} />}
			{isComplete && !isGet && (
				<ColourButton name="btn_get" text={{ text: "领取", size: 29 }} {...BUTTON}>
					<RedPoint name="red_point" x={64} y={32} scale={1.15} />
				</ColourButton>
			)}
			{!isComplete && <GreyButton name="btn_get" text={{ text: "领取", size: 29 }} {...BUTTON} />}
		</Panel>
	);
}

/**
 * Tabs are centred by subtracting 2.5, the middle of the levels 1 to 4, so they stand at -238.5,
 * -79.5, 79.5 and 238.5. A fifth tab needs a new middle and a smaller step. The rows are 142 high
 * and 148 apart, which leaves a gap of 6.
 */
export default (
	<node name="WinAchive">
		<PageFrame title={{ text: "英雄雕像Lv.2", name: "lv", bind: true }} close="Close">
			<Image name="scene" path="Images/Scene/plaza">
				<Widget top={34} horizontalCenter={0} />
				<Image name="rays" path="Guide/rays" scale={0.84} y={0} />
				<Image name="icon" bind path="Images/Achievement/statue_icon_2" scale={1.36} y={6} />
				<Panel name="now" look="plank" width={214} height={118} x={-200} y={-66}>
					<TitleLabel name="head" text="当前雕像" size={26} y={28} />
					<Meter
						name="exp"
						colour="blue"
						fill={0.56}
						text={{ text: "200/360", name: "exp", bind: true, size: 22 }}
						bar={{ name: "bar", bind: true }}
						width={180}
						height={34}
						y={-16}
					/>
				</Panel>
				<Panel name="hint" look="plank" width={214} height={92} x={200} y={-78}>
					<TitleLabel name="words" text="完成成就任务可获得更多经验！" size={22} width={160} fit="wrap" y={3} />
				</Panel>
			</Image>
			<node name="build" bind width={640} height={118}>
				<Widget top={338} horizontalCenter={0} />
				{[1, 2, 3, 4].map((level) => (
					<StatueTab level={level} x={159 * (level - 2.5)} />
				))}
			</node>
			<Panel name="sheet" width={656}>
				<Widget top={450} bottom={36} horizontalCenter={0} />
			</Panel>
			<node name="title" width={600} height={44}>
				<Widget top={462} horizontalCenter={0} />
				<Heading name="task" bind text="白银雕像成就任务(4/21)" size={28} width={600} />
			</node>
			<node name="list" bind width={640} height={400}>
				<Widget top={510} bottom={46} horizontalCenter={0} />
				<Mask />
				<node name="content" width={640} height={440}>
					<Widget top={0} />
					<AchievementRow icon={7} text="卖出2000杯麦酒" skill="麦酒售价+15%" done={2000} total={2000} y={144} />
					<AchievementRow icon={4} text="英雄打败3000只怪物" skill="全镇商品售价+3%" done={1840} total={3000} y={-4} />
					<AchievementRow icon={6} text="驿站发出60趟马车" skill="驿站马车速度+5%" done={22} total={60} y={-152} />
				</node>
			</node>
		</PageFrame>
	</node>
);
