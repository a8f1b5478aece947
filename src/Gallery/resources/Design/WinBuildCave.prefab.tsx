/*
 * Lays out the page of a cave with sample data: a scene with monsters and the cave's progress, and
 * below it the staff who catch monsters. Each `Row` shows one of the staff and takes `Seat`
 * elements as children, and `state` decides which parts a seat shows. The last place in the list
 * is a plain panel that offers another member of staff for a price.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * What a seat shows. `monster`, `text` and `isAuto` may be left out, as the free seats below do.
 */
interface SeatAttributes extends NodeAttributes {
	/**
	 * Exactly one state applies, and the conditions in `Seat` rely on that.
	 */
	state: "lock" | "empty" | "wait" | "catch" | "sale";
	/**
	 * Number in the name of the monster picture, 1 if left out. A `lock` or `empty` seat does not
	 * show it.
	 */
	monster?: number;
	/**
	 * Its meaning depends on the state: the price for `lock`, the time for `wait` and `catch`, and
	 * the count for `sale`, such as "X3". An `empty` seat ignores it.
	 */
	text?: string;
	/**
	 * Adds the repeat mark, whatever the state is.
	 */
	isAuto?: boolean;
}

/** A monster's place: shut, free, in the queue, being caught, or caught. */
function Seat({ state, monster = 1, text = "", isAuto = false, ...node }: SeatAttributes) {
	// A caught monster that is ready for sale stands without a cage.
	const isCaged = state === "wait" || state === "catch";
	// The order puts the cage over the monster and the words over both. `lbDoTime` and `lbState`
	// are each written twice, but `wait` and `catch` exclude each other, so a seat has at most one
	// of each. The small `anchorY` sets the anchor of the cage close to its lower edge, so the
	// cage rises from y = -30, where the stone has its centre.
	return (
		<node name="monster" width={96} height={148} {...node}>
			<Button scale={PRESS} />
			<Image name="stone" path="Cave/seat" scale={0.74} y={-30} />
			{state === "lock" && <Image name="btnLock" path="Mark/lock" scale={1.1} y={4} />}
			{state === "empty" && <Image name="btnAdd" path="Button/add" scale={1.05} y={4} />}
			{state !== "lock" && state !== "empty" && (
				<Image name="node_monster" path={`Images/Monster/monster_icon_${monster}`} scale={0.94} y={2} />
			)}
			{isCaged && (
				<Image
					name="node_cage"
					path={state === "wait" ? "Cave/cage_waiting" : "Cave/cage"}
					scale={0.66}
					anchorY={0.0933}
					y={-30}
				/>
			)}
			{isAuto && <Image name="repeat" path="Mark/repeat" scale={0.86} x={32} y={50} />}
			{state === "catch" && <TitleLabel name="lbDoTime" text={text} size={30} y={2} />}
			{state === "wait" && <TitleLabel name="lbDoTime" text={text} size={30} y={2} />}
			{state === "catch" && <BodyLabel name="lbState" text="捕捉中…" size={20} y={-62} />}
			{state === "wait" && <BodyLabel name="lbState" text="等待中…" size={20} y={-62} />}
			{state === "sale" && <TitleLabel name="lbCount" text={text} size={26} x={24} y={-20} />}
			{state === "lock" && (
				<node name="cost" y={-62}>
					<Image name="gold" path="Icon/coin" width={28} height={28} x={-34} />
					<BodyLabel name="lbUnlockCost" text={text} size={22} x={14} />
				</node>
			)}
		</node>
	);
}

interface RowAttributes extends NodeAttributes {
	/**
	 * Added to 3000 for the picture: 133 shows `item_icon_3133`.
	 */
	worker: number;
	quality: number;
	/**
	 * Monster beside the caption of the row only. The seats do not inherit it, so they have to
	 * name the same number themselves.
	 */
	monster: number;
}

/** One of the staff with the places for what he catches. */
function Row({ worker, quality, monster, children, ...node }: RowAttributes) {
	// The seats are placed inside `nodeMonster`, so their positions count from x = 60: the first
	// one, at -206, stands at -146 in the panel. This keeps them clear of the staff picture on the
	// left.
	return (
		<Panel name="staff" width={660} height={164} {...node}>
			<ItemCell
				name="btnSpStaff"
				quality={quality}
				size={104}
				icon={`Images/CommonIcon/Item/item_icon_${3000 + worker}`}
				x={-266}
				y={20}
			>
				<Button scale={PRESS} />
			</ItemCell>
			<BodyLabel name="lbStaffCanCatch" text="可捕捉：" size={20} x={-282} y={-54} />
			<Image name="spStaffCanCatch" path={`Images/Monster/monster_icon_${monster}`} scale={0.5} x={-232} y={-52} />
			<node name="nodeMonster" x={60} y={4}>
				{children}
			</node>
		</Panel>
	);
}

