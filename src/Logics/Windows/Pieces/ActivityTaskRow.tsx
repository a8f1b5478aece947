import type { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image, type ImageAttributes, picture } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Layout } from "@/Engine/Layout/Layout";
import type { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { ItemComponent } from "../Item/ItemComponent";
import { SmallReward } from "./SmallReward";

interface ActivityTaskRowAttributes extends ImageAttributes {
	row: {
		desc: Label;
		/** Parent node of the rewards. Each reward is a copy of `cell`. */
		rewards: Node;
		cell: ItemComponent;
		progress: ProgressBar;
		/** Component for the colour of the progress bar. The states are "running" and "complete". */
		colour: StateSpriteFrame;
		count: Label;
		get: Button;
		red?: Node;
		go: Button;
		/** Stamp that is shown after the player has claimed the reward. */
		got: Node;
	};
}

const BUTTON = { width: 124, height: 76, x: 176, y: -12 };
const BAR_COLOURS = [picture("Bar/gold"), picture("Bar/green")];

/** Row for one task on a page of the activity window: its description, progress and rewards. */
export function ActivityTaskRow({ row, children, ...panel }: ActivityTaskRowAttributes) {
	const colours = <StateSpriteFrame ref={row.colour} arr_name={["running", "complete"]} arr_frame={BAR_COLOURS} />;
	return (
		<Panel width={506} height={138} {...panel}>
			<BodyLabel name="task_desc" label={row.desc} size={25} anchorX={0} x={-234} y={42} />
			<SmallReward item={row.cell} count={{ size: 21, x: 32, y: -22 }} active={false} />
			<node name="ly" ref={row.rewards} width={160} height={74} anchorX={0} x={-235} y={-18}>
				<Layout spacingX={8} />
			</node>
			<Meter
				name="progress"
				progress={row.progress}
				bar={{ children: colours }}
				text={{ label: row.count, size: 21, width: 134, fit: "shrink", align: "center" }}
				width={146}
				height={30}
				x={22}
				y={-20}
			/>
			<Image name="get_done" ref={row.got} path="Mark/got" scale={0.92} x={176} y={-12} />
			<ColourButton name="btn_get" button={row.get} text={{ text: "领取", size: 28 }} {...BUTTON}>
				<RedPoint ref={row.red} scale={1.15} x={56} y={32} />
			</ColourButton>
			<ColourButton name="btn_go" button={row.go} colour="blue" text={{ text: "前往", size: 28 }} {...BUTTON} />
			{children}
		</Panel>
	);
}
