/*
 * Builds the preview of what a chest holds: a line with the condition above a grid of reward
 * cards. The cards are mapped from the table, each with its icon, name and count.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Heading } from "@/Components/Pieces/Heading";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";

/**
 * Six entries fill the grid exactly: three cards of 182 with two gaps of 12 make the list's 570,
 * and two rows of 194 with one gap make its 400. A seventh would start a row below it.
 */
const REWARDS: [item: number, quality: number, name: string, count: number][] = [
	[2, 3, "金币", 12000],
	[1, 4, "元宝", 18],
	[22, 2, "蓝玉牌", 8],
	[3, 2, "召集令", 10],
	[5003, 3, "紫福袋", 1],
	[8, 1, "双倍金币", 2],
];

/**
 * The count gets its x here, so the table keeps plain numbers: 12000 becomes x12000.
 */
export default (
	<node name="WinRewardPreview">
		<CloseArea name="Close" />
		<WindowFrame title="奖励预览" close="" width={660} height={640} y={10}>
			<Heading name="hint" bind text="完成任务后可获得该宝箱！" width={584} y={214} />
			<Panel name="ground" look="well" width={596} height={428} y={-36}>
				<node name="RewardList" bind width={570} height={400}>
					<Layout kind={LayoutKind.grid} columns={3} spacingX={12} spacingY={12} />
					{REWARDS.map(([item, quality, name, count]) => (
						<Panel name="RewardItem" width={182} height={194}>
							<ItemCell
								name="quality"
								quality={quality}
								size={106}
								icon={`Images/CommonIcon/Item/item_icon_${item}`}
								y={28}
							/>
							<BodyLabel name="labelName" text={name} size={24} y={-42} />
							<BodyLabel name="labelNum" text={`x${count}`} size={26} color={0xa0622c} y={-70} />
						</Panel>
					))}
				</node>
			</Panel>
		</WindowFrame>
	</node>
);
