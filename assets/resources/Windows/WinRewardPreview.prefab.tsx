import { CloseArea } from "@/Components/Pieces/CloseArea";
import { Heading } from "@/Components/Pieces/Heading";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import { RewardItem } from "@/Logics/Windows/Item/RewardItem";

const row = partsOf(RewardItem);

export default (
	<node name="WinRewardPreview">
		<WindowCommonAction />
		<CloseArea name="Close" />
		<WindowFrame title="奖励预览" close="" width={660} height={640} y={10}>
			<Heading name="hint" bind text="完成任务后可获得该宝箱！" width={584} y={214} />
			<Panel name="ground" look="well" width={596} height={428} y={-36}>
				<node name="RewardList" bind>
					<Layout kind={LayoutKind.grid} spacingX={12} spacingY={12} />
					<Panel name="RewardItem" bind width={182} height={194}>
						<RewardItem parts={row} />
						<ItemCell name="quality" sprite={row.sp_quality} icon={{ sprite: row.spIcon }} size={106} y={28} />
						<BodyLabel name="labelName" label={row.labelName} size={24} y={-42} />
						<BodyLabel name="labelNum" label={row.labelNum} size={26} color={0xa0622c} y={-70} />
					</Panel>
				</node>
			</Panel>
		</WindowFrame>
	</node>
);
