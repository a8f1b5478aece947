/*
 * Lays out the list of heroes, each with a school, an element, the gold to spend and the things
 * wanted. HEROES is written with good and fight, which turn numbers into picture paths; HeroRow
 * draws an entry and NeedCell each of its needs. The heads and the rows take their x from COLUMNS,
 * so a column moves as a whole.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";
import { Mask } from "@/Engine/Shapes/Mask";

interface Need {
	/** The picture of an item, or of monsters. */
	icon: string;
	count: number;
	/**
	 * Tints the cell red and adds the missed mark. NeedCell takes it as false when it is left out.
	 */
	isMissed?: boolean;
}

interface Hero {
	id: number;
	school: string;
	element: number;
	gold: number;
	needs: Need[];
}

/**
 * A need for goods: good(105, 2, true) asks for two of item 105 and marks them as missed.
 */
const good = (item: number, count: number, isMissed = false): Need => ({
	icon: `Images/CommonIcon/Item/item_icon_${item}`,
	count,
	isMissed,
});
/**
 * A need for monsters, with pictures from another folder. It leaves isMissed out, so such a need
 * is drawn as still open.
 */
const fight = (kind: number, count: number): Need => ({ icon: `Images/Monster/monster_group_icon_${kind}`, count });

const HEROES: Hero[] = [
	{ id: 1, school: "灵溪剑门", element: 2, gold: 268, needs: [good(105, 2, true), good(101, 3), good(109, 1)] },
	{ id: 11, school: "百花谷", element: 3, gold: 452, needs: [good(114, 1), good(107, 2), fight(1, 1)] },
	{ id: 8, school: "铁衣卫", element: 4, gold: 196, needs: [good(125, 1), good(103, 2)] },
	{ id: 15, school: "碧落宫", element: 1, gold: 640, needs: [good(112, 1), good(104, 2), good(121, 1), fight(9, 2)] },
	{ id: 14, school: "清风帮", element: 5, gold: 224, needs: [good(102, 5), good(103, 1)] },
	{ id: 12, school: "虎啸寨", element: 2, gold: 318, needs: [good(110, 1, true), good(101, 4), fight(5, 1)] },
	{ id: 9, school: "碧落宫", element: 1, gold: 86, needs: [good(107, 1)] },
];

/** The middles of the three columns. */
const COLUMNS = { hero: -244, state: -110, needs: 140 };
/**
 * A row's height of 126 and a gap of 8; change it together with the height in HeroRow.
 */
const PITCH = 134;

/** Something that the hero still wants, or has missed. */
function NeedCell({ icon, count, isMissed = false }: Need) {
	return (
		<Image name="quality" path="Cell/empty" color={isMissed ? 0xff8f7c : 0xffffff} sliced width={80} height={80}>
			<Image name="icon" path={icon} width={62} height={62} y={3} />
			<TitleLabel name="count" text={`x${count}`} size={23} anchorX={1} x={36} y={-24} />
			{isMissed && <Image name="miss" path="Mark/missed" scale={0.9} x={26} y={28} />}
		</Image>
	);
}

function HeroRow({ id, school, element, gold, needs, ...node }: NodeAttributes & Hero) {
	// The hero's own fields are taken out first, so just the node's attributes, such as y, reach
	// the Panel. The list of needs has room for exactly four cells: 4 x 80 + 3 x 8 = 344. A fifth
	// need would not fit in that width.
	return (
		<Panel name="hero" width={650} height={126} {...node}>
			<ItemCell name="quality" quality={2} size={92} icon={`Images/Hero/hero_icon_${id}`} x={COLUMNS.hero} y={9}>
				<Image
					name="element"
					path={`Images/CommonIcon/Element/element_icon_${element}`}
					width={42}
					height={42}
					x={-44}
					y={28}
				/>
			</ItemCell>
			<Image name="plate" path="Tip/name_plate" sliced width={126} height={40} x={COLUMNS.hero} y={-36}>
				<TitleLabel name="school" text={school} size={23} y={3} />
			</Image>
			<node name="gold" x={COLUMNS.state} y={3}>
				<BodyLabel name="hint" text="可消费" size={23} y={24} />
				<node name="sum" y={-16}>
					<Layout resizes spacingX={5} />
					<Image name="coin" path="Icon/coin" width={36} height={36} />
					<BodyLabel name="lb_gold" text={`${gold}`} size={30} />
				</node>
			</node>
			<node name="list" width={344} height={80} x={COLUMNS.needs} y={3}>
				<Layout spacingX={8} />
				{needs.map(NeedCell)}
			</node>
		</Panel>
	);
}

/**
 * The first row's middle is half the list less half a row, 408 - 63 = 345, and the others follow
 * at 211, 77 and so on. The seventh is at -459 with its top at -396, so the Mask leaves 12 of it
 * in view above the edge at -408. Heads and list are both centred in the frame, which is what lets
 * the same column values line up in each.
 */
export default (
	<node name="WinHeroList">
		<CloseArea name="close" />
		<WindowFrame title="英雄列表" close="" width={710} height={990} y={-24}>
			<Panel name="heads" look="plank" width={650} height={60} y={400}>
				<TitleLabel name="hero" text="英雄" size={26} x={COLUMNS.hero} y={4} />
				<TitleLabel name="state" text="状态" size={26} x={COLUMNS.state} y={4} />
				<TitleLabel name="needs" text="消费需求" size={26} x={COLUMNS.needs} y={4} />
			</Panel>
			<node name="List" bind width={660} height={816} y={-42}>
				<Mask />
				{HEROES.map((hero, place) => (
					<HeroRow {...hero} y={408 - 63 - place * PITCH} />
				))}
			</node>
		</WindowFrame>
	</node>
);