/**
 * Five places 103 apart, which leaves 7 between seats that are 96 wide. A row with fewer seats
 * fills them from the left, as the second row does with four.
 */
const SEATS = [-206, -103, 0, 103, 206];

/** Free monsters and cages on the cave's ground. */
const GROUND: [monster: number, x: number, y: number, cage?: string][] = [
	[5, -216, 16],
	[13, 206, 8],
	[1, -104, 6, "Cave/cage"],
	[9, 112, -10],
	[5, 10, -62, "Cave/cage"],
	[1, -170, -64],
];

/**
 * Only the background is inside the `Mask`. The frame, the monsters and the panels come after it
 * as siblings, so they lie over the picture and are not cut off. The fill of 0.35 matches
 * "1750/5000" and is written separately. Below the scene, the places are 164 high and 168 apart,
 * so three of them with two gaps of 4 take up exactly the 500 of `List`. One more would need a
 * taller list or scrolling.
 */
export default (
	<node name="WinBuildCave">
		<PageFrame title={{ text: "盘龙岛Lv.6", name: "LbInfoLv", bind: true }} close="Close">
			<node name="scene" width={666} height={316}>
				<Widget top={36} horizontalCenter={0} />
				<node name="view" width={664} height={314}>
					<Mask />
					<Image name="SpBg" bind path="Images/Map/Scene/dragon_cave" scale={0.92} y={36} />
				</node>
				<Image name="edge" path="Window/picture_cut" sliced width={666} height={316} />
				<node name="Monster" bind>
					{GROUND.map(([monster, x, y, cage]) => (
						<node name="one" x={x} y={y - 30}>
							<Image name="shade" path="Guide/shadow" y={-28} scale={0.8} />
							<Image name="body" path={`Images/Monster/monster_icon_${monster}`} scale={1.1} />
							{cage !== undefined && <Image name="cage" path={cage} scale={0.8} anchorY={0.0933} y={-36} />}
						</node>
					))}
				</node>
				<Panel name="InfoFrame" bind look="plank" width={330} height={70} x={-160} y={112}>
					<Image name="InfoSprite" bind path="Images/Map/Build/dragon_cave" scale={0.3} x={-116} y={6} />
					<Meter
						name="InfoProgress"
						bind
						colour="green"
						fill={0.35}
						width={220}
						height={30}
						x={40}
						y={4}
						text={{ text: "1750/5000", name: "LbInfoProgress", bind: true, size: 21 }}
					/>
				</Panel>
				<node name="BtnRepeatTip" bind width={120} height={76} x={76} y={114}>
					<Button scale={PRESS} />
					<Panel name="ground" look="plank" width={118} height={70} />
					<Image name="SpRepeat" bind path="Mark/repeat" x={-30} y={4} />
					<TitleLabel name="LbRepeat" bind text="1 / 3" size={26} x={20} y={4} />
				</node>
				<ColourButton
					name="SpecialFunction"
					bind
					colour="blue"
					text={{ text: "建筑技能", size: 26 }}
					width={164}
					height={72}
					x={236}
					y={114}
				>
					<RedPoint name="skillred" bind scale={1.2} x={76} y={32} />
				</ColourButton>
			</node>
			<BodyLabel name="LbTip" bind text="捕捉到的怪物可以投放到斗兽场" size={23}>
				<Widget top={360} horizontalCenter={0} />
			</BodyLabel>
			<node name="List" bind width={660} height={500}>
				<Widget top={396} horizontalCenter={0} />
				<Row worker={133} quality={2} monster={2} y={168}>
					<Seat state="sale" monster={2} text="X3" isAuto x={SEATS[0]} />
					<Seat state="catch" monster={2} text="24" x={SEATS[1]} />
					<Seat state="wait" monster={2} text="36" x={SEATS[2]} />
					<Seat state="empty" x={SEATS[3]} />
					<Seat state="lock" text="1000" x={SEATS[4]} />
				</Row>
				<Row worker={130} quality={1} monster={5} y={0}>
					<Seat state="sale" monster={5} text="X1" x={SEATS[0]} />
					<Seat state="catch" monster={5} text="9" x={SEATS[1]} />
					<Seat state="empty" x={SEATS[2]} />
					<Seat state="lock" text="2500" x={SEATS[3]} />
				</Row>
				<Panel name="staff_2" width={660} height={164} y={-168}>
					<ItemCell name="spBlock" quality="shut" size={104} icon="Mark/lock" x={-266} y={8} />
					<BodyLabel
						name="lbTip"
						text="增加职员可以同时制作不同的物品哦~"
						size={24}
						width={260}
						fit="wrap"
						align="left"
						x={-60}
						y={8}
					/>
					<PriceButton name="btnUnlock" price={{ text: "5000", size: 30 }} width={184} height={80} x={216} y={6} />
				</Panel>
			</node>
		</PageFrame>
	</node>
);
