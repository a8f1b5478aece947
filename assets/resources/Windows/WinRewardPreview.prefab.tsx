/*
 * Lays out the window that previews the contents of a chest as a grid of reward cells. One set of
 * references, made from RewardItem, links that component to the sprites and labels drawn inside
 * its cell.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Heading } from "@/Components/Pieces/Heading";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { RewardItem } from "@/Logics/Windows/Item/RewardItem";

/**
 * Shared by the RewardItem component and the nodes below it: the component receives the whole set
 * as parts, and each sprite or label fills one entry. An entry that no node takes would leave the
 * component without that part.
 */
const row = partsOf(RewardItem);

/**
 * The ground panel's numbers depend on the frame height: 640 - 142 - 70 = 428, its own height, and
 * the middle of that space lies at y -36. Change the frame height and these have to follow. Two
 * rows of cells take 2 * 194 + 12 = 400.
 */
export default (
	<node name="WinRewardPreview">
		<WindowCommonAction />
		<CloseArea name="Close" />
		<WindowFrame name="frame" bind title="奖励预览" close="" width={660} height={640} y={10}>
			<node name="head">
				<Widget top={106} />
				<Heading name="hint" bind text="完成任务后可获得该宝箱！" width={584} />
			</node>
			<Panel name="ground" look="well" width={596} height={428} y={-36}>
				<Widget top={142} bottom={70} />
				<node name="RewardList" bind>
					<Layout kind={LayoutKind.grid} spacingX={12} spacingY={12} />
					<Panel name="RewardItem" bind width={182} height={194}>
						<RewardItem parts={row} />
						<ItemCell name="quality" sprite={row.sp_quality} icon={{ sprite: row.spIcon }} size={106} y={28} />
						<BodyLabel name="labelName" label={row.labelName} size={24} width={168} fit="shrink" y={-42} />
						<BodyLabel
							name="labelNum"
							label={row.labelNum}
							size={26}
							width={168}
							fit="shrink"
							color={0xa0622c}
							y={-70}
						/>
					</Panel>
				</node>
			</Panel>
		</WindowFrame>
	</node>
);
