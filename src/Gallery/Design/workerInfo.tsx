/*
 * Builds the window of one worker in two forms. The owned one has a level bar with a reset button
 * and skills that can be raised; the other has locked skills and two ways to hire. `isOwned` picks
 * the sample data, the window's height and the parts shown. Heights are counted from the upper
 * edge, so that the card and the words keep their distance from it in both forms.
 */
import { AdButton } from "@/Components/Pieces/AdButton";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Caption, ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout } from "@/Engine/Layout/Layout";
import { type Skill, SkillRow } from "./SkillRow";

const GOOD = "Images/CommonIcon/Good/good_icon_";
/**
 * Skills take a whole path as icon because a row may show either goods or a skill picture, from
 * different folders.
 */
const SKILL = "Images/CommonIcon/Skill/skill_icon_";

const OWNED: Skill[] = [
	{
		icon: `${GOOD}124`,
		quality: 4,
		name: "传世麦酒",
		text: "拿手好货：传世麦酒\n售价加成：75%",
		level: 6,
		token: 24,
		price: 16,
	},
	{
		icon: `${SKILL}5`,
		quality: 4,
		name: "笑脸迎人",
		text: "客人还没开口就懂了\n本店购买速度提高18%",
		level: 4,
		token: 24,
		price: 11,
	},
	{
		icon: `${SKILL}3`,
		quality: 4,
		name: "顺手多做",
		text: "锅都热了，再来一份\n本店每批产量+2",
		level: 7,
		token: 24,
		price: 19,
		isShort: true,
	},
];

/**
 * Without `level`, so `SkillRow` shows a lock and never draws `token` and `price`; they are here
 * because the type asks for them.
 */
const FOR_HIRE: Skill[] = [
	{ icon: `${GOOD}122`, quality: 2, name: "上等麦酒", text: "拿手好货：上等麦酒\n售价加成：10%", token: 22, price: 0 },
	{
		icon: `${SKILL}5`,
		quality: 2,
		name: "笑脸迎人",
		text: "客人还没开口就懂了\n本店购买速度提高5%",
		token: 22,
		price: 0,
	},
];

/** The window of one of the staff: owned, or still to be hired. */
export function workerInfo({ isOwned }: { isOwned: boolean }) {
	const skills = isOwned ? OWNED : FOR_HIRE;
	// The id chooses the painting. The card's picture counts qualities from 1, so quality 4 uses
	// `quality5`.
	const [id, quality, name] = isOwned ? [14, 4, "醉月娘"] : [6, 2, "银铃"];
	const words = isOwned ? "她倒的麦酒，杯底总有一轮月亮。" : "端着八杯麦酒上楼梯，一滴不洒，铃铛也不响。";
	// The level row pushes the skills down by 80, and an owned worker also has one skill more, in
	// place of the hire buttons.
	const height = isOwned ? 936 : 850;
	// The window's origin is its middle, so this is the upper edge, 468 or 425, and `-top` is the
	// lower one.
	const top = height / 2;
	// Skill rows are 132 high and 142 apart, and -66 puts the first one's upper edge at the node's
	// y. Three owned skills end at 32 - 350 - 66 = -384, above the edge at -468; a fourth would
	// pass it. Two skills for hire end at -205, and the buttons begin at -271, so a third row
	// would run into them. The level bar's fill of 0.62 is 186/300 written out, so change both
	// together.
	return (
		<node name="WinWorkerInfo">
			<CloseArea name="close" />
			<WindowFrame title={{ text: name, name: "name", bind: true }} close="" width={710} height={height} y={-8}>
				<Image
					name="card"
					path={`Images/WorkerQuality/quality${quality + 1}`}
					sliced
					width={262}
					height={276}
					x={-190}
					y={top - 200}
				>
					<Image name="rays" path="Guide/rays" scale={0.58} y={4} />
					<Image name="icon" bind path={`Images/Worker/worker_painting_${id}`} scale={1.32} x={8} y={2} />
				</Image>
				<node name="about" x={136} y={top - 200}>
					<Image name="buildicon" bind path="Images/Map/Build/tavern" scale={0.38} x={-112} y={78} />
					<BodyLabel name="build" bind text="(酒馆)" size={32} anchorX={0} x={-30} y={66} />
					<Panel name="words" look="well" width={358} height={138} y={-68}>
						<TextLabel name="Info" bind text={words} size={25} width={310} fit="wrap" align="left" />
					</Panel>
				</node>
				{isOwned && (
					<node name="top" bind y={top - 388}>
						<BodyLabel name="Lv" bind text="Lv.12" size={32} anchorX={0} x={-318} />
						<Meter
							name="progress"
							bind
							colour="blue"
							fill={0.62}
							text={{ text: "186/300", size: 22 }}
							width={344}
							height={34}
							x={-36}
						/>
						<ColourButton
							name="reset"
							bind
							colour="blue"
							text={{ text: "重置", size: 27 }}
							width={140}
							height={72}
							x={248}
						/>
					</node>
				)}
				<node name="skill" bind y={isOwned ? top - 436 : top - 356}>
					{skills.map((skill, place) => (
						<SkillRow skill={skill} width={648} y={-66 - 142 * place} />
					))}
				</node>
				{!isOwned && (
					<node name="BuyBtn" bind y={110 - top}>
						<ColourButton name="btn_buy_left_gold" colour="gold" width={300} height={88} x={-164}>
							<node name="price" y={3}>
								<Layout resizes spacingX={4} />
								<Caption colour="gold" name="word" text="雇佣：" size={30} y={0} />
								<Image name="cost2" path="Icon/diamond" width={42} height={42} />
								<Caption colour="gold" name="lb_cost2" text="50" size={34} y={0} />
							</node>
						</ColourButton>
						<AdButton name="btn_but_right_ad" text={{ text: "快速雇佣", size: 32 }} width={300} height={88} x={164} />
					</node>
				)}
			</WindowFrame>
		</node>
	);
}
