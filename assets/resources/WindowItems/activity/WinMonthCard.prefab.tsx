/*
 * Lays out the week card and the month card side by side, with a hint below them. Both come from
 * Card, which builds the rewards, the bonus table and the buttons, and ties them to a
 * MonthCardItem through a parts object of its own. The page component reaches the two items
 * through week_card and month_card. Items and Strip are small helpers for the reward rows and the
 * headings above them.
 */
import { ChangingButton } from "@/Components/Pieces/ChangingButton";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import type { Node } from "@/Engine/Scene/Node";
import type { RichText } from "@/Engine/Text/RichText";
import { MonthCardItem } from "@/Logics/Windows/Item/Activity/MonthCardItem";
import { WinMonthCard } from "@/Logics/Windows/Item/Activity/WinMonthCard";
import { ActivityPage } from "@/Logics/Windows/Pieces/ActivityPage";
import { SmallReward } from "@/Logics/Windows/Pieces/SmallReward";

const page = partsOf(WinMonthCard);
/**
 * Shared by the claim and the buy button, which lie exactly on top of each other in the lower
 * block. The red points at x 106, y 38 sit just inside the corner at 114, 44.
 */
const BUTTON = { width: 228, height: 88 };

/**
 * An empty row for rewards. The reference comes in as row and is set on the node, and the Layout
 * puts whatever is added side by side with gaps of 4.
 */
function Items({ row, ...node }: NodeAttributes & { row: Node }) {
	return (
		<node ref={row} {...node}>
			<Layout resizes spacingX={4} />
		</node>
	);
}

/** Text on dark wood, because its bright colours would be hard to read on paper. */
function Strip({ text, rich, ...node }: NodeAttributes & { text?: string; rich?: RichText }) {
	// The caller's attributes are spread last, so they replace the name, look and size given here.
	// Callers pass either text for fixed words or rich for words that the card component sets.
	return (
		<Panel name="strip" look="plank" width={232} height={46} {...node}>
			<RichWords name="words" text={text} rich={rich} size={22} y={4} align="center" />
		</Panel>
	);
}

interface CardAttributes extends NodeAttributes {
	/**
	 * Reference from the page's parts, which Card sets on the MonthCardItem it creates.
	 */
	card: MonthCardItem;
	/** Number in the name of the background picture. */
	look: number;
	title: string;
	/** Names of the bonuses that the card gives. */
	captions: string[];
}

/**
 * The name of the card is also part of a picture path: week_card loads Images/Scene/week_card, so
 * renaming a card changes its picture. Bonus lines start at y 88 and go down by 58, which gives
 * 88, 30, -28 and -86 for four captions. A fifth would be at -144, below the sheet's lower edge at
 * -123. Captions and values are built from the same array, so the value at an index belongs to the
 * caption at that index.
 */
function Card({ card, look, title, captions, children, ...node }: CardAttributes) {
	const parts = partsOf(MonthCardItem);
	const bonuses = captions.map((caption, index) => ({ caption, y: 88 - 58 * index }));
	return (
		<Image path={`Images/WorkerQuality/quality${look}`} sliced width={252} height={836} {...node}>
			<Widget top={0} bottom={0} />
			<MonthCardItem ref={card} parts={parts} />
			<SmallReward
				name="prefab_item"
				item={parts.prefab_item}
				size={72}
				count={{ size: 20, x: 32, y: -22 }}
				active={false}
			/>
			<node name="upper" width={252} height={440}>
				<Widget top={0} />
				<Image name="scene" path={`Images/Scene/${node.name}`} y={128}>
					<TitleLabel name="title" text={title} size={46} y={-46} />
				</Image>
				<Strip text="立即获得：" y={24} />
				<Items name="nd_reward1" row={parts.nd_reward1} y={-41} />
				<Strip rich={parts.lb_time} y={-108} />
				<Items name="nd_reward2" row={parts.nd_reward2} y={-173} />
				<Image name="nd_get" ref={parts.nd_get} path="Mark/got" y={-173} />
			</node>
			<Image name="sheet" path="Window/veil" sliced width={228} height={246}>
				<Widget top={439} bottom={151} />
				<node name="lines" width={228} height={246}>
					<Widget top={0} />
					{bonuses.map(({ caption, y }) => (
						<TextLabel name="caption" text={caption} size={20} anchorX={0} x={-106} y={y} />
					))}
					<node name="nd_values" ref={parts.nd_values}>
						{bonuses.map(({ y }) => (
							<BodyLabel name="value" size={21} color={0x2f8f3f} anchorX={1} x={107} y={y} />
						))}
					</node>
				</node>
				{children}
			</Image>
			<node name="lower" width={252} height={160}>
				<Widget bottom={0} />
				<ChangingButton
					name="btn_get"
					button={parts.btn_get}
					look={parts.look_get}
					colours={["green"]}
					text={{ text: "领取", size: 34 }}
					{...BUTTON}
				>
					<RedPoint name="nd_red2" ref={parts.nd_red2} x={106} y={38} scale={1.2} />
				</ChangingButton>
				<ColourButton
					name="btn_buy"
					button={parts.btn_buy}
					colour="purple"
					text={{ label: parts.lb_price, size: 25 }}
					{...BUTTON}
				>
					<RedPoint name="nd_red1" ref={parts.nd_red1} x={106} y={38} scale={1.2} />
				</ColourButton>
			</node>
		</Image>
	);
}

/**
 * Cards 252 wide at x -128 and 128 leave a gap of 4 between them. The week card has two captions,
 * so the lower part of its sheet is free for the cat, which Card places there as a child.
 */
export default (
	<ActivityPage name="WinMonthCard">
		<WinMonthCard parts={page} />
		<node name="cards" width={506} height={836}>
			<Widget top={12} bottom={52} horizontalCenter={0} />
			<Card
				name="week_card"
				card={page.week_card}
				look={3}
				title="周卡"
				captions={["离线收益", "度假村商品价值"]}
				x={-128}
			>
				<Image name="cat" path="Images/Scene/asleep" scale={0.5}>
					<Widget bottom={2} />
				</Image>
			</Card>
			<Card
				name="month_card"
				card={page.month_card}
				look={4}
				title="月卡"
				captions={["离线收益", "度假村商品价值", "小船数量上限", "驿站马车"]}
				x={128}
			/>
		</node>
		<TextLabel name="hint" text="*周卡、月卡增益效果可同时起效、累加！" size={21} color={0xa0622c}>
			<Widget bottom={18} horizontalCenter={0} />
		</TextLabel>
	</ActivityPage>
);
