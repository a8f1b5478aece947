/*
 * Lays out the list of monsters, with a count of those on the field above it and the offer to
 * enlarge the arena below. Each entry of MONSTERS goes to a MonsterRow, which uses Value for its
 * pairs of icon and number. The number of free monsters picks the button of a row. The count and
 * the price at the edges are fixed texts.
 */
import { AdButton } from "@/Components/Pieces/AdButton";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";
import { Mask } from "@/Engine/Shapes/Mask";

interface Monster {
	id: number;
	/**
	 * Picks both the look of the cell and the band behind the skill, so a band picture must exist
	 * for each quality used: 4 asks for band_4.
	 */
	quality: number;
	name: string;
	skill: string;
	level: number;
	/** In the caves, and on the field. */
	free: number;
	/**
	 * How many are on the field, shown in words above the row's button.
	 */
	put: number;
	attack: number;
	hp: number;
	coin: number;
	exp: number;
	/**
	 * The item that the monster drops, used to find its icon: 1001 gives item_icon_1001. The
	 * amount beside it is fixed at X1.
	 */
	spoils: number;
}

/**
 * The put values add up to 1 + 1 + 1 + 0 = 3, which agrees with the 3/8 written in the window.
 * That text isn't computed, so keep the two in step.
 */
const MONSTERS: Monster[] = [
	{
		id: 2,
		quality: 2,
		name: "碧水蛟",
		skill: "吐泡泡",
		level: 5,
		free: 3,
		put: 1,
		attack: 2,
		hp: 19,
		coin: 60,
		exp: 72,
		spoils: 1001,
	},
	{
		id: 5,
		quality: 1,
		name: "小水灵",
		skill: "泼冷水",
		level: 3,
		free: 1,
		put: 1,
		attack: 2,
		hp: 17,
		coin: 60,
		exp: 72,
		spoils: 1002,
	},
	{
		id: 12,
		quality: 4,
		name: "黄金蟹王",
		skill: "横着走",
		level: 2,
		free: 0,
		put: 1,
		attack: 2,
		hp: 31,
		coin: 128,
		exp: 154,
		spoils: 1003,
	},
	{
		id: 19,
		quality: 3,
		name: "紫晶龟",
		skill: "缩头功",
		level: 1,
		free: 0,
		put: 0,
		attack: 2,
		hp: 30,
		coin: 110,
		exp: 132,
		spoils: 1005,
	},
];

/** An icon and a number behind it. */
function Value({
	icon,
	text,
	name = "value",
	size = 34,
	...node
}: NodeAttributes & { icon: string; text: string; size?: number }) {
	// The name is taken out of the rest, so it lands on the number's label and the wrapping node
	// gets none. The size changes the icon alone: the number starts at 22 from the middle, so an
	// icon of 34 leaves 5 between them, one of 40 leaves 2, and one over 44 would run under the
	// number.
	return (
		<node {...node}>
			<Image name="icon" path={icon} width={size} height={size} />
			<BodyLabel name={name} text={text} size={23} anchorX={0} x={22} />
		</node>
	);
}

function MonsterRow({ monster, ...node }: NodeAttributes & { monster: Monster }) {
	const { id, quality, name, skill, level, free, put, attack, hp, coin, exp, spoils } = monster;
	// With at least one free monster the row offers to put it on the field; with none it shows the
	// blue button that leads to catching. Here the first two rows get the former and the last two
	// the latter. Both buttons share one size and place but have different names, so code that
	// looks for one by name must expect it to be absent.
	return (
		<Panel name="monster" width={650} height={176} {...node}>
			<ItemCell
				name="quality"
				quality={quality}
				size={132}
				icon={`Images/Monster/monster_icon_${id}`}
				count={{ text: `X${free}`, size: 30, y: -42 }}
				x={-244}
				y={6}
			>
				<TitleLabel name="lv" text={`Lv.${level}`} size={24} anchorX={0} x={-56} y={48} />
			</ItemCell>
			<BodyLabel name="name" text={name} size={30} anchorX={0} x={-162} y={58} />
			<Panel name="band" look={`band_${quality}`} width={96} height={38} x={14} y={58}>
				<BodyLabel name="skill" text={skill} size={22} />
			</Panel>
			<Value name="attack" icon="Icon/arena" text={`X${attack}`} x={-146} y={17} />
			<Value name="hp" icon="Icon/health" text={`X${hp}`} x={-34} y={17} />
			<Value name="coin_num" icon="Icon/coin" text={`X${coin}`} x={-146} y={-19} />
			<Value name="exp_num" icon="Images/CommonIcon/Item/item_icon_5" text={`X${exp}`} x={-34} y={-19} />
			<BodyLabel name="drop" text="掉落：" size={22} anchorX={0} x={-162} y={-57} />
			<Value
				name="special_item_num"
				icon={`Images/CommonIcon/Item/item_icon_${spoils}`}
				text="X1"
				size={40}
				x={-80}
				y={-55}
			/>
			<BodyLabel name="state" text={`已投放:${put}`} size={24} x={226} y={50} />
			{free > 0 ? (
				<ColourButton name="btn_put" text={{ text: "投放怪物", size: 27 }} width={166} height={76} x={226} y={-16} />
			) : (
				<ColourButton
					name="btn_get"
					colour="blue"
					text={{ text: "前往捕捉>>", size: 25 }}
					width={166}
					height={76}
					x={226}
					y={-16}
				/>
			)}
		</Panel>
	);
}

/**
 * Rows are counted from the top edge of the list: 325 is half its height, 88 half a row's, and 186
 * a row of 176 with a gap of 10. They land at 237, 51, -135 and -321. The last reaches down to
 * -409, past the list's edge at -325, and the Mask cuts it there. The light starts inactive; it
 * shares the centre of the enlarge button and is 18 larger both ways, so it would show as a rim of
 * 9 around it.
 */
export default (
	<node name="WinEnemyList">
		<CloseArea name="close" />
		<WindowFrame title="怪物列表" close="" width={710} height={990} y={-24}>
			<node name="field" y={398}>
				<Layout resizes spacingX={10} />
				<Image name="icon" path="Hud/monsters" width={48} height={48} />
				<BodyLabel name="hint" text="场内怪物:" size={28} />
				<BodyLabel name="count" bind text="3/8" size={32} />
			</node>
			<node name="List" bind width={660} height={650} y={40}>
				<Mask />
				{MONSTERS.map((monster, place) => (
					<MonsterRow monster={monster} y={325 - 88 - place * 186} />
				))}
			</node>
			<Panel name="layout" bind look="plank" width={650} height={124} y={-368}>
				<Image name="light" bind path="Guide/frame" sliced width={228} height={98} x={52} y={4} active={false} />
				<TitleLabel name="info" bind text="斗兽场扩建" size={30} x={-206} y={4} />
				<PriceButton
					name="kuojian"
					bind
					icon={{ name: "icon1", bind: true, path: "Icon/coin_on_gold" }}
					price={{ text: "2000", name: "price", bind: true, size: 32 }}
					width={210}
					height={80}
					x={52}
					y={4}
				/>
				<AdButton name="ad" bind width={130} height={80} x={236} y={4} />
			</Panel>
		</WindowFrame>
	</node>
);
