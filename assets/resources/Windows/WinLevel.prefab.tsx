/*
 * Lays out the title window as two frames that take turns: one with the rewards and tasks for the
 * next title, and one for a player who has reached the last title. The second frame starts
 * inactive. Rewards and tasks are scroll lists, each with a template and a reference to the
 * template's root node. The task template hands its inner parts to `WinLevelTaskItem`, which can
 * then work on the row without searching for nodes by name.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image, picture } from "@/Components/Pieces/Image";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { ScrollList } from "@/Components/Pieces/ScrollList";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { InputBlocker } from "@/Engine/Touch/InputBlocker";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { WinLevelTaskItem } from "@/Logics/Windows/Item/level/WinLevelTaskItem";
import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";
import { TitleIcon } from "@/Logics/Windows/Pieces/TitleIcon";

/**
 * `ROW.width` also sets the width of the task list, so a row fills its list. `BAR` sizes the
 * meter, and its full picture is 6 smaller each way: 366 by 16, an edge of 3 on each side.
 * `BUTTON` puts the two buttons of a row on the same spot.
 */
const ROW = { width: 644, height: 110 };
const BAR = { width: 372, height: 22 };
const BUTTON = { width: 132, height: 76, x: 238, y: 4 };

/**
 * References to the root nodes of the two list templates. `task` is filled in `TaskRow` but read
 * by the list in `NextTitle`, so it has to live outside both functions.
 */
const [reward, task] = [ref(Node), ref(Node)];

/** Row for one task that the player must complete to reach the next level. */
function TaskRow() {
	// Holds one reference for each part that `WinLevelTaskItem` works with. The elements below
	// fill them through `ref`, `sprite`, `label`, `rich` or `button`, and the component receives
	// the whole set as `parts`. The mark `sp_get` and the buttons `btn_get` and `btn_go` lie on
	// nearly the same spot, so two of them shown together would cover each other. In
	// `StateSpriteFrame` the names and pictures stand in matching order: `open` with the plain
	// plank, `claimed` with the done plank. Keep both arrays in step when adding a state.
	const row = partsOf(WinLevelTaskItem);
	return (
		<Panel name="WinLevelTaskItem" ref={task} look="plank" {...ROW}>
			<WinLevelTaskItem parts={row} />
			<StateSpriteFrame
				ref={row.ssf_plank}
				arr_name={["open", "claimed"]}
				arr_frame={[picture("Window/plank"), picture("Window/plank_done")]}
				_state="open"
			/>
			<ItemCell
				name="reward"
				sprite={row.sp_quality}
				size={82}
				icon={{ sprite: row.sp_icon }}
				count={{ label: row.lb_reward_num, size: 22, anchorX: 0.5, x: 0, y: -33 }}
				x={-268}
				y={5}
			/>
			<RichWords name="info" rich={row.lb_info} size={25} width={376} fit="shrink" x={-28} y={22} />
			<Meter name="bar" colour="gold" bar={{ sprite: row.sp_bar }} {...BAR} x={-30} y={-14}>
				<Image
					name="full"
					ref={row.nd_bar_full}
					path="Bar/green"
					sliced
					width={BAR.width - 6}
					height={BAR.height - 6}
				/>
			</Meter>
			<Image name="sp_get" ref={row.nd_sp_get} path="Mark/got" x={240} y={4} />
			<ColourButton
				name="btn_get"
				button={row.btn_get}
				text={{ text: "领取", label: row.lb_get, size: 29 }}
				{...BUTTON}
			>
				<RedPoint scale={1.15} x={60} y={32} />
			</ColourButton>
			<ColourButton name="btn_go" button={row.btn_go} colour="blue" text={{ text: "前往", size: 29 }} {...BUTTON} />
		</Panel>
	);
}

/** Frame with the rewards and tasks of the next title. */
function NextTitle() {
	// The frame hangs from its upper edge (`anchorY` 1), so the `y` of its children counts down
	// from that edge. The task list keeps 432 free above and 128 below: 1016 - 432 - 128 gives its
	// height of 456. The meter reaches from 85 to 123 above the lower edge and the button from 36
	// to 120, so they use the same strip and would overlap if both were shown. After a change of
	// the frame's height, check these offsets together.
	return (
		<Image name="player" bind path="Window/frame" sliced width={710} height={1016} anchorY={1} y={474}>
			<InputBlocker />
			<Image name="rays" path="Guide/rays" scale={0.9} y={-34} />
			<TitleIcon name="Icon" bind scale={1.7} y={-8} />
			<Panel name="line" look="plank" width={600} height={64} y={-156}>
				<RichWords name="lv" bind size={26} y={4} align="center" />
			</Panel>
			<Heading text="进阶奖励" y={-214} />
			<ScrollList
				name="reward"
				bind
				row={reward}
				template={<RewardCell ref={reward} name="rewardItem" bind size={108} />}
				isAcross
				spacing={8}
				padding={14}
				width={640}
				height={150}
				y={-313}
			/>
			<Heading text="进阶条件" y={-406} />
			<ScrollList name="task_list" bind row={task} template={<TaskRow />} spacing={4} width={ROW.width} height={456}>
				<Widget top={432} bottom={128} />
			</ScrollList>
			<Meter
				name="progress"
				bind
				colour="blue"
				bar={{ name: "bar", bind: true }}
				width={460}
				height={38}
				text={{ name: "progress_val", bind: true, size: 24 }}
			>
				<Widget bottom={85} />
				<RichWords
					name="promise"
					bind
					onPaper
					text="<color=#ff3f68>进阶</c>后可解锁更多建筑哦~"
					size={23}
					y={-40}
					align="center"
				/>
			</Meter>
			<ColourButton name="level" bind text={{ text: "进阶职称", size: 36 }} width={320} height={84}>
				<Widget bottom={36} />
				<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinLevel_Upgrade} />
				<RedPoint scale={1.2} x={152} y={34}>
					<RedPointComponent Key={EnumRedPointKey.eLevel_red} />
				</RedPoint>
			</ColourButton>
		</Image>
	);
}

/**
 * Shown in place of `NextTitle`. It starts inactive, so something must activate `Full` and hide
 * `player` once no further title is left.
 */
function LastTitle() {
	// `icon2` has no picture path, so its picture has to be set while the game runs. The rays
	// share its `y` of 110 and stay centred behind it.
	return (
		<Image name="Full" bind path="Window/frame" sliced width={670} height={560} active={false}>
			<InputBlocker />
			<Image name="rays" path="Guide/rays" scale={1.3} y={110} />
			<Image name="icon2" bind scale={2.4} y={110} />
			<Panel name="line" look="plank" width={580} height={76} y={-104}>
				<TitleLabel name="lv2" bind size={32} y={4} />
			</Panel>
			<Heading text="恭喜您满级毕业啦~" size={32} width={560} y={-190} />
		</Image>
	);
}

/**
 * Both frames come after the close area, which puts them above it.
 */
export default (
	<node name="WinLevel">
		<WindowCommonAction />
		<CloseArea name="close" />
		<NextTitle />
		<LastTitle />
	</node>
);
