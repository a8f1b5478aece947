/*
 * Draws one task as a row: its text, the rewards, a progress bar and, at the right, what can be
 * done about it. Comparing `done` with `total` turns the bar green and chooses between going there
 * and collecting. `isGet` then replaces the collect button with a mark.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";

interface Task extends NodeAttributes {
	text: string;
	done: number;
	/**
	 * Must be above zero, since the bar's fill is `done / total`.
	 */
	total: number;
	/**
	 * Cells are 74 wide and 82 apart, so two fit; a third would reach under the progress bar.
	 */
	rewards: [item: number, quality: number, count: number][];
	/**
	 * Set it only on a complete task: the mark doesn't check for that, and would share its place
	 * with `btn_go`.
	 */
	isGet?: boolean;
}

/** Something to do on a page of the activity window, and what it brings. */
export function TaskRow({ text, done, total, rewards, isGet = false, ...node }: Task) {
	// Going past the total counts as complete too, and the bar then gets a fill above 1.
	const isComplete = done >= total;
	return (
		<Panel name="row" width={506} height={138} {...node}>
			<BodyLabel name="task_desc" text={text} size={25} anchorX={0} x={-234} y={42} />
			<node name="ly" x={-198} y={-18}>
				{rewards.map(([item, quality, count], place) => (
					<ItemCell
						quality={quality}
						size={74}
						icon={`Images/CommonIcon/Item/item_icon_${item}`}
						count={{ text: `${count}`, size: 21, x: 32, y: -22 }}
						x={82 * place}
					/>
				))}
			</node>
			<Meter
				name="progress"
				colour={isComplete ? "green" : "gold"}
				fill={done / total}
				text={{ text: `${done}/${total}`, name: "lb_progress", size: 21 }}
				width={146}
				height={30}
				x={22}
				y={-20}
			/>
			{isGet && <Image name="get_done" path="Mark/got" scale={0.92} x={176} y={-12} />}
			{isComplete && !isGet && (
				<ColourButton name="btn_get" text={{ text: "领取", size: 28 }} width={124} height={76} x={176} y={-12}>
					<RedPoint scale={1.15} x={56} y={32} />
				</ColourButton>
			)}
			{!isComplete && (
				<ColourButton
					name="btn_go"
					colour="blue"
					text={{ text: "前往", size: 28 }}
					width={124}
					height={76}
					x={176}
					y={-12}
				/>
			)}
		</Panel>
	);
}
