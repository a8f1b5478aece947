/*
 * Builds the celebration after a promotion: fireworks, the new title before glow and rays, a plank
 * with its name and a row of rewards on a dark band. The rewards come from the table and are drawn
 * by the shared RewardCell, while the rest is fixed in the tree.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout } from "@/Engine/Layout/Layout";
import { Fireworks } from "@/Gallery/Design/Fireworks";
import { type Reward, RewardCell } from "@/Gallery/Design/RewardCell";

/**
 * Here count is finished text with the X already in it, as the whole entry is handed to RewardCell
 * unchanged.
 */
const REWARDS: Reward[] = [
	{ item: 2, quality: 3, name: "金币", count: "X20000" },
	{ item: 1, quality: 4, name: "元宝", count: "X35" },
	{ item: 3, quality: 2, name: "召集令", count: "X25" },
	{ item: 22, quality: 2, name: "蓝玉牌", count: "X20" },
	{ item: 5002, quality: 2, name: "蓝福袋", count: "X1" },
];

/**
 * The step picture is a child of icon2, so it moves and scales with it: its own 0.96 within 2.5
 * comes to 2.4.
 */
export default (
	<node name="WinLevelReward">
		<CloseArea name="close" />
		<Fireworks y={60} />
		<node name="center" bind y={190}>
			<Image name="glow" path="Guide/glow" scale={3} />
			<Image name="light" bind path="Guide/rays" scale={1.9} />
			<Image name="icon2" bind path="Images/PlayerLevel/title_icon_2" scale={2.5} y={10}>
				<Image name="step" path="Images/PlayerLevel/title_step_6" scale={0.96} y={-56} />
			</Image>
			<Image name="title" bind path="Word/level_up" scale={1.6} y={244} />
		</node>
		<Panel name="words" look="plank" width={640} height={76} y={-46}>
			<RichWords name="lv" bind text="恭喜您提升至<color=#3fff83>【会长助理】</color>" size={32} y={4} align="center" />
		</Panel>
		<node name="buttom" bind y={-250}>
			<Image name="dusk" path="View/dusk" sliced width={1200} height={400} y={18} />
			<TitleLabel name="hint" text="获得以下奖励:" size={28} y={118} />
			<node name="reward" bind>
				<Layout resizes spacingX={12} />
				{REWARDS.map((reward) => (
					<RewardCell reward={reward} size={120} onDark />
				))}
			</node>
		</node>
	</node>
);
