/*
 * Lays out the page of the activity window that sells a weekly and a monthly card. MonthCard draws
 * both from their props, using Strip for the captions and Items for the rewards, and leftDay
 * decides between an owned card and one for sale. ActivityHub supplies the surroundings, and the
 * hint below the cards is pinned to the bottom.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TextLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { ActivityHub } from "@/Gallery/Design/ActivityHub";

/**
 * The order matters, since Items unpacks it by position: [3, 2, 20] is item 3 in a cell of quality
 * 2, marked X20.
 */
type Item = [item: number, quality: number, count: number];

function Items({ items, ...node }: NodeAttributes & { items: Item[] }) {
	// Three cells of 72 with gaps of 4 take 224, which fits the card's 252. A fourth would need
	// 300 and stick out.
	return (
		<node {...node}>
			<Layout resizes spacingX={4} />
			{items.map(([item, quality, count]) => (
				<ItemCell
					name="prefab_item"
					quality={quality}
					size={72}
					icon={`Images/CommonIcon/Item/item_icon_${item}`}
					count={{ text: `X${count}`, size: 20, x: 32, y: -22 }}
				/>
			))}
		</node>
	);
}

/** Dark wood, for words that the game colours brightly. */
function Strip({ text, ...node }: NodeAttributes & { text: string }) {
	// The text goes through RichWords, so it may hold colour tags, as the line with the days left
	// does. The rest is spread last, so a caller can replace the name strip.
	return (
		<Panel name="strip" look="plank" width={232} height={46} {...node}>
			<RichWords name="words" text={text} size={22} y={4} align="center" />
		</Panel>
	);
}

interface Card extends NodeAttributes {
	/** 3 blue, 4 purple. */
	look: number;
	scene: string;
	title: string;
	now: Item[];
	daily: Item[];
	/**
	 * Pairs of caption and value, set against the left and right edges of the sheet.
	 */
	values: [caption: string, value: string][];
	/**
	 * Needed for an owned card as well, though it is shown just on the buy button.
	 */
	price: string;
	/** None while the card isn't owned. */
	leftDay?: number;
}

/**
 * A card counts as owned when leftDay is truthy. Then it shows the days left and a button to
 * collect with a red point; otherwise the purple button with the price. A leftDay of 0 is treated
 * like none.
 */
function MonthCard({ look, scene, title, now, daily, values, price, leftDay, ...node }: Card) {
	const left = leftDay ? `（<color=#3fff83>剩余${leftDay}天</c>）` : "";
	// Value rows go down by 58 from 88, so four stand at 88, 30, -28 and -86. The sheet reaches to
	// -123, and a fifth row at -144 would fall off it. The cat takes the room of the third and
	// fourth rows, so it appears only with fewer than three values.
	return (
		<Image path={`Images/WorkerQuality/quality${look}`} sliced width={252} height={836} {...node}>
			<Image name="scene" path={`Images/Scene/${scene}`} y={326}>
				<TitleLabel name="title" text={title} size={46} y={-46} />
			</Image>
			<Strip text="立即获得：" y={222} />
			<Items name="nd_reward1" items={now} y={157} />
			<Strip name="lb_time" text={`每日获得${left}：`} y={90} />
			<Items name="nd_reward2" items={daily} y={25} />
			<Image name="sheet" path="Window/veil" sliced width={228} height={246} y={-144}>
				<node name="nd_values">
					{values.map(([caption, value], place) => (
						<node name="value" y={88 - 58 * place}>
							<TextLabel name="caption" text={caption} size={20} anchorX={0} x={-106} />
							<BodyLabel name="words" text={value} size={21} color={0x2f8f3f} anchorX={1} x={107} />
						</node>
					))}
				</node>
				{values.length < 3 && <Image name="cat" path="Images/Scene/asleep" scale={0.5} y={-66} />}
			</Image>
			{leftDay ? (
				<ColourButton name="btn_get" text={{ text: "领取", size: 34 }} width={224} height={88} y={-338}>
					<RedPoint name="nd_red2" x={106} y={38} scale={1.2} />
				</ColourButton>
			) : (
				<ColourButton
					name="btn_buy"
					colour="purple"
					text={{ text: price, name: "lb_price", size: 25 }}
					width={228}
					height={88}
					y={-338}
				/>
			)}
		</Image>
	);
}

/**
 * The root has the same node name as the fund page, and chosen differs between them. The cards are
 * 252 wide and centred at -128 and 128, which leaves a gap of 4.
 */
export default (
	<node name="WinActivity">
		<ActivityHub chosen={2}>
			<node name="cards" width={506} height={836}>
				<Widget top={12} bottom={52} horizontalCenter={0} />
				<MonthCard
					name="week_card"
					look={3}
					scene="week_card"
					title="周卡"
					now={[
						[1, 4, 100],
						[3, 2, 20],
						[22, 2, 30],
					]}
					daily={[
						[1, 4, 30],
						[3, 2, 5],
						[21, 1, 10],
					]}
					values={[
						["离线收益", "+2小时"],
						["度假村商品价值", "+20%"],
					]}
					price="广告解锁(38/38)"
					leftDay={6}
					x={-128}
				/>
				<MonthCard
					name="month_card"
					look={4}
					scene="month_card"
					title="月卡"
					now={[
						[1, 4, 300],
						[3, 2, 40],
						[23, 3, 50],
					]}
					daily={[
						[1, 4, 60],
						[3, 2, 10],
						[22, 2, 10],
					]}
					values={[
						["离线收益", "+4小时"],
						["度假村商品价值", "+30%"],
						["小船数量上限", "+20"],
						["驿站马车", "+1"],
					]}
					price="广告解锁(41/98)"
					x={128}
				/>
			</node>
			<TextLabel name="hint" text="*周卡、月卡增益效果可同时起效、累加！" size={21} color={0xa0622c}>
				<Widget bottom={18} horizontalCenter={0} />
			</TextLabel>
		</ActivityHub>
	</node>
);
