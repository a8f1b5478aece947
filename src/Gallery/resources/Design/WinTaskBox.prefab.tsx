/*
 * Builds a window of two panels, a task poster above and a shelf of chests below. The tree is
 * written with sample values: texts, counts and seat states are literals handed down as
 * attributes. In the poster, a pair of numbers becomes both a bar and its caption. On the shelf, a
 * grid places the seats, and a single state word decides which children a seat gets.
 */
import { Button } from "@/Components/Button/Button";
import { AdButton } from "@/Components/Pieces/AdButton";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { TapArea } from "@/Components/Pieces/TapArea";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";

interface SeatAttributes extends NodeAttributes {
	/**
	 * Decides what stands on the board. "empty" leaves it bare and "lock" adds a lock and an ad
	 * button. "close" shows the chest with its unlock and delete buttons. "opening" moves the
	 * chest 26 to the right, since the key figure stands at -58, and adds a time and a price.
	 * "ready" swaps in the open picture, tilts it by -6 and adds rays and a red point.
	 */
	state: "lock" | "empty" | "close" | "opening" | "ready";
	/**
	 * Picks the picture together with the state: 3 with "ready" gives open_box_icon_3, and 4 with
	 * "opening" gives close_box_icon_4. It has no effect in the states "lock" and "empty", which
	 * draw no chest.
	 */
	box?: number;
}

/** A place on the shelf for a chest. */
function Seat({ state, box = 1, ...node }: SeatAttributes) {
	// Later children appear in front, so the rays come before the board and the chest, and the red
	// point after them. The caller's attributes are spread last and can therefore replace the name
	// and the size. Two branches use the name btn_unlock, but their states exclude each other, so
	// a seat holds one at most.
	return (
		<node name="seat" width={212} height={232} {...node}>
			{state === "ready" && <Image name="light_bg" path="Guide/rays" scale={0.56} y={34} />}
			<Image name="board" path="Window/shelf" sliced width={206} height={40} y={-34} />
			{state !== "lock" && state !== "empty" && (
				<node name="btn_box" width={140} height={130} y={34}>
					<Button scale={PRESS} />
					<Image
						name="box"
						path={`Images/Box/${state === "ready" ? "open" : "close"}_box_icon_${box}`}
						x={state === "opening" ? 26 : 0}
						y={4}
						scale={0.92}
						angle={state === "ready" ? -6 : 0}
					/>
				</node>
			)}
			{state === "opening" && <Image name="tovik" path="Games/NPC/opener_key" scale={0.6} x={-58} y={16} />}
			{state === "opening" && <TitleLabel name="time" text="00:12:40" size={24} y={-36} />}
			{state === "opening" && (
				<PriceButton
					name="btn_unlock"
					icon="Icon/diamond"
					price={{ text: "13", size: 28 }}
					width={150}
					height={72}
					y={-88}
				/>
			)}
			{state === "close" && (
				<ColourButton name="btn_unlock" text={{ text: "开锁", size: 29 }} width={150} height={72} y={-88} />
			)}
			{state === "close" && (
				<TapArea name="btn_del" x={78} y={78}>
					<Image name="ground" path="Hud/round_small" scale={0.76} />
					<Image name="bin" path="Icon/delete" width={34} height={34} y={2} />
				</TapArea>
			)}
			{state === "ready" && <RedPoint name="red_point" scale={1.3} x={62} y={92} />}
			{state === "lock" && <Image name="lock" path="Mark/lock" scale={1.8} y={34} />}
			{state === "lock" && <AdButton name="btn_lock" width={150} height={72} y={-88} />}
		</node>
	);
}

/**
 * The same two numbers give the filled share and the caption: 18 of 30 fills 0.6 of the bar and
 * reads "18/30". The total must be above zero, because the division is done here without a check.
 */
function ProgressRow({ desc, done, total, ...node }: NodeAttributes & { desc: string; done: number; total: number }) {
	// The label is anchored at its left edge and placed at -190, half of the width of 380, so a
	// description of any length starts at the left edge of the row.
	return (
		<node width={380} height={76} {...node}>
			<BodyLabel name="desc" text={desc} size={27} anchorX={0} x={-190} y={20} />
			<Meter
				name="progress"
				fill={done / total}
				text={{ text: `${done}/${total}`, name: "lb_progress", size: 22 }}
				width={384}
				height={32}
				y={-18}
			/>
		</node>
	);
}

/** A round button beside the main one. */
function SmallButton({ name, icon, x }: { name: string; icon: string; x: number }) {
	// Only the place varies, because the size is matched to the main button. At x -252 it ends at
	// -206, and the main button, 480 wide at x 50, begins at -190, which leaves a gap of 16.
	return (
		<ColourButton name={name} bind colour="blue" width={92} height={86} x={x}>
			<Image name="icon" path={icon} scale={1.05} y={3} />
		</ColourButton>
	);
}

/**
 * The two panels are placed separately, so their numbers depend on each other: 34 from the top
 * plus a height of 416 ends at 450, and the next panel starts at 458. The grid is just as tight:
 * three seats of 212, two gaps of 6 and a padding of 3 take 651 of the 652 available.
 */
export default (
	<node name="WinTaskBox">
		<PageFrame>
			<Panel name="Task" bind look="poster" width={656} height={416}>
				<Widget top={34} horizontalCenter={0} />
				<node name="grade" x={-34} y={140}>
					<Image name="TaskLevel" bind path="Grade/S" scale={1.35} x={-40} />
					<BodyLabel name="TaskLevel2" bind text="级任务" size={40} x={64} y={-4} />
				</node>
				<node name="TaskLayout" bind x={-98} y={24}>
					<ProgressRow name="ProgressItem0" bind desc="召来英雄" done={5} total={12} y={34} />
					<ProgressRow name="ProgressItem1" bind desc="卖出麦酒" done={18} total={30} y={-50} />
				</node>
				<node name="TaskReward" bind x={206} y={12}>
					<Image name="rays" path="Guide/rays" scale={0.56} />
					<Image name="BtnRewardDetail" bind path="Images/Box/close_box_icon_4" scale={1.16} y={-2}>
						<Button scale={PRESS} />
					</Image>
					<BodyLabel name="word" text="任务奖励" size={25} y={-94} />
				</node>
				<node name="buttons" y={-136}>
					<SmallButton name="ReplaceTask" icon="Mark/refresh" x={-252} />
					<ColourButton
						name="StartTask"
						bind
						text={{ text: "开始（时间限制 10:00）", name: "lb", size: 32 }}
						width={480}
						height={90}
						x={50}
					>
						<RedPoint name="sp_red" scale={1.3} x={232} y={38} />
					</ColourButton>
				</node>
			</Panel>
			<Panel name="treasury" look="well" width={656} height={492}>
				<Widget top={458} horizontalCenter={0} />
				<node name="Chest" bind width={652} height={476}>
					<Layout kind={LayoutKind.grid} columns={3} spacingX={6} spacingY={6} paddingLeft={3} />
					<Seat state="ready" box={3} />
					<Seat state="opening" box={4} />
					<Seat state="close" box={2} />
					<Seat state="close" box={1} />
					<Seat state="empty" />
					<Seat state="lock" />
				</node>
			</Panel>
		</PageFrame>
	</node>
);
