/*
 * Lays out the screen that celebrates a new title and lists the rewards gained. From top to bottom
 * it has a group with title icons before turning light, a plank with a line of rich text, and a
 * group with the reward grid. The fireworks come before these groups and so lie behind them.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Fireworks } from "@/Components/Pieces/Fireworks";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { asset } from "@/Engine/Prefab/references";
import { RewardCell } from "@/Logics/Windows/Pieces/RewardCell";
import { TitleIcon } from "@/Logics/Windows/Pieces/TitleIcon";

/**
 * `icon1` and `icon2` have no offset and share one spot, so they overlap until code moves or hides
 * one. The `reward` node has its anchor at the upper edge: as the grid resizes for more rows, it
 * grows downwards from 78 and keeps clear of the hint at 118.
 */
export default (
	<node name="WinLevelReward">
		<WindowCommonAction />
		<CloseArea name="close" />
		<Fireworks y={60} />
		<node name="center" bind y={190}>
			<Image name="glow" path="Guide/glow" scale={3} />
			<Image name="light" bind path="Guide/rays" scale={1.9}>
				<Animation clips={[asset(Clip, "Games/UI/light")]} playsOnLoad />
			</Image>
			<node name="icons" scale={2.5} y={10}>
				<TitleIcon name="icon1" bind />
				<TitleIcon name="icon2" bind />
			</node>
			<Image name="title" bind path="Word/level_up" scale={1.6} y={244} />
		</node>
		<Panel name="words" bind look="plank" width={640} height={76} y={-46}>
			<RichWords name="lv" bind size={32} y={4} align="center" />
		</Panel>
		<node name="buttom" bind y={-250}>
			<Image name="dusk" bind path="View/dusk" sliced width={1200} height={400} anchorY={1} y={218} />
			<TitleLabel name="hint" text="获得以下奖励:" size={28} y={118} />
			<node name="reward" bind anchorY={1} y={78}>
				<Layout kind={LayoutKind.grid} resizes spacingX={12} spacingY={30} />
				<RewardCell name="rewardItem" bind size={120} onDark />
			</node>
		</node>
	</node>
);
