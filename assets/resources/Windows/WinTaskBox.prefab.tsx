/*
 * Lays out the task and chest window: a task panel on top, a grid of chest places below, and a
 * layer over both for the moment a chest is received. Goal and Seat each create their own
 * references and give them to a logic component, while other changing parts are bound by name. The
 * task panel holds the controls for several task states at once, so the code behind the window has
 * to choose which ones are active. The top layer joins its component to three nodes through
 * references made beforehand.
 */
import { Button } from "@/Components/Button/Button";
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { ColourButton, PRESS } from "@/Components/Pieces/ColourButton";
import { Image, picture } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { PriceButton } from "@/Components/Pieces/PriceButton";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TapArea } from "@/Components/Pieces/TapArea";
import { EnumAdType, TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Skeleton } from "@/Engine/Animation/Skeleton";
import { SkeletonPlayer } from "@/Engine/Animation/SkeletonPlayer";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { asset, partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { ComGetBox } from "@/Logics/Windows/Item/TaskBox/ComGetBox";
import { TaskBoxGoal } from "@/Logics/Windows/Item/TaskBox/TaskBoxGoal";
import { WinTaskBoxChestItem } from "@/Logics/Windows/Item/TaskBox/WinTaskBoxChestItem";
import { AdRewardButton } from "@/Logics/Windows/Pieces/AdRewardButton";

/**
 * Used both as state names and to build the picture paths, so "SS" shows Grade/SS. Each entry
 * needs a picture of that name, and the starting _state has to be one of them.
 */
const GRADES = ["C", "B", "A", "S", "SS", "SSS"];
/**
 * States of the unlock button, which double as picture names: "gold" shows Button/gold. The button
 * itself starts green, in line with the starting _state.
 */
const COLOURS = ["green", "gold"];
/**
 * Shared by the unlock button and the advert button of a locked place. They cover the same spot,
 * so only one of them should be visible.
 */
const SEAT_BUTTON = { width: 150, height: 72, y: -88 };

/**
 * One task goal: a description above a progress bar. The caller gives the name and position
 * through the node attributes.
 */
function Goal({ ...node }: NodeAttributes) {
	// Created on each call, so the two goals in the panel do not share labels. A single set
	// outside the function would tie both to the same references.
	const goal = partsOf(TaskBoxGoal);
	// The description is anchored left at -190, the left edge of the 380 wide node, so longer text
	// grows to the right. Attributes from the caller are spread last and can replace the size.
	return (
		<node width={380} height={76} bind {...node}>
			<TaskBoxGoal parts={goal} />
			<BodyLabel name="desc" label={goal.desc} size={27} anchorX={0} x={-190} y={20} />
			<Meter
				name="progress"
				progress={goal.progress}
				text={{ name: "lb_progress", label: goal.lb_progress, text: "0/0", size: 22 }}
				width={384}
				height={32}
				y={-18}
			/>
		</node>
	);
}

/** Small button with an icon and no text. */
function SmallButton({ name, icon }: { name: string; icon: string }) {
	// Accepts no position, because the Layout of the buttons row places it. The name is always
	// bound.
	return (
		<ColourButton name={name} bind colour="blue" width={92} height={86}>
			<Image name="icon" path={icon} scale={1.05} y={3} />
		</ColourButton>
	);
}

/** Place for one chest, with its buttons. */
function Seat() {
	// Belongs to this one chest place. The component gets its buttons, labels, skeleton and state
	// sprites from here and needs no search by node name.
	const seat = partsOf(WinTaskBoxChestItem);
	// Starts inactive, and inside it the lock node is inactive too, so a place that is merely
	// switched on appears without its lock. The lock picture and its advert button share that node
	// and therefore appear and vanish together. Later children lie over earlier ones: the rays
	// come first, then the shelf, the chest and the buttons. In the unlock button, the names and
	// frames of the state sprite come from the same array and stay paired.
	return (
		<node name="ChestItem" bind width={212} height={232} active={false}>
			<WinTaskBoxChestItem parts={seat} />
			<Image name="light_bg" ref={seat.nd_light_bg} path="Guide/rays" scale={0.56} y={34}>
				<Animation clips={[asset(Clip, "Games/UI/light")]} playsOnLoad />
			</Image>
			<Image name="board" path="Window/shelf" sliced width={206} height={40} y={-34} />
			<node name="btn_box" width={140} height={130} y={34}>
				<Button ref={seat.btn_box} scale={PRESS} />
				<Image name="box" sprite={seat.sp_box} y={4} scale={0.92} />
			</node>
			<node name="wait_get" y={44}>
				<SkeletonPlayer
					ref={seat.sk_wait_get}
					skeleton={asset(Skeleton, "Games/UI/chest_ready")}
					defaultAnimation="animation"
				/>
			</node>
			<Image name="tovik" ref={seat.nd_tovik} path="Games/NPC/opener_key" scale={0.6} x={-58} y={16} />
			<TitleLabel name="time" label={seat.lb_time} size={24} y={-36} />
			<PriceButton
				name="btn_unlock"
				colour="green"
				button={seat.btn_unlock}
				icon={{ path: "Icon/diamond", ref: seat.sp_diamond }}
				price={{ label: seat.lb_unlock, text: "开锁", size: 28 }}
				{...SEAT_BUTTON}
			>
				<StateSpriteFrame
					ref={seat.ssf_unlock}
					arr_name={COLOURS}
					arr_frame={COLOURS.map((colour) => picture(`Button/${colour}`))}
					_state="green"
				/>
			</PriceButton>
			<TapArea name="btn_del" button={seat.btn_del} x={78} y={78}>
				<Image name="ground" path="Hud/round_small" scale={0.76} />
				<Image name="bin" path="Icon/delete" width={34} height={34} y={2} />
			</TapArea>
			<RedPoint name="red_point" ref={seat.nd_red_point} scale={1.3} x={62} y={92} />
			<node name="lock" ref={seat.btn_lock} active={false}>
				<Image name="sign" path="Mark/lock" scale={1.8} y={34}>
					<StateSpriteFrame ref={seat.ssf_lock} arr_frame={[picture("Mark/lock"), picture("Mark/lock_open")]} />
				</Image>
				<AdRewardButton name="btn_lock" ad={seat.ad} type={EnumAdType.eAd_shopchest} {...SEAT_BUTTON} />
			</node>
		</node>
	);
}

/**
 * Made before the tree because ComGetBox takes all three ahead of the nodes they are set on. The
 * order matters only for this destructuring; what counts is that each one is set on its node and
 * passed under the matching attribute.
 */
const [smoke, box, pivot] = [ref(Node), ref(Node), ref(Node)];

/**
 * Three places fit across the grid, 3 + 3 * 212 + 2 * 6 = 651 of 652, and two rows take 2 * 232 +
 * 6 = 470 of 476, which makes six. The well behind them reaches 8 further at top and bottom, so
 * both Widget values should move together. The grade picture is anchored right and its word left
 * at the same point, so a wider grade such as SSS grows away from the word. In the buttons row the
 * six buttons alone need 1704, far more than the panel's 656, so they cannot all be active. Action
 * blocks input while it is shown.
 */
export default (
	<node name="WinTaskBox">
		<PageFrame maxHeight={992}>
			<Panel name="Task" bind look="poster" width={656} height={416}>
				<Widget top={34} horizontalCenter={0} />
				<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBox_Mission} />
				<node name="grade" x={-34} y={140}>
					<Image name="TaskLevel" bind path="Grade/S" scale={1.35} anchorX={1}>
						<StateSpriteFrame
							arr_name={GRADES}
							arr_frame={GRADES.map((grade) => picture(`Grade/${grade}`))}
							_state="S"
						/>
					</Image>
					<BodyLabel name="TaskLevel2" bind text="级任务" size={40} anchorX={0} y={-4} />
				</node>
				<node name="TaskLayout" bind x={-98} y={24}>
					<Goal name="ProgressItem0" y={34} />
					<Goal name="ProgressItem1" y={-50} />
				</node>
				<node name="TaskReward" bind x={206} y={22}>
					<Image name="rays" path="Guide/rays" scale={0.56} />
					<Image name="BtnRewardDetail" bind path="Images/Box/close_box_icon_4" scale={1.16} y={-2}>
						<Button scale={PRESS} />
					</Image>
					<BodyLabel name="word" text="任务奖励" size={25} y={-94} />
				</node>
				<node name="ShopInfo" bind active={false} x={214} y={138}>
					<TitleLabel name="title" text="tovik宝箱" size={25} y={40} />
					<RichWords name="opener" text="<color=#3fff83>X1</c>地精宝箱" size={21} align="center" y={13} />
					<RichWords name="seats" text="<color=#3fff83>X3</c>宝箱存储栏" size={21} align="center" y={-12} />
					<TapArea name="ClickGo" bind width={180} y={-38}>
						<BodyLabel name="words" text="点击前往>>" size={23} />
					</TapArea>
				</node>
				<node name="buttons" y={-136} height={92}>
					<Layout resizes spacingX={14} />
					<SmallButton name="ReplaceTask" icon="Mark/refresh" />
					<SmallButton name="ResetTask" icon="Mark/clock" />
					<ColourButton
						name="StartTask"
						bind
						text={{ text: "开始（时间限制 10:00）", name: "lb", bind: true, size: 32 }}
						width={480}
						height={90}
					>
						<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBox_StartMission} />
						<RedPoint name="sp_red" bind scale={1.3} x={232} y={38} />
					</ColourButton>
					<ColourButton
						name="GiveUp"
						bind
						colour="blue"
						text={{ text: "放弃任务", size: 32 }}
						width={280}
						height={90}
					/>
					<ColourButton name="Restart" bind text={{ text: "重新开始", size: 32 }} width={280} height={90} />
					<ColourButton name="GetAward" bind text={{ text: "领取奖励", size: 34 }} width={480} height={90}>
						<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBox_Reward} />
						<RedPoint scale={1.3} x={232} y={38} />
					</ColourButton>
					<BodyLabel name="LbStartTip" bind text="非限时任务已自动开始" size={28} />
				</node>
			</Panel>
			<Panel name="treasury" look="well" width={656} height={492}>
				<Widget top={458} horizontalCenter={0} />
			</Panel>
			<node name="Chest" bind width={652} height={476}>
				<Widget top={466} horizontalCenter={0} />
				<Layout kind={LayoutKind.grid} columns={3} spacingX={6} spacingY={6} paddingLeft={3} />
			</node>
			<Seat />
		</PageFrame>
		<node name="Action" bind active={false}>
			<Widget top={0} bottom={0} left={0} right={0} />
			<InputBlocker />
			<ComGetBox nd_smoke={smoke} nd_box={box} nd_pos={pivot} />
			<node name="pivot" ref={pivot} y={120} />
			<Image name="ActionSmoke" bind ref={smoke} path="Games/Role/Die/die_2" />
			<Image name="ActionBox" bind ref={box} path="Images/Box/close_box_icon_4" />
		</node>
	</node>
);
