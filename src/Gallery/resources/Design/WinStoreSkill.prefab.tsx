/*
 * Builds the window of a store's special skills as a masked column of rows. SKILLS lists them in
 * the order shown, and SkillRow picks its pieces by state: a mark for active, price and button for
 * open, a veil and a lock for shut. The rows are placed by arithmetic from their index, not by a
 * Layout.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";
import { Mask } from "@/Engine/Shapes/Mask";

interface Skill {
	icon: number;
	text: string;
	/**
	 * Shown on open rows alone; active and shut rows carry it without printing it.
	 */
	cost: number;
	/**
	 * The three states exclude each other, and nothing derives them from the order, so a new entry
	 * has to state its own.
	 */
	state: "active" | "open" | "shut";
	/** On the first shut row only. */
	condition?: string;
}

/**
 * The line breaks in the texts are deliberate, since the label in the row is given no width to
 * wrap at.
 */
const SKILLS: Skill[] = [
	{ icon: 10, text: "自动生产位置+2", cost: 12000, state: "active" },
	{ icon: 4, text: "门面一新，\n商品售价提高10%", cost: 15000, state: "active" },
	{ icon: 5, text: "不用排长队，\n顾客购买速度提高10%", cost: 20000, state: "open" },
	{ icon: 10, text: "自动生产位置+2", cost: 25000, state: "open" },
	{ icon: 5, text: "不用排长队，\n顾客购买速度提高10%", cost: 35000, state: "shut", condition: "酒馆达到Lv.13\n解锁" },
	{ icon: 2, text: "手脚更麻利，\n生产速度提高20%", cost: 40000, state: "shut" },
	{ icon: 4, text: "门面一新，\n商品售价提高10%", cost: 50000, state: "shut" },
];

/**
 * The pitch is the distance from one row's middle to the next, so 138 leaves 10 between rows of
 * 128. Raise it along with the height, or the rows will overlap.
 */
const ROW = { width: 650, height: 128, pitch: 138 };

function SkillRow({ icon, text, cost, state, condition, ...node }: NodeAttributes & Skill) {
	// Order matters on a shut row: the veil comes after icon and text and dims them, while lock
	// and condition follow it and stay clear. The veil is 8 narrower and 12 lower than the row, so
	// the panel's rim shows. A condition moves the lock from 236 to 128 to make room for its text
	// at 232. It is tested apart from state, so on an open row it would land on the buy button.
	return (
		<Panel name="skill" width={ROW.width} height={ROW.height} {...node}>
			{state === "active" && <Image name="nd_ligth" path="Guide/rays" scale={0.36} x={-256} y={4} />}
			<ItemCell
				name="quality"
				quality={state === "active" ? 4 : 2}
				size={96}
				icon={`Images/CommonIcon/Skill/skill_icon_${icon}`}
				x={-256}
				y={4}
			/>
			<BodyLabel name="info" text={text} size={26} anchorX={0} align="left" x={-190} y={3} />
			{state === "active" && <Image name="nd_active" path="Mark/activated" scale={1.1} x={228} y={3} />}
			{state === "open" && (
				<node name="buy" x={236}>
					<node name="cost" y={36}>
						<Layout resizes spacingX={5} />
						<Image name="need_icon" path="Icon/coin" width={32} height={32} />
						<BodyLabel name="lb_cost" text={`${cost}`} size={26} />
					</node>
					<ColourButton name="btn_active" text={{ text: "激活", size: 29 }} width={144} height={72} y={-17}>
						<RedPoint name="nd_red" scale={1.15} x={66} y={31} />
					</ColourButton>
				</node>
			)}
			{state === "shut" && (
				<Panel name="nd_unlock" look="veil" width={ROW.width - 8} height={ROW.height - 12} opacity={150} y={3} />
			)}
			{state === "shut" && <Image name="lock" path="Mark/lock" scale={1.15} x={condition ? 128 : 236} y={4} />}
			{condition !== undefined && (
				<BodyLabel name="lb_unlock" text={condition} size={23} color={0xb5452f} x={232} y={3} />
			)}
		</Panel>
	);
}

/**
 * Here 431 is half the list's height of 862. Less half a row, it puts the first middle at 367,
 * with that row's top flush with the list's top. The seventh row lies at 367 - 6 × 138 = -461, so
 * its top is at -397 and the mask leaves 34 of it visible. If the list's height changes, 431 has
 * to change with it.
 */
export default (
	<node name="WinStoreSkill">
		<CloseArea name="close" />
		<WindowFrame title="特殊功能" close="" width={710} height={980} y={35}>
			<node name="List" bind width={660} height={862} y={-8}>
				<Mask />
				{SKILLS.map((skill, place) => (
					<SkillRow {...skill} y={431 - ROW.height / 2 - place * ROW.pitch} />
				))}
			</node>
		</WindowFrame>
	</node>
);
