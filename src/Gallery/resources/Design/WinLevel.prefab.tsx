/*
 * Builds the promotion window: the next title on top, the rewards it brings, the tasks it demands
 * and a meter of how many are done. The rewards are mapped from a table, while the tasks are
 * written out one by one as TaskRow elements. A row works out its own look from done, total and
 * isGet, but the meter at the foot knows nothing of the rows. Its fill and its text are set by
 * hand and have to be kept in step with them.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";

/**
 * The item number ends the icon path, so 5002 loads item_icon_5002. Five cells of 108 with four
 * gaps of 16 and the left padding of 18 take 622 of the row's 640, so a sixth would not fit at
 * this size.
 */
const REWARDS: [item: number, quality: number, name: string, count: number][] = [
	[2, 1, "金币", 20000],
	[1, 4, "元宝", 35],
	[3, 2, "召集令", 25],
	[22, 2, "蓝玉牌", 20],
	[5002, 2, "蓝福袋", 1],
];

interface Task extends NodeAttributes {
	text: string;
	/**
	 * Number of the reward's icon. It also picks the cell's quality: item 1 gets 4, every other
	 * item gets 1.
	 */
	item: number;
	count: number;
	/**
	 * Progress so far, in the same unit as total. It is printed as it is and also divided by total
	 * for the bar.
	 */
	done: number;
	/**
	 * Must be above zero: with 0 of 0 the row would count as complete while the bar's fill became
	 * NaN.
	 */
	total: number;
	/**
	 * The reward has been taken. This is not derived from the progress, so set it just on rows
	 * where done has reached total; otherwise the mark and the go button land on the same spot.
	 */
	isGet?: boolean;
}

/** A wooden tablet with one thing to do. */
function TaskRow({ text, item, count, done, total, isGet = false, ...node }: Task) {
	// Decides the text colour, the bar colour and the button. With the sample rows, 200000/200000
	// and isGet shows the mark, 4/4 shows the claim button with its red point, and 86/120 shows
	// the go button with a red count and a gold bar filled to about 0.72.
	const isComplete = done >= total;
	return (
		<Panel name="task" look={isGet ? "plank_done" : "plank"} width={644} height={110} {...node}>
			<ItemCell
				name="reward"
				quality={item === 1 ? 4 : 1}
				size={82}
				icon={`Images/CommonIcon/Item/item_icon_${item}`}
				x={-268}
				y={5}
			/>
			<TitleLabel name="reward_num" text={`${count}`} size={22} x={-268} y={-28} />
			<RichWords
				name="info"
				text={`${text}<color=${isComplete ? "#3fff83" : "#ff3f68"}>(${done}/${total})</color>`}
				size={25}
				width={376}
				fit="shrink"
				x={-28}
				y={22}
			/>
			<Meter
				name="bar"
				colour={isComplete ? "green" : "gold"}
				fill={done / total}
				width={372}
				height={22}
				x={-30}
				y={-14}
			/>
			{isGet && <Image name="sp_get" path="Mark/got" x={240} y={4} />}
			{isComplete && !isGet && (
				<ColourButton name="get" text={{ text: "领取", size: 29 }} width={132} height={76} x={238} y={4}>
					<RedPoint scale={1.15} x={60} y={32} />
				</ColourButton>
			)}
			{!isComplete && (
				<ColourButton name="go" colour="blue" text={{ text: "前往", size: 29 }} width={132} height={76} x={238} y={4} />
			)}
		</Panel>
	);
}

/**
 * The rows step down by 114 from -58 to -400, which leaves 4 between tablets of height 110. Two of
 * the four rows are complete, hence 2/4 and a fill of 0.5 in the meter; changing a row's done or
 * total means changing both of those too.
 */
export default (
	<node name="WinLevel">
		<CloseArea name="close" />
		<Image name="player" bind path="Window/frame" sliced width={710} height={1016} y={-34}>
			<InputBlocker />
			<Image name="rays" path="Guide/rays" scale={0.9} y={474} />
			<Image name="Icon" bind path="Images/PlayerLevel/title_icon_2" scale={1.7} y={500} />
			<Image name="lv_icon" path="Images/PlayerLevel/title_step_5" scale={1.5} y={414} />
			<Panel name="line" look="plank" width={600} height={64} y={352}>
				<RichWords
					name="lv"
					bind
					text="升至<color=#3fff83> [会长助理] </color>可获得以下奖励："
					size={26}
					y={4}
					align="center"
				/>
			</Panel>
			<Heading text="进阶奖励" y={294} />
			<node name="reward" bind width={640} height={150} y={208}>
				<Layout spacingX={16} paddingLeft={18} />
				{REWARDS.map(([item, quality, name, count]) => (
					<ItemCell
						name="rewardItem"
						quality={quality}
						size={108}
						icon={`Images/CommonIcon/Item/item_icon_${item}`}
						count={{ text: `X${count}`, size: 22, y: -34 }}
					>
						<BodyLabel name="name" text={name} size={22} y={-68} />
					</ItemCell>
				))}
			</node>
			<Heading text="进阶条件" y={102} />
			<node name="task_list" bind y={78}>
				<TaskRow text="英雄在镇上花掉金币" item={2} count={8000} done={200000} total={200000} isGet y={-58} />
				<TaskRow text="炼丹室安排职员" item={2} count={8000} done={4} total={4} y={-172} />
				<TaskRow text="英雄到市场出售战利品" item={22} count={20} done={86} total={120} y={-286} />
				<TaskRow text="驿站发出马车" item={1} count={25} done={2} total={6} y={-400} />
			</node>
			<Meter
				name="progress"
				bind
				colour="blue"
				fill={0.5}
				width={460}
				height={38}
				y={-402}
				text={{ text: "进阶职称(2/4)", name: "progress_val", bind: true, size: 24 }}
			/>
			<RichWords
				name="hint"
				onPaper
				text="<color=#ff3f68>进阶</color>后可解锁更多建筑哦~"
				size={23}
				y={-440}
				align="center"
			/>
		</Image>
	</node>
);
