import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";

import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { AutoPlaces } from "@/Logics/Windows/Pieces/AutoPlaces";
import { LevelCheer, LevelMeter } from "@/Logics/Windows/Pieces/LevelMeter";
import { SkillsButton } from "@/Logics/Windows/Pieces/SkillsButton";
import { StoreRow } from "@/Logics/Windows/Pieces/StoreRow";

const [view, rows] = [ref(Node), ref(Node)];

export default (
	<node name="WinBuildStore">
		<WindowCommonAction />
		<PageFrame
			title={{ text: "", name: "LbInfoLv", bind: true }}
			close="Close"
			closeWith={<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBuildStore_Close} />}
		>
			<Panel name="InfoFrame" bind look="plank" width={656} height={106}>
				<Widget top={54} horizontalCenter={0} />
				<Image name="InfoSprite" bind scale={0.54} x={-262} y={24} />
				<LevelMeter width={216} height={34} x={-60} y={20} />
				<TitleLabel name="LbTip" bind text="扩建建筑可获得更多经验" size={20} color={0xffe9c0} x={-60} y={-18} />
				<AutoPlaces x={107} y={3} />
				<SkillsButton text="特殊功能" x={242} y={3}>
					<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBuildStore_Skill} />
				</SkillsButton>
			</Panel>
			<node name="List" bind width={660}>
				<Widget top={168} bottom={38} horizontalCenter={0} />
				<ScrollView content={rows} view={view} />
				<node name="view" ref={view} width={660}>
					<Widget top={0} bottom={0} horizontalCenter={0} />
					<Mask />
					<node name="content" ref={rows} width={660} anchorY={1}>
						<Widget top={0} horizontalCenter={0} />
						<Layout kind={LayoutKind.vertical} resizes spacingY={8} />
					</node>
				</node>
			</node>
		</PageFrame>
		<LevelCheer />
		<StoreRow name="WinBuildStoreItem" active={false} />
	</node>
);
