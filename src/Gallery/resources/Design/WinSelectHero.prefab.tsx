/*
 * Builds the window for picking a hero: a ribbon with the request and a grid of cards. HEROES
 * supplies the sample data, HeroCard turns one entry into a card, and Target draws each of the
 * goods that the hero wants. Whether a card is chosen is read from its entry alone, so the cards
 * share no state.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";

interface Hero {
	/**
	 * Chooses the portrait, so 11 loads hero_body_11. It is not shown as text.
	 */
	id: number;
	school: string;
	/**
	 * Picture and name are stored side by side and nothing checks that they agree: 3 goes with 水,
	 * 4 with 火, and so on through the sample.
	 */
	element: [picture: number, name: string];
	/** The goods that he wants: item and count. */
	targets: [item: number, count: number][];
	cost: number;
	/**
	 * May be left out for a hero that is not chosen.
	 */
	isSelected?: boolean;
}

/**
 * Six heroes make two rows of three. The number of targets varies between two and three, which the
 * layout in the card has to cope with.
 */
const HEROES: Hero[] = [
	{
		id: 11,
		school: "百花谷",
		element: [3, "水"],
		targets: [
			[102, 3],
			[105, 2],
			[113, 1],
		],
		cost: 268,
	},
	{
		id: 10,
		school: "虎啸寨",
		element: [4, "火"],
		targets: [
			[103, 2],
			[109, 1],
			[111, 1],
		],
		cost: 452,
		isSelected: true,
	},
	{
		id: 6,
		school: "灵溪剑门",
		element: [3, "水"],
		targets: [
			[107, 2],
			[106, 1],
		],
		cost: 196,
	},
	{
		id: 12,
		school: "虎啸寨",
		element: [2, "木"],
		targets: [
			[110, 1],
			[101, 4],
		],
		cost: 318,
	},
	{
		id: 15,
		school: "碧落宫",
		element: [1, "金"],
		targets: [
			[112, 1],
			[104, 2],
			[121, 1],
		],
		cost: 640,
		isSelected: true,
	},
	{
		id: 14,
		school: "清风帮",
		element: [5, "土"],
		targets: [
			[101, 5],
			[103, 2],
		],
		cost: 224,
	},
];

/**
 * The spread lets a caller set place or name, though HeroCard passes item and count alone and
 * leaves the placing to its Layout.
 */
function Target({ item, count, ...node }: NodeAttributes & { item: number; count: number }) {
	return (
		<Image name="target" path="Cell/empty" sliced width={62} height={62} {...node}>
			<Image name="Icon" path={`Images/CommonIcon/Item/item_icon_${item}`} width={48} height={48} y={2} />
			<TitleLabel name="NeedCount" text={`x${count}`} size={22} x={16} y={-20} />
		</Image>
	);
}

/**
 * Used directly as the callback of map, which also passes the index and the array. Both are
 * ignored now, but a second parameter added here would receive the index.
 */
function HeroCard({ id, school, element: [picture, elementName], targets, cost, isSelected }: Hero) {
	// A chosen card is given y 10 instead of 0 and its Select overlay is active. That overlay is
	// built for every card; comparing with true turns a missing isSelected into a plain false. It
	// comes last, so its frame and tick lie over the portrait and the texts. Three targets of 62
	// with gaps of 5 are 196 wide, two are 129. The level is the same fixed text on every card,
	// not part of Hero.
	return (
		<Image name="hero" path="Images/UI/Card/hero" y={isSelected ? 10 : 0}>
			<Image name="BodyIcon" path={`Images/Hero/hero_body_${id}`} y={106} />
			<TitleLabel name="Lv" text="Lv.15" size={25} anchorX={0} x={-92} y={198} />
			<Image
				name="FiveElement"
				path={`Images/CommonIcon/Element/element_icon_${picture}`}
				width={50}
				height={50}
				x={72}
				y={192}
			/>
			<TitleLabel name="FiveElementContent" text={elementName} size={22} x={90} y={172} />
			<Image name="plate" path="Tip/name_plate" sliced width={168} height={46} y={-16}>
				<TitleLabel name="School" text={school} size={25} y={3} />
			</Image>
			<node name="ScrollViewLayout" y={-84}>
				<Layout resizes spacingX={5} />
				{targets.map(([item, count]) => (
					<Target item={item} count={count} />
				))}
			</node>
			<BodyLabel name="CostTip" text="可消费" size={22} y={-142} />
			<node name="cost" y={-184}>
				<Layout resizes spacingX={6} />
				<Image name="coin" path="Icon/coin" width={42} height={42} />
				<BodyLabel name="CostNum" text={`${cost}`} size={34} />
			</node>
			<Image name="Select" path="Images/UI/Card/hero_chosen" active={isSelected === true}>
				<Image name="tick" path="Mark/tick" scale={1.7} x={66} y={46} />
			</Image>
		</Image>
	);
}

/**
 * Calling map with HeroCard itself runs it as a plain function, so the grid receives the finished
 * Image nodes.
 */
export default (
	<node name="WinSelectHero">
		<node name="Title" bind width={500} height={108}>
			<Widget top={104} horizontalCenter={0} />
			<Image name="ribbon" path="Window/ribbon" scale={1.1}>
				<TitleLabel name="words" text="请选择1位英雄" size={38} y={4} />
			</Image>
		</node>
		<node name="HeroContainer" bind width={718} height={980} y={-76}>
			<Layout kind={LayoutKind.grid} columns={3} spacingX={20} spacingY={26} />
			{HEROES.map(HeroCard)}
		</node>
	</node>
);
