/*
 * Builds the skill list from one hidden row and an empty container. `SkillRow` puts its
 * `WorkerSkillListItem` into `template`, and `WinSkillLayout` gets that template together with the
 * `rows` node as the parent. The template stays outside `rows`, so the vertical layout does not
 * count it.
 */
import { Button } from "@/Components/Button/Button";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel, TextLabel } from "@/Components/Pieces/labels";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { WinSkillLayout } from "../Item/worker/WinSkillLayout";
import { WorkerSkillListItem } from "../Item/worker/WorkerSkillListItem";

/**
 * Size of one row. With the default gap of 10, the upper edges of two neighbouring rows are 132 +
 * 10 = 142 units apart.
 */
const [WIDTH, HEIGHT] = [648, 132];

/** List of a worker's skills. The node's position is the middle of the upper edge. */
export function WorkerSkills({ gap = 10, ...node }: NodeAttributes & { gap?: number }) {
	const template = ref(WorkerSkillListItem);
	// Container with its anchor at the upper edge, so that the list extends downwards from the
	// position of the node.
	const parent = ref(Node);
	return (
		<node name="skill" bind {...node}>
			<node name="skillList" bind>
				<WinSkillLayout nd_parent={parent} prefab={template} />
				<SkillRow template={template} />
				<node name="rows" ref={parent} width={WIDTH} anchorY={1}>
					<Layout kind={LayoutKind.vertical} spacingY={gap} />
				</node>
			</node>
		</node>
	);
}

/**
 * Inactive row that serves as the template. Its own set of parts connects the pictures, labels and
 * buttons to the `WorkerSkillListItem`.
 */
function SkillRow({ template }: { template: WorkerSkillListItem }) {
	const row = partsOf(WorkerSkillListItem);
	// Half the width, 324. Positions are measured from the middle of the row, so `64 - right` is
	// 64 units from the left edge (-260) and `right - 88` is 88 units from the right edge (236).
	const right = WIDTH / 2;
	// `lvup` and `noup` have the same size and position, and the lock lies over the same area.
	// They would cover each other if they were active together.
	return (
		<Panel name="row" width={WIDTH} height={HEIGHT} active={false}>
			<WorkerSkillListItem ref={template} parts={row} />
			<ItemCell
				name="quality"
				sprite={row.sp_quality}
				quality={1}
				size={96}
				icon={{ sprite: row.sp_icon }}
				x={64 - right}
				y={4}
			>
				<Button ref={row.btn_info} scale={PRESS} />
				<Image name="light" ref={row.nd_light} path="Guide/glow" scale={0.6} />
			</ItemCell>
			<node name="words" anchorX={0} x={126 - right} y={36}>
				<Layout resizes spacingX={24} />
				<BodyLabel name="name" label={row.lb_name} size={27} />
				<BodyLabel name="lv" label={row.lb_lv} size={23} color={0xa0622c} />
			</node>
			<TextLabel name="des1" label={row.lb_des1} size={21} anchorX={0} align="left" x={126 - right} y={-16} />
			<node name="btn" ref={row.nd_btn} x={right - 88}>
				<node name="price" y={36}>
					<Layout resizes spacingX={4} />
					<Image name="gold" sprite={row.sp_gold} width={36} height={36} />
					<BodyLabel name="lb_gold" label={row.lb_gold} size={25} />
				</node>
				<ColourButton
					name="lvup"
					button={row.btn_lvup}
					text={{ text: "升级", size: 28 }}
					width={140}
					height={70}
					y={-18}
				>
					<RedPoint name="red" ref={row.nd_red} scale={1.15} x={64} y={30} />
				</ColourButton>
				<ColourButton
					name="noup"
					button={row.nd_noup}
					colour="wood"
					text={{ text: "升级", size: 28 }}
					width={140}
					height={70}
					y={-18}
				/>
			</node>
			<Image name="unlock" ref={row.nd_unlock} path="Mark/lock" scale={1.2} x={right - 70} y={4} />
		</Panel>
	);
}
