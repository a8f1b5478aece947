/*
 * Lays out the window that assigns a worker to a post. The player picks a card from the list at
 * the top, and the level, skills and buttons below belong to the chosen worker. The list builds
 * its cards from the Candidate template, whose root node it knows through a shared reference.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { TITLED_PAGE_TOP } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WorkerCard } from "@/Components/Pieces/WorkerCard";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { WorkerListItem } from "@/Logics/Windows/Item/worker/WorkerListItem";
import { HireButtons } from "@/Logics/Windows/Pieces/HireButtons";
import { WorkerLevel } from "@/Logics/Windows/Pieces/WorkerLevel";
import { WorkerSkills } from "@/Logics/Windows/Pieces/WorkerSkills";

/**
 * Must reach both the card, which fills it, and the list, which takes it as its row. That is why
 * it stands outside the component.
 */
const candidate = ref(Node);
/**
 * The marks for hire, on duty and locked share this corner of the card, so two of them at once
 * would overlap.
 */
const MARK = { x: 54, y: 76 };
/**
 * Shared by the buttons comein and now, which therefore cover the same place.
 */
const MAIN = { width: 340, height: 92, y: -406 };
/** Additional space above the frame for the bar with the jade tokens, in design units. */
const TOKEN_BAR_SPACE = 29;

/**
 * Template for one card in the list. It fills the parts of WorkerListItem partly through
 * WorkerCard and partly through the pictures placed inside it.
 */
function Candidate() {
	const row = partsOf(WorkerListItem);
	// The frame around a chosen card is 12 units larger than the card in both directions, 168 by
	// 218 against 156 by 206, so it stands out by 6 on each side.
	return (
		<WorkerCard
			name="WorkerListItem"
			ref={candidate}
			sprite={row.sp_quality}
			plate={row.sp_namequality}
			icon={row.sp_icon}
			button={row.btn_choose}
			text={{ label: row.lb_name, text: "职员名称", size: 24 }}
			level={{ label: row.lb_lv, size: 23 }}
			width={156}
			height={206}
		>
			<WorkerListItem parts={row} />
			<Image name="sp_1" ref={row.sp_1} path="Mark/for_hire" {...MARK} />
			<Image name="sp_2" ref={row.sp_2} path="Mark/on_duty" {...MARK} />
			<Image name="nd_lock" ref={row.nd_lock} path="Mark/lock" {...MARK} />
			<Image name="choose" ref={row.nd_choose} path="Cell/chosen" sliced width={168} height={218} />
		</WorkerCard>
	);
}

/**
 * The hire buttons, the lock tip and the two main buttons all have y -406, and none is set
 * inactive here. Code that changes the state of the worker must hide those that don't apply. Four
 * cards take 4 × 156 + 3 × 5 = 639 of the 650 units in the list, so a fifth needs scrolling.
 */
export default (
	<node name="WinChooseWorker">
		<WindowCommonAction />
		<CloseArea name="close" />
		<WindowFrame title="职员分配" close="" width={710} height={1020}>
			<Widget top={TITLED_PAGE_TOP + TOKEN_BAR_SPACE} />
			<Panel name="candidates" look="well" width={652} height={234} y={324}>
				<ScrollList
					name="list"
					bind
					row={candidate}
					template={<Candidate />}
					isAcross
					spacing={5}
					padding={6}
					width={650}
					height={222}
				/>
			</Panel>
			<Heading text="职员信息" y={174} />
			<WorkerLevel y={116} />
			<WorkerSkills gap={6} y={66} />
			<HireButtons y={-406} />
			<BodyLabel name="lock_tip" bind size={28} color={0xb5452f} y={-406} />
			<ColourButton name="comein" bind text={{ text: "入驻", size: 38 }} {...MAIN} />
			<ColourButton name="now" bind colour="wood" text={{ text: "已入驻", size: 38 }} {...MAIN} />
		</WindowFrame>
	</node>
);
