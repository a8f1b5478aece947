/*
 * Lays out the page that lists workers as cards, below two tabs of which the first starts switched
 * on. `WorkerRow` builds the card that serves as the template of the scroll list. The list also
 * gets the reference `worker`, which the card fills in, so both must keep using the same one. Each
 * tab carries a red point with its own key.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { Tab } from "@/Components/Pieces/toggles";
import { WorkerCard } from "@/Components/Pieces/WorkerCard";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { Layout } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { WinWorkerListItem } from "@/Logics/Windows/Item/worker/WinWorkerListItem";

/**
 * Stands outside `WorkerRow` because two places need it: the card sets it, and the list reads it
 * as `row`.
 */
const worker = ref(Node);
const SMALL = { width: 34, height: 34 };

/**
 * Builds the card and hands its nodes to `WinWorkerListItem` through `row`. The groups `has` and
 * `has2` both put their text at the foot of the card, at -96 and -95, so they would overlap if
 * both were visible. The state pictures have no names here, so their order counts: idle is 0, at
 * work is 1.
 */
function WorkerRow() {
	const row = partsOf(WinWorkerListItem);
	return (
		<WorkerCard
			name="WinWorkerListItem"
			ref={worker}
			sprite={row.sp_quality}
			plate={row.sp_namequality}
			icon={row.sp_icon}
			button={row.btn_info}
			text={{ label: row.lb_name }}
			level={{ label: row.lb_lv }}
			width={202}
			height={244}
			foot={36}
		>
			<WinWorkerListItem parts={row} />
			<node name="has" ref={row.nd_has} y={-96}>
				<Image name="buildstate" path="Mark/idle" x={-76}>
					<StateSpriteFrame ref={row.sp_buildstate} arr_frame={[picture("Mark/idle"), picture("Mark/at_work")]} />
				</Image>
				<BodyLabel name="build" label={row.lb_build} size={21} anchorX={0} x={-64} y={1} />
				<Image name="point" sprite={row.sp_point} {...SMALL} x={40} y={2} />
				<BodyLabel
					name="pointcount"
					label={row.lb_pointcount}
					size={22}
					width={40}
					fit="shrink"
					align="left"
					anchorX={0}
					x={57}
					y={1}
				/>
			</node>
			<node name="has2" ref={row.nd_has2}>
				<BodyLabel name="build2" label={row.lb_build2} size={22} y={-95} />
				<Panel name="unlock" ref={row.nd_unlock} look="shade" width={182} height={38} y={96}>
					<node name="words">
						<Layout resizes spacingX={3} />
						<TitleLabel name="hint" text="雇佣可获得" size={20} />
						<Image name="reward" sprite={row.sp_reward} width={30} height={30} />
						<TitleLabel name="rewrd" label={row.lb_rewrd} size={22} />
					</node>
				</Panel>
			</node>
			<Image name="up" ref={row.nd_up} path="Mark/up" scale={1.1} x={72} y={89} />
			<RedPoint name="red" ref={row.nd_red} scale={1.2} x={88} y={108} />
		</WorkerCard>
	);
}

/**
 * The sizes depend on each other. Three cards of 202 with two gaps of 14 add up to 634, the width
 * of the list. The tabs end at 40 + 76 = 116 from the top and the sheet starts at 110, so they
 * overlap by 6.
 */
export default (
	<node name="WinWorker">
		<WindowCommonAction />
		<PageFrame>
			<node name="tabs" height={76}>
				<Widget top={40} left={44} />
				<ToggleGroup />
				<Tab name="has" bind text={{ text: "已拥有", size: 30 }} isOn width={230} height={76} x={115}>
					<RedPoint name="red" bind scale={1.2} x={98} y={24}>
						<RedPointComponent Key={EnumRedPointKey.eWorker_has_red} />
					</RedPoint>
				</Tab>
				<Tab name="all" bind text={{ text: "可雇佣", size: 30 }} width={230} height={76} x={355}>
					<RedPoint name="allRed" scale={1.2} x={98} y={24}>
						<RedPointComponent Key={EnumRedPointKey.eWorker_unlock_red} />
					</RedPoint>
				</Tab>
			</node>
			<Panel name="sheet" width={664}>
				<Widget top={110} bottom={44} horizontalCenter={0} />
				<ScrollList
					name="list"
					bind
					row={worker}
					template={<WorkerRow />}
					spacing={12}
					columnSpacing={14}
					padding={6}
					width={634}
					height={760}
				>
					<Widget top={6} bottom={10} horizontalCenter={0} />
				</ScrollList>
			</Panel>
		</PageFrame>
	</node>
);
