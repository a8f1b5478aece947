/*
 * Lays out the window of a store as one fixed node tree: an information panel at the top of a
 * page, a staff list below it, and two pieces outside the page. The default export is a finished
 * element and not a component, so it takes no attributes. LbInfoLv has an empty title and
 * InfoSprite has no picture path, so both show nothing until other code fills them.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { AutoSlotCounter } from "@/Logics/Windows/Pieces/AutoSlotCounter";
import { LevelMeter, LevelUpAnimation } from "@/Logics/Windows/Pieces/LevelMeter";
import { SkillsButton } from "@/Logics/Windows/Pieces/SkillsButton";
import { StaffList } from "@/Logics/Windows/Pieces/StaffList";
import { StoreRow } from "@/Logics/Windows/Pieces/StoreRow";

/**
 * The store row starts inactive, so it stays out of sight when the window opens. The level meter
 * and the tip share a vertical layout with 8 units between them.
 */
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
				<node name="level" x={-60} y={3}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={8} />
					<LevelMeter width={216} height={34} />
					<TitleLabel name="LbTip" bind text="扩建建筑可获得更多经验" size={20} color={0xffe9c0} />
				</node>
				<AutoSlotCounter x={109} y={3} />
				<SkillsButton text="特殊功能" x={242} y={3}>
					<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinBuildStore_Skill} />
				</SkillsButton>
			</Panel>
			<StaffList top={168} />
		</PageFrame>
		<LevelUpAnimation />
		<StoreRow name="WinBuildStoreItem" active={false} />
	</node>
);
