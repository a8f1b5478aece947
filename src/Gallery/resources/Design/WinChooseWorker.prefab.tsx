/*
 * Lays out the window where a worker is picked for a store. The row of candidates is on top, and
 * below it come the level, the progress and the skills of one worker, with the button that moves
 * the worker in. CANDIDATES and SKILLS are separate samples: nothing links the chosen card to the
 * details.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WorkerCard } from "@/Components/Pieces/WorkerCard";
import { Layout } from "@/Engine/Layout/Layout";
import { type Skill, SkillRow } from "@/Gallery/Design/SkillRow";

interface Candidate {
	id: number;
	name: string;
	quality: number;
	/**
	 * May be left out, and the card then gets an empty level text instead of "Lv.undefined".
	 */
	level?: number;
	/**
	 * The path of a picture for the card's upper right corner; no picture is drawn without it.
	 */
	mark?: string;
	isChosen?: boolean;
}

/**
 * The details below are written by hand for the chosen entry, whose level 11 is repeated there as
 * Lv.11. Moving isChosen to another entry means changing them too.
 */
const CANDIDATES: Candidate[] = [
	{ id: 2, name: "小桃", quality: 1, level: 6, mark: "Mark/on_duty" },
	{ id: 10, name: "云朵儿", quality: 3, level: 11, isChosen: true },
	{ id: 6, name: "银铃", quality: 2, mark: "Mark/for_hire" },
	{ id: 14, name: "醉月娘", quality: 4, mark: "Mark/lock" },
];

/**
 * The line break in each text is part of the data and splits the words into two lines.
 */
const SKILLS: Skill[] = [
	{
		icon: "Images/CommonIcon/Good/good_icon_123",
		quality: 3,
		name: "珍藏麦酒",
		text: "拿手好货：珍藏麦酒\n售价加成：60%",
		level: 5,
		token: 23,
		price: 18,
	},
	{
		icon: "Images/CommonIcon/Skill/skill_icon_5",
		quality: 3,
		name: "笑脸迎人",
		text: "客人还没开口就懂了\n本店购买速度提高16%",
		level: 3,
		token: 23,
		price: 12,
	},
	{
		icon: "Images/CommonIcon/Skill/skill_icon_4",
		quality: 3,
		name: "招牌手艺",
		text: "一出手就是招牌\n本店商品售价提高11%",
		level: 3,
		token: 23,
		price: 12,
	},
];

function Row({ id, name, quality, level, mark, isChosen }: Candidate) {
	// The chosen frame is 12 larger than the card both ways, so it shows 6 beyond each edge. It
	// comes after the mark and is drawn over it.
	return (
		<WorkerCard
			name="row"
			quality={quality}
			worker={`Images/Worker/worker_body_${id}`}
			text={{ text: name, size: 24 }}
			level={{ text: level ? `Lv.${level}` : "", size: 23 }}
			width={156}
			height={206}
		>
			{mark !== undefined && <Image name="mark" path={mark} x={54} y={76} />}
			{isChosen && <Image name="choose" path="Cell/chosen" sliced width={168} height={218} />}
		</WorkerCard>
	);
}

/**
 * Row is handed straight to map and so called as a plain function with the candidate as its props.
 * Four cards of 156 with gaps of 5 take 639 of the list's 640, so a fifth would not fit. The
 * meter's fill is set apart from its text and has to agree with it: 96/240 = 0.4. Skill rows step
 * down by 138, to -66, -204 and -342 within their node.
 */
export default (
	<node name="WinChooseWorker">
		<CloseArea name="close" />
		<WindowFrame title="职员分配" close="" width={710} height={1020} y={-14}>
			<Panel name="candidates" look="well" width={652} height={234} y={324}>
				<node name="list" bind width={640} height={206}>
					<Layout spacingX={5} />
					{CANDIDATES.map(Row)}
				</node>
			</Panel>
			<Heading text="职员信息" y={174} />
			<node name="top" bind y={116}>
				<BodyLabel name="Lv" bind text="Lv.11" size={32} anchorX={0} x={-318} />
				<Meter
					name="progress"
					bind
					colour="blue"
					fill={0.4}
					text={{ text: "96/240", size: 22 }}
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
			<node name="skill" bind y={66}>
				{SKILLS.map((skill, place) => (
					<SkillRow skill={skill} width={648} y={-66 - 138 * place} />
				))}
			</node>
			<ColourButton name="comein" bind text={{ text: "入驻", size: 38 }} width={340} height={92} y={-406} />
		</WindowFrame>
	</node>
);
